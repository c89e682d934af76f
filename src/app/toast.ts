import { type Box, HBox, Image, Box as Node, tween } from '../kit/index.ts';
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
export function getToastLab(text: string): ConvertLabel {
  const label = new ConvertLabel();
  label.set({ align: 'center' } as object);
  Object.assign(label, { fontSize: 50, color: '#ffffff', stroke: 5, strokeColor: '#000000' });
  label.text = text;
  return label;
}

/** Paints the game's short messages. */
export class Toast {
  readonly #root: Box;
  /** When the next row may start, by the spot it rises from. */
  readonly #free = new WeakMap<Box, Map<string, number>>();

  constructor(root: Box) {
    this.#root = root;
  }

  normalShow({ text, root = this.#root, fun }: NormalToast): void {
    const box = root.add(Node, { centerX: 0, centerY: 0, width: 0.9 * root.width, mouseEnabled: false });
    box.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'bg_toast_png', sizeGrid: '53,0,53,0' });
    const label = getToastLab(text);
    label.leading = 5;
    box.addChildAt(label, Infinity);
    label.set({ centerX: 0, centerY: 0 });
    box.height = label.height + 140;
    box.el.role = 'status';
    void tween(box, { alpha: 0 }, 300, { delay: 700 }).then(() => {
      box.removeSelf();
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
    if (icon) row.addChildAt(icon, Infinity);
    if (text) row.addChildAt(getToastLab(text), Infinity);
    await tween(row, {}, delay);
    sounds.playMusic(PlayMp3Type.RewardToast);
    await tween(row, { alpha: 1 }, 200);
    await tween(row, { y: y - 150 }, 800);
    await tween(row, { alpha: 0, y: y - 200 }, 300);
    row.removeSelf();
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
