import { Box } from './box.ts';
import { stage } from './stage.ts';
import { backIn, backOut, stopTweens, tween } from './tween.ts';

const effectMs = 200;

/** The one dark layer under the topmost dialog. It swallows taps. */
export const dialogMask = new Box().set({ left: 0, right: 0, top: 0, bottom: 0, color: 'rgb(0 0 0 / .6)' });
dialogMask.onTap(() => {});
dialogMask.el.classList.add('dims');

const open = new Set<Dialog>();

/** Sorts nodes by their order on the screen: a dialog that was opened earlier may be in a higher layer. */
const byHeight = (a: Box, b: Box): number => (a.el.compareDocumentPosition(b.el) & Node.DOCUMENT_POSITION_FOLLOWING ? -1 : 1);

/**
 * Puts the mask right under the topmost dialog on the display. Must be called after dialogs have been taken off the display or put back
 * by other code.
 */
export function placeMask(): void {
  stopTweens(dialogMask);
  dialogMask.alpha = 1;
  const top = [...open]
    .filter((dialog) => dialog.parent)
    .sort(byHeight)
    .at(-1);
  if (!top) return dialogMask.removeSelf();
  const layer = top.parent!;
  const below = layer.children.filter((child) => child !== dialogMask).indexOf(top);
  layer.addChildAt(dialogMask, below);
}

/** Whether a node is dimmed behind a dialog. Decorations don't move there, because each movement would repaint the whole page. */
export const isDimmed = (node: Box): boolean => dialogMask.el.isConnected && byHeight(node, dialogMask) < 0;

/** A box in the middle of the stage, over the mask. */
export class Dialog extends Box {
  #isClosing = false;
  #hasOpened = false;

  constructor() {
    super();
    this.el.role = 'dialog';
    this.el.ariaModal = 'true';
    this.set({ centerX: 0, centerY: 0 });
    this.onDispose(() => {
      this.#isClosing = false;
      if (open.delete(this)) placeMask();
    });
  }

  /** `onOpened` runs when the opening effect has ended, `onClosed` when the dialog has left the display. */
  onOpened?(): void;
  onClosed?(): void;

  get isPopup(): boolean {
    return open.has(this) && !this.#isClosing;
  }
  /** Whether the dialog is completely open, neither opening nor closing. */
  get isOpen(): boolean {
    return this.isPopup && this.#hasOpened;
  }

  /** Opens over everything else in `parent`. A dialog that is still closing first closes for good. */
  async popup(parent: Box = stage, effect = true): Promise<void> {
    if (this.isPopup) return;
    if (this.#isClosing) this.#leave();
    this.#hasOpened = false;
    open.add(this);
    parent.addChildAt(this, Infinity);
    const isFirst = !dialogMask.parent;
    placeMask();
    this.locked = false;
    this.set({ scale: 1, alpha: 1 });
    if (effect) {
      this.set({ scale: 0.3, alpha: 0 });
      if (isFirst) {
        dialogMask.alpha = 0;
        void tween(dialogMask, { alpha: 1 }, effectMs);
      }
      void tween(this, { alpha: 1 }, effectMs / 2);
      await tween(this, { scale: 1 }, effectMs, { ease: backOut });
    }
    this.#hasOpened = true;
    this.onOpened?.();
  }

  /** Closes the dialog, which takes no more taps. Without the effect it is gone at once, also if it was already closing. */
  async close(effect = true): Promise<void> {
    if (this.#isClosing && !effect) return this.#leave();
    if (!this.isPopup) return;
    stopTweens(this);
    this.#isClosing = true;
    this.locked = true;
    if (effect) {
      if (open.size === 1) void tween(dialogMask, { alpha: 0 }, effectMs);
      void tween(this, { alpha: 0 }, effectMs);
      await tween(this, { scale: 0.3 }, effectMs, { ease: backIn });
    }
    this.#leave();
  }

  #leave(): void {
    stopTweens(this);
    this.#isClosing = false;
    open.delete(this);
    this.removeSelf();
    placeMask();
    this.onClosed?.();
  }
}
