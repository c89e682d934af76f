import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceManageInfoDialog } from './AllianceManageInfoDialog.ts';

export class AllianceManageInfoDialogMediator extends Mediator<AllianceManageInfoDialog> {
  static readonly SET_UNION_INFO_STATUS = notice<Status>('allianceManageInfoDialogMediator_set_union_info_status');

  protected override listen(): void {
    this.on(UnionCommand.SET_NAME_LAB_TEXT, (name) => (this.view.nameLab.text = name));
  }
}
