/**
 * The poses of Nilo's two clips of states; most of those in `copy` belong to the close-up. A pose is as long
 * as the story counts it; inside it he plays a longer part, which goes on while the pose repeats.
 */
import {
  type ClipSymbol,
  counted,
  type Effect,
  provided,
  rig,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { Clip } from '../../../../platform/display/clip.ts';
import { depending, isCarrying } from '../../../characters/waiting.ts';
import {
  heWishes,
  isAsking,
  isBehindCloseUp,
  isDabbing,
  isLumoUpset,
  isRattling,
  isUnchanged,
  isWrapped,
  sheWishes,
} from '../happening.ts';
import * as acts from './acting.ts';
import { rattling, rattlingAtLumo } from './rattling.ts';
import { arms, brotherInTowel, legs } from './rig.ts';

/** Shows nothing. Whatever pleases him plays it from frame 1, and he giggles until it has run out. */
const delight = rig({}).pose(18, {}).does({ 0: stop });
const isDelighted = provided((chooser) => {
  const timer = chooser.parent?.parent?.find('delight');
  return timer instanceof Clip && timer.frame > 0;
});
const waiting = (acting: ClipSymbol<string>) => rig({ delight, acting }).pose(15, {});

/** Where things are, as he sees them. */
const cupboard = [1, -1] as const;
const sideTable = [1, 0.1] as const;
const lumo = [-1, -0.8] as const;

/** He wants what lies there, and is glad once someone has taken it up. */
const wishFor = (wish: Effect, [x, y]: readonly [number, number]) =>
  [
    [[wish, isCarrying], acts.expecting(x, y)],
    [wish, acts.wanting(x, y)],
  ] as const;

const onTheMat: ClipSymbol<string> = depending(
  acts.content,
  [isWrapped, acts.snug],
  [isDelighted, acts.tickled],
  [isBehindCloseUp, acts.unseen],
  [sheWishes('h_zoom'), acts.expecting(0, 0)],
  [[isUnchanged, isLumoUpset], acts.wondering],
  [isUnchanged, acts.content],
  ...wishFor(sheWishes('h_wrap'), cupboard),
  ...wishFor(sheWishes('h_nilo1', 'h_milk'), lumo),
  [[isAsking, heWishes('h_rattle')], acts.wanting(0.9, 1)],
  [[isAsking, heWishes('h_ftoy')], acts.wanting(-1, 0.8)],
  ...wishFor(heWishes('h_cupboard', 'h_shirt', 'h_cap'), cupboard),
  ...wishFor(heWishes('h_mittons', 'h_socks'), sideTable),
);
export const nilo_normal4 = waiting(onTheMat);

const inTheCloseUp: ClipSymbol<string> = depending(
  acts.caredFor,
  [isDelighted, acts.tickled],
  [isCarrying, acts.caredFor],
  [isDabbing, acts.caredFor],
  [sheWishes('h_tissue', 'h_lotion'), acts.eyeingTray(-0.8)],
  [sheWishes('h_sponge', 'h_powder', 'h_newnappy'), acts.eyeingTray(0)],
  [sheWishes('h_cloth', 'h_powdersponge'), acts.eyeingTray(0.8)],
);
export const nilo_normal4copy = waiting(inTheCloseUp);

export const nilo_laugh = counted(11, depending(acts.laughingAtLumo, [isRattling, rattlingAtLumo]));
export const nilo_laughcopy = nilo_laugh;
export const nilo_happycopy = nilo_laugh;
export const nilo_happycopy2 = counted(11, acts.laughingInWrap);
export const nilo_laughlookrattlecopy = counted(17, rattling);
export const nilo_laughflyingtoycopy = counted(17, acts.laughingAtPig);

// ---- Nothing in the story leads to these ----

export const nilo_sad = acts.sad;
export const nilo_sadcopy = nilo_sad;
export const nilo_cry = acts.crying;
export const nilo_crycopy = nilo_cry;
export const nilo_clap = acts.clapping;

/** He holds out his arms for lotion. */
const armsOut = (tilt: number) =>
  brotherInTowel.pose(15, {
    0: arms(84, 92),
    7: { ...arms(88, 104), ...legs(0.4, 0.2), head: turn(tilt).by(0, -1.5) },
    14: start,
  });
export const nilo_normallotion = armsOut(-1.2);
export const nilo_normallotioncopy = armsOut(0);
