import type { Meanings } from '../player.ts';

const lumo = ['lumo', 'lumo1', 'lumo2'];
const missedBall = ['wball2', 'wball12'];
const four = (name: string) => [1, 2, 3, 4].map((number) => `${name}${number}`);

/** What she does in level 3 when someone wishes for something, in the order of the story. */
export const playRoom: Meanings = {
  h_lumopaint: { tap: lumo, put: ['hitfloor1'] },
  h_lumobasketball: { tap: lumo, put: ['hitfloor'] },
  h_ball: { tap: ['ball1'], put: ['lumo1'] },
  h_lumo2: { tap: lumo, put: ['hitcenter'] },
  h_ball1: { tap: ['ball2'], put: ['hitballdrop'] },
  h_right: { tap: ['ball'] },
  h_wrong1: { tap: ['ball'] },
  h_wrong2: { tap: ['ball'] },
  h_pickball: { tap: [...missedBall, 'lumo'], put: ['hitballdrop'] },
  h_wball: { tap: missedBall, put: ['hitfloor1'] },
  h_gift: { tap: ['gift'], put: ['lumo'] },
  'ghint h_granny': { tap: ['granny1'] },
  h_cribtoy: { tap: ['crib.cribtoy'] },
  h_sit: { tap: lumo, put: ['hitlumosit'] },
  h_bed: { tap: ['bed'], put: ['hitbed'] },
  h_spillow: { tap: four('drag_spillow'), put: four('gym.spillow') },
  h_pillow: { tap: ['bpillow'], put: ['gym.bpillow'] },
  h_candy: { tap: ['candy'], put: ['lumo3'] },
  h_pipe: { tap: ['pipe'], put: ['gym'] },
  h_toy: { tap: ['toy'], put: ['hittoy'] },
  h_nilo: { tap: ['crib'], put: ['gym'] },
  h_toyclick: { tap: ['hittoy'] },
};
