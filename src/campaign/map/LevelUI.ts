import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { GuideProxy } from '../../home/guide/GuideProxy.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { loadImage } from '../../kit/index.ts';
import { lightOf } from '../../layouts/campaign/AirUI.ts';
import { LevelPageUI } from '../../layouts/campaign/map/LevelPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { NavigationBarUI } from '../../ui/common/NavigationBarUI.ts';
import { ownAmount } from '../../ui/common/own.ts';
import { playAside } from '../chapterStory.ts';
import { foeOf } from '../fight/foe.ts';
import { LevelProxy } from '../LevelProxy.ts';
import { sceneryOf } from '../scenery.ts';
import { prepareStamps } from '../../ui/common/battle/stamps.ts';
import { showSoldierTip } from '../../ui/common/battle/soldierTip.ts';
import { LevelItem } from './LevelItem.ts';
import { LevelUIMediator } from './LevelUIMediator.ts';

/** A chapter's picture, and how far up it the fortress at the road's end reaches. */
const map = { width: 1080, height: 1150, seen: 1140 };
/** Where the five sections and the boss lie on the map: from its left and its lower edge. */
const places = [
  [82, 67],
  [400, 228],
  [737, 256],
  [648, 522],
  [226, 587],
  [449, 767],
] as const;

/** The chapter that the player is in, with its fights on the map. */
export class LevelUI extends LevelPageUI implements PageHooks {
  readonly haveMask = true;
  readonly #bar = this.infoG.add(new NavigationBarUI('LevelUI', true), { left: 0, right: 0, centerY: 20 });
  /** What the markers show; none before the first ones. */
  #before: { readonly chapter: number; readonly section: number } | undefined;
  #isStamping = false;

  constructor() {
    super();
    new LevelUIMediator(this);
    this.#bar.infoBg.visible = false;
    this.contentBox.onResize(() => this.#fit());
  }

  get #level(): LevelProxy {
    return retrieveProxy(LevelProxy);
  }
  get #markers(): readonly LevelItem[] {
    return this.contentG.children as readonly LevelItem[];
  }

  onShow(): void {
    this.#bar.onShow();
    void this.updateConfig();
  }
  onAppear(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.GuanQia);
  }
  onDismiss(): void {
    this.#bar.onDismiss();
  }

  /** Shows how far the player has come; a place that he has just won is stamped first. */
  async updateConfig(): Promise<void> {
    const { data, isConfigComplete, isFight } = this.#level;
    if (!data || !isConfigComplete || isFight || this.#isStamping) return;
    this.airUI.visible = true;
    if (this.#before && (this.#before.chapter !== data.chapterID || this.#before.section !== data.sectionID)) {
      this.#isStamping = true;
      await this.#markers.at(-1)?.stamp();
      this.#isStamping = false;
    }
    this.#updateView();
  }

  #updateView(): void {
    const { data, currChapterID: chapter } = this.#level;
    const section = data?.sectionID ?? 1;
    const texts = this.#level.getLevelConfig();
    this.infoTopLab.text = texts ? `${chapter}.${texts.title}` : '';
    this.infoBottmLab.text = texts?.content ?? '';
    this.#before = { chapter, section };
    for (const marker of this.#markers) marker.dispose();
    const { air } = sceneryOf(chapter);
    this.lightBox.color = lightOf(air);
    this.airUI.show(air);
    const boss = data?.boss?.id;
    for (let i = 1; i <= section; i++) this.contentG.add(new LevelItem(i < section || !!boss));
    if (boss) this.contentG.add(new LevelItem(false, boss));
    this.#markers.at(-1)?.onTap(() => this.#enter());
    this.#fit();
    // They have come by the time that the fight opens.
    void loadImage(sceneryOf(chapter)[boss ? 'arena' : 'field']);
    if (!boss) prepareStamps(foeOf(data?.enemy?.id).res);
    if (retrieveProxy(GuideProxy).step === GuideCommand.CLICK_LEVEL_SECTION) this.guideSection();
  }

  /** The markers lie on the painted road. A short screen loses the picture's far end; a shorter one sees it flatter. */
  #fit(): void {
    const { width, height } = this.contentBox;
    const scaleX = Math.max(width / map.width, height / map.height);
    const scaleY = Math.min(scaleX, height / map.seen);
    if (this.#before) this.bgImg.skin = sceneryOf(this.#before.chapter).map;
    this.bgImg.set({ width: map.width * scaleX, height: map.height * scaleY });
    const left = (width - this.bgImg.width) / 2;
    this.#markers.forEach((marker, i) => {
      const [x, bottom] = places[i]!;
      const half = marker.width / 2;
      marker.set({ x: left + (x + half) * scaleX - half, bottom: (bottom + half) * scaleY - half });
    });
  }

  /** Before its first fight, a place is told of. */
  #enter(): void {
    sendNotification(GuideCommand.CLOSE_GUIDE);
    if (ownAmount('soldier') < 1) {
      return showSoldierTip(() => sendNotification(SceneCommand.CLOSE_LEVEL), '兵力不足');
    }
    const boss = this.#level.data?.boss;
    const asides = this.#level.getLevelAsideConfig();
    const lines = boss ? asides?.boss : asides?.sections[this.#level.currAsideID];
    const fight = boss ? SceneCommand.SHOW_FIGHT_BOSS : SceneCommand.SHOW_FIGHT_DIALOG;
    if (!lines || !this.#level.checkShowAside()) return sendNotification(fight);
    this.#level.saveAside();
    playAside(lines, fight);
  }

  showTexts(visible: boolean): void {
    this.infoTopLab.visible = this.infoBottmLab.visible = visible;
  }

  showSummary(): void {
    const texts = this.#level.getLevelConfig();
    if (!texts || !this.#level.checkShowSummary()) return;
    this.#level.saveSummary();
    const chapter = this.#level.currChapterID;
    const title = `${chapter}.${texts.title}`;
    // The map itself still shows how the last chapter has ended.
    sendNotification(SceneCommand.SHOW_STORY_SUMMARY, { title, text: texts.content, imgSkin: sceneryOf(chapter).map });
  }

  /** The tutorial leads to the section that can be entered, as soon and as often as it is laid out. */
  guideSection(): void {
    const marker = this.#markers.at(-1);
    if (!marker) return;
    const shadow = { around: marker, margin: 20 };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }
}
