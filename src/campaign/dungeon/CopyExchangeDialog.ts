import type { DungeonCreditGood } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { caption } from '../../app/text.ts';
import type { Box } from '../../kit/index.ts';
import { CopyExchangeDialogUI } from '../../layouts/campaign/dungeon/CopyExchangeDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { exchange } from '../../ui/common/Exchange.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { showItems } from '../../ui/common/rewards.ts';
import { CopyCommand } from '../CopyCommand.ts';
import { CopyProxy } from '../CopyProxy.ts';
import { CopyExchangeDialogMediator } from './CopyExchangeDialogMediator.ts';

/** Sells goods for the credit that the player has earned in the dungeon. */
export class CopyExchangeDialog extends CopyExchangeDialogUI implements PageHooks {
  readonly #goods = this.list.of<DungeonCreditGood>({
    build: (cell, good) => cell.btn.onTap(() => void this.#buy(good(), cell.btn)),
    render: (cell, { item, needCredit, remainBuyTimes }) => {
      showItems(cell.iconBox, item ? [item] : []);
      cell.nameLab.text = PropItem.getPropName(item?.id ?? 0);
      cell.needLab.text = needCredit ?? 0;
      cell.timeLab.text = remainBuyTimes ?? 0;
      cell.btn.visible = !!remainBuyTimes;
    },
  });

  constructor() {
    super();
    new CopyExchangeDialogMediator(this);
  }

  get #credits(): number {
    return retrieveProxy(CopyProxy).data?.creditStore?.credits ?? 0;
  }

  onUpdate(): void {
    this.tipsLabel.text = caption('大人目前可用积分', this.#credits);
    this.#goods.array = retrieveProxy(CopyProxy).data?.creditStore?.goods ?? [];
  }

  #buy({ id, item, needCredit, remainBuyTimes }: DungeonCreditGood, button: Box): Promise<boolean> {
    const { x, y } = button.toStage(0, button.height / 2);
    return exchange(this, {
      gain: item ?? { id: 0, count: 0 },
      refusals: { '积分不足，无法兑换！': (needCredit ?? 0) > this.#credits, 兑换次数不足: !remainBuyTimes },
      send: () => ask(this.list, CopyCommand.COPY_BUY_GOOD_REQ, id ?? 0),
      from: { ...this.toLocal(x, y), root: this },
      iconWidth: 1.5 * button.height,
    });
  }
}
