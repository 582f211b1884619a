/** The new room is ready, and everybody is happy. */
import { picture, scene } from '../../library/notation.ts';
import { Mc_Gmhappy } from '../characters/granny/index.ts';
import { Mom_happycopy } from '../characters/mom/index.ts';
import { Symbol45 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { LM_Laughlooknilo_you_win } from './lumo.ts';
import { bro_sidebabylaughinguwin } from './nilo.ts';

const post = picture('_382');
const bumper = picture('Bitmap9');
const bar = picture('Bitmap34');

/** Eight bars under a rail; the right half is mirrored. */
const bars = (x: number, gap: number, middle: number, y: number, size: number) =>
  [0, 1, 2, 3].flatMap((index) => [
    bar.at(x + index * gap, y).scale(size),
    bar
      .at(2 * middle - x - index * gap, y)
      .scale(size)
      .mirrored(),
  ]);
const back = scene({
  bars: bars(20, 38, 159.5, 8, 0.35),
  rail: picture('_377').scale(0.582),
});
const front = scene({
  bars: bars(30, 54, 229, 13, 0.5),
  lowRail: picture('Bitmap31_1').at(0, 82).scale(0.5),
  rail: picture('_377').scale(0.836),
});

export const YouWin = scene({
  room: picture('stp5').at(-66, -20.8).scale(1.2),
  garlands: picture('bg').at(0, 33.1),
  lumo: LM_Laughlooknilo_you_win.at(542.5, 339.1).scale(0.475).pivot(0, -0.3),
  mom: Mom_happycopy.at(357.3, 256.3).scale(1.091),
  granny: Mc_Gmhappy.at(290.1, 356.2).scale(0.748).mirrored().pivot(-27.6, 5.4),

  cribBehind: [
    post.at(647, 521.7).scale(0.507, 0.427).pivot(64, 310.6),
    post.at(432.2, 525.9).scale(0.507, 0.429).mirrored().pivot(57.3, 319.1),
    back.at(538.9, 410.6).scale(0.507).pivot(159.5, 36.3),
    picture('_381').at(426, 421.9).scale(0.423, 0.339),
    bumper.at(539.3, 414.3).scale(0.517, 0.459).pivot(165, 34.9),
    bumper.at(636, 446).scale(0.209, 0.514).skew(0, 62.7).pivot(165, 34.8),
    bumper.at(441.3, 441.2).scale(0.196, 0.488).skew(-2.8, 121.2).pivot(164.1, 34.5),
    picture('_380').at(425.6, 425).scale(0.473),
  ],
  ball: picture('_324').at(453.6, 399.3).scale(0.264),
  pillow: picture('_379').at(604.1, 438.1).scale(0.459, 0.512).skew(73.6, 69.5).pivot(98, 95),
  toy: picture('_378').at(605.6, 412.7).scale(0.142).skew(4, -176).pivot(90, 69),
  nilo: bro_sidebabylaughinguwin.at(545.8, 438.4).scale(0.36).skew(-2.4, 177.6),
  cribBefore: [
    picture('Bitmap10').at(538.6, 475.1).scale(0.703, 0.634).pivot(164.8, 34.8),
    picture('Bitmap31_1').at(538.7, 496.8).scale(0.2535).pivot(457.8, 16),
    front.at(538.9, 466.9).scale(0.51, 0.507).pivot(229.2, 50.3),
  ],

  ...linkButtons,
  BtnPlayAgain: Symbol45.at(735, 415),
  title: picture('you_winNew').at(468.8, 87.7).scale(0.459),
});
