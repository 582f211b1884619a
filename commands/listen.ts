/** `npm run listen -- NiloLaugh`: records one sound, opens it where it can, and draws what there is to hear. */
import './usage.mjs';
import { spawn } from 'node:child_process';
import { mkdir, writeFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import sharp from 'sharp';
import { encodeMp3 } from '../sounds/kit/mp3.ts';
import { sampleRate } from '../sounds/kit/signal.ts';
import { findRecordings } from '../sounds/studio/find.ts';
import { spectrogram } from '../sounds/studio/spectrogram.ts';
import { refuse } from '../workshop/refuse.ts';

const [id] = process.argv.slice(2);
const recordings = await findRecordings();
const recording = recordings.find((one) => one.id === id)?.recording;
const known = recordings.map((one) => one.id);
if (!recording) refuse('sound', id, known);

const sound = recording.record();
const [audio, drawing] = [resolve(`out/${id}.mp3`), resolve(`out/${id}.png`)];
await mkdir('out', { recursive: true });
await writeFile(audio, encodeMp3(sound, recording.loops));
const { pixels, width, height } = spectrogram(sound);
await sharp(pixels, { raw: { width, height, channels: 1 } }).toFile(drawing);
console.log(
  `${(sound.length / sampleRate).toFixed(2)} seconds${recording.loops ? ', looped' : ''}`,
);
console.log(`${audio}\n${drawing}`);
openOnDesktop(audio);

function openOnDesktop(file: string) {
  const { platform, env } = process;
  const hasDesktop = platform !== 'linux' || env.DISPLAY || env.WAYLAND_DISPLAY;
  if (!hasDesktop) return;
  const command = { darwin: 'open', win32: 'explorer' }[platform as string] ?? 'xdg-open';
  spawn(command, [file], { detached: true, stdio: 'ignore' })
    .on('error', () => {})
    .unref();
}
