import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { createCodec } from '../../content/proto/codec.ts';
import { type Draft, type Game, HeroSkill } from '../../content/proto/messages.ts';
import { messageTypes } from '../../scripts/messages.ts';

const read = (name: string): string => readFileSync(`content/proto/${name}`, 'utf8');
const codec = createCodec(read('merged.proto'));
const hex = (bytes: Uint8Array): string => Buffer.from(bytes).toString('hex');

const game: Draft<Game> = {
  menu: {
    heroData: { heroes: [{ id: 1000, level: 3, attrs: [{ id: 'force', value: 1e12 }], skills: [{ id: 1, isMaxLevel: false }] }] },
    itemData: {
      items: [
        { id: 10000, count: 2 },
        { id: 10008, count: 1, values: ['1000', '甲'] },
      ],
    },
  },
  home: { user: { name: '李四', sex: 1 }, resource: { coin: 0, gold: 5 } },
};

test('the types of the messages are those of the schema; else run `npm run messages`', () => {
  expect(messageTypes(read('merged.proto'))).toBe(read('messages.ts'));
});

test('a decoded message has every field: what was not sent is null or an empty list, what was sent as zero is zero', () => {
  expect(hex(codec.encode('Item', { id: 5, count: 2 }))).toBe('0805190000000000000040');
  expect(codec.decode('Item', codec.encode('Item', { id: 0 }))).toEqual({ id: 0, count: null, values: [] });
  const { menu, home, misc } = codec.decode('Game', codec.encode('Game', game));
  expect(misc).toBeNull();
  expect(home?.resource).toEqual({ coin: 0, grain: null, soldier: null, gold: 5 });
  expect(menu?.itemData?.items[1]?.values).toEqual(['1000', '甲']);
  expect(menu?.heroData?.heroes[0]?.skills[0]).toMatchObject({
    id: HeroSkill.Type.CRITICAL_RPOB,
    isMaxLevel: false,
    level: null,
  });
  expect(Object.getPrototypeOf(menu?.heroData?.heroes[0])).toBe(Object.prototype);
});

test('a message that lacks a required field, or has one of another kind, is refused', () => {
  expect(() => codec.encode('GetMailContent', {} as never)).toThrow(/GetMailContent.*id/);
  expect(() => codec.encode('UpgradeHero', { heroID: 1.5 })).toThrow(/heroID/);
});

test('damaged bytes give either an error or a record of the right shape', () => {
  const bytes = codec.encode('Game', game);
  const shape = Object.keys(codec.decode('Game', bytes));
  let seed = 7;
  const random = (below: number): number => (seed = (seed * 48271) % 2147483647) % below;
  let refused = 0;
  for (let round = 0; round < 2000; round++) {
    const damaged = bytes.slice(0, round % 2 ? bytes.length : random(bytes.length));
    for (let i = random(4); i > 0; i--) damaged[random(damaged.length || 1)] = random(256);
    try {
      expect(Object.keys(codec.decode('Game', damaged))).toEqual(shape);
    } catch (error) {
      expect(String(error)).toMatch(/are no Game/);
      refused++;
    }
  }
  expect(refused).toBeGreaterThan(500);
  expect(refused).toBeLessThan(1990);
});
