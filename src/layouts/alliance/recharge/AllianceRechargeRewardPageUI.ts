/*
 * Fills a page with three blocks: a band with two lines of text, the list of rewards, and a panel
 * with totals and the records. The band and the panel have fixed heights, and the reward list
 * takes what is left between them, so it is the part that changes with the height of the page. The
 * data and the choice of which notes to show come from outside.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, Label, List } from '../../../kit/index.ts';
import { overNote } from '../../activities/parts.ts';
import { FullRedDialogUI } from '../../shared/FullDialogUI.ts';
import { field } from '../../shared/frames.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { StewardNoteUI } from '../../shared/StewardNoteUI.ts';
import { nobody } from '../members/parts.ts';
import { AllianceRechargeRecordItemUI } from './AllianceRechargeRecordItemUI.ts';
import { AllianceRechargeRewardItemUI } from './AllianceRechargeRewardItemUI.ts';

const line = { fontSize: 34, color: '#ffe9a8' } as const;

/** The rewards for an alliance whose members recharge, and below them the list of members who have. */
export class AllianceRechargeRewardPageUI extends Box {
  readonly dialog = this.add(FullRedDialogUI);
  readonly topBand = this.add(Image, { ...field, centerX: 0, top: 200, width: 1020, height: 130 });
  readonly dateLab = this.topBand.add(Label, { ...line, centerX: 0, top: 16, color: '#f0e9de' });
  readonly timeLab = this.topBand.add(Label, { ...line, centerX: 0, top: 68, color: '#24ff00' });
  /**
   * The gaps to its neighbours are 20 above (the band ends at 200 + 130 = 330) and 16 below (the
   * panel reaches 24 + 390 = 414). Whoever changes their heights must adjust `top` and `bottom`
   * here.
   */
  readonly list = this.add(new List(AllianceRechargeRewardItemUI), {
    centerX: 0,
    top: 350,
    bottom: 430,
    width: 1020,
    spaceY: 20,
  });

  readonly lowerPanel = this.add(Image, { ...field, centerX: 0, bottom: 24, width: 1020, height: 390 });
  readonly totalScoreLab = this.lowerPanel.add(Label, { ...line, left: 30, top: 24 });
  readonly totalMemberNum = this.lowerPanel.add(Label, { ...line, right: 30, top: 24 });
  /**
   * The height is 390 - 90 - 20 = 280, enough for five rows of 50 with gaps of 5 (270).
   */
  readonly recordList = this.lowerPanel.add(new List(AllianceRechargeRecordItemUI), {
    left: 0,
    right: 0,
    top: 90,
    bottom: 20,
    spaceY: 5,
  });
  readonly tipLab = this.lowerPanel.add(ConvertLabel, { ...nobody, centerY: 30, qvKey: '暂无充值记录' });
  /**
   * The argument is the imported constant, not this field, which could only be reached through
   * `this`.
   */
  readonly overNote = this.add(StewardNoteUI, overNote);
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.dialog.title.qvKey = '联盟累充';
    this.dialog.ruleBtn.visible = false;
  }
}
