import { Box, doubleTapMs, HBox, Image, isTapping, nodeOf, pause, type Point, stage, tween } from '../kit/index.ts';
import { PlayMp3Type, sounds } from './sound.ts';
import { ConvertLabel } from './widgets/ConvertLabel.ts';

/** A line of text in the middle of a view, which fades away by itself. */
export interface NormalToast {
  /** Shown as it is: the sender has looked it up. */
  readonly text: string;
  readonly root?: Box;
  readonly fun?: () => void;
}

/** Rows of an icon and a text that rise from a point one after the other. */
export interface SpecialToast {
  readonly x: number;
  readonly y: number;
  readonly text: readonly string[];
  readonly icons?: readonly Box[];
  readonly root?: Box;
  /** The greatest width of a row, if there is little room. A wider row is made smaller. */
  readonly room?: number;
  /** Runs once, when the first row has gone. */
  readonly fun?: () => void;
}

/** How wide the icon of a row is. */
export const sIconWidth = 80;

const rowDelay = 600;
const rowGap = 20;
/** In milliseconds: how long a new row waits at most for earlier ones, and within which time toasts belong to the same event. */
const [longestWait, sameBreath] = [1200, 200];

/** A label in the toasts' style. */
export const getToastLab = (text: string): ConvertLabel =>
  new ConvertLabel().set({ text, fontSize: 50, color: '#ffffff', stroke: 5, strokeColor: '#000000', align: 'center' });

/** Paints the game's short messages. */
export class Toast {
  readonly #root: Box;
  /** The last text that answered a tap directly, and its time. */
  #reply = { text: '', at: -Infinity };

  constructor(root: Box) {
    this.#root = root;
  }

  normalShow({ text, root: asked, fun }: NormalToast): void {
    if (isTapping() && !fun && this.#isRepeated(text)) return;
    // The page that asked may have closed before its answer came.
    const root = asked?.isShown ? asked : this.#root;
    const box = root.add(FadingLine, { centerX: 0, centerY: 0, width: 0.9 * root.width, mouseEnabled: false });
    box.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'bg_toast_png', sizeGrid: '53,0,53,0' });
    const label = box.add(getToastLab(text), { centerX: 0, centerY: 0, leading: 5, wordWrap: true });
    // The text may be wider than a small root, but not than the screen.
    label.width = Math.min(label.width + 1, 0.9 * stage.width);
    box.height = label.height + 140;
    box.el.role = 'status';
    void tween(box, { alpha: 0 }, 300, { delay: 700 }).then(() => {
      box.dispose();
      fun?.();
    });
  }

  /** Whether a double tap would show the same text twice. Texts that come with a server's answer always show. */
  #isRepeated(text: string): boolean {
    const now = performance.now();
    if (text === this.#reply.text && now - this.#reply.at < doubleTapMs) return true;
    this.#reply = { text, at: now };
    return false;
  }

  specialShow({ x, y, text, icons, root = this.#root, room = Infinity, fun }: SpecialToast): void {
    if (!text.length) fun?.();
    const wait = makeRoom(root, x, y);
    text.forEach((line, i) => {
      const row = root.add(new RisingRow(x, y, wait + i * rowDelay));
      if (icons?.[i]) row.add(icons[i]);
      if (line) row.add(getToastLab(line));
      row.scale = Math.min(1, room / row.width);
      void row.rise().then(i === 0 ? fun : undefined);
    });
  }
}

/** The text in the middle. */
class FadingLine extends Box {
  /** A toast that is stopped must also be removed, or it would stay for ever. */
  override stopAll(): void {
    this.dispose();
  }
}

/** A rising row. If it is hidden it still runs to its end, because code may be waiting for that. */
class RisingRow extends HBox {
  readonly booked = performance.now();
  readonly spot: Point;
  readonly #delay: number;

  constructor(x: number, y: number, delay: number) {
    super();
    this.spot = { x, y };
    this.#delay = delay;
    this.space = rowGap;
    this.align = 'middle';
    this.set({ x, y, anchorX: 0.5, alpha: 0, mouseEnabled: false });
    this.el.classList.add('rising');
  }

  /** Milliseconds until it starts; below 0 when it has. */
  get wait(): number {
    return this.booked + this.#delay - performance.now();
  }

  async rise(): Promise<void> {
    await pause(this, this.#delay);
    if (this.isShown) sounds.playMusic(PlayMp3Type.RewardToast);
    await tween(this, { alpha: 1 }, 200);
    await tween(this, { y: this.spot.y - 150 }, 800);
    await tween(this, { alpha: 0, y: this.spot.y - 200 }, 300);
    this.dispose();
  }

  /** A row that is stopped must also be removed, or it would stay for ever. */
  override stopAll(): void {
    this.dispose();
  }
}

/** The time that a new toast must wait for earlier rows at the same spot. Rows that would make it wait too long are removed. */
function makeRoom(root: Box, x: number, y: number): number {
  const rows = root.children.filter((row) => row instanceof RisingRow).filter(({ spot }) => spot.x === x && spot.y === y);
  for (const row of rows) if (row.wait > longestWait && performance.now() - row.booked > sameBreath) row.visible = false;
  return Math.max(0, ...rows.filter((row) => row.visible).map((row) => row.wait + rowDelay));
}

/** Hides the rising rows of a page that closes. */
export function dropRowsIn(page: Box): void {
  for (const el of page.el.querySelectorAll('.rising')) nodeOf(el)!.visible = false;
}
