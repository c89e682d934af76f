import { Code, type Status, type UnionStoreGood } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AllianceExchangeDialogUI } from '../../layouts/world/alliance/works/AllianceExchangeDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { Exchange } from '../../ui/common/Exchange.ts';
import { AllianceUIMediator } from '../main/AllianceUIMediator.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { AllianceExchangeDialogMediator } from './AllianceExchangeDialogMediator.ts';

/** What a member's contribution buys. */
export class AllianceExchangeDialog extends AllianceExchangeDialogUI implements PageHooks {
  readonly #exchange = new Exchange(this, UnionCommand.UNION_BUY_UNION_STORE_GOOD_STATUS);
  readonly #goods = this.list.of<UnionStoreGood>({
    build: (cell, good) => cell.btn.onTap(() => this.#buy(good())),
    render: (cell, { itemID, needContributions, remainBuyTimes, isUnlocked, unlockLevel }) => {
      cell.show(itemID, `${needContributions ?? 0}${qvConcatText('贡献')}`, remainBuyTimes);
      cell.itemLockBox.visible = cell.locked = !isUnlocked;
      cell.itemUnlockLabel.text = `${unlockLevel ?? 0}${qvConcatText('级联盟解锁')}`;
    },
  });

  constructor() {
    super();
    new AllianceExchangeDialogMediator(this);
  }

  onUpdate(): void {
    const { contributions, totalContributions, store } = retrieveProxy(UnionProxy).data ?? {};
    this.titleTipsLabel.text = caption('个人贡献', `${contributions ?? 0}/${totalContributions ?? 0}`);
    this.#goods.array = store?.goods ?? [];
  }

  #buy({ id, itemID, needContributions, remainBuyTimes }: UnionStoreGood): void {
    const contributions = retrieveProxy(UnionProxy).data?.contributions ?? 0;
    this.#exchange.buy({
      gain: { id: itemID, count: 1 },
      refusals: { '已无可兑换次数！': !remainBuyTimes, 贡献不足: contributions < (needContributions ?? 0) },
      send: () => sendNotification(UnionCommand.UNION_BUY_UNION_STORE_GOOD_REQ, { goodID: id ?? 0 }),
    });
  }

  buyStatus(status: Status): void {
    if (!this.#exchange.answered(status, { [Code.NO_ENOUGH]: '贡献不足' })) return;
    this.onUpdate();
    sendNotification(AllianceUIMediator.UPDATE_DATA);
  }
}
