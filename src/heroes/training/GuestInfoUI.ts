import type { HeroUpgradeResult } from '../../../content/proto/answers.ts';
import { type Book, Code, type Hero, type HeroHalo, type HeroSkill } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { readResults, succeeded, toast, toastFailure } from '../../app/answers.ts';
import { attributeNames, GameSize } from '../../app/constants.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText, qvPieces, verticalText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { GuideProxy } from '../../home/guide/GuideProxy.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { pause, stopTweens, tween } from '../../kit/index.ts';
import { GuestInfoPageUI } from '../../layouts/heroes/training/GuestInfoPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask, askFast } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownAmount, ownCount } from '../../ui/common/own.ts';
import { aptitudes } from '../aptitudes.ts';
import { GuestCommand } from '../GuestCommand.ts';
import { GuestProxy } from '../GuestProxy.ts';
import { tellPromotion } from '../tellPromotion.ts';
import { GuestInfoUIMediator } from './GuestInfoUIMediator.ts';
import { LevelUpEffect } from './LevelUpEffect.ts';
import { isAffordable, isForSale, showBook, showHalo, showSkill } from './rows.ts';

const [figureHeight, topBoxHeight] = [640, 736];
/** On a screen that is taller than the design, the hero's picture gets this much of the additional height. */
const extraHeight = (): number => Math.min(220, Math.max(0, GameSize.height - GameSize.height_design));
const coinWidth = 230;
const leap = 3;
const celebrationMs = 1200;
/** The tutorial's explanations of the attributes. */
const uses = [
  ['武力', '影响门客士兵战斗力'],
  ['智力', '影响经营商道所获得的银两数'],
  ['政治', '影响经营农产所获得的粮食数'],
  ['魅力', '影响招募士兵所获得的士兵数'],
] as const;

