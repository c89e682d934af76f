import { Mediator } from '../../mvc/index.ts';
import { HomeCommand } from '../HomeCommand.ts';
import type { OtherUserInfoUI } from './OtherUserInfoUI.ts';

export class OtherUserInfoUIMediator extends Mediator<OtherUserInfoUI> {
  protected override listen(): void {
    this.on(HomeCommand.HOME_GET_USER_INFO_STATUS, (status) => this.view.getUserInfoStatus(status));
  }
}
