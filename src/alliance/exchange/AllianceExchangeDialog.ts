import { Code, type UnionStoreGood } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { AllianceExchangeDialogUI } from '../../layouts/alliance/exchange/AllianceExchangeDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { exchange } from '../../ui/common/Exchange.ts';
import { AllianceUIMediator } from '../main/AllianceUIMediator.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';

/** The alliance's shop, in which members pay with their contribution. */
export class AllianceExchangeDialog extends AllianceExchangeDialogUI implements PageHooks {
  readonly #goods = this.list.of<UnionStoreGood>({
    build: (cell, good) => cell.btn.onTap(() => void this.#buy(good())),
    render: (cell, { itemID, needContributions, remainBuyTimes, isUnlocked, unlockLevel }) => {
      cell.show(itemID, `${needContributions ?? 0}${qvConcatText('贡献')}`, remainBuyTimes);
      cell.itemLockBox.visible = cell.locked = !isUnlocked;
      cell.itemUnlockLabel.text = `${unlockLevel ?? 0}${qvConcatText('级联盟解锁')}`;
    },
  });

  onRenew(): void {
    this.onUpdate();
  }
  onUpdate(): void {
    const { contributions, totalContributions, store } = retrieveProxy(UnionProxy).data ?? {};
    this.titleTipsLabel.text = caption('个人贡献', `${contributions ?? 0}/${totalContributions ?? 0}`);
    this.#goods.array = store?.goods ?? [];
  }

  async #buy({ id, itemID, needContributions, remainBuyTimes }: UnionStoreGood): Promise<void> {
    const contributions = retrieveProxy(UnionProxy).data?.contributions ?? 0;
    const isBought = await exchange(this, {
      gain: { id: itemID, count: 1 },
      refusals: { '已无可兑换次数！': !remainBuyTimes, 贡献不足: contributions < (needContributions ?? 0) },
      send: () => ask(this.list, UnionCommand.UNION_BUY_UNION_STORE_GOOD_REQ, { goodID: id ?? 0 }),
      reasons: { [Code.NO_ENOUGH]: '贡献不足' },
    });
    if (!isBought) return;
    this.onUpdate();
    sendNotification(AllianceUIMediator.UPDATE_DATA);
  }
}
