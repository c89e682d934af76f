// Written by `npm run messages` from merged.proto: change that file, not this one.

/** What a sender fills in: any of the message's fields, and its required ones always. */
export type Draft<Message> = Pick<Message, RequiredField<Message>> & {
  [Field in keyof Message]?: DraftValue<Message[Field]> | undefined;
};
type DraftValue<Value> = Value extends (infer Element)[]
  ? readonly DraftValue<Element>[]
  : Value extends object
    ? Draft<Value>
    : Value;
type RequiredField<Message> = {
  [Field in keyof Message]: null extends Message[Field] ? never : Message[Field] extends unknown[] ? never : Field;
}[keyof Message];

export const Code = {
  SERVER_ERR: 1,
  NAME_TOO_LONG: 2,
  NAME_EXISTED: 3,
  NAME_ILLEGAL: 4,
  INVALID_LOGIN_TOKEN: 5,
  INVALID_ASSET_TYPE: 6,
  ASSET_NO_REMAIN: 7,
  COIN_NO_ENOUGH: 8,
  GRAIN_NO_ENOUGH: 9,
  SOLDIER_NO_ENOUGH: 10,
  GOLD_NO_ENOUGH: 11,
  AFFAIR_NO_REMAIN: 12,
  AFFAIR_INVALID_OPTION: 13,
  INVALID_HERO_ID: 14,
  ALREADY_MAX_LEVEL: 15,
  ITEM_NO_ENOUGH: 16,
  INVALID_ITEM_USE: 17,
  EXP_NO_ENOUGH: 18,
  INVALID_GIRL_ID: 19,
  ENERGY_NO_ENOUGH: 20,
  INVALID_GIRL_SKILL_ID: 21,
  NO_DONE: 22,
  INVALID_ID: 23,
  ALREADY_GOTTEN: 24,
  LAST_NO_GOTTEN: 25,
  VIGOR_NO_ENOUGH: 26,
  ALREADY_MAX_STATUS: 27,
  LEVEL_NO_ENOUGH: 28,
  BOOK_UPGRADE_FAILED: 29,
  STAMINA_NO_ENOUGH: 30,
  DISASTER_RELIEF_LIMIT: 31,
  LUCK_NO_ENOUGH: 32,
  HAS_WORSHIPED: 33,
  NO_PRISONER: 34,
  FAME_NO_ENOUGH: 35,
  VIP_LEVEL_NO_ENOUGH: 36,
  STORE_ITEM_NO_ENOUGH: 37,
  USER_NOT_FOUND: 38,
  NAME_EMPTY: 39,
  WEIXIN_ERR: 40,
  QQ_ERR: 41,
  PASSWORD_ERR: 42,
  SLOGON_ERR: 43,
  NO_CAN_JOIN_UNION: 44,
  UNION_NOT_FOUND: 45,
  UNION_FULL: 46,
  ROLE_NOT_CREATED: 47,
  REACH_LIMIT: 48,
  NO_ENOUGH: 49,
  PROPOSAL_NOT_FOUND: 50,
  UNION_NOT_COOLDOWN: 51,
  BANQUET_SEAT_TAKEN: 52,
  USER_NO_BANQUET: 53,
  UNION_DUNGEON_END: 54,
  UNION_DUNGEON_DEAD: 55,
  UNION_APPLICANT_NOT_FOUND: 56,
  APPLICANT_HAS_UNION: 57,
  ACTIVITY_END: 58,
  ACTIVITY_NOT_ACTIVE: 59,
  ACADEMY_SEAT_TAKEN: 60,
  NO_BUY_COUNT: 61,
  ACADEMY_KICK_ERR: 62,
  ACADEMY_NOT_COOLDOWN: 63,
  ACADEMY_EXP_NOT_ENOUGH: 64,
  NO_GIRL: 65,
  USER_NO_ACADEMY: 66,
  UNION_FORTUNE_NO_ENOUGH: 67,
  NO_ACADEMY_GROUP: 68,
  ACADEMY_USER_PROTECTED: 69,
  ONE_KEY_BATTLE_FORBIDDEN: 70,
  UNION_CONSTRUCT_LIMIT: 71,
  UNION_REWARD_TIME_ERR: 72,
  PRESIDENT_REWARD_GOTTEN: 73,
  REWARDS_EMPTY: 74,
  ITEM_TIMEOUT: 75,
  ID_MISMATCH: 76,
  END: 77,
  NO_CHANCE: 78,
  SUCCESS: 10000,
} as const;
export type Code = (typeof Code)[keyof typeof Code];

export const Action = {
  GET_RAND_USER_NAME: 1,
  CREATE_ROLE: 2,
  LOGIN: 3,
  HANDLE_ASSET: 4,
  HANDLE_AFFAIR: 5,
  UPGRADE_HERO: 6,
  USE_ITEM: 7,
  UPGRADE_CAREER: 8,
  PLAY_GIRL: 9,
  RANDOM_PLAY_GIRL: 10,
  UPGRADE_GIRL_SKILL: 21,
  GET_MAIN_TASK_REWARDS: 22,
  DAILY_TASK_GET_REWARDS: 23,
  GET_ACTIVE_TARGET_REWARDS: 24,
  START_STAGE_FIGHT: 25,
  START_STAGE_BOSS_FITHT: 26,
  GET_ACHIEVEMENT_REWARDS: 27,
  TRAIN_CHILD: 28,
  HERO_SKILL_UPGRADE: 29,
  PROMOTE_HERO: 30,
  UPGRADE_BOOK: 40,
  GUIDE_ADD_DONE: 41,
  VISIT: 42,
  MANUAL_DISASTER_RELIEF: 43,
  AUTO_DISASTER_RELIEF: 44,
  GET_RANKING_LIST: 45,
  WORSHIP: 46,
  PUNISH_PRISONER: 47,
  SET_ONE_KEY_PUNISH: 48,
  SEND_HERO_TO_SCHOOL: 49,
  FINISH_STUDY: 54,
  EXTEND_SCHOOL_SEAT: 55,
  ONE_KEY_FINISH_STUDY: 56,
  GET_RAND_CHILD_NAMES: 57,
  SET_CHILD_NAME: 58,
  DUNGEON_FIGHT: 59,
  GET_DUNGEON_RANK: 60,
  BUY_DUNGEON_CREDIT_GOOD: 61,
  GET_CHECKIN_REWARDS: 62,
  GET_MAIL_CONTENT: 63,
  GET_MAIL_PAGE: 74,
  RECEIVE_ALL_MAILS: 75,
  READ_ALL_MAILS: 76,
  GET_ATTACHMENT: 77,
  EXTEND_NURSERY_SEAT: 78,
  SEND_SENTENCE: 79,
  GET_CHANNEL_HISTORY: 80,
  GET_DUNGEON: 81,
  GET_VIP_REWARDS: 82,
  GIFT_GET: 83,
  GREET: 89,
  GET_STORE_ITEM: 90,
  GET_ACTIVITY_REWARDS: 91,
  GET_ACTIVITY_RANKING_LIST: 92,
  START_YAMEN_BATTLE: 93,
  BUY_YAMEN_BATTLE_ITEM: 94,
  BATTLE: 95,
  GET_BATTLE_LOTTERY: 96,
  GET_YAMEN_RANKING_LIST: 97,
  YAMEN_CHALLENGE: 98,
  YAMEN_SEARCH: 105,
  CREATE_UNION: 106,
  GET_UNION_DETAIL: 107,
  SET_UNION_INFO: 108,
  RANDOM_JOIN_UNION: 109,
  SEARCH_UNION: 110,
  GET_STORE_GIFT: 111,
  APPLY_FOR_UNION: 112,
  HANDLE_UNION_APPLICANT: 113,
  CONSTRUCT_UNION: 114,
  GET_UNION_MEMBERS: 119,
  SET_UNION_JOB: 120,
  EXIT_UNION: 121,
  EXILE_UNION_MEMBER: 122,
  GET_SHARE_REWARDS: 123,
  BUY_UNION_STORE_GOOD: 124,
  CHILD_TAKE_EXAM: 125,
  GET_UNION_RANKS: 126,
  PROPOSE: 127,
  GET_GLOBAL_PROPOSALS: 128,
  APPROVE_PROPOSAL: 134,
  CONFIRM_NEW_MARRIAGE: 135,
  REJECT_PROPOSAL: 136,
  STOP_PROPOSAL: 137,
  COMPOSITE_ITEM: 138,
  GET_PALACE: 139,
  HANDLE_CLOTH: 140,
  SET_PALACE_SLOGON: 141,
  GET_USER_INFO: 142,
  HOST_BANQUET: 143,
  GET_BANQUET_INFO: 147,
  ATTEND_BANQUET: 148,
  GET_BANQUET_RANK: 149,
  BUY_BANQUET_CREDIT_GOOD: 150,
  REFRESH_BANQUET_CREDIT_STORE: 151,
  SEARCH_BANQUET: 152,
  GET_UNION_DUNGEONS: 153,
  OPEN_UNION_DUNGEON: 154,
  UPGRADE_HERO_HALO: 155,
  ENTER_UNION_DUNGEON: 156,
  FIGHT_UNION_DUNGEON: 161,
  STORE_ACTIVITY_BUY_ITEM: 162,
  STORE_ACTIVITY_USE_ITEM: 163,
  STORE_ACTIVITY_GET_INFO: 164,
  ACTIVITY_RANKING_LIST_GET_REWARD: 165,
  BUY_ACTIVITY_CREDIT_ITEM: 166,
  CREATE_ACADEMY_GROUP: 167,
  ENTER_ACADEMY_GROUP: 168,
  GET_ACADEMY_RESULT: 169,
  ATTEND_ACADEMY_GROUP: 170,
  SET_ONE_KEY_PLAY: 179,
  NURSERY_ONE_KEY_RECOVER: 180,
  NURSERY_ONE_KEY_TRAIN: 181,
  ONE_KEY_VISIT: 182,
  ONE_KEY_HANDLE_ASSET: 183,
  ACADEMY_SEAT_PROTECT: 184,
  ACADEMY_SEAT_KICK: 185,
  UPGRADE_ACADEMY_BOOK: 186,
  SEARCH_ACADEMY: 187,
  DISSOLVE_UNION: 188,
  GET_UNION_TRANSFER_LSIT: 192,
  TRANSFER_UNION: 193,
  YAMEN_HISTORY_READ: 194,
  YAMEN_ONE_KEY_BATTLE: 195,
  GET_SHARE_TASK_REWARDS: 196,
  SHARE_SUCCESS: 197,
  TRADE: 198,
  TRADE_GET_RANK: 199,
  TRADE_ONE_KEY_GET_DATA: 200,
  TRADE_ONE_KEY: 201,
  UNION_CHARGE_ACTIVITY_GET_RECORDS: 211,
  AGGRESS: 212,
  AGGRESS_GET_RANK: 213,
  AGGRESS_ONE_KEY_GET_DATA: 214,
  AGGRESS_ONE_KEY: 215,
  REWARD_GET: 216,
  GET_LOTTERY_ACTIVITY_REWARD: 217,
} as const;
export type Action = (typeof Action)[keyof typeof Action];

