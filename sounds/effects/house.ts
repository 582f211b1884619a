/** Things in the rooms. */
import { frequency } from '../kit/band/pitches.ts';
import { playLoop } from '../kit/band/player.ts';
import { drop, glass, pat, rattle, thump, tube, whoosh, wood } from '../kit/materials.ts';
import { effect, effectLoop } from '../kit/recording.ts';
import {
  at,
  type Layer,
  mix,
  randomNumbers,
  room,
  type Sound,
  scatter,
  shape,
  strike,
} from '../kit/signal.ts';

/** The cupboard: its latch clicks, then the hinge creaks. */
export const openDoor = effect(0.6, () => {
  const latch = mix([at(0, wood(900, 0.06)), at(0.02, wood(620, 0.09), 0.7)]);
  return room(mix([at(0, latch), at(0.07, creak(0.4), 1.4)]), 0.04, 0.2);
});

/** Wood sticks and slips, seldom at first and at last two hundred times a second. */
function creak(seconds: number) {
  const random = randomNumbers();
  const hurry = shape(30, 45, 110, 190, 210, 170);
  const strength = shape(0.3, 0.7, 1, 1, 0.6, 0);
  const wall = strike(620, [1, 0.3, 0.025], [2.9, 0.3, 0.015], [4.9, 0.15, 0.01]);
  const slip = mix([at(0, wall), at(0, pat(2200, 0.012, 0.001), 1.2)]);
  const slips: Layer[] = [];
  for (let time = 0; time < seconds; time += (0.95 + 0.1 * random()) / hurry(time / seconds)) {
    slips.push(at(time, slip, strength(time / seconds) * (0.6 + 0.4 * random())));
  }
  return mix(slips);
}

/** The nappy plops into the bin, and the lid rattles. */
export const DustbinSound = effect(0.5, () => {
  const lid = (stroke: number) =>
    strike(880 + 40 * (stroke % 2), [1, 0.4, 0.12], [1.52, 0.3, 0.1], [2.4, 0.2, 0.06]);
  const plop = mix([at(0, thump(0.16, 450, 310)), at(0, pat(420, 0.12))]);
  return room(mix([at(0, plop), at(0.15, rattle(0.09, 0.75, 5, lid), 0.45)]), 0.06, 0.3);
});

/** The mobile phone: "ring-ring", and a pause. */
export const Ring = effectLoop(() => {
  const score = `
    marimba | a5 d6 a5 d6 a5 d6 . . | a5 d6 a5 d6 a5 d6 . . | . . . . . . . . | . . . . . . . . |`;
  return playLoop({ tempo: 480, score });
});

/** A drop of lotion. */
export const CreamDrop = effect(0.2, () => drop(850, 0.11));

/** The cotton ball goes into the water, comes out and drips twice. */
export const WaterSound = effect(0.5, () => {
  const bubble = (random: () => number) => drop(380 + 1100 * random() ** 2, 0.03 + 0.05 * random());
  return mix([
    at(0, whoosh(0.22, [2400, 1300, 700], [1, 0.4, 0.15])),
    at(0.01, scatter(30, 0.17, bubble), 1.2),
    at(0.27, drop(780), 0.5),
    at(0.4, drop(1050), 0.35),
  ]);
});

/** Lights that hang in the shop, with pendants of glass and of metal. */
export const WindChimes1 = effect(2.5, () => chimes(['f7', 'g7', 'a7', 'c8', 'd8'], 20, glass));
export const WindChimes2 = effect(3, () => chimes(['c6', 'd6', 'f6', 'g6', 'a6'], 10, tube));

/** A breath of wind: the pendants meet often at first, then seldom and softly. */
function chimes(notes: string[], strokes: number, pendant: (pitch: number) => Sound) {
  const random = randomNumbers();
  const meetings = Array.from({ length: strokes }, (_, stroke) => {
    const calm = stroke === 0 ? 0 : random() ** 1.8;
    const sound = pendant(frequency(notes[Math.floor(notes.length * random())]));
    return at(1.8 * calm, sound, (1 - 0.8 * calm) * (0.4 + 0.6 * random()));
  });
  return room(mix(meetings), 0.06, 0.8);
}
