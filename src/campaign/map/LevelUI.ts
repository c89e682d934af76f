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

/** The size of a chapter's picture. `seen` is the part of its height, from below, that must stay visible: up to the fortress's top. */
const map = { width: 1080, height: 1150, seen: 1140 };
/** The places of the five sections and of the boss on the map: distances from its left and its lower edge. */
const places = [
  [82, 67],
  [400, 228],
  [737, 256],
  [648, 522],
  [226, 587],
  [449, 767],
] as const;

/** Shows the player's chapter, with markers for its fights on the map. */
export class LevelUI extends LevelPageUI implements PageHooks {
  readonly haveMask = true;
  readonly #bar = this.infoG.add(new NavigationBarUI('LevelUI', true), { left: 0, right: 0, centerY: 20 });
  /** The progress that the markers show. `undefined` until there are any. */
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

  /** Shows the player's progress. If he has just won a fight, its marker is stamped first. */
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
    // Loads the pictures of the next fight, so that they are there when it opens.
    void loadImage(sceneryOf(chapter)[boss ? 'arena' : 'field']);
    if (!boss) prepareStamps(foeOf(data?.enemy?.id).res);
    if (retrieveProxy(GuideProxy).step === GuideCommand.CLICK_LEVEL_SECTION) this.guideSection();
  }

  /**
   * Fits the picture into the page, and puts the markers on its painted road. On a short screen the top of the picture is cut off. Where
   * that would cut off the fortress too, the picture is flattened instead.
   */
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

  /** Opens the next fight. The first time a dialogue is played before it. */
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
    // The page still shows the last chapter, so the summary needs the new chapter's picture.
    sendNotification(SceneCommand.SHOW_STORY_SUMMARY, { title, text: texts.content, imgSkin: sceneryOf(chapter).map });
  }

  /** Lets the tutorial point at the next fight. Called again whenever the markers are redrawn during this step. */
  guideSection(): void {
    const marker = this.#markers.at(-1);
    if (!marker) return;
    const shadow = { around: marker, margin: 20 };
    sendNotification(SceneCommand.SHOW_GUIDE_PAGE, { clickThrough: true, shadow, finger: 'center' });
  }
}
