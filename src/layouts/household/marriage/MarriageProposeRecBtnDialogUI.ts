/*
 * Fills the common list dialog with received proposals, in a single column, and with its own
 * title, button and empty text.
 */
import { List } from '../../../kit/index.ts';
import { ListDialogUI, listPlace } from './ListDialogUI.ts';
import { ProposeRecBtnListItemUI } from './ProposeRecBtnListItemUI.ts';

/** The proposals that were sent to the player. */
export class MarriageProposeRecBtnDialogUI extends ListDialogUI {
  readonly childList = this.add(new List(ProposeRecBtnListItemUI), { ...listPlace, spaceY: 12 });

  constructor() {
    super('提亲请求', '一键拒绝');
    this.noMessageTip.fontSize = 60;
    // The text is set here but stays hidden until `isEmpty` is set to true.
    this.noMessageTip.qvKey = '暂无提亲请求';
  }
}
