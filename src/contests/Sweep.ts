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
  /** Shows the place or wave where the player will be after the chosen run (`goal`), and after the longest one (`farthest`). */
  readonly showChoice: (goal: number, farthest: number) => void;
  /** Lets the page request the run up to and including this place or wave. */
  readonly send: (last: number) => void;
}

/** Lets the player choose with a slider how many places or waves he takes at once. The request is sent when the dialog has closed. */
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

  /** Fills the dialog. `costs` holds the price of a whole run with one step, with two steps, and so on. */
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
    // At midnight the route begins anew. A run would begin at the first step then, at a price that the player hasn't seen.
    if (this.#terms.next() !== this.#from) return toast(this.#terms.failure);
    this.#terms.send(this.#from + this.#dialog.hSlider.value - 1);
  }

  /** Closes the dialog if the route has begun anew at midnight, because its prices are wrong then. */
  renew(): void {
    if (this.#dialog.isPopup && this.#terms.next() !== this.#from) void this.#dialog.close();
  }
}
