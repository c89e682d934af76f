import { describe, expect, it } from 'vitest';
import { bookConfig, books } from '../../content/config/book.ts';
import { itemConfig } from '../../content/config/item.ts';
import { items } from '../../content/config/items/all.ts';
import { outcome } from '../../content/config/itemUse.ts';
import { outfits } from '../../content/config/outfits.ts';
import { PropId } from '../../src/app/constants.ts';

describe('items', () => {
  it('go to the screen that shows what their use brought', () => {
    const ids = (...bounds: [from: number, to: number][]) =>
      bounds.flatMap(([from, to]) => Array.from({ length: to - from + 1 }, (_, i) => from + i));
    const onHero = ids([10008, 10008], [10100, 10114], [10118, 10122], [10306, 10306], [10350, 10361]);
    const atOnce = ids([10000, 10001], [10010, 10010], [10123, 10123], [10309, 10309], [10622, 10622], [10659, 10660]);
    atOnce.push(...ids([10685, 10688], [10690, 10690], [10693, 10694], [10857, 10863]));
    const usages = new Map([...onHero.map((id) => [id, 2] as const), ...atOnce.map((id) => [id, 1] as const)]);
    for (const id of Object.values(PropId)) {
      expect([id, itemConfig[id]?.usage]).toEqual([id, usages.get(id) ?? 0]);
    }
    expect(Object.keys(itemConfig).filter((id) => itemConfig[id]!.usage === 2)).toEqual(onHero.map(String));
  });

  it('keep the names that dialogs write themselves', () => {
    const named = [10302, 10303, 10304, 10305, 10500, 10501, 10502, 10503].map((id) => itemConfig[id]?.name);
    expect(named.join()).toBe('武力强化卷轴,智力强化卷轴,政治强化卷轴,魅力强化卷轴,家宴食材,家宴佐料,官宴食材,官宴佐料');
    const names = new Set(Object.values(itemConfig).map(({ name }) => name));
    expect(names.size).toBe(Object.keys(itemConfig).length);
    for (const star of '一二三四五六七八九') expect(names).toContain(`${star}星书籍宝典`);
    for (const name of ['翰林令牌', '黄马褂', '宴会请柬', '老鼠', '改名卡']) expect(names).toContain(name);
  });

  it('have a number that no other has, as books do', () => {
    expect(Object.keys(itemConfig)).toHaveLength(Object.keys(items).length + outfits.length);
    expect(Object.keys(bookConfig)).toHaveLength(Object.keys(books).length);
  });

  it('tell the gains in the form that each screen reads', () => {
    expect(outcome('技能经验包', [{ item: '技能经验', amount: 50 }])).toEqual([{ Exp: 50 }]);
    expect(outcome('特级技能书卷', [{ item: '技能经验', amount: 100 }])).toEqual([{ id: 19913, c: 100 }]);
    expect(outcome('俸禄箱', [{ item: '银两', amount: 5 }])).toEqual([{ id: 19901, c: 5 }]);
    expect(outcome('剿匪勋章七品', [{ item: '书籍经验', amount: 10, hero: 1000 }])).toEqual([
      { HeroID: 1000, Exp: 10, ExpType: 'book' },
    ]);
    expect(outcome('魅力香囊', [{ item: '红颜魅力', amount: 9, wife: 2018 }])).toEqual([{ GirlID: 2018, Charm: 9 }]);
    expect(outcome('五仁月饼', [{ item: '红颜亲密', amount: 9, wife: 2018 }])).toEqual([{ GirlID: 2018, Intimacy: 9 }]);
  });
});