export const Response = {
  HELLO: 0,
  STATUS: 11,
  RAND_USER_NAMES: 12,
  GAME: 13,
  ERROR: 14,
  RESOURCE: 15,
  ASSET_DATA: 16,
  AFFAIR_DATA: 17,
  ITEM_DATA: 18,
  CAREER: 19,
  HERO_DATA: 20,
  MAIN_TASK: 31,
  DAILY_TASK_DATA: 32,
  STAGE_FIGHT_RESULT: 33,
  STAGE: 34,
  STAGE_BOSS_FIGHT_RESULT: 35,
  ACHIEVEMENT: 36,
  NURSERY: 37,
  PAYMENT_DATA: 38,
  GIRL_DATA: 39,
  VISIT_DATA: 50,
  VISIT_RESULT: 51,
  RANK_DATA: 52,
  JAIL: 53,
  SCHOOL: 64,
  RAND_CHILD_NAMES: 65,
  DUNGEON: 66,
  FIGHT_MONGOLIAN_ARMY_RESULT: 67,
  FIGHT_WARLORD_RESULT: 68,
  DUNGEON_RANKING_LISTS: 69,
  CHECKIN: 70,
  MAIL: 71,
  MAIL_CONTENT: 72,
  MAIL_PAGE: 73,
  CHANNEL_DATA: 84,
  SENTENCE: 85,
  CHANNEL_HISTORY: 86,
  VIP_DATA: 87,
  GIFT_DATA: 88,
  PALACE: 99,
  STORE_DATA: 100,
  ACTIVITY_DATA: 101,
  ACTIVITY_RANKING_LIST: 102,
  YAMEN: 103,
  BATTLE_RESULT: 104,
  YAMEN_SEARCH_RESULT: 115,
  UNION_DATA: 116,
  SEARCH_UNION_RESULT: 117,
  CLEAR_UNION_APPLICANT: 118,
  SOCIAL_DATA: 129,
  USER: 130,
  MATCHMAKER: 131,
  UNION_RANKS: 132,
  GLOBAL_PROPOSALS: 133,
  MARRIAGE_DATA: 144,
  USER_INFO: 145,
  HOST_BANQUET_RESULT: 146,
  BANQUET: 157,
  BANQUET_DATA: 158,
  SEARCH_BANQUET_RESULT: 159,
  HERO_GROUP_UPDATE: 160,
  UNION_DUNGEON: 171,
  FIGHT_UNION_DUNGEON_RESULT: 172,
  STORE_ACTIVITY_USE_ITEM_RESULT: 173,
  STORE_ACTIVITY: 174,
  ACADEMY_DATA: 175,
  CREATE_ACADEMY_GROUP_RESULT: 176,
  ACADEMY_GROUP: 177,
  ACADEMY_GROUP_RESULT: 178,
  ONE_KEY_VISIT_RESULT: 189,
  ACADEMY_SEAT_KICK_RESULT: 190,
  SEARCH_ACADEMY_RESULT: 191,
  UNION_TRANSFER_LIST: 202,
  UNION: 203,
  YAMEN_ONE_KEY_BATTLE_RESULT: 204,
  TRADE_DATA: 205,
  TRADE_RESULT: 206,
  TRADE_RANK: 207,
  TRADE_ONE_KEY_DATA: 208,
  TRADE_ONE_KEY_RESULT: 209,
  UNION_CHARGE_ACTIVITY_RECORDS: 210,
  AGGRESS_DATA: 221,
  AGGRESS_RESULT: 222,
  AGGRESS_RANK: 223,
  AGGRESS_ONE_KEY_DATA: 224,
  AGGRESS_ONE_KEY_RESULT: 225,
  NEW_PAYMENT: 226,
} as const;
export type Response = (typeof Response)[keyof typeof Response];

export const Sex = {
  MALE: 1,
  FEMALE: 2,
} as const;
export type Sex = (typeof Sex)[keyof typeof Sex];

export interface Status {
  code: Code | null;
  desc: string | null;
  action: Action | null;
}

export interface Item {
  id: number | null;
  count: number | null;
  values: string[];
}

export interface Attr {
  id: string | null;
  value: number | null;
  talentCtb: number | null;
  girlCtb: number | null;
  elixirCtb: number | null;
  haloCtb: number | null;
}

export interface Recoverable {
  remain: number | null;
  limit: number | null;
  recoverTime: number | null;
}

export interface DayTime {
  hour: number | null;
  minute: number | null;
}

export interface StageInfo {
  chapterID: number | null;
  sectionID: number | null;
}

export interface UserInfo {
  serverID: string | null;
  userNum: string | null;
  name: string | null;
  avatarID: number | null;
  careerLevel: number | null;
  vipLevel: number | null;
  titleID: number | null;
  attrs: Attr[];
  unionName: string | null;
  exp: number | null;
  intimacy: number | null;
  stageInfo: StageInfo | null;
  gottenTitleIDs: number[];
  loginTime: number | null;
}

export interface RankUser {
  id: number | null;
  info: UserInfo | null;
  rank: number | null;
  score: number | null;
}

export interface UserRankingList {
  id: string | null;
  users: RankUser[];
  myRank: number | null;
  myScore: number | null;
  myStageInfo: StageInfo | null;
  hasWorshiped: boolean | null;
}

export interface RankUnion {
  union: Union | null;
  rank: number | null;
  score: number | null;
  id: number | null;
}

export interface UnionRankingList {
  unions: RankUnion[];
  myRank: number | null;
  myScore: number | null;
}

export interface Hello {
  name: string | null;
}

export const Error = {
  Type: {
    MULTI_LOGIN: 1,
  },
} as const;
export interface Error {
  type: Error.Type | null;
}
export declare namespace Error {
  type Type = (typeof Error.Type)[keyof typeof Error.Type];
}

export interface GetRandUserNames {
  count: number | null;
  serverID: string | null;
  lang: string | null;
}

export interface RandUserNames {
  maleNames: string[];
  femaleNames: string[];
}

export interface CreateRole {
  name: string | null;
  sex: Sex | null;
  avatarID: number | null;
  userID: string | null;
  serverID: string | null;
  lang: string | null;
}

export interface Login {
  token: string | null;
  deviceID: string | null;
  lang: string | null;
}

export interface Game {
  menu: Menu | null;
  home: Home | null;
  outdoor: Outdoor | null;
  misc: Misc | null;
}

export interface Menu {
  heroData: HeroData | null;
  itemData: ItemData | null;
  dailyTaskData: DailyTaskData | null;
  achievements: Achievement[];
  checkinData: CheckinData | null;
  vipData: VIPData | null;
  giftData: GiftData | null;
  storeData: StoreData | null;
}

export interface Home {
  user: User | null;
  career: Career | null;
  assetData: AssetData | null;
  resource: Resource | null;
  affairData: AffairData | null;
  girlData: GirlData | null;
  mainTask: MainTask | null;
  nursery: Nursery | null;
  matchmaker: Matchmaker | null;
  activityData: ActivityData | null;
}

export interface Outdoor {
  stage: Stage | null;
  visitData: VisitData | null;
  jail: Jail | null;
  school: School | null;
  dungeon: Dungeon | null;
  palace: Palace | null;
  yamen: Yamen | null;
  unionData: UnionData | null;
  banquetData: BanquetData | null;
  academyData: AcademyData | null;
  tradeData: Trade.Data | null;
  aggressData: Aggress.Data | null;
}

export interface Misc {
  paymentData: PaymentData | null;
  guide: Guide | null;
  mails: Mail[];
  channelData: ChannelData | null;
  socialData: SocialData | null;
}

export interface PaymentData {
  golds: GoldPayment[];
  monthCard: CardPayment | null;
  yearCard: CardPayment | null;
  show: boolean | null;
}

export interface GoldPayment {
  id: number | null;
  gold: number | null;
  price: number | null;
  bought: boolean | null;
}

export interface CardPayment {
  id: number | null;
  price: number | null;
  rewardGold: number | null;
  dailyGold: number | null;
  validDays: number | null;
  bought: boolean | null;
  expireAt: number | null;
}

export interface NewPayment {
  id: number | null;
}

export interface SocialData {
  shareTask: MainTask | null;
  dailyShare: DailyShare | null;
  assetRecover: AssetRecover | null;
}

export interface DailyShare {
  count: number | null;
  limit: number | null;
  cooldown: number | null;
  reward: Item[];
  canGetReward: boolean | null;
}

export interface AssetRecover {
  count: number | null;
  limit: number | null;
}

export interface GetShareRewards {}

export interface GetShareTaskRewards {}

export interface ShareSuccess {
  isAssetRecover: boolean | null;
}

export interface User {
  id: string | null;
  name: string | null;
  avatarID: number | null;
  sex: Sex | null;
  num: string | null;
  age: number | null;
  createTime: number | null;
  levelUpTime: number | null;
}

export interface GetUserInfo {
  serverID: string | null;
  userNum: string | null;
}

export interface Career {
  exp: number | null;
  power: number | null;
  attrs: Attr[];
  currentLevel: CareerLevel | null;
  nextLevel: CareerLevel | null;
  titleID: number | null;
  gottenTitleIDs: number[];
}

export interface CareerLevel {
  level: number | null;
  exp: number | null;
  unlockHeroID: number | null;
  businessLimit: number | null;
  agricultureLimit: number | null;
  militaryLimit: number | null;
  affairLimit: number | null;
  dailySalary: number | null;
}

export interface UpgradeCareer {}

export interface Resource {
  coin: number | null;
  grain: number | null;
  soldier: number | null;
  gold: number | null;
}

export interface AssetData {
  assets: Asset[];
  oneKeyNeedCareerLevel: number | null;
}

export interface Asset {
  id: number | null;
  type: string | null;
  relatedAttr: string | null;
  incomeType: string | null;
  incomeValue: number | null;
  consumeType: string | null;
  consumeValue: number | null;
  handleLimit: number | null;
  handleRemain: number | null;
  recoverTime: number | null;
}

export interface HandleAsset {
  type: string | null;
}

export interface OneKeyHandleAsset {}

export interface AffairData {
  affair: Affair | null;
  handleLimit: number | null;
  handleRemain: number | null;
  recoverTime: number | null;
}

export interface Affair {
  id: number | null;
  exp: number | null;
  reward: Item | null;
}

export const HandleAffair = {
  Option: {
    BAD: 1,
    GOOD: 2,
  },
} as const;
export interface HandleAffair {
  option: HandleAffair.Option | null;
}
export declare namespace HandleAffair {
  type Option = (typeof HandleAffair.Option)[keyof typeof HandleAffair.Option];
}

export const Guide = {
  Type: {
    HANDLE_ASSET: 1,
    UPGRADE_HERO: 2,
    STAGE: 3,
    GIRL: 4,
    CHILDREN: 5,
    YAMEN: 6,
    JAIL: 7,
    VISIT: 8,
    MATCHMAKER: 9,
    RESTAURANT: 10,
  },
} as const;
export interface Guide {
  done: Guide.Type[];
}
export declare namespace Guide {
  type Type = (typeof Guide.Type)[keyof typeof Guide.Type];
  interface AddDone {
    type: Guide.Type | null;
  }
}

export const MainTask = {
  Type: {
    ITEM_USE: 1,
    HANDLE_BUSINESS: 2,
    HANDLE_AGRICULTURE: 3,
    HANDLE_MILITARY: 4,
    HERO_LEVEL: 5,
    HANDLE_AFFAIR: 6,
    STAGE_FIGHT: 7,
    ANY_HERO_LEVEL: 8,
    POWER: 9,
    CAREER_LEVEL: 10,
    RANDOM_PLAY: 11,
    PLAY: 12,
    CHILDREN_NUM: 14,
    CHILDREN_TRAIN: 15,
    WORSHIP: 16,
    CHECKIN: 17,
    SCROLL_USE: 18,
    PUNISH_PRISONER: 19,
    VISIT: 20,
    GREET: 21,
    SCHOOL_LEARN: 22,
    YAMEN_BATTLE: 23,
    SCHOOL_SEAT: 24,
    CHILDREN_SEAT: 25,
    STORE_BUY: 26,
    CHALLENGE_BOOK: 27,
    UPGRADE_HERO_SKILL: 28,
    HERO_STATUS: 29,
    UPGRADE_GIRL_SKILL: 30,
    UNION_CONSTRUCT: 31,
    UNION_EXCHANGE: 32,
    CHILDREN_MARRIAGE: 33,
    GRANT_GIRL: 34,
    UNION_JOIN: 35,
    UNION_LEVEL: 36,
  },
} as const;
export interface MainTask {
  id: number | null;
  target: number | null;
  progress: number | null;
  type: MainTask.Type | null;
  unlockHeroID: number | null;
  rewards: Item[];
  isOver: boolean | null;
  params: number[];
}
export declare namespace MainTask {
  type Type = (typeof MainTask.Type)[keyof typeof MainTask.Type];
}

