/** The toys of the nursery: ball and rabbit go into the crib; ball and toy table answer a tap. */
import {
  at,
  hitBox,
  holderRests,
  middled,
  picture,
  repeat,
  rig,
  scene,
  start,
  still,
  stop,
  whole,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { gshadow } from '../../widgets/shadows.ts';
import { padded, prop } from '../props.ts';

// ---- The ball ----

export const sball = still(middled('_324'));
export const bbaaasass = sball;
export const ballShadow = picture('_82').at(-46.5, 35).scale(0.435, 0.464);

/** It rocks on its lowest point, four times. */
export const sballcopy = rig(
  { ball: bbaaasass.at(0, 60.4).pivot(0, 60.4) },
  { ease: ease.quadInOut },
)
  .pose(30, { 15: { ball: at(6, 60.4).turn(8.5) }, 29: start })
  .does({ 29: [repeat(4), stop, holderRests] });

/** Still, gone, rocking. It is small in the room, so a little air round it can be tapped too. */
export const footballcopy = rig({
  shadow: ballShadow,
  ball: sball,
  pad: hitBox(-75, -75, 150, 150),
})
  .states({ 0: {}, blank: [], 2: { ball: sballcopy } })
  .does({ 0: whole });
export const footballcopy4 = footballcopy;

export const ballincrib = scene({
  shadow: gshadow.at(1.1, 26.6).scale(0.424, 0.492).pivot(0.1, 0.3),
  ball: sball.at(0, -1).scale(0.549),
});

// ---- The soft toys ----

export const cribstep5toy = still(picture('_378').at(-33.5, -25.6).scale(0.372));
/** The rabbit. It looks to the right, and is mirrored wherever it stands. */
export const animalsofttoy = prop(cribstep5toy.at(0, 3).scale(1.27).mirrored()).does({ 0: whole });
export const animalsofttoycopy = animalsofttoy;

/** A toy snake that nobody asks for. */
export const snake = padded(middled('_383', 0.437), hitBox(-44, -41, 88, 82)).does({ 0: whole });

// ---- The toy table ----

export const ttble = still(picture('Bitmap71').at(-34, -66).scale(0.5));
export const shadowssss = still(picture('_409').at(-38, 7).scale(0.66, 0.26));
const toyTable = rig({ shadow: shadowssss.at(-2, 97.1), table: ttble.at(0, -16) });

const leansLeft = { table: at(-4.8, -15.9).turn(-2.7), shadow: at(-3.8, 101.1).turn(7.7) };
const leansRight = { table: at(6.2, -15.7).turn(3.5), shadow: at(-0.9, 101.1).turn(-5) };

export const tarntoytblcopy = toyTable.pose(1, {});
/** It squats, hops and wobbles. */
export const toytbl = toyTable.pose(21, {
  5: { table: at(0, -5.1).scale(1, 0.89), shadow: at(-2, 94.1).scale(1, 0.84) },
  8: {
    table: at(0, -34.6).scale(1, 1.1).turn(0),
    shadow: at(-2, 106.1).scale(1, 1.43).turn(0),
  },
  12: { table: leansLeft.table.scale(1), shadow: leansLeft.shadow.scale(1, 1.21) },
  14: leansRight,
  16: leansLeft,
  18: leansRight,
  20: start,
});

/** Still, until it is tapped; the air between its toys counts too. */
export const shelftoy = rig({ table: tarntoytblcopy, pad: hitBox(-28, -24, 84, 56) })
  .states({ 0: {}, 1: { table: toytbl } })
  .does({ 0: whole });
export const shelftoycopy = shelftoy;
export const toyshelfcopy = shelftoy;
