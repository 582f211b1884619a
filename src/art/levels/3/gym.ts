/** The baby gym on its rug, with a state for each step of the building. */

import {
  alpha,
  at,
  type ClipSymbol,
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
import { lying, Mc_nilotrolly1pel } from './nilo.ts';

/** One arch, and the near and the far half of the other, which crosses it. */
export const pipe1 = prop(picture('_318').at(-126, -108));
export const pipe2 = prop(picture('_317').at(-12, -110));
export const pipe2copy = still(picture('_319').at(-86, -108));

const apart = (degrees: number) => ({ star: turn(degrees), moon: turn(-degrees) });

/** Star and moon hang on either side of where the arches cross. Once pushed, they swing for good. */
export const toyxxc = rig({ star: toy.at(-30, 0).scale(1.2), moon: toy2.at(28, 0).scale(1.15) })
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
  const ring = Array.from({ length: stitches }, (_, nth) => `M${point(nth)}L${point(nth + 0.5)}`);
  return scene({
    plate: outline(oval(across, down), { fill: '#fffaf0', strength: 0.6 }),
    ring: outline(ring.join(''), { stroke: { paint: '#fffaf0', width: 4, cap: 'round' } }),
  });
}
const forPillow = stitched(37, 25, 16);

/** The arches stand on the corners of the mat, so that neither crosses Nilo. */
const corners = {
  nearLeft: at(-114, 92),
  nearRight: at(114, 92),
  farRight: at(76, -16).scale(0.9),
  farLeft: at(-76, -16).scale(0.9),
};

/** Where everything lies once it is built. */
const built = {
  bed: pilo.at(-1.3, 30.9).pivot(0, -1.7),
  pipe2copy,
  pipe1,
  spillow3: spilo1.and(corners.farRight),
  spillow4: spilo1.and(corners.farLeft),
  bpillow: bpilocopy.at(64, 68).scale(0.72),
  pipe2,
  spillow1: spilo1.and(corners.nearLeft),
  spillow2: spilo1.and(corners.nearRight),
};
const overhead = at(0, -94);
const onMat = at(-12, 32).scale(0.768).turn(-22);

/** The finished gym, with Nilo in this pose. */
export const builtGym = (pose: ClipSymbol<string>) =>
  scene({ ...built, nilo: still(pose.and(lying)).and(onMat), toys: toyxxc.held(0).and(overhead) });

const behind = ['bed', 'pipe2copy', 'pipe1', 'spillow3', 'spillow4'] as const;
const before = ['pipe2', 'spillow1', 'spillow2'] as const;

export const Mc_gym = rig({
  ...built,
  /** The rules hide a mark when its place is filled. */
  mark1: forPillow.and(corners.nearLeft),
  mark2: forPillow.and(corners.nearRight),
  mark3: forPillow.and(corners.farRight),
  mark4: forPillow.and(corners.farLeft),
  turtleMark: stitched(34, 38, 18).at(66, 70),
  toy: toyxxc.and(overhead),
  nilo: Mc_nilotrolly1pel.and(onMat),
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
