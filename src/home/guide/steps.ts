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
  /** Announces it to the screen that shows it. */
  readonly step: Notice;
  /** Once the lesson is learnt none of its steps comes again. */
  readonly lesson?: Guide.Type;
  readonly isDue?: (guide: GuideProxy) => boolean;
  /** Told before it. */
  readonly story?: StoryRequest['option'];
  /** When the lesson counts as learnt: with the showing of this step, or with its end. */
  readonly learnt?: 'shown' | 'done';
  readonly onShown?: (guide: GuideProxy) => void;
  /** Pages that open and close when it is done. */
  readonly pages?: readonly (Notice | Notice<Child | undefined>)[];
  /** When it is done: whether it comes once more. */
  readonly again?: () => boolean;
  /** Comes as soon as this one is done. The other steps are asked for by their screens. */
  readonly next?: Notice;
  /** What is counted of players who have come so far: a name and its number. */
  readonly counted?: readonly [string, string];
}

const isAtHome = (inMansion: boolean): boolean => {
  const home = retrieveProxy(HomeProxy);
  return home.isHomeShow() === inMansion && !home.isHomeDisappear();
};
const canGuideMap = ({ canGuideMapFunc }: GuideProxy): boolean => canGuideMapFunc && isAtHome(false);
const hasDebater = (): boolean =>
  retrieveProxy(HomeProxy).checkUnlock(MapUnlockType.Yamun).unlock && !!retrieveProxy(YamunProxy).data?.hero;
const hasOnlyFirstWife = (): boolean => {
  const wives = retrieveProxy(HomeProxy).data?.girlData?.girls ?? [];
  return wives.length === 1 && wives[0]!.id === GirlIDConstant.se;
};
const hasGrownChildren = (): boolean => {
  const { married = [], single = [] } = retrieveProxy(HomeProxy).data?.matchmaker ?? {};
  return married.length + single.length > 0;
};

/** With less than this his first hero loses the first fights, while the silver for more lies idle. */
const firstLevels = 5;
function isHeroWeak(): boolean {
  const { level, upgradeNeedCoin } = retrieveProxy(GuestProxy).data?.heroes[0] ?? {};
  return (level ?? firstLevels) < firstLevels && (upgradeNeedCoin ?? 0) < (retrieveProxy(HomeProxy).data?.resource?.coin ?? 0);
}

const { HANDLE_ASSET, UPGRADE_HERO, STAGE, GIRL, CHILDREN, YAMEN, JAIL, VISIT, MATCHMAKER } = Guide.Type;
const step = GuideCommand;

