/**
 * The night in the bedroom: thin blue sheets, out of which the window and a round pool on the children
 * are cut. Most of them lie behind Lumo, so that her face and her words stay clear. All counts on the stage.
 */
import { off, outline, picture, rig, scene, untouchable } from '../../../library/notation.ts';
import { step1 } from '../../../library/stages.ts';
import { depending } from '../../characters/waiting.ts';

/** Anticlockwise, so that it is a hole. */
const round = (x: number, y: number, across: number, down = across) =>
  `M${x - across} ${y}a${across} ${down} 0 1 0 0-.1z`;
const panes = 'M157-20Q152 66 113 104V160H341V104Q302 66 298-20Z';
const moon = round(271.5, 36, 22);
const lightSwitch = round(716, 84, 30, 36);
const pool = (size: number) => round(612, 286, 1.04 * size, size);

const blueSheet = (strength: number, ...holes: string[]) =>
  outline(`M-20-20H820V500H-20Z${holes.join('')}`, { fill: '#0d1a78', strength });

/** The light that the lamp threw on the wall goes out with it. */
const lampGlow = outline(round(430, 68, 110), {
  from: [430, 68, 50],
  to: [430, 68, 110],
  colors: { 0: '#1c2a7a70', 1: '#1c2a7a00' },
});
const warmth = [150, 190].map((size) => outline(pool(size), { fill: '#ffbe5c', strength: 0.2 }));

const darkWall = scene({
  lampGlow,
  sheets: [
    blueSheet(0.16, moon, lightSwitch),
    blueSheet(0.2, pool(150), panes, lightSwitch),
    blueSheet(0.2, pool(190), panes, lightSwitch),
    blueSheet(0.2, pool(226), panes),
    blueSheet(0.2, pool(258), panes),
  ],
  warmth,
});
/** It lies on the room and the chair while the light is off. */
export const nightBehindThem = depending(scene({}), [step1.darkshade.is(2), darkWall]);

/** The table lies before them, far from the pool. */
const tableInTheDark = outline('M-20 200H460V500H-20Z', {
  from: [130, 470, 190],
  to: [130, 470, 320],
  colors: { 0: '#0d1a7890', 1: '#0d1a7800' },
});

/** The dark over everything. */
export const darshade = rig({
  night: picture('Bitmap26').at(0, -290.1).alpha(0.14),
  table: tableInTheDark.at(13.9, -278.1),
})
  .states({ 0: {}, blank: { night: off, table: off } })
  .does({ 0: untouchable });

/** On frame 2 the light is off; one still reaches everything in the dark. */
export const DARKROOM = rig({ darkshade: darshade.pivot(364.9, 0) })
  .states({ 0: { darkshade: off }, blank: { darkshade: off }, 2: {} })
  .does({ 2: untouchable });
