/*
 * Passes a ranking's title to the frame and one score caption to two parts. The setter writes the
 * caption to the table and to the player's own line together, so the two can't differ.
 */
import { DialogBox } from '../../app/widgets/DialogBox.ts';
import { Dialog } from '../../kit/index.ts';
import { OwnRank } from '../../ui/common/OwnRank.ts';
import { RankTable } from '../../ui/common/RankTable.ts';
import { blueFrame } from './frames.ts';

/** The common layout of ranking dialogs: the table, and the player's own line below it. */
export class RankDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, blueFrame);
  /**
   * In the dialog's height of 1400 the table gets 1400 - 80 - 225 = 1095.
   */
  readonly table = this.add(RankTable, { centerX: 0, top: 80, bottom: 225 });
  readonly own = this.add(OwnRank, { centerX: 0, bottom: 40 });

  constructor(title: string, scoreName: string) {
    super();
    this.set({ width: 1000, height: 1400 });
    this.dialog.qvTitle = title;
    this.scoreName = scoreName;
  }

  set scoreName(key: string) {
    this.table.scoreName = key;
    this.own.scoreName = key;
  }
}
