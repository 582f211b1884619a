/** One of the processes that record: it is told the id of a sound, saves it and tells its length. */
import { writeFile } from 'node:fs/promises';
import { encodeMp3 } from '../kit/mp3.ts';
import { RATE } from '../kit/signal.ts';
import { findRecordings } from './find.ts';

const recordings = await findRecordings();

process.on('message', async (id) => {
  const recording = recordings.find((one) => one.id === id)?.recording;
  if (!recording) throw new Error(`There is no sound "${id}"`);
  const sound = recording.record();
  await writeFile(`public/sounds/${id}.mp3`, encodeMp3(sound, recording.loops));
  process.send?.({ id, seconds: Math.round((100 * sound.length) / RATE) / 100 });
});
