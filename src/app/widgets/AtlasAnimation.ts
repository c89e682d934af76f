import { type Atlas, FrameAnimation, persistently } from '../../kit/index.ts';
import { getRes, getResUrl, loadRes } from '../resources.ts';

/** Series of whole pictures by their name. All animations share them. */
const sequences = new Map<string, readonly string[]>();

/** Plays an animation known by its resource key. It may be told to play before its frames have come. */
export class AtlasAnimation extends FrameAnimation {
  #key = '';
  /** Whether the frames couldn't be loaded. A play then ends at once, so that no code waits for it for ever. */
  #isLost = false;

  get key(): string {
    return this.#key;
  }
  set key(key: string) {
    this.#key = key;
    this.#isLost = false;
    this.atlas = getRes(key) as Atlas | undefined;
    if (!this.atlas) void this.#load(key);
  }

  async #load(key: string): Promise<void> {
    const load = (): Promise<void> => loadRes(key);
    await load().catch(() => {
      this.#isLost ||= key === this.#key;
      return persistently(key, load);
    });
    if (key !== this.#key) return;
    this.atlas = getRes(key) as Atlas | undefined;
    this.#isLost = !this.atlas;
  }

  protected override get waitsForFrames(): boolean {
    return !this.#isLost;
  }

  /** Plays the atlas, or the series that `createFrames` has given this name. */
  override play(start = 0, loop = true, name = ''): void {
    this.pictures = sequences.get(name) ?? [];
    super.play(start, loop);
  }

  /** Names the series "key_1_png" to "key_<count>_png", as far as there are such pictures. */
  createFrames(key: string, count: number, name: string): void {
    sequences.set(name, this.aniUrls(key, count));
  }

  aniUrls(key: string, count: number): string[] {
    return Array.from({ length: count }, (_, i) => getResUrl(`${key}_${i + 1}_png`)).filter((url) => url);
  }
}
