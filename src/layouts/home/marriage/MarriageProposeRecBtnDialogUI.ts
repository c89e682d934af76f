import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { List } from '../../../kit/index.ts';
import { ListDialogUI, listPlace } from './ListDialogUI.ts';
import { ProposeRecBtnListItemUI } from './ProposeRecBtnListItemUI.ts';

/** The proposals that were sent to the player. */
export class MarriageProposeRecBtnDialogUI extends ListDialogUI {
  readonly childList = this.add(new List(ProposeRecBtnListItemUI), { ...listPlace, spaceY: 12 });
  readonly noMessageTip = this.pond.add(ConvertLabel, {
    centerX: 0,
    top: 280,
    fontSize: 60,
    bold: true,
    color: '#bf3a2b',
    qvKey: '暂无提亲请求',
  });

  constructor() {
    super('提亲请求', '一键拒绝');
  }

  /** With nothing to refuse the pond takes the button's room. */
  set isEmpty(isEmpty: boolean) {
    this.noMessageTip.visible = isEmpty;
    this.btn.visible = !isEmpty;
    this.pond.bottom = isEmpty ? 46 : 170;
  }
}
