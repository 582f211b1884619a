/**
 * Plays sounds by id, once or in a loop without a gap.
 *
 * `playSound` and `stopSound` speak to the player that `useSounds` chose: the page chooses
 * `WebSounds`, a test its own `SilentSounds`, which notes what was played.
 */
import { missing } from './missing.ts';

/** A sound that was started. Nothing happens when it is stopped twice or changed after its end. */
export interface Sound {
  readonly id: string;
  readonly loop: boolean;
  /** False once it has ended or was stopped. */
  readonly playing: boolean;
  /** Its own volume, 0 to 1. */
  volume: number;
  stop(): void;
}

export interface SoundPlayer {
  /** The volume of everything that plays now or later, 0 to 1. */
  volume: number;
  play(id: string, loop: boolean): Sound;
}

/** Plays nothing and keeps every sound in `played`. Each goes on until it is stopped. */
export class SilentSounds implements SoundPlayer {
  volume = 1;
  readonly played: Sound[] = [];

  play(id: string, loop: boolean): Sound {
    const sound = {
      id,
      loop,
      playing: true,
      volume: 1,
      stop() {
        sound.playing = false;
      },
    };
    this.played.push(sound);
    return sound;
  }
}

/** How many sounds of one id may be heard at once. */
const channels = 8;

/**
 * Larger files are music. Decoded, each would take 8 MB, so they are decoded only when they are
 * played.
 */
const musicBytes = 200_000;

export class WebSounds implements SoundPlayer {
  #context: AudioContext;
  #master: GainNode;
  #volume = 1;
  #recordings = new Map<string, AudioBuffer | ArrayBuffer>();
  #playing = new Map<string, Sound[]>();

  /** At any other rate the browser resamples each file by itself, and loops click at their seam. */
  constructor(context = new AudioContext({ sampleRate: 44100 })) {
    this.#context = context;
    this.#master = context.createGain();
    this.#master.connect(loudspeaker(context));
  }

  get volume() {
    return this.#volume;
  }

  set volume(volume: number) {
    this.#volume = volume;
    slide(this.#master, volume);
  }

  /** Browsers keep a page silent until it is touched, and phones again after a call. */
  unlockOnTouch(page: EventTarget) {
    const unlock = () => {
      if (this.#context.state !== 'running') this.#context.resume().catch(() => {});
    };
    for (const touch of ['pointerdown', 'pointerup', 'touchend', 'keydown']) {
      page.addEventListener(touch, unlock, { capture: true });
    }
  }

  /** A hidden page gets no frames: its pictures stand still, and so do its sounds. */
  waitWhileHidden(page: EventTarget & { readonly hidden: boolean }) {
    let leaving: ReturnType<typeof setTimeout> | undefined;
    page.addEventListener('visibilitychange', () => {
      clearTimeout(leaving);
      // The game is muted at the same moment. Cut off before that is done, it would click.
      if (page.hidden) leaving = setTimeout(() => this.#context.suspend().catch(() => {}), 50);
      else this.#context.resume().catch(() => {});
    });
  }

  /** Makes the sound in an audio file known under its id. */
  async add(id: string, file: ArrayBuffer) {
    const isMusic = file.byteLength > musicBytes;
    this.#recordings.set(id, isMusic ? file : await this.#context.decodeAudioData(file));
  }

  play(id: string, loop: boolean): Sound {
    const recording = this.#recordings.get(id);
    if (!recording) return this.#miss(id, loop);

    const playing = (this.#playing.get(id) ?? []).filter((sound) => sound.playing);
    // The one that was started last gives way.
    if (playing.length === channels) playing.pop()?.stop();
    const sound = new WebSound(id, loop, this.#master);
    this.#playing.set(id, [...playing, sound]);
    if (recording instanceof ArrayBuffer) this.#startMusic(sound, recording);
    else sound.start(recording);
    return sound;
  }

  /** Starts once it is decoded, so a moment later than other sounds. */
  async #startMusic(sound: WebSound, file: ArrayBuffer) {
    // Decoding empties the buffer that it is given, so it gets a copy.
    sound.start(await this.#context.decodeAudioData(file.slice(0)));
  }

  #miss(id: string, loop: boolean): Sound {
    missing(`sound "${id}"`);
    return { id, loop, playing: false, volume: 1, stop() {} };
  }
}

/** What goes above this, up to twice what a loudspeaker can play, is bent down to it. Single sounds stay below. */
const straight = 0.8;

/** Cut off, the peaks of a whole family that cheers would crackle. */
function loudspeaker(context: AudioContext): AudioNode {
  const [half, bend] = [context.createGain(), context.createWaveShaper()];
  // The curve only reaches from -1 to 1.
  half.gain.value = 0.5;
  bend.curve = Float32Array.from({ length: 4097 }, (_, index) => {
    const sample = index / 1024 - 2;
    const above = Math.max(0, Math.abs(sample) - straight) / (1 - straight);
    return above ? Math.sign(sample) * (straight + (1 - straight) * Math.tanh(above)) : sample;
  });
  half.connect(bend);
  bend.connect(context.destination);
  return half;
}

class WebSound implements Sound {
  readonly id: string;
  readonly loop: boolean;
  playing = true;
  #volume = 1;
  #gain: GainNode;
  #source?: AudioBufferSourceNode;
  #begin = Number.POSITIVE_INFINITY;

  constructor(id: string, loop: boolean, master: GainNode) {
    this.id = id;
    this.loop = loop;
    this.#gain = master.context.createGain();
    this.#gain.connect(master);
  }

  start(recording: AudioBuffer) {
    if (!this.playing) return;
    const { context } = this.#gain;
    this.#source = context.createBufferSource();
    this.#source.buffer = recording;
    this.#source.loop = this.loop;
    this.#source.connect(this.#gain);
    this.#source.onended = () => {
      this.playing = false;
      this.#source = undefined;
      this.#gain.disconnect();
    };
    this.#source.start();
    this.#begin = context.currentTime;
  }

  get volume() {
    return this.#volume;
  }

  set volume(volume: number) {
    this.#volume = volume;
    if (!this.playing) return;
    const isHeard = this.#gain.context.currentTime > this.#begin;
    if (isHeard) slide(this.#gain, volume);
    else this.#gain.gain.value = volume;
  }

  stop() {
    if (!this.playing) return;
    this.playing = false;
    slide(this.#gain, 0, breath);
    this.#source?.stop(this.#gain.context.currentTime + 5 * breath);
  }
}

/** Time constants in seconds: of a change of volume, and of a voice that is stopped in mid-word. */
const blink = 0.005;
const breath = 0.04;

/**
 * A volume that jumps is heard as a click, so it slides. Only before the audio clock runs does it
 * jump, so that a page that opens muted lets nothing out.
 */
function slide({ gain, context }: GainNode, volume: number, pace = blink) {
  if (context.currentTime === 0) gain.value = volume;
  else gain.setTargetAtTime(volume, context.currentTime, pace);
}

let player: SoundPlayer = new SilentSounds();

export function useSounds(chosen: SoundPlayer) {
  player = chosen;
}

/** Starts a sound at once; with a truthy `loop` it plays until it is stopped. */
export function playSound(id: string, loop: unknown = false): Sound {
  return player.play(id, Boolean(loop));
}

export function stopSound(sound: Sound | null | undefined | false) {
  if (sound) sound.stop();
}

/** The master volume of a muted game: never quite 0. */
export const silence = 0.0001;

/** The volume of everything that plays now or later, 0 to 1. */
export function setMasterVolume(volume: number) {
  player.volume = volume;
}