export interface GetMainTaskRewards {}

export interface DailyTaskData {
  tasks: DailyTask[];
  activePoints: number | null;
  targets: ActiveTarget[];
}

export const DailyTask = {
  ID: {
    UPGRADE_HERO: 1,
    HANDLE_BUSINESS: 2,
    HANDLE_AGRICULTURE: 3,
    HANDLE_MILITARY: 4,
    HANDLE_AFFAIR: 5,
    STAGE_FIGHT: 6,
    WORSHIP: 7,
    GET_SALARY: 8,
    UPGRADE_BOOK: 9,
    GET_MONTH_CARD_REWARD: 10,
    RANDOM_PLAY: 11,
    CHILDREN_TRAIN: 12,
    VISIT: 13,
    YAMEN_BATTLE: 14,
    SCHOOL_LEARN: 15,
    PUNISH_PRISONER: 16,
    UNION_CONSTRUCT: 17,
    ATTACK: 18,
    ATTEND_BANQUET: 19,
    GET_YEAR_CARD_REWARD: 20,
    TRADE: 21,
    SHARE: 22,
  },
} as const;
export interface DailyTask {
  id: DailyTask.ID | null;
  target: number | null;
  progress: number | null;
  gotten: boolean | null;
  rewardActivePoints: number | null;
  rewardExp: number | null;
  rewardGold: number | null;
}
export declare namespace DailyTask {
  type ID = (typeof DailyTask.ID)[keyof typeof DailyTask.ID];
  interface GetRewards {
    taskID: DailyTask.ID | null;
  }
}

export interface ActiveTarget {
  id: number | null;
  points: number | null;
  gotten: boolean | null;
  rewards: Item[];
}

export interface GetActiveTargetRewards {
  targetID: number | null;
}

export interface Achievement {
  id: number | null;
  progress: number | null;
  targets: AchievementTarget[];
}

export interface AchievementTarget {
  id: number | null;
  value: number | null;
  gotten: boolean | null;
  rewards: Item[];
}

export interface GetAchievementRewards {
  achievementID: number | null;
  targetID: number | null;
}

export interface Mail {
  id: number | null;
  title: string | null;
  read: boolean | null;
  hasAttachment: boolean | null;
  receivedAttachment: boolean | null;
  time: number | null;
}

export interface MailContent {
  id: number | null;
  text: string | null;
  attachments: Item[];
}

export interface GetMailContent {
  id: number;
}

export interface GetAttachment {
  id: number;
}

export interface GetMailPage {
  start: number;
  count: number;
}

export interface MailPage {
  mails: Mail[];
}

export interface ReceiveAllMails {}

export interface ReadAllMails {}

export interface Palace {
  hasGreeted: boolean | null;
  titles: Title[];
}

export interface Title {
  id: number | null;
  owners: TitleOwner[];
}

export interface TitleOwner {
  id: string | null;
  info: UserInfo | null;
  slogon: string | null;
  clear: boolean | null;
}

export interface GetPalace {}

export interface Greet {}

export interface SetPalaceSlogon {
  itemID: number | null;
  slogon: string | null;
}

export interface ItemData {
  items: Item[];
  compoundItems: CompoundItem[];
  clothItems: ClothItem[];
}

export interface CompoundItem {
  id: number | null;
  needItems: Item[];
  remainTime: number | null;
  compositeLimit: number | null;
  compositeRemain: number | null;
  clear: boolean | null;
}

export interface ClothItem {
  id: number | null;
  have: boolean | null;
  remainTime: number | null;
  clear: boolean | null;
}

export interface UseItem {
  itemID: number | null;
  count: number | null;
  targetID: number | null;
  params: string[];
}

export interface CompositeItem {
  itemID: number | null;
  num: number | null;
}

export interface HandleCloth {
  itemID: number | null;
  wear: boolean | null;
}

export interface StoreData {
  storeItems: StoreItem[];
  storeGifts: StoreGift[];
  remainTime: number | null;
  clear: boolean | null;
}

export interface StoreItem {
  id: number | null;
  itemId: number | null;
  gold: number | null;
  vipLevel: number | null;
  buyCount: number | null;
  clear: boolean | null;
}

export interface StoreGift {
  id: number | null;
  name: string | null;
  price: number | null;
  buyCount: number | null;
  items: Item[];
  vipLevel: number | null;
}

export interface GetStoreItem {
  id: number | null;
  count: number | null;
}

export interface GetStoreGift {
  id: number | null;
  count: number | null;
}

export interface CheckinData {
  today: number | null;
  todayGotten: boolean | null;
  checkins: Checkin[];
}

export interface Checkin {
  id: number | null;
  day: number | null;
  rewards: Item[];
}

export interface GetCheckinRewards {
  day: number | null;
}

export interface VIPData {
  level: number | null;
  currentCharge: number | null;
  levelRewards: VIPLevelReward[];
  getRewardsNeedCareerLevel: number | null;
  levelDatas: VIPLevelData[];
}

export interface VIPLevelReward {
  id: number | null;
  level: number | null;
  gotten: boolean | null;
  heroID: number | null;
  girlID: number | null;
  items: Item[];
}

export interface VIPLevelData {
  id: number | null;
  level: number | null;
  needCharge: number | null;
}

export interface GetVIPRewards {
  level: number | null;
}

export interface GiftData {
  gifts: Gift[];
  loginGift: LoginGift | null;
  rewards: Reward[];
}

export const Gift = {
  ID: {
    FIRST_CHARGE: 1,
    NEXT_DAY: 2,
    SEVEN_DAY: 3,
    WEIXIN_FOLLOW: 4,
  },
} as const;
export interface Gift {
  id: Gift.ID | null;
  canGet: boolean | null;
  gotten: boolean | null;
  heroID: number | null;
  girlID: number | null;
  items: Item[];
  needAge: number | null;
}
export declare namespace Gift {
  type ID = (typeof Gift.ID)[keyof typeof Gift.ID];
  interface Get {
    id: Gift.ID | null;
  }
}

export interface LoginGift {
  items: Item[];
  repeat: boolean | null;
}

export const Reward = {
  ID: {
    MAINTASK: 1,
    UNLOCK_GIRL: 2,
    UNLOCK_HERO: 3,
    CHILD_BIRTH: 4,
  },
} as const;
export interface Reward {
  id: Reward.ID | null;
  items: Item[];
  getLimit: number | null;
  getNum: number | null;
}
export declare namespace Reward {
  type ID = (typeof Reward.ID)[keyof typeof Reward.ID];
  interface Get {
    id: Reward.ID | null;
  }
}

export const HeroGroup = {
  NONE: 0,
  JIAN_CHEN: 1,
  JIN_GUO: 2,
  WARLORD: 3,
} as const;
export type HeroGroup = (typeof HeroGroup)[keyof typeof HeroGroup];

export interface HeroData {
  heroes: Hero[];
  statuses: HeroStatus[];
  bookStarDatas: BookStarData[];
  attrScrolls: AttrScroll[];
}

export interface HeroStatus {
  id: number | null;
  heroMaxLevel: number | null;
  bookMaxLevel: number | null;
  rewardBookExp: number | null;
  promoteItems: number[];
}

export interface Hero {
  id: number | null;
  level: number | null;
  advantages: string[];
  totalAttr: number | null;
  attrs: Attr[];
  upgradeUsedCoin: number | null;
  upgradeNeedCoin: number | null;
  totalTalent: number | null;
  bookExp: number | null;
  books: Book[];
  attack: number | null;
  stageFightStatus: FightStatus | null;
  skillExp: number | null;
  skills: HeroSkill[];
  status: number | null;
  dungeonFightStatus: FightStatus | null;
  groupID: HeroGroup | null;
  halos: HeroHalo[];
  UnionDungeonFightStatus: FightStatus | null;
}

export interface FightStatus {
  canFight: boolean | null;
  canRecover: boolean | null;
}

export const HeroSkill = {
  Type: {
    CRITICAL_RPOB: 1,
    CRITICAL_DAMAGE: 2,
  },
} as const;
export interface HeroSkill {
  id: HeroSkill.Type | null;
  level: number | null;
  isMaxLevel: boolean | null;
  value: number | null;
  nextValue: number | null;
  upgradeExp: number | null;
}
export declare namespace HeroSkill {
  type Type = (typeof HeroSkill.Type)[keyof typeof HeroSkill.Type];
  interface Upgrade {
    heroID: number | null;
    skillID: HeroSkill.Type | null;
  }
}

export interface Book {
  id: number | null;
  type: string | null;
  star: number | null;
  level: number | null;
  talent: number | null;
  upgradedTalent: number | null;
  academyAddLevel: number | null;
}

export interface BookStarData {
  star: number | null;
  scrollUpgradeProb: number | null;
  upgradeNeedExp: number | null;
  upgradeBookID: number | null;
  id: number | null;
}

export interface AttrScroll {
  attr: string | null;
  scrollID: number | null;
  id: number | null;
}

export const HeroHalo = {
  UpgradeType: {
    UNLOCK_HERO: 1,
    ITEM: 2,
  },
} as const;
export interface HeroHalo {
  id: number | null;
  level: number | null;
  isMaxLevel: boolean | null;
  enhanceAttr: string | null;
  value: number | null;
  nextLevelValue: number | null;
  upgradeType: HeroHalo.UpgradeType | null;
  upgradeGroup: number | null;
  upgradeItemID: number | null;
  upgradeValue: number | null;
}
export declare namespace HeroHalo {
  type UpgradeType = (typeof HeroHalo.UpgradeType)[keyof typeof HeroHalo.UpgradeType];
}

export interface HeroGroupUpdate {
  groupID: HeroGroup | null;
  unlockedHeroes: number[];
  haloID: number | null;
  haloLevel: number | null;
  haloEnhanceAttr: string | null;
  haloPrevLevelValue: number | null;
  haloValue: number | null;
  heroID: number | null;
}

export interface UpgradeHero {
  heroID: number | null;
}

export interface PromoteHero {
  heroID: number | null;
}

export const UpgradeBook = {
  Type: {
    SCROLL: 1,
    EXP: 2,
    BOOK: 3,
  },
} as const;
export interface UpgradeBook {
  type: UpgradeBook.Type | null;
  heroID: number | null;
  bookID: number | null;
}
export declare namespace UpgradeBook {
  type Type = (typeof UpgradeBook.Type)[keyof typeof UpgradeBook.Type];
}

export interface UpgradeHeroHalo {
  heroID: number | null;
  haloID: number | null;
}

export interface School {
  seats: SchoolSeat[];
  addBookExp: number | null;
  addSkillExp: number | null;
  totalStudyTime: number | null;
  extendNeedGold: number | null;
  seatsLimit: number | null;
  oneKeyFinishNeedSeats: number | null;
}

export interface SchoolSeat {
  id: number | null;
  heroID: number | null;
  remainStudyTime: number | null;
}

