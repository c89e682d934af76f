import { toast } from '../app/answers.ts';
import { formatAmount } from '../app/format.ts';
import { caption } from '../app/text.ts';
import type { SweepDialogUI } from '../layouts/contests/SweepDialogUI.ts';

interface Terms {
  /** The text before the cost. */
  readonly spending: string;
  readonly failure: string;
  /** The number of the place or wave that comes next. */
  readonly next: () => number;
  /** Where the player will be after the chosen run, and after the longest. */
  readonly showChoice: (goal: number, farthest: number) => void;
  /** Has the page ask for the run up to and including a place or wave. */
  readonly send: (last: number) => void;
}

/** The choice of how many places or waves to take at once. It is sent when its dialog has closed. */
export class Sweep {
  readonly #dialog: SweepDialogUI;
  readonly #terms: Terms;
  #costs: readonly number[] = [];
  #from = 1;
  #isConfirmed = false;

  constructor(dialog: SweepDialogUI, terms: Terms) {
    this.#dialog = dialog;
    this.#terms = terms;
    dialog.hSlider.onChange = () => this.#show();
    dialog.funBtn.onTap(() => {
      this.#isConfirmed = true;
      void dialog.close();
    });
  }

  /** Each cost is that of the whole run up to its step. */
  offer(costs: readonly number[], owned: number): void {
    const { purse, hSlider } = this.#dialog;
    [this.#costs, this.#from, this.#isConfirmed] = [costs, this.#terms.next(), false];
    purse.lab.text = formatAmount(owned);
    hSlider.max = Math.max(1, costs.length);
    hSlider.value = 1;
    this.#show();
  }

  #show(): void {
    const { purse, hSlider, itemDescBox } = this.#dialog;
    this.#terms.showChoice(this.#from + hSlider.value, this.#from + hSlider.max);
    itemDescBox.pieces = [
      { text: `${caption(this.#terms.spending, '')}\u00a0` },
      { text: formatAmount(this.#costs[hSlider.value - 1]), color: '#24ff00' },
      { text: `\u00a0/${purse.lab.text}` },
    ];
  }

  closed(): void {
    if (!this.#isConfirmed) return;
    this.#isConfirmed = false;
    // After midnight the run would begin at the first step, at a price that the player has never seen.
    if (this.#terms.next() !== this.#from) return toast(this.#terms.failure);
    this.#terms.send(this.#from + this.#dialog.hSlider.value - 1);
  }

  /** The offer was for yesterday's steps. */
  renew(): void {
    if (this.#dialog.isPopup && this.#terms.next() !== this.#from) void this.#dialog.close();
  }
}
