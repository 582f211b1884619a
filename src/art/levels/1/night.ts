/**
 * The night in the bedroom: a blue sheet with a soft warm pool on the children, out of which the window is
 * cut. It lies behind Lumo, so that her face and her words stay clear. All counts on the stage.
 */
import { off, outline, picture, rig, scene, untouchable } from '../../../library/notation.ts';
import { step1 } from '../../../library/stages.ts';
import { depending } from '../../characters/waiting.ts';
import { lamplight, wholeStage } from '../lamplight.ts';

/** The sky between the curtains; anticlockwise, so that it is a hole. */
const panes = `M160-20C160 20 150 48 135 75Q126 90 115 102V124Q122 140 124 160H331Q333 140 340 124V102
  Q329 90 320 75C305 48 295 20 295-20Z`;

const darkWall = scene({
  /** The light that the lamp threw on the wall goes out with it. */
  lampGlow: outline('M320-20H540V178H320Z', {
    from: [430, 68, 50],
    to: [430, 68, 110],
    colors: { 0: '#1c2a7a50', 1: '#1c2a7a00' },
  }),
  sheet: outline(wholeStage + panes, {
    from: [612, 280, 90],
    to: [612, 280, 330],
    colors: lamplight,
  }),
});
/** It lies on the room and the chair while the light is off. */
export const nightBehindThem = depending(scene({}), [step1.darkshade.is(2), darkWall]);

/** The table lies before them, far from the pool: its dark is a flat oval. */
const tableInTheDark = outline('M-160-330H330V100H-160Z', {
  from: [0, 0, 210],
  to: [0, 0, 330],
  colors: { 0: '#0d1a7890', 1: '#0d1a7800' },
}).scale(1, 0.5);

/** The dark over everything. */
export const darshade = rig({
  night: picture('Bitmap26').at(0, -290.1).alpha(0.14),
  table: tableInTheDark.at(154, 162),
})
  .states({ 0: {}, blank: { night: off, table: off } })
  .does({ 0: untouchable });

/** On frame 2 the light is off; one still reaches everything in the dark. */
export const DARKROOM = rig({ darkshade: darshade.pivot(364.9, 0) })
  .states({ 0: { darkshade: off }, blank: { darkshade: off }, 2: {} })
  .does({ 2: untouchable });