export interface SendHeroToSchool {
  heroID: number | null;
  seatID: number | null;
}

export interface FinishStudy {
  seatID: number;
}

export interface OneKeyFinishStudy {}

export interface ExtendSchoolSeat {}

export interface Stage {
  isOver: boolean | null;
  chapterID: number | null;
  sectionID: number | null;
  fightID: number | null;
  maxFight: number | null;
  enemy: StageEnemy | null;
  boss: StageBoss | null;
}

export interface StageEnemy {
  id: number | null;
  soldiers: number | null;
  maxSoldiers: number | null;
  force: number | null;
}

export interface StageBoss {
  id: number | null;
  hp: number | null;
  maxHP: number | null;
}

export interface StartStageFight {}

export interface StageFightResult {
  win: boolean | null;
  remainSoldiers: number | null;
  enemyRemainSoldiers: number | null;
  rewards: Item[];
}

export interface StartStageBossFight {
  heroID: number | null;
}

export interface StageBossFightResult {
  win: boolean | null;
  remainHP: number | null;
  rewards: Item[];
  fameIncr: number | null;
  dailyProduceFameIncr: number | null;
}

export interface Jail {
  prisoners: Prisoner[];
  fame: Fame | null;
  oneKeyPunishNeedPrisoners: number | null;
  oneKeyPunishOn: boolean | null;
}

export interface Fame {
  remain: number | null;
  limit: number | null;
  dailyProduce: number | null;
}

export interface Prisoner {
  id: number | null;
  hpPercent: number | null;
  punishNeedFame: number | null;
  punishLimit: number | null;
  rewards: Item[];
}

export interface PunishPrisoner {}

export interface SetOneKeyPunish {
  on: boolean | null;
}

export const Dungeon = {
  ID: {
    NONE: 0,
    MONGOLIAN_ARMY: 1,
    WARLORD: 2,
  },
} as const;
export interface Dungeon {
  currentDungeon: Dungeon.ID | null;
  nextDungeon: Dungeon.ID | null;
  nextRemainTime: number | null;
  timeInfos: Dungeon.TimeInfo[];
  warlord: Warlord | null;
  mongolianArmy: MongolianArmy | null;
  creditStore: DungeonCreditStore | null;
}
export declare namespace Dungeon {
  type ID = (typeof Dungeon.ID)[keyof typeof Dungeon.ID];
  interface Fight {
    id: Dungeon.ID | null;
    heroID: number | null;
  }
  interface TimeInfo {
    id: Dungeon.ID | null;
    startTime: DayTime | null;
    endTime: DayTime | null;
  }
}

export interface GetDungeon {}

export interface MongolianArmy {
  isOver: boolean | null;
  batch: number | null;
  hp: number | null;
  hpMax: number | null;
  recentReports: MongolianArmy.Report[];
}
export declare namespace MongolianArmy {
  interface Report {
    id: number | null;
    userName: string | null;
    titleID: number | null;
    batch: number | null;
    itemID: number | null;
  }
}

export interface FightMongolianArmyResult {
  win: boolean | null;
  rewards: Item[];
  score: number | null;
  credit: number | null;
}

export interface Warlord {
  hp: number | null;
  hpMax: number | null;
  damageRank: UserRankingList | null;
  result: WarlordResult | null;
}

export interface WarlordResult {
  win: boolean | null;
  killerID: string | null;
  killerName: string | null;
  attendNum: number | null;
  reward: WarlordRankReward | null;
}

export interface WarlordRankReward {
  rank: number | null;
  score: number | null;
  credit: number | null;
  item: Item | null;
}

export interface FightWarlordResult {
  damage: number | null;
  score: number | null;
  credit: number | null;
}

export interface GetDungeonRank {}

export interface DungeonRankingLists {
  scoreList: UserRankingList | null;
  killerList: WarlordKiller[];
}

export interface WarlordKiller {
  id: number | null;
  userID: string | null;
  userName: string | null;
  killAt: number | null;
}

export interface DungeonCreditStore {
  credits: number | null;
  goods: DungeonCreditGood[];
}

export interface DungeonCreditGood {
  id: number | null;
  item: Item | null;
  needCredit: number | null;
  remainBuyTimes: number | null;
}

export interface BuyDungeonCreditGood {
  id: number | null;
}

export interface GirlData {
  girls: Girl[];
  energyRemain: number | null;
  energyLimit: number | null;
  energyRecoverTime: number | null;
  oneKeyPlay: boolean | null;
  oneKeyPlayNeedVIPLevel: number | null;
}

export interface Girl {
  id: number | null;
  intimacy: number | null;
  charm: number | null;
  exp: number | null;
  childrenNum: number | null;
  heroID: number | null;
  playGold: number | null;
  skills: GirlSkill[];
}
export declare namespace Girl {
  interface UnlockCondition {
    type: string | null;
    value: number | null;
  }
}

export const GirlSkill = {
  EnhanceType: {
    VALUE: 1,
    PERCENTAGE: 2,
  },
} as const;
export interface GirlSkill {
  id: number | null;
  level: number | null;
  unlockIntimacy: number | null;
  enhanceAttr: string | null;
  enhanceType: GirlSkill.EnhanceType | null;
  value: number | null;
  nextValue: number | null;
  upgradeExp: number | null;
}
export declare namespace GirlSkill {
  type EnhanceType = (typeof GirlSkill.EnhanceType)[keyof typeof GirlSkill.EnhanceType];
}

export interface PlayGirl {
  girlID: number | null;
}

export interface RandomPlayGirl {}

export interface UpgradeGirlSkill {
  girlID: number | null;
  skillID: number | null;
}

export interface SetOneKeyPlay {
  on: boolean | null;
}

export interface Nursery {
  children: Child[];
  seats: number | null;
  isUnlocked: boolean | null;
  extendSeatNeedGold: number | null;
  seatsLimit: number | null;
  oneKeyNeedSeats: number | null;
}
export declare namespace Nursery {
  interface OneKeyRecover {}
  interface OneKeyTrain {}
}

export const Child = {
  Aptitude: {
    STUPID: 1,
    NORMAL: 2,
    CLEVER: 3,
    BRIGHT: 4,
    GENIUS: 5,
  },
  Status: {
    TS: 1,
    XC: 2,
    JR: 3,
    JS: 4,
    TH: 5,
    BY: 6,
    ZY: 7,
  },
} as const;
export interface Child {
  id: number | null;
  motherID: number | null;
  name: string | null;
  sex: Sex | null;
  aptitude: Child.Aptitude | null;
  attrs: Attr[];
  exp: number | null;
  upgradeExp: number | null;
  level: number | null;
  maxLevel: number | null;
  vigor: Recoverable | null;
  status: Child.Status | null;
  spouse: Child.Spouse | null;
  avatarID: number | null;
  proposeInfo: ProposeInfo | null;
}
export declare namespace Child {
  type Aptitude = (typeof Child.Aptitude)[keyof typeof Child.Aptitude];
  type Status = (typeof Child.Status)[keyof typeof Child.Status];
  interface Spouse {
    name: string | null;
    sex: Sex | null;
    status: Child.Status | null;
    attr: number | null;
    parentName: string | null;
    time: number | null;
  }
}

export interface TrainChild {
  childID: number | null;
}

export interface GetRandChildNames {
  sex: Sex | null;
  count: number | null;
}

export interface RandChildNames {
  names: string[];
}

export interface SetChildName {
  childID: number | null;
  name: string | null;
}

export interface ExtendNurserySeat {}

export interface ChildTakeExam {
  childID: number | null;
}

export interface Matchmaker {
  single: Child[];
  married: Child[];
  proposePresents: ProposePresent[];
  hasNewMarriage: boolean | null;
  marriageRecords: MarriageRecord[];
  userProposals: Proposal[];
}

export interface ProposeInfo {
  type: Propose.Type | null;
  status: ProposeStatus.Type | null;
  targetName: string | null;
  targetNum: string | null;
  remainTime: number | null;
}

export const ProposeStatus = {
  Type: {
    PROPOSING: 1,
    REJECTED: 2,
    TIMEOUT: 3,
    SUCCESS: 4,
  },
} as const;
export interface ProposeStatus {}
export declare namespace ProposeStatus {
  type Type = (typeof ProposeStatus.Type)[keyof typeof ProposeStatus.Type];
}

export const ProposePresent = {
  Type: {
    GOLD: 1,
    ITEM: 2,
  },
} as const;
export interface ProposePresent {
  id: number | null;
  status: Child.Status | null;
  needGold: number | null;
  itemID: number | null;
}
export declare namespace ProposePresent {
  type Type = (typeof ProposePresent.Type)[keyof typeof ProposePresent.Type];
}

export const Propose = {
  Type: {
    USER: 1,
    SERVER: 2,
  },
} as const;
export interface Propose {
  type: Propose.Type | null;
  childID: number | null;
  userNum: string | null;
  present: ProposePresent.Type | null;
}
export declare namespace Propose {
  type Type = (typeof Propose.Type)[keyof typeof Propose.Type];
}

export interface StopProposal {
  childID: number | null;
}

export interface GetGlobalProposals {
  childID: number | null;
}

export interface GlobalProposals {
  proposals: Proposal[];
}

export interface Proposal {
  id: number | null;
  name: string | null;
  sex: Sex | null;
  status: Child.Status | null;
  attrs: number | null;
  parentName: string | null;
  clear: boolean | null;
}

export interface ApproveProposal {
  type: Propose.Type | null;
  childID: number | null;
  present: ProposePresent.Type | null;
  proposalID: number | null;
}

export interface RejectProposal {
  proposalID: number | null;
  rejectAll: boolean | null;
}

export interface ConfirmNewMarriage {}

export interface MarriageData {
  marriages: Marriage[];
}

export interface Marriage {
  child: Child | null;
  rewards: Item[];
}

export interface MarriageRecord {
  id: string | null;
  userName: string | null;
  times: number | null;
}

export interface VisitData {
  luck: number | null;
  Stamina: Recoverable | null;
  autoDisasterRelief: AutoDisasterRelief | null;
  disasterReliefs: DisasterRelief[];
  oneKeyNeedVIPLevel: number | null;
}

export interface AutoDisasterRelief {
  luck: number | null;
  useCoin: boolean | null;
  useGrain: boolean | null;
}

export interface DisasterRelief {
  id: number | null;
  consumeType: string | null;
  consumeValue: number | null;
  addLuck: number | null;
}

export interface ManualDisasterRelief {
  id: number | null;
}

export interface Visit {}

export const VisitResult = {
  Type: {
    EMPTY: 1,
    RESOURCE_ADD: 2,
    RESOURCE_SUB: 3,
    GIRL_MEET: 4,
    GIRL_ADD_INTIMACY: 5,
    GIRL_UNLOCK: 6,
  },
} as const;
export interface VisitResult {
  type: VisitResult.Type | null;
  placeID: number | null;
  npcID: number | null;
  girlID: number | null;
  resource: Item | null;
  addedIntimacy: number | null;
  id: number | null;
}
export declare namespace VisitResult {
  type Type = (typeof VisitResult.Type)[keyof typeof VisitResult.Type];
}

export interface OneKeyVisit {}
export declare namespace OneKeyVisit {
  interface Result {
    visits: VisitResult[];
  }
}

