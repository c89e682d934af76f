import { beforeEach, expect, test, vi } from 'vitest';
import { EffectPlayer } from '../../src/app/EffectPlayer.ts';

const rate = 48_000;
const fetched: string[] = [];
const started: { volume: () => number; from: number }[] = [];
let touch = (): void => {};

class Node extends EventTarget {
  gain = { value: 1, setTargetAtTime: (value: number) => (this.gain.value = value) };
  #next: Node | undefined;
  constructor(_: unknown, { gain = 1 }: { gain?: number }) {
    super();
    this.gain.value = gain;
  }
  connect(next: Node): Node {
    return (this.#next = next);
  }
  stop(): void {}
  start(_: number, from: number): void {
    started.push({ volume: () => this.#next!.gain.value, from });
  }
}

/** Stands in for the browser's sound output, which is silent until the player has touched the page. */
class Speaker {
  state = 'suspended';
  readonly #touched = new Promise<void>((resolve) => {
    touch = () => {
      this.state = 'running';
      resolve();
    };
  });
  resume = () => this.#touched;
}

/** Decodes only one format. Each sound begins after a tenth of a second of silence. */
class Decoder {
  async decodeAudioData(bytes: ArrayBuffer): Promise<{ getChannelData: () => Float32Array }> {
    if (!new TextDecoder().decode(bytes).endsWith('ogg')) throw new Error('What is this?');
    const samples = new Float32Array(rate).fill(0.5, rate / 10);
    return { getChannelData: () => samples };
  }
}

beforeEach(() => {
  vi.stubGlobal('AudioContext', Speaker);
  vi.stubGlobal('OfflineAudioContext', Decoder);
  vi.stubGlobal('GainNode', Node);
  vi.stubGlobal('AudioBufferSourceNode', Node);
  vi.stubGlobal('fetch', async (url: string) => {
    const name = url.slice(url.lastIndexOf('/') + 1);
    fetched.push(name);
    return new Response(name);
  });
  return () => vi.unstubAllGlobals();
});

test('an effect is fetched and decoded once, in a format that the browser knows, and starts without its silence', async () => {
  const early = new EffectPlayer('wood.mp3').play();
  await vi.advanceTimersByTimeAsync(2000);
  touch();
  await expect(early).rejects.toThrow('too late');

  const [player, stopped] = [new EffectPlayer('wood.mp3'), new EffectPlayer('wood.mp3')];
  player.volume = 0.6;
  const starts = [player.play(), stopped.play()];
  stopped.pause();
  await Promise.all(starts);
  expect(fetched).toEqual(['wood.mp3', 'wood.ogg']);
  expect(started.map(({ from, volume }) => [from.toFixed(3), volume()])).toEqual([
    ['0.098', 0.6],
    ['0.098', 0],
  ]);
  player.volume = 0.25;
  expect(started[0]!.volume()).toBe(0.25);
  player.pause();
  expect(started[0]!.volume()).toBe(0);
});
