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

/** A step of the tutorial: something that the player is to do or to read. */
export interface Step {
  /**
   * Announces the step to the page that shows it. The page sends `CLOSE_GUIDE` as soon as the player has done what the step
   * wants. Until then only the step's control takes taps.
   */
  readonly step: Notice;
  /**
   * The view at which the step begins, as soon as the player comes there or is free there again. The home screen counts as two
   * places, "mansion" and "map". If several steps are due at a place, the first in the list begins. A step without a place begins
   * only as the `next` of another.
   */
  readonly at?: string;
  /** The lesson to which the step belongs. Once it is learnt, none of its steps comes again. */
  readonly lesson?: Guide.Type;
  readonly isDue?: (guide: GuideProxy) => boolean;
  /** A story that is told before the step. */
  readonly story?: StoryRequest['option'];
  /** When this step is done the lesson is learnt. A player who is interrupted earlier is led through it again. */
  readonly isLast?: true;
  /** The lesson is learnt as soon as the player comes to this view, also when he finds it by himself. */
  readonly goal?: string;
  /** Notices that open or close pages when the step is done. */
  readonly pages?: readonly (Notice | Notice<Child | undefined>)[];
  /** Asked when the step is done: whether it comes once more. */
  readonly again?: () => boolean;
  /** The step that begins as soon as this one is done. */
  readonly next?: Notice;
  /** Reported to the statistics when the step is done: a name and its number. */
  readonly counted?: readonly [string, string];
}

const home = (): HomeProxy => retrieveProxy(HomeProxy);
const hasDebater = (): boolean => home().checkUnlock(MapUnlockType.Yamun).unlock && !!retrieveProxy(YamunProxy).data?.hero;
const hasOnlyFirstWife = (): boolean => {
  const wives = home().data?.girlData?.girls ?? [];
  return wives.length === 1 && wives[0]!.id === GirlIDConstant.se;
};
/**
 * Whether there are single children, none of whom has a proposal under way. For such a child the button that this lesson points
 * at would withdraw the proposal.
 */
const hasFreeChildren = (): boolean => {
  const { single = [] } = home().data?.matchmaker ?? {};
  return single.length > 0 && single.every(({ proposeInfo }) => !proposeInfo);
};

/**
 * Below this level the first hero loses the first fights. The tutorial has the player raise him up to it while the silver lasts.
 */
const firstLevels = 5;
function isHeroWeak(): boolean {
  const { level, upgradeNeedCoin } = retrieveProxy(GuestProxy).data?.heroes[0] ?? {};
  return (level ?? firstLevels) < firstLevels && (upgradeNeedCoin ?? 0) < (home().data?.resource?.coin ?? 0);
}

const { HANDLE_ASSET, UPGRADE_HERO, STAGE, GIRL, CHILDREN, YAMEN, JAIL, VISIT, MATCHMAKER } = Guide.Type;
const step = GuideCommand;

/**
 * Whether the player has fought in the campaign. The record tells that only after his first victory, so the step itself counts
 * too: a player who has lost is led on as well.
 */
function hasFought(guide: GuideProxy): boolean {
  const { chapterID, sectionID, fightID, boss } = retrieveProxy(LevelProxy).data ?? {};
  return guide.hasDone(step.CLICK_LEVEL_FIGHT) || !!boss || [chapterID, sectionID, fightID].some((place) => (place ?? 0) > 1);
}
const isToFight = (guide: GuideProxy): boolean => !hasFought(guide) && !!home().data?.resource?.soldier;
/** A player who has been promoted has found his main tasks by himself, so the tutorial doesn't show them any more. */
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

  // This lesson ends only with the main task, so that a player who leaves the game after his first fights is still led there
  // later.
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
  // The matchmaker explains her two ways to find a match (招亲 and 提亲) one after the other.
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

  // These show how to raise a hero after the main task has sent the player to his heroes.
  { step: step.SHOW_MAINTASK_STEWARD, at: 'GuestUI', isDue: (guide) => guide.getMaintaskGuideSteward() },
  { step: step.SHOW_MAINTASK_STEWARD_UPGRADE, at: 'GuestInfoUI', isDue: (guide) => guide.getMaintaskGuideSteward() },

  // Nothing begins these steps: they have no place, and no other step leads to them.
  { step: step.SHOW_RESTAURANT },
  { step: step.CHONGXIN_GIRL },
  { step: step.SHOW_AND_CLICK_GUEST_BOOK, lesson: UPGRADE_HERO },
  { step: step.SHOW_GUEST_BOOK_DETAIL, lesson: UPGRADE_HERO },
  { step: step.SHOW_GUEST_BOOK_DETAIL_ADD, lesson: UPGRADE_HERO },
];

export const stepOf = (notice: Notice): Step => steps.find((each) => each.step === notice)!;

/** The place of a step. One without a place of its own has that of the step whose `next` it is. */
export function placeOf({ at, step }: Step): string | undefined {
  const before = steps.find(({ next }) => next === step);
  return at ?? (before && placeOf(before));
}
