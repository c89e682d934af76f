import type { PlayGirlResult, RandomPlayGirlResult } from '../../content/proto/answers.ts';
import type {
  ActiveTarget,
  ActivityRankingList,
  Child,
  FightUnionDungeonResult,
  LoginGift,
  Prisoner,
  RankUnion,
  Sex,
  StoreActivity,
  Union,
  UnionMember,
  UserInfo,
  VisitResult,
  Yamen,
} from '../../content/proto/messages.ts';
import type { CopyOutcome } from '../campaign/CopyCommand.ts';
import type { FightReport } from '../campaign/LevelCommand.ts';
import type { Challenge, CrusadeReport } from '../contests/AggressCommand.ts';
import type { Acceptance } from '../household/MatchmakerCommand.ts';
import type { ItemUseOutcome } from '../items/ItemUseOutcome.ts';
import type { ItemUse } from '../items/PropCommand.ts';
import type { Box } from '../kit/index.ts';
import type { Notice } from '../mvc/index.ts';
import type { Gain, Reward } from '../ui/common/rewards.ts';
import type { PropType } from './constants.ts';
import type { GuideOverlay } from './guideOverlay.ts';
import type { StoryRequest } from './story.ts';

/** Something the player has to know; `fun` runs when he has confirmed it. */
interface Notification {
  readonly text: string;
  /** Without the button the player can't close it. */
  readonly showBtn?: boolean;
  readonly fun?: (() => void) | undefined;
  /** Runs if the player closes the notice instead of confirming it. */
  readonly leave?: () => void;
}

/** The rules of a feature by their name, or a free text. */
interface Information {
  readonly rule?: string;
  /** What joining the academy brings, as shares: its rules name them. */
  readonly hostExpIncr?: number;
  readonly titleExpIncrs?: readonly number[];
  readonly text?: string;
  readonly title?: string;
}

interface Question {
  readonly desc: string;
  /** A warning under the question. */
  readonly tip?: string;
  /** Runs after a yes, once the dialog has left the screen. */
  readonly callback?: () => void;
}

/** What an action costs, in items, gold, silver, grain or soldiers. */
interface Cost {
  readonly id: number;
  /** The action, as in "use 1 token to <recover>?". */
  readonly desc: string;
  /** One, unless it says otherwise. */
  readonly needNum?: number | null;
  /** Returns the value that the player agrees to, such as a price. If it changes while the question is open, the question closes. */
  readonly about?: () => unknown;
  /** Spends the cost by a request of its own, once the dialog has left the screen. Without it the item is used. */
  readonly fun?: () => void;
  readonly targetID?: number;
  readonly params?: string[];
}

interface ItemAmount {
  readonly itemID: number;
  /** The most that can be used at once. */
  readonly count: number;
  readonly targetID?: number;
}

/** Another player; the chat also offers to silence him. */
interface PlayerCard {
  readonly userInfo: Pick<UserInfo, 'serverID' | 'userNum'>;
  readonly showShield?: boolean;
}

/** An item that was used, and the answer that tells which heroes or wives got something. */
interface RandomGifts {
  readonly lastUseItemData: ItemUse;
  readonly data: ItemUseOutcome;
}

/** What an icon shows; an attribute belongs to the hero or wife `value`. */
interface ItemInfo {
  readonly id?: number | null;
  readonly type: PropType;
  readonly value?: number | string | null;
  readonly count?: number | null;
}

/** The name to change: the player's own, for a rename card, or the alliance's, which is given as its editor shows it. */
type Renaming = { readonly from: 'prop' } | { readonly from: 'alliance'; readonly data: string };

/** How the player has just come into his alliance. */
type Welcome = 'create' | 'join';

/** Tells the player what he lacks, and leads him to where he gets it. */
interface GameTip {
  readonly text: string;
  /** A line above the text. */
  readonly tip1?: string;
  /** A toast that comes with the page. */
  readonly tip?: string;
  /** Closes the sender's own pages when the player follows the hint. */
  readonly fun?: () => void;
}

/** A miracle, by its id in the miracle table, and what it has brought. */
interface Miracle {
  readonly id: number;
  readonly desc: string;
}

