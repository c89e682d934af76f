import { Box } from './box.ts';
import { stage } from './stage.ts';
import { backIn, backOut, stopTweens, tween } from './tween.ts';

const effectTime = 200;

/** The one dark layer under the topmost dialog. It swallows taps; whoever moves a dialog puts it underneath again. */
export const dialogMask = new Box().set({ left: 0, right: 0, top: 0, bottom: 0, color: 'rgb(0 0 0 / .6)' });
dialogMask.onTap(() => {});

/** A box in the middle of the stage, over the mask. */
export class Dialog extends Box {
  #state: 'closed' | 'open' | 'closing' = 'closed';

  constructor() {
    super();
    this.el.role = 'dialog';
    this.set({ centerX: 0, centerY: 0 });
  }

  /** Run when the opening effect has ended, and when the dialog has left the stage. */
  onOpened?(): void;
  onClosed?(): void;

  get isPopup(): boolean {
    return this.#state === 'open';
  }

  /** Opens over everything else. A dialog that is still closing first closes for good. */
  async popup(parent: Box = stage): Promise<void> {
    if (this.isPopup) return;
    if (this.#state === 'closing') this.#closed();
    this.#state = 'open';
    parent.addChildAt(dialogMask, Infinity);
    parent.addChildAt(this, Infinity);
    this.set({ scale: 0.3, alpha: 0, mouseEnabled: true });
    void tween(this, { alpha: 1 }, effectTime / 2);
    await tween(this, { scale: 1 }, effectTime, { ease: backOut });
    this.onOpened?.();
  }

  /** Takes no taps from now on, and is gone when the effect has ended. */
  async close(): Promise<void> {
    if (!this.isPopup) return;
    stopTweens(this);
    this.#state = 'closing';
    this.mouseEnabled = false;
    void tween(this, { alpha: 0 }, effectTime);
    await tween(this, { scale: 0.3 }, effectTime, { ease: backIn });
    this.#closed();
  }

  #closed(): void {
    stopTweens(this);
    this.#state = 'closed';
    const parent = this.parent;
    this.removeSelf();
    const below = parent?.children.findLast((child) => child instanceof Dialog);
    if (below) parent!.addChildAt(dialogMask, parent!.children.indexOf(below));
    else dialogMask.removeSelf();
    this.onClosed?.();
  }
}
