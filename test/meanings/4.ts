import type { Meanings } from '../player.ts';

const trolley = ['trolley'];

/** What she does in level 4 when someone wishes for something, in the order of the story. */
export const shop: Meanings = {
  'ghint h_wallpaper': { tap: ['granny'], put: ['hitgrannydrop', 'wallpaper'] },
  h_toysec: { tap: ['lumo'], put: ['hitlumodrop'] },
  h_football: { tap: ['hitball'], put: ['lumo1'] },
  h_ball1: { tap: ['hitpickball'], put: trolley },
  h_snake: { tap: ['snake'], put: trolley },
  h_alphabets: { tap: ['drag_nalpha', 'drag_ialpha', 'drag_lalpha', 'drag_oalpha'], put: trolley },
  h_lampsec: { tap: ['lumo1'], put: ['hitlumodrop2'] },
  h_moonlamp: { tap: ['moonlamp'] },
  h_cloudlamp: { tap: ['cloudlamp'] },
  h_moonlamp1: { tap: ['moonlamp1'], put: trolley },
  h_granny: { tap: ['lumo2'], put: ['hitlumodrop3', 'granny1'] },
  'ghint h_wallpaper1': { tap: ['wallpaper'], put: trolley },
  h_bedsec: { tap: ['hitlumogranny', 'lumo4', 'granny1'], put: ['hitdroplumogranny', 'bed'] },
  h_bed: { tap: ['bed'], put: trolley },
  h_bg: { tap: ['bg'], put: trolley },
};
