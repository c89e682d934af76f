import { ApplicationConstants } from '../../app/constants.ts';
import { HomeCommand } from '../../home/HomeCommand.ts';
import { WelfareCommand } from '../../items/WelfareCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { SearchCommand } from '../SearchCommand.ts';
import type { AddLuckUI } from './AddLuckUI.ts';

export class AddLuckUIMediator extends Mediator<AddLuckUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(ApplicationConstants.SET_SIZE, () => view.resize());
    this.on(SearchCommand.UPDATE_SEARCH, () => view.update());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.updateResource());
    this.on(WelfareCommand.WELFARE_VIP_UPDATE, () => view.updateVip());
  }
}
