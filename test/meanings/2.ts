import type { Meanings } from '../player.ts';

const onTray = (...things: string[]) => things.map((thing) => `zoomBaby.panel.panel.${thing}`);
const closeNilo = ['zoomBaby.nilo.nilo'];
/** The stars or the dabs of lotion, by the number in their names. */
const spots = (times: number) =>
  [1, 2, 3, 4, 5, 6].map((n) => `zoomBaby.nilo.oilAct${n > 4 ? 1 : ''}.o${n * times}`);

/** What she does in level 2 when someone wishes for something, in the order of the story. */
export const bathroom: Meanings = {
  h_dress: { tap: ['hitbody', 'nilo'], put: ['bucket'] },
  h_nappy: { tap: ['hitnappy'], put: ['dustbin.bin'] },
  h_mobile: { tap: ['mobile'], put: ['lumo'] },
  h_lumo: { tap: ['lumo'] },
  h_zoom: { tap: ['hitnilo', 'nilo'] },
  h_tissue: { tap: onTray('tissue') },
  h_tissuerub: { rub: closeNilo },
  h_sponge: { tap: onTray('bowl') },
  h_cottonrubbing: { rub: closeNilo },
  h_cloth: { tap: onTray('cloth') },
  h_clothrub: { rub: closeNilo },
  h_lotion: { tap: onTray('lotion'), put: spots(1) },
  h_moveoilhand: { rub: spots(11) },
  h_powder: { tap: onTray('powder'), put: closeNilo },
  h_powdersponge: { tap: onTray('powdersponge'), put: closeNilo },
  h_newnappy: { tap: onTray('n1', 'n2', 'n3'), put: closeNilo },
  'mhint h_cupboard': { tap: ['cupboard'] },
  'mhint h_shirt': { tap: ['shirt'], put: ['nilo'] },
  'mhint h_cap': { tap: ['cap'], put: ['nilo'] },
  'mhint h_mittons': { tap: ['mittons'], put: ['nilo'] },
  'mhint h_socks': { tap: ['socks'], put: ['nilo'] },
  'mhint h_rattle': { tap: ['rattle'] },
  'mhint h_ftoy': { tap: ['ftoy'] },
  h_nilo1: { tap: ['lumo1'], put: ['hitlumodrop'] },
  h_milk: { tap: ['lumo'], put: ['nilo'] },
  h_wrap: { tap: ['wrap'], put: ['nilo'] },
};