export const Yamen = {
  BattleType: {
    NORMAL: 1,
    CHALLENGE: 2,
    REVENGE: 3,
    HUNT: 4,
  },
} as const;
export interface Yamen {
  isUnlocked: boolean | null;
  hasStarted: boolean | null;
  orbs: number | null;
  score: number | null;
  battleTimesInfo: YamenBattleTimesInfo | null;
  hero: YamenHero | null;
  opponent: YamenOpponent | null;
  store: YamenBattleStore | null;
  lotteryData: BattleLotteryData | null;
  history: YamenHistory | null;
  newsBoard: YamenNewsBoard | null;
  scoreRankingList: UserRankingList | null;
  hasChallengedHeroes: number[];
  clearChallengedHeroes: boolean | null;
  conf: YamenConf | null;
}
export declare namespace Yamen {
  type BattleType = (typeof Yamen.BattleType)[keyof typeof Yamen.BattleType];
}

export interface YamenConf {
  OneKeyBattleVIP: number | null;
}

export interface YamenBattleTimesInfo {
  battleRemainTimes: number | null;
  cooldownTime: number | null;
  hasHero: boolean | null;
  battleCommandTimesLimit: number | null;
  battleCommandRemainTimes: number | null;
}

export interface YamenHero {
  id: number | null;
  heroID: number | null;
  level: number | null;
  talent: number | null;
  hp: number | null;
  hpMax: number | null;
  attackAugment: number | null;
  skillAugment: number | null;
  status: number | null;
}

export interface YamenOpponent {
  name: string | null;
  score: number | null;
  totalHeroNum: number | null;
  remainHeroNum: number | null;
  currentHeroes: YamenHero[];
  type: Yamen.BattleType | null;
}

export interface YamenBattleStore {
  items: YamenBattleItem[];
}

export const YamenBattleItem = {
  Type: {
    ATTACK: 1,
    SKILL: 2,
    HP: 3,
  },
  Level: {
    LOW: 1,
    MIDDLE: 2,
    HIGH: 3,
  },
  Currency: {
    ORB: 1,
    GOLD: 2,
  },
} as const;
export interface YamenBattleItem {
  id: number | null;
  type: YamenBattleItem.Type | null;
  level: YamenBattleItem.Level | null;
  value: number | null;
  currency: YamenBattleItem.Currency | null;
  price: number | null;
  hasBought: boolean | null;
}
export declare namespace YamenBattleItem {
  type Type = (typeof YamenBattleItem.Type)[keyof typeof YamenBattleItem.Type];
  type Level = (typeof YamenBattleItem.Level)[keyof typeof YamenBattleItem.Level];
  type Currency = (typeof YamenBattleItem.Currency)[keyof typeof YamenBattleItem.Currency];
}

export interface BuyYamenBattleItem {
  id: number | null;
}

export interface StartYamenBattle {}

export interface Battle {
  id: number | null;
}

export interface BattleResult {
  attackFirst: boolean | null;
  progresses: BattleProgress[];
  win: boolean | null;
  score: number | null;
  bookExp: number | null;
  orbs: number | null;
  winNum: number | null;
  lotteryRemainNum: number | null;
  lotteryData: BattleLotteryData | null;
  killAll: boolean | null;
}

export interface BattleProgress {
  damage: number | null;
  critical: boolean | null;
}

export interface BattleLotteryData {
  heroID: number | null;
  rewards: BattleLotteryReward[];
}

export interface BattleLotteryReward {
  id: number | null;
  item: Item | null;
}

export interface GetBattleLottery {
  id: number | null;
}

export interface YamenOneKeyBattle {}
export declare namespace YamenOneKeyBattle {
  interface Result {
    winNum: number | null;
    score: number | null;
    bookExp: number | null;
    orbs: number | null;
    lotteryRewards: Item[];
  }
}

export interface YamenHistory {
  defenseRecords: YamenDefenseRecord[];
  enemies: YamenEnemy[];
  unreadNum: number | null;
}
export declare namespace YamenHistory {
  interface Read {}
}

export interface YamenDefenseRecord {
  id: number | null;
  userName: string | null;
  userScore: number | null;
  heroID: number | null;
  winNum: number | null;
  score: number | null;
  time: number | null;
}

export interface YamenEnemy {
  id: number | null;
  userName: string | null;
  userScore: number | null;
  careerLevel: number | null;
  power: number | null;
  time: number | null;
}

export interface YamenNewsBoard {
  news: YamenNews[];
  clear: boolean | null;
  lastChallengeID: number | null;
}

export interface YamenNews {
  id: number | null;
  attackerID: string | null;
  attacker: string | null;
  defender: string | null;
  heroID: number | null;
  winNum: number | null;
  time: number | null;
  killAll: boolean | null;
  type: Yamen.BattleType | null;
}

export interface YamenChallenge {
  type: Yamen.BattleType;
  newsID: number | null;
  enemyID: number | null;
  heroID: number | null;
}

export interface YamenSearch {
  userNum: string | null;
}

export interface YamenSearchResult {
  name: string | null;
  careerLevel: number | null;
  power: number | null;
  heroNum: number | null;
  score: number | null;
  rank: number | null;
  avatarID: number | null;
}

export interface GetYamenRankingList {}

export const Aggress = {
  Enemy: {
    Type: {
      MINION: 1,
      PRISONER: 2,
    },
  },
} as const;
export interface Aggress {
  enemyID: number | null;
}
export declare namespace Aggress {
  interface Data {
    conf: Aggress.Conf | null;
    batch: number | null;
    enemies: Aggress.Enemy[];
    oneKeyUnlocked: boolean | null;
  }
  interface GetRank {}
  interface OneKey {
    batch: number | null;
  }
  namespace OneKey {
    interface Data {
      consumeSoldiers: number[];
    }
    interface GetData {}
    interface Result {
      winNum: number | null;
      score: number | null;
      exp: number | null;
      rewards: Item[];
    }
  }
  interface Rank {
    userRank: UserRankingList | null;
  }
  interface Result {
    win: boolean | null;
    consumeSoldiers: number | null;
    score: number | null;
    exp: number | null;
    rewards: Item[];
    enemyConsumeSoldiers: number | null;
  }
  interface Conf {
    unlockChapterID: number | null;
    unlockOneKeyWinNum: number | null;
  }
  interface Enemy {
    id: number | null;
    type: Aggress.Enemy.Type | null;
    typeID: number | null;
    score: number | null;
    exp: number | null;
    rewards: Item[];
    force: number | null;
    soldiers: number | null;
  }
  namespace Enemy {
    type Type = (typeof Aggress.Enemy.Type)[keyof typeof Aggress.Enemy.Type];
  }
}

export interface Trade {
  placeID: number | null;
}
export declare namespace Trade {
  interface Data {
    conf: Trade.Conf | null;
    place: Trade.Place | null;
    oneKeyUnlocked: boolean | null;
  }
  interface GetRank {}
  interface OneKey {
    placeID: number | null;
  }
  namespace OneKey {
    interface Data {
      consumeCoins: number[];
    }
    interface GetData {}
    interface Result {
      consumeCoins: number | null;
      winNum: number | null;
      score: number | null;
      rewards: Item[];
    }
  }
  interface Rank {
    userRank: UserRankingList | null;
  }
  interface Result {
    win: boolean | null;
    consumeCoins: number | null;
    placeID: number | null;
    rewards: Item[];
    score: number | null;
    placeConsumeCoins: number | null;
  }
  interface Conf {
    unlockOneKeyWinNum: number | null;
    unlockCareerLevel: number | null;
  }
  interface Place {
    id: number | null;
    intel: number | null;
    coins: number | null;
    rewards: Item[];
  }
}

export const Region = {
  LOCAL: 1,
  CROSS: 2,
} as const;
export type Region = (typeof Region)[keyof typeof Region];

export interface GetRankingList {
  region: Region;
  rankID: string | null;
  all: boolean | null;
}

export interface RankData {
  localLists: UserRankingList[];
}

export interface Worship {
  region: Region;
  rankID: string | null;
}

export interface UnionData {
  conf: UnionConf | null;
  isUnlocked: boolean | null;
  applyingUnions: number[];
  exitCooldownTime: number | null;
  union: Union | null;
  job: Union.Job | null;
  contributions: number | null;
  totalContributions: number | null;
  applicants: UnionApplicant[];
  constructionData: UnionConstructionData | null;
  store: UnionStore | null;
  dissolved: UnionDissolved | null;
}

export interface UnionConf {
  createNeedGold: number | null;
  dungeonStartTime: DayTime | null;
  dungeonEndTime: DayTime | null;
  transferNeedJob: Union.Job | null;
  transferNeedFortune: number | null;
  transferNeedDays: number | null;
}

export const Union = {
  Job: {
    JOB_PRESIDENT: 1,
    JOB_VICE_PRESIDENT: 2,
    JOB_ELITE: 3,
    JOB_MEMBER: 4,
  },
} as const;
export interface Union {
  id: number | null;
  info: UnionBasicInfo | null;
  allowRandomJoin: boolean | null;
  levelData: UnionLevelData | null;
  exp: number | null;
  fortune: number | null;
  memberNum: number | null;
  power: number | null;
  members: UnionMember[];
  newsBoard: UnionNewsBoard | null;
  dungeons: UnionDungeon[];
}
export declare namespace Union {
  type Job = (typeof Union.Job)[keyof typeof Union.Job];
}

export interface UnionLevelData {
  level: number | null;
  upgradeNeedExp: number | null;
  memberNumLimit: number | null;
  vicePresidentLimit: number | null;
  eliteLimit: number | null;
}

export interface UnionBasicInfo {
  name: string | null;
  presidentName: string | null;
  weixin: string | null;
  qq: number | null;
  password: string | null;
  slogonOut: string | null;
  slogonIn: string | null;
}

export interface UnionMember {
  id: string | null;
  name: string | null;
  job: Union.Job | null;
  construction: UnionConstruction.ID | null;
  userInfo: UserInfo | null;
  contributions: number | null;
  totalcontributions: number | null;
}

export interface UnionApplicant {
  id: string | null;
  info: UserInfo | null;
}

export interface CreateUnion {
  info: UnionBasicInfo | null;
  allowRandomJoin: boolean | null;
}

export interface SetUnionInfo {
  info: UnionBasicInfo | null;
  allowRandomJoin: boolean | null;
}

export interface DissolveUnion {}

export interface UnionDissolved {
  unionName: string | null;
  presidentName: string | null;
}

export interface GetUnionDetail {
  unionID: number | null;
}

export interface SearchUnion {
  unionID: number | null;
}

export interface SearchUnionResult {
  union: Union | null;
}

export interface RandomJoinUnion {}

export interface ApplyForUnion {
  unionID: number | null;
}

export interface HandleUnionApplicant {
  applicantID: string | null;
  accept: boolean | null;
  rejectAll: boolean | null;
}

export interface ClearUnionApplicant {
  applicantID: string | null;
  clearAll: boolean | null;
}

export interface GetUnionMembers {}

export interface SetUnionJob {
  memberID: string | null;
  job: Union.Job | null;
}

export interface ExileUnionMember {
  memberID: string | null;
}

export interface ExitUnion {}

export interface GetUnionTransferList {}

export interface UnionTransferList {
  members: UnionMember[];
}

export interface TransferUnion {
  memberID: string | null;
}

export interface GetUnionRanks {}

export interface UnionRanks {
  expRank: UnionRankingList | null;
}

export interface UnionConstructionData {
  today: UnionConstruction.ID | null;
  constructions: UnionConstruction[];
}

export const UnionConstruction = {
  ID: {
    NONE: 0,
    LOW: 1,
    MIDDLE: 2,
    HIGH: 3,
    ITEM: 4,
    GREAT_ITME: 5,
  },
} as const;
export interface UnionConstruction {
  id: UnionConstruction.ID | null;
  needItem: Item | null;
  unionExp: number | null;
  unionFortune: number | null;
  contribution: number | null;
}
export declare namespace UnionConstruction {
  type ID = (typeof UnionConstruction.ID)[keyof typeof UnionConstruction.ID];
}

