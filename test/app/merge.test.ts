import { expect, test } from 'vitest';
import { updateAFromB } from '../../src/app/merge.ts';

function merged<T extends object>(held: T, pushed: object): T {
  updateAFromB(held, pushed);
  return held;
}

test('a push changes what it carries and nothing else', () => {
  expect(merged({ gold: 3, coin: 7 }, { gold: 5 })).toEqual({ gold: 5, coin: 7 });
  expect(merged({ gold: 3 }, { gold: null })).toEqual({ gold: 3 });
  expect(merged({ gold: 3, open: true }, { gold: 0, open: false })).toEqual({ gold: 0, open: false });
  expect(merged({ career: { level: 1, exp: 4 } }, { career: { exp: 9 } })).toEqual({ career: { level: 1, exp: 9 } });
});

test('list elements are matched by id, new ones come last, and none is removed', () => {
  const held = {
    list: [
      { id: 1, n: 1 },
      { id: 2, n: 2 },
    ],
  };
  const second = held.list[1];
  merged(held, { list: [{ id: '2', n: 9 }, { id: 4, n: 1 }, { n: 5 }] });
  expect(held.list).toEqual([
    { id: 1, n: 1 },
    { id: '2', n: 9 },
    { id: 4, n: 1 },
  ]);
  expect(held.list[1]).toBe(second);
  expect(merged(held, { list: [] }).list).toHaveLength(3);
});

test('a newer ranking takes the place of the older one; a push of none or only some of its rows leaves the others', () => {
  const [first, second] = [
    { id: 1, rank: 1, score: 9, info: { name: '甲', titleID: 5 } },
    { id: 2, rank: 2, score: 8, info: { name: '乙', titleID: null } },
  ];
  const held = { ranking: { users: [first, second], myRank: 2 } };
  merged(held, { ranking: { users: [], myRank: 0 } });
  expect(held).toEqual({ ranking: { users: [first, second], myRank: 0 } });
  merged(held, { ranking: { users: [{ ...second, id: 1, rank: 1 }], myRank: null } });
  expect(held).toEqual({ ranking: { users: [{ ...second, id: 1, rank: 1 }], myRank: 0 } });
  expect(first.info.name).toBe('甲');
  merged(held, { ranking: { users: [{ id: 1, rank: null, score: 12, info: null }], myRank: null } });
  expect(held.ranking.users).toEqual([{ ...second, id: 1, rank: 1, score: 12 }]);
});

test('lists of plain values stay as they are; elements without id are merged into those without', () => {
  expect(merged({ list: [1, 2, 3] }, { list: [4, 5] })).toEqual({ list: [1, 2, 3] });
  expect(merged({ list: [{ n: 1, m: 2 }] }, { list: [{ n: 7 }] })).toEqual({ list: [{ n: 7, m: 2 }] });
});

test('a record merged into itself is left alone', () => {
  const gifts = {
    rewards: [
      { id: 1, count: 2 },
      { id: 1, count: 5 },
    ],
  };
  expect(merged(gifts, gifts).rewards).toEqual([
    { id: 1, count: 2 },
    { id: 1, count: 5 },
  ]);
});
