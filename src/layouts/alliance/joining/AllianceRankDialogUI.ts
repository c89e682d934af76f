import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Box, Dialog, Image, List, Tab } from '../../../kit/index.ts';
import { blueFrame, field } from '../../shared/frames.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { AllianceFightRankListItemUI } from '../AllianceFightRankListItemUI.ts';
import { AllianceRankListItemUI } from './AllianceRankListItemUI.ts';
import { Fact, fill, Well } from '../members/parts.ts';

const page = { left: 40, right: 40, top: 160, bottom: 40 } as const;
const foot = { ...field, left: 0, right: 0, bottom: 0 } as const;

/** The ranking of the server's alliances. The tab with the ranking of their war is hidden. */
export class AllianceRankDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '联盟榜单' });
  readonly tabbar = this.add(Tab, { left: 60, top: 74, space: 10 });
  readonly rankTab = this.tabbar.add(TabButtonUI);
  readonly fightTab = this.tabbar.add(TabButtonUI, { visible: false });

  readonly rankingBox = this.add(Box, page);
  readonly rowsWell = this.rankingBox.add(Well, { ...fill, bottom: 125 });
  readonly list = this.rowsWell.add(new List(AllianceRankListItemUI), { centerX: 0, width: 890, top: 14, bottom: 14, spaceY: 8 });
  readonly #own = this.rankingBox.add(Image, { ...foot, height: 110 });
  readonly allianceNameLabel = this.#own.add(new Fact('联盟'), { left: 50, centerY: 0 }).lab;
  readonly allianceRankingLabel = this.#own.add(new Fact('排名', '#24ff00'), { right: 50, centerY: 0 }).lab;

  readonly fightRankingBox = this.add(Box, { ...page, visible: false });
  readonly #table = this.fightRankingBox.add(Well, { ...fill, bottom: 185 });
  readonly #head = this.#table.add(AllianceFightRankListItemUI, { centerX: 0 });
  readonly fightList = this.#table.add(new List(AllianceFightRankListItemUI), { centerX: 0, width: 890, top: 112, bottom: 14 });
  readonly #sample = this.fightRankingBox.add(Image, { ...foot, height: 170 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
    this.rankTab.lab.qvKey = '联盟榜';
    this.fightTab.lab.qvKey = '盟战榜';
    const { rankLab, userName, itemValue0, itemValue1 } = this.#head;
    [rankLab.qvKey, userName.qvKey, itemValue0.qvKey, itemValue1.qvKey] = ['排名', '玩家昵称', '区服', '盟战分数'];
    const samples = Object.entries({ 我的联盟: '清风社', 区服: '1', 当前排名: '1', 盟战分数: '0' });
    for (const [i, [key, text]] of samples.entries()) {
      this.#sample.add(new Fact(key), { left: 50 + 470 * (i % 2), top: i < 2 ? 30 : 98 }).lab.text = text;
    }
  }
}
