// @vitest-environment node
import { afterEach, expect, test, vi } from 'vitest';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { places } from '../../content/config/place.ts';
import { vipLevels } from '../../content/config/vip.ts';
import { Action, Code, Response, VisitResult } from '../../content/proto/messages.ts';
import { owned, receive } from '../../world/features/items/purse.ts';
import { paid, vipLevel } from '../../world/features/items/recharge.ts';
import { newcomer, type Newcomer, wait } from '../world/newcomer.ts';

const { SUCCESS, STAMINA_NO_ENOUGH, LUCK_NO_ENOUGH, COIN_NO_ENOUGH, GRAIN_NO_ENOUGH, DISASTER_RELIEF_LIMIT } = Code;
afterEach(() => void vi.restoreAllMocks());

const give = ({ world, player }: Newcomer, name: ItemName, count: number) =>
  world.happen(() => void receive(player, { id: itemID(name), count }));
const visitData = (client: Newcomer) => client.got(Response.VISIT_DATA);
const visit = (client: Newcomer) => client.ask(Action.VISIT).code;
const relieve = (client: Newcomer, id: number) => client.ask(Action.MANUAL_DISASTER_RELIEF, { id }).code;
const setRelief = (client: Newcomer, luck: number, useCoin: boolean, useGrain: boolean) =>
  client.ask(Action.AUTO_DISASTER_RELIEF, { luck, useCoin, useGrain }).code;

test('visits lead to people of the place, and the records tell the same as the outcome', () => {
  let seed = 7;
  vi.spyOn(Math, 'random').mockImplementation(() => (seed = (seed * 16_807) % 2_147_483_647) / 2_147_483_647);
  const client = newcomer();
  give(client, '体力丹', 50);
  const met = new Set<VisitResult.Type>();
  let last = 0;
  for (let time = 0; time < 80; time++) {
    if (visit(client) === STAMINA_NO_ENOUGH) {
      client.ask(Action.USE_ITEM, { itemID: itemID('体力丹'), count: 1 });
      relieve(client, 1);
      give(client, '元宝', 20);
      continue;
    }
    const { type, placeID, npcID, girlID, resource } = client.got(Response.VISIT_RESULT)!;
    met.add(type!);
    const person = places[placeID!]!.npcs[npcID ?? 0];
    expect(person?.girl_id ?? 0).toBe(girlID ?? 0);
    expect(!!person).toBe(type !== VisitResult.Type.EMPTY);
    // The player never meets the same person twice in a row.
    if (person) expect(npcID).not.toBe(last);
    last = npcID ?? last;
    expect(!!client.got(Response.RESOURCE)).toBe(!!resource);
    const isNearer = type === VisitResult.Type.GIRL_ADD_INTIMACY || type === VisitResult.Type.GIRL_UNLOCK;
    expect(!!client.got(Response.GIRL_DATA)?.girls.some(({ id }) => id === girlID)).toBe(isNearer);
  }
  expect(met).toEqual(new Set(Object.values(VisitResult.Type)));
});

test('a visit takes stamina and luck, which come back with time; a pill brings all the stamina', () => {
  const client = newcomer();
  expect([visit(client), visit(client), visit(client), visit(client)]).toEqual([SUCCESS, SUCCESS, SUCCESS, STAMINA_NO_ENOUGH]);
  wait(client, 1800);
  expect(visitData(client)).toMatchObject({ luck: 57, Stamina: { remain: 1 } });
  give(client, '体力丹', 1);
  client.ask(Action.USE_ITEM, { itemID: itemID('体力丹'), count: 1 });
  expect(visitData(client)).toMatchObject({ Stamina: { remain: 3, limit: 3, recoverTime: 0 } });
});

test('automatic relief pays before the visit, with silver first, or the visit is refused and costs nothing', () => {
  const client = newcomer();
  expect(setRelief(client, 91, true, false)).toBe(DISASTER_RELIEF_LIMIT);
  setRelief(client, 64, true, true);
  client.world.happen(() => Object.assign(owned(client.player), { [itemID('银两')]: 1999, [itemID('粮草')]: 2000 }));
  vi.spyOn(Math, 'random').mockReturnValue(0.05);
  expect([visit(client), client.got(Response.RESOURCE)?.grain, visitData(client)?.luck]).toEqual([SUCCESS, 0, 62]);
  expect([visit(client), client.got(Response.RESOURCE)?.coin]).toEqual([SUCCESS, 999]);
  expect([visit(client), client.heard]).toEqual([COIN_NO_ENOUGH, []]);
  setRelief(client, 64, false, true);
  expect(visit(client)).toBe(GRAIN_NO_ENOUGH);
});

test('luck is paid for: up to 90 with silver and grain, up to 100 with gold, which some do for nothing', () => {
  const client = newcomer();
  give(client, '银两', 100_000);
  while (relieve(client, 2) === SUCCESS);
  expect(relieve(client, 2)).toBe(DISASTER_RELIEF_LIMIT);
  expect([relieve(client, 1), visitData(client)?.luck, relieve(client, 1)]).toEqual([SUCCESS, 100, DISASTER_RELIEF_LIMIT]);

  const patron = newcomer();
  patron.world.happen(() => [1, 2, 3, 4, 5, 6].forEach((pack) => paid(patron.player, pack)));
  const isFree = () => relieve(patron, 1) === SUCCESS && !patron.got(Response.RESOURCE);
  for (let time = 0; time < vipLevels[vipLevel(patron.player)]!.free_change_of_luck_times; time++) expect(isFree()).toBe(true);
  expect(isFree()).toBe(false);
});

test('with one key the visits go on until stamina or luck has gone', () => {
  const client = newcomer();
  const visitAll = () => client.ask(Action.ONE_KEY_VISIT).code;
  expect(visitAll()).toBe(Code.VIP_LEVEL_NO_ENOUGH);
  client.world.happen(() => [1, 2, 3, 4, 5, 6].forEach((pack) => paid(client.player, pack)));
  give(client, '体力丹', 9);
  const sizes: number[] = [];
  for (;;) {
    client.ask(Action.USE_ITEM, { itemID: itemID('体力丹'), count: 1 });
    if (visitAll() !== SUCCESS) break;
    sizes.push(client.got(Response.ONE_KEY_VISIT_RESULT)!.visits.length);
  }
  expect(sizes.reduce((sum, size) => sum + size, 0)).toBe(30);
  expect(visit(client)).toBe(LUCK_NO_ENOUGH);
});
