/*
 * Passes two notifications of the yamen on to the challenge dialog. The status of a challenge goes
 * along as an argument; the other carries nothing.
 */
import { Mediator } from '../../../mvc/index.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import type { YamunChallengeDialog } from './YamunChallengeDialog.ts';

export class YamunChallengeDialogMediator extends Mediator<YamunChallengeDialog> {
  protected override listen(): void {
    const { view } = this;
    this.on(YamunCommand.CHALLENGE_STATUS_NOTIF, (status) => view.challengeStatus(status));
    this.on(YamunCommand.DATA_INIT, () => view.loggedIn());
  }
}
