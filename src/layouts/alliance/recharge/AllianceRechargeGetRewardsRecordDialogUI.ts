/*
 * Reuses the general ranking table for a record of claims: the score column shows the time, and
 * the medals are switched off.
 */
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Label } from '../../../kit/index.ts';
import { RankTable } from '../../../ui/common/RankTable.ts';
import { blueFrame } from '../../shared/frames.ts';
import { value } from '../members/parts.ts';

/** Who has claimed a reward, and when. */
export class AllianceRechargeGetRewardsRecordDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '领取记录' });
  readonly numberLab = this.add(Label, { ...value, centerX: 0, top: 82 });
  readonly table = this.add(RankTable, { centerX: 0, top: 150, bottom: 44, scoreName: '领取时间', hasMedals: false });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
    // The table makes these labels itself, so their texts can only be replaced once it has been
    // built.
    this.table.rankNameLab.qvKey = '顺序';
    this.table.emptyLab.qvKey = '暂无领取记录';
  }
}
