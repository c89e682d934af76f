import { itemID, stacks, type ItemName, type Pack } from './items/all.ts';

/** How to merge one piece of an item. */
export interface Recipe {
  /** The item it makes. */
  id: number;
  needItems: { id: number; count: number }[];
  /** Most merges a player may do; absent for no limit. */
  limit?: number;
  /** On how many days of every fortnight the recipe is offered; absent for always. */
  days?: number;
}

type Terms = Pick<Recipe, 'limit' | 'days'>;
const recipe = (product: ItemName, needs: Pack, terms: Terms = {}): Recipe => ({
  id: itemID(product),
  needItems: stacks(needs),
  ...terms,
});

export const recipes: readonly Recipe[] = [
  recipe('五仁月饼', { 白面: 1, 五仁: 1 }, { days: 7 }),
  recipe('冰皮月饼', { 糯米: 1, 五仁: 2 }, { days: 7 }),
  recipe('奶皮月饼', { 白面: 1, 五仁: 2, 牛乳: 2 }, { days: 7 }),
  recipe('纸鸢', { 竹篾: 1, 宣纸: 1 }, { days: 7 }),
  recipe('花灯', { 竹篾: 2, 云锦: 1 }, { days: 7 }),
  recipe('烟花', { 火药: 2, 宣纸: 1 }, { days: 7 }),

  recipe('一星书籍宝典', { 古籍残页: 3 }),
  recipe('二星书籍宝典', { 一星书籍宝典: 2, 古籍残页: 1 }),
  recipe('三星书籍宝典', { 二星书籍宝典: 2, 古籍残页: 2 }),
  recipe('四星书籍宝典', { 三星书籍宝典: 2, 古籍残页: 3 }),
  recipe('五星书籍宝典', { 四星书籍宝典: 2, 古籍残页: 4 }),
  recipe('六星书籍宝典', { 五星书籍宝典: 2, 古籍残页: 5 }),
  recipe('技能经验包', { 湖笔: 1, 徽墨: 1 }),
  recipe('书籍经验包', { 宣纸: 1, 端砚: 1 }),
  recipe('属性散', { 人参: 1, 灵芝: 1 }),
  recipe('属性丸', { 属性散: 3, 鹿茸: 1 }),
  recipe('属性丹', { 属性丸: 1, 雪莲: 2 }),
  recipe('玛瑙心', { 玛瑙原石: 1 }),
  recipe('翡翠心', { 玉料: 2 }),
  recipe('金簪', { 金丝: 2 }),
  recipe('亲密香囊', { 云锦: 2, 香料: 3 }),
  recipe('魅力香囊', { 云锦: 2, 香料: 2, 玉料: 1 }),
  recipe('政务令', { 令牌残片: 2 }),
  recipe('征收令', { 令牌残片: 2 }),
  recipe('出使令', { 令牌残片: 4 }),
  recipe('藏宝图', { 藏宝图残片: 4 }),
  recipe('高级强盟令', { 强盟令: 3 }),

  recipe('属性果', { 属性丹: 4 }, { limit: 10 }),
  recipe('万民伞', { 嘉奖令: 3, 云锦: 2 }, { limit: 3 }),
  recipe('聚宝盆', { 元宝: 100, 玉料: 5 }, { limit: 2 }),
];
