import { BanquetType, type Item } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, Mark } from '../../app/constants.ts';
import { inBrackets, qvConcatText } from '../../app/text.ts';
import type { Box } from '../../kit/index.ts';
import { RestaurantHoldDialogUI } from '../../layouts/gatherings/banquets/RestaurantHoldDialogUI.ts';
import { IngredientUI } from '../../layouts/gatherings/banquets/RestaurantHoldItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import { RestaurantProxy } from '../RestaurantProxy.ts';
import { lacks, owned } from './purse.ts';
import { RestaurantHoldDialogMediator } from './RestaurantHoldDialogMediator.ts';
import { typeName } from './words.ts';

const backgrounds: Readonly<Record<number, string>> = {
  [BanquetType.ID.HOME]: 'bg_restaurant_hold_1_png',
  [BanquetType.ID.OFFICE]: 'bg_restaurant_hold_2_png',
} satisfies Record<BanquetType.ID, string>;

function showNeeds(row: Box, needs: readonly Item[]): void {
  for (const old of row.children) old.dispose();
  for (const need of needs) {
    const { icon, lab } = row.add(IngredientUI);
    icon.propId = need.id;
    lab.color = lacks(need) ? Color.red : Color.green;
    fitText(lab, inBrackets(`${owned(need)}/${need.count ?? 0}`), 140);
  }
}

/** Lets the player choose which kind of banquet he holds. */
export class RestaurantHoldDialog extends RestaurantHoldDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(RestaurantProxy);
  readonly #kinds = this.list.of<BanquetType>({
    build: (cell, kind) => cell.btn.onTap(() => void this.#hold(kind(), cell.checkBox.selected)),
    render: (cell, { id, seatsNum, needItems, needGold, canBePrivate }) => {
      cell.bgImg.skin = backgrounds[id ?? 0] ?? '';
      cell.titleLab.text = typeName(id) + inBrackets(qvConcatText('_any_人', seatsNum ?? 0));
      showNeeds(cell.itemBox, needItems);
      cell.selectBox.visible = !!canBePrivate;
      cell.numLab.text = `${Mark.multiply}${needGold ?? 0}`;
    },
  });

  constructor() {
    super();
    new RestaurantHoldDialogMediator(this);
  }

  onUpdate(): void {
    this.refresh();
    for (const { checkBox } of this.list.cells) checkBox.selected = true;
  }
  /** Closes the dialog if the player already holds a banquet, as after a lost answer. The house's page has a button to it. */
  onRenew(): void {
    if (this.#proxy.data?.myBanquetID) void this.close();
    else this.refresh();
  }
  onDismiss(): void {
    this.#proxy.turnBack();
  }

  refresh(): void {
    this.goldLab.text = ownAmount('gold');
    this.#kinds.array = this.#proxy.data?.types ?? [];
  }

  async #hold({ id, needItems, needGold }: BanquetType, isPublic: boolean): Promise<void> {
    if (needItems.some(lacks)) return toast('道具不足', this);
    if (ownAmount('gold') < (needGold ?? 0)) return toast('元宝不足', this);
    sendNotification(GameCommand.GOLD_USED_RECORD, { str: '酒楼;举办宴会', needGold: needGold ?? 0 });
    const status = await ask(this.list, RestaurantCommand.HOST_BANQUET_REQ, { type: id, public: isPublic });
    if (!succeeded(status)) toastFailure('举办失败', status, this);
  }
}
