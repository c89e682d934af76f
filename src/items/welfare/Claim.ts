import type { Status } from '../../../content/proto/messages.ts';
import { ask } from '../../net/ask.ts';
import { listen, type Notice, sendNotification } from '../../mvc/index.ts';
import type { Box } from '../../kit/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { WelfareCommand } from '../WelfareCommand.ts';

/** From a tab's claim until its reward has been shown the player can't leave, and the tab doesn't tell what the record knows already. */
export class Claim {
  isInFlight = false;
  /** Waits for the answer. */
  #asker: Box | undefined;
  readonly #tab: { update(): void };

  constructor(tab: Box & { update(): void }) {
    this.#tab = tab;
    // The answer has got lost, or has come while another page lay over this one.
    tab.onDispose(listen(GameCommand.RECORD_MOVED, () => this.#asker && !this.#asker.locked && this.end()));
  }

  async make<Body>(button: Box, claim: Notice<Body>, body: Body, show: (status: Status) => Promise<void> | void): Promise<void> {
    this.isInFlight = true;
    this.#asker = button;
    sendNotification(WelfareCommand.WELFARE_SET_MOUSE_ENABLED, false);
    const status = await ask(button, claim as Notice<unknown>, body);
    this.#asker = undefined;
    await show(status);
    this.end();
  }

  end(): void {
    this.isInFlight = false;
    this.#asker = undefined;
    this.#tab.update();
    sendNotification(WelfareCommand.WELFARE_SET_MOUSE_ENABLED, true);
  }
}
