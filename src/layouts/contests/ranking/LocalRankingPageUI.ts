import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, List } from '../../../kit/index.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { columns } from './columns.ts';
import { head, HonourRollPageUI, plate, rows, table } from './HonourRollPageUI.ts';
import { RankingItemUI } from './RankingItemUI.ts';
import { StageRankingItemUI } from './StageRankingItemUI.ts';

const own = { fontSize: 32 } as const;
const ownCaption = { ...own, color: '#ffe9a8' } as const;

/** The three rankings of this server, and the player's own place in them. */
export class LocalRankingPageUI extends HonourRollPageUI {
  readonly item0 = this.btnTab.add(TabButtonUI);
  readonly item1 = this.btnTab.add(TabButtonUI);
  readonly item2 = this.btnTab.add(TabButtonUI);

  readonly rankingBox = this.add(Box, table);
  readonly rankingHeads = this.rankingBox.add(Image, plate);
  readonly rankTitleLab = this.rankingHeads.add(ConvertLabel, { ...head, ...columns.score, qvKey: '势力' });
  readonly rankingList = this.rankingBox.add(new List(RankingItemUI), rows);

  readonly stageBox = this.add(Box, { ...table, visible: false });
  readonly stageHeads = this.stageBox.add(Image, plate);
  readonly stageRankingList = this.stageBox.add(new List(StageRankingItemUI), rows);

  readonly userNameLab = this.#own('昵称', 50, 112);
  readonly jobLab = this.#own('官品', 390, 112);
  readonly rankLab = this.#own('排行', 50, 174);
  readonly powerHBox = this.foot.add(HBox, { left: 390, top: 174 });
  readonly powerTitleLab = this.powerHBox.add(ConvertLabel, { ...ownCaption, qvKey: '势力', qvRightKey: '：' });
  readonly powerLab = this.powerHBox.add(ConvertLabel, own);

  constructor() {
    super();
    // Added again to be in front of the table: the knot on its rim covers a part of the last row.
    this.add(this.foot);
    this.item0.lab.qvKey = '势力榜';
    this.item1.lab.qvKey = '关卡榜';
    this.item2.lab.qvKey = '亲密榜';
    this.ruleLab.qvKey = '膜拜榜单可获得元宝，每天一次';
    for (const line of [this.rankingHeads, this.stageHeads]) {
      line.add(ConvertLabel, { ...head, ...columns.rank, qvKey: '排名' });
      line.add(ConvertLabel, { ...head, ...columns.name, qvKey: '玩家昵称' });
    }
    this.rankingHeads.add(ConvertLabel, { ...head, ...columns.job, qvKey: '官品' });
    this.stageHeads.add(ConvertLabel, { ...head, ...columns.stage, qvKey: '关卡' });
  }

  #own(key: string, left: number, top: number): ConvertLabel {
    const line = this.foot.add(HBox, { left, top });
    line.add(ConvertLabel, { ...ownCaption, qvKey: key, qvRightKey: '：' });
    return line.add(ConvertLabel, own);
  }
}
