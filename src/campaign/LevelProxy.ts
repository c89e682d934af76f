import { Action, type Stage } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { getRes, loadRes, loadReses } from '../app/resources.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { tables } from '../app/tables.ts';
import { busyUntil } from '../app/waiting.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { WelfareProxy } from '../items/WelfareProxy.ts';
import { fetchInTurn, persistently } from '../kit/index.ts';
import { retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { request } from '../net/requests.ts';
import { ServerProxy } from '../net/ServerProxy.ts';
import { StatCommand } from '../net/StatCommand.ts';
import { type ChapterAsides, type ChapterTexts, remember, told } from './chapterStory.ts';
import { LevelCommand } from './LevelCommand.ts';
import { sceneryOf } from './scenery.ts';

/** The number under which a boss's dialogue is remembered. The dialogues before it have the numbers of their sections. */
const bossAside = 6;

/** Chapters whose completion is an event of its own in the statistics. */
const milestones: readonly number[] = [2, 5, 10, 25, 50];

const textsOf = (chapter: number): string[] => [`chapter_${chapter}_json`, `chapter_aside_${chapter}_json`];

/** Holds the player's progress in the campaign, and loads the texts of his chapter. */
export class LevelProxy extends RecordProxy<Stage> {
  /** Whether a fight is playing. The server has already decided it, but the map must not show the outcome before its end. */
  isFight = false;
  /** Whether the chapter's texts have loaded, or have failed so that the game goes on without them for now. */
  isConfigComplete = false;

  #coming = Promise.resolve();
  #isMovingOn = false;

  override initData(stage: Stage): void {
    this.isFight = false;
    super.initData(stage);
    const chapter = this.currChapterID;
    // The player begins in his mansion, so the chapter's picture can load later. That of the first chapter belongs to the group "map".
    this.#coming = this.#loadChapter(textsOf(chapter));
    if (chapter > 1) fetchInTurn(() => loadRes(sceneryOf(chapter).map)).catch(() => {});
  }

  override updateData(pushed: Stage): void {
    const before = this.currChapterID;
    // A push without a boss means that there is none. The merge would keep the old one.
    if (this.data && !pushed.boss) this.data.boss = null;
    super.updateData(pushed);
    if (before === this.currChapterID) return sendNotification(LevelCommand.UPDATE_CONFIG);
    if (before) reportChapter(before);
    this.#coming = this.#loadChapter();
  }

  protected override checkData(): void {
    sendNotification(LevelCommand.LEVEL_DATA_CHANGE);
  }

  override onRemove(): void {
    this.data = undefined;
  }

  get currChapterID(): number {
    return this.data?.chapterID ?? 0;
  }
  /** The number of the dialogue before the player's next fight. */
  get currAsideID(): number {
    return this.data?.boss ? bossAside : (this.data?.sectionID ?? 0);
  }

  // The chapter's texts

  getLevelConfig(): ChapterTexts | undefined {
    const id = this.currChapterID;
    return (getRes(`chapter_${id}_json`) as Readonly<Record<number, ChapterTexts>> | undefined)?.[id];
  }
  getLevelAsideConfig(): ChapterAsides | undefined {
    const id = this.currChapterID;
    return (getRes(`chapter_aside_${id}_json`) as Readonly<Record<number, ChapterAsides>> | undefined)?.[id];
  }

  async #loadChapter(keys?: readonly string[]): Promise<void> {
    const chapter = this.currChapterID;
    const load = (): Promise<void> => loadReses(keys ?? [sceneryOf(chapter).map, ...textsOf(chapter)]);
    this.isConfigComplete = false;
    await load().catch((cause: unknown) => {
      console.error(` load config error chapter id = ${chapter}`, cause);
      void persistently(`chapter ${chapter}`, load).then(() => this.#tell(chapter));
    });
    this.#tell(chapter);
  }

  #tell(chapter: number): void {
    // Meanwhile the player may have reached another chapter, or another player may have logged in.
    if (chapter !== this.currChapterID) return;
    this.isConfigComplete = true;
    sendNotification(LevelCommand.UPDATE_CONFIG);
  }

  /** Leads from a beaten boss to the next chapter, as soon as its texts have come. */
  async checkAndShowNextLevel(): Promise<void> {
    if (this.#isMovingOn) return;
    this.#isMovingOn = true;
    if (!this.isConfigComplete) {
      busyUntil(this.#coming);
      await this.#coming;
    }
    this.#isMovingOn = false;
    if (!this.data) return;
    sendNotification(SceneCommand.CLOSE_FIGHT_BOSS);
    sendNotification(LevelCommand.LEVEL_SHOW_STORY_SUMMARY);
    sendNotification(SceneCommand.SHOW_LEVEL);
  }

  // Texts that are told only once

  checkShowSummary(): boolean {
    return told()?.currSummary !== this.currChapterID;
  }
  saveSummary(): void {
    remember({ currSummary: this.currChapterID });
  }
  checkShowAside(): boolean {
    return told()?.currAside !== this.currAsideID;
  }
  saveAside(): void {
    remember({ currAside: this.currAsideID });
  }
  checkShowExtra(): boolean {
    const before = told();
    return !before || (before.extra !== this.currAsideID && this.currAsideID === 1);
  }
  saveExtra(): void {
    remember({ extra: this.currAsideID });
  }

  /** Whether the player may skip a battle's animation. From some VIP level and some rank on he may. */
  shouldShowJump(): boolean {
    if (retrieveProxy(ServerProxy).isProAccount()) return true;
    const levels = Object.entries(tables.vipConfig).map(
      ([vip, grants]) => [Number(vip), grants.jump_level_career_level] as const,
    );
    const [vip, rank] = levels.find(([, from]) => from > 0) ?? [3, 7];
    return retrieveProxy(HomeProxy).level >= rank && retrieveProxy(WelfareProxy).vipLevel >= vip;
  }
}

function reportChapter(chapter: number): void {
  const extra = { key: '完成关卡', value: String(chapter) };
  const desc = `${chapter}.${tables.chaptersConfig[chapter]?.title}`;
  sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.EVENT_NAME_ACHIEVED_LEVEL, data: { desc, extra } });
  if (!milestones.includes(chapter)) return;
  sendNotification(StatCommand.STAT_EVENT, { event: StatCommand.CUSTOMSIZE_EVENT, data: { extra } });
}

export function registerLevelCommand(): void {
  const on = routesTo(LevelProxy);
  on(LevelCommand.LEVEL_DATA_INIT, (proxy, data) => proxy.initData(data));
  on(LevelCommand.LEVEL_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(LevelCommand.LEVEL_FIGHT_REQ, () => request({ id: Action.START_STAGE_FIGHT }));
  on(LevelCommand.LEVEL_BOSS_FIGHT_REQ, (_, heroID) => request({ id: Action.START_STAGE_BOSS_FITHT, heroID }));
  on(LevelCommand.LEVEL_CHECK_AND_SHOW_NEXT, (proxy) => void proxy.checkAndShowNextLevel());
  on(GameCommand.GAME_RELOGINING, (proxy) => {
    // A fight that is playing goes on to its end.
    if (proxy.isFight) return;
    sendNotification(SceneCommand.CLOSE_FIGHT_DIALOG);
    sendNotification(SceneCommand.CLOSE_FIGHT_GUEST_SELECT_DIALOG);
    sendNotification(SceneCommand.CLOSE_FIGHT_BOSS);
  });
}
