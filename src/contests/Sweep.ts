import type { Status } from '../../content/proto/messages.ts';
import { toast } from '../app/answers.ts';
import { formatAmount } from '../app/format.ts';
import { caption } from '../app/text.ts';
import { busyUntil } from '../app/waiting.ts';
import type { SweepDialogUI } from '../layouts/world/SweepDialogUI.ts';
import { listen, type Notice } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';

interface Terms {
  /** The text before the cost. */
  readonly spending: string;
  readonly failure: string;
  /** The number of the place or wave that comes next. */
  readonly next: () => number;
  /** Where the player will be after the chosen run, and after the longest. */
  readonly showChoice: (goal: number, farthest: number) => void;
  /** Asks for the run up to and including a place or wave. */
  readonly send: (last: number) => void;
  readonly answer: Notice<Status>;
}

/** The choice of how many places or waves to take at once. It is sent when its dialog has closed. */
export class Sweep {
  readonly #dialog: SweepDialogUI;
  readonly #terms: Terms;
  #costs: readonly number[] = [];
  #from = 1;
  #isConfirmed = false;
  #isAsked = false;

  constructor(dialog: SweepDialogUI, terms: Terms) {
    this.#dialog = dialog;
    this.#terms = terms;
    dialog.hSlider.onChange = () => this.#show();
    dialog.funBtn.onTap(() => {
      this.#isConfirmed = true;
      void dialog.close();
    });
    dialog.onDispose(listen(terms.answer, () => (this.#isAsked = false)));
    dialog.onDispose(listen(GameCommand.RECEIVE_GAME, () => this.#loggedIn()));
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
    busyUntil(this.#terms.answer);
    this.#isAsked = true;
    this.#terms.send(this.#from + this.#dialog.hSlider.value - 1);
  }

  /** Of a run whose answer got lost the page shows where it has led. One that was never heard of would go unnoticed. */
  #loggedIn(): void {
    if (this.#isAsked && this.#terms.next() === this.#from) toast(this.#terms.failure);
    this.#isAsked = false;
  }
}
