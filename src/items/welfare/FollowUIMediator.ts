import type { Status } from '../../../content/proto/messages.ts';
import type { Box } from '../../kit/index.ts';
import { Mediator } from '../../mvc/index.ts';
import { ShareCommand } from '../../net/ShareCommand.ts';

interface PresentTab extends Box {
  update(): void;
  getAwardStatus(status: Status): Promise<void>;
}

/** Hears for the tabs of the presents for coming back and for following. Each of them hears every answer. */
export class FollowUIMediator extends Mediator<PresentTab> {
  protected override listen(): void {
    this.on(ShareCommand.FOLLOW_UPDATE, () => this.view.update());
    this.on(ShareCommand.GET_FOLLOW_AEARD_STATUS, (status) => void this.view.getAwardStatus(status));
  }
}
