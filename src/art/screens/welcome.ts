/** The title, and the way into the game. */
import { picture, scene, still } from '../../library/notation.ts';
import { Symbol34, Symbol35, Symbol37, Symbol38, Symbol40 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';

export const Symbol14 = still(picture('bgwelcome').at(-400, -240));

export const Welcome = scene({
  room: Symbol14.at(400, 240).with({ blur: 13 }),
  title: picture('vsdfgtt').at(6.2, 30.6).scale(0.791),
  BtnPlay: Symbol34.at(222.4, 305.2),
  // Under the settings, until they open.
  BtnSound: Symbol40.at(740.2, 423.1),
  BtnCredit: Symbol38.at(740.2, 422.7),
  BtnInstruction: Symbol37.at(739.4, 424.3),
  BtnSetting: Symbol35.at(738.5, 421.3),
  ...linkButtons,
});
