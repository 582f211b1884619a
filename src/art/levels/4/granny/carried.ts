/** Granny while she is carried, alone and with Lumo. */
import { picture, rig, scene } from '../../../../library/notation.ts';
import { head, place } from '../../../characters/granny/rig.ts';
import { rimmed } from '../../props.ts';
import { Mc_LMstandingdragobj } from '../lumo/carried.ts';

/** Her eyes lie over the picture of her, so that it is not drawn anew when she blinks. */
const inTheAir = scene({
  body: rimmed(
    picture('vdfgt')
      .at(-139, -330)
      .scale(1 / 1.06),
    7,
  ),
  eyes: head.eyes,
});

export const Mc_Grandmastandingdragobj = rig({ pose: place.turn(7).scale(0.8) }).states({
  normal: inTheAir,
});

export const Dgrannylumo = scene({
  Dgranny: Mc_Grandmastandingdragobj.at(-44.1, -20.3).scale(0.578),
  Dlumo: Mc_LMstandingdragobj.at(44.9, 11.8).scale(0.404),
});
