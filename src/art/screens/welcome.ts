/** The title, and the way into the game. */
import { actor, type Look, picture, rig, still } from '../../library/notation.ts';
import { builtGym } from '../levels/3/gym.ts';
import { Symbol34, Symbol35, Symbol37, Symbol38, Symbol40 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { shdw } from '../widgets/shadows.ts';
import { LM_welcome } from './lumo.ts';
import { nilo_welcome } from './nilo.ts';
import { titleSky } from './title-sky.ts';
import { starwin } from './twinkle.ts';

export const Symbol14 = still(picture('bgwelcome').at(-400, -240));

const parts = {
  room: Symbol14.at(400, 240).scale(1.08).with({ blur: 13 }),
  sky: titleSky.kept(),
  title: picture('vsdfgtt').at(6.2, 30.6).scale(0.791),
  twinkle: starwin.at(225.9, 106).scale(1.545),
  shadow: shdw.at(636, 424).scale(1.4),
  lumo: LM_welcome.at(634, 234).scale(0.78),
  gym: builtGym(nilo_welcome).at(452, 352).scale(0.98),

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
