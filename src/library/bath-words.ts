/** How one task of level 2's close-up leads to the next. Lumo is away, so no bubble pops in. */
import { game } from './game.ts';
import { step2 } from './stages.ts';
import { type Effect, when } from './words.ts';

const { hint, zoomBaby } = step2;
type Wish = Parameters<typeof hint.thinks>[0];

/** The things on the tray. */
export const tray = zoomBaby.panel.panel;

/** The wish holds at once, unseen: the thing that glows on the tray stands for it. */
export const offer = (wish: Wish): Effect => when(hint.answered, hint.thinks(wish), hint.to('end'));

/** The bubble is there at once, and shows how to rub. */
export const demonstrate = (wish: Wish): Effect =>
  when(hint.thinks(wish), hint.to('end'), () => game.setHintPos(570, 109), hint.shown);

/** Every touch is answered: he giggles for a moment. */
export const tickles: Effect = zoomBaby.nilo.nilo.delight.plays(1);
