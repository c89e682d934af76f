import { type Atlas, Box, fetchInTurn, Image, persistently } from '../../kit/index.ts';
import { getRes, loadRes, loadReses } from '../resources.ts';

/** The atlases whose CSS animation has been added to the page. */
const known = new Set<string>();

/** Adds the CSS animation of an atlas, which moves its sheet from frame to frame. It is named like the atlas. */
function describe(key: string, { frames }: Atlas): void {
  if (known.has(key)) return;
  known.add(key);
  const steps = frames.map(({ x, y }, i) => `${(100 * i) / frames.length}% { translate: ${-x}px ${-y}px }`);
  document.head.append(
    Object.assign(document.createElement('style'), { textContent: `@keyframes ${key} { ${steps.join(' ')} }` }),
  );
}

/**
 * Plays an atlas again and again for as long as it shows. The browser moves the sheet behind a window of one frame, without any script or
 * repainting. It is meant for animations that show for long, or many at once.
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

/** The same for decorations. They load after everything that the player needs, and before files for later pages. */
export class Ornament extends AtlasLoop {
  protected override load(key: string): Promise<void> {
    return getRes(key) ? loadRes(key) : fetchInTurn(() => loadRes(key), true);
  }
}
