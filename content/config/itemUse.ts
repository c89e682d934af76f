import type { ItemUseResult, WifeGain } from '../proto/answers.ts';
import { countsOf, itemID, type ItemName } from './items/all.ts';

/** A fixed amount, or one drawn evenly from the first to the second. */
export type Amount = number | readonly [from: number, to: number];
export type Loot = Partial<Record<ItemName, Amount>>;

/** What items raise in a hero, and in a wife. */
export type HeroValue = '武力' | '智力' | '政治' | '魅力' | '技能经验' | '书籍经验';
export type WifeValue = '红颜亲密' | '红颜魅力';

/** The effect of using one piece of an item. The game server carries it out, and the item's description is made from it. */
export type Use =
  /** The player gets one of these, drawn by weight. */
  | { does: 'give'; one: readonly (readonly [weight: number, loot: Loot])[] }
  /** A person gains one of these values, drawn evenly. The player chooses the person, or chance does. */
  | { does: 'improve'; who: 'hero' | 'anyHero'; one: readonly HeroValue[]; amount: Amount }
  | { does: 'improve'; who: 'wife' | 'anyWife'; one: readonly WifeValue[]; amount: Amount }
  | { does: 'restore'; what: keyof typeof restored }
  /** Starts a yamen battle against the player whose number comes with the request. */
  | { does: 'hunt' }
  | { does: 'rename' };

const restored = {
  visitStamina: '寻访体力全部恢复',
  childVigour: '一名子嗣恢复活力',
  summonEnergy: '随机传唤精力全部恢复',
  yamenDispatch: '衙门出使次数+1',
  heroFight: '一位门客可再次出战首领',
  affair: '处理政务次数+1',
  assetRun: '一项资产征收次数+1',
  banquetVisit: '赴宴次数+1',
};

const give = (loot: Loot): Use => ({ does: 'give', one: [[1, loot]] });
const oneOf = (...loot: Loot[]): Use => ({ does: 'give', one: loot.map((each) => [1, each]) });
const byWeight = (...one: [weight: number, loot: Loot][]): Use => ({ does: 'give', one });
const restore = (what: keyof typeof restored): Use => ({ does: 'restore', what });
const hero = (amount: Amount, ...one: HeroValue[]): Use => ({ does: 'improve', who: 'hero', one, amount });
const anyHero = (amount: Amount, ...one: HeroValue[]): Use => ({ does: 'improve', who: 'anyHero', one, amount });
const wife = (amount: Amount, ...one: WifeValue[]): Use => ({ does: 'improve', who: 'wife', one, amount });
const anyWife = (amount: Amount, ...one: WifeValue[]): Use => ({ does: 'improve', who: 'anyWife', one, amount });

