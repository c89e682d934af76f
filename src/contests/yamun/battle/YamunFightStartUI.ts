import { Code, type YamenHero, type YamenOpponent } from '../../../../content/proto/messages.ts';
import { say, succeeded, toast } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { Color } from '../../../app/constants.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../../app/sound.ts';
import { caption, qvConcatText } from '../../../app/text.ts';
import { HomeProxy } from '../../../home/HomeProxy.ts';
import { WelfareProxy } from '../../../items/WelfareProxy.ts';
import { TweenLoopUtil } from '../../../kit/index.ts';
import { YamunFightStartPageUI } from '../../../layouts/contests/yamun/battle/YamunFightStartPageUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { askBusy } from '../../../net/ask.ts';
import { GameCommand } from '../../../net/GameCommand.ts';
import { fitText } from '../../../ui/common/fitText.ts';
import { GuestItem } from '../../../ui/common/GuestItem.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { figureOf, heroTitle, named, percent, secretary, showStrength } from '../words.ts';
import { YamunFightStartUIMediator } from './YamunFightStartUIMediator.ts';

/** Lets the player choose with which of the opponent's heroes his own debates next. */
export class YamunFightStartUI extends YamunFightStartPageUI implements PageHooks {
  /** Whether the record holds the dispatch for which the page has opened. If an item has started it, that may take a moment. */
  #hasBegun = false;

  constructor() {
    super();
    new YamunFightStartUIMediator(this);
    new TweenLoopUtil(this.vsImg, { scale: 0.8 }, { scale: 1 }, 1000).start();
    this.storeBtn.onTap(() => sendNotification(SceneCommand.SHOW_YAMUN_STORE_DIALOG));
    this.oneKeyBox.onTap(() => this.#goOneKey());
  }

  get #yamen(): YamunProxy {
    return retrieveProxy(YamunProxy);
  }
  get #oneKeyVIP(): number {
    return this.#yamen.data?.conf?.OneKeyBattleVIP ?? 0;
  }
  get #canOneKeyClick(): boolean {
    return retrieveProxy(WelfareProxy).vipLevel >= this.#oneKeyVIP;
  }

  onShow(): void {
    // The dispatch may have been started from the hall's news board. The board closes, so that it doesn't cover the hall afterwards.
    sendNotification(SceneCommand.CLOSE_YAMUN_MORE_INFO);
    this.#hasBegun = false;
    this.updateView();
  }
  onAppear(): void {
    this.oneKeyBox.gray = !this.#canOneKeyClick;
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.YamenFight);
  }

  /** Shows the dispatch. When it has ended, the page stays as it is, even if the record already holds the next hero. */
  updateView(): void {
    const { hero, opponent, score, hasStarted } = this.#yamen.data ?? {};
    if (!hero || !opponent || !hasStarted) return;
    this.#hasBegun = true;
    this.#showOpponent(opponent);
    this.iconImg.skin = figureOf(hero.heroID);
    fitText(this.bottomTopLab, named(retrieveProxy(HomeProxy).data?.user?.name, '分数', score), this.infoBox.width);
    fitText(this.bottomLab1, heroTitle(hero), this.infoBox.width);
    this.bottomLab2.text = hero.talent ?? 0;
    this.bottomLab3.text = percent(hero.attackAugment);
    this.bottomLab4.text = percent(hero.skillAugment);
    showStrength(this.pb, hero);
  }

  #showOpponent({ name, score, totalHeroNum, remainHeroNum, currentHeroes }: YamenOpponent): void {
    this.topLeftLab.text = named(name, '分数', score);
    this.topRightBox.pieces = [
      { text: caption('门客数量', ''), size: 36, color: '#fffdb8' },
      { text: `${remainHeroNum ?? 0}/${totalHeroNum ?? 0}\u00a0`, size: 36, color: Color.green },
    ];
    this.winNum.value = (totalHeroNum ?? 0) - (remainHeroNum ?? 0);
    // Existing cards are used again, so that a push doesn't remove one that the player is just tapping.
    for (const spare of this.iconG.children.slice(currentHeroes.length)) spare.dispose();
    currentHeroes.forEach((hero, index) => this.#showCard(hero, index));
  }

  #showCard({ heroID, status }: YamenHero, index: number): void {
    let card = this.iconG.children[index] as GuestItem | undefined;
    if (!card) {
      card = this.iconG.add(GuestItem, { itemHeight: this.iconG.height, name: String(index) });
      card.onTap(() => this.#checkFight(index));
    }
    card.guestId = heroID ?? 0;
    card.guestStatus = status;
  }

  #checkFight(index: number): void {
    const goFight = (): void => void this.#fight(index);
    if (!this.#yamen.shouldShowBuyAttributeTips()) return goFight();
    sendNotification(SceneCommand.SHOW_TIPS_DIALOG, {
      desc: qvConcatText('未购买临时属性加成，是否继续战斗？'),
      callback: goFight,
    });
  }

  async #fight(index: number): Promise<void> {
    sendNotification(YamunCommand.SELECTED_ENEMY, index);
    const status = await askBusy(this, YamunCommand.START_FIGHT_REQ);
    if (!succeeded(status) || !this.#yamen.getFightResult()) return toast('开始战斗失败', this);
    sendNotification(SceneCommand.SHOW_YAMUN_FIGHT);
    this.#yamen.isFightView = true;
    sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT_START);
  }

  #goOneKey(): void {
    if (!this.#canOneKeyClick) return say(qvConcatText('VIP_any_解锁一键缉捕', this.#oneKeyVIP), this);
    sendNotification(SceneCommand.SHOW_YAMUN_ONEKEY_DIALOG, { callback: () => void this.#fightAll() });
  }

  async #fightAll(): Promise<void> {
    const status = await askBusy(this, YamunCommand.ONE_KEY_REQ);
    if (succeeded(status) && this.#yamen.getOnekeyResult()) sendNotification(SceneCommand.SHOW_YAMUN_FIGHT_ONEKEY_RESULT);
    else toast(status.code === Code.ONE_KEY_BATTLE_FORBIDDEN ? '冲榜活动结束前2小时无法使用一键功能' : '开始战斗失败', this);
  }

  /** If the result of a debate was lost, the dispatch goes on as the record has it. If it has brought a lottery, that is shown. */
  onRenew(): void {
    if (this.locked) return;
    if (this.#yamen.data?.hasStarted) this.updateView();
    else if (this.#hasBegun) this.onCloseTap();
    if (this.#yamen.takeOfflineReward()) sendNotification(SceneCommand.SHOW_YAMUN_LOTTERY_AWARD);
  }

  onCloseTap(): void {
    this.#yamen.isFightView = false;
    // The store and the question about all debates are of no use without the dispatch.
    sendNotification(SceneCommand.CLOSE_YAMUN_STORE_DIALOG);
    sendNotification(SceneCommand.CLOSE_YAMUN_ONEKEY_DIALOG);
    sendNotification(SceneCommand.CLOSE_YAMUN_FIGHT_START);
  }

  showGuideInfo(): void {
    const content = { hero: secretary, desc: qvConcatText('qv_战斗方式: 我方出战') };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { shadow: { around: this.iconG }, content });
  }
}
