/** What Granny says. Like all captions these are in mirror writing. */
import { type Look, rig, scene, sheet, stop } from '../../../library/notation.ts';
import { mirroredLine, textbox } from '../../hints/captions.ts';
import { lettering } from '../../lettering/lettering.ts';

/** In the play room, whose scene turns them round with her. */
export const texblmo3copy = sheet(6, {
  yes: [0, mirroredLine('Yes, my dear!', 38, [0.9, 0.8])],
  hello: [1, mirroredLine('Hi Lumo!', 42, [0.76, 0.7])],
  goingOut: [2, mirroredLine('I must go out now.\nWill you\nbuild the gym?', 31, [1.08, 1.26])],
  takeCare: [3, mirroredLine('Take good care of\nmy Nilo.', 31)],
  shopping: [4, mirroredLine('Shall we go shopping\nfor Nilo’s room, Lumo?', 30, [1.22, 1.07])],
  goodJob: [5, mirroredLine('What a good job!', 34, [1.02, 0.8])],
});

const page = (words: string, size: number): Look =>
  scene({ line: mirroredLine(words, size, [1, 1]) });

/** It turns its pages with her voice, from the start of her pose. */
const comeHere = rig({ page: page('Come here,\nLumo!', 36) })
  .steps(82, {
    43: { page: page('I have found\nsomething pretty', 32) },
    81: { page: page('for Nilo’s wall.', 36) },
  })
  .does({ 81: stop });

/** In the shop, where her poses turn them round. */
export const texblmo3copy3 = sheet(3, {
  comeHere: [0, comeHere],
  pinkOne: [1, mirroredLine('This pink one has\nmoons and stars!', 32, [1.02, 0.94])],
  // It stands on her other side, so its box is turned round.
  anything: [
    2,
    [
      textbox.at(-127, -58).scale(0.9),
      lettering('Anything\nfor you, dear!', 34).at(-127, -66).mirrored(),
    ],
  ],
});
