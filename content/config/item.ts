import { items, type ItemName } from './items/all.ts';
import { type Quality, qualityOf } from './items/quality.ts';
import { told, usage, uses } from './itemUse.ts';
import { outfits } from './outfits.ts';
import { recipes } from './recipe.ts';
import { shopItems } from './shop.ts';

interface Item {
  name: string;
  desc: string;
  /** Where it is found. */
  source: string;
  /** 0 spent by its feature, 1 used at once, 2 used on a hero, 3 worn. */
  usage: 0 | 1 | 2 | 3;
  quality: Quality;
}

const sold = new Set(shopItems.map(({ itemID }) => itemID));
const merged = new Set(recipes.map(({ id }) => id));
const source = (id: number) => [sold.has(id) && '商城', merged.has(id) && '合成', '活动'].filter(Boolean).join('、');

const things = Object.entries(items).map(([name, [id, words]]): [number, Item] => {
  const use = uses[name as ItemName];
  const desc = (use ? `${told(use)}。` : '') + words;
  return [id, { name, desc, source: source(id), usage: usage(use), quality: qualityOf(name as ItemName) }];
});
const robes = outfits.map(({ id, title, honour, garment }): [number, Item] => [
  id,
  {
    name: honour + garment,
    desc: title ? `穿戴后以【${honour}】之名行走朝堂。` : '旧时节庆所制，只供观赏，不授称号。',
    source: '册封',
    usage: 3,
    quality: garment === '衮服' ? 6 : 5,
  },
]);

export const itemConfig: Record<string, Item> = Object.fromEntries([...things, ...robes]);
