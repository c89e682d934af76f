import { GuideCommand } from '../../home/GuideCommand.ts';
import { WelfareCommand } from '../../items/WelfareCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { SearchCommand } from '../SearchCommand.ts';
import type { SearchUI } from './SearchUI.ts';

export class SearchUIMediator extends Mediator<SearchUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(SearchCommand.UPDATE_SEARCH, () => view.update());
    this.on(WelfareCommand.WELFARE_VIP_UPDATE, () => view.update());
    this.on(GuideCommand.SHOW_SEARCH_RULE, () => view.guideSearchRule());
  }
}
