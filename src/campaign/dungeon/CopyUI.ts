import {
  Code,
  Dungeon,
  type FightMongolianArmyResult,
  type FightWarlordResult,
  type WarlordResult,
} from '../../../content/proto/messages.ts';
import { succeeded, toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { GuestCanFightType, GuestProxy } from '../../heroes/GuestProxy.ts';
import { pause, stopTweens, tween, TweenLoopUtil } from '../../kit/index.ts';
import { CopyPageUI } from '../../layouts/campaign/dungeon/CopyPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { Blow } from '../../ui/common/fight/Blow.ts';
import { nobodyToFight, showFighter } from '../../ui/common/fight/showFighter.ts';
import { CopyCommand, type CopyOutcome, CopyResultType, noGuest } from '../CopyCommand.ts';
import { CopyProxy } from '../CopyProxy.ts';
import { flourish } from '../flourish.ts';
import { tellHuntPrize } from '../tellHuntPrize.ts';
import { CopyUIMediator } from './CopyUIMediator.ts';
import { arrivalLine, campOf, countDownLine, endLine, foeOf, kingFigure, type Report, reportsOf } from './foes.ts';

const [fadeMs, speechMs, pulseMs] = [300, 2000, 500];

const hoursLine = (key: string, hours: Dungeon.TimeInfo | undefined): string =>
  hours ? caption(key, `${qvConcatText('每日')}${hours.startTime?.hour ?? 0}:00 - ${hours.endTime?.hour ?? 0}:00`) : '';

/**
 * The timed dungeon. Its first view, the gate, tells which stage is open or comes next. In the second one, the field, heroes strike at
 * the army's waves or at the king.
 */
export class CopyUI extends CopyPageUI implements PageHooks {
  readonly #blow = new Blow(this.guestImg, this.bossBox, { y: 200, frameTime: 120 });
  readonly #pulse = new TweenLoopUtil(this.enterBtn, { scale: 1.2 }, { scale: 1 }, pulseMs);
  readonly #reports = this.reportsList.of<Report>({
    render: (cell, { name, titleID, deed }, index) => {
      cell.titleLab.text = `${index + 1}.${name}`;
      cell.jobBox.visible = !!titleID;
      if (titleID) cell.jobImg.skin = `text_title_${titleID}_png`;
      cell.infoLab.pieces = deed;
    },
  });
  /** The enemy as the page shows him. During a blow the record is already further. */
  #foe = foeOf();
  /**
   * `asked`: the server hasn't answered the request for a blow yet. `struck`: the player hasn't closed the blow's result yet. Until he
   * has, the field isn't updated and no reward is shown.
   */
  #phase: 'ready' | 'asked' | 'struck' = 'ready';
  /** The result of the requested blow. It is there by the time of the answer. */
  result: FightMongolianArmyResult | FightWarlordResult | undefined;

  constructor() {
    super();
    new CopyUIMediator(this);
    this.enterBtn.onTap(() => this.#toFightView());
    this.closeFightBtn.onTap(() => this.#toReadyView());
    this.guestInfoBox.onTap(() => sendNotification(SceneCommand.SHOW_COPY_GUEST_CHOICE_DIALOG));
    this.beginBtn.onTap(() => void this.#fightReq());
    this.rankBtn.onTap(() => sendNotification(SceneCommand.SHOW_COPY_RANK_DIALOG));
    this.exchangeBtn.onTap(() => sendNotification(SceneCommand.SHOW_COPY_EXCHANGE_DIALOG));
    this.damageRankBtn.onTap(() => sendNotification(SceneCommand.SHOW_COPY_DAMAGE_RANK_DIALOG));
  }

  get #copy(): CopyProxy {
    return retrieveProxy(CopyProxy);
  }

  onShow(): void {
    if (this.#phase === 'asked') this.#phase = 'ready';
    this.#reports.scroll = 0;
    this.updateData();
    sendNotification(CopyCommand.COPY_DATA_UPDATE_REQ);
  }
  onAppear(): void {
    this.resultImg.visible = true;
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.FuBen);
  }
  /** Hides the word for victory or defeat, because the result page shows its own at the same place. */
  onDisappear(): void {
    this.resultImg.visible = false;
  }
  onDismiss(): void {
    this.#beckon(false);
  }

  onRenew(): void {
    // If nothing is locked any more although a blow was asked for, its answer was lost.
    const isLost = this.#phase === 'asked' && !this.contentBox.locked;
    if (isLost) this.#phase = 'ready';
    if (isLost && this.fightBox.visible) this.#toFightView();
    this.updateData();
  }

  updateData(): void {
    this.updateTimer();
    if (this.fightBox.visible) this.#follow();
    else this.#updateReadyView();
  }

  // At the gate

  updateTimer(): void {
    const { currentDungeon, nextDungeon = null, nextRemainTime } = this.#copy.data ?? {};
    if (!currentDungeon && !nextDungeon) return;
    this.countDownLab.pieces = countDownLine(nextDungeon, convertTime(nextRemainTime ?? 0));
  }

  #toReadyView(): void {
    this.#hush();
    this.fightBox.visible = false;
    this.readyBox.visible = true;
    this.#updateReadyView();
  }

  #updateReadyView(): void {
    const { currentDungeon, nextDungeon, timeInfos = [], warlord, mongolianArmy } = this.#copy.data ?? {};
    const isArmy = (currentDungeon || nextDungeon) === Dungeon.ID.MONGOLIAN_ARMY;
    const isOpen = !!currentDungeon && !warlord?.result;
    this.imgTitle.skin = `text_copy_title_${isArmy ? 'mongo' : 'warlord'}_png`;
    this.foeBox.show(isArmy ? (campOf(mongolianArmy?.batch ?? 1) ?? campOf(1))!.figure : kingFigure);
    this.foeBox.isFar = !isOpen;
    this.timeInfoLab1.text = hoursLine('袭击时间', timeInfos[0]);
    this.timeInfoLab2.text = hoursLine('围剿时间', timeInfos[1]);
    this.enterBtn.visible = !!currentDungeon;
    this.enmyTagImg.visible = this.usTagImg.visible = isOpen;
    this.#beckon(isOpen && !!this.parent);
    if (warlord?.result) return this.#finished(warlord.result);
    if (isOpen) this.countDownLab.pieces = arrivalLine(currentDungeon);
  }

  /** Lets the gate's button pulse while there is somebody to fight. */
  #beckon(calls: boolean): void {
    if (calls) this.#pulse.start();
    else this.#pulse.stop();
  }

  #finished(data: WarlordResult): void {
    this.countDownLab.pieces = endLine(data.win, data.killerName);
    // The same page shows the result of the player's own blow and the reward. The reward waits until he has closed the first.
    if (this.parent && this.#phase === 'ready') tellHuntPrize();
  }

  // In the field

  updateFightView(): void {
    this.#phase = 'ready';
    this.#toFightView();
    this.#updateReadyView();
  }

  #toFightView(): void {
    this.fightBox.visible = true;
    this.readyBox.visible = false;
    if (this.#phase !== 'ready') return;
    const { data } = this.#copy;
    if (!data?.currentDungeon) return this.#sayOver();
    const result = data.warlord?.result;
    this.contentBox.visible = !result;
    this.showResultBox.visible = !!result;
    this.demageTagLab.visible = !!data.warlord;
    this.#showReports();
    if (result) return this.#showDungeonResult(result);
    this.result = undefined;
    this.#blow.reset();
    this.beginBtn.visible = this.guestInfoBox.visible = true;
    this.#showFoe();
    this.#chooseGuest();
  }

  /** Updates the field from the record, because other players strike too and a stage ends at its hour. */
  #follow(): void {
    if (!this.isShown || this.#phase !== 'ready') return;
    const { data } = this.#copy;
    if (!data?.currentDungeon || data.warlord?.result) return this.updateFightView();
    this.#showReports();
    const { hp, hpMax, wave } = foeOf(data);
    // For a new wave only the enemy is redrawn: the chosen hero stays.
    if (wave !== this.#foe.wave) return this.#showFoe();
    this.#foe = { ...this.#foe, hp };
    this.fightProBar.qvValue = hp / hpMax;
    this.#showBlood(hp);
  }

  #showReports(): void {
    this.#reports.array = reportsOf(this.#copy.data);
    this.reportsListBox.visible = this.#reports.array.length > 0;
  }

  #sayOver(): void {
    toast('副本已结束', this);
    sendNotification(SceneCommand.CLOSE_COPY_GUEST_CHOICE_DIALOG);
    this.#toReadyView();
  }

  #showDungeonResult({ win, killerName, attendNum }: WarlordResult): void {
    sendNotification(SceneCommand.CLOSE_COPY_GUEST_CHOICE_DIALOG);
    this.killLab.pieces = endLine(win, killerName).map((piece) => ({ ...piece, size: this.killLab.fontSize }));
    this.joinCountLab.text = caption('参与人数', attendNum ?? 0);
    this.resultImg.skin = win ? 'text_copy_fight_success_png' : 'text_level_fail_png';
  }

  #showFoe(): void {
    const { title, figure, speech, hp, hpMax } = (this.#foe = foeOf(this.#copy.data));
    if (title) this.titleLab.text = title;
    if (figure) this.bossBox.show(figure);
    if (speech) this.chatLab.qvKey = speech;
    stopTweens(this.bossImg);
    this.bossImg.alpha = 0;
    void tween(this.bossImg, { alpha: 1 }, fadeMs);
    this.fightProBar.jumpTo(hp / hpMax);
    this.#showBlood(hp);
    void this.#speak();
  }

  #showBlood(hp: number): void {
    const { isKing, hpMax } = this.#foe;
    this.fightBloodLeft.text = caption('血量值', isKing ? `${(100 * Math.min(hp / hpMax, 1)).toFixed(2)}%` : Math.round(hp));
  }

  async #speak(): Promise<void> {
    this.#hush();
    this.speakBox.set({ visible: true, scale: 0 });
    await tween(this.speakBox, { scale: 1 }, fadeMs);
    await pause(this.speakBox, speechMs);
    this.#hush();
  }
  #hush(): void {
    stopTweens(this.speakBox);
    this.speakBox.visible = false;
  }

  /** Chooses a hero who can beat the wave; by default the weakest such hero, to save the stronger ones for later waves. */
  #chooseGuest(): void {
    const hp = this.#foe.isKing ? 0 : this.#foe.hp;
    const hero = retrieveProxy(GuestProxy).getGuestCanWinByForce(GuestCanFightType.Dungeon, hp, this.#copy.mGuestIsDescending);
    if (!hero) showFighter(this.guestImg, this.guestAttackLab, undefined);
    sendNotification(CopyCommand.SELECT_GUEST, hero?.id ?? noGuest);
  }

  updateGuestItem(): void {
    const id = this.#copy.selectedGuestId;
    showFighter(this.guestImg, this.guestAttackLab, { id, attack: retrieveProxy(GuestProxy).getGuestByID(id)?.attack ?? 0 });
  }

  // The blow

  async #fightReq(): Promise<void> {
    const copy = this.#copy;
    if (!copy.data?.currentDungeon || copy.data.warlord?.result || !copy.checkIsSameCopy()) return this.#sayOver();
    if (copy.selectedGuestId === noGuest) return toast(nobodyToFight, this);
    this.#phase = 'asked';
    this.beginBtn.visible = false;
    const status = await ask(this.contentBox, CopyCommand.COPY_START_REQ);
    if (succeeded(status)) return this.result ? this.#tell(this.result) : this.updateFightView();
    this.#phase = 'ready';
    this.beginBtn.visible = true;
    if (status.code === Code.END) return this.#sayOver();
    toast('战斗失败', this);
    this.updateData();
  }

  #tell(data: FightMongolianArmyResult | FightWarlordResult): void {
    if ('damage' in data) {
      const damage = data.damage ?? 0;
      return void this.#strike({ type: CopyResultType.Warlord, title: this.#damageTitle(damage), data }, damage);
    }
    // Another player has beaten the wave at the same moment, so the blow has hit the next one.
    const { wave = this.#foe.wave } = foeOf(this.#copy.data);
    if (!data.win && wave !== this.#foe.wave) this.#showFoe();
    // The result doesn't contain the damage, and the wave may also have lost hit points to other players. So the hero's attack counts.
    const attack = retrieveProxy(GuestProxy).getGuestByID(this.#copy.selectedGuestId)?.attack ?? 0;
    const damage = data.win ? Math.min(attack, this.#foe.hp) : attack;
    const title = data.win ? qvConcatText('击败【_any_】', this.titleLab.text) : this.#damageTitle(damage);
    void this.#strike({ type: CopyResultType.Mongo, title, data }, damage);
  }

  #damageTitle(damage: number): string {
    return qvConcatText('对【_any_】造成了_any_点伤害', { data_1: this.titleLab.text, data_2: damage });
  }

  async #strike(outcome: CopyOutcome, damage: number): Promise<void> {
    this.#phase = 'struck';
    this.beginBtn.visible = this.guestInfoBox.visible = false;
    await this.#blow.play(this.bossBox.landing, damage, () => {
      const { hp, wave } = foeOf(this.#copy.data);
      const left = wave === this.#foe.wave ? hp : 0;
      flourish(this.bossBox, this.#copy.selectedGuestId);
      this.fightProBar.qvValue = left / this.#foe.hpMax;
      this.#showBlood(left);
    });
    if (outcome.type === CopyResultType.Mongo && outcome.data.win) await this.bossBox.vanish(fadeMs);
    if (!this.parent) return this.#missResult();
    sendNotification(SceneCommand.SHOW_COPY_RESULT, { ...outcome, command: CopyUIMediator.UPDATE_FIGHT_VIEW });
  }
  /** The player has left the page during the blow. The result isn't shown on other pages, and he finds the gate when he comes back. */
  #missResult(): void {
    this.#phase = 'ready';
    this.#toReadyView();
  }
}
