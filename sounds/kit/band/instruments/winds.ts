/** Instruments that are blown. */
import { at, band, mix, noise, type Shape, type Sound, shape, tone } from '../../signal.ts';

/** How long a note goes on when the breath stops. */
const release = 0.08;

/** A soft clarinet. */
export function reed(pitch: number, seconds: number): Sound {
  return pipe(pitch, seconds, { edge: 5, slant: 0.08, colour: 1900 });
}

/** A toy horn of brass. */
export function horn(pitch: number, seconds: number): Sound {
  return pipe(pitch, seconds, { edge: 2.4, slant: 0.6, colour: 800 });
}

/** Lips slide up to each note from just below. */
export function whistle(pitch: number, seconds: number): Sound {
  const breath = swell(seconds);
  const slide = (time: number) => 1 - 0.04 * Math.exp(-40 * time);
  const bend = (progress: number) =>
    pitch * slide(progress * seconds) * vibrato(progress * seconds, 0.006);
  const lips = tone(seconds + release, bend, breath);
  const air = noise(seconds + release, shape(pitch), 0.15, breath);
  return mix([at(0, lips, 0.17), at(0, air, 0.15)]);
}

interface Pipe {
  /** How much a hard breath squeezes the tone into a square, which gives it an edge. */
  edge: number;
  /** Makes the tone lopsided, which adds the even overtones of brass. */
  slant: number;
  /** The pitch that the bell favours (Hz). */
  colour: number;
}

function pipe(pitch: number, seconds: number, { edge, slant, colour }: Pipe): Sound {
  const breath = swell(seconds);
  const air = tone(
    seconds + release,
    (progress) => pitch * vibrato(progress * seconds, 0.004),
    shape(1),
  );
  const blown = air.map((sample, index) => {
    const strength = breath(index / air.length);
    return strength * Math.tanh((0.6 + edge * strength) * (sample + slant));
  });
  const hiss = noise(seconds + release, shape(2 * pitch), 0.8, breath);
  return mix([at(0, band(blown, shape(colour), 3), 0.17), at(0, hiss, 0.01)]);
}

/** The breath rises, grows a little towards the middle of the note, and falls. */
function swell(seconds: number): Shape {
  const whole = seconds + release;
  return (progress) => {
    const rising = Math.min(1, (progress * whole) / 0.05);
    const falling = Math.min(1, ((1 - progress) * whole) / release);
    return rising * falling * (0.8 + 0.2 * Math.sin(Math.PI * progress));
  };
}

/** Long notes begin to tremble after a while. */
function vibrato(time: number, depth: number): number {
  return 1 + depth * Math.min(1, 2 * time * time) * Math.sin(33 * time);
}
