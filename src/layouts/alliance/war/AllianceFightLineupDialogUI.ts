/*
 * Sets two summary lines above a panel whose column starts empty. The code that uses the dialog
 * adds one block for each job.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Panel, VBox } from '../../../kit/index.ts';
import { blueFrame } from '../../shared/frames.ts';
import { value } from '../members/parts.ts';

/** The alliance's line-up for the war, by job. */
export class AllianceFightLineupDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '参赛阵容' });
  /**
   * The numbers in this text and the next are part of the key, so the caller must replace both
   * whole texts to show real values.
   */
  readonly leftTitleTipsLabel = this.add(ConvertLabel, { ...value, left: 70, top: 90, qvKey: '参战人数：10' });
  readonly rightTitleTipsLabel = this.add(ConvertLabel, { ...value, right: 70, top: 90, qvKey: '总势力：1280000' });
  readonly panel = this.add(Panel, { centerX: 0, width: 890, top: 154, bottom: 54 });
  readonly itemVBox = this.panel.add(VBox, { space: 20 });

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
  }
}
