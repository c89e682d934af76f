import { Action, Response, type Status, type UnionData, type Yamen } from '../../content/proto/messages.ts';
import type { Push, PushId, RequestId } from '../../content/proto/numbers.ts';
import { AcademyCommand } from '../gatherings/AcademyCommand.ts';
import { AchieveCommand } from '../home/AchieveCommand.ts';
import { ActivityCommand } from '../activities/ActivityCommand.ts';
import { AggressCommand } from '../contests/AggressCommand.ts';
import { ChatCommand } from '../alliance/ChatCommand.ts';
import { ChildrenCommand } from '../household/ChildrenCommand.ts';
import { CopyCommand } from '../campaign/CopyCommand.ts';
import { CreateRoleCommand } from './CreateRoleCommand.ts';
import { GameCommand } from './GameCommand.ts';
import { GiftCommand } from '../items/GiftCommand.ts';
import { GuestCommand } from '../heroes/GuestCommand.ts';
import { GuideCommand } from '../home/GuideCommand.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { JailCommand } from '../campaign/JailCommand.ts';
import { LevelCommand } from '../campaign/LevelCommand.ts';
import { MailCommand } from '../home/MailCommand.ts';
import { MainTaskCommand } from '../home/MainTaskCommand.ts';
import { MatchmakerCommand } from '../household/MatchmakerCommand.ts';
import { MissionCommand } from '../home/MissionCommand.ts';
import { PalaceCommand } from '../home/PalaceCommand.ts';
import { PaymentCommand } from './PaymentCommand.ts';
import { PropCommand } from '../items/PropCommand.ts';
import { RankCommand } from '../contests/RankCommand.ts';
import { RestaurantCommand } from '../gatherings/RestaurantCommand.ts';
import { SchoolCommand } from '../heroes/SchoolCommand.ts';
import { SearchCommand } from '../household/SearchCommand.ts';
import { ShareCommand } from './ShareCommand.ts';
import { StoreCommand } from '../items/StoreCommand.ts';
import { TradeCommand } from '../contests/TradeCommand.ts';
import { UnionCommand } from '../alliance/UnionCommand.ts';
import { WelfareCommand } from '../items/WelfareCommand.ts';
import { WivesCommand } from '../household/WivesCommand.ts';
import { YamunCommand } from '../contests/YamunCommand.ts';
import type { Notice } from '../mvc/index.ts';

type PushNotices = { readonly [Id in Exclude<PushId, typeof Response.STATUS>]: Notice<Push<Id>> };

