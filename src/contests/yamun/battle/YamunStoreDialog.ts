/*
 * Offers the boosts from the yamen's store and shows what the hero and the purse have at present.
 * Each update fills the whole dialog from the proxy, so nothing about the store is kept here. A
 * tap on an offer first goes through the checks for gold and for wasted health, and only then is
 * the purchase sent. After a success the row is marked as bought at once, without waiting for the
 * next update.
 */
import { YamenBattleItem } from '../../../../content/proto/messages.ts';
import { succeeded, toast } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { StateTween } from '../../../app/StateTween.ts';
import { qvConcatText } from '../../../app/text.ts';
import { YamunStoreDialogUI } from '../../../layouts/contests/yamun/battle/YamunStoreDialogUI.ts';
import type { YamunStoreItemUI } from '../../../layouts/contests/yamun/battle/YamunStoreItemUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { askBusy } from '../../../net/ask.ts';
import { GameCommand } from '../../../net/GameCommand.ts';
import { fitText } from '../../../ui/common/fitText.ts';
import { ownAmount } from '../../../ui/common/own.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { percent, showStrength } from '../words.ts';
import { YamunStoreDialogMediator } from './YamunStoreDialogMediator.ts';

const { Type, Level, Currency } = YamenBattleItem;

const grades = { [Level.LOW]: '初级', [Level.MIDDLE]: '中级', [Level.HIGH]: '高级' } as const;
/**
 * The first word goes into the texts, the second into the name of the icon.
 */
const kinds = { [Type.ATTACK]: ['攻击', 'attack'], [Type.SKILL]: ['技能', 'skill'], [Type.HP]: ['血量', 'hp'] } as const;
const purseRoom = 220;

/** Sells boosts for the hero, for orbs or for gold. The player can buy one in each dispatch. */
export class YamunStoreDialog extends YamunStoreDialogUI implements PageHooks {
  readonly #rows = this.list.of<YamenBattleItem>({
    // The offer is fetched at the time of the tap, so the button buys what its row shows then,
    // even if the row has been filled anew.
    build: (cell, offer) => cell.btn.onTap(() => this.#checkBuy(offer())),
    render: (cell, offer) => this.#showOffer(cell, offer),
  });

  constructor() {
    super();
    new YamunStoreDialogMediator(this);
    // Saved at once, because the next push redraws the dialog and would remove the tick.
    this.checkBox.onChange = (hides) => sendNotification(YamunCommand.HIDE_ATTRIBUTE, hides);
  }

  get #yamen(): YamunProxy {
    return retrieveProxy(YamunProxy);
  }

  onRenew(): void {
    this.onUpdate();
  }

  onUpdate(): void {
    const hero = this.#yamen.getCurrentHero();
    // Without a hero there is no strength to show, and the dialog keeps its former contents.
    if (!hero) return;
    const { store, orbs } = this.#yamen.data ?? {};
    this.#rows.array = store?.items ?? [];
    fitText(this.coinLab, ownAmount('gold'), purseRoom);
    fitText(this.grainLab, orbs ?? 0, purseRoom);
    showStrength(this.pb, hero);
    this.attackNumLab.text = percent(hero.attackAugment);
    this.skillNumLab.text = percent(hero.skillAugment);
    this.checkBox.selected = this.#yamen.shouldHideAttribute();
  }

  #showOffer(cell: YamunStoreItemUI, { type, level, value, currency, price, hasBought }: YamenBattleItem): void {
    const [word, icon] = kinds[type ?? Type.ATTACK];
    const isForOrbs = currency === Currency.ORB;
    cell.iconImg.skin = `icon_${icon}_${level}_png`;
    cell.titleLab.text = [grades[level ?? Level.LOW], word, '加成'].map((key) => qvConcatText(key)).join('');
    cell.infoLab.text = qvConcatText('临时_any_加成', qvConcatText(word)) + percent(value);
    cell.numIconImg.skin = isForOrbs ? 'gd_icon_dan_png' : 'icon_wing_png';
    cell.numLab.text = price ?? 0;
    // Only a lack of orbs disables the button. With 5 orbs a price of 8 can't be tapped, while an
    // offer for too much gold stays open to taps, because #checkBuy answers them with a dialog of
    // its own.
    cell.btn.disabled = isForOrbs && (this.#yamen.data?.orbs ?? 0) < (price ?? 0);
    // One purchase takes the buttons off all rows, but only the bought row gets the mark.
    cell.btn.visible = !this.#yamen.checkHaveBought();
    cell.stateImg.visible = !!hasBought;
  }

  #checkBuy(offer: YamenBattleItem): void {
    const { type, value, currency, price } = offer;
    if (currency === Currency.GOLD && ownAmount('gold') < (price ?? 0))
      return sendNotification(SceneCommand.SHOW_GOLD_NO_ENOUGH_DIALOG);
    const { hp, hpMax } = this.#yamen.getCurrentHero() ?? {};
    // Health above the maximum needs the player's consent. With hpMax 1000 and value 0.2 the boost
    // adds 200: a hero at 900 would come to 1100, so the player is asked, while one at 800 reaches
    // exactly 1000 and the purchase goes straight on.
    const overflows = type === Type.HP && (hp ?? 0) + Math.floor((hpMax ?? 0) * (value ?? 0)) > (hpMax ?? 0);
    if (!overflows) return void this.#buy(offer);
    sendNotification(SceneCommand.SHOW_TIPS_DIALOG, {
      desc: qvConcatText('血量超出上限，是否购买？'),
      callback: () => void this.#buy(offer),
    });
  }

  async #buy({ id, currency, price }: YamenBattleItem): Promise<void> {
    if (currency === Currency.GOLD)
      sendNotification(GameCommand.GOLD_USED_RECORD, { str: '衙门;属性加成', needGold: price ?? 0 });
    const status = await askBusy(this.list, YamunCommand.BUY_TEMPORARY_REQ, id ?? 0);
    if (!succeeded(status)) return toast('购买失败', this);
    // Searched by id after the answer, because an update may have replaced the rows during the
    // wait and the old position may no longer fit.
    const cell = this.list.getCell(this.#rows.array.findIndex((each) => each.id === id));
    if (!cell) return;
    cell.btn.visible = false;
    cell.stateImg.visible = true;
    void StateTween(cell.stateImg);
  }
}
