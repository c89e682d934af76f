import { Box, HBox, Image, stage, tween } from '../kit/index.ts';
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
  /** Runs once, when the first row has gone. */
  readonly fun?: () => void;
}

/** How wide the icon of a row is. */
export const sIconWidth = 80;

const rowDelay = 600;
const rowGap = 20;

/** A label in the toasts' style. */
export const getToastLab = (text = ''): ConvertLabel =>
  Object.assign(new ConvertLabel(), { text, fontSize: 50, color: '#ffffff', stroke: 5, strokeColor: '#000000', align: 'center' });

/** Paints the game's short messages. */
export class Toast {
  readonly #root: Box;
  /** When the next row may start, by the spot it rises from. */
  readonly #free = new WeakMap<Box, Map<string, number>>();

  constructor(root: Box) {
    this.#root = root;
  }

  normalShow({ text, root = this.#root, fun }: NormalToast): void {
    const box = root.add(Box, { centerX: 0, centerY: 0, width: 0.9 * root.width, mouseEnabled: false });
    box.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'bg_toast_png', sizeGrid: '53,0,53,0' });
    const label = box.add(getToastLab(text), { centerX: 0, centerY: 0, leading: 5, wordWrap: true });
    // A small root doesn't break the text, but the screen's edges do.
    label.width = Math.min(label.width + 1, 0.9 * stage.width);
    box.height = label.height + 140;
    box.el.role = 'status';
    void tween(box, { alpha: 0 }, 300, { delay: 700 }).then(() => {
      box.dispose();
      fun?.();
    });
  }

  specialShow({ x, y, text, icons, root = this.#root, fun }: SpecialToast): void {
    if (!text.length) fun?.();
    text.forEach((line, i) => void this.#rise(root, x, y, line, icons?.[i]).then(i === 0 ? fun : undefined));
  }

  async #rise(root: Box, x: number, y: number, text: string, icon: Box | undefined): Promise<void> {
    const delay = this.#queue(root, `${x},${y}`);
    const row = root.add(HBox, { x, y, space: rowGap, align: 'middle', anchorX: 0.5, alpha: 0, mouseEnabled: false });
    if (icon) row.add(icon);
    if (text) row.add(getToastLab(text));
    await tween(row, {}, delay);
    sounds.playMusic(PlayMp3Type.RewardToast);
    await tween(row, { alpha: 1 }, 200);
    await tween(row, { y: y - 150 }, 800);
    await tween(row, { alpha: 0, y: y - 200 }, 300);
    row.dispose();
  }

  /** Rows of one spot start one after the other, also those of a later toast. */
  #queue(root: Box, spot: string): number {
    const now = performance.now();
    const spots = this.#free.get(root) ?? new Map<string, number>();
    const start = Math.max(now, spots.get(spot) ?? 0);
    this.#free.set(root, spots.set(spot, start + rowDelay));
    return start - now;
  }
}
