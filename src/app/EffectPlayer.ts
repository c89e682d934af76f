import { fetchFile } from '../kit/index.ts';
import { contentUrl } from './resources.ts';

/** A decoded sound, and the seconds of silence that its format has put before it. */
interface Decoded {
  readonly buffer: AudioBuffer;
  readonly from: number;
}

/** The sample rate of phones. A sound with another one would be converted while it plays. */
const rate = 48_000;
/** Everything before the first sample that is louder than this is skipped: it is silence that the file format adds. */
const audible = 0.04;
/** A sound that has to be loaded first may be late by so much. After that it would no longer fit to what the player sees. */
const patienceMs = 1000;

const coming = new Map<string, Promise<Decoded>>();
const decoded = new Map<string, Decoded>();
let output: AudioContext | undefined;
export const speaker = (): AudioContext => (output ??= new AudioContext());

async function decode(path: string): Promise<Decoded> {
  const { bytes } = await fetchFile(contentUrl(path));
  const decoder = new OfflineAudioContext(1, 1, rate);
  const buffer = await decoder.decodeAudioData(bytes.buffer as ArrayBuffer).catch((cause: unknown) => {
    if (!path.endsWith('.mp3')) throw cause;
  });
  // Each effect comes in two formats.
  if (!buffer) return decode(path.replace(/mp3$/, 'ogg'));
  const start = buffer.getChannelData(0).findIndex((value) => Math.abs(value) > audible) / rate;
  return { buffer, from: Math.max(0, start - 0.002) };
}

/** Fetches and decodes an effect, once for all its plays. What fails is tried again when it is asked for again. */
export async function loadEffect(path: string): Promise<Decoded> {
  const sound = coming.get(path) ?? decode(path);
  coming.set(path, sound);
  try {
    decoded.set(path, await sound);
  } catch (cause) {
    coming.delete(path);
    throw cause;
  }
  return sound;
}

/** Releases the phone's speaker for other apps while the game isn't shown. */
export const restSpeaker = (): void => void output?.suspend();
export const wakeSpeaker = (): void => void output?.resume().catch(() => {});

/** Plays an effect once, from memory. An audio element would start too late for the click of a button. */
export class EffectPlayer extends EventTarget {
  readonly #path: string;
  #volume = 1;
  #gain: GainNode | undefined;
  #source: AudioBufferSourceNode | undefined;
  #isStopped = false;

  constructor(path: string) {
    super();
    this.#path = path;
  }

  get volume(): number {
    return this.#volume;
  }
  set volume(volume: number) {
    this.#volume = volume;
    if (this.#gain) this.#gain.gain.value = volume;
  }

  async play(): Promise<void> {
    const context = speaker();
    // A sound that is ready starts at once, and not after an `await`: the other listeners of the tap may build a whole page first.
    const { buffer, from } = (context.state === 'running' && decoded.get(this.#path)) || (await this.#load(context));
    if (this.#isStopped) return;
    this.#gain = new GainNode(context, { gain: this.#volume });
    const source = (this.#source = new AudioBufferSourceNode(context, { buffer }));
    source.connect(this.#gain).connect(context.destination);
    source.addEventListener('ended', () => this.dispatchEvent(new Event('ended')));
    source.start(0, from);
  }

  async #load(context: AudioContext): Promise<Decoded> {
    const asked = performance.now();
    const sound = await loadEffect(this.#path);
    // Browsers play nothing before the player's first touch. Effects from that time must not all play together afterwards.
    if (context.state !== 'running') await context.resume();
    if (performance.now() - asked > patienceMs) throw new Error(`${this.#path} comes too late`);
    return sound;
  }

  pause(): void {
    this.#isStopped = true;
    // Fades out quickly, because a sound that is cut off makes a click.
    this.#gain?.gain.setTargetAtTime(0, output!.currentTime, 0.015);
    this.#source?.stop(output!.currentTime + 0.1);
  }
}
