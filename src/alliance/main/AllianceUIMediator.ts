import type { Status } from '../../../content/proto/messages.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { ChatCommand } from '../ChatCommand.ts';
import { UnionCommand } from '../UnionCommand.ts';
import type { AllianceUI } from './AllianceUI.ts';

export class AllianceUIMediator extends Mediator<AllianceUI> {
  static readonly UPDATE_DATA = notice('allianceUIMediator_update_data');
  static readonly GET_UNION_MEMBERS_STATUS = notice<Status>('allianceUIMediator_get_union_members_status');
  static readonly CHECK_RECHARGE_ACTIVITY = notice('check_recharge_activity');

  protected override listen(): void {
    const { view } = this;
    this.on(AllianceUIMediator.UPDATE_DATA, () => view.refresh());
    this.on(UnionCommand.DATA_INIT, () => view.refresh());
    // Some changes bring no news and so no `UPDATE_DATA`, for example an application or another announcement.
    this.on(UnionCommand.DATA_RESP, () => view.showRecord());
    this.on(UnionCommand.UNION_CLEAR_UNION_APPLICANT_RESP, () => view.showRecord());
    this.on(UnionCommand.UNION_GET_UNION_DUNGEONS_STATUS, () => view.callToBoss());
    this.on(ChatCommand.UPDATE_CHAT_DIALOG, () => view.updateChat());
    this.on(AllianceUIMediator.CHECK_RECHARGE_ACTIVITY, () => view.checkRechargeActivity());
  }
}