/** The notice that announces each push. */
export const pushNotices: PushNotices = {
  [Response.HELLO]: GameCommand.RECEIVE_HELLO,
  [Response.RAND_USER_NAMES]: CreateRoleCommand.GET_RAND_USER_NAMES_RESP,
  [Response.GAME]: GameCommand.RECEIVE_GAME,
  [Response.ERROR]: GameCommand.SERVER_ERROR,
  [Response.RESOURCE]: HomeCommand.HOME_RESOURCE_RESP,
  [Response.ASSET_DATA]: HomeCommand.HOME_ASSET_DATA_RESP,
  [Response.AFFAIR_DATA]: HomeCommand.HANDLE_AFFAIR_DATA_RESP,
  [Response.ITEM_DATA]: PropCommand.PROP_DATA_RESP,
  [Response.CAREER]: HomeCommand.HANDLE_CAREER_RESP,
  [Response.HERO_DATA]: GuestCommand.GUEST_DATA_RESP,
  [Response.MAIN_TASK]: MainTaskCommand.DATA_UPDATE_RESP,
  [Response.DAILY_TASK_DATA]: MissionCommand.MISSION_DAILY_TASK_DATA_RESP,
  [Response.STAGE_FIGHT_RESULT]: LevelCommand.LEVEL_FIGHT_RESULT_RESP,
  [Response.STAGE]: LevelCommand.LEVEL_DATA_RESP,
  [Response.STAGE_BOSS_FIGHT_RESULT]: LevelCommand.LEVEL_BOSS_FIGHT_RESULT_RESP,
  [Response.ACHIEVEMENT]: AchieveCommand.Receive_Achievement,
  [Response.NURSERY]: HomeCommand.HOME_NURSERY_RESP,
  [Response.PAYMENT_DATA]: PaymentCommand.DATA_RESP,
  [Response.GIRL_DATA]: HomeCommand.HOME_GIRL_DATA_RESP,
  [Response.VISIT_DATA]: SearchCommand.SEARCH_DATA_RESP,
  [Response.VISIT_RESULT]: SearchCommand.SEARCH_RESULT_RESP,
  [Response.RANK_DATA]: RankCommand.RANK_DATA_RESP,
  [Response.JAIL]: JailCommand.JAIL_DATA_RESP,
  [Response.SCHOOL]: SchoolCommand.SCHOOL_DATA_RESP,
  [Response.RAND_CHILD_NAMES]: ChildrenCommand.CHILDREN_GET_RAND_CHILD_NAME_RESP,
  [Response.DUNGEON]: CopyCommand.COPY_DATA_RESP,
  [Response.FIGHT_MONGOLIAN_ARMY_RESULT]: CopyCommand.COPY_FIGHT_MONGO_RESULT_RESP,
  [Response.FIGHT_WARLORD_RESULT]: CopyCommand.COPY_FIGHT_WARLORD_RESULT_RESP,
  [Response.DUNGEON_RANKING_LISTS]: CopyCommand.COPY_RANK_DATA_RESP,
  [Response.CHECKIN]: WelfareCommand.WELFARE_SIGN_IN_DATA_RESP,
  [Response.MAIL]: MailCommand.MAIL_DATA_RESP,
  [Response.MAIL_CONTENT]: MailCommand.MAIL_CONTENT_DATA_RESP,
  [Response.CHANNEL_DATA]: ChatCommand.CHAT_DATA_RESP,
  [Response.SENTENCE]: ChatCommand.CHAT_SENTENCE_DATA_RESP,
  [Response.CHANNEL_HISTORY]: ChatCommand.CHAT_HISTORY_DATA_RESP,
  [Response.VIP_DATA]: WelfareCommand.WELFARE_VIP_DATA_RESP,
  [Response.GIFT_DATA]: GiftCommand.DATA_RESP,
  [Response.PALACE]: PalaceCommand.DATA_RESP,
  [Response.STORE_DATA]: StoreCommand.STORE_DATA_RESP,
  [Response.ACTIVITY_DATA]: ActivityCommand.DATA_RESP,
  [Response.ACTIVITY_RANKING_LIST]: ActivityCommand.UPDATA_RANK_DATA,
  [Response.YAMEN]: YamunCommand.DATA_RESP,
  [Response.BATTLE_RESULT]: YamunCommand.FIGHT_RESULT_RESP,
  [Response.YAMEN_SEARCH_RESULT]: YamunCommand.SEARCH_RESULT_RESP,
  [Response.UNION_DATA]: UnionCommand.DATA_RESP,
  [Response.SEARCH_UNION_RESULT]: UnionCommand.UNION_SEARCH_UNION_RESULT_RESP,
  [Response.CLEAR_UNION_APPLICANT]: UnionCommand.UNION_CLEAR_UNION_APPLICANT_RESP,
  [Response.SOCIAL_DATA]: ShareCommand.SHARE_DATA_RESP,
  [Response.USER]: HomeCommand.HOME_USER_DATA_RESP,
  [Response.MATCHMAKER]: HomeCommand.HOME_MEIPO_DATA_RESP,
  [Response.UNION_RANKS]: UnionCommand.UNION_UNION_RANKS_RESP,
  [Response.GLOBAL_PROPOSALS]: MatchmakerCommand.MATCHMAKER_GLOBAL_PROPOSALS_RESP,
  [Response.MARRIAGE_DATA]: MatchmakerCommand.MATCHMAKER_MARRIAGE_DATA_RESP,
  [Response.USER_INFO]: HomeCommand.HOME_USER_INFO_RESP,
  [Response.HOST_BANQUET_RESULT]: RestaurantCommand.HOST_BANQUET_RESULT_RESP,
  [Response.BANQUET]: RestaurantCommand.BANQUET_RESP,
  [Response.BANQUET_DATA]: RestaurantCommand.DATA_RESP,
  [Response.SEARCH_BANQUET_RESULT]: RestaurantCommand.SEARCH_BANQUET_RESULT_RESP,
  [Response.HERO_GROUP_UPDATE]: GuestCommand.HERO_GROUP_UPDATE_RESP,
  [Response.UNION_DUNGEON]: UnionCommand.UNION_DUNGEON_RESP,
  [Response.FIGHT_UNION_DUNGEON_RESULT]: UnionCommand.UNION_FIGHT_UNION_DUNGEON_RESULT_RESP,
  [Response.STORE_ACTIVITY_USE_ITEM_RESULT]: ActivityCommand.STORE_ACTIVITY_USE_ITEM_RESULT_RESP,
  [Response.STORE_ACTIVITY]: ActivityCommand.STORE_ACTIVITY_RESP,
  [Response.ACADEMY_DATA]: AcademyCommand.DATA_RESP,
  [Response.CREATE_ACADEMY_GROUP_RESULT]: AcademyCommand.CREATE_ACADEMY_GROUP_RESULT_RESP,
  [Response.ACADEMY_GROUP]: AcademyCommand.ACADEMY_GROUP_DATA_RESP,
  [Response.ACADEMY_GROUP_RESULT]: AcademyCommand.ACADEMY_GROUP_RESULT_RESP,
  [Response.ONE_KEY_VISIT_RESULT]: SearchCommand.ONE_KEY_VISIT_RESULT_RESP,
  [Response.ACADEMY_SEAT_KICK_RESULT]: AcademyCommand.ACADEMY_SEAT_KICK_RESULT_RESP,
  [Response.SEARCH_ACADEMY_RESULT]: AcademyCommand.SEARCH_ACADEMY_RESULT_RESP,
  [Response.UNION_TRANSFER_LIST]: UnionCommand.UNION_TRANSFER_LIST_RESP,
  [Response.UNION]: UnionCommand.UNION_RESP,
  [Response.YAMEN_ONE_KEY_BATTLE_RESULT]: YamunCommand.ONE_KEY_RESP,
  [Response.TRADE_DATA]: TradeCommand.DATA_RESP,
  [Response.TRADE_RESULT]: TradeCommand.TRADE_RESULT_RESP,
  [Response.TRADE_RANK]: TradeCommand.TRADE_RANK_RESP,
  [Response.TRADE_ONE_KEY_DATA]: TradeCommand.TRADE_ONE_KEY_DATA_RESP,
  [Response.TRADE_ONE_KEY_RESULT]: TradeCommand.TRADE_ONE_KEY_RESULT_RESP,
  [Response.UNION_CHARGE_ACTIVITY_RECORDS]: ActivityCommand.UNION_CHARGE_ACTIVITY_GET_RECORDS_RESP,
  [Response.AGGRESS_DATA]: AggressCommand.DATA_RESP,
  [Response.AGGRESS_RESULT]: AggressCommand.AGGRESS_RESULT_RESP,
  [Response.AGGRESS_RANK]: AggressCommand.AGGRESS_RANK_RESP,
  [Response.AGGRESS_ONE_KEY_DATA]: AggressCommand.AGGRESS_ONE_KEY_DATA_RESP,
  [Response.AGGRESS_ONE_KEY_RESULT]: AggressCommand.AGGRESS_ONE_KEY_RESULT_RESP,
  [Response.NEW_PAYMENT]: PaymentCommand.BUY_SUCCESS_RESP,
};

