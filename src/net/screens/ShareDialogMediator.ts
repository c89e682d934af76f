import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { ShareCommand } from '../ShareCommand.ts';
import type { ShareDialog } from './ShareDialog.ts';

export class ShareDialogMediator extends Mediator<ShareDialog> {
  static readonly GET_AWARD_STATUS = notice<Status>('ShareDialogMediator_get_award_status');

  protected override listen(): void {
    this.on(ShareDialogMediator.GET_AWARD_STATUS, (status) => this.view.awardStatus(status));
    this.on(ShareCommand.SOCIAL_DATA_UPDATE, () => this.view.refresh());
  }
}
