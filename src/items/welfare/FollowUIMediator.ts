import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { ShareCommand } from '../../net/ShareCommand.ts';

interface PresentTab extends Box {
  update(): void;
}

/** Listens for the tabs with the gifts for coming back and for following the official account. */
export class FollowUIMediator extends Mediator<PresentTab> {
  static readonly GET_AWARD_STATUS = notice<Status>('FollowUIMediator_get_award_status');

  protected override listen(): void {
    this.on(ShareCommand.FOLLOW_UPDATE, () => this.view.update());
  }
}
