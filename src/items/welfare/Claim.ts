import type { Box } from '../../kit/index.ts';
import { listen, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { WelfareCommand } from '../WelfareCommand.ts';

/** From a tab's claim until its reward has been shown the player can't leave, and the tab doesn't tell what the record knows already. */
export class Claim {
  isInFlight = false;
  readonly #tab: { update(): void };

  constructor(tab: Box & { update(): void }) {
    this.#tab = tab;
    // Its answer may have got lost.
    tab.onDispose(listen(GameCommand.RECEIVE_GAME, () => this.isInFlight && this.end()));
  }

  begin(): void {
    this.isInFlight = true;
    sendNotification(WelfareCommand.WELFARE_SET_MOUSE_ENABLED, false);
  }

  end(): void {
    this.isInFlight = false;
    this.#tab.update();
    sendNotification(WelfareCommand.WELFARE_SET_MOUSE_ENABLED, true);
  }
}
