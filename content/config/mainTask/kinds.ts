import { MainTask } from '../../proto/messages.ts';
import type { Measure } from '../deeds.ts';
import { type heroArrivals, heroes } from '../hero.ts';
import type { ItemName, Pack } from '../items/all.ts';
import { careerLevels } from '../level.ts';

interface TaskDetail {
  /** The hero whose level counts. */
  hero?: number;
  /** The item to be used. */
  item?: ItemName;
  /** The hero of the main line who joins with the reward. */
  joins?: (typeof heroArrivals.mainLine)[number];
  /** Given on top, as a rule for the task that follows. */
  brings?: Pack;
}

/** Four signs of title, what is counted, and how many. */
export type TaskRow = readonly [title: string, kind: TaskKind, target: number, detail?: TaskDetail];

/**
 * The items that promote a hero to baron. Without them heroes would stay at their highest level, and players couldn't spend their silver.
 */
export const barony: Pack = { 男爵印: 1, 男爵冠: 1, 男爵册: 1 };

type Told = (target: number, detail: TaskDetail) => string;

/** Goods that grow with the main line: first steps, first weeks, early office, high office, renown. */
type Growing = readonly [Pack, Pack, Pack, Pack, Pack];

const silver: Growing = [{ 银两: 3000 }, { 碎银袋: 2 }, { 银票: 2 }, { 官银箱: 1 }, { 银库钥匙: 1 }];
const grain: Growing = [{ 粮草: 3000 }, { 糙米袋: 2 }, { 粮票: 2 }, { 漕粮船: 1 }, { 官仓钥匙: 1 }];
const soldiers: Growing = [{ 士兵: 2000 }, { 乡勇名册: 2 }, { 兵符: 2 }, { 点将鼓: 1 }, { 虎符: 1 }];
const merit: Growing = [{ 政绩: 40 }, { 政绩: 60 }, { 功绩簿: 2 }, { 嘉奖令: 1 }, { 嘉奖令: 2 }];
const spoils: Growing = [
  { 政绩: 20, 士兵: 1000 },
  { 政绩: 40, 乡勇名册: 1 },
  { 功绩簿: 1, 兵符: 1 },
  { 功绩簿: 2, 兵符: 3 },
  { 嘉奖令: 1, 点将鼓: 1 },
];
const elixirs: Growing = [{ 属性散: 1 }, { 属性散: 2 }, { 属性散: 3 }, { 属性丸: 1 }, { 属性丹: 1 }];
const medals: Growing = [{ 剿匪勋章七品: 1 }, { 剿匪勋章六品: 1 }, { 剿匪勋章五品: 1 }, { 剿匪勋章四品: 1 }, { 剿匪勋章三品: 1 }];
const tokens: Growing = [{ 玛瑙心: 1 }, { 玛瑙心: 2 }, { 翡翠心: 2 }, { 亲密香囊: 1 }, { 亲密香囊: 2 }];
const hairpins: Growing = [{ 木簪: 1 }, { 木簪: 2 }, { 金簪: 2 }, { 魅力香囊: 1 }, { 魅力香囊: 2 }];
const always = (pack: Pack): Growing => [pack, pack, pack, pack, pack];

interface Kind {
  /** The type in the messages. It decides where the dialog's button leads. */
  type: MainTask.Type;
  told: Told;
  pays: Growing;
}

const times =
  (what: string): Told =>
  (target) =>
    `${what}次数达${target}次`;

const { Type } = MainTask;

