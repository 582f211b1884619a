import type { Meanings } from '../player.ts';

const [toLumo, intoCrib] = [['zoomCrib.lumohit'], ['zoomCrib.crib']];
const pile = ['zoomCrib.mat'];

/** What she does in level 5 when Lumo wishes for something, in the order of the story. */
export const nursery: Meanings = {
  h_moonlamp: { tap: ['moonlamp'], put: ['hitciel'] },
  h_wallpaper: { tap: ['wallpaper'], put: ['wall'] },
  h_alphabets: {
    tap: ['drag_nalpha', 'drag_ialpha', 'drag_lalpha', 'drag_oalpha'],
    put: {
      drag_nalpha: ['nWall'],
      drag_ialpha: ['iWall'],
      drag_lalpha: ['lWall'],
      drag_oalpha: ['oWall'],
    },
  },
  h_welove: { tap: ['welove'], put: ['Wwelove'] },
  h_crib: { tap: ['lumo'], put: ['crib'] },
  h_sheet1: { tap: pile, put: toLumo },
  h_sheet2: { tap: pile, put: toLumo },
  h_sheet3: { tap: pile, put: toLumo },
  h_sheet4: { tap: pile, put: intoCrib },
  h_bg: { tap: ['zoomCrib.bg'], put: intoCrib },
  h_pillow: { tap: ['zoomCrib.pillow'], put: intoCrib },
  h_football: { tap: ['zoomCrib.football'], put: toLumo },
  h_toy: { tap: ['zoomCrib.toy'], put: toLumo },
  h_nilo: { tap: ['mom'], put: ['crib'] },
  h_close: { tap: ['curtain'] },
  h_moonlamp1: { tap: ['hitciel'] },
};
