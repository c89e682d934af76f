/*
 * Adds a list in two columns to the common list dialog.
 */
import { List } from '../../../kit/index.ts';
import { ChoseChildListItemUI } from './ChoseChildListItemUI.ts';
import { ListDialogUI, listPlace } from './ListDialogUI.ts';

/** The children who fit a proposal. */
export class MarriageChoseChildDialogUI extends ListDialogUI {
  readonly childList = this.add(new List(ChoseChildListItemUI), {
    ...listPlace,
    repeatX: 2,
    spaceX: 8,
    spaceY: 35,
  });

  constructor() {
    super('选择孩子', '属性升序');
    this.noMessageTip.fontSize = 42;
  }
}
