/** What makes Lumo laugh at her book: three friends, and an apple on each head. */
import {
  by,
  middled,
  off,
  outline,
  type PictureName,
  picture,
  rig,
  scene,
  start,
  still,
} from '../../../library/notation.ts';
import { hintshapecopy } from '../../hints/bubble.ts';

export const monkeyiball = still(middled('_20', 0.17));

const white = middled('_2222png', 0.2);
const line = (path: string, paint: string) => outline(path, { stroke: { paint, width: 2 } });
const lid = (path: string) =>
  [-14, 14].map((x) =>
    outline(path, { fill: '#F15454', stroke: { paint: '#431f35', width: 1 } }).at(x, 4),
  );
const brows = line('M-20-12q6-4 12-1M20-12q-6-4-12-1', '#993300');

/** Eyes that blink once in 40 frames. Their pupils lie so far from the middle. */
const blinking = (x: number, y: number, firstBrows = brows) =>
  rig({
    whites: [white.at(-14, 4), white.at(14, 4)],
    pupils: [monkeyiball.at(x - 14, y + 4), monkeyiball.at(x + 14, y + 4)],
    lids: [off, off],
    brows: firstBrows,
  }).steps(40, {
    4: { lids: lid('M-12 0a12 12 0 0 1 24 0z'), brows: brows.by(0, 0.5) },
    7: { lids: lid('M-12 0a12 12 0 1 1 0 .1z'), brows: by(0, 1) },
    10: { ...start, brows },
  });
export const monkeyeyes = blinking(0, 0);
/** Down and to the right. */
export const monkeyeyesbear = blinking(2, 2, line('M-19-12q5-6 10-1M19-12q-5-6-10-1', '#993300'));

const head = (name: PictureName, x: number, y: number, size: number) =>
  picture(name).at(x, y).scale(size);

/** Her thought bubble, where it stands beside her. */
export const funnyStory = scene({
  bubble: hintshapecopy.at(215.6, -203.6).scale(1.231).mirrored().pivot(-1.7, -0.3),
  bear: head('_43', 229.6, -285.9, 0.278),
  bearEyes: monkeyeyes.held(16).at(251.5, -253).scale(0.568).turn(-9.7).pivot(1.6, -0.9),
  hedgehog: head('_45', 190.9, -263.9, 0.196),
  hedgehogEyes: monkeyeyesbear.held(16).at(207, -240.9).scale(0.46).pivot(1.8, -2.3),
  hare: head('_44', 119.2, -284.7, 0.249),
  hareEyes: monkeyeyes.held(0).at(172, -253).scale(0.568).turn(7.2).pivot(-1.5, -1.5),
});
