// @vitest-environment node
import { afterEach, expect, test, vi } from 'vitest';
import { affairPay } from '../../content/config/affair.ts';
import { itemID } from '../../content/config/items/all.ts';
import { careerLevels } from '../../content/config/level.ts';
import { Action, Code, HandleAffair, Response } from '../../content/proto/messages.ts';
import { addAffairs } from '../../world/features/home/affairs.ts';
import { career, rankRecord, setRank } from '../../world/features/home/career.ts';
import { count, receive, resources } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { newcomer, wait } from '../world/newcomer.ts';

afterEach(() => void vi.restoreAllMocks());
const give = ({ world, player }: ReturnType<typeof newcomer>, name: Parameters<typeof itemID>[0], amount = 1) =>
  world.happen(() => receive(player, { id: itemID(name), count: amount }));

test('assets pay until their runs are used up, which come back one by one', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.99);
  const client = newcomer();
  for (let run = 0; run < 5; run++) expect(client.ask(Action.HANDLE_ASSET, { type: 'business' }).code).toBe(Code.SUCCESS);
  expect(client.got(Response.RESOURCE)?.coin).toBe(2000 + 5 * 208);
  expect(client.ask(Action.HANDLE_ASSET, { type: 'business' }).code).toBe(Code.ASSET_NO_REMAIN);
  wait(client, 299);
  expect(client.got(Response.ASSET_DATA)?.assets).toMatchObject([{ id: 1, handleRemain: 0, recoverTime: 1 }]);
  wait(client, 1);
  expect(client.got(Response.ASSET_DATA)?.assets).toMatchObject([{ id: 1, handleRemain: 1 }]);
  wait(client, 3000);
  expect(client.got(Response.ASSET_DATA)?.assets).toMatchObject([{ id: 1, handleRemain: 5, recoverTime: 0 }]);
});

test('a clock that is set back takes no runs away, and they come back as before', () => {
  const client = newcomer();
  client.ask(Action.HANDLE_ASSET, { type: 'business' });
  wait(client, -86_400);
  expect(client.got(Response.ASSET_DATA)?.assets[0]).toMatchObject({ handleRemain: 4, recoverTime: 300 });
  wait(client, 300);
  expect(client.got(Response.ASSET_DATA)?.assets[0]).toMatchObject({ handleRemain: 5 });
});

test('recruiting takes as much grain as it brings soldiers; one key works from the tenth rank on', () => {
  const client = newcomer();
  expect(client.ask(Action.ONE_KEY_HANDLE_ASSET).code).toBe(Code.LEVEL_NO_ENOUGH);
  client.world.happen(() => setRank(client.player, 10));
  give(client, '粮草', 10);
  const each = client.got(Response.ASSET_DATA)!.assets[2]!.consumeValue!;
  const grain = count(client.player, resources.grain);
  const { desc } = client.ask(Action.ONE_KEY_HANDLE_ASSET);
  expect(desc).toMatchObject([{ Resource: 'coin' }, { Resource: 'grain' }, { Resource: 'soldier', Count: each }]);
  const [, harvest] = desc as { Count: number }[];
  expect(count(client.player, resources.grain)).toBe(grain + 5 * (harvest!.Count - each));
  expect(client.ask(Action.ONE_KEY_HANDLE_ASSET).code).toBe(Code.ASSET_NO_REMAIN);
});

test('a miracle brings tenfold, as often a day as the VIP level allows', () => {
  const client = newcomer();
  client.world.happen(() => paid(client.player, 1));
  expect(client.got(Response.NEW_PAYMENT)).toEqual({ id: 1 });
  expect(client.got(Response.VIP_DATA)?.level).toBe(1);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  expect(client.ask(Action.HANDLE_ASSET, { type: 'business' }).desc).toEqual({
    Resource: 'coin',
    Count: 2080,
    Times: 1,
    MiracleTimes: 1,
  });
  expect(client.ask(Action.HANDLE_ASSET, { type: 'business' }).desc).toMatchObject({ MiracleTimes: 0 });
});

test('no case comes to the desk again before eight others', () => {
  const client = newcomer();
  const told = [1];
  while (told.length < 60) {
    client.world.happen(() => addAffairs(client.player, 1));
    expect(client.ask(Action.HANDLE_AFFAIR, { option: HandleAffair.Option.GOOD }).code).toBe(Code.SUCCESS);
    const id = client.got(Response.AFFAIR_DATA)!.affair!.id!;
    expect(told.slice(-8)).not.toContain(id);
    told.push(id);
  }
  expect(new Set(told).size).toBe(Object.keys(affairPay).length);
});

test('affairs bring goods or merit, and merit brings the next rank with its hero and wife', () => {
  const client = newcomer();
  expect(client.ask(Action.UPGRADE_CAREER).code).toBe(Code.EXP_NO_ENOUGH);
  expect(client.ask(Action.HANDLE_AFFAIR, { option: 1 }).code).toBe(Code.SUCCESS);
  expect(client.got(Response.RESOURCE)).toBeDefined();
  expect(client.ask(Action.HANDLE_AFFAIR, { option: 2 }).code).toBe(Code.SUCCESS);
  expect(client.got(Response.CAREER)?.exp).toBeGreaterThan(0);
  client.ask(Action.HANDLE_AFFAIR, { option: 2 });
  expect(client.ask(Action.HANDLE_AFFAIR, { option: 2 }).code).toBe(Code.AFFAIR_NO_REMAIN);
  give(client, '政务令', 2);
  expect(client.ask(Action.USE_ITEM, { itemID: itemID('政务令'), count: 2 }).code).toBe(Code.SUCCESS);
  expect(client.got(Response.AFFAIR_DATA)?.handleRemain).toBe(2);

  give(client, '政绩', 190);
  expect(client.ask(Action.UPGRADE_CAREER).code).toBe(Code.SUCCESS);
  expect(client.got(Response.CAREER)).toMatchObject({ currentLevel: { level: 2 }, nextLevel: { level: 3 } });
  expect(client.got(Response.HERO_DATA)?.heroes.map(({ id }) => id)).toEqual([1005]);
  expect(client.got(Response.GIRL_DATA)?.girls.map(({ id }) => id)).toEqual([2018]);
  client.world.happen(() => setRank(client.player, 18));
  expect(client.got(Response.CAREER)?.nextLevel).toBeNull();
  expect(client.ask(Action.UPGRADE_CAREER).code).toBe(Code.ALREADY_MAX_LEVEL);
  expect(career(client.player).rank).toBe(18);
});

test('each rank raises all that its celebration names', () => {
  for (let rank = 2; careerLevels[rank]; rank++) {
    const [before, now] = [rankRecord(rank - 1), rankRecord(rank)];
    for (const what of ['businessLimit', 'agricultureLimit', 'militaryLimit', 'affairLimit', 'dailySalary'] as const)
      expect(now[what], `${what} of rank ${rank}`).toBeGreaterThan(before[what]);
  }
});
