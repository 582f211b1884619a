/** What Granny says. */
import { sheet } from '../../../library/notation.ts';
import { line } from '../../hints/captions.ts';

/** In the play room, whose scene turns the lines round with her. */
export const texblmo3copy = sheet(6, {
  yes: [0, line('Yes, my dear!')],
  hello: [1, line('Hi Lumo!')],
  goingOut: [2, line('I must go out now.\nWill you build the gym?')],
  takeCare: [3, line('Take good care\nof my Nilo.')],
  shopping: [4, line('Shall we go shopping\nfor Nilo’s room, Lumo?')],
  goodJob: [5, line('What a good job!')],
});

/** In the shop. */
export const texblmo3copy3 = sheet(3, {
  comeHere: [
    0,
    line({ 0: 'Come here,\nLumo!', 43: 'I have found\nsomething pretty\nfor Nilo’s wall.' }),
  ],
  pinkOne: [1, line('This pink one has\nmoons and stars!')],
  anything: [2, line('Anything\nfor you, dear!', 'left')],
});
