/*
 * Shows how often the player's children have married into other families, as a `RankTable` in a
 * red frame. The constructor adapts the shared table with a night picture, its own score heading
 * and a higher place for the empty text.
 */
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Dialog, Image } from '../../../kit/index.ts';
import { RankTable } from '../../../ui/common/RankTable.ts';
import { plainRedFrame } from '../../shared/frames.ts';

/** The players with whose families the player's children have married. */
export class MarriageRecordDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...plainRedFrame, qvTitle: '联姻记录' });
  readonly table = this.add(RankTable, { centerX: 0, top: 80, bottom: 40 });
  /**
   * Made without `this.add`, because its parent is the table and not the dialog; the constructor
   * puts it there.
   */
  readonly scenery = new Image();

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
    this.scenery.set({ left: 6, right: 6, bottom: 8, skin: 'def/assets/marriage/bg_marriage_night.png' });
    // Index 1 puts the picture right after the table's first child, so the table must already have
    // that child.
    this.table.addChildAt(this.scenery, 1);
    this.table.scoreName = '联姻次数';
    this.table.emptyLab.centerY = -260;
  }
}