/** The player who was worshipped, and the reward. `miracle` describes what a miracle has added. */
interface Worship {
  readonly user: UserInfo;
  readonly rewards: readonly Gain[];
  readonly miracle: boolean;
}

/** The result of a tool in a store event's fight, and what happens when the player has read it. */
interface Throw {
  readonly result: StoreActivity.UseItemResult;
  readonly command: Notice<number | undefined>;
  readonly mCommandData: number | undefined;
}

/**
 * Every screen of the game, one row each. From a row follow its two notices (`SceneCommand.SHOW_GUEST`, `CLOSE_GUEST`), what its
 * sender must give, which class shows it (see views.ts) and how it lies over the others: a page hides what is below, an overlay
 * doesn't, a dialog stands over the dark mask. Its resource group is loaded before it opens for the first time.
 */
export interface PageEntry<Body = never> {
  readonly view: string;
  readonly kind: 'page' | 'overlay' | 'dialog';
  readonly group: string | ((body: Body) => string) | undefined;
}

type Group<Body> = PageEntry<Body>['group'];

const kind =
  (kind: PageEntry['kind']) =>
  <Body = void>(view: string, group?: Group<Body>): PageEntry<Body> => ({ view, kind, group });

const page = kind('page');
const overlay = kind('overlay');
const dialog = kind('dialog');

