import { type Child, ProposePresent } from '../../../content/proto/messages.ts';
import { PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import type { List } from '../../kit/index.ts';
import type { ProposeReqListItemUI } from '../../layouts/household/marriage/ProposeReqListItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ownCount } from '../../ui/common/own.ts';
import { showItemPicture } from '../../ui/common/PropItem.ts';
import { MatchmakerProxy } from '../MatchmakerProxy.ts';

const { GOLD, ITEM } = ProposePresent.Type;

export interface Present {
  readonly type: ProposePresent.Type;
  readonly itemID: number;
  readonly count: number;
}

/** The two ways to pay for a proposal or its acceptance: gold, or the item of the child's degree. */
export class Presents {
  readonly #rows: List<ProposeReqListItemUI, Present>;

  constructor(list: List<ProposeReqListItemUI>, choose: (present: Present) => void) {
    this.#rows = list.of<Present>({
      build: (cell, present) => cell.btn.onTap(() => choose(present())),
      render: (cell, { type, itemID, count }) => {
        showItemPicture(cell.prop, itemID);
        cell.consumeLab.text = `${qvConcatText('消耗')}${type === GOLD ? count : ''}${tables.itemConfig[itemID]?.name ?? ''}`;
        cell.countLabel.text = caption('现有数量', ownCount(itemID));
      },
    });
  }

  /** Shows the two prices for a degree, or nothing if the record has none for it. */
  show(status: Child.Status | null): void {
    const price = retrieveProxy(MatchmakerProxy).getProposePresent(status);
    this.#rows.array = price
      ? [
          { type: GOLD, itemID: PropId.gold, count: price.needGold ?? 0 },
          { type: ITEM, itemID: price.itemID ?? 0, count: 1 },
        ]
      : [];
  }
}

/** Asks the player to agree to the price. If he does and can pay, `send` is called. */
export function confirmPrice({ type, itemID, count }: Present, action: '提亲' | '联姻', send: () => void): void {
  const fun = (): void => {
    if (type === GOLD) sendNotification(GameCommand.GOLD_USED_RECORD, { str: `姻缘祠;${action}`, needGold: count });
    send();
  };
  sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: itemID, desc: qvConcatText(action), needNum: count, fun });
}