/** Items that a use request may name. All others are spent by the feature that needs them. */
export const uses: Partial<Record<ItemName, Use>> = {
  体力丹: restore('visitStamina'),
  活力丹: restore('childVigour'),
  精力丹: restore('summonEnergy'),
  出使令: restore('yamenDispatch'),
  出战令: restore('heroFight'),
  政务令: restore('affair'),
  征收令: restore('assetRun'),
  宴会请柬: restore('banquetVisit'),
  追捕令: { does: 'hunt' },
  改名卡: { does: 'rename' },

  玛瑙心: wife(1, '红颜亲密'),
  翡翠心: wife(2, '红颜亲密'),
  木簪: wife(1, '红颜魅力'),
  金簪: wife(2, '红颜魅力'),
  亲密香囊: anyWife([1, 300], '红颜亲密'),
  魅力香囊: anyWife([1, 300], '红颜魅力'),
  五仁月饼: anyWife([5, 10], '红颜亲密'),
  冰皮月饼: anyWife([10, 20], '红颜亲密'),
  奶皮月饼: anyWife([20, 50], '红颜亲密'),

  属性散: hero(100, '武力', '智力', '政治', '魅力'),
  武力散: hero(100, '武力'),
  智力散: hero(100, '智力'),
  政治散: hero(100, '政治'),
  魅力散: hero(100, '魅力'),
  属性丸: hero(500, '武力', '智力', '政治', '魅力'),
  武力丸: hero(500, '武力'),
  智力丸: hero(500, '智力'),
  政治丸: hero(500, '政治'),
  魅力丸: hero(500, '魅力'),
  属性丹: hero(1000, '武力', '智力', '政治', '魅力'),
  武力丹: hero(1000, '武力'),
  智力丹: hero(1000, '智力'),
  政治丹: hero(1000, '政治'),
  魅力丹: hero(1000, '魅力'),
  武力果: hero(5000, '武力'),
  智力果: hero(5000, '智力'),
  政治果: hero(5000, '政治'),
  魅力果: hero(5000, '魅力'),
  属性果: hero(5000, '武力', '智力', '政治', '魅力'),
  特级拳谱: hero(10_000, '武力'),
  特级棋谱: hero(10_000, '智力'),
  特级策论: hero(10_000, '政治'),
  特级丹青: hero(10_000, '魅力'),
  御用太极拳谱: hero(50_000, '武力'),
  御用棋谱: hero(50_000, '智力'),
  御用策论: hero(50_000, '政治'),
  御用丹青: hero(50_000, '魅力'),

  技能经验包: hero(50, '技能经验'),
  特级技能书卷: hero(100, '技能经验'),
  御用技能珍藏: hero(500, '技能经验'),
  书籍经验包: hero(50, '书籍经验'),
  特级书籍书卷: hero(100, '书籍经验'),
  御用书籍珍藏: hero(500, '书籍经验'),
  技能经验书: anyHero([5, 1000], '技能经验'),
  书籍经验书: anyHero([5, 1000], '书籍经验'),
  欢: anyHero([50, 100], '技能经验'),
  度: anyHero([50, 100], '书籍经验'),
  剿匪勋章七品: anyHero(10, '技能经验', '书籍经验'),
  剿匪勋章六品: anyHero(50, '技能经验', '书籍经验'),
  剿匪勋章五品: anyHero(100, '技能经验', '书籍经验'),
  剿匪勋章四品: anyHero(200, '技能经验', '书籍经验'),
  剿匪勋章三品: anyHero(300, '技能经验', '书籍经验'),
  剿匪勋章二品: anyHero(500, '技能经验', '书籍经验'),
  剿匪勋章一品: anyHero(1000, '技能经验', '书籍经验'),

  碎银袋: give({ 银两: 5000 }),
  银票: give({ 银两: 100_000 }),
  官银箱: give({ 银两: 500_000 }),
  银库钥匙: give({ 银两: 2_000_000 }),
  糙米袋: give({ 粮草: 5000 }),
  粮票: give({ 粮草: 100_000 }),
  漕粮船: give({ 粮草: 500_000 }),
  官仓钥匙: give({ 粮草: 2_000_000 }),
  乡勇名册: give({ 士兵: 5000 }),
  兵符: give({ 士兵: 100_000 }),
  点将鼓: give({ 士兵: 500_000 }),
  虎符: give({ 士兵: 2_000_000 }),
  俸禄箱: give({ 银两: 50_000, 粮草: 50_000, 士兵: 50_000 }),
  功绩簿: give({ 政绩: 100 }),
  嘉奖令: give({ 政绩: 500 }),
  万民伞: give({ 政绩: 2000 }),
  国: give({ 政绩: [50, 100] }),
  贡茶: give({ 政绩: 20 }),
  状元红: give({ 政绩: 50 }),
  烟花: give({ 政绩: [100, 200] }),
  金叶子: give({ 元宝: 20 }),
  元宝匣: give({ 元宝: 100 }),
  聚宝盆: give({ 元宝: [50, 500] }),
  红包: give({ 元宝: [5, 20] }),
  压岁钱: give({ 元宝: 66 }),

  粽子: give({ 粮草: 30_000 }),
  汤圆: give({ 精力丹: 1 }),
  腊八粥: give({ 粮草: 20_000, 士兵: 20_000 }),
  年糕: give({ 政绩: [10, 30] }),
  饺子: give({ 元宝: [1, 18] }),
  重阳糕: give({ 体力丹: 1 }),
  青团: give({ 银两: 30_000 }),
  糖葫芦: give({ 活力丹: 1 }),

  胡椒: give({ 银两: 20_000 }),
  波斯毯: give({ 银两: 50_000 }),
  琉璃盏: give({ 银两: 80_000 }),
  猫眼石: give({ 银两: 150_000 }),
  珊瑚树: give({ 银两: 300_000 }),
  龙涎香: give({ 银两: 600_000 }),
  缴获弯刀: give({ 士兵: 20_000 }),
  敌营帅旗: give({ 士兵: 60_000, 政绩: 20 }),
  汗血宝马: give({ 士兵: 300_000 }),

  卷轴匣: oneOf({ 武力强化卷轴: 1 }, { 智力强化卷轴: 1 }, { 政治强化卷轴: 1 }, { 魅力强化卷轴: 1 }),
  卷轴书箱: give({ 武力强化卷轴: 2, 智力强化卷轴: 2, 政治强化卷轴: 2, 魅力强化卷轴: 2 }),
  初阶宝典匣: byWeight([5, { 一星书籍宝典: 1 }], [3, { 二星书籍宝典: 1 }], [2, { 三星书籍宝典: 1 }]),
  中阶宝典匣: byWeight([5, { 四星书籍宝典: 1 }], [3, { 五星书籍宝典: 1 }], [2, { 六星书籍宝典: 1 }]),
  高阶宝典匣: byWeight([5, { 七星书籍宝典: 1 }], [3, { 八星书籍宝典: 1 }], [2, { 九星书籍宝典: 1 }]),
  男爵册封匣: oneOf({ 男爵印: 1 }, { 男爵冠: 1 }, { 男爵册: 1 }),
  子爵册封匣: oneOf({ 子爵印: 1 }, { 子爵冠: 1 }, { 子爵册: 1 }),
  伯爵册封匣: oneOf({ 伯爵印: 1 }, { 伯爵冠: 1 }, { 伯爵册: 1 }),
  侯爵册封匣: oneOf({ 侯爵印: 1 }, { 侯爵冠: 1 }, { 侯爵册: 1 }),
  公爵册封匣: oneOf({ 公爵印: 1 }, { 公爵冠: 1 }, { 公爵册: 1 }),
  王爵册封匣: oneOf({ 王爵印: 1 }, { 王爵冠: 1 }, { 王爵册: 1 }),
  行囊药匣: oneOf({ 体力丹: 1 }, { 活力丹: 1 }, { 精力丹: 1 }),
  令牌匣: oneOf({ 出使令: 1 }, { 出战令: 1 }, { 政务令: 1 }, { 征收令: 1 }),
  锦囊: oneOf({ 挑战书: 1 }, { 追捕令: 1 }, { 宴会请柬: 1 }),
  梳妆匣: byWeight([3, { 玛瑙心: 2 }], [3, { 木簪: 2 }], [2, { 翡翠心: 2 }], [2, { 金簪: 2 }]),
  聘礼箱: byWeight(
    [20, { 红线: 1 }],
    [18, { 喜糖: 1 }],
    [16, { 龙凤烛: 1 }],
    [14, { 鸳鸯佩: 1 }],
    [12, { 合卺杯: 1 }],
    [10, { 霞帔: 1 }],
    [10, { 凤冠: 1 }],
  ),
  家宴食盒: give({ 家宴食材: 1, 家宴佐料: 1 }),
  官宴食盒: give({ 官宴食材: 1, 官宴佐料: 1 }),
  灵丹匣: oneOf({ 武力丹: 1 }, { 智力丹: 1 }, { 政治丹: 1 }, { 魅力丹: 1 }),
  仙果篮: oneOf({ 武力果: 1 }, { 智力果: 1 }, { 政治果: 1 }, { 魅力果: 1 }),
  药材篓: oneOf({ 人参: 1 }, { 灵芝: 1 }, { 鹿茸: 1 }, { 雪莲: 1 }),
  文房匣: oneOf({ 湖笔: 1 }, { 徽墨: 1 }, { 宣纸: 1 }, { 端砚: 1 }),
  点心料盒: oneOf({ 白面: 1 }, { 五仁: 1 }, { 糯米: 1 }, { 牛乳: 1 }),
  绣坊锦盒: oneOf({ 云锦: 1 }, { 金丝: 1 }, { 玉料: 1 }, { 玛瑙原石: 1 }, { 香料: 1 }),
  残片匣: oneOf({ 古籍残页: 1 }, { 令牌残片: 1 }, { 藏宝图残片: 1 }, { 火药: 2 }, { 竹篾: 2 }),

  庆: byWeight([6, { 如意礼盒: 1 }], [3, { 吉祥礼盒: 1 }], [1, { 鸿运礼盒: 1 }]),
  如意礼盒: give({ 银票: 1, 粮票: 1, 兵符: 1 }),
  吉祥礼盒: give({ 政务令: 2, 征收令: 2, 出使令: 1 }),
  鸿运礼盒: give({ 元宝: 188, 属性丹: 1 }),
  木宝箱: oneOf({ 碎银袋: 2 }, { 糙米袋: 2 }, { 乡勇名册: 2 }),
  铁宝箱: oneOf({ 银票: 1 }, { 粮票: 1 }, { 兵符: 1 }),
  银宝箱: oneOf({ 卷轴匣: 2 }, { 令牌匣: 2 }, { 行囊药匣: 2 }),
  金宝箱: oneOf({ 元宝匣: 1 }, { 属性丹: 1 }, { 挑战书: 2 }),
  玉宝箱: oneOf({ 中阶宝典匣: 1 }, { 仙果篮: 1 }, { 万民伞: 1 }),
  龙纹宝箱: byWeight([5, { 高阶宝典匣: 1 }], [4, { 聚宝盆: 2 }], [1, { 御用技能珍藏: 1 }]),
  藏宝图: byWeight([5, { 铁宝箱: 1 }], [3, { 银宝箱: 1 }], [2, { 金宝箱: 1 }]),
  新官礼包: give({ 元宝: 100, 征收令: 3, 政务令: 2, 技能经验包: 1 }),
  登科礼包: give({ 元宝: 200, 嘉奖令: 1, 挑战书: 2, 卷轴匣: 5 }),
  迁府礼包: give({ 银票: 3, 粮票: 3, 兵符: 3, 征收令: 3 }),
  福袋: oneOf({ 红包: 1 }, { 锦囊: 1 }, { 梳妆匣: 1 }),
  锦鲤: byWeight([6, { 元宝: 18 }], [3, { 元宝: 88 }], [1, { 元宝: 688 }]),
  纸鸢: give({ 活力丹: 2 }),
  花灯: give({ 体力丹: 1, 精力丹: 1 }),
};

