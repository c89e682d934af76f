import { type Affair, HandleAffair } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure, toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { scaleImgSkinToFit } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, inBrackets, type Piece, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { doubleTapMs, pause } from '../../kit/index.ts';
import { PublicFunPageUI } from '../../layouts/home/affairs/PublicFunPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { NavigationBarUI } from '../../ui/common/NavigationBarUI.ts';
import { ownCount } from '../../ui/common/own.ts';
import { getToastPropItem, PropItem } from '../../ui/common/PropItem.ts';
import { HomeCommand } from '../HomeCommand.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { PublicFunUIMediator } from './PublicFunUIMediator.ts';

const { BAD, GOOD } = HandleAffair.Option;

/** Makes `before（inner）`, with the inner text in a colour of its own. */
const bracketed = (before: string, inner: string, color: string): Piece[] => [
  { text: qvConcatText(before) + qvConcatText('（') },
  { text: inner, color },
  { text: qvConcatText('）') },
];

/** The secretary's page: one affair after another, each with a selfish and an upright answer. */
export class PublicFunUI extends PublicFunPageUI implements PageHooks {
  readonly haveMask = true;
  readonly navigationBarUI = this.infoG.add(new NavigationBarUI('PublicFunUI'), { left: 0, right: 0, centerY: 20 });
  readonly #home = retrieveProxy(HomeProxy);
  /** The gain of the last answer is being shown. The next affair, which the record holds already, waits until the end. */
  #isTelling = false;
  /** The picture of the affair, by its resource key. */
  #mCurrentUrl = '';

  constructor() {
    super();
    new PublicFunUIMediator(this);
    this.contentPanel.onResize(() => this.#fitScene());
    this.navigationBarUI.infoBg.visible = false;
    this.dialog.title.qvKey = '处理政务';
    this.iconG.add(new PropItem(PropId.zwl));
    this.select1Btn.onTap(() => void this.#answer(BAD));
    this.select2Btn.onTap(() => void this.#answer(GOOD));
    this.useBtn.onTap(() => this.#useOrders());
  }

  onUpdate(): void {
    this.#isTelling = false;
    this.updateMerit();
    this.updateAffair();
  }
  onRenew(): void {
    this.onUpdate();
  }
  onShow(): void {
    this.navigationBarUI.onShow();
  }
  onDismiss(): void {
    this.navigationBarUI.onDismiss();
  }
  // Empty, but needed: only when a page with this hook closes, the `onAppear` of the home screen runs.
  onAppear(): void {}

  updateTime(): void {
    const time = convertTime(this.#home.data?.affairData?.recoverTime ?? 0);
    this.htmlLab.pieces = [
      { text: `${qvConcatText('（')}${qvConcatText('距离下次政务')}` },
      { text: time, color: '#00ff00' },
      { text: qvConcatText('）') },
    ];
  }

  updateMerit(): void {
    const { share, text } = this.#home.merit;
    this.zhengjiPb.value = share;
    this.zhengjiLab.text = text;
  }

  /** Shows the affair that waits, but not before the gain of the last answer has been shown. */
  updateAffair(): void {
    if (this.#isTelling) return;
    const { affair, handleRemain, handleLimit } = this.#home.data?.affairData ?? {};
    const isWaiting = !!affair && (handleRemain ?? 0) > 0;
    for (const part of [this.numBox, this.selectG, this.descBox]) part.visible = isWaiting;
    for (const part of [this.nullTipsBox, this.propG]) part.visible = !isWaiting;
    this.updateTime();
    this.numLab.text = `${qvConcatText('政务事件')}  ${handleRemain}/${handleLimit}`;
    this.propTitleLab.text = inBrackets(caption('数量', ownCount(PropId.zwl)));
    if (isWaiting) this.#showAffair(affair);
    this.#mCurrentUrl = isWaiting ? `bg_publicfun_${Math.ceil((affair.id ?? 1) / 3)}_jpg` : 'bg_publicfun_png';
    this.#fitScene();
  }

  #fitScene(): void {
    const { width, height } = this.contentPanel;
    if (this.#mCurrentUrl && width && height) scaleImgSkinToFit(this.contentBgImg, { width, height }, this.#mCurrentUrl);
  }

  #showAffair({ id, exp, reward }: Affair): void {
    const { desc = '', bad_option = '', good_option = '' } = tables.affairConfig[id ?? 0] ?? {};
    const item = tables.itemConfig[reward?.id ?? 0]?.name ?? '';
    this.descLab.text = desc;
    this.select1Lab.text = `1.${bad_option}`;
    this.select2Lab.text = `2.${good_option}`;
    this.selectAward1LabBox.pieces = bracketed('获得', `${item}+${reward?.count}`, '#32ff00');
    this.selectAward2LabBox.pieces = bracketed('获得', `${qvConcatText('政绩')}+${exp}`, '#32ff00');
  }

  async #answer(option: HandleAffair.Option): Promise<void> {
    const { affair: shown, handleRemain } = this.#home.data?.affairData ?? {};
    if (!shown || (handleRemain ?? 0) <= 0) return;
    const affair = structuredClone(shown);
    this.#isTelling = true;
    const status = await ask(this.selectG, HomeCommand.HOME_HANDLE_AFFAIR_REQ, option);
    if (succeeded(status)) this.#showGain(option, affair);
    else toastFailure('处理政务失败', status, this);
    // The buttons stay locked for a moment, so that a double tap doesn't answer the next affair unread.
    const told = pause(this, doubleTapMs);
    lockUntil(this.selectG, told);
    await told;
    this.#isTelling = false;
    this.updateAffair();
  }

  #showGain(option: HandleAffair.Option, affair: Affair): void {
    const [answer, item, count] =
      option === BAD ? [this.select1Btn, affair.reward?.id ?? 0, affair.reward?.count] : [this.select2Btn, PropId.zj, affair.exp];
    const icon = getToastPropItem(item);
    if (option === GOOD) icon.itemWidth = 70;
    const { x, y } = answer.toStage(530, 80);
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
      ...this.toLocal(x, y),
      root: this,
      text: [`+${count}`],
      icons: [icon],
    });
  }

  #useOrders(): void {
    const owned = ownCount(PropId.zwl);
    if (owned < 1) return toastShortage(PropId.zwl, this);
    const count = Math.min(owned, this.#home.data?.affairData?.handleLimit ?? 1);
    sendNotification(SceneCommand.SHOW_ITEM_SLIDER_DIALOG, { itemID: PropId.zwl, count });
  }
}
