/** The baby gym on its rug, with a state for each step of the building. */

import {
  alpha,
  goOnFrom,
  off,
  outline,
  picture,
  rig,
  scene,
  start,
  still,
  stop,
  turn,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { hitgym } from '../../widgets/hit-boxes.ts';
import { oval } from '../../widgets/paths.ts';
import { prop } from '../props.ts';
import { bpilocopy, pilo, spilo1, toy, toy2 } from './gym-pieces.ts';
import { Mc_nilotrolly1pel } from './nilo.ts';

/** The wide arch, and the near and the far half of the other. */
export const pipe1 = prop(picture('_318').at(-112.9, -67.9).scale(0.866));
export const pipe2 = prop(picture('_317').at(-39.1, -104).scale(0.699));
export const pipe2copy = still(picture('_319').at(9.3, -100.7).scale(0.483));

const apart = (degrees: number) => ({ star: turn(degrees), moon: turn(-degrees) });

/** Star and moon hang from the wide arch, clear of the near one. Once pushed, they swing for good. */
export const toyxxc = rig({ star: toy.at(-52, 13).scale(1.25), moon: toy2.at(34, 5).scale(1.2) })
  .pose(31, {
    0: { ...apart(0), ease: ease.sineOut },
    7: { ...apart(26), ease: ease.quadInOut },
    22: { ...apart(-26), ease: (part) => part * part },
    29: start,
    30: { star: off, moon: off },
  })
  .labelled({ blank: 30 })
  .does({ 0: stop, 29: goOnFrom(1) });

/** A place where something belongs shows it pale, on a ring of white stitches. */
const pale = alpha(0.602);

function stitched(across: number, down: number, stitches: number) {
  const point = (part: number) => {
    const angle = (2 * Math.PI * part) / stitches;
    return `${across * Math.cos(angle)} ${down * Math.sin(angle)}`;
  };
  const ring = Array.from({ length: stitches }, (_, at) => `M${point(at)}L${point(at + 0.5)}`);
  return scene({
    plate: outline(oval(across, down), { fill: '#fffaf0', strength: 0.6 }),
    ring: outline(ring.join(''), { stroke: { paint: '#fffaf0', width: 4, cap: 'round' } }),
  });
}
const forPillow = stitched(37, 25, 16);

const behind = ['pipe2copy', 'bed', 'pipe1', 'spillow3', 'spillow2', 'spillow4'] as const;
const before = ['pipe2', 'spillow1'] as const;

export const Mc_gym = rig({
  bed: pilo.at(-1.3, 30.9).pivot(0, -1.7),
  spillow1: spilo1.at(-26.5, 95.7),
  spillow2: spilo1.at(116.1, 28.6),
  spillow3: spilo1.at(48.5, -20.4).scale(0.95),
  spillow4: spilo1.at(-116, 31.7),
  bpillow: bpilocopy.at(74.4, 18.4),
  /** The rules hide a mark when its place is filled. */
  mark1: forPillow.at(-26.5, 95.7),
  mark2: forPillow.at(116.1, 28.6),
  mark3: forPillow.at(48.5, -20.4),
  mark4: forPillow.at(-116, 31.7),
  turtleMark: stitched(41, 46, 20).at(76, 21),
  pipe1: pipe1.at(-1.3, -33.9).pivot(0, 1),
  pipe2: pipe2.at(4.7, -3.5),
  pipe2copy: pipe2copy.at(4.7, -3.5),
  toy: toyxxc.at(3.3, -75.3).pivot(0, 28.7),
  nilo: Mc_nilotrolly1pel.at(10.7, 17).scale(0.768).turn(-12),
  hitgym: hitgym.at(-4.1, 25.1),
}).states({
  0: [...behind, ...before, 'bpillow', 'toy'],
  bed: ['bed'],
  spillows: [
    'bed',
    'mark1',
    'mark2',
    'mark3',
    'mark4',
    ['spillow3', pale],
    ['spillow2', pale],
    ['spillow4', pale],
    ['spillow1', pale],
  ],
  bpillow: ['bed', 'spillow3', 'spillow2', 'spillow4', 'spillow1', 'turtleMark', ['bpillow', pale]],
  pipe1: ['bed', 'spillow3', 'pipe1', 'spillow2', 'spillow4', 'spillow1', 'bpillow'],
  pipe2: [...behind, ...before, 'bpillow'],
  toy: [...behind, ...before, 'bpillow', 'toy', 'hitgym'],
  nilo: [...behind, 'bpillow', 'nilo', ...before, 'toy'],
  blank: [],
});
