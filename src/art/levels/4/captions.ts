/** What Lumo says about the lamps, written beside her. */
import { rig, sheet } from '../../../library/notation.ts';
import { textbox } from '../../hints/captions.ts';
import { lettering } from '../../lettering/lettering.ts';

const line = (words: string, size: number) => lettering(words, size).at(-119, -68);

/** Line by line as she speaks; her voice begins on frame 6. */
const choice = rig({
  box: textbox.at(-118.6, -60.2).scale(0.944, 0.882).mirrored(),
  words: line('Hmm...', 46),
}).steps(150, {
  23: { words: line('I know!', 46) },
  43: { words: line('Let’s take\nthe moon lamp!', 35) },
  83: { words: line('The light\nis so soft.', 37) },
});

export const texblmo3copy2 = sheet(8, { moonLamp: [3, choice] });
