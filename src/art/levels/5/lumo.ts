/** Lumo in the nursery. Each of her states shows one pose; many of them belong to other levels' stories. */

import { at, off, rig } from '../../../library/notation.ts';
import * as shared from '../../characters/lumo/index.ts';
import { sisterSounds } from '../../characters/moods.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { lumoste5hit } from '../../widgets/hit-boxes.ts';
import { shdw } from '../../widgets/shadows.ts';
import * as shop from '../4/lumo/index.ts';
import * as poses from './lumo/index.ts';
import * as phone from './phone-call.ts';

/**
 * The poses that lay things into the crib rely on this place, for they bring a crib of their own
 * that must cover the one in the close-up. Theirs is at -2.4 - 11.9 = -14.3 and -55.2 + 253.2 =
 * 198; the close-up's scale of 0.64, pivot and position bring that to about -35.5, 58, where its
 * own crib stands. Move this, and the crib jumps whenever she lays something in.
 */
const place = at(-2.4, -55.2);
/**
 * No pose is named, and the shadow goes too, so that none is left on the floor without her.
 */
const nobody = { shadow: off };

/**
 * `laugh` uses `inbaby` instead of `pose`, at the same place, so she does not shift. `normal`,
 * `watch`, `tense` and `sobbing` look the same but remain separate states, since `sisterSounds`
 * serves every state without an entry of its own in `does`. An empty list there keeps it from
 * adding anything. The space at the end of `'Thumbs '` belongs to the name.
 */
export const Mc_LMstandingstep5 = withoutJumps(
  rig({
    shadow: shdw.at(-0.3, 175.3).scale(2.032),
    pose: place,
    inbaby: place,
    lumohit: lumoste5hit.at(-2.4, -18.5).scale(1.507, 1.575).pivot(-0.1, -0.1),
  })
    .states({
      normal: poses.waitsInNursery,
      wowlight: poses.LM_Normalstep5wowlight,
      laugh: { inbaby: poses.LM_Laughstep5 },
      watch: poses.waitsInNursery,
      tense: poses.waitsInNursery,
      sad: poses.LM_tensebagsad,
      sobbing: poses.waitsInNursery,
      'cry bag': nobody,
      think: shared.LM_Think2,
      no: shared.LM_No2,
      clap: shared.LM_clapcopy,
      clapping: shared.LM_clapclapping,
      Wrong: shared.LM_Wrong,
      'user lipsing': shared.LM_D01,
      lookingawesome: poses.LM_D01awesomedailogcopy,
      wait: shared.LM_waitcopy,
      hurry: shared.LMhurry,
      'Thumbs ': shared.LMThumbs,
      'look grany happy': shared.LM_lookgranyhappy,
      'hi granny': shared.LM_higranny,
      wow: shared.LM_wow,
      'Nice gift': shared.LM_1Nicegift,
      chuttki: shared.LM_Normalcutkii,
      kiss: shop.LM_kiss,
      'ball play': shop.LM_ballplay,
      'look toy': shop.LM_Normallooktoy,
      'look top': shop.LM_Normallooktop,
      'look down': shop.LM_lookdown,
      looknilo: poses.LM_looknilocopyhyjty,
      'clap look': shop.LM_clapcopy2,
      'laugh look down': shop.LM_Laughcopy5,
      'look granny': shop.LM_lookgranny,
      'wow look bed': shop.LM_wowbed,
      sheet1: poses.LM_bedput,
      sheet2: poses.LM_bedput1,
      sheet3: poses.LM_bedput2,
      sheet4: poses.LM_bedput4,
      ball: poses.LM_bedput1ball,
      snake: poses.LM_bedput1snake,
      toy: poses.LM_bedput2toy,
      mobile: phone.LM_mopress,
      call: phone.LM_mocall,
      thanku: poses.LM_thanku,
      tymom: poses.LM_thankuMOM,
      'laugh look': poses.LM_Laughlooknilo,
      happy: poses.LM_Laughlooknilohappy,
      'toy play': poses.LM_toyplay,
      blank: nobody,
      yeee: poses.LM_yehhh,
      laugh_ball: poses.LM_Laughinzoomcrib,
      lookroom: poses.LM_D01lookroom,
      Expnormalmobile: phone.LM_Normalmobile,
      Exptensemobile: phone.LM_tensebagcopy4,
      Expsobbingmobile: phone.LM_sobbagcopy3,
      callmom: poses.LM_Normalmom,
    })
    .does({ 'cry bag': [], lookingawesome: [], kiss: [], blank: leaves }, sisterSounds),
);
