/** Words in letters of cut paper, as in the title of the game. */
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
const lean = [-3, 1.2, -0.9, 3];

/** The letters in one paper, with two sheets cut round all of them together. */
export function paperTitle(text: string, height: number, paper: string) {
  const width = [...text].reduce((sum, sign) => sum + letters[sign][0], -12);
  let x = -width / 2;
  const row = [...text].flatMap((sign, index) => {
    const left = x;
    x += letters[sign][0];
    return sign === ' ' ? [] : { path: letters[sign][1], x: left, tilt: lean[index % 4] };
  });
  const inked = (fill: string, edge = 0) =>
    row.map(({ path, x, tilt }) =>
      outline(path, edge ? { fill, stroke: { paint: fill, width: edge } } : fill)
        .at(x, 0)
        .turn(tilt)
        .pivot(0, 100),
    );
  const size = height / 100;
  return scene({
    border: inked('#fff3dc', 44),
    sheet: inked('#4d64a6', 26),
    letters: inked(paper),
  })
    .scale(size)
    .with({ shadow: { color: '#431f3566', y: 6, blur: 8 } });
}
