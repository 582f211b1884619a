/** Granny chooses a wallpaper. */
import { inLevel, play, repeat, stop } from '../../../../library/notation.ts';
import { currentChar, step4 } from '../../../../library/stages.ts';
import { atEase, grandmother } from '../../../characters/granny/rig.ts';
import { inShop, talk } from '../../../characters/granny/talk.ts';

export const Mc_lookwallselecton = grandmother.pose(207, { 0: atEase });

export const Mc_GmD1pinkwall = talk(60, Mc_lookwallselecton, inShop('pinkOne')).does({
  50: inLevel(4, repeat(3, 8)),
  59: [
    stop,
    inLevel(
      4,
      play('SuperbSound', 'superbSND'),
      step4.lumo4.to('awesome'),
      currentChar.to('normal'),
    ),
  ],
});
