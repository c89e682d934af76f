import { Mediator } from '../../mvc/index.ts';
import { HomeCommand } from '../HomeCommand.ts';
import type { UserInfoUI } from './UserInfoUI.ts';

export class UserInfoUIMediator extends Mediator<UserInfoUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(HomeCommand.HOME_CAREER_UPDATE, () => view.updateCareer());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.updateResource());
    this.on(HomeCommand.HOME_WELFARE_UPDATE, () => view.updateVIP());
  }
}
