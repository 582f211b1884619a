/** Who made the game. */
import { picture, scene } from '../../library/notation.ts';
import { Symbol47 } from '../widgets/buttons.ts';
import { orbexURL } from '../widgets/hit-boxes.ts';
import { linkButtons } from '../widgets/link-buttons.ts';

export const CreditScreen = scene({
  page: picture('credit_screen800X480').at(-6, -3.7).scale(1.02, 1.017),
  BtnBack: Symbol47.at(751.3, 429.1).mirrored(),
  orbexURL: orbexURL.at(405.6, 243.9),
  ...linkButtons,
});
