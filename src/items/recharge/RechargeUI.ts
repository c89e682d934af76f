import type { GoldPayment } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { BezierTween, type Box, Image, Label } from '../../kit/index.ts';
import type { PrivilegeItemUI } from '../../layouts/items/recharge/PrivilegeItemUI.ts';
import type { RechargeItemUI } from '../../layouts/items/recharge/RechargeItemUI.ts';
import { RechargePageUI } from '../../layouts/items/recharge/RechargePageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { PaymentCommand } from '../../net/PaymentCommand.ts';
import { PaymentProxy } from '../../net/PaymentProxy.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { WelfareProxy } from '../WelfareProxy.ts';
import { privilegesOf } from './privileges.ts';
import { RechargeUIMediator } from './RechargeUIMediator.ts';

/** The highest VIP level whose privileges are listed. Those of higher levels are to be a surprise. */
const lastListedLevel = 9;
/** The number of pictures beside the VIP levels, which show more and more gold. */
const treasures = 6;
/** After a purchase so many coins fly for the smallest pack, twice as many for the second, and so on. */
const coinsPerPack = 4;
const flightMs = 800;
const wingWidth = 175;

/** The page where gold is bought, and which lists the privileges of the VIP levels. */
export class RechargeUI extends RechargePageUI implements PageHooks {
  readonly #payment = retrieveProxy(PaymentProxy);
  readonly #welfare = retrieveProxy(WelfareProxy);
  readonly #rows = this.rechargeList.of<GoldPayment>({
    build: (cell, row) =>
      cell.onTap(() => {
        outlastDoubleTap(cell);
        sendNotification(PaymentCommand.BUY_WING, row());
      }),
    render: (cell, row, index) => this.#showPack(cell, row, index),
  });

  constructor() {
    super();
    new RechargeUIMediator(this);
    this.btnTab.selectHandler = (tab) => {
      this.viewStack.selectedIndex = tab;
      this.sheetImg.visible = this.privilegeList.visible;
      this.hoardBox.visible = this.rechargeList.visible;
      // Puts the player's own level first, with the next one below it.
      this.privilegeList.scrollTo(Math.max(0, this.#welfare.vipLevel - 1));
    };
    this.privilegeList.renderHandler = (cell, index) => this.#showPrivileges(cell, index + 1);
    this.update();
  }

  get #packs(): readonly GoldPayment[] {
    return this.#payment.data?.golds ?? [];
  }

  update(): void {
    const { vipLevel, vipData } = this.#welfare;
    fitText(this.wingLab, ownAmount('gold'), wingWidth);
    this.vip_bg.skin = vipLevel > 0 ? 'bg_recharge_vip1_png' : 'bg_recharge_vip0_png';
    this.curVipLab.text = `VIP${vipLevel}`;

    const next = vipLevel + 1;
    const [charged, needed] = [vipData?.currentCharge ?? 0, this.#welfare.getNeedCharge(next) ?? 0];
    const isHighest = !tables.vipConfig[next];
    this.pbVipLab.text = isHighest ? qvConcatText('已满') : `${charged}/${needed}`;
    this.pbVip.value = isHighest ? 1 : needed && charged / needed;
    this.nextLevelTipsLab.visible = !isHighest;
    const missing = { data_1: needed - charged, data_2: next };
    this.nextLevelTipsLab.text = qvConcatText('再充值_any_元宝，即可解锁VIP_any_特权', missing);
  }

  onUpdate(): void {
    this.#rows.array = this.#packs;
    this.privilegeList.array = Object.values(tables.vipConfig).slice(0, lastListedLevel);
  }

  #showPack(cell: RechargeItemUI, { gold, price, bought }: GoldPayment, index: number): void {
    cell.icon.skin = `gd_bg_recharge_icon_${index + 1}_png`;
    cell.wingNumLab.text = qvConcatText('_any_元宝', gold ?? 0);
    cell.priceLab.text = `${qvConcatText('¥')}${price ?? 0}`;
    cell.tagImg.visible = !bought;
  }

  #showPrivileges(cell: PrivilegeItemUI, level: number): void {
    const isReached = level <= this.#welfare.vipLevel;
    cell.gray = !isReached;
    cell.bg.visible = isReached;
    cell.treasureImg.skin = `gd_bg_recharge_icon_${Math.ceil((level / lastListedLevel) * treasures)}_png`;
    cell.titleLab.text = `VIP${level}`;
    for (const line of cell.privilegeList.children) line.dispose();
    for (const text of privilegesOf(tables.vipConfig[level]!, this.#welfare.getNeedCharge(level) ?? 0)) {
      const color = isReached ? Color.white : Color.grey;
      cell.privilegeList.add(Label, { height: 28, valign: 'middle', fontSize: 28, bold: true, color, text });
    }
  }

  /** Lets the gold fly from its pack into the purse. Cards are bought on another page, so nothing flies for them here. */
  onBuySuccess(): void {
    const id = this.#payment.buyData?.id;
    const pack = this.rechargeList.getCell(this.#packs.findIndex((each) => each.id === id));
    if (pack) for (let coin = 0; coin < coinsPerPack * id!; coin++) void this.#flyCoin(pack);
  }

  async #flyCoin(pack: Box): Promise<void> {
    const { x, y, width, height } = pack.stageArea;
    const coin = this.add(Image, {
      skin: 'icon_wing_png',
      x: x + width * (1 / 6 + (2 / 3) * Math.random()),
      y: y + height * (1 / 4 + (1 / 2) * Math.random()),
      anchorX: 0.5,
      anchorY: 0.5,
      mouseEnabled: false,
    });
    const purse = this.wingImg.toStage(this.wingImg.width / 2, this.wingImg.height / 2);
    await new BezierTween(coin, { x: x + width / 2, y: y + height / 2 }, purse).show(flightMs);
    coin.dispose();
  }
}
