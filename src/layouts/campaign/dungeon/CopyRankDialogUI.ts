import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Box, Dialog, Image, Label, Tab, ViewStack } from '../../../kit/index.ts';
import { OwnRank } from '../../../ui/common/OwnRank.ts';
import { RankTable } from '../../../ui/common/RankTable.ts';
import { blueFrame, field } from '../../shared/frames.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const table = { centerX: 0, top: 170, bottom: 225 } as const;

/** The dungeon's scores, and the killers of its king. */
export class CopyRankDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '排行榜' });
  readonly viewStack = this.add(ViewStack, fill);
  readonly tab = this.add(Tab, { left: 50, top: 80, space: 10 });

  readonly #scores = this.viewStack.add(Box, fill);
  readonly scoreTable = this.#scores.add(RankTable, { ...table, scoreName: '副本分数' });
  readonly own = this.#scores.add(OwnRank, { centerX: 0, bottom: 40, scoreName: '副本分数', unranked: '未上榜' });

  readonly #kills = this.viewStack.add(Box, fill);
  readonly killTable = this.#kills.add(RankTable, { ...table, bottom: 165, scoreName: '击杀时间', hasMedals: false });
  readonly #last = this.#kills.add(Image, { ...field, centerX: 0, bottom: 40, width: 920, height: 110 });
  readonly lastKillLab = this.#last.add(Label, { centerX: 0, centerY: 0, fontSize: 36, color: '#fff4af' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
    this.killTable.rankNameLab.qvKey = '序号';
    for (const key of ['积分榜', '击杀榜']) this.tab.add(TabButtonUI).lab.qvKey = key;
    this.tab.selectedIndex = 0;
  }
}