/** Everything that the tutorial teaches, in the order in which it is usually met. */
export const steps: readonly Step[] = [
  { step: step.CLICK_STEWARD, lesson: HANDLE_ASSET },
  { step: step.HANDLE_BUSINESS, lesson: HANDLE_ASSET, next: step.HANDLE_AGRICULTURE },
  { step: step.HANDLE_AGRICULTURE, lesson: HANDLE_ASSET, next: step.HANDLE_MILITARY },
  { step: step.HANDLE_MILITARY, lesson: HANDLE_ASSET, learnt: 'shown', next: step.CLICK_STEWARD_CLOSE },
  { step: step.CLICK_STEWARD_CLOSE, counted: ['handle_assets', '1'] },

  { step: step.CLICK_MENKE, lesson: UPGRADE_HERO, story: { res: 'guide_story_json', tag: 'guest' } },
  { step: step.CLICK_GUEST_STEWARD, lesson: UPGRADE_HERO },
  { step: step.SHOW_GUEST_RULE, lesson: UPGRADE_HERO, next: step.UPGRADE_HERO },
  {
    step: step.UPGRADE_HERO,
    lesson: UPGRADE_HERO,
    learnt: 'shown',
    again: isHeroWeak,
    next: step.CLICK_MENKE_CLOSE,
  },
  {
    step: step.CLICK_MENKE_CLOSE,
    pages: [SceneCommand.CLOSE_GUEST],
    next: step.CLICK_GO_OUT,
    counted: ['upgrade_hero', '2'],
  },

  { step: step.CLICK_GO_OUT, lesson: STAGE, story: { res: 'guide_story_json', tag: 'level' } },
  { step: step.CLICK_LEVEL, lesson: STAGE },
  { step: step.CLICK_LEVEL_SECTION, lesson: STAGE },
  {
    step: step.CLICK_LEVEL_FIGHT,
    lesson: STAGE,
    learnt: 'shown',
    onShown: (guide) => Object.assign(guide, { shouldGuideGoHome: true, shouldGuideMainTask: true }),
  },
  {
    step: step.GO_HOME,
    isDue: (guide) => guide.shouldGuideGoHome,
    onShown: (guide) => (guide.shouldGuideGoHome = false),
    next: step.CLICK_MAIN_TASK,
    counted: ['fight_level', '3'],
  },
  {
    step: step.CLICK_MAIN_TASK,
    isDue: (guide) => guide.shouldGuideMainTask,
    onShown: (guide) => Object.assign(guide, { shouldGuideGoHome: false, shouldGuideMainTask: false }),
  },

  {
    step: step.CLICK_GIRL,
    lesson: GIRL,
    isDue: () => isAtHome(true) && hasOnlyFirstWife(),
    story: { res: 'guide_story_json', tag: 'girl' },
  },
  {
    step: step.SHOW_GIRL_INTIMACY,
    lesson: GIRL,
    story: { res: 'girl_show_story_json' },
    next: step.SHOW_GIRL_GLAMOUR,
  },
  { step: step.SHOW_GIRL_GLAMOUR, lesson: GIRL, next: step.SHOW_GIRL_RULE_TIPS },
  { step: step.SHOW_GIRL_RULE_TIPS, lesson: GIRL, learnt: 'shown' },

  {
    step: step.SHOW_CHILDREN,
    lesson: CHILDREN,
    isDue: () => retrieveProxy(HomeProxy).isHomeShow() && !!retrieveProxy(HomeProxy).data?.nursery?.children.length,
    learnt: 'done',
  },
  {
    step: step.SHOW_CELL,
    lesson: JAIL,
    isDue: (guide) => canGuideMap(guide) && (retrieveProxy(LevelProxy).data?.chapterID ?? 0) > 2,
    learnt: 'shown',
  },
  {
    step: step.SHOW_SEARCH,
    lesson: VISIT,
    isDue: (guide) => canGuideMap(guide) && retrieveProxy(HomeProxy).checkUnlock(MapUnlockType.Search).unlock,
  },
  { step: step.SHOW_SEARCH_RULE, lesson: VISIT, learnt: 'shown' },

  { step: step.SHOW_YAMUN, lesson: YAMEN, isDue: (guide) => canGuideMap(guide) && hasDebater() },
  {
    step: step.SHOW_YAMUN_SHIYE_COME,
    lesson: YAMEN,
    isDue: hasDebater,
    next: step.SHOW_YAMUN_CLICK_STEWARD,
  },
  { step: step.SHOW_YAMUN_CLICK_STEWARD, lesson: YAMEN },
  {
    step: step.SHOW_YAMUN_FIGHT_INFO,
    lesson: YAMEN,
    pages: [SceneCommand.CLOSE_YAMUN_FIGHT_START],
    next: step.SHOW_YAMUN_SHIYE_OUT,
  },
  { step: step.SHOW_YAMUN_SHIYE_OUT, lesson: YAMEN, learnt: 'shown' },

  { step: step.SHOW_MEIPO, lesson: MATCHMAKER, isDue: () => isAtHome(true) && hasGrownChildren() },
  { step: step.SHOW_MEIPO_CLICK_UNION, lesson: MATCHMAKER },
  { step: step.SHOW_MEIPO_ZHAOQIN, lesson: MATCHMAKER },
  {
    step: step.SHOW_MEIPO_ZHAOQIN_INFO,
    lesson: MATCHMAKER,
    pages: [SceneCommand.CLOSE_MARRIAGE_PROPOSE_REC, SceneCommand.SHOW_MARRIAGE_PROPOSE_CONFIRM_DIALOG],
  },
  { step: step.SHOW_MEIPO_TIQIN, lesson: MATCHMAKER },
  {
    step: step.SHOW_MEIPO_TIQIN_INFO1,
    lesson: MATCHMAKER,
    next: step.SHOW_MEIPO_TIQIN_INFO2,
  },
  {
    step: step.SHOW_MEIPO_TIQIN_INFO2,
    lesson: MATCHMAKER,
    next: step.SHOW_MEIPO_TIQIN_INFO3,
  },
  {
    step: step.SHOW_MEIPO_TIQIN_INFO3,
    lesson: MATCHMAKER,
    pages: [SceneCommand.CLOSE_MARRIAGE_PROPOSE_REQ, SceneCommand.SHOW_MARRIAGE_SUCCESS],
  },
  { step: step.SHOW_MEIPO_UNION_ATTR, lesson: MATCHMAKER, learnt: 'shown' },

  // The main task sends the player to raise a hero.
  { step: step.SHOW_MAINTASK_STEWARD, isDue: (guide) => guide.getMaintaskGuideSteward() },
  { step: step.SHOW_MAINTASK_STEWARD_UPGRADE, isDue: (guide) => guide.getMaintaskGuideSteward() },

  // Nothing leads here.
  { step: step.SHOW_RESTAURANT },
  { step: step.CHONGXIN_GIRL },
  { step: step.SHOW_AND_CLICK_GUEST_BOOK, lesson: UPGRADE_HERO },
  { step: step.SHOW_GUEST_BOOK_DETAIL, lesson: UPGRADE_HERO },
  { step: step.SHOW_GUEST_BOOK_DETAIL_ADD, lesson: UPGRADE_HERO },
];

export const stepOf = (notice: Notice): Step => steps.find((each) => each.step === notice)!;
