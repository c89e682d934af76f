import { type Child, Guide } from '../../../content/proto/messages.ts';
import { GirlIDConstant } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import type { StoryRequest } from '../../app/story.ts';
import { LevelProxy } from '../../campaign/LevelProxy.ts';
import { YamunProxy } from '../../contests/YamunProxy.ts';
import { GuestProxy } from '../../heroes/GuestProxy.ts';
import { type Notice, retrieveProxy } from '../../mvc/index.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { HomeProxy } from '../HomeProxy.ts';
import { MapUnlockType } from '../unlock.ts';
import type { GuideProxy } from './GuideProxy.ts';

/** Something the player is to do or to read. */
export interface Step {
  /**
   * Announces it to the screen that shows it. That sends `CLOSE_GUIDE` as soon as the player has done what it wants: until then nothing
   * but its control takes a tap.
   */
  readonly step: Notice;
  /**
   * It begins here, whenever the player comes to this view or is free again on it; the home screen is two places. The first step of a
   * place that is due begins, the others wait. Without a place it only comes `next` to another.
   */
  readonly at?: string;
  /** Once the lesson is learnt none of its steps comes again. */
  readonly lesson?: Guide.Type;
  readonly isDue?: (guide: GuideProxy) => boolean;
  /** Told before it. */
  readonly story?: StoryRequest['option'];
  /** With its end the lesson is learnt: whoever is cut off sooner is led there again. */
  readonly isLast?: true;
  /** Whoever comes to this view has learnt the lesson, led or not. */
  readonly goal?: string;
  /** Pages that open and close when it is done. */
  readonly pages?: readonly (Notice | Notice<Child | undefined>)[];
  /** When it is done: whether it comes once more. */
  readonly again?: () => boolean;
  /** Comes as soon as this one is done. */
  readonly next?: Notice;
  /** What is counted of players who have come so far: a name and its number. */
  readonly counted?: readonly [string, string];
}

const home = (): HomeProxy => retrieveProxy(HomeProxy);
const hasDebater = (): boolean => home().checkUnlock(MapUnlockType.Yamun).unlock && !!retrieveProxy(YamunProxy).data?.hero;
const hasOnlyFirstWife = (): boolean => {
  const wives = home().data?.girlData?.girls ?? [];
  return wives.length === 1 && wives[0]!.id === GirlIDConstant.se;
};
/** Where a proposal is under way, the button that the matchmaker points at would take it back. */
const hasFreeChildren = (): boolean => {
  const { single = [] } = home().data?.matchmaker ?? {};
  return single.length > 0 && single.every(({ proposeInfo }) => !proposeInfo);
};

/** With less than this his first hero loses the first fights, while the silver for more lies idle. */
const firstLevels = 5;
function isHeroWeak(): boolean {
  const { level, upgradeNeedCoin } = retrieveProxy(GuestProxy).data?.heroes[0] ?? {};
  return (level ?? firstLevels) < firstLevels && (upgradeNeedCoin ?? 0) < (home().data?.resource?.coin ?? 0);
}

const { HANDLE_ASSET, UPGRADE_HERO, STAGE, GIRL, CHILDREN, YAMEN, JAIL, VISIT, MATCHMAKER } = Guide.Type;
const step = GuideCommand;

/** The record knows it after the first victory, and whoever has lost is led on as well. */
function hasFought(guide: GuideProxy): boolean {
  const { chapterID, sectionID, fightID, boss } = retrieveProxy(LevelProxy).data ?? {};
  return guide.hasDone(step.CLICK_LEVEL_FIGHT) || !!boss || [chapterID, sectionID, fightID].some((place) => (place ?? 0) > 1);
}
const isToFight = (guide: GuideProxy): boolean => !hasFought(guide) && !!home().data?.resource?.soldier;
/** Whoever has been promoted has found his tasks by himself. */
const isToMeetTask = (guide: GuideProxy): boolean => hasFought(guide) && home().level < 2;