/** Trains the selected hero: by silver, books, skills and halos. */
export class GuestInfoUI extends GuestInfoPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(GuestProxy);
  readonly #effect = new LevelUpEffect(this);
  readonly #books = this.bookList.of<Book>({
    build: (cell, row) => cell.btn.onTap(() => this.#study(row())),
    render: (cell, row) => {
      showBook(cell, row);
      cell.tipImg.visible = this.#proxy.canStudy(this.#hero!, row);
    },
  });
  readonly #skills = this.skillList.of<HeroSkill>({
    build: (cell, row) => cell.btn.onTap(() => void this.#practise(row())),
    render: (cell, row) => showSkill(cell, row),
  });
  readonly #halos = this.auraList.of<HeroHalo>({
    build: (cell, row) => cell.btn.onTap(() => void this.#raiseHalo(row())),
    render: (cell, row) => showHalo(cell, row, this.#hero!),
  });
  /** Whether the player has tried to raise the hero's level since the page opened. */
  #isRising = false;
  /** The id of the hero whose picture shows. */
  #shownHero = 0;

  constructor() {
    super();
    new GuestInfoUIMediator(this);
    this.tab.selectHandler = () => this.#showTab();
    this.infoBtn.onTap(() => sendNotification(SceneCommand.SHOW_GUEST_INFO_DIALOG));
    this.upgradeBtn.onTap(() => void this.#upgrade());
    this.onResize(() => this.#arrange());
  }

  get #hero(): Hero | undefined {
    return this.#proxy.infoData;
  }

  // Hooks

  onUpdate(): void {
    this.update();
  }

  onShow(): void {
    this.tab.selectedIndex = 0;
    for (const list of [this.bookList, this.skillList, this.auraList]) list.scroll = 0;
    this.pb.jumpTo(this.#progress);
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Guest(this.#shownHero));
    tellPromotion();
  }

  onRenew(): void {
    this.update();
    if (!this.pb.isPlay) this.pb.jumpTo(this.#progress);
    tellPromotion();
  }

  onDismiss(): void {
    this.#isRising = false;
    this.#effect.clear();
    this.#flicker(false);
    sendNotification(GameCommand.STOP_EFFECT_MUSIC, PlayMp3Type.Guest(this.#shownHero));
    sendNotification(SceneCommand.CLOSE_MIRACLE_TOAST);
    this.#shownHero = 0;
  }

  // What it shows

  update(): void {
    const hero = this.#hero;
    if (!hero) return;
    this.updateCoin();
    this.#showFigure(hero);
    this.#showAttributes(hero);
    this.#showButton(hero);
    const { skills, books, halos } = hero;
    this.#books.array = books;
    this.#skills.array = skills;
    this.#halos.array = halos;
    this.bookTab.tipImg.visible = this.#proxy.checkAptitudeTip(hero);
    this.skillTab.tipImg.visible = this.#proxy.checkSkillTip(hero);
    this.auraTab.visible = halos.length > 0;
    this.auraTab.tipImg.visible = halos.some((halo) => isForSale(halo) && isAffordable(halo));
    this.#showTips();
  }

  updateCoin(): void {
    fitText(this.coinLab, ownAmount('coin'), coinWidth);
  }

  #showFigure({ id, status }: Hero): void {
    this.nameLab.text = verticalText(tables.guestConfig[id ?? 0]?.name ?? '');
    this.statusImg.visible = !!status;
    if (status) this.statusImg.skin = `bg_guest_item_status${status}_png`;
    if (id === this.#shownHero) return;
    this.#shownHero = id ?? 0;
    setImgSkin(this.iconImg, { height: figureHeight }, `gd_full_${id}_png`);
    stopTweens(this.iconImg);
    this.iconImg.alpha = 0;
    void tween(this.iconImg, { alpha: 1 }, 100);
  }

  #showAttributes({ level, advantages, totalAttr, attrs, upgradeNeedCoin }: Hero): void {
    this.levelLab.text = caption('等级', level ?? 0);
    const best = advantages.map((each) => qvConcatText(attributeNames[each] ?? ''));
    this.advantageLab.text = caption('特长', best.join(qvConcatText('、')));
    this.totalLab.text = caption('属性', totalAttr ?? 0);
    this.attrLabs.forEach(({ iconImg, lab }, i) => {
      const { id, value } = attrs[i] ?? {};
      iconImg.skin = aptitudes[id ?? '']?.icon ?? '';
      lab.text = id ? caption(attributeNames[id] ?? '', value ?? 0) : '';
    });
    this.pbLab.text = caption('升级所需', upgradeNeedCoin ? `${upgradeNeedCoin}${qvConcatText('银两')}` : 'MAX');
    if (!upgradeNeedCoin) this.pb.jumpTo(0);
  }

  #showButton(hero: Hero): void {
    const next = this.#proxy.rankOf(hero, 1);
    const isCapped = this.#isCapped(hero);
    this.maxLab.visible = isCapped && !next;
    this.upgradeBtn.visible = !this.maxLab.visible;
    this.upgradeBtn.skin = isCapped ? 'btn_red_png' : 'btn_yellow_png';
    this.upgradeLab.qvKey = isCapped ? '提拔' : '升级';
    this.upgradeTipImg.visible = isCapped && !!next?.promoteItems.every((item) => ownCount(item) > 0);
  }
  /** Whether the hero has the highest level of his rank. */
  #isCapped(hero: Hero): boolean {
    return (hero.level ?? 0) >= (this.#proxy.rankOf(hero)?.heroMaxLevel ?? Infinity);
  }

  /** The part of the next level's price that is already paid, from 0 to 1. */
  get #progress(): number {
    const { upgradeUsedCoin, upgradeNeedCoin } = this.#hero ?? {};
    return upgradeNeedCoin ? (upgradeUsedCoin ?? 0) / upgradeNeedCoin : 0;
  }

  #showTab(): void {
    this.viewStack.selectedIndex = this.tab.selectedIndex;
    this.#flicker(this.viewStack.selectedIndex === 1);
    this.#showTips();
  }
  #flicker(on: boolean): void {
    for (const { lightPart, firePart } of this.skillList.cells) {
      for (const part of [lightPart, firePart]) {
        if (on && part.visible) part.play();
        else part.stop();
      }
    }
  }

  #showTips(): void {
    const { totalTalent, skillExp } = this.#hero ?? {};
    const tips = [caption('综合资质', totalTalent ?? 0), caption('技能经验', skillExp ?? 0)];
    this.tipsLab.text = tips[this.tab.selectedIndex] ?? '';
    this.#arrange();
  }

  /** Places the parts of the page. On a short screen they are closer together, and the tip is beside the tabs instead of below them. */
  #arrange(): void {
    const { isShort } = GameSize;
    const [coinTop, top, gap] = isShort ? [186, 238, 4] : [205, 266, 14];
    this.topBox.height = topBoxHeight + extraHeight();
    this.iconImg.scale = 1 + extraHeight() / figureHeight;
    const tabTop = top + this.topBox.height + gap;
    const listTop = tabTop + this.tab.height - 2;
    const hasBar = !isShort && !!this.tipsLab.text;
    this.coinBox.top = coinTop;
    this.topBox.top = top;
    this.tab.top = tabTop;
    this.bottomBox.top = listTop;
    this.tipsBg.set({ top: listTop + 10, visible: hasBar });
    this.tipsLab.set(isShort ? { centerX: 350, top: tabTop + 24 } : { centerX: 0, top: listTop + 17 });
    this.viewStack.top = hasBar ? 78 : 16;
  }

  // What the player does

  async #upgrade(): Promise<void> {
    const hero = this.#hero!;
    sendNotification(GuideCommand.SET_SHOULD_MAIN_TASK_GUIDE_STEWARD, false);
    if (this.#isCapped(hero) || ownAmount('coin') <= 0) {
      sendNotification(GuideCommand.CLOSE_GUIDE);
      return this.#isCapped(hero) ? sendNotification(SceneCommand.SHOW_GUEST_PROMOTE_DIALOG) : this.#askForSilver();
    }
    const before = this.#attributes;
    const status = await askFast(this.upgradeBtn, GuestCommand.GUEST_UPGRADE_REQ, hero.id!);
    // The tutorial's step ends only after the answer, because the hero's new level decides whether the step is repeated.
    this.#isRising = true;
    sendNotification(GuideCommand.CLOSE_GUIDE);
    if (!succeeded(status)) return toast('升级失败', this);
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.HeroLevelUp);
    if (readResults<HeroUpgradeResult>(status).some(({ Miracle }) => Miracle !== undefined)) {
      const desc = `${qvConcatText('门客等级连升')}${tables.miracleConfig[leap]?.param}${qvConcatText('级')}`;
      sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: leap, desc });
    }
    this.pb.qvValue = this.#progress;
    if (this.#attributes !== before) void this.#effect.play();
  }
  get #attributes(): string {
    return JSON.stringify(this.#hero?.attrs.map(({ id, value }) => [id, value]));
  }

  #askForSilver(): void {
    const shortage = qvConcatText('银两不足');
    const fun = (): void => {
      sendNotification(SceneCommand.CLOSE_GUEST_INFO);
      sendNotification(SceneCommand.CLOSE_GUEST);
    };
    sendNotification(SceneCommand.SHOW_GAME_TIP, {
      tip: shortage,
      tip1: shortage,
      text: qvConcatText('经营商产可以获得大量银两哦'),
      fun,
    });
  }

  #study({ id }: Book): void {
    sendNotification(GuestCommand.SELECTED_BOOK, id!);
    sendNotification(SceneCommand.SHOW_GUEST_UPDATE_DIALOG);
  }

  async #practise({ id: skillID, upgradeExp }: HeroSkill): Promise<void> {
    const { id: heroID, skillExp } = this.#hero!;
    if ((skillExp ?? 0) < (upgradeExp ?? 0)) return toast('技能经验值不足', this);
    const status = await askFast(this.skillList, GuestCommand.GUEST_UPGRADE_SKILL_REQ, { heroID, skillID });
    if (succeeded(status)) toast('升级成功', this);
    else toastFailure('升级技能失败', status, this, { [Code.EXP_NO_ENOUGH]: '技能经验不足' });
  }

  async #raiseHalo(halo: HeroHalo): Promise<void> {
    if (!isAffordable(halo)) return toast('道具不足', this);
    const lesson = { heroID: this.#hero!.id, haloID: halo.id };
    const status = await ask(this.auraList, GuestCommand.GUEST_UPGRADE_HERO_HALO_REQ, lesson);
    if (succeeded(status)) sendNotification(SceneCommand.SHOW_HERO_ACTIVITY_AURA, undefined);
    else toastFailure('升级光环失败', status, this);
  }

  onCloseTap(): void {
    sendNotification(SceneCommand.CLOSE_GUEST_INFO);
    sendNotification(GuideCommand.CLOSE_GUIDE);
  }

  // The tutorial's steps on this page

  guideRule(): void {
    const content = { hero: 1000, showImg: true, desc: qvPieces('qv_guide_1') } as const;
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { shadow: { around: this.infoBox }, content });
  }

  /** Waits until a new level has been celebrated, because the tutorial's mask would hide the effect. */
  #celebrate(): Promise<void> {
    const celebration = pause(this, this.#isRising ? celebrationMs : 0);
    lockUntil(this, celebration);
    return celebration;
  }

  async guideUpgrade(): Promise<void> {
    await this.#celebrate();
    const bottomText = uses.map(([attribute, use]) => caption(attribute, qvConcatText(use))).join('\n');
    const texts = retrieveProxy(GuideProxy).getMaintaskGuideSteward() ? {} : { bottomText, textParam: this.#besideAttributes };
    const shadow = { around: this.upgradeBtn, margin: 10, ...texts };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }

  /** Places the tutorial's text so that each line is at the height of the attribute that it explains. */
  get #besideAttributes() {
    const [first, second] = this.attrLabs.map(({ lab }) => lab.stageArea);
    return { centerX: -240, y: first!.y, leading: second!.y - first!.y - first!.height };
  }

  async guideClose(): Promise<void> {
    await this.#celebrate();
    const shadow = { around: this.closeBtn };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }
}
