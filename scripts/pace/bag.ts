import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { type Use, uses } from '../../content/config/itemUse.ts';
import type { TaskKind } from '../../content/config/mainTask/kinds.ts';
import { Action } from '../../content/proto/messages.ts';
import { wives } from '../../world/features/household/wives.ts';
import { measure } from '../../world/measures.ts';
import { best, type Chore, type Greedy } from './Greedy.ts';
import { champion } from './heroes.ts';

/** The hero or wife who gets an item; 0 if it needs nobody, and `undefined` if he doesn't use it here. */
function targetOf(me: Greedy, use: Use): number | undefined {
  if (use.does !== 'improve') return use.does === 'give' ? 0 : undefined;
  if (use.who === 'hero' || use.who === 'anyHero') return champion(me);
  return best(Object.keys(wives(me)).map(Number), (id) => -wives(me)[id]!.intimacy);
}

const emptyBag: Chore = (me) => {
  for (const [name, use] of Object.entries(uses) as [ItemName, Use][]) {
    const targetID = me.has(name) ? targetOf(me, use) : undefined;
    if (targetID !== undefined) me.use(name, { count: me.has(name), targetID });
  }
};

/** Merges items wherever a recipe allows it, except those that cost gold. */
const merge: Chore = (me) => {
  for (const { id, needItems, compositeLimit, compositeRemain } of me.look('itemData').compoundItems) {
    const num = Math.min(
      ...needItems.map((need) => Math.floor(me.has(need.id) / need.count)),
      compositeLimit ? compositeRemain : 99,
    );
    if (num && !needItems.some((need) => need.id === itemID('元宝'))) me.ask(Action.COMPOSITE_ITEM, { itemID: id, num });
  }
};

/** Buys up to `wanted` pieces of an item, as many as he can afford. Returns whether he has any afterwards. */
export function shopFor(me: Greedy, item: ItemName, wanted = 1, ...urgent: readonly TaskKind[]): boolean {
  const { id, gold, buyCount } = me.look('storeData').storeItems.find(({ itemId }) => itemId === itemID(item))!;
  let count = Math.min(wanted, buyCount < 0 ? Infinity : buyCount);
  while (count && !me.affords(count * gold, ...urgent)) count--;
  if (count) me.ask(Action.GET_STORE_ITEM, { id, count });
  return me.has(item) > 0;
}

/** Buys what the main task asks for, and scrolls with what is left: for the same gold nothing else brings as much power. */
const goShopping: Chore = (me) => {
  if (me.mustDo('wifeGift')) shopFor(me, '玛瑙心', 1, 'wifeGift');
  if (me.mustDo('heroSkill')) shopFor(me, '技能经验包', 1, 'heroSkill');
  if (me.mustDo('storeBuy', 'scroll')) shopFor(me, '武力强化卷轴', 1, 'storeBuy', 'scroll');
  // He buys scrolls only with gold that he won't need for seats, weddings and banquets in the next days.
  if (!me.affords(100 * measure(me, 'careerLevel'))) return;
  for (const item of ['武力强化卷轴', '智力强化卷轴', '政治强化卷轴', '魅力强化卷轴'] as const) shopFor(me, item, 2);
};

export const bag = [emptyBag, merge, goShopping];
