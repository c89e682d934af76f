import { type Atlas, Box, fetchInTurn, Image, persistently } from '../../kit/index.ts';
import { getRes, loadRes, loadReses } from '../resources.ts';

/** Atlases whose movement the style sheets know. */
const known = new Set<string>();

/** The sheet moves on by a frame at a time. The name is the atlas's key. */
function describe(key: string, { frames }: Atlas): void {
  if (known.has(key)) return;
  known.add(key);
  const steps = frames.map(({ x, y }, i) => `${(100 * i) / frames.length}% { translate: ${-x}px ${-y}px }`);
  document.head.append(
    Object.assign(document.createElement('style'), { textContent: `@keyframes ${key} { ${steps.join(' ')} }` }),
  );
}

/**
 * An atlas that plays round and round for as long as it shows. The browser moves the sheet behind a window of one frame, so that no
 * script runs and nothing is painted anew: for what shows for long, or by the dozen.
 */
export class AtlasLoop extends Box {
  /** Milliseconds a frame. */
  frameTime = 100;
  readonly #sheet = this.add(Image);
  #key = '';

  constructor() {
    super();
    this.clip = true;
  }

  get key(): string {
    return this.#key;
  }
  set key(key: string) {
    if (key === this.#key) return;
    this.#key = key;
    void persistently(key, () => this.load(key)).then(() => this.#play(key));
  }

  protected load(key: string): Promise<void> {
    return loadReses([key]);
  }

  #play(key: string): void {
    const atlas = getRes(key) as Atlas | undefined;
    // Another one may have been asked for while this one came.
    if (!atlas || key !== this.#key) return;
    describe(key, atlas);
    const { skin, width, height, frames } = atlas;
    this.set({ width, height });
    this.#sheet.skin = skin;
    this.#sheet.loop = `${key} ${frames.length * this.frameTime}ms step-end infinite`;
  }
}

/** One that only adorns: it comes after what the player looks at or needs, and before what he doesn't see yet. */
export class Ornament extends AtlasLoop {
  protected override load(key: string): Promise<void> {
    return getRes(key) ? loadRes(key) : fetchInTurn(() => loadRes(key), true);
  }
}
