/** Lumo's lullaby: the folk tune of "Twinkle, twinkle, little star" with our own words, in F to suit the music behind it. */
import { lumo } from './family/lumo.ts';
import { frequency } from './kit/band/pitches.ts';
import { playOnce } from './kit/band/player.ts';
import { read } from './kit/band/score.ts';
import { balance } from './kit/loudness.ts';
import { voice } from './kit/recording.ts';
import { at, mix, once } from './kit/signal.ts';
import { breatheIn } from './kit/voice/call.ts';
import { type SungNote, sing } from './kit/voice/sing.ts';

const lines = [
  {
    words: 'Sleep now Nilo close your eyes',
    tune: 'f4 f4 c5 c5 d5 d5 c5 -',
    musicbox: 'f5 - c6 - d6 - c6 -',
  },
  {
    words: 'see the moon up in the skies',
    tune: 'bb4 bb4 a4 a4 g4 g4 f4 -',
    musicbox: 'bb5 - a5 - g5 - f5 -',
  },
  {
    words: 'sleep now Nilo hush a bye',
    tune: 'bb4 bb4 a4 a4 g4 g4 f4 -',
    musicbox: 'bb5 - a5 - g5 - f5 -',
  },
];

/** Lumo sways once in four beats. */
const beat = 0.425;
const lineTime = 8 * beat;
/** Leaves time for the "sl" before the first vowel, which is on the beat. */
const songStart = 0.2;
const breathTime = 0.25;
/** The game stops the song after ten seconds, so her last word is over by then. */
const songEnd = 9.9;

export const TwinkleSound = voice(() => {
  const singer = { ...lumo, breath: 0.07, softness: -1.5 };
  const layers = lines.flatMap(({ words, tune, musicbox }, index) => {
    const time = index * lineTime;
    const box = playOnce({ tempo: 60 / beat, beat: 1, score: `musicbox | ${musicbox} |` });
    return [
      at(time, balance(sing(singer, words, notesOf(tune, songEnd - time)))),
      at(time + songStart, balance(box, -38)),
      ...(index > 0 ? [at(time - 0.1, balance(breatheIn(singer, breathTime), -42))] : []),
    ];
  });
  return once(3 * lineTime + 0.4, mix(layers), 0.4);
});

/** The last note ends in time for a breath, and at the `latest` second of its line. */
function notesOf(tune: string, latest: number): SungNote[] {
  const end = Math.min(latest, songStart + lineTime - breathTime);
  const { notes } = read(`Lumo | ${tune} |`);
  return notes.map((note) => {
    const start = songStart + note.start * beat;
    const seconds = Math.min(note.length * beat, end - start);
    return { start, seconds, pitch: frequency(note.pitches[0]) };
  });
}
