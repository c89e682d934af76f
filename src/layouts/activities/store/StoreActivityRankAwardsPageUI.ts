import { Image, Panel, Tab } from '../../../kit/index.ts';
import { RankRewardsUI } from '../races/RankRewardsUI.ts';
import { addRankTabs } from './rankTabs.ts';

export class StoreActivityRankAwardsPageUI extends RankRewardsUI {
  readonly titleImg = this.add(Image, { centerX: 0, top: 30, skin: 'text_store_activity_rank_awards_png' });
  readonly tabbar = this.add(Tab, { centerX: 0, top: 200, space: 20 });
  readonly tabs = addRankTabs(this.tabbar);
  readonly panel = this.add(Panel, { centerX: 0, width: 1000, top: 316, bottom: 246 });

  constructor() {
    super();
    this.bgImg.skin = 'bg_store_activity_rank_awards_jpg';
  }
}
