import { stopTweens, tween } from '../kit/index.ts';
import { speaker } from './EffectPlayer.ts';
import { contentUrl } from './resources.ts';

/** New music starts only after this time, so that it doesn't change when the player only passes through a place. */
const settleMs = 600;
const fadeMs = 400;

/** Plays one piece of music at a time, over and over. Each goes on where it was left. */
export class MusicPlayer {
  readonly #loudness: number;
  /** Each piece keeps its player, which keeps its place and what it has fetched. */
  readonly #pieces = new Map<string, HTMLAudioElement>();
  /** The music of the place where the player is. It starts a moment later. */
  #wanted = '';
  #playing: HTMLAudioElement | undefined;
  #isHeld = false;

  constructor(loudness: number) {
    this.#loudness = loudness;
  }

  get volume(): number {
    return this.#playing?.volume ?? 0;
  }
  set volume(volume: number) {
    if (this.#playing) this.#playing.volume = volume;
  }

  async play(path: string): Promise<void> {
    if (!path || path === this.#wanted) return;
    this.#wanted = path;
    stopTweens(this);
    const piece = this.#pieceOf(path);
    if (piece !== this.#playing) {
      if (this.#playing?.paused === false) await tween(this, { volume: 0 }, fadeMs, { delay: settleMs });
      this.rest();
      this.#playing = piece;
      // Music that begins at its start has full volume. Music that goes on from its middle fades in.
      piece.volume = piece.currentTime ? 0 : this.#loudness;
    }
    this.resume();
    await tween(this, { volume: this.#loudness }, fadeMs);
  }

  async stop(): Promise<void> {
    this.#wanted = '';
    stopTweens(this);
    await tween(this, { volume: 0 }, fadeMs);
    this.rest();
  }

  /** Silent until the returned function is called. */
  hold(): () => void {
    this.#isHeld = true;
    return () => {
      this.#isHeld = false;
      this.resume();
    };
  }

  rest(): void {
    this.#playing?.pause();
  }
  resume(): void {
    if (!this.#wanted || this.#isHeld || document.hidden) return;
    // A piece that has failed stays silent until it is loaded anew.
    if (this.#playing?.error) this.#playing.load();
    void this.#playing?.play().catch(() => {});
  }

  #pieceOf(path: string): HTMLAudioElement {
    const piece =
      this.#pieces.get(path) ?? withVolume(Object.assign(new Audio(contentUrl(path)), { loop: true, preload: 'none' }));
    this.#pieces.set(path, piece);
    return piece;
  }
}

/** On iPhones the volume of an audio element can't be changed. There the sound goes through a gain node, which sets the volume. */
function withVolume(piece: HTMLAudioElement): HTMLAudioElement {
  piece.volume = 0.5;
  if (piece.volume === 0.5) return piece;
  // Without this the node would be silent for music from another host.
  piece.crossOrigin = 'anonymous';
  const context = speaker();
  const node = new GainNode(context);
  node.connect(context.destination);
  context.createMediaElementSource(piece).connect(node);
  let volume = 1;
  return Object.defineProperty(piece, 'volume', {
    get: () => volume,
    set(wanted: number) {
      volume = wanted;
      // The volume changes gradually, because jumps would crackle.
      node.gain.setTargetAtTime(volume, context.currentTime, 0.01);
    },
  });
}
