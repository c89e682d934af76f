import { Image, Label, Panel } from '../../../kit/index.ts';
import { RankRewardsUI } from './RankRewardsUI.ts';

export class RankActivityPageUI extends RankRewardsUI {
  readonly titleImg = this.add(Image, { centerX: 0, top: 30 });
  readonly descLab = this.add(Label, { centerX: 0, top: 204, fontSize: 36, color: '#f8993b' });
  readonly timeLab = this.add(Label, { centerX: 0, top: 258, fontSize: 34, color: '#fbf097' });
  readonly statusLab = this.add(Label, { centerX: 0, top: 310, fontSize: 30 });
  readonly panel = this.add(Panel, { centerX: 0, width: 1000, top: 360, bottom: 246 });

  constructor() {
    super();
    this.bgImg.skin = 'bg_list_activity_jpg';
    this.rankLabel.qvKey = '冲榜榜单';
  }
}