/** Everything that the tutorial teaches, in the order in which it is usually met. */
export const steps: readonly Step[] = [
  { step: step.CLICK_STEWARD, at: 'mansion', lesson: HANDLE_ASSET },
  { step: step.HANDLE_BUSINESS, at: 'StewardUI', lesson: HANDLE_ASSET, next: step.HANDLE_AGRICULTURE },
  { step: step.HANDLE_AGRICULTURE, lesson: HANDLE_ASSET, next: step.HANDLE_MILITARY },
  { step: step.HANDLE_MILITARY, lesson: HANDLE_ASSET, isLast: true, next: step.CLICK_STEWARD_CLOSE },
  { step: step.CLICK_STEWARD_CLOSE, counted: ['handle_assets', '1'] },

  { step: step.CLICK_MENKE, at: 'mansion', lesson: UPGRADE_HERO, story: { res: 'guide_story_json', tag: 'guest' } },
  { step: step.CLICK_GUEST_STEWARD, at: 'GuestUI', lesson: UPGRADE_HERO },
  { step: step.SHOW_GUEST_RULE, at: 'GuestInfoUI', lesson: UPGRADE_HERO, next: step.UPGRADE_HERO },
  { step: step.UPGRADE_HERO, lesson: UPGRADE_HERO, isLast: true, again: isHeroWeak, next: step.CLICK_MENKE_CLOSE },
  { step: step.CLICK_MENKE_CLOSE, pages: [SceneCommand.CLOSE_GUEST], counted: ['upgrade_hero', '2'] },

  // The lesson ends with the main task: a player who leaves the game after his first fights finds the way there all the same.
  {
    step: step.CLICK_GO_OUT,
    at: 'mansion',
    lesson: STAGE,
    isDue: isToFight,
    story: { res: 'guide_story_json', tag: 'level' },
  },
  { step: step.CLICK_LEVEL, at: 'map', lesson: STAGE, isDue: isToFight },
  { step: step.CLICK_LEVEL_SECTION, at: 'LevelUI', lesson: STAGE, isDue: isToFight },
  { step: step.CLICK_LEVEL_FIGHT, at: 'FightDialog', lesson: STAGE, isDue: isToFight },
  { step: step.GO_HOME, at: 'map', lesson: STAGE, isDue: isToMeetTask, counted: ['fight_level', '3'] },
  { step: step.CLICK_MAIN_TASK, at: 'mansion', lesson: STAGE, isDue: isToMeetTask, isLast: true },

  {
    step: step.CLICK_GIRL,
    at: 'mansion',
    lesson: GIRL,
    isDue: (guide) => guide.isUnlockGuestToGuideGirl() && hasOnlyFirstWife(),
    story: { res: 'guide_story_json', tag: 'girl' },
  },
  {
    step: step.SHOW_GIRL_INTIMACY,
    at: 'WivesUI',
    lesson: GIRL,
    story: { res: 'girl_show_story_json' },
    next: step.SHOW_GIRL_GLAMOUR,
  },
  { step: step.SHOW_GIRL_GLAMOUR, lesson: GIRL, next: step.SHOW_GIRL_RULE_TIPS },
  { step: step.SHOW_GIRL_RULE_TIPS, lesson: GIRL, isLast: true },

  {
    step: step.SHOW_CHILDREN,
    at: 'mansion',
    lesson: CHILDREN,
    isDue: () => !!home().data?.nursery?.children.length,
    goal: 'ChildrenUI',
  },
  {
    step: step.SHOW_CELL,
    at: 'map',
    lesson: JAIL,
    isDue: () => home().checkUnlock(MapUnlockType.Cell).unlock,
    goal: 'CellUI',
  },
  { step: step.SHOW_SEARCH, at: 'map', lesson: VISIT, isDue: () => home().checkUnlock(MapUnlockType.Search).unlock },
  { step: step.SHOW_SEARCH_RULE, at: 'SearchUI', lesson: VISIT, isLast: true },

  { step: step.SHOW_YAMUN, at: 'map', lesson: YAMEN, isDue: hasDebater },
  { step: step.SHOW_YAMUN_SHIYE_COME, at: 'YamunUI', lesson: YAMEN, isDue: hasDebater, next: step.SHOW_YAMUN_CLICK_STEWARD },
  { step: step.SHOW_YAMUN_CLICK_STEWARD, lesson: YAMEN },
  { step: step.SHOW_YAMUN_APPROVE, at: 'YamunManageUI', lesson: YAMEN },
  {
    step: step.SHOW_YAMUN_FIGHT_INFO,
    at: 'YamunFightStartUI',
    lesson: YAMEN,
    pages: [SceneCommand.CLOSE_YAMUN_FIGHT_START],
    next: step.SHOW_YAMUN_SHIYE_OUT,
  },
  { step: step.SHOW_YAMUN_SHIYE_OUT, lesson: YAMEN, isLast: true },

  { step: step.SHOW_MEIPO, at: 'mansion', lesson: MATCHMAKER, isDue: hasFreeChildren },
  { step: step.SHOW_MEIPO_CLICK_UNION, at: 'MarriageUI', lesson: MATCHMAKER, isDue: hasFreeChildren },
  // She explains her two ways one after the other.
  {
    step: step.SHOW_MEIPO_ZHAOQIN,
    at: 'MarriageProposeConfirmDialog',
    lesson: MATCHMAKER,
    isDue: (guide) => !guide.hasDone(step.SHOW_MEIPO_ZHAOQIN_INFO),
  },
  {
    step: step.SHOW_MEIPO_ZHAOQIN_INFO,
    at: 'MarriageProposeRecDialog',
    lesson: MATCHMAKER,
    pages: [SceneCommand.CLOSE_MARRIAGE_PROPOSE_REC, SceneCommand.SHOW_MARRIAGE_PROPOSE_CONFIRM_DIALOG],
  },
  { step: step.SHOW_MEIPO_TIQIN, at: 'MarriageProposeConfirmDialog', lesson: MATCHMAKER },
  {
    step: step.SHOW_MEIPO_TIQIN_INFO1,
    at: 'MarriageProposeReqDialog',
    lesson: MATCHMAKER,
    next: step.SHOW_MEIPO_TIQIN_INFO2,
  },
  { step: step.SHOW_MEIPO_TIQIN_INFO2, lesson: MATCHMAKER, next: step.SHOW_MEIPO_TIQIN_INFO3 },
  {
    step: step.SHOW_MEIPO_TIQIN_INFO3,
    lesson: MATCHMAKER,
    pages: [SceneCommand.CLOSE_MARRIAGE_PROPOSE_REQ, SceneCommand.SHOW_MARRIAGE_SUCCESS],
  },
  { step: step.SHOW_MEIPO_UNION_ATTR, at: 'MarriageSuccessUI', lesson: MATCHMAKER, isLast: true },

  // The main task sends the player to raise a hero.
  { step: step.SHOW_MAINTASK_STEWARD, at: 'GuestUI', isDue: (guide) => guide.getMaintaskGuideSteward() },
  { step: step.SHOW_MAINTASK_STEWARD_UPGRADE, at: 'GuestInfoUI', isDue: (guide) => guide.getMaintaskGuideSteward() },

  // Nothing leads here.
  { step: step.SHOW_RESTAURANT },
  { step: step.CHONGXIN_GIRL },
  { step: step.SHOW_AND_CLICK_GUEST_BOOK, lesson: UPGRADE_HERO },
  { step: step.SHOW_GUEST_BOOK_DETAIL, lesson: UPGRADE_HERO },
  { step: step.SHOW_GUEST_BOOK_DETAIL_ADD, lesson: UPGRADE_HERO },
];

export const stepOf = (notice: Notice): Step => steps.find((each) => each.step === notice)!;

/** Where a step belongs: what comes `next` to another has its place. */
export function placeOf({ at, step }: Step): string | undefined {
  const before = steps.find(({ next }) => next === step);
  return at ?? (before && placeOf(before));
}
