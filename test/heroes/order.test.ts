import { beforeEach, expect, test } from 'vitest';
import type { FightStatus, Hero, HeroData, HeroGroupUpdate } from '../../content/proto/messages.ts';
import { GuestCanFightType, GuestProxy } from '../../src/heroes/GuestProxy.ts';

const { Stage, Dungeon } = GuestCanFightType;
const ready: FightStatus = { canFight: true, canRecover: false };
const resting: FightStatus = { canFight: false, canRecover: true };
const spent: FightStatus = { canFight: false, canRecover: false };

let proxy: GuestProxy;
/** Gives the player heroes of these strengths. Each hero's id is his strength. */
const house = (...heroes: readonly (readonly [attack: number, status?: FightStatus])[]): void =>
  proxy.initData({
    heroes: heroes.map(
      ([attack, status]) => ({ id: attack, attack, totalTalent: 100 - attack, [Stage]: status ?? null }) as Hero,
    ),
    statuses: [],
    bookStarDatas: [],
    attrScrolls: [],
  } satisfies HeroData);
const names = (heroes: readonly (Hero | undefined)[]): unknown[] => heroes.map((hero) => hero?.id);

beforeEach(() => void (proxy = new GuestProxy()));

test('who can fight comes first, then who can be brought back, then who is spent', () => {
  house([30, resting], [10], [40, ready], [20, spent]);
  expect(names(proxy.getGuestsByForce(Stage))).toEqual([40, 10, 30, 20]);
  expect(names(proxy.getGuestsByForce(Stage, false))).toEqual([10, 40, 30, 20]);
  expect(names(proxy.orderGuestByTotalTalent())).toEqual([10, 20, 30, 40]);
  expect(names(proxy.listData)).toEqual([30, 10, 40, 20]);
});

test('the next fighter is the weakest who still wins, else whoever can fight', () => {
  house([40, ready], [25, ready], [60, spent], [10, ready], [5]);
  expect(names([10, 11, 26, 41].map((hp) => proxy.getGuestCanWinByForce(Stage, hp)))).toEqual([10, 25, 40, 10]);
  expect(names([proxy.getGuestCanFihgtByForce(Stage), proxy.getGuestCanFihgtByForce(Stage, false)])).toEqual([40, 10]);
});

test('who has no standing in a fight is listed, but never sent', () => {
  house([10], [20]);
  for (const mode of [Stage, Dungeon]) {
    expect(names(proxy.getGuestsByForce(mode))).toEqual([20, 10]);
    expect([proxy.haveGuestCanFihgt(mode), proxy.getGuestCanWinByForce(mode, 0)]).toEqual([false, undefined]);
  }
  house();
  expect([proxy.getGuestsByForce(Stage), proxy.haveGuestCanFihgt(Stage), proxy.hasTip]).toEqual([[], false, false]);
});

test('what is told of a halo adds up, and says nothing of the next one', () => {
  const tell = (update: Partial<HeroGroupUpdate>) => {
    proxy.updateHeroGroupData(update as HeroGroupUpdate);
    return proxy.heroGroupUpdateData;
  };
  expect(tell({ haloID: 1, haloPrevLevelValue: 0.1 })).toBe(tell({ haloLevel: 3 }));
  expect(proxy.heroGroupUpdateData).toEqual({ haloID: 1, haloPrevLevelValue: 0.1, haloLevel: 3 });
  // Values that are missing in an update of another halo mean 0, and aren't taken from the earlier halo.
  expect(tell({ haloID: 2, haloLevel: 1 })?.haloPrevLevelValue).toBeUndefined();
});
