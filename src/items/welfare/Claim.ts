import type { Status } from '../../../content/proto/messages.ts';
import { ask } from '../../net/ask.ts';
import { listen, type Notice, sendNotification } from '../../mvc/index.ts';
import type { Box } from '../../kit/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { WelfareCommand } from '../WelfareCommand.ts';

/**
 * A claim on a tab of the welfare page. Until its reward has been shown the player can't leave the page, and the tab doesn't show
 * the changed record yet.
 */
export class Claim {
  isInFlight = false;
  /** The button that waits for the answer; `undefined` when it has come. */
  #asker: Box | undefined;
  readonly #tab: { update(): void };

  constructor(tab: Box & { update(): void }) {
    this.#tab = tab;
    // If the button isn't locked any more but the claim goes on, the answer got lost or came while another page covered this one.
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
