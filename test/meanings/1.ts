import type { Meanings } from '../player.ts';

/** What she does in level 1 when Lumo wishes for something, in the order of the story. */
export const bedtime: Meanings = {
  h_book: { tap: ['book'], put: ['hittable'] },
  h_book1: { tap: ['lumo'] },
  h_nilo: { tap: ['lumo'], put: ['hitfloor'] },
  h_switch: { tap: ['switchBtn', 'hitswitch'] },
  h_lumo: { tap: ['hitlumo_1'] },
  h_switchon: { tap: ['hitswitch'] },
  h_lumo1: { tap: ['lumo1'], put: ['hitchair'] },
  h_book2: { tap: ['lumo'] },
  h_sketchpen: { tap: ['sketchpen'], put: ['openbook'] },
  h_book3: { tap: ['lumo'] },
  h_crib: { tap: ['lumo'], put: ['hitfloor'] },
  h_toy: { tap: ['toy'], put: ['nilo'] },
  h_lumo4: { tap: ['lumo1'], put: ['hitchair'] },
  h_lumo5: { tap: ['lumo'] },
  h_nilo1: { tap: ['lumo'], put: ['hitfloor'] },
  h_nilo2: { tap: ['nilo'] },
  h_pant: { tap: ['selectBtn', 'nilo'] },
};