const table = {
  itemUse: { type: Type.ITEM_USE, told: (target, { item }) => `使用${item}达${target}个`, pays: always({ 元宝: 10 }) },
  business: { type: Type.HANDLE_BUSINESS, told: times('经营商产'), pays: silver },
  agriculture: { type: Type.HANDLE_AGRICULTURE, told: times('经营农产'), pays: grain },
  military: { type: Type.HANDLE_MILITARY, told: times('招募士兵'), pays: soldiers },
  heroLevel: {
    type: Type.HERO_LEVEL,
    told: (target, { hero }) => `门客${heroes[hero!]!.name}等级达${target}级`,
    pays: silver,
  },
  affair: { type: Type.HANDLE_AFFAIR, told: times('处理政务'), pays: merit },
  stageWin: { type: Type.STAGE_FIGHT, told: times('关卡胜利'), pays: spoils },
  bestHeroLevel: { type: Type.ANY_HERO_LEVEL, told: (target) => `任意门客等级达${target}级`, pays: silver },
  power: { type: Type.POWER, told: (target) => `势力达到${target}`, pays: elixirs },
  careerLevel: {
    type: Type.CAREER_LEVEL,
    told: (target) => `官品达到${careerLevels[target]!.title}`,
    pays: always({ 元宝: 50, 政务令: 2, 征收令: 2 }),
  },
  summons: { type: Type.RANDOM_PLAY, told: times('随机传唤'), pays: tokens },
  favour: { type: Type.PLAY, told: times('宠幸红颜'), pays: hairpins },
  children: { type: Type.CHILDREN_NUM, told: (target) => `子嗣数量达${target}名`, pays: always({ 活力丹: 2 }) },
  childTraining: { type: Type.CHILDREN_TRAIN, told: times('培养子嗣'), pays: always({ 活力丹: 1 }) },
  worship: { type: Type.WORSHIP, told: times('膜拜'), pays: always({ 元宝: 30 }) },
  checkin: { type: Type.CHECKIN, told: times('签到'), pays: always({ 元宝: 30 }) },
  scroll: { type: Type.SCROLL_USE, told: (target) => `使用强化卷轴达${target}个`, pays: always({ 卷轴匣: 2 }) },
  punish: { type: Type.PUNISH_PRISONER, told: times('惩戒犯人'), pays: medals },
  visit: { type: Type.VISIT, told: times('寻访'), pays: always({ 体力丹: 1 }) },
  greet: { type: Type.GREET, told: times('皇宫请安'), pays: always({ 元宝: 30 }) },
  study: { type: Type.SCHOOL_LEARN, told: times('书院学习'), pays: always({ 书籍经验包: 1 }) },
  yamenBattle: { type: Type.YAMEN_BATTLE, told: times('衙门出战'), pays: always({ 挑战书: 1 }) },
  schoolSeats: { type: Type.SCHOOL_SEAT, told: (target) => `书院席位达${target}个`, pays: always({ 元宝: 100 }) },
  nurserySeats: { type: Type.CHILDREN_SEAT, told: (target) => `子嗣席位达${target}个`, pays: always({ 元宝: 100 }) },
  storeBuy: { type: Type.STORE_BUY, told: times('商城购买'), pays: always({ 元宝: 50 }) },
  challengeLetter: { type: Type.CHALLENGE_BOOK, told: (target) => `使用挑战书达${target}个`, pays: always({ 挑战书: 2 }) },
  heroSkill: { type: Type.UPGRADE_HERO_SKILL, told: times('升级门客技能'), pays: always({ 技能经验包: 1 }) },
  heroPromotion: { type: Type.HERO_STATUS, told: times('提拔门客爵位'), pays: always({ 书籍经验包: 3, 卷轴书箱: 1 }) },
  wifeSkill: { type: Type.UPGRADE_GIRL_SKILL, told: times('升级红颜技能'), pays: hairpins },
  allianceBuild: { type: Type.UNION_CONSTRUCT, told: times('联盟建设'), pays: always({ 强盟令: 1 }) },
  allianceExchange: { type: Type.UNION_EXCHANGE, told: times('联盟兑换'), pays: always({ 元宝: 50 }) },
  marriage: { type: Type.CHILDREN_MARRIAGE, told: times('子嗣联姻'), pays: always({ 聘礼箱: 1 }) },
  wifeGift: { type: Type.GRANT_GIRL, told: times('赏赐红颜'), pays: tokens },
  allianceMember: { type: Type.UNION_JOIN, told: (target) => `加入${target}个联盟`, pays: always({ 强盟令: 2 }) },
  allianceLevel: { type: Type.UNION_LEVEL, told: (target) => `联盟等级达${target}级`, pays: always({ 强盟令: 2 }) },
} satisfies Partial<Record<Measure | 'heroLevel' | 'itemUse', Kind>>;

export type TaskKind = keyof typeof table;
export const kinds: Readonly<Record<TaskKind, Kind>> = table;