/**
 * Whether a push answers the request for the yamen's ranking, which comes within the yamen's record. Some servers send no status.
 */
export const isYamenRanking = (id: number, message: object): boolean =>
  id === Response.YAMEN && !!(message as Yamen).scoreRankingList;

/** The answers to requests that pages make whenever they are renewed. */
const answers: ReadonlySet<number> = new Set([
  Response.RANK_DATA,
  Response.DUNGEON_RANKING_LISTS,
  Response.ACTIVITY_RANKING_LIST,
  Response.STORE_ACTIVITY,
  Response.GLOBAL_PROPOSALS,
  Response.USER_INFO,
  Response.UNION_DUNGEON,
  Response.UNION_TRANSFER_LIST,
]);
/** Whether a push only answers a request. Then it is no news, and pages that are renewed needn't ask again because of it. */
export const isForAsker = (id: number, message: object): boolean =>
  answers.has(id) ||
  isYamenRanking(id, message) ||
  (id === Response.UNION_DATA && !!(message as UnionData).union?.members.length);

/**
 * The notice that announces a request's status, whether it succeeded or not; `null` if there is none. The caller of `ask` gets
 * the status anyway, so a new request needs a notice only if others have to hear of it.
 */
export const statusNotices: Readonly<Record<Exclude<RequestId, 0>, Notice<Status> | null>> = {
  [Action.GET_RAND_USER_NAME]: null,
  [Action.GET_DUNGEON]: null,
  [Action.SHARE_SUCCESS]: null,
  [Action.GET_LOTTERY_ACTIVITY_REWARD]: null,
  [Action.GET_YAMEN_RANKING_LIST]: null,
  [Action.CREATE_ROLE]: CreateRoleCommand.CREATE_ROLE_STATUS,
  [Action.LOGIN]: GameCommand.LOGIN_GAME_STATUS,
  [Action.HANDLE_ASSET]: HomeCommand.HANDLE_ASSET_STATUS,
  [Action.HANDLE_AFFAIR]: HomeCommand.HANDLE_AFFAIR_STATUS,
  [Action.UPGRADE_HERO]: GuestCommand.GUEST_UPGRADE_STATUS,
  [Action.USE_ITEM]: PropCommand.PROP_USE_ITEM_STATUS,
  [Action.UPGRADE_CAREER]: HomeCommand.HOME_HANDLE_UPDATE_CAREER_STATUS,
  [Action.PLAY_GIRL]: WivesCommand.WIVES_PLAY_GIRL_STATUS,
  [Action.RANDOM_PLAY_GIRL]: WivesCommand.WIVES_RANDOM_PLAY_GIRL_STATUS,
  [Action.UPGRADE_GIRL_SKILL]: WivesCommand.WIVES_UPDATE_GIRL_SKILL_STATUS,
  [Action.GET_MAIN_TASK_REWARDS]: MainTaskCommand.GET_REWARDS_STATUS,
  [Action.DAILY_TASK_GET_REWARDS]: MissionCommand.MISSION_GET_DAILY_TASK_REWARDS_STATUS,
  [Action.GET_ACTIVE_TARGET_REWARDS]: MissionCommand.MISSION_GET_ACTIVE_REWARDS_STATUS,
  [Action.START_STAGE_FIGHT]: LevelCommand.LEVEL_FIGHT_STATUS,
  [Action.START_STAGE_BOSS_FITHT]: LevelCommand.LEVEL_BOSS_FIGHT_STATUS,
  [Action.GET_ACHIEVEMENT_REWARDS]: AchieveCommand.ACHIEVE_GET_AEARD_STATUS,
  [Action.TRAIN_CHILD]: HomeCommand.HANDLE_TRAIN_CHILD_STATUS,
  [Action.HERO_SKILL_UPGRADE]: GuestCommand.GUEST_UPGRADE_SKILL_STATUS,
  [Action.PROMOTE_HERO]: GuestCommand.GUEST_PROMOTE_HERO_STATUS,
  [Action.UPGRADE_BOOK]: GuestCommand.GUEST_UPGRADE_BOOK_STATUS,
  [Action.GUIDE_ADD_DONE]: GuideCommand.ADD_DONE_STATUS,
  [Action.VISIT]: SearchCommand.SEARCH_VISIT_STATUS,
  [Action.MANUAL_DISASTER_RELIEF]: SearchCommand.SEARCH_MANUAL_DISASTER_RELIEF_STATUS,
  [Action.AUTO_DISASTER_RELIEF]: SearchCommand.SEARCH_AUTO_DISASTER_RELIEF_STATUS,
  [Action.GET_RANKING_LIST]: RankCommand.HANDLE_GET_RANKING_LIST_STATUS,
  [Action.WORSHIP]: RankCommand.HANDLE_WORSHIP_STATUS,
  [Action.PUNISH_PRISONER]: JailCommand.HANDLE_PUNISH_PRISONER_STATUS,
  [Action.SET_ONE_KEY_PUNISH]: JailCommand.HANDLE_SET_ONE_KEY_PUNISH_STATUS,
  [Action.SEND_HERO_TO_SCHOOL]: SchoolCommand.HANDLE_SEND_HERO_TO_SCHOOL_STATUS,
  [Action.FINISH_STUDY]: SchoolCommand.HANDLE_FINISH_STUDY_STATUS,
  [Action.EXTEND_SCHOOL_SEAT]: SchoolCommand.HANDLE_EXTEND_SCHOOL_SEAT_STATUS,
  [Action.ONE_KEY_FINISH_STUDY]: SchoolCommand.HANDLE_ONE_KEY_FINISH_STUDY_STATUS,
  [Action.GET_RAND_CHILD_NAMES]: ChildrenCommand.CHILDREN_GET_RAND_CHILD_NAME_STATUS,
  [Action.SET_CHILD_NAME]: ChildrenCommand.CHILDREN_SET_CHILD_NAME_STATUS,
  [Action.DUNGEON_FIGHT]: CopyCommand.COPY_FIGHT_STATUS,
  [Action.GET_DUNGEON_RANK]: CopyCommand.COPY_GET_RANK_STATUS,
  [Action.BUY_DUNGEON_CREDIT_GOOD]: CopyCommand.COPY_BUY_GOOD_STATUS,
  [Action.GET_CHECKIN_REWARDS]: WelfareCommand.WELFARE_SIGN_IN_GET_AWARD_STATUS,
  [Action.GET_MAIL_CONTENT]: MailCommand.HANDLE_GET_MAIL_CONTENT_STATUS,
  [Action.GET_ATTACHMENT]: MailCommand.HANDLE_GET_ATTACHMENT_STATUS,
  [Action.EXTEND_NURSERY_SEAT]: ChildrenCommand.CHILDREN_EXTEND_NURSERY_SEAT_STATUS,
  [Action.SEND_SENTENCE]: ChatCommand.CHAT_SEND_SENTENCE_STATUS,
  [Action.GET_CHANNEL_HISTORY]: ChatCommand.CHAT_GET_CHANNEL_HISTORY_STATUS,
  [Action.GET_VIP_REWARDS]: WelfareCommand.WELFARE_VIP_GET_AWARD_STATUS,
  [Action.GIFT_GET]: GiftCommand.HANDLE_GIFT_GET_REQ_STATUS,
  [Action.GREET]: PalaceCommand.GREET_REQ_STATUS,
  [Action.GET_STORE_ITEM]: StoreCommand.STORE_GET_STORE_ITEM_STATUS,
  [Action.GET_ACTIVITY_REWARDS]: ActivityCommand.HANDLE_GET_ACTIVITY_REWARDS_STATUS,
  [Action.GET_ACTIVITY_RANKING_LIST]: ActivityCommand.HANDLE_GET_ACTIVITY_RANKING_LIST_STATUS,
  [Action.START_YAMEN_BATTLE]: YamunCommand.START_BATTLE_STATUS,
  [Action.BUY_YAMEN_BATTLE_ITEM]: YamunCommand.BUY_ATTRIBUTE_STATUS,
  [Action.BATTLE]: YamunCommand.START_FIGHT_STATUS,
  [Action.GET_BATTLE_LOTTERY]: YamunCommand.GET_LOTTERY_REWARD_STATUS,
  [Action.YAMEN_CHALLENGE]: YamunCommand.CHALLENGE_STATUS,
  [Action.YAMEN_SEARCH]: YamunCommand.SEARCH_STATUS,
  [Action.CREATE_UNION]: UnionCommand.UNION_CREATE_UNION_STATUS,
  [Action.GET_UNION_DETAIL]: UnionCommand.UNION_GET_UNION_DETAIL_STATUS,
  [Action.SET_UNION_INFO]: UnionCommand.UNION_SET_UNION_INFO_STATUS,
  [Action.RANDOM_JOIN_UNION]: UnionCommand.UNION_RANDOM_JOIN_UNION_STATUS,
  [Action.SEARCH_UNION]: UnionCommand.UNION_SEARCH_UNION_STATUS,
  [Action.GET_STORE_GIFT]: StoreCommand.STORE_GET_STORE_GIFT_STATUS,
  [Action.APPLY_FOR_UNION]: UnionCommand.UNION_APPLY_FOR_UNION_STATUS,
  [Action.HANDLE_UNION_APPLICANT]: UnionCommand.UNION_HANDLE_UNION_APPLICANT_STATUS,
  [Action.CONSTRUCT_UNION]: UnionCommand.UNION_CONSTRUCT_UNION_STATUS,
  [Action.GET_UNION_MEMBERS]: UnionCommand.UNION_GET_UNION_MEMBERS_STATUS,
  [Action.SET_UNION_JOB]: UnionCommand.UNION_SET_UNION_JOB_STATUS,
  [Action.EXIT_UNION]: UnionCommand.UNION_EXIT_UNION_STATUS,
  [Action.EXILE_UNION_MEMBER]: UnionCommand.UNION_EXILE_UNION_MEMBER_STATUS,
  [Action.GET_SHARE_REWARDS]: ShareCommand.GET_SHARE_AEARD_STATUS,
  [Action.BUY_UNION_STORE_GOOD]: UnionCommand.UNION_BUY_UNION_STORE_GOOD_STATUS,
  [Action.CHILD_TAKE_EXAM]: ChildrenCommand.CHILD_TAKE_EXAM_STATUS,
  [Action.GET_UNION_RANKS]: UnionCommand.UNION_GET_UNION_RANKS_STATUS,
  [Action.PROPOSE]: MatchmakerCommand.MATCHMAKER_PROPOSE_STATUS,
  [Action.GET_GLOBAL_PROPOSALS]: MatchmakerCommand.MATCHMAKER_GET_GLOBAL_PROPOSALS_STATUS,
  [Action.APPROVE_PROPOSAL]: MatchmakerCommand.MATCHMAKER_APPROVE_PROPOSAL_STATUS,
  [Action.CONFIRM_NEW_MARRIAGE]: MatchmakerCommand.MATCHMAKER_CONFIRM_NEW_MARRIAGE_STATUS,
  [Action.REJECT_PROPOSAL]: MatchmakerCommand.MATCHMAKER_REJECT_PROPOSAL_STATUS,
  [Action.STOP_PROPOSAL]: MatchmakerCommand.MATCHMAKER_STOP_PROPOSAL_STATUS,
  [Action.COMPOSITE_ITEM]: PropCommand.PROP_COMPOSITE_ITEM_STATUS,
  [Action.GET_PALACE]: PalaceCommand.GET_DATA_STATUS,
  [Action.HANDLE_CLOTH]: PropCommand.PROP_HANDLE_CLOTH_STATUS,
  [Action.SET_PALACE_SLOGON]: PropCommand.PROP_SET_PALACE_SLOGON_STATUS,
  [Action.GET_USER_INFO]: HomeCommand.HOME_GET_USER_INFO_STATUS,
  [Action.HOST_BANQUET]: RestaurantCommand.HOST_BANQUET_STATUS,
  [Action.GET_BANQUET_INFO]: RestaurantCommand.GET_BANQUET_INFO_STATUS,
  [Action.ATTEND_BANQUET]: RestaurantCommand.ATTEND_BANQUET_STATUS,
  [Action.GET_BANQUET_RANK]: RestaurantCommand.GET_BANQUET_RANK_STATUS,
  [Action.BUY_BANQUET_CREDIT_GOOD]: RestaurantCommand.BUY_BANQUET_CREDIT_GOOD_STATUS,
  [Action.REFRESH_BANQUET_CREDIT_STORE]: RestaurantCommand.REFRESH_BANQUET_CREDIT_STORE_STATUS,
  [Action.SEARCH_BANQUET]: RestaurantCommand.SEARCH_BANQUET_STATUS,
  [Action.GET_UNION_DUNGEONS]: UnionCommand.UNION_GET_UNION_DUNGEONS_STATUS,
  [Action.OPEN_UNION_DUNGEON]: UnionCommand.UNION_OPEN_UNION_DUNGEON_STATUS,
  [Action.UPGRADE_HERO_HALO]: GuestCommand.GUEST_UPGRADE_HERO_HALO_STATUS,
  [Action.ENTER_UNION_DUNGEON]: UnionCommand.UNION_ENTER_UNION_DUNGEON_STATUS,
  [Action.FIGHT_UNION_DUNGEON]: UnionCommand.UNION_FIGHT_UNION_DUNGEON_STATUS,
  [Action.STORE_ACTIVITY_BUY_ITEM]: ActivityCommand.STORE_ACTIVITY_BUY_ITEM_STATUS,
  [Action.STORE_ACTIVITY_USE_ITEM]: ActivityCommand.STORE_ACTIVITY_USE_ITEM_STATUS,
  [Action.STORE_ACTIVITY_GET_INFO]: ActivityCommand.STORE_ACTIVITY_GET_INFO_STATUS,
  [Action.ACTIVITY_RANKING_LIST_GET_REWARD]: ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_STATUS,
  [Action.BUY_ACTIVITY_CREDIT_ITEM]: ActivityCommand.BUY_ACTIVITY_CREDIT_ITEM_STATUS,
  [Action.CREATE_ACADEMY_GROUP]: AcademyCommand.CREATE_ACADEMY_GROUP_STATUS,
  [Action.ENTER_ACADEMY_GROUP]: AcademyCommand.ENTER_ACADEMY_GROUP_STATUS,
  [Action.GET_ACADEMY_RESULT]: AcademyCommand.GET_ACADEMY_RESULT_STATUS,
  [Action.ATTEND_ACADEMY_GROUP]: AcademyCommand.ATTEND_ACADEMY_GROUP_STATUS,
  [Action.SET_ONE_KEY_PLAY]: WivesCommand.SET_ONE_KEY_PLAY_STATUS,
  [Action.NURSERY_ONE_KEY_RECOVER]: ChildrenCommand.NURSERY_ONE_KEY_RECOVER_STATUS,
  [Action.NURSERY_ONE_KEY_TRAIN]: ChildrenCommand.NURSERY_ONE_KEY_TRAIN_STATUS,
  [Action.ONE_KEY_VISIT]: SearchCommand.ONE_KEY_VISIT_STATUS,
  [Action.ONE_KEY_HANDLE_ASSET]: HomeCommand.ONE_KEY_HANDLE_ASSET_STATUS,
  [Action.ACADEMY_SEAT_PROTECT]: AcademyCommand.ACADEMY_SEAT_PROTECT_STATUS,
  [Action.ACADEMY_SEAT_KICK]: AcademyCommand.ACADEMY_SEAT_KICK_STATUS,
  [Action.UPGRADE_ACADEMY_BOOK]: AcademyCommand.UPGRADE_ACADEMY_BOOK_STATUS,
  [Action.SEARCH_ACADEMY]: AcademyCommand.SEARCH_ACADEMY_STATUS,
  [Action.DISSOLVE_UNION]: UnionCommand.UNION_DISSOLVE_UNION_STATUS,
  [Action.GET_UNION_TRANSFER_LSIT]: UnionCommand.UNION_GET_UNION_TRANSFER_LSIT_STATUS,
  [Action.TRANSFER_UNION]: UnionCommand.UNION_TRANSFER_UNION_STATUS,
  [Action.YAMEN_HISTORY_READ]: YamunCommand.YAMEN_HISTORY_READ_STATUS,
  [Action.YAMEN_ONE_KEY_BATTLE]: YamunCommand.ONE_KEY_STATUS,
  [Action.GET_SHARE_TASK_REWARDS]: ShareCommand.GET_SHARE_TASK_REWARDS_STATUS,
  [Action.TRADE]: TradeCommand.TRADE_STATUS,
  [Action.TRADE_GET_RANK]: TradeCommand.TRADE_GET_RANK_STATUS,
  [Action.TRADE_ONE_KEY_GET_DATA]: TradeCommand.TRADE_ONE_KEY_GET_DATA_STATUS,
  [Action.TRADE_ONE_KEY]: TradeCommand.TRADE_ONE_KEY_STATUS,
  [Action.UNION_CHARGE_ACTIVITY_GET_RECORDS]: ActivityCommand.UNION_CHARGE_ACTIVITY_GET_RECORDS_STATUS,
  [Action.AGGRESS]: AggressCommand.AGGRESS_STATUS,
  [Action.AGGRESS_GET_RANK]: AggressCommand.AGGRESS_GET_RANK_STATUS,
  [Action.AGGRESS_ONE_KEY_GET_DATA]: AggressCommand.AGGRESS_ONE_KEY_GET_DATA_STATUS,
  [Action.AGGRESS_ONE_KEY]: AggressCommand.AGGRESS_ONE_KEY_STATUS,
};
