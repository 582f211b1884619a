/** Instruments that are struck or shaken. They ring as long as they like. */
import { at, mix, noise, type Sound, shape, soften, strike } from '../../signal.ts';

export function musicbox(pitch: number): Sound {
  // Ringing shortens with the square root of the pitch: 3.1 seconds at 440 Hz, half that two
  // octaves higher. The held length that the player passes is ignored; a note is cut only when the
  // same pitch is struck again.
  const seconds = 65 / Math.sqrt(pitch);
  const tooth = strike(
    pitch,
    [1, 0.22, seconds],
    [1.0015, 0.05, seconds],
    [4, 0.11, 0.6 * seconds],
    [10.9, 0.01, 0.15],
  );
  return mix([at(0, tooth), at(0, knock(900, 0.02), 0.2)]);
}

export function glockenspiel(pitch: number): Sound {
  // The ring times are fixed, so high and low notes last equally long.
  return strike(pitch, [1, 0.24, 1.7], [2.74, 0.05, 0.5], [5.3, 0.04, 0.25]);
}

export function marimba(pitch: number): Sound {
  const seconds = 20 / Math.sqrt(pitch);
  const bar = strike(pitch, [1, 0.38, seconds], [3.98, 0.05, 0.3 * seconds], [9.5, 0.012, 0.06]);
  return mix([at(0, soften(bar, 0.004)), at(0, knock(500, 0.03), 0.5)]);
}

export function kalimba(pitch: number): Sound {
  const seconds = 27 / Math.sqrt(pitch);
  const tine = strike(
    pitch,
    [1, 0.35, seconds],
    [2, 0.03, 0.6 * seconds],
    [2.65, 0.02, 0.15],
    [6.5, 0.02, 0.15],
  );
  return mix([at(0, tine), at(0, knock(350, 0.04), 0.6)]);
}

export function drum(pitch: number): Sound {
  const skin = strike(
    pitch,
    [1, 0.5, 0.3],
    [1.59, 0.3, 0.2],
    [2.14, 0.2, 0.15],
    [2.65, 0.15, 0.12],
  );
  // The knock follows the skin: a drum at 100 Hz gets one centred on 300.
  return mix([at(0, skin), at(0, knock(3 * pitch, 0.04), 1.5)]);
}

export function shaker(): Sound {
  return noise(0.11, shape(5500, 6500), 0.8, shape(0, 0.6, 0.17, 0.05, 0));
}

export function claps(): Sound {
  // The three knocks start within 0.021 seconds, each louder and higher than the one before.
  return mix([
    at(0, knock(1300, 0.07), 0.7),
    at(0.009, knock(1500, 0.07), 1.1),
    at(0.021, knock(1700, 0.07), 1.5),
  ]);
}

/** The short dull noise of a finger or a mallet. */
export function knock(centre: number, seconds: number): Sound {
  return noise(seconds, shape(centre), 0.7, shape(0, 1, 0.3, 0.1, 0));
}
