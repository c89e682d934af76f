import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, List, ViewStack } from '../../../kit/index.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';
import { columns } from './columns.ts';
import { head, HonourRollPageUI, plate, rows, table } from './HonourRollPageUI.ts';
import { RankingItemUI } from './RankingItemUI.ts';
import { RankingUnionItemUI } from './RankingUnionItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** The mightiest players and alliances of all servers. */
export class CrossRankingPageUI extends HonourRollPageUI {
  readonly item0 = this.btnTab.add(TabButtonUI);
  readonly item1 = this.btnTab.add(TabButtonUI);

  readonly viewStack = this.add(ViewStack, table);
  readonly rankingBox = this.viewStack.add(Box, fill);
  readonly rankingHeads = this.rankingBox.add(Image, plate);
  readonly rankingList = this.rankingBox.add(new List(RankingItemUI), rows);
  readonly rankUnionList = this.viewStack.add(new List(RankingUnionItemUI), { ...rows, top: 0 });
  readonly condition = this.foot.add(ConvertLabel, { left: 50, top: 126, fontSize: 30, color: '#ffffff' });

  constructor() {
    super();
    // Added again to be in front of the table: the knot on its rim covers a part of the last row.
    this.add(this.foot);
    this.item0.lab.qvKey = '跨服势力';
    this.item1.lab.qvKey = '跨服联盟';
    this.ruleLab.qvKey = '膜拜榜单可获得政绩，每天一次';
    const heads = { 排名: columns.rank, 玩家昵称: columns.name, 区服: columns.job, 势力: columns.score };
    for (const [qvKey, column] of Object.entries(heads)) this.rankingHeads.add(ConvertLabel, { ...head, ...column, qvKey });
  }
}
