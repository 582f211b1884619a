/** Evening in the nursery: the curtains close, dusk falls, and the moon lamp fills the room with stars. */
import {
  alpha,
  at,
  hitBox,
  middled,
  off,
  outline,
  picture,
  rig,
  scene,
  still,
  stop,
  whole,
} from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import { depending } from '../../characters/waiting.ts';
import { paperStar } from '../../widgets/paper-star.ts';
import { lamplight, wholeStage } from '../lamplight.ts';
import { prop } from '../props.ts';

// ---- The curtains ----

export const Curtenscopy = still(
  picture('_419').at(-157.9, -116.3).scale(1.8, 1.114).skew(0, -6.7),
);
export const sunlight = still(picture('Bitmap44').at(-124.3, -108.8).scale(0.5));

const drawnAside = Curtenscopy.scale(0.45, 0.719).pivot(-33.6, 2.2);

export const curtinclose = rig({
  window: hitBox(-60, -125, 120, 240),
  left: drawnAside.at(-64.8, -60.8).skew(0, 10.8),
  right: drawnAside.at(59.4, -60.8).skew(0, 169.2),
  sun: sunlight.at(0, -12.7),
})
  .pose(16, {
    14: {
      left: at(-40, -60.9).scale(0.65, 0.719).skew(0, 7.3),
      right: at(35.2, -60.9).scale(0.65, 0.719).skew(0, 172.6),
      sun: alpha(0),
    },
    15: { sun: off },
  })
  .does({
    0: [stop, whole],
    15: [stop, step5.hint.asks('h_moonlamp1'), step5.darkshade.to(0), step5.hitciel.on],
  });

// ---- The dusk; all is counted on the stage ----

/** The lamp's light: it spreads from the moon like a bell, down to a pool on the floor. */
function bell(width: number, top: number, shoulders: number) {
  const [x, floor] = [364, 396];
  const [left, right] = [x - width * 1.08, x + width * 0.92];
  const [out, waist] = [width * shoulders, floor - 90 - width * 0.4];
  return `M${x} ${top}C${x - out} ${top} ${left} ${waist} ${left} ${floor}
    A${width} ${20 + width * 0.24} 0 0 0 ${right} ${floor}C${right} ${waist} ${x + out} ${top} ${x} ${top}Z`;
}
const bells = [bell(140, 104, 0.32), bell(186, 100, 0.46)];

const night = picture('Bitmap26').at(-14, -12);
const dusk = scene({
  night: night.alpha(0.5),
  blue: outline(wholeStage, { fill: '#0d1a78', strength: 0.5 }),
});
/** Round the family the room's own colours show again. */
const lamplit = scene({
  sheet: outline(wholeStage, { from: [356, 270, 90], to: [346, 310, 330], colors: lamplight }),
});
const shade = depending(dusk, [step5.starlight.is(1), lamplit]);

export const darshadecopy = prop(shade.at(14, -278.1));

// ---- The lamp ----

const [gold, pale] = [paperStar('#ffd877'), paperStar('#fff3dc')];

/** Where the lamp throws them, and how large. None lies where someone's head comes to be. */
const stars = `
  26,24,.6 84,62,1.1 140,20,.7 128,62,.55 232,30,1.2 276,66,.5 30,140,.9 100,132,.6 22,98,.5 132,176,.5
  10,210,.55 448,24,.6 494,58,1.15 540,18,.55 524,116,.6 586,44,.8 652,24,.55 744,84,1.2 764,36,.7
  776,132,.6 604,116,.5 770,262,1.15 690,290,.6 620,270,.9 738,352,.7 784,412,.55 716,446,1 40,384,.9
  96,440,.55 26,456,.5 160,462,.8`
  .trim()
  .split(/\s+/)
  .map((place, index) => {
    const [x, y, size] = place.split(',').map(Number);
    return (size > 0.75 ? gold : pale)
      .at(x, y)
      .scale(size)
      .turn(index * 29);
  });

const light = scene({
  rays: bells.map((rays) =>
    outline(rays, { from: [0, 100], to: [0, 470], colors: { 0: '#ffeeaa50', 1: '#ffd27a10' } }),
  ),
  halo: outline('M281 5h160v160H281z', {
    from: [361, 85, 24],
    to: [361, 85, 80],
    colors: { 0: '#ffe6a8b0', 0.4: '#ffb88a50', 1: '#ffb88a00' },
  }),
  stars,
});

/** The moon lamp on the ceiling: hung, then lit. */
export const starlight1 = rig({
  light: light.scale(1 / 0.902).pivot(365.8, 265),
  sparks: picture('_404').at(-199.9, -196.4).scale(1.147),
  lamp: picture('csfrt').at(-82, -257).scale(0.344),
  lit: middled('cadfed', 0.688).at(-3.1, -208.8),
}).states({ 0: ['lamp'], 1: { lamp: off }, blank: [] });

/** A small light beside the stage, never seen. */
export const yellowlight = prop(outline('M-17-14h38v28h-38z', '#ffe6a8'));