export const pages = {
  // Application frame
  LOADING: page('LoadingUI'),

  // Network, login and platform
  SHARE_DIALOG: dialog('ShareDialog'),
  /** "entering" if the login has already begun. */
  SERVER: page<'entering' | undefined>('ServerUI'),
  SELECTED: dialog('SelectedDialog'),
  CREATE_ROLE_PAGE: page('CreateRoleUI', 'createrole'),
  WXMINI_SHARE: dialog('WeiXinMiniShareDialog', 'share'),

  // Common dialogs and widgets
  GAME_TIP: overlay<GameTip>('GameTipUI'),
  MIRACLE_TOAST: overlay<Miracle>('MiracleToastUI'),
  CONFIRM_INFO_DIALOG: dialog<Notification>('ConfirmInfoDialogUI'),
  CHANGE_NAME_DIALOG: dialog<Renaming>('ChangeNameDialogUI'),
  ITEM_USE_DIALOG: dialog<Cost>('ItemUseDialog'),
  TEST_DIALOG: dialog<string>('TestDialogUI'),
  GOLD_NO_ENOUGH_DIALOG: dialog('GoldNoEnoughDialogUI'),
  INFO_DIALOG: dialog<Information>('InfoDialogUI'),
  ITEM_INFO_DIALOG: dialog<ItemInfo>('ItemInfoDialogUI'),
  ITEM_SLIDER_DIALOG: dialog<ItemAmount>('ItemSliderDialogUI'),
  TIPS_DIALOG: dialog<Question>('TipsDialogUI'),

  // Home hub, career, story and tutorial
  /** The mansion and the world map are one page. */
  HOME: page('HomeUI'),
  MAP: page('HomeUI'),
  MISSION: page('MissionUI', 'mission'),
  MISSION_AWARD_DIALOG: dialog<ActiveTarget>('MissionAwardDialog'),
  ACHIEVE: page('AchieveUI', 'achieve'),
  ACHIEVE_INFO_DIALOG: dialog('AchieveInfoDialog'),
  MAINLINE_TASK: dialog('MainTaskDialog'),
  MAILS_DIALOG: dialog('MailsDialog', 'mail'),
  MAILS_INFO_DAILOG: dialog('MailsInfoDialog'),
  USER_INFO: page('UserInfoUI', 'userinfo'),
  OTHER_USER_INFO: dialog<PlayerCard>('OtherUserInfoUI'),
  ADD_LAVEL: page('AddLevelUI'),
  ADD_LAVEL_SUCCESS: page<{ readonly callback: () => void } | undefined>('AddLevelSuccessUI'),
  PUBLIC_FUN: page('PublicFunUI', 'publicfun'),
  STEWARD: page('StewardUI', 'steward'),
  STORY_SUMMARY: overlay<{ readonly title: string; readonly text: string; readonly imgSkin?: string }>('StorySummaryUI'),
  STORY: overlay<StoryRequest>('StoryUI', 'story'),
  GUIDE_PAGE: overlay<GuideOverlay>('GuidePage', 'story'),
  PALACE: page('PalaceUI', 'palace'),
  SETTING: dialog('SettingUI'),
  REDEEM: dialog('RedeemUI'),
  NOTICE_DIALOG: dialog('NoticeDialog'),

  // Items, shop, recharge and welfare
  ZOZUZ_GIFT_DIALOG: dialog<LoginGift>('ZozuzGiftDialog'),
  PROP: page('PropUI', 'prop'),
  /** The item to use on one of the heroes. */
  PROP_GUEST_SELECT_DIALOG: dialog<number>('PropGuestSelectDialog'),
  /** The recipe, by the item it makes. */
  PROP_MERGE_DIALOG: dialog<number>('PropMergeDialogUI'),
  /** The robe whose title stands in the palace. */
  SET_SLOGON_DIALOG: dialog<number>('SetSlogonDialog'),
  PROP_FASHION_SUCCESS: page('PropFashionSuccessUI'),
  AWARD_RAND: page<RandomGifts>('AwardRandUI'),
  /** The item to scroll to. */
  STORE: page<number | undefined>('StoreUI', 'store'),
  /** The tab, by its `WelfareUIType`. */
  WELFARE: page<number>('WelfareUI', 'welfare'),
  RECHARGE_REWARD: page('RechargeRewardUI', 'rechargeRewards'),
  RECHARGE: page('RechargeUI', 'recharge'),

  // Heroes
  GUEST: page('GuestUI', 'guest'),
  GUEST_UNLOCK: overlay<{ readonly id: number; readonly fun?: (() => void) | undefined }>('GuestUnlockUI'),
  GUEST_INFO: page('GuestInfoUI'),
  GUEST_INFO_DIALOG: dialog('GuestInfoDialog'),
  GUEST_PROMOTE_DIALOG: dialog('GuestPromoteDialog'),
  GUEST_PROMOTE_RESULT_DIALOG: dialog('GuestPromoteResultDialog'),
  GUEST_UPDATE_DIALOG: dialog('GuestUpdateDialog'),
  SCHOOL: page('SchoolUI', 'school'),
  SCHOOL_SELECT_DIALOG: dialog<{ readonly seatID: number }>('SchoolSelectDialog'),
  EXILE: page('ExileUI'),
  EXILE_SUCCESS: page('ExileSuccessUI'),
  EXILE_RECALL_SUCCESS: page('ExileRecallSuccessUI'),
  EXILE_SELECT_DIALOG: dialog('ExileSelectDialog'),
  EXILE_SELECT_CONFIRM_DIALOG: dialog('ExileSelectConfirmDialog'),

  // Campaign, dungeon and prison
  LEVEL: page('LevelUI', 'level'),
  FIGHT_DIALOG: dialog('FightDialog'),
  FIGHT_BOSS: page('FightBossUI'),
  FIGHT_GUEST_SELECT_DIALOG: dialog('FightGuestSelectDialog'),
  FIGHT_RESULT: overlay<FightReport>('FightResultUI'),
  COPY_RESULT: overlay<CopyOutcome & { readonly command?: Notice }>('CopyResultUI'),
  COPY: page('CopyUI', 'copy'),
  COPY_GUEST_CHOICE_DIALOG: dialog('CopyGuestChoiceDialog'),
  COPY_RANK_DIALOG: dialog('CopyRankDialog'),
  COPY_EXCHANGE_DIALOG: dialog('CopyExchangeDialog'),
  COPY_DAMAGE_RANK_DIALOG: dialog('CopyDamageRankDialog'),
  CELL: page('CellUI', 'cell'),
  CELL_PRISONER_INFO_DIALOG: dialog<Prisoner>('CellPrisonerInfoDialog'),
  CELL_ARREST_DIALOG: dialog<{ readonly id: number; readonly callback?: () => void }>('CellArrestDialog'),

  // Household
  /** After a birth the newest child is shown. */
  CHILDREN: page<true | undefined>('ChildrenUI', 'children'),
  CHILDREN_BORN: overlay('ChildrenBornUI'),
  /** `fun` gives the child the name that the player has confirmed. */
  CHILDREN_NAME_DIALOG: dialog<{ readonly sex: Sex; readonly fun: (name: string) => void }>('ChildrenNameDialog'),
  CHILD_TAKE_EXAM: overlay('ChildTakeExamUI', 'children'),
  MARRIAGE: page('MarriageUI', 'marriage'),
  MARRIAGE_PROPOSE_REQ: dialog<Child>('MarriageProposeReqDialog'),
  MARRIAGE_PROPOSE_REC: dialog<Child>('MarriageProposeRecDialog'),
  MARRIAGE_PROPOSE_REC_BTN: dialog('MarriageProposeRecBtnDialog'),
  MARRIAGE_CHOSE_CHILD: dialog<number>('MarriageChoseChildDialog'),
  CHOSE_MARRIAGE_TYPE: dialog<Acceptance>('ChoseMarriageTypeDialog'),
  MARRIAGE_PROPOSE_CONFIRM_DIALOG: dialog<Child | undefined>('MarriageProposeConfirmDialog'),
  MARRIAGE_SUCCESS: overlay('MarriageSuccessUI', 'marriage'),
  MARRIAGE_RECORD_DIALOG: dialog('MarriageRecordDialog'),
  WIVES_UNLOCK: overlay<number>('WivesUnlockUI'),
  /** A task leads to the first wife. */
  WIVES: page<{ readonly mission: true } | undefined>('WivesUI', 'wives'),
  WIFE: page('WifeUI'),
  /** `Guide` marks the first evening, which is part of the tutorial. */
  CHONGXING: page<PlayGirlResult & { readonly Guide?: true }>('ChongXingUI'),
  AWARD: dialog('AwardUI'),
  SKILL: dialog('SkillUI'),
  WIVES_ONE_KEY: page<RandomPlayGirlResult>('WivesOneKeyUI'),
  SEARCH: page('SearchUI', 'search'),
  SEARCH_INFO: overlay<VisitResult>('SearchInfoUI'),
  /** The people of a place. */
  HOUSE: dialog<{ readonly id: number }>('HouseUI'),
  ADD_LUCK: dialog('AddLuckUI'),

  // Contests and rankings
  YAMUN: page('YamunUI', 'yamun'),
  YAMUN_CHALLENGE_DIALOG: dialog<Yamen.BattleType | undefined>('YamunChallengeDialog'),
  YAMUN_FIGHT_START: page('YamunFightStartUI'),
  YAMUN_FIGHT: page('YamunFightUI'),
  YAMUN_FIGHT_RESULT: overlay('YamunFightResultUI'),
  YAMUN_FIGHT_ONEKEY_RESULT: overlay('YamunFightOneKeyResultUI'),
  YAMUN_FIGHT_COMPLETE: overlay('YamunFightCompleteUI'),
  YAMUN_INFO_DIALOG: dialog('YamunInfoDialog'),
  YAMUN_MANAGE: overlay('YamunManageUI'),
  YAMUN_RANK_DIALOG: dialog('YamunRankDialog'),
  YAMUN_STORE_DIALOG: dialog('YamunStoreDialog'),
  YAMUN_MORE_INFO: overlay('YamunMoreInfoUI'),
  YAMUN_LOTTERY_AWARD: overlay('YamunLotteryAwardUI'),
  YAMUN_ONEKEY_DIALOG: dialog<Pick<Question, 'callback'>>('YamunOnekeyDialogUI'),
  RANKING: page('RankingUI', 'rank'),
  LOCAL_RANKING: page('LocalRankingUI'),
  CROSS_RANKING: page('CrossRankingUI'),
  WORSHIP: overlay<Worship>('WorshipUI'),
  TRADE: page('TradeUI', 'trade'),
  TRADE_FIGHT: page('TradeFightUI'),
  TRADE_RANK_DIALOG: dialog('TradeRankDialog'),
  TRADE_BUILD_INFO_DIALOG: dialog('TradeBuildInfoDialog'),
  TRADE_FIGHT_RESULT: overlay('TradeFightResultUI'),
  TRADE_ONE_KEY_DIALOG: dialog('TradeOneKeyDialog'),
  AGGRESS: page('AggressUI', 'aggress'),
  AGGRESS_FIGHT_DIALOG: dialog<Challenge>('AggressFightDialog'),
  AGGRESS_FIGHT_RESULT: overlay<CrusadeReport>('AggressFightResultUI'),
  AGGRESS_ONE_KEY_DIALOG: dialog('AggressOneKeyDialog'),
  AGGRESS_RANK_DIALOG: dialog('AggressRankDialog'),

  // Alliance and chat
  /** `fun` gets the text that the player has confirmed. */
  INPUT_TEXT: page<{
    readonly text?: string;
    readonly btnText?: string;
    readonly limitNum?: number;
    readonly fun?: (text: string) => void;
  }>('InputTextUI'),
  ALLIANCE_COPY_FIGHT_RESULT: overlay<{ readonly result: FightUnionDungeonResult; readonly command?: Notice }>(
    'AllianceCopyFightResultUI',
  ),
  ALLIANCE_RECHARGE_REWARD: page('AllianceRechargeRewardUI'),
  ALLIANCE_RECHARGE_GET_REWARDS_RECORD_DIALOG: dialog('AllianceRechargeGetRewardsRecordDialog'),
  NO_ALLIANCE: page('NoAllianceUI', 'alliance'),
  ALLIANCE_CREATE_DIALOG: dialog('AllianceCreateDialog'),
  ALLIANCE_SEARCH_DIALOG: dialog('AllianceSearchDialog'),
  ALLIANCE: page<Welcome | undefined>('AllianceUI', 'alliance'),
  ALLIANCE_BUILD_DIALOG: dialog('AllianceBuildDialog'),
  ALLIANCE_MEMBERS_DIALOG: dialog('AllianceMembersDialog'),
  ALLIANCE_COPY_DIALOG: dialog('AllianceCopyDialog'),
  ALLIANCE_COPY_FIGHT_PAGE: page('AllianceCopyFightUI'),
  ALLIANCE_COPY_GUEST_SELECT_DIALOG: dialog('AllianceCopyGuestSelectDialog'),
  ALLIANCE_EXCHANGE_DIALOG: dialog('AllianceExchangeDialog'),
  ALLIANCE_INFO_DIALOG: dialog<Union>('AllianceInfoDialog'),
  ALLIANCE_RANK_DIALOG: dialog<{ readonly fight: true } | undefined>('AllianceRankDialog'),
  ALLIANCE_MANAGE_DIALOG: dialog('AllianceManageDialog'),
  ALLIANCE_MANAGE_INFO_DIALOG: dialog('AllianceManageInfoDialog'),
  ALLIANCE_MANAGE_ACCESSION_DIALOG: dialog('AllianceManageAccessionDialog'),
  ALLIANCE_MANAGE_ATTORN_DIALOG: dialog('AllianceManageAttornDialog'),
  ALLIANCE_FIGHT: page('AllianceFightUI'),
  ALLIANCE_FIGHT_LINEUP_DIALOG: dialog('AllianceFightLineupDialog'),
  ALLIANCE_NEWS_DIALOG: overlay<Welcome>('AllianceNewsDialog'),
  ALLIANCE_SET_JOB_DIALOG: dialog<UnionMember>('AllianceSetJobDialog'),
  /** The boss to open. */
  ALLIANCE_COPY_START_TYPE_DIALOG: dialog<number>('AllianceCopyStartTypeDialog'),
  ALLIANCE_COPY_FIGHT_RANK_DIALOG: dialog('AllianceCopyFightRankDialog'),
  /** `alliance` opens the alliance's channel. */
  CHAT: dialog<{ readonly alliance: true } | undefined>('ChatUI'),
  /** The send button of the chat. It stays visible above the emoticons. */
  EMOTICON: overlay<Box>('EmoticonUI'),

  // Banquets and academy
  ACADEMY: page('AcademyUI', 'academy'),
  ACADEMY_SITE_DETAIL: page<'create' | undefined>('AcademyDetailPage', 'academy'),
  ACADEMY_BOOKS_DIALOG: dialog('AcademyBooksDialog'),
  ACADEMY_CREATE_TEAM_DIALOG: dialog('AcademyCreateTeamDialog'),
  ACADEMY_CODE_JOIN_DIALOG: dialog('AcademyCodeJoinDialog'),
  ACADEMY_SUPPRESS_PAGE: page<UserInfo>('AcademySuppressPage'),
  ACADEMY_NEWS_DIALOG: overlay<'create' | 'finish'>('AcademyNewsDialog'),
  RESTAURANT: page('RestaurantUI', 'restaurant'),
  RESTAURANT_CROSS_PAGE: overlay<string>('RestaurantCrossPageUI'),
  RESTAURANT_DETAIL_PAGE: page('RestaurantDetailPageUI'),
  RESTAURANT_EXCHANGE_DIALOG: dialog('RestaurantExchangeDialog'),
  RESTAURANT_MSG_DIALOG: dialog('RestaurantMSGDialog'),
  RESTAURANT_HOLD_DIALOG: dialog('RestaurantHoldDialog'),
  RESTAURANT_CODE_JOIN_DIALOG: dialog('RestaurantCodeJoinDialog'),
  RESTAURANT_RANK_DIALOG: dialog('RestaurantRankDialog'),
  RESTAURANT_HOLD_SUCCESS: overlay('RestaurantHoldSuccessUI'),
  RESTAURANT_HOLD_RESULT: overlay('RestaurantHoldResultUI'),
  RESTAURANT_HOLD_MSG_DIALOG: dialog('RestaurantHoldMsgDialog'),
  RESTAURANT_JOIN_SELECT_DIALOG: dialog('RestaurantJoinSelectDialog'),
  RESTAURANT_JOIN_RESULT: overlay<{ readonly score: number; readonly prop: readonly Reward[] }>('RestaurantJoinResultUI'),

  // Activities and events
  TIME_LIMIT_REWARD: page('TimeLimitRewardUI', 'timeLimitRewards'),
  TIME_LIMIT_REWARD_ITEM_DIALOG: dialog<number>('TimeLimitRewardItemDialog'),
  TIME_LIMIT_RANK_DIALOG: dialog<number>('TimeLimitRankDialog'),
  RANK_ACTIVITIES: page('RankActivitiesUI', 'rankactivity'),
  RANK_ACTIVITY: page('RankActivityUI'),
  RANK_ACTIVITY_DIALOG: dialog('RankActivityDialog'),
  UNION_RANK_ACTIVITY_DIALOG: dialog('UnionRankActivityDialog'),
  UNION_RANK_ACTIVITY_INFO_DIALOG: dialog<RankUnion>('UnionRankActivityInfoDialog'),
  HERO_ACTIVITY: page<number>('HeroActivityUI', (id) => `heroActivities_${id}`),
  HERO_ACTIVITY_AURA: overlay<{ readonly guestID: number } | undefined>('HeroActivityAuraUI'),
  STORE_ACTIVITY_EXCHANGE_DIALOG: dialog<number>('StoreActivityExchangeDialog'),
  /** The index of the tool that is selected first. */
  STORE_ACTIVITY_FIGHT: page<number | undefined>('StoreActivityFightUI'),
  STORE_ACTIVITY: page<number>('StoreActivityUI', (id) => `storeActivities_${id}`),
  STORE_ACTIVITY_RANK_AWARDS: page<number>('StoreActivityRankAwardsUI'),
  STORE_ACTIVITY_STORE_DIALOG: dialog<number>('StoreActivityStoreDialog'),
  STORE_ACTIVITY_RANK_DIALOG: dialog<Partial<ActivityRankingList>>('StoreActivityRankDialog'),
  STORE_ACTIVITY_FIGHT_RESULT: overlay<Throw>('StoreActivityFightResultUI'),
  CHARGE_ACTIVITY_DIALOG: dialog('ChargeActivityDialog', 'chargeActivity'),
} as const;

export type PageKey = keyof typeof pages;
export type BodyOf<Key extends PageKey> = (typeof pages)[Key] extends PageEntry<infer Body> ? Body : never;

type Shows = { readonly [Key in PageKey as `SHOW_${Key}`]: Notice<BodyOf<Key>> };
type Closes = { readonly [Key in PageKey as `CLOSE_${Key}`]: Notice };
export type PageNotices = Shows & Closes;
