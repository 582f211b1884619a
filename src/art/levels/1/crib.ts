/** Nilo's crib: what stands behind him, what he lies on, his blanket, and the bars before him. */
import {
  off,
  outline,
  picture,
  rig,
  scene,
  still,
  untouchable,
} from '../../../library/notation.ts';

export const babycrib_04a = still(picture('_123').at(0, 0.1).scale(0.831));
export const babycrib_05a = still(picture('_121').at(-0.1, 0.2).scale(0.835));
export const bumpers2 = still(picture('_126').at(0.5, -0.2).scale(0.779));
export const bumpers03 = still(picture('_129').at(46, -7.3).scale(0.67));
export const bedsheetplan = still(picture('_131').at(-225.5, -78.8).scale(0.865));
export const pillowll = still(picture('_130').at(-46.7, -45.5).scale(0.437));
const post = picture('_125');

type Bar = readonly [x: number, y: number, width: number, height: number];

/** A row of bars from the first to the last, cut to the slope of their rails. */
const bars = (count: number, slope: number, first: Bar, last: Bar) =>
  Array.from({ length: count }, (_, index) => {
    const [x, y, width, height] = first.map(
      (from, at) => from + ((last[at] - from) * index) / (count - 1),
    );
    return picture('_122').at(x, y).scale(width, height).skew(0, slope).pivot(22.5, 75.5);
  });

/** The board at his head, from which the toy hangs. */
export const cribHead = scene({
  bars: bars(5, 9.1, [696.2, 262.5, 0.158, 0.32], [762.9, 285.2, 0.173, 0.338]),
  board: picture('_124').at(652.6, 236.5).scale(0.544, 0.554).skew(-3.2, -3.7),
});

/** The two far sides, and all that is soft. */
export const cribBed = scene({
  under: picture('_146').at(451.1, 385.8).scale(0.914),
  backRail: babycrib_04a.at(454, 424).scale(0.509, 0.6).skew(0, -25.8),
  backBars: bars(9, -27.5, [476.6, 390.4, 0.251, 0.361], [649.7, 305.3, 0.184, 0.332]),
  backTop: babycrib_05a.at(455.5, 362.7).scale(0.496, 0.548).skew(4.1, -23.8).pivot(0.3, 0.3),
  posts: [post.at(454.5, 367).scale(0.624, 0.586), post.at(784.5, 319).scale(0.624, 0.569)],
  headRail: babycrib_04a.at(659, 325).scale(0.301, 0.6).skew(0, 20),
  headBars: bars(8, 9.8, [663.1, 302.3, 0.144, 0.343], [774.3, 343.5, 0.178, 0.363]),
  headTop: babycrib_05a.at(795.7, 320.3).scale(0.309, 0.453).skew(3.2, 17.3).pivot(459.7, 12.1),
  farBumpers: [
    bumpers2.at(578.7, 341.9).scale(0.69, 0.841).skew(-0.3, -23.9).pivot(182.3, 34.6),
    bumpers03.at(662.2, 312.8).scale(2.051, 0.729).skew(0, -19.3).pivot(47.8, 72.8),
  ],
  sheet: bedsheetplan.at(635.7, 397.9).scale(0.398, 1.324).skew(60.2, 21).pivot(1, 0.1),
  pillow: pillowll.at(692.2, 340.8).scale(1.098, 0.792).skew(57.7, 25.1).pivot(0.3, 0.3),
  nearPost: post.at(600.2, 434.7).scale(0.626),
  nearBumpers: [
    bumpers2.at(699.9, 443).scale(0.69, 0.976).skew(-0.3, -33).pivot(166.9, 70.3),
    bumpers03.at(456.4, 398.2).scale(2.307, 0.729).skew(0, -7).pivot(47.8, 73.1),
  ],
});

const wisp = outline('M0 0q-5-5 0-10t0-10t0-10', { stroke: { paint: '#7d8a2e', width: 2.6 } });
/** It smells: this tells Lumo, and the child, what is the matter with his nappy. */
const smell = scene({ wisps: [wisp.at(-38, -2), wisp.at(-26, -10), wisp.at(-14, -18)] });

/** Folded down to his knees, or over him. */
export const Wrappingcloth = rig({
  blanket: picture('_127').at(-134.1, -21.6).scale(0.53),
  smell,
}).states({ 0: {}, 1: { smell: off, blanket: picture('_128').at(-132.2, -35.6).scale(0.542) } });
export const blanket = Wrappingcloth.at(624.9, 369.5).scale(0.941).pivot(0.2, 0.2);

/** The two near sides. One reaches him through their bars. */
export const cribFront = scene({
  footRail: babycrib_04a.at(456, 422).scale(0.37, 0.6).skew(0, 27.9),
  footBars: bars(8, 15.6, [458.9, 394.6, 0.182, 0.395], [585.4, 458.5, 0.207, 0.435]),
  post: post.at(600.4, 431).scale(0.58, 0.34),
  footTop: babycrib_05a.at(609.9, 435).scale(0.365, 0.547).skew(3, 23.1).pivot(459.6, 11.7),
  sideRail: babycrib_04a.at(699.8, 439.4).scale(0.511, 0.599).skew(0, -34.8).pivot(229.2, 8.7),
  sideBars: bars(9, -38.2, [626.6, 454.4, 0.251, 0.471], [790.3, 347.6, 0.251, 0.376]),
  sideTop: babycrib_05a.at(607, 428.4).scale(0.484, 0.599).skew(3.4, -31.4).pivot(0.4, 0.4),
  boardBars: bars(5, 12.7, [493.3, 357.1, 0.173, 0.34], [566.7, 386.6, 0.196, 0.37]),
  board: picture('_124').at(446.8, 324.8).scale(0.607),
}).does({ 0: untouchable });