export interface ConstructUnion {
  id: UnionConstruction.ID | null;
}

export interface UnionStore {
  goods: UnionStoreGood[];
}

export interface UnionStoreGood {
  id: number | null;
  isUnlocked: boolean | null;
  itemID: number | null;
  needContributions: number | null;
  remainBuyTimes: number | null;
  unlockLevel: number | null;
}

export interface BuyUnionStoreGood {
  goodID: number | null;
}

export interface UnionNewsBoard {
  news: UnionNews[];
  clear: boolean | null;
}

export const UnionNews = {
  Type: {
    CREATE: 1,
    JOIN: 2,
    EXIT: 3,
    SET_JOB: 4,
    RANDOM_JOIN: 5,
    EXILE: 6,
    CONSTRUCT: 7,
    OPEN_DUNGEON: 8,
    KILL_BOSS: 9,
    TRANSFER: 10,
  },
} as const;
export interface UnionNews {
  id: number | null;
  type: UnionNews.Type | null;
  actor: string | null;
  time: number | null;
  setJob: UnionSetJobNews | null;
  randomJoin: UnionRandomJoinNews | null;
  construct: UnionConstructNews | null;
  exile: UnionExileNews | null;
  openDungeon: UnionOpenDungeonNews | null;
  killBoss: UnionKillBossNews | null;
  transfer: UnionTransferNews | null;
}
export declare namespace UnionNews {
  type Type = (typeof UnionNews.Type)[keyof typeof UnionNews.Type];
}

export interface UnionSetJobNews {
  performer: string | null;
  performerJob: Union.Job | null;
  job: Union.Job | null;
}

export interface UnionRandomJoinNews {
  allow: boolean | null;
}

export interface UnionConstructNews {
  id: UnionConstruction.ID | null;
}

export interface UnionExileNews {
  target: string | null;
}

export interface UnionOpenDungeonNews {
  dungeonID: number | null;
  type: OpenUnionDungeon.Type | null;
  value: number | null;
}

export interface UnionKillBossNews {
  dungeonID: number | null;
  reward: Item | null;
}

export interface UnionTransferNews {
  acceptor: string | null;
}

export const UnionDungeon = {
  Status: {
    WAIT: 0,
    RUN: 1,
    END: 2,
  },
} as const;
export interface UnionDungeon {
  id: number | null;
  rewardContribution: number | null;
  rewardUnionExp: number | null;
  status: UnionDungeon.Status | null;
  hp: number | null;
  maxHP: number | null;
  openNeedFortune: number | null;
  openNeedGold: number | null;
  remainTime: number | null;
  fightRecords: UnionDungeon.FightRecord[];
  damageRank: UnionDungeon.DamageRank | null;
}
export declare namespace UnionDungeon {
  type Status = (typeof UnionDungeon.Status)[keyof typeof UnionDungeon.Status];
  interface FightRecord {
    id: number | null;
    userName: string | null;
    heroID: number | null;
    damage: number | null;
    time: number | null;
  }
  interface DamageRank {
    users: UnionDungeon.DamageRankUser[];
    killerName: string | null;
    unionExp: number | null;
  }
  interface DamageRankUser {
    id: string | null;
    rank: number | null;
    name: string | null;
    damage: number | null;
    contribution: number | null;
  }
}

export interface GetUnionDungeons {}

export const OpenUnionDungeon = {
  Type: {
    FORTUNE: 1,
    GOLD: 2,
  },
} as const;
export interface OpenUnionDungeon {
  dungeonID: number | null;
  type: OpenUnionDungeon.Type | null;
}
export declare namespace OpenUnionDungeon {
  type Type = (typeof OpenUnionDungeon.Type)[keyof typeof OpenUnionDungeon.Type];
}

export interface EnterUnionDungeon {
  dungeonID: number | null;
}

export interface FightUnionDungeon {
  dungeonID: number | null;
  heroID: number | null;
}

export interface FightUnionDungeonResult {
  damage: number | null;
  contribution: number | null;
  kill: boolean | null;
  killReward: Item | null;
  dungeon: UnionDungeon | null;
}

export const Channel = {
  ID: {
    LOCAL: 1,
    CROSS: 2,
    UNION: 3,
  },
} as const;
export interface Channel {}
export declare namespace Channel {
  type ID = (typeof Channel.ID)[keyof typeof Channel.ID];
}

export interface ChannelData {
  localHistory: ChannelHistory | null;
  crossHistory: ChannelHistory | null;
  unionHistory: ChannelHistory | null;
}

export interface ChannelHistory {
  channelId: Channel.ID | null;
  sentences: Sentence[];
}

export interface GetChannelHistory {
  channelId: Channel.ID | null;
  sentenceId: number | null;
  count: number | null;
}

export interface Sentence {
  id: number | null;
  user: UserInfo | null;
  channelId: Channel.ID | null;
  text: string | null;
  time: number | null;
}

export interface SendSentence {
  channelId: Channel.ID | null;
  text: string | null;
}

export interface BanquetData {
  unlockCareerLevel: number | null;
  types: BanquetType[];
  gifts: BanquetGift[];
  myBanquetID: number | null;
  banquets: Banquet[];
  remainAttendTimes: number | null;
  attendTimesLimit: number | null;
  history: BanquetHistory | null;
  credit: number | null;
  scoreRankingList: UserRankingList | null;
  store: BanquetCreditStore | null;
}

export interface Banquet {
  id: number | null;
  type: BanquetType.ID | null;
  hostedByAlly: boolean | null;
  host: BanquetHost | null;
  seatsNum: number | null;
  score: number | null;
  credit: number | null;
  guestNum: number | null;
  remainTime: number | null;
  seats: BanquetSeat[];
  guestRecords: BanquetGuestRecord[];
  offlineGuestRecords: number[];
  isOver: boolean | null;
  clear: boolean | null;
}

export interface BanquetHost {
  Name: string | null;
  Num: string | null;
  avatarID: number | null;
  careerLevel: number | null;
  titleID: number | null;
}

export interface BanquetSeat {
  id: number | null;
  guestID: string | null;
  guestName: string | null;
  guestSex: Sex | null;
  guestAvatarID: number | null;
  disturbed: boolean | null;
  titleID: number | null;
  giftID: number | null;
  careerLevel: number | null;
}

export interface BanquetGuestRecord {
  id: number | null;
  guestName: string | null;
  gift: Item | null;
  score: number | null;
}

export const BanquetType = {
  ID: {
    HOME: 1,
    OFFICE: 2,
  },
} as const;
export interface BanquetType {
  id: BanquetType.ID | null;
  needItems: Item[];
  needGold: number | null;
  seatsNum: number | null;
  canBePrivate: boolean | null;
}
export declare namespace BanquetType {
  type ID = (typeof BanquetType.ID)[keyof typeof BanquetType.ID];
}

export interface HostBanquet {
  type: BanquetType.ID | null;
  public: boolean | null;
}

export interface HostBanquetResult {
  banquet: Banquet | null;
}

export interface GetBanquetInfo {
  banquetID: number | null;
}

export interface SearchBanquet {
  userNum: string | null;
}

export interface SearchBanquetResult {
  banquet: Banquet | null;
}

export interface BanquetGift {
  id: number | null;
  item: Item | null;
  score: number | null;
  consumeTimes: boolean | null;
}

export interface AttendBanquet {
  banquetID: number | null;
  seatID: number | null;
  giftID: number | null;
}

export interface BanquetHistory {
  records: BanquetRecord[];
  enemies: BanquetEnemy[];
}

export interface BanquetRecord {
  id: number | null;
  type: BanquetType.ID | null;
  guestNum: number | null;
  disturbanceNum: number | null;
  time: number | null;
  score: number | null;
  credit: number | null;
}

export interface BanquetEnemy {
  id: number | null;
  userName: string | null;
  time: number | null;
  banquetID: number | null;
  userNum: string | null;
}

export interface GetBanquetRank {}

export interface BanquetCreditStore {
  goods: BanquetCreditGood[];
  goldRefreshRemain: number | null;
  goldRefreshLimit: number | null;
  refreshNeedGold: number | null;
  refreshRemainTime: number | null;
}

export interface BanquetCreditGood {
  id: number | null;
  itemID: number | null;
  needCredit: number | null;
  remainBuyTimes: number | null;
  discount: number | null;
}

export interface BuyBanquetCreditGood {
  goodID: number | null;
}

export interface RefreshBanquetCreditStore {}

export interface AcademyData {
  conf: AcademyConf | null;
  createExpRate: number | null;
  myGroupID: number | null;
  hasResult: boolean | null;
  groups: AcademyGroup[];
  exp: number | null;
  cooldownRemain: number | null;
  bookLevel: number | null;
  books: AcademyBook[];
}

export interface AcademyConf {
  unlockCareerLevel: number | null;
  createGroupItem: number | null;
  protectItemID: number | null;
  protectTime: number | null;
  cooldownTime: number | null;
  hostExpIncr: number | null;
  titleExpIncrs: number[];
}

export interface AcademyGroup {
  id: number | null;
  hostName: string | null;
  hostCareerLevel: number | null;
  remainTime: number | null;
  expRate: number | null;
  seats: AcademySeat[];
  news: AcademyNews[];
  clear: boolean | null;
}

export const AcademySeat = {
  KickResult: {
    Reason: {
      TITLE: 1,
      CAREER_LEVEL: 2,
      EXP: 3,
    },
  },
} as const;
export interface AcademySeat {
  id: number | null;
  hasUser: boolean | null;
  userInfo: UserInfo | null;
  exp: number | null;
  protectRemainTime: number | null;
  canKick: boolean | null;
  expIncr: number | null;
}
export declare namespace AcademySeat {
  interface Kick {
    groupID: number | null;
    seatID: number | null;
    userNum: string | null;
  }
  interface KickResult {
    win: boolean | null;
    reason: AcademySeat.KickResult.Reason | null;
    group: AcademyGroup | null;
  }
  namespace KickResult {
    type Reason = (typeof AcademySeat.KickResult.Reason)[keyof typeof AcademySeat.KickResult.Reason];
  }
  interface Protect {}
}

export const AcademyNews = {
  Type: {
    CREATE: 1,
    ATTEND: 2,
    PROTECT: 3,
    KICK: 4,
  },
} as const;
export interface AcademyNews {
  id: number | null;
  userName: string | null;
  type: AcademyNews.Type | null;
  time: number | null;
  kickInfo: AcademyNews.KickInfo | null;
}
export declare namespace AcademyNews {
  type Type = (typeof AcademyNews.Type)[keyof typeof AcademyNews.Type];
  interface KickInfo {
    targetName: string | null;
    win: boolean | null;
  }
}

export interface CreateAcademyGroup {}
export declare namespace CreateAcademyGroup {
  interface Result {
    group: AcademyGroup | null;
  }
}

export interface EnterAcademyGroup {
  groupID: number | null;
}

export interface AttendAcademyGroup {
  groupID: number | null;
  seatID: number | null;
}

export interface SearchAcademy {
  userNum: string | null;
}
export declare namespace SearchAcademy {
  interface Result {
    isHost: boolean | null;
    usersCount: number | null;
    usersLimit: number | null;
    group: AcademyGroup | null;
  }
}

export interface GetAcademyResult {}

export const AcademyGroupResult = {
  Type: {
    FINISH: 1,
    KICKED: 2,
  },
} as const;
export interface AcademyGroupResult {
  type: AcademyGroupResult.Type | null;
  minutes: number | null;
  exp: number | null;
  kicker: string | null;
}
export declare namespace AcademyGroupResult {
  type Type = (typeof AcademyGroupResult.Type)[keyof typeof AcademyGroupResult.Type];
}

