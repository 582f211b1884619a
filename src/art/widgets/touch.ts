/** Touch this! A ring spreads, and small stars fly from it. */
import { at, outline, rig, scale } from '../../library/notation.ts';
import { ease } from '../../platform/tweens.ts';

const ring = outline('M-16 0a16 16 0 1 0 32 0a16 16 0 1 0-32 0z', {
  stroke: { paint: '#fffaf0', width: 3 },
});
const star = outline(
  'M0-9L2.6-3.6 8.6-2.8 4.2 1.4 5.3 7.3 0 4.5-5.3 7.3-4.2 1.4-8.6-2.8-2.6-3.6z',
  {
    fill: '#f3b23e',
    stroke: { paint: '#fffaf0', width: 1.5, join: 'round' },
  },
);

const directions = [-90, -18, 54, 126, 198].map((degrees) => (degrees * Math.PI) / 180);
const flown = (way: number) =>
  directions.map((angle) => at(way * Math.cos(angle), way * Math.sin(angle)));

export const touchBurst = rig({
  ring: ring.scale(0.4),
  stars: directions.map(() => star.scale(0.3)),
})
  .pose(12, {
    0: { stars: flown(8), ease: ease.sineOut },
    7: {
      ring: scale(1.5).alpha(0.9),
      stars: flown(34).map((star) => star.scale(0.9).turn(40).alpha(1)),
    },
    11: {
      ring: scale(1.8).alpha(0),
      stars: flown(42).map((star) => star.scale(0.3).turn(72).alpha(0)),
    },
  })
  .does({ 11: (clip) => clip.remove() });
