import { beforeEach, expect, test, vi } from 'vitest';
import type { ClothItem, CompoundItem, Home, ItemData } from '../../content/proto/messages.ts';
import { PropId } from '../../src/app/constants.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import { PublicFunUIMediator } from '../../src/home/affairs/PublicFunUIMediator.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { AwardUIMediator } from '../../src/household/wives/AwardUIMediator.ts';
import { PropCommand } from '../../src/items/PropCommand.ts';
import { PropProxy, registerPropCommand } from '../../src/items/PropProxy.ts';
import { PropUIMediator } from '../../src/items/bag/PropUIMediator.ts';
import { listen, registerProxy, sendNotification } from '../../src/mvc/index.ts';

const told: string[] = [];
for (const notice of [
  PropUIMediator.UPDATE_ITEM,
  PropUIMediator.UPDATE_ARRAY_DATA,
  PropUIMediator.TIMER_UPDATE,
  GuestCommand.UPDATE_BOOK,
  PublicFunUIMediator.AFFAIR_DATA_UPDATE,
  AwardUIMediator.AWARD_DATA_UPDATE,
]) {
  listen(notice, () => told.push(notice.name));
}

const [materials, robe] = [[{ id: 1, count: 2, values: [] }], { have: true, remainTime: 0 }];
const recipe = (id: number, remainTime = 0, clear = false): CompoundItem => ({
  id,
  needItems: materials,
  remainTime,
  clear,
  compositeLimit: null,
  compositeRemain: null,
});
const record = (
  items: readonly (readonly [id: number, count: number])[],
  compoundItems: CompoundItem[] = [],
  robes: object[] = [],
) =>
  ({
    items: items.map(([id, count]) => ({ id, count, values: [] })),
    compoundItems,
    clothItems: robes as ClothItem[],
  }) satisfies ItemData;

let props: PropProxy;
beforeEach(() => {
  const home = new HomeProxy();
  home.data = { resource: { gold: 250 } } as unknown as Home;
  registerProxy(home);
  registerProxy((props = new PropProxy()));
  registerPropCommand();
  sendNotification(
    PropCommand.DATA_INIT,
    record(
      [
        [1, 7],
        [2, 3],
        [PropId.gold, 1],
      ],
      [recipe(5), recipe(6, 90), recipe(7), recipe(8, 2.5)],
      [{ id: 9, ...robe }],
    ),
  );
  told.length = 0;
  return () => props.onRemove();
});

test('materials are counted for whole merges, and gold in the purse', () => {
  const need = (...needs: (readonly [id: number, count: number])[]) =>
    props.canCompositeNum(needs.map(([id, count]) => ({ id, count })));
  expect(need([1, 2], [2, 1])).toBe(3);
  expect(need([1, 2], [3, 1])).toBe(0);
  expect(need([PropId.gold, 100])).toBe(2);
  expect(props.getPropById(3)).toEqual({ id: -1, count: 0 });
});

test('recipes that will end come first, and those that are withdrawn go', () => {
  expect(props.mergeData.map(({ id }) => id)).toEqual([6, 8, 5, 7]);
  sendNotification(PropCommand.PROP_DATA_RESP, record([], [recipe(5, 40), recipe(6, 0, true)]));
  expect(props.mergeData.map(({ id }) => id)).toEqual([8, 5, 7]);
  expect(told).toEqual(['update_array_data', 'guest_update_book', 'update_item']);
});

test('who shows some item hears of it once; a robe that is taken back is told alone', () => {
  sendNotification(
    PropCommand.PROP_DATA_RESP,
    record([
      [PropId.zwl, 1],
      [PropId.mnx, 1],
      [PropId.jz, 1],
    ]),
  );
  const watchers = [PublicFunUIMediator.AFFAIR_DATA_UPDATE.name, AwardUIMediator.AWARD_DATA_UPDATE.name];
  expect(told.splice(0)).toEqual([...watchers, 'guest_update_book', 'update_item']);
  sendNotification(PropCommand.PROP_DATA_RESP, record([[1, 1]], [], [{ id: 9, clear: true }]));
  expect([told, props.getClothItemByItemID(9)?.have]).toEqual([['update_array_data'], false]);
});

test('time runs for recipes and own robes, and stops with the last of them', () => {
  sendNotification(PropCommand.PROP_DATA_RESP, record([], [recipe(6, 4)], [{ id: 9, remainTime: 3 }]));
  told.length = 0;
  vi.advanceTimersByTime(2000);
  expect([told.length, props.getCompoundItemByID(6)?.remainTime, props.getClothItemByItemID(9)?.remainTime]).toEqual([2, 2, 1]);
  vi.advanceTimersByTime(9000);
  expect(told).toHaveLength(4);
  expect(new Set(told)).toEqual(new Set([PropUIMediator.TIMER_UPDATE.name]));
});
