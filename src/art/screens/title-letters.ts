/** Words in letters of cut paper, on a ribbon. */
import { outline, scene } from '../../library/notation.ts';

/** In a space 100 high, with how far the next letter stands. */
const letters: Readonly<Record<string, readonly [width: number, path: string]>> = {
  E: [77, 'M0 0L63 1L62 25H28V38L55 37L56 61L28 62V75L64 74L65 99L1 100z'],
  L: [73, 'M0 1L28 0V74L60 73L61 99L1 100z'],
  P: [89, 'M0 1L40 0Q77 0 77 35T41 70H28V100L1 99zM28 25V46H41Q50 46 50 35T41 25z'],
  U: [97, 'M0 1L28 0V60Q28 77 43 77T57 60V1L85 0V61Q85 102 43 102T0 61z'],
  V: [103, 'M-2 1L28 0L45 60L61 0L91 1L59 100L31 99z'],
  ' ': [36, ''],
};
const gap = 12;
const lean = [-3, 1.2, -0.9, 3];

const stitches = (from: number, count: number, y: number) =>
  Array.from({ length: count }, (_, index) => `M${from + index * 28} ${y}h14`).join('');

/** A felt ribbon with forked ends, for a line of letters that reaches so far to either side. */
function ribbon(reach: number) {
  const end = outline(`M${reach - 30}-104H${reach + 130}l-50 88 50 88H${reach - 30}z`, '#c4432f');
  const count = Math.floor(reach / 14);
  return {
    ends: [end, end.mirrored()],
    band: outline(`M${-reach}-140H${reach}V38H${-reach}z`, {
      fill: '#e2533f',
      stroke: { paint: '#e2533f', width: 16 },
    }),
    seams: outline([-130, 28].map((y) => stitches(7 - count * 14, count, y)).join(''), {
      stroke: { paint: '#fff3dc', width: 3.6, cap: 'round' },
    }),
  };
}

/** The letters in one paper, each on a cream sheet of its own, on a ribbon. */
export function paperTitle(text: string, height: number, paper: string) {
  const width = [...text].reduce((sum, sign) => sum + letters[sign][0] + gap, -12 - gap);
  let x = -width / 2;
  const row = [...text].flatMap((sign, index) => {
    const left = x;
    x += letters[sign][0] + gap;
    return sign === ' ' ? [] : { path: letters[sign][1], x: left, tilt: lean[index % 4] };
  });
  const inked = (fill: string, edge = 0, down = 0) =>
    row.map(({ path, x, tilt }) =>
      outline(path, edge ? { fill, stroke: { paint: fill, width: edge } } : fill)
        .at(x, down)
        .turn(tilt)
        .pivot(0, 100),
    );
  return scene({
    ...ribbon(width / 2 + 44),
    shade: inked('#a83a34', 26, 6),
    sheet: inked('#fff3dc', 26),
    rim: inked('#4d64a6', 9),
    letters: inked(paper),
  })
    .scale(height / 100)
    .with({ shadow: { color: '#431f3566', y: 6, blur: 8 } });
}
