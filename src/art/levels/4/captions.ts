/** What Lumo says about the lamps, written on her left. */
import { sheet } from '../../../library/notation.ts';
import { line } from '../../hints/captions.ts';

const choice = {
  0: 'Hmm...',
  103: 'I know!',
  123: 'Let’s take\nthe moon lamp!',
  163: 'The light\nis so soft.',
};

export const texblmo3copy2 = sheet(8, { moonLamp: [3, line(choice, 'left')] });
