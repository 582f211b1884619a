/** What Lumo says in the nursery. */
import { off, rig, sheet, stop } from '../../../library/notation.ts';
import { besideLumo, caption, fullCaption, line } from '../../hints/captions.ts';

const lastWords = { 0: 'Now Nilo’s room\nis just awesome!', 67: 'Sweet dreams,\nlittle brother.' };

export const texlmo = sheet(6, {
  phone: [0, line('Hello, Mommy!\nThe room is ready.\nCome and see it!', 'left')],
  call: [1, line('Mommy,\ncome look!')],
  ready: [2, line('The crib is made.\nThe room is ready\nfor Nilo!')],
  thanks: [3, line('Thank you!\nThank you so much!')],
  goodNight: [4, line(lastWords)],
  thanksMom: [5, line('Thank you,\nMom!')],
});

export const spoken = (words: typeof texlmo.label) => besideLumo(texlmo.held(words), 0.312);

/** The caption of her last words. It lies over the whole family, so it is no part of her pose. */
export const tttxxxt = rig({
  caption: caption(texlmo.held('goodNight').mirrored(), -2, 170, 0.529),
})
  .pose(11, { 9: { caption: fullCaption }, 10: { caption: off } })
  .labelled({ blank: 10 })
  .does({ 9: stop, blank: stop });
