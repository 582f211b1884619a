/** Granny comes and goes. */
import { repeat, rig, set, stop } from '../../../library/notation.ts';
import { step3, step5 } from '../../../library/stages.ts';
import { Mc_Gmnormal } from './standing.ts';

const walk = (frames: number) => rig({ figure: Mc_Gmnormal }).pose(frames, {});
export const grnnycomecopydfd = walk(15).does({ 14: [stop, step3.lumo.to('look grany happy')] });
export const gogrannycopyvfgf = rig({})
  .pose(15, {})
  .does({ 14: [stop, step3.hint.answered, step3.lumo.to('normal'), step3.hint.asks('h_cribtoy')] });
export const comegrannycopyfggg = walk(20).does({
  19: [stop, step3.lumo3.to('normal'), set('responseTime', 0), step3.granny2.to('lookgym')],
});
export const Mc_Gmnormalcopy2 = walk(25).does({
  24: [repeat(3), stop, step3.lumo3.to('lookgranny'), step3.granny2.to('nicegym')],
});
export const Mc_lookwallcopy = walk(10).does({ 9: [stop, step5.granny1.to('normal')] });
