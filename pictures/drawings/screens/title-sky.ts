import {
  bumps,
  calm,
  flat,
  fromMiddle,
  lighter,
  mix,
  openCurve,
  paper,
  picture,
  rectangle,
  sheet,
  stitch,
  times,
} from '#kit';

const [zenith, horizon] = [mix(paper.dusk, paper.night, 0.55), mix(paper.dusk, paper.pink, 0.45)];

/** The game blurs it, so it has no shapes: all that is cut from paper lies before it. */
export const sky = picture({
  id: 'bgwelcome',
  isSoft: true,
  title: 'Background of the title screen: the evening sky',
  width: 800,
  height: 480,
  content: times(24, (strip) =>
    flat(rectangle(-20, strip * 18 - 20, 820, 500), mix(zenith, horizon, (strip / 23) ** 1.6)),
  ),
});

const puffs = bumps(
  '-92,30~0.42 -78,-2~0.4 -40,-16~0.46 22,-20~0.4 64,-4~0.42 92,28~0.08 0,34~0.08',
);

/** One small cloud makes a whole bank, which as one picture would take much memory. */
const cloud = (color: string, thread: string) => ({
  width: 216,
  height: 108,
  frame: fromMiddle(1),
  unit: 0.8,
  content: [
    sheet(puffs, color, { height: 1.4 }),
    stitch(openCurve('-30,-20 -20,-31 -4,-35 10,-30'), thread),
  ],
});

export const nearCloud = picture({
  ...cloud(paper.cream, calm(paper.dusk, 0.2)),
  id: 'nearCloud',
  title: 'Title screen: a cream cloud',
});

export const farCloud = picture({
  ...cloud(calm(paper.dusk, 0.3), lighter(paper.cream)),
  id: 'farCloud',
  title: 'Title screen: a blue cloud',
});
