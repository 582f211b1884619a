/** The title, and the way into the game. */
import {
  actor,
  type Look,
  picture,
  rig,
  scene,
  start,
  still,
  turn,
} from '../../library/notation.ts';
import { ease } from '../../platform/tweens.ts';
import { Symbol34, Symbol35, Symbol37, Symbol38, Symbol40 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { shdw } from '../widgets/shadows.ts';
import { LM_welcome } from './lumo.ts';
import { nilo_welcome } from './nilo.ts';
import { titleSky } from './title-sky.ts';
import { starwin } from './twinkle.ts';

export const Symbol14 = still(picture('bgwelcome').at(-400, -240));

/** Hangs from the baby gym and swings to and fro in so many frames. */
const dangling = (toy: Look, frames: number) =>
  rig({ toy }).pose(frames, {
    0: { toy: turn(7), ease: ease.quadInOut },
    [frames / 2]: { toy: turn(-7), ease: ease.quadInOut },
    [frames - 1]: start,
  });
const star = picture('_315').at(516, 256).scale(0.62).pivot(40, 0);
const moon = picture('_316').at(574, 257).scale(0.7).pivot(29, 0);

const cushion = picture('_312').scale(0.23);

/** The near arch comes down beyond his feet, so that nothing crosses him. */
const gym = scene({
  behind: [
    cushion.at(562.1, 335.1).scale(0.218),
    picture('_319').at(543, 249.2).scale(0.572),
    picture('_318').at(391.3, 250.8).scale(1.025),
    dangling(star, 64),
    dangling(moon, 82),
    cushion.at(640.9, 392.4),
    cushion.at(366.1, 396),
    picture('_320').at(400.1, 341).scale(1.057),
  ],
  nilo: nilo_welcome.at(560, 386).scale(0.54).skew(-28, 152),
  front: [picture('_317').at(489, 233).scale(0.828, 0.78).turn(17), cushion.at(418, 432)],
  turtle: picture('_314').at(584, 404).scale(0.5).turn(14),
});

const parts = {
  room: Symbol14.at(400, 240).scale(1.08).with({ blur: 13 }),
  sky: titleSky.kept(),
  title: picture('vsdfgtt').at(6.2, 30.6).scale(0.791),
  twinkle: starwin.at(225.9, 106).scale(1.545),
  shadow: shdw.at(636, 424).scale(1.4),
  lumo: LM_welcome.at(634, 234).scale(0.78),
  gym: gym.at(458, 368).scale(0.9).pivot(530, 368),

  BtnPlay: Symbol34.at(222.4, 305.2),
  BtnSound: Symbol40.at(740.2, 423.1),
  BtnCredit: Symbol38.at(740.2, 422.7),
  BtnInstruction: Symbol37.at(739.4, 424.3),
  BtnSetting: Symbol35.at(738.5, 421.3),
  ...linkButtons,
};

const { BtnSound, BtnCredit, BtnInstruction } = actor<Look<never, typeof parts>>('own');

/** The settings button covers the three that it will bring out. */
export const Welcome = rig(parts)
  .pose(1, {})
  .does({ 0: [BtnSound.hidden, BtnCredit.hidden, BtnInstruction.hidden] });
