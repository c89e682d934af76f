import { Tab } from '../../../kit/index.ts';
import { RankDialogUI } from '../../shared/RankDialogUI.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';

/** The ranking by banquet score. */
export class RestaurantRankDialogUI extends RankDialogUI {
  readonly btnTab = this.add(Tab, { left: 50, top: 76 });
  readonly scoreTab = this.btnTab.add(TabButtonUI);

  constructor() {
    super('排行榜', '宴会分数');
    this.table.top = 164;
    this.scoreTab.lab.qvKey = '宴会榜';
    this.own.unranked = '未上榜';
  }
}
