import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../../app/widgets/DialogBox.ts';
import { Box, Dialog, Image, List } from '../../../../kit/index.ts';
import { OwnRank } from '../../../../ui/common/OwnRank.ts';
import { blueFrame, inlay } from '../../../shared/frames.ts';
import { rankRule, rankText } from '../../../shared/CopyRankItemUI.ts';
import { columns, rowSize, YamunRankItemUI } from './YamunRankItemUI.ts';

const head = { ...rankText, color: '#fff4af' } as const;

/** The yamen's ranking by score. */
export class YamunRankDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '排行榜' });
  readonly table = this.add(Image, { ...inlay, centerX: 0, width: 920, top: 80, bottom: 225 });
  readonly topG = this.table.add(Box, { ...rowSize, centerX: 0 });
  readonly rankTitleLab = this.topG.add(ConvertLabel, { ...head, ...columns.rank, qvKey: '排名' });
  readonly userNameTitleLab = this.topG.add(ConvertLabel, { ...head, ...columns.name, qvKey: '玩家昵称' });
  readonly jobTitleLab = this.topG.add(ConvertLabel, { ...head, ...columns.job, qvKey: '官品' });
  readonly numTitleLab = this.topG.add(ConvertLabel, { ...head, ...columns.score, qvKey: '衙门分数' });
  readonly lineImg = this.topG.add(Image, rankRule);
  readonly list = this.table.add(new List(YamunRankItemUI), {
    centerX: 0,
    width: rowSize.width,
    top: rowSize.height,
    bottom: 10,
  });
  readonly own = this.add(OwnRank, { centerX: 0, bottom: 40, scoreName: '衙门分数', unranked: '未上榜' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}
