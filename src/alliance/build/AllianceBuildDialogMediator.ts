import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import type { AllianceBuildDialog } from './AllianceBuildDialog.ts';

export class AllianceBuildDialogMediator extends Mediator<AllianceBuildDialog> {
  static readonly UNION_CONSTRUCT_UNION_STATUS = notice<Status>('allianceBuildDialogMediator_union_construct_union_status');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceBuildDialogMediator.UNION_CONSTRUCT_UNION_STATUS, (status) => void view.constructStatus(status));
    this.on(GameCommand.RECEIVE_GAME, () => view.onUpdate());
  }
}
