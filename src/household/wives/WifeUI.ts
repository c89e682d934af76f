import type { PlayGirlResult } from '../../../content/proto/answers.ts';
import { readResults, succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { GameSize, PropId } from '../../app/constants.ts';
import { scaleImgSkinToFit, setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { stopTweens, tween } from '../../kit/index.ts';
import { WifePageUI } from '../../layouts/household/wives/WifePageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { ChildrenCommand } from '../ChildrenCommand.ts';
import { WivesCommand } from '../WivesCommand.ts';
import { WivesProxy } from '../WivesProxy.ts';
import { WifeUIMediator } from './WifeUIMediator.ts';

const [figureHeight, bandHeight, fadeMs] = [1150, 159, 100];
/** The wife's picture moves aside to leave room for the buttons, but at most until it is this `margin` away from the page's edge. */
const [aside, margin] = [-60, 20];

/** A wife's page. From here the player spends an evening with her, gives her presents or upgrades her skills. */
export class WifeUI extends WifePageUI implements PageHooks {
  readonly #wives = retrieveProxy(WivesProxy);
  readonly #chatBottom = this.chatBox.bottom!;
  #chatIndex = 0;

  constructor() {
    super();
    new WifeUIMediator(this);
    this.dialog.title.qvKey = '宠幸妻妾';
    this.dialog.ruleBtn.onTap(() => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('红颜知己') }));
    this.chatBox.onTap(() => this.#say(this.#chatIndex + 1));
    this.chongXingImg.onTap(() => this.#goChongXing());
    this.awardImg.onTap(() => sendNotification(SceneCommand.SHOW_AWARD));
    this.skillBtn.onTap(() => sendNotification(SceneCommand.SHOW_SKILL));
    this.onResize(() => this.#fit());
  }

  #fit(): void {
    this.chatBox.bottom = this.#chatBottom * GameSize.stretch;
    this.topBox.height = bandHeight * GameSize.stretch;
    this.iconBox.height = figureHeight * GameSize.stretch;
    scaleImgSkinToFit(this.bg, this.room, 'bg_wives_jpg');
    this.update();
  }

  onShow(): void {
    this.update();
    this.#say(0);
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Wife(this.#wives.girlData.id!));
  }

  /** Announces a newborn child if the answer to the evening came while the player was away. */
  onRenew(): void {
    sendNotification(ChildrenCommand.SHOW_CHILDREN_BORN);
  }

  onDismiss(): void {
    sendNotification(GameCommand.STOP_EFFECT_MUSIC, PlayMp3Type.Wife(this.#wives.girlData.id!));
  }

  update(): void {
    const { id, intimacy, charm, childrenNum, exp } = this.#wives.girlData;
    const { name = '', desc = '' } = tables.girlConfig[id!] ?? {};
    setImgSkin(this.iconImg, { height: figureHeight * GameSize.stretch }, `wife_full_${id}_png`);
    this.iconImg.centerX = Math.max(aside, this.iconImg.width / 2 + margin - this.width / 2);
    void tween(this.iconImg, { alpha: 1 }, fadeMs);
    this.nameLab.text = name;
    this.descLab.text = desc;
    this.intimacyLab.text = caption('亲密度', intimacy ?? 0);
    this.charmLab.text = caption('魅力值', charm ?? 0);
    this.childrenNumLab.text = caption('子嗣', childrenNum ?? 0);
    this.expLab.text = caption('红颜经验', exp ?? 0);
    this.skillTipImg.visible = this.#wives.hasSkillTipById(id!);
  }

  /** Lets the wife say one of her lines. After the last one she begins again with the first. */
  #say(index: number): void {
    const lines = this.#wives.chatData;
    this.#chatIndex = index % Math.max(1, lines.length);
    this.chatLab.text = this.#wives.lastWords = lines[this.#chatIndex] ?? '';
  }

  #goChongXing(): void {
    const { id, playGold } = this.#wives.girlData;
    const needNum = playGold ?? 0;
    if (needNum > ownAmount('gold')) return toast('元宝不足', this);
    const desc = qvConcatText('宠幸_any_', this.nameLab.text);
    const fun = (): void => {
      sendNotification(GameCommand.GOLD_USED_RECORD, { str: '红颜;宠幸', needGold: needNum });
      void this.#play(id!);
    };
    // The price rises with her intimacy, which an answer that is still under way may change.
    const about = (): unknown => this.#wives.girlData.playGold;
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, needNum, desc, about, fun });
  }

  async #play(girlID: number): Promise<void> {
    const status = await ask(this.chongXingBtn, WivesCommand.WIVES_PLAY_GIRL, { girlID });
    if (!succeeded(status)) return toastFailure('宠幸失败', status, this);
    const [result] = readResults<PlayGirlResult>(status);
    if (result) sendNotification(SceneCommand.SHOW_CHONGXING, result);
  }

  onCloseTap(): void {
    stopTweens(this.iconImg);
    this.iconImg.set({ skin: '', alpha: 0 });
    sendNotification(SceneCommand.CLOSE_WIFE);
  }
}
