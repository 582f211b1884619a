/** Lumo in the shop. Each of her states shows one pose, which plays by itself. */

import { off, rig } from '../../../library/notation.ts';
import * as shared from '../../characters/lumo/index.ts';
import { place } from '../../characters/lumo/rig.ts';
import { sisterSounds } from '../../characters/moods.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { lettering } from '../../lettering/lettering.ts';
import { hitlumostep4 } from '../../widgets/hit-boxes.ts';
import { shdw } from '../../widgets/shadows.ts';
import * as poses from './lumo/index.ts';
import { waitsInShop } from './lumo/waiting.ts';

/**
 * "normal", "watch", "tense" and "sobbing" share waitsInShop, so a change to that pose shows in
 * all four. The key 19 is its place in the list, counted from 0, right after "awesome" at 18; a
 * state put in before it would break the match. It is also the one state that fills "words", which
 * are off otherwise. "cry bag" names no pose and just takes the shadow away, while "blank"
 * switches off the hit area too. The entry for "blank" calls sisterSounds itself, so that her
 * sounds are dealt with there as well as her leaving.
 */
export const Mc_LMstandingstep4 = withoutJumps(
  rig({
    shadow: shdw.at(-0.3, 175.3).scale(2.032),
    pose: place,
    hitlumo: hitlumostep4.at(-12.7, -8.2).scale(1.881, 1.829).pivot(-0.1, -0.2),
    words: off,
  })
    .states({
      normal: waitsInShop,
      laugh: poses.LM_Laughlumo4,
      watch: waitsInShop,
      tense: waitsInShop,
      sobbing: waitsInShop,
      'cry bag': { shadow: off },
      think: shared.LM_Think2,
      no: shared.LM_No2,
      clap: poses.applauding,
      clapping: poses.LM_clapping,
      wrong: shared.LM_Wrong,
      'user lipsing': shared.LM_D01,
      ty: poses.LM_Normallooktopcopy2,
      wait: shared.LM_waitcopy,
      hurry: shared.LMhurry,
      hurray: poses.LMhurrystep4,
      Thumbs: shared.LMThumbs,
      thumbsup: poses.LMthumbsupcopy,
      awesome: poses.LMthumbsuplookinggranny,
      19: { pose: poses.LMsayawesome, words: lettering('Really\nlovely!', 44).at(0, -290) },
      'look grany happy': shared.LM_lookgranyhappy,
      'hi granny': shared.LM_higranny,
      wow: shared.LM_wow,
      lookbed: poses.LM_Normallookbednormalcopy,
      'Nice gift': shared.LM_1Nicegift,
      chuttki: shared.LM_Normalcutkii,
      kiss: poses.LM_kiss,
      'ball play': poses.LM_ballplay,
      normalball: poses.LM_Normalbagcopy4,
      'look lamp': poses.LM_Normallooktoy,
      lookmoonlamp: poses.LM_Normallookmoonlamp,
      'look top': poses.LM_Normallooktop,
      'look down': poses.LM_lookdown,
      'clap look': poses.LM_clapcopy2,
      'laugh look down': poses.LM_Laughcopy5,
      'finger choosing': poses.LM_fingerchoosing,
      'look granny': poses.LM_lookgranny,
      'wow look bed': poses.LM_wowbed,
      happy: shared.LM_Laughcopy2,
      laugh1: poses.LM_Laughlumo4copy,
      blank: { shadow: off, hitlumo: off },
    })
    .does({ blank: [sisterSounds('blank'), leaves] }, sisterSounds),
);
