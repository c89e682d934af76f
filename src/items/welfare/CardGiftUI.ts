import type { CardPayment } from '../../../content/proto/messages.ts';
import { toast } from '../../app/answers.ts';
import { PropId } from '../../app/constants.ts';
import { convertDayTime } from '../../app/format.ts';
import { PayLang } from '../../app/settings.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { CardGiftPageUI } from '../../layouts/items/welfare/CardGiftPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ZUZori } from '../../net/account/ZUZori.ts';
import { PaymentCommand } from '../../net/PaymentCommand.ts';
import { PaymentProxy } from '../../net/PaymentProxy.ts';
import { stampClaim } from '../../ui/common/rewards.ts';
import { CardGiftUIMediator } from './CardGiftUIMediator.ts';
import { above } from './rewards.ts';
import { fitScene } from './scene.ts';

const cards = {
  monthCard: { art: 'bg_welfare_month_card', tip: '*月卡元宝请到任务列表中领取' },
  yearCard: { art: 'bg_welfare_year_card', tip: '*年卡元宝请到任务列表中领取' },
} as const;
type Card = keyof typeof cards;

/** Sells the month card or the year card, and tells how long it still runs. */
export class CardGiftUI extends CardGiftPageUI {
  readonly #payment = retrieveProxy(PaymentProxy);
  readonly #card: Card;

  constructor(card: Card) {
    super();
    this.#card = card;
    new CardGiftUIMediator(this, card);
    fitScene(this, this.bg);
    const { art, tip } = cards[card];
    const isInDollars = ZUZori.lang_pay === PayLang.USD;
    this.contentBg.skin = `${art}${isInDollars ? '_usd' : ''}_png`;
    this.btnImg.skin = `${art}_btn_${isInDollars ? 'usd' : 'wx'}_png`;
    this.tipImg.visible = !isInDollars;
    this.tipLab.qvKey = tip;
    this.btn.ariaLabel = '购买';
    this.btn.onTap(() => this.#buy());
    this.update();
  }

  get #offer(): CardPayment | null | undefined {
    return this.#payment.data?.[this.#card];
  }

  update(): void {
    const isBought = !!this.#offer?.bought;
    this.btn.visible = !isBought;
    this.stateImg.visible = isBought;
    this.timeBox.visible = isBought;
    this.timeLab.text = convertDayTime(this.#offer?.expireAt ?? 0, '', 'date');
  }

  /** If this card was bought, stamps it as bought and shows the gold that it brings. */
  async onBuySuccess(): Promise<void> {
    const offer = this.#offer;
    if (!this.isShown || !offer || this.#payment.buyData?.id !== offer.id) return;
    const gold = offer.rewardGold ? [{ id: PropId.gold, count: offer.rewardGold }] : [];
    await stampClaim(this.btn, this.stateImg, gold, above(this.stateImg));
  }

  #buy(): void {
    if (!this.#offer) return;
    if (this.#offer.bought) toast('已购买', this);
    else {
      outlastDoubleTap(this.btn);
      sendNotification(PaymentCommand.BUY_WING, this.#offer);
    }
  }
}