export interface AcademyBook {
  id: number | null;
  level: number | null;
  upgradeBookID: number | null;
  upgradeBookType: string | null;
  needExp: number | null;
}

export interface UpgradeAcademyBook {}

export interface ActivityData {
  chargeActivities: TargetActivity[];
  timeActivities: TargetActivity[];
  rankActivities: RankActivity[];
  heroActivities: HeroActivity[];
  storeActivities: StoreActivity[];
  unionRankActivities: UnionRankActivity[];
  unionChargeActivities: UnionChargeActivity[];
  lotteryActivities: LotteryActivity[];
}

export interface ActivityInfo {
  isDead: boolean | null;
  startTime: number | null;
  endTime: number | null;
  remainTime: number | null;
}

export interface TargetActivity {
  id: number | null;
  type: string | null;
  info: ActivityInfo | null;
  progress: number | null;
  targets: ActivityTarget[];
}

export interface ActivityTarget {
  id: number | null;
  score: number | null;
  canGet: boolean | null;
  gotten: boolean | null;
  rewards: Item[];
  specialRewards: Item[];
}

export interface GetActivityRewards {
  activityType: string | null;
  activityID: number | null;
  targetID: number | null;
  specialRewardID: number | null;
}

export interface RankActivity {
  id: number | null;
  type: string | null;
  info: ActivityInfo | null;
  rankRewards: ActivityRankReward[];
  rewardGotten: boolean | null;
}

export interface ActivityRankReward {
  id: number | null;
  startRank: number | null;
  endRank: number | null;
  items: Item[];
}

export interface UnionRankActivity {
  id: number | null;
  type: string | null;
  info: ActivityInfo | null;
  unionRankRewards: ActivityUnionRankReward[];
  rewardGotten: boolean | null;
}

export interface ActivityUnionRankReward {
  id: number | null;
  startRank: number | null;
  endRank: number | null;
  presidentRewards: Item[];
  memberRewards: Item[];
}

export interface GetActivityRankingList {
  activityType: string | null;
  activityID: number | null;
  type: ActivityRankingList.Type | null;
  unionID: number | null;
}

export const ActivityRankingList = {
  Type: {
    USER: 1,
    UNION: 2,
  },
} as const;
export interface ActivityRankingList {
  activityType: string | null;
  activityID: number | null;
  type: ActivityRankingList.Type | null;
  userRank: UserRankingList | null;
  unionRank: UnionRankingList | null;
  myUnionUserRank: UserRankingList | null;
}
export declare namespace ActivityRankingList {
  type Type = (typeof ActivityRankingList.Type)[keyof typeof ActivityRankingList.Type];
  interface GetReward {
    activityType: string | null;
    activityID: number | null;
    type: ActivityRankingList.Type | null;
  }
}

export interface HeroActivity {
  id: number | null;
  type: string | null;
  info: ActivityInfo | null;
  itemID: number | null;
  heroes: ActivityHero[];
}

export interface ActivityHero {
  id: number | null;
  hero: Hero | null;
  needItemCount: number | null;
}

export interface UnionChargeActivity {
  id: number | null;
  type: string | null;
  info: ActivityInfo | null;
  progress: number | null;
  targets: ActivityTarget[];
  chargeMembers: UnionMemberRankUser[];
}
export declare namespace UnionChargeActivity {
  interface GetRecords {
    activityID: number | null;
    targetID: number | null;
  }
  interface Records {
    limit: number | null;
    records: UserGetRecord[];
  }
}

export interface UserGetRecord {
  id: number | null;
  name: string | null;
  time: number | null;
}

export interface UnionMemberRankUser {
  id: number | null;
  name: string | null;
  job: Union.Job | null;
  score: number | null;
}

export const LotteryActivity = {
  Status: {
    IDLE: 1,
    RUN: 2,
  },
} as const;
export interface LotteryActivity {
  id: number | null;
  type: string | null;
  info: ActivityInfo | null;
  status: LotteryActivity.Status | null;
  remainChances: number | null;
  launchInterval: number | null;
  rewards: Item[];
}
export declare namespace LotteryActivity {
  type Status = (typeof LotteryActivity.Status)[keyof typeof LotteryActivity.Status];
}

export interface GetLotteryActivityReward {
  activityID: number | null;
  item: Item | null;
}

export interface StoreActivity {
  id: number | null;
  type: string | null;
  info: ActivityInfo | null;
  dailyStartTime: DayTime | null;
  dailyEndTime: DayTime | null;
  storeItems: StoreActivityItem[];
  hadItems: Item[];
  credit: number | null;
  userRank: UserRankingList | null;
  unionRank: UnionRankingList | null;
  news: StoreActivity.News[];
  userRankRewards: ActivityRankReward[];
  userRankRewardGotten: boolean | null;
  unionRankRewards: ActivityUnionRankReward[];
  unionRankRewardGotten: boolean | null;
  creditItems: CreditItem[];
  activeRemainTime: number | null;
}
export declare namespace StoreActivity {
  interface BuyItem {
    activityID: number | null;
    itemID: number | null;
  }
  interface GetInfo {
    activityID: number | null;
  }
  interface UseItem {
    activityID: number | null;
    itemID: number | null;
  }
  interface UseItemResult {
    score: number | null;
    credit: number | null;
    reward: Item | null;
    storeActivity: StoreActivity | null;
  }
  interface News {
    userName: string | null;
    itemID: number | null;
    rewardItemID: number | null;
  }
}

export const StoreActivityItem = {
  BuyType: {
    COIN: 1,
    GOLD: 2,
    STORE: 3,
    CHARGE: 4,
  },
} as const;
export interface StoreActivityItem {
  id: number | null;
  score: number | null;
  buyType: StoreActivityItem.BuyType | null;
  price: number | null;
  remainBuyCount: number | null;
}
export declare namespace StoreActivityItem {
  type BuyType = (typeof StoreActivityItem.BuyType)[keyof typeof StoreActivityItem.BuyType];
}

export interface CreditItem {
  id: number | null;
  itemID: number | null;
  needCredit: number | null;
  remainBuyCount: number | null;
}

export interface BuyActivityCreditItem {
  activityType: string | null;
  activityID: number | null;
  id: number | null;
}

export interface Spare0 {}

export interface Spare1 {}

export interface Spare2 {}

export interface Spare3 {}

export interface Spare4 {}

export interface Spare5 {}

export interface Spare6 {}

export interface Spare7 {}

export interface Spare8 {}

export interface Spare9 {}

