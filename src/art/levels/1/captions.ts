/** What Lumo says and sings to Nilo. By the crib it stands on her left, where the wall is free. */
import { sheet } from '../../../library/notation.ts';
import { caption, line } from '../../hints/captions.ts';

const lullaby = {
  0: 'Sleep now, Nilo,\nclose your eyes.',
  81: 'See the moon\nup in the skies.',
  162: 'Sleep now, Nilo,\nhush-a-bye.',
};

export const texblmo1 = sheet(6, {
  hush: [0, line('Don’t cry, Nilo.', 'left')],
  calm: [1, line('Stay calm,\nLumo.')],
  tellMe: [2, line('What’s wrong, Nilo?\nTell me, little one.', 'left')],
  here: [3, line('Don’t cry, Nilo.\nI am here.', 'left')],
  nappy: [4, line('Oh! You need\na fresh nappy.', 'left')],
  lullaby: [5, line(lullaby, 'left')],
});

/** The scene mirrors her there, so the line is mirrored back. */
export const byCrib = (words: typeof texblmo1.label) =>
  caption(texblmo1.held(words).mirrored(), 122, -34, 0.59);