/** A value that changed through a use. `hero` and `wife` are set when chance chose the person. */
export interface Gain {
  item: ItemName;
  amount: number;
  hero?: number;
  wife?: number;
}

const wifeFields = { 红颜亲密: 'Intimacy', 红颜魅力: 'Charm' } as const satisfies Record<WifeValue, keyof WifeGain>;

/** The result of a use, as the client reads it. For the two plain packs of experience it expects a form of their own. */
export const outcome = (used: ItemName, gains: readonly Gain[]): ItemUseResult[] =>
  gains.map(({ item, amount, hero, wife }) => {
    if (hero) return { HeroID: hero, Exp: amount, ExpType: item === '技能经验' ? 'skill' : 'book' };
    if (wife) return { GirlID: wife, [wifeFields[item as WifeValue]]: amount };
    return used === '技能经验包' || used === '书籍经验包' ? { Exp: amount } : { id: itemID(item), c: amount };
  });

/** Writes large amounts as players read them: 100,000 is 10万. */
const short = (amount: number) => (amount >= 10_000 ? `${amount / 10_000}万` : String(amount));
const range = (amount: Amount) => (typeof amount === 'number' ? short(amount) : `${short(amount[0])}至${short(amount[1])}`);
const isResource = (name: ItemName) => itemID(name) >= itemID('元宝');
const listed = (loot: Loot) =>
  countsOf(loot)
    .map(([name, amount]) => (amount === 1 ? name : `${name}${isResource(name) ? '' : '×'}${range(amount)}`))
    .join('、');

const persons = { hero: '门客', anyHero: '随机一位门客', wife: '', anyWife: '随机一位' };

/** Describes the effect of an item for the player. */
export function told(use: Use): string {
  switch (use.does) {
    case 'give': {
      const all = use.one.map(([, loot]) => listed(loot));
      return all.length === 1 ? `得${all[0]}` : `得${all.join('、')}之一`;
    }
    case 'improve': {
      const value = use.one.length > 2 ? '随机属性' : use.one.join('或');
      return `${persons[use.who]}${value}+${range(use.amount)}`;
    }
    case 'restore':
      return restored[use.what];
    case 'hunt':
      return '凭编号在衙门追捕一位大人';
    case 'rename':
      return '更改自己的名字';
  }
}

/** How the bag treats an item: left to its feature, used at once, used on a chosen hero. */
export function usage(use: Use | undefined): 0 | 1 | 2 {
  if (use?.does === 'improve') return { hero: 2, anyHero: 1, wife: 0, anyWife: 1 }[use.who] as 0 | 1 | 2;
  return use?.does === 'give' || use?.does === 'rename' ? 1 : 0;
}
