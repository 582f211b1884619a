/** Writes MP3 files that decode to exactly the samples they were made from, so that loops have no gap. */
import { createMp3Encoder } from 'wasm-media-encoders';
import { type Sound, sampleRate } from './signal.ts';

const frameSamples = 1152;
const encoderDelay = 576;
/** Kilobits a second, for one channel. */
const bitrate = 64;
const encoder = await createMp3Encoder();

export function encodeMp3(sound: Sound, loops: boolean): Buffer {
  encoder.configure({ sampleRate, channels: 1, bitrate });
  // Without a little of its other end on both sides, a loop would click at its seam.
  const before = loops ? sound.slice(-frameSamples) : new Float32Array();
  const after = loops ? sound.slice(0, frameSamples) : new Float32Array();
  const frames = [before, sound, after].map((part) => Buffer.from(encoder.encode([part])));
  const audio = Buffer.concat([...frames, Buffer.from(encoder.finalize())]);
  const frameBytes = (frameSamples * bitrate * 1000) / 8 / sampleRate;
  return Buffer.concat([
    gaplessHeader(audio, frameBytes, encoderDelay + before.length, sound.length),
    audio,
  ]);
}

/** A silent first frame, a "LAME tag", that says how many samples at both ends are not part of the sound. */
function gaplessHeader(audio: Buffer, frameBytes: number, before: number, samples: number): Buffer {
  const frames = Math.round(audio.length / frameBytes);
  const after = frames * frameSamples - before - samples;
  const header = Buffer.alloc(Math.floor(frameBytes));
  audio.copy(header, 0, 0, 4);
  header[2] &= ~2; // this frame has no extra byte
  header.write('Info', 21);
  header.writeUInt32BE(1, 25); // only the number of frames follows
  header.writeUInt32BE(frames, 29);
  header.write('LAME', 33);
  header.writeUIntBE((before << 12) | after, 54, 3);
  return header;
}
