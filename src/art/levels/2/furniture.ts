/** What stands in the bathroom: changing mat, cupboard, tub and bin. */
import {
  at,
  hitBox,
  loop,
  off,
  outline,
  picture,
  rig,
  still,
  stop,
} from '../../../library/notation.ts';
import { currentBaby, step2 } from '../../../library/stages.ts';
import { Mc_Feedingbottle } from '../../characters/lumo/carried.ts';
import { hitdustbin } from '../../widgets/hit-boxes.ts';
import { lmoshadow } from '../../widgets/shadows.ts';
import { prop } from '../props.ts';
import { nilo_sit_jenss02copy } from './clothes.ts';

const { hint, mobile, dustbin } = step2;

/** The quilted base, the mat on it and the pillow on that. */
export const matress = still(picture('_236').at(-185.2, -111.2).scale(0.956));
export const match1 = prop(picture('_235').at(-154.7, -110.7).scale(0.878));
export const pillow01 = prop(picture('_234').at(-85.8, -41.9).scale(0.645));
/** The mat, small and flat. */
export const match1copy = still(picture('_266').at(-40.3, -11.4).scale(0.282, 0.276));

/** The cupboard's door, shut and open. */
export const door23 = rig({ door: picture('_244').at(-54.5, -81.4).scale(0.636) }).states({
  0: {},
  1: { door: picture('_245').at(49, -87.4).scale(0.636) },
});

/** The milk bottle, put down. */
export const Mc_Feedingbottlecopy = rig({
  shadow: lmoshadow.at(0, 19).scale(0.168, 0.13),
  bottle: Mc_Feedingbottle.scale(1.021),
}).states({ 0: {}, blank: [] });

/** The back and the front of the tub. */
export const BB = still(picture('_243').at(-54.3, -17.4).scale(0.402));
export const b_f = still(picture('_241').at(-56.2, -31.9).scale(0.439));

/** Foam, and then Nilo's top soaking in it. What is let go just above it falls in too. */
export const Mc_soapywater = rig({
  shadow: lmoshadow.at(1, 29).scale(0.95, 0.5),
  back: BB,
  top: picture('_242').at(-36, -44).scale(0.36),
  front: b_f,
  pad: hitBox(-58, -48, 116, 80),
}).states({ 0: { top: off }, 1: {} });

/** The used nappy tumbles into the bin. As the lid shuts, the phone rings. */
export const diaperdusbin = rig(
  {
    aboveRim: outline('M-60-60H70V41H-60z'),
    nappy: nilo_sit_jenss02copy.at(0, -4).scale(0.5, 0.58).turn(20),
  },
  { masks: { aboveRim: ['nappy'] } },
)
  .pose(15, {
    5: { nappy: at(4, 4).turn(60) },
    13: { nappy: at(7, 72).turn(100) },
    14: { nappy: off },
  })
  .does({
    0: stop,
    14: [
      stop,
      currentBaby.to('normal'),
      hint.answered,
      hint.asks('h_mobile'),
      loop('Ring', 'ringSND'),
      mobile.to(1),
      dustbin.to(0),
    ],
  });

const openLid = at(14.5, -118.5).turn(65.5);

/** Shut, swallowing the nappy, open. */
export const dusbin = rig({
  shadow: lmoshadow.at(3.2, -8.7).scale(0.481, 0.486).pivot(0.2, -0.1),
  bin: picture('_240').at(-33.7, -70.1).scale(0.412),
  d1: diaperdusbin.at(-8.3, -102.7),
  lid: picture('_238').at(-33.8, -72.3).scale(0.31),
  hitdustbin: hitdustbin.at(0.4, -44.4).scale(1.728),
}).states({ 0: { d1: off }, 1: { lid: openLid }, 2: { lid: openLid, d1: off } });
