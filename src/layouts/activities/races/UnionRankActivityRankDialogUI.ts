import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, HBox, Image, Label, List } from '../../../kit/index.ts';
import { RankTable } from '../../../ui/common/RankTable.ts';
import { blueFrame, field } from '../../shared/frames.ts';
import { UnionRankActivityScoreTipItemUI } from './UnionRankActivityScoreTipItemUI.ts';

const title = { fontSize: 34, color: '#f88a00', qvRightKey: '：' } as const;
const value = { fontSize: 34, color: '#fff4af' } as const;

/** The ranking of alliances in a race, and below it the members of the player's own alliance. */
export class UnionRankActivityRankDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '冲榜排名' });
  readonly table = this.add(RankTable, { centerX: 0, top: 80, bottom: 410, hasMedals: false });
  readonly nameBox = this.add(HBox, { left: 70, bottom: 342 });
  readonly nameTitleLab = this.nameBox.add(ConvertLabel, { ...title, qvKey: '我的联盟' });
  readonly myUnionNameLab = this.nameBox.add(Label, value);
  readonly scoreBox = this.add(HBox, { left: 550, bottom: 342 });
  readonly scoreNameLab1 = this.scoreBox.add(ConvertLabel, title);
  readonly myScoreLab = this.scoreBox.add(Label, value);
  readonly membersBox = this.add(Image, { ...field, centerX: 0, bottom: 40, width: 920, height: 286 });
  readonly myScoreList = this.membersBox.add(new List(UnionRankActivityScoreTipItemUI), {
    centerX: 0,
    width: 900,
    top: 14,
    bottom: 14,
    spaceY: 3,
  });
  readonly tipLab = this.membersBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 34,
    color: '#c8c8c8',
    qvKey: '暂无联盟成员信息',
  });
  readonly hintImg = this.add(Image, {
    centerX: 0,
    bottom: -70,
    width: 900,
    height: 64,
    skin: 'bg_list_activities_item_lab_png',
  });
  readonly hintLab = this.hintImg.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 36,
    color: '#ffffff',
    qvKey: '*点击联盟名称查看涨幅详情',
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
    this.table.nameLab.qvKey = '联盟名称';
  }
}
