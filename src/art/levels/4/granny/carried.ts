/** Granny while she is carried, alone and with Lumo. */
import { picture, rig, scene } from '../../../../library/notation.ts';
import { head, place } from '../../../characters/granny/rig.ts';
import { highUp } from '../../props.ts';
import { Mc_LMstandingdragobj } from '../lumo/carried.ts';

/** One picture shows all of her but the eyes, which blink. */
const inTheAir = scene({
  body: picture('vdfgt')
    .at(-139, -330)
    .scale(1 / 1.06)
    .with(highUp(0.46)),
  eyes: head.eyes,
});

export const Mc_Grandmastandingdragobj = rig({
  pose: place.turn(12).scale(0.76),
}).states({ normal: inTheAir });

export const Dgrannylumo = scene({
  Dgranny: Mc_Grandmastandingdragobj.at(-44.1, -20.3).scale(0.578),
  Dlumo: Mc_LMstandingdragobj.at(44.9, 11.8).scale(0.404),
});
