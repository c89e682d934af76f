import { describe, expect, test } from 'vitest';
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

describe('a ranking after a push', () => {
  type Row = readonly [id: number | null, rank: number | null, name?: string, score?: number];
  const row = ([id, rank, name, score]: Row) => ({
    id,
    rank,
    score: score ?? null,
    info: name ? { userNum: name, name, titleID: null } : null,
  });
  const titled = (list: readonly Row[]) => list.map((each) => ({ ...row(each), info: { ...row(each).info, titleID: 5 } }));

  const byPlace = [
    [1, 1, '甲', 9],
    [2, 2, '乙', 8],
    [3, 3, '丙', 7],
  ] as const;
  const byPerson = [
    [71, 1, '甲', 9],
    [72, 2, '乙', 8],
    [73, 3, '丙', 7],
  ] as const;
  const unnumbered = [
    [null, 1, '甲', 9],
    [null, 2, '乙', 8],
    [null, 3, '丙', 7],
  ] as const;

  test.each<[what: string, held: readonly Row[], pushed: readonly Row[], shown: string]>([
    ['of nobody stays', byPlace, [], '1甲9 2乙8 3丙7'],
    [
      'whose leader has left, by places',
      byPlace,
      [
        [1, 1, '乙', 8],
        [2, 2, '丙', 7],
      ],
      '1乙8 2丙7',
    ],
    [
      'whose leader has left, by persons',
      byPerson,
      [
        [72, 1, '乙', 8],
        [73, 2, '丙', 7],
      ],
      '1乙8 2丙7',
    ],
    [
      'without ids',
      unnumbered,
      [
        [null, 1, '丁', 9],
        [null, 2, '甲', 9],
        [null, 3, '乙', 8],
      ],
      '1丁9 2甲9 3乙8',
    ],
    ['of which the leader alone has changed', byPlace, [[1, 1, '丁', 12]], '1丁12 2乙8 3丙7'],
    [
      'of which two have changed places, by persons',
      byPerson,
      [
        [73, 2, '丙', 8],
        [72, 3, '乙', 8],
      ],
      '1甲9 2丙8 3乙8',
    ],
    ['of which the leader alone has changed, without what stays', byPlace, [[1, null, '丁', 12]], '1丁12 2乙8 3丙7'],
    ['of which a score alone has changed', byPerson, [[71, null, undefined, 12]], '1甲12 2乙8 3丙7'],
    ['that goes on', byPlace, [[4, 4, '丁', 1]], '1甲9 2乙8 3丙7 4丁1'],
  ])('%s', (_, held, pushed, shown) => {
    const { users } = merged({ users: titled(held) }, { users: pushed.map(row) });
    expect(users.map(({ rank, info, score }) => `${rank}${info.name}${score}`).join(' ')).toBe(shown);
  });

  test('gives nobody the title of whoever stood there before, nor an open card another name', () => {
    const held = { users: titled(byPlace) };
    const { info } = held.users[0]!;
    merged(held, { users: [row([1, 1, '丁', 12])] });
    expect([held.users[0]!.info.titleID, info.name]).toEqual([null, '甲']);
  });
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
