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
    this.on(SearchCommand.VISIT_RESUTL, () => view.visitResult());
    this.on(SearchCommand.SEARCH_VISIT_STATUS, (status) => view.visitStatus(status));
    this.on(SearchCommand.ONE_KEY_VISIT_STATUS, (status) => view.oneKeyVisitStatus(status));
    this.on(GuideCommand.SHOW_SEARCH_RULE, () => view.guideSearchRule());
  }
}
