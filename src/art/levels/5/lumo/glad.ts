/** Lumo is glad: of the lamp, the wall and the crib, of Nilo in it, and of the stars. */
import {
  ask,
  counted,
  type Effect,
  inLevel,
  type Look,
  loop,
  play,
  repeat,
  rig,
  start,
  stop,
} from '../../../../library/notation.ts';
import { currentBaby, step5 } from '../../../../library/stages.ts';
import {
  atEase,
  bothHands,
  breath,
  breathOut,
  crouch,
  handsAre,
  onCheeks,
  onHeart,
  onToes,
  tilt,
  upright,
} from '../../../characters/lumo/acting.ts';
import { exclamation, flyingOff, hearts, wowsdd } from '../../../characters/lumo/effects.ts';
import * as eyes from '../../../characters/lumo/eyes.ts';
import {
  figure,
  goodClothes,
  goodHead,
  goodTrunk,
  hands,
  sister,
  sisterDressedUp,
} from '../../../characters/lumo/rig.ts';
import { intoCrib, toCeiling } from './gestures.ts';
import { cheering } from './rig.ts';

const { lumo1, mom, granny1 } = step5;

// ---- Cheers ----

export const wowsddcopy = exclamation('Yeah!');

const exclaiming = (word: Look<string>) =>
  figure({ ...goodTrunk, ...goodHead, ...hands, word: flyingOff(word) });
const pointingUp = { ...toCeiling.stands(0), eyes: toCeiling.eyes };

/** The lamp hangs: "Yeah, yeah!", with a hop for each. */
export const LM_yehhh = exclaiming(wowsddcopy)
  .pose(29, {
    0: { ...pointingUp, mouth: 'wide' },
    5: { ...onToes, ...cheering, mouth: 'resting' },
    9: { ...crouch, ...tilt(-2, 3), ...bothHands(86, 62, 110), mouth: 'laughing' },
    14: { ...onToes, ...tilt(4.4, -3), ...bothHands(100, 10, 150) },
    20: { ...upright, ...cheering },
    25: { ...handsAre('open'), mouth: 'resting' },
    28: { ...atEase, ...tilt(0) },
  })
  .does({ 28: inLevel(5, ask('checkActComplete')) });

/** The stars come out. She gasps, looks all round the room, and gathers herself for a cheer. */
export const LM_Normalstep5wowlight = exclaiming(wowsdd)
  .pose(51, {
    0: { ...pointingUp, mouth: 'amazed' },
    2: handsAre('spread'),
    7: { ...onToes, ...onCheeks(62, 30, 172), mouth: 'round' },
    14: { ...tilt(-4.5, -4) },
    18: { eyes: eyes.LMeyethinkcopy.held(0), mouth: 'laughing' },
    28: { ...upright, ...tilt(-8, -2), ...onCheeks(60, 36, 172) },
    32: { eyes: eyes.LMeyethink.once(6) },
    40: { ...tilt(7, -2), ...onHeart },
    45: { ...crouch, ...handsAre('waving') },
    50: { ...upright, ...tilt(0), ...cheering },
  })
  .does({ 50: [stop, play('HurraySound', 'hurraySND'), currentBaby.to('hurry')] });

// ---- Laughs ----

/** Five times ha, and then the story goes on. */
const laughs = (then: Effect) =>
  sister
    .pose(11, {
      0: { eyes: eyes.laughingEyes, mouth: 'laughing', ...bothHands(72, 103, 36) },
      5: { ...onToes, ...breath, ...tilt(4.5, -3), ...bothHands(86, 88, 72) },
      10: start,
    })
    .does({ 0: goodClothes(4, 5), 10: inLevel(5, repeat(5), stop, then) });

export const LM_Laughstep5 = laughs(ask('afterLaugh'));
export const LM_Laughinzoomcrib = laughs(ask('checkComplete'));

// ---- With Nilo ----

/** Down at his face. */
export const LMeyedowncopy4fggf = eyes.LMeyedowncopy2;

/** There he lies. She holds her breath and bends over him. */
const gazing = sisterDressedUp.pose(51, {
  0: { eyes: LMeyedowncopy4fggf, ...intoCrib.stands(0) },
  3: { mouth: 'amazed' },
  10: { ...onToes, ...breath, ...onHeart, ...tilt(3, 2) },
  20: { mouth: 'resting' },
  28: { ...upright, ...breathOut, ...tilt(12, 9) },
  36: { mouth: 'laughing' },
  40: { ...tilt(10, 7), ...onHeart },
  48: { ...tilt(0), ...atEase },
});
export const LM_looknilocopyhyjty = counted(25, gazing).does({
  24: inLevel(
    5,
    repeat(2),
    stop,
    loop('LaughSound', 'laughSND'),
    granny1.to('normal'),
    mom.to('normal'),
    lumo1.to('laugh'),
  ),
});

/** She looks at him, and now and then laughter shuts her eyes. */
const beaming = rig({ eyes: LMeyedowncopy4fggf.held(0) }).steps(64, {
  38: { eyes: eyes.laughingEyes },
});
export const laughingAtNilo = { mouth: 'laughing', ...tilt(7, 3), ...onHeart } as const;
const overHim = {
  0: { eyes: beaming, ...laughingAtNilo },
  5: { ...onToes, ...breath, ...tilt(9.3) },
  10: start,
} as const;

export const LM_Laughlooknilo = sisterDressedUp.pose(11, overHim);
export const LM_Laughlooknilohappy = figure({
  hearts,
  ...goodTrunk,
  ...goodHead,
  ...hands,
}).pose(11, overHim);
