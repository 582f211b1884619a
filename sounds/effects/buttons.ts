/** What the game says to its player: pressed, right, wrong, look here. */
import { playLoop, playOnce } from '../kit/band/player.ts';
import { pat, thump, wood } from '../kit/materials.ts';
import { effect, effectLoop } from '../kit/recording.ts';
import { at, band, mix, room, shape, tone } from '../kit/signal.ts';

export const ClickSound = effect(0.2, () =>
  room(mix([at(0, wood(700)), at(0, pat(900, 0.03), 0.3)]), 0.03, 0.15),
);

/** The bath button pulses. */
export const HighlightSound = effect(0.5, () => {
  const score = `
    glockenspiel p | f6 |
    kalimba        | f5 |`;
  return playOnce({ tempo: 120, score });
});

/** "Yoo-hoo!" The bath button waits. */
export const HighlightSelction = effectLoop(() => {
  const score = `
    musicbox | d6 a5 . . . . . . |
    kalimba  | d5 a4 . . . . . . |`;
  return playLoop({ tempo: 150, score });
});

/** A step is done. */
export const RightSelection = effect(0.7, () => {
  const score = `
    kalimba        | f5 a5 c6 |
    glockenspiel p | .  .  c7 |`;
  return playOnce({ tempo: 280, score });
});

/** A thing is in its right place. */
export const RightDrop = effect(0.5, () => {
  const bell = playOnce({ tempo: 120, score: 'glockenspiel f | c7 |' });
  return mix([at(0, thump(0.12, 480, 300), 0.6), at(0, pat(500, 0.08), 0.6), at(0.11, bell)]);
});

/** "Wa-waa": a toy horn slips down two notes while a hand closes over it. */
export const WrongSelection = effect(0.5, () => {
  const horn = (seconds: number, from: number, to: number) => {
    const lips = tone(seconds, shape(from, from, to), shape(0, 1, 0.8, 0.6, 0));
    const brass = lips.map((sample) => Math.tanh(3 * sample + 0.5) - Math.tanh(0.5));
    return band(brass, shape(700, 1500, 600), 0.8);
  };
  return room(mix([at(0, horn(0.17, 466, 440)), at(0.19, horn(0.31, 415, 311))]), 0.04, 0.3);
});