/** Every message by its name in the schema. */
export interface Messages {
  Status: Status;
  Item: Item;
  Attr: Attr;
  Recoverable: Recoverable;
  DayTime: DayTime;
  StageInfo: StageInfo;
  UserInfo: UserInfo;
  RankUser: RankUser;
  UserRankingList: UserRankingList;
  RankUnion: RankUnion;
  UnionRankingList: UnionRankingList;
  Hello: Hello;
  Error: Error;
  GetRandUserNames: GetRandUserNames;
  RandUserNames: RandUserNames;
  CreateRole: CreateRole;
  Login: Login;
  Game: Game;
  Menu: Menu;
  Home: Home;
  Outdoor: Outdoor;
  Misc: Misc;
  PaymentData: PaymentData;
  GoldPayment: GoldPayment;
  CardPayment: CardPayment;
  NewPayment: NewPayment;
  SocialData: SocialData;
  DailyShare: DailyShare;
  AssetRecover: AssetRecover;
  GetShareRewards: GetShareRewards;
  GetShareTaskRewards: GetShareTaskRewards;
  ShareSuccess: ShareSuccess;
  User: User;
  GetUserInfo: GetUserInfo;
  Career: Career;
  CareerLevel: CareerLevel;
  UpgradeCareer: UpgradeCareer;
  Resource: Resource;
  AssetData: AssetData;
  Asset: Asset;
  HandleAsset: HandleAsset;
  OneKeyHandleAsset: OneKeyHandleAsset;
  AffairData: AffairData;
  Affair: Affair;
  HandleAffair: HandleAffair;
  Guide: Guide;
  'Guide.AddDone': Guide.AddDone;
  MainTask: MainTask;
  GetMainTaskRewards: GetMainTaskRewards;
  DailyTaskData: DailyTaskData;
  DailyTask: DailyTask;
  'DailyTask.GetRewards': DailyTask.GetRewards;
  ActiveTarget: ActiveTarget;
  GetActiveTargetRewards: GetActiveTargetRewards;
  Achievement: Achievement;
  AchievementTarget: AchievementTarget;
  GetAchievementRewards: GetAchievementRewards;
  Mail: Mail;
  MailContent: MailContent;
  GetMailContent: GetMailContent;
  GetAttachment: GetAttachment;
  GetMailPage: GetMailPage;
  MailPage: MailPage;
  ReceiveAllMails: ReceiveAllMails;
  ReadAllMails: ReadAllMails;
  Palace: Palace;
  Title: Title;
  TitleOwner: TitleOwner;
  GetPalace: GetPalace;
  Greet: Greet;
  SetPalaceSlogon: SetPalaceSlogon;
  ItemData: ItemData;
  CompoundItem: CompoundItem;
  ClothItem: ClothItem;
  UseItem: UseItem;
  CompositeItem: CompositeItem;
  HandleCloth: HandleCloth;
  StoreData: StoreData;
  StoreItem: StoreItem;
  StoreGift: StoreGift;
  GetStoreItem: GetStoreItem;
  GetStoreGift: GetStoreGift;
  CheckinData: CheckinData;
  Checkin: Checkin;
  GetCheckinRewards: GetCheckinRewards;
  VIPData: VIPData;
  VIPLevelReward: VIPLevelReward;
  VIPLevelData: VIPLevelData;
  GetVIPRewards: GetVIPRewards;
  GiftData: GiftData;
  Gift: Gift;
  'Gift.Get': Gift.Get;
  LoginGift: LoginGift;
  Reward: Reward;
  'Reward.Get': Reward.Get;
  HeroData: HeroData;
  HeroStatus: HeroStatus;
  Hero: Hero;
  FightStatus: FightStatus;
  HeroSkill: HeroSkill;
  'HeroSkill.Upgrade': HeroSkill.Upgrade;
  Book: Book;
  BookStarData: BookStarData;
  AttrScroll: AttrScroll;
  HeroHalo: HeroHalo;
  HeroGroupUpdate: HeroGroupUpdate;
  UpgradeHero: UpgradeHero;
  PromoteHero: PromoteHero;
  UpgradeBook: UpgradeBook;
  UpgradeHeroHalo: UpgradeHeroHalo;
  School: School;
  SchoolSeat: SchoolSeat;
  SendHeroToSchool: SendHeroToSchool;
  FinishStudy: FinishStudy;
  OneKeyFinishStudy: OneKeyFinishStudy;
  ExtendSchoolSeat: ExtendSchoolSeat;
  Stage: Stage;
  StageEnemy: StageEnemy;
  StageBoss: StageBoss;
  StartStageFight: StartStageFight;
  StageFightResult: StageFightResult;
  StartStageBossFight: StartStageBossFight;
  StageBossFightResult: StageBossFightResult;
  Jail: Jail;
  Fame: Fame;
  Prisoner: Prisoner;
  PunishPrisoner: PunishPrisoner;
  SetOneKeyPunish: SetOneKeyPunish;
  Dungeon: Dungeon;
  'Dungeon.Fight': Dungeon.Fight;
  'Dungeon.TimeInfo': Dungeon.TimeInfo;
  GetDungeon: GetDungeon;
  MongolianArmy: MongolianArmy;
  'MongolianArmy.Report': MongolianArmy.Report;
  FightMongolianArmyResult: FightMongolianArmyResult;
  Warlord: Warlord;
  WarlordResult: WarlordResult;
  WarlordRankReward: WarlordRankReward;
  FightWarlordResult: FightWarlordResult;
  GetDungeonRank: GetDungeonRank;
  DungeonRankingLists: DungeonRankingLists;
  WarlordKiller: WarlordKiller;
  DungeonCreditStore: DungeonCreditStore;
  DungeonCreditGood: DungeonCreditGood;
  BuyDungeonCreditGood: BuyDungeonCreditGood;
  GirlData: GirlData;
  Girl: Girl;
  'Girl.UnlockCondition': Girl.UnlockCondition;
  GirlSkill: GirlSkill;
  PlayGirl: PlayGirl;
  RandomPlayGirl: RandomPlayGirl;
  UpgradeGirlSkill: UpgradeGirlSkill;
  SetOneKeyPlay: SetOneKeyPlay;
  Nursery: Nursery;
  'Nursery.OneKeyRecover': Nursery.OneKeyRecover;
  'Nursery.OneKeyTrain': Nursery.OneKeyTrain;
  Child: Child;
  'Child.Spouse': Child.Spouse;
  TrainChild: TrainChild;
  GetRandChildNames: GetRandChildNames;
  RandChildNames: RandChildNames;
  SetChildName: SetChildName;
  ExtendNurserySeat: ExtendNurserySeat;
  ChildTakeExam: ChildTakeExam;
  Matchmaker: Matchmaker;
  ProposeInfo: ProposeInfo;
  ProposeStatus: ProposeStatus;
  ProposePresent: ProposePresent;
  Propose: Propose;
  StopProposal: StopProposal;
  GetGlobalProposals: GetGlobalProposals;
  GlobalProposals: GlobalProposals;
  Proposal: Proposal;
  ApproveProposal: ApproveProposal;
  RejectProposal: RejectProposal;
  ConfirmNewMarriage: ConfirmNewMarriage;
  MarriageData: MarriageData;
  Marriage: Marriage;
  MarriageRecord: MarriageRecord;
  VisitData: VisitData;
  AutoDisasterRelief: AutoDisasterRelief;
  DisasterRelief: DisasterRelief;
  ManualDisasterRelief: ManualDisasterRelief;
  Visit: Visit;
  VisitResult: VisitResult;
  OneKeyVisit: OneKeyVisit;
  'OneKeyVisit.Result': OneKeyVisit.Result;
  Yamen: Yamen;
  YamenConf: YamenConf;
  YamenBattleTimesInfo: YamenBattleTimesInfo;
  YamenHero: YamenHero;
  YamenOpponent: YamenOpponent;
  YamenBattleStore: YamenBattleStore;
  YamenBattleItem: YamenBattleItem;
  BuyYamenBattleItem: BuyYamenBattleItem;
  StartYamenBattle: StartYamenBattle;
  Battle: Battle;
  BattleResult: BattleResult;
  BattleProgress: BattleProgress;
  BattleLotteryData: BattleLotteryData;
  BattleLotteryReward: BattleLotteryReward;
  GetBattleLottery: GetBattleLottery;
  YamenOneKeyBattle: YamenOneKeyBattle;
  'YamenOneKeyBattle.Result': YamenOneKeyBattle.Result;
  YamenHistory: YamenHistory;
  'YamenHistory.Read': YamenHistory.Read;
  YamenDefenseRecord: YamenDefenseRecord;
  YamenEnemy: YamenEnemy;
  YamenNewsBoard: YamenNewsBoard;
  YamenNews: YamenNews;
  YamenChallenge: YamenChallenge;
  YamenSearch: YamenSearch;
  YamenSearchResult: YamenSearchResult;
  GetYamenRankingList: GetYamenRankingList;
  Aggress: Aggress;
  'Aggress.Data': Aggress.Data;
  'Aggress.GetRank': Aggress.GetRank;
  'Aggress.OneKey': Aggress.OneKey;
  'Aggress.OneKey.Data': Aggress.OneKey.Data;
  'Aggress.OneKey.GetData': Aggress.OneKey.GetData;
  'Aggress.OneKey.Result': Aggress.OneKey.Result;
  'Aggress.Rank': Aggress.Rank;
  'Aggress.Result': Aggress.Result;
  'Aggress.Conf': Aggress.Conf;
  'Aggress.Enemy': Aggress.Enemy;
  Trade: Trade;
  'Trade.Data': Trade.Data;
  'Trade.GetRank': Trade.GetRank;
  'Trade.OneKey': Trade.OneKey;
  'Trade.OneKey.Data': Trade.OneKey.Data;
  'Trade.OneKey.GetData': Trade.OneKey.GetData;
  'Trade.OneKey.Result': Trade.OneKey.Result;
  'Trade.Rank': Trade.Rank;
  'Trade.Result': Trade.Result;
  'Trade.Conf': Trade.Conf;
  'Trade.Place': Trade.Place;
  GetRankingList: GetRankingList;
  RankData: RankData;
  Worship: Worship;
  UnionData: UnionData;
  UnionConf: UnionConf;
  Union: Union;
  UnionLevelData: UnionLevelData;
  UnionBasicInfo: UnionBasicInfo;
  UnionMember: UnionMember;
  UnionApplicant: UnionApplicant;
  CreateUnion: CreateUnion;
  SetUnionInfo: SetUnionInfo;
  DissolveUnion: DissolveUnion;
  UnionDissolved: UnionDissolved;
  GetUnionDetail: GetUnionDetail;
  SearchUnion: SearchUnion;
  SearchUnionResult: SearchUnionResult;
  RandomJoinUnion: RandomJoinUnion;
  ApplyForUnion: ApplyForUnion;
  HandleUnionApplicant: HandleUnionApplicant;
  ClearUnionApplicant: ClearUnionApplicant;
  GetUnionMembers: GetUnionMembers;
  SetUnionJob: SetUnionJob;
  ExileUnionMember: ExileUnionMember;
  ExitUnion: ExitUnion;
  GetUnionTransferList: GetUnionTransferList;
  UnionTransferList: UnionTransferList;
  TransferUnion: TransferUnion;
  GetUnionRanks: GetUnionRanks;
  UnionRanks: UnionRanks;
  UnionConstructionData: UnionConstructionData;
  UnionConstruction: UnionConstruction;
  ConstructUnion: ConstructUnion;
  UnionStore: UnionStore;
  UnionStoreGood: UnionStoreGood;
  BuyUnionStoreGood: BuyUnionStoreGood;
  UnionNewsBoard: UnionNewsBoard;
  UnionNews: UnionNews;
  UnionSetJobNews: UnionSetJobNews;
  UnionRandomJoinNews: UnionRandomJoinNews;
  UnionConstructNews: UnionConstructNews;
  UnionExileNews: UnionExileNews;
  UnionOpenDungeonNews: UnionOpenDungeonNews;
  UnionKillBossNews: UnionKillBossNews;
  UnionTransferNews: UnionTransferNews;
  UnionDungeon: UnionDungeon;
  'UnionDungeon.FightRecord': UnionDungeon.FightRecord;
  'UnionDungeon.DamageRank': UnionDungeon.DamageRank;
  'UnionDungeon.DamageRankUser': UnionDungeon.DamageRankUser;
  GetUnionDungeons: GetUnionDungeons;
  OpenUnionDungeon: OpenUnionDungeon;
  EnterUnionDungeon: EnterUnionDungeon;
  FightUnionDungeon: FightUnionDungeon;
  FightUnionDungeonResult: FightUnionDungeonResult;
  Channel: Channel;
  ChannelData: ChannelData;
  ChannelHistory: ChannelHistory;
  GetChannelHistory: GetChannelHistory;
  Sentence: Sentence;
  SendSentence: SendSentence;
  BanquetData: BanquetData;
  Banquet: Banquet;
  BanquetHost: BanquetHost;
  BanquetSeat: BanquetSeat;
  BanquetGuestRecord: BanquetGuestRecord;
  BanquetType: BanquetType;
  HostBanquet: HostBanquet;
  HostBanquetResult: HostBanquetResult;
  GetBanquetInfo: GetBanquetInfo;
  SearchBanquet: SearchBanquet;
  SearchBanquetResult: SearchBanquetResult;
  BanquetGift: BanquetGift;
  AttendBanquet: AttendBanquet;
  BanquetHistory: BanquetHistory;
  BanquetRecord: BanquetRecord;
  BanquetEnemy: BanquetEnemy;
  GetBanquetRank: GetBanquetRank;
  BanquetCreditStore: BanquetCreditStore;
  BanquetCreditGood: BanquetCreditGood;
  BuyBanquetCreditGood: BuyBanquetCreditGood;
  RefreshBanquetCreditStore: RefreshBanquetCreditStore;
  AcademyData: AcademyData;
  AcademyConf: AcademyConf;
  AcademyGroup: AcademyGroup;
  AcademySeat: AcademySeat;
  'AcademySeat.Kick': AcademySeat.Kick;
  'AcademySeat.KickResult': AcademySeat.KickResult;
  'AcademySeat.Protect': AcademySeat.Protect;
  AcademyNews: AcademyNews;
  'AcademyNews.KickInfo': AcademyNews.KickInfo;
  CreateAcademyGroup: CreateAcademyGroup;
  'CreateAcademyGroup.Result': CreateAcademyGroup.Result;
  EnterAcademyGroup: EnterAcademyGroup;
  AttendAcademyGroup: AttendAcademyGroup;
  SearchAcademy: SearchAcademy;
  'SearchAcademy.Result': SearchAcademy.Result;
  GetAcademyResult: GetAcademyResult;
  AcademyGroupResult: AcademyGroupResult;
  AcademyBook: AcademyBook;
  UpgradeAcademyBook: UpgradeAcademyBook;
  ActivityData: ActivityData;
  ActivityInfo: ActivityInfo;
  TargetActivity: TargetActivity;
  ActivityTarget: ActivityTarget;
  GetActivityRewards: GetActivityRewards;
  RankActivity: RankActivity;
  ActivityRankReward: ActivityRankReward;
  UnionRankActivity: UnionRankActivity;
  ActivityUnionRankReward: ActivityUnionRankReward;
  GetActivityRankingList: GetActivityRankingList;
  ActivityRankingList: ActivityRankingList;
  'ActivityRankingList.GetReward': ActivityRankingList.GetReward;
  HeroActivity: HeroActivity;
  ActivityHero: ActivityHero;
  UnionChargeActivity: UnionChargeActivity;
  'UnionChargeActivity.GetRecords': UnionChargeActivity.GetRecords;
  'UnionChargeActivity.Records': UnionChargeActivity.Records;
  UserGetRecord: UserGetRecord;
  UnionMemberRankUser: UnionMemberRankUser;
  LotteryActivity: LotteryActivity;
  GetLotteryActivityReward: GetLotteryActivityReward;
  StoreActivity: StoreActivity;
  'StoreActivity.BuyItem': StoreActivity.BuyItem;
  'StoreActivity.GetInfo': StoreActivity.GetInfo;
  'StoreActivity.UseItem': StoreActivity.UseItem;
  'StoreActivity.UseItemResult': StoreActivity.UseItemResult;
  'StoreActivity.News': StoreActivity.News;
  StoreActivityItem: StoreActivityItem;
  CreditItem: CreditItem;
  BuyActivityCreditItem: BuyActivityCreditItem;
  Spare0: Spare0;
  Spare1: Spare1;
  Spare2: Spare2;
  Spare3: Spare3;
  Spare4: Spare4;
  Spare5: Spare5;
  Spare6: Spare6;
  Spare7: Spare7;
  Spare8: Spare8;
  Spare9: Spare9;
}
