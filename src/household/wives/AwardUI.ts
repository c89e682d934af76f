import { toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { gainsOf, type ItemUseOutcome } from '../../items/ItemUseOutcome.ts';
import { presents } from '../../items/outcomes.ts';
import { PropCommand } from '../../items/PropCommand.ts';
import { AwardDialogUI } from '../../layouts/household/wives/AwardDialogUI.ts';
import type { AwardItemUI } from '../../layouts/household/wives/AwardItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { ownCount } from '../../ui/common/own.ts';
import type { Gain } from '../../ui/common/rewards.ts';
import { WivesProxy } from '../WivesProxy.ts';
import { AwardUIMediator } from './AwardUIMediator.ts';

/** Lets the player give presents to the wife whose page is open. */
export class AwardUI extends AwardDialogUI implements PageHooks {
  readonly #wives = retrieveProxy(WivesProxy);
  readonly #rows = this.propList.of<number>({
    build: (cell, row) => cell.btn.onTap(() => this.#give(row())),
    render: (cell, row) => this.#showPresent(cell, row),
  });

  constructor() {
    super();
    new AwardUIMediator(this);
    this.#rows.array = presents;
  }

  onUpdate(): void {
    this.updateData();
  }
  onRenew(): void {
    this.updateData();
  }

  updateData(): void {
    const { intimacy, charm } = this.#wives.girlData;
    this.intimacyLab.text = intimacy ?? 0;
    this.charmLab.text = charm ?? 0;
    this.propList.refresh();
  }

  #showPresent(cell: AwardItemUI, id: number): void {
    const { name = '', desc = '' } = tables.itemConfig[id] ?? {};
    cell.icon.propId = id;
    cell.propNameLab.text = name;
    cell.propCountLab.text = caption('数量', ownCount(id));
    cell.propDescLab.text = desc;
  }

  #give(itemID: number): void {
    if (ownCount(itemID) < 1) return toast('道具不足', this);
    void ask(this.propList, PropCommand.PROP_USE_ITEM_REQ, { itemID, count: 1, targetID: this.#wives.girlData.id! });
  }

  showWifeAwardTween(outcome: ItemUseOutcome): void {
    const text = gainsOf<Gain>(outcome, this).map(({ id, c }) => `${tables.itemConfig[id]?.name ?? ''}+${c}`);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x: this.width / 2, y: this.height / 2, root: this, text });
    this.updateData();
  }
}
