// @vitest-environment node
import { afterEach, expect, test, vi } from 'vitest';
import { type ItemName, itemID } from '../../content/config/items/all.ts';
import { Action, Code, Response, Sex } from '../../content/proto/messages.ts';
import { deeds } from '../../world/deeds.ts';
import { setRank } from '../../world/features/home/career.ts';
import { receive, used } from '../../world/features/items/purse.ts';
import { paid } from '../../world/features/items/recharge.ts';
import { grown } from '../../world/features/household/children.ts';
import { improveWife, wives } from '../../world/features/household/wives.ts';
import { newcomer, type Newcomer, wait } from '../world/newcomer.ts';

afterEach(() => void vi.restoreAllMocks());

const married = (): Newcomer => {
  const client = newcomer();
  client.world.happen(() => setRank(client.player, 2));
  return client;
};
const give = ({ world, player }: Newcomer, name: ItemName, count: number) =>
  world.happen(() => receive(player, { id: itemID(name), count }));
/** Prevents miracles and births. */
const noLuck = () => vi.spyOn(Math, 'random').mockReturnValue(0.99);

test('summonses take energy, which comes back with time or a pill; favours take gold and bring intimacy', () => {
  noLuck();
  const client = married();
  for (let left = 2; left >= 0; left--) {
    const { desc } = client.ask(Action.RANDOM_PLAY_GIRL);
    expect(desc).toEqual({ OneKey: false, Girls: [{ GirlID: 2018, AddedExp: 20, MiracleTimes: 0 }], MiracleTimes: 0 });
    expect(client.got(Response.GIRL_DATA)).toMatchObject({ energyRemain: left, girls: [{ id: 2018, exp: 20 * (3 - left) }] });
  }
  expect(client.ask(Action.RANDOM_PLAY_GIRL).code).toBe(Code.ENERGY_NO_ENOUGH);
  wait(client, 1200);
  expect(client.got(Response.GIRL_DATA)?.energyRemain).toBe(1);
  give(client, '精力丹', 1);
  expect(client.ask(Action.USE_ITEM, { itemID: itemID('精力丹'), count: 1 }).code).toBe(Code.SUCCESS);
  expect(client.got(Response.GIRL_DATA)?.energyRemain).toBe(3);
  give(client, '精力丹', 1);
  expect(client.ask(Action.USE_ITEM, { itemID: itemID('精力丹'), count: 1 }).code).toBe(Code.INVALID_ITEM_USE);

  expect(client.ask(Action.PLAY_GIRL, { girlID: 2018 }).desc).toMatchObject({ GirlID: 2018, AddedIntimacy: 3, AddedExp: 40 });
  expect(client.got(Response.RESOURCE)?.gold).toBe(78);
  expect(client.ask(Action.PLAY_GIRL, { girlID: 2000 }).code).toBe(Code.INVALID_GIRL_ID);
});

test('with one key all energy is spent at once, and every wife is told of once', () => {
  noLuck();
  const client = married();
  expect(client.ask(Action.SET_ONE_KEY_PLAY, { on: true }).code).toBe(Code.VIP_LEVEL_NO_ENOUGH);
  client.world.happen(() => [1, 2, 3, 4, 5, 6].forEach((pack) => paid(client.player, pack)));
  expect(client.ask(Action.SET_ONE_KEY_PLAY, { on: true }).code).toBe(Code.SUCCESS);
  expect(client.got(Response.GIRL_DATA)?.oneKeyPlay).toBe(true);
  expect(client.ask(Action.RANDOM_PLAY_GIRL).desc).toMatchObject({ OneKey: true, Girls: [{ GirlID: 2018, AddedExp: 60 }] });
  expect(client.got(Response.GIRL_DATA)?.energyRemain).toBe(0);
  expect(client.got(Response.NURSERY)).toBeUndefined();
});

test('a wife shows her skills with growing intimacy, and experience raises them', () => {
  noLuck();
  const client = married();
  const teach = (skillID: number) => client.ask(Action.UPGRADE_GIRL_SKILL, { girlID: 2018, skillID }).code;
  expect([teach(2), teach(1)]).toEqual([Code.INVALID_GIRL_SKILL_ID, Code.EXP_NO_ENOUGH]);
  client.world.happen(() => improveWife(client.player, 2018, '红颜亲密', 9));
  client.ask(Action.PLAY_GIRL, { girlID: 2018 });
  expect([teach(2), teach(2)]).toEqual([Code.SUCCESS, Code.EXP_NO_ENOUGH]);
  client.ask(Action.PLAY_GIRL, { girlID: 2018 });
  expect(teach(1)).toBe(Code.SUCCESS);
  expect(wives(client.player)[2018]!.exp).toBe(0);
  client.world.happen(() => improveWife(client.player, 2018, '红颜魅力', 1));
  expect(client.got(Response.GIRL_DATA)?.girls[0]?.skills[1]).toMatchObject({ level: 2, value: 120, nextValue: 180 });
});

test('the first child comes with the third evening at the latest, is named, trained and examined, and leaves as an adult', () => {
  noLuck();
  const client = married();
  const children = () => client.got(Response.NURSERY)?.children;
  for (let evening = 0; evening < 3; evening++) {
    expect(children()).toBeUndefined();
    client.ask(Action.RANDOM_PLAY_GIRL);
  }
  expect(children()).toMatchObject([{ id: 1, motherID: 2018, name: '', level: 1, maxLevel: 50, aptitude: 5 }]);

  const train = () => client.ask(Action.TRAIN_CHILD, { childID: 1 }).code;
  const name = (text: string) => client.ask(Action.SET_CHILD_NAME, { childID: 1, name: text }).code;
  expect([train(), name('<b>')]).toEqual([Code.NAME_EMPTY, Code.NAME_ILLEGAL]);
  client.ask(Action.GET_RAND_CHILD_NAMES, { sex: Sex.FEMALE, count: 50 });
  expect(client.got(Response.RAND_CHILD_NAMES)?.names).toHaveLength(50);
  expect(name('照晚')).toBe(Code.SUCCESS);

  expect([train(), train(), train()]).toEqual([Code.SUCCESS, Code.SUCCESS, Code.VIGOR_NO_ENOUGH]);
  const exam = () => client.ask(Action.CHILD_TAKE_EXAM, { childID: 1 }).code;
  expect(exam()).toBe(Code.LEVEL_NO_ENOUGH);
  give(client, '活力丹', 1000);
  while (train() !== Code.ALREADY_MAX_LEVEL) client.ask(Action.USE_ITEM, { itemID: itemID('活力丹'), count: 1, targetID: 1 });
  expect(exam()).toBe(Code.SUCCESS);
  expect(Object.values(grown(client.player)[0]!.attributes)).toEqual(Array(4).fill(25 + 49 * 4));
  // The nursery's record holds the result, and the matchmaker's record the same child.
  expect(children()).toMatchObject([{ id: 1, status: 7 }]);
  expect(client.got(Response.MATCHMAKER)?.single).toMatchObject([{ id: 1, name: '照晚', status: 7, level: 50 }]);
  expect(exam()).toBe(Code.INVALID_ID);
  wait(client, 3600);
  expect(children()).toBeUndefined();
});

test('a VIP level adds its share to the chance of a child', () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.19);
  const client = married();
  client.ask(Action.RANDOM_PLAY_GIRL);
  expect(client.got(Response.NURSERY)).toBeUndefined();
  client.world.happen(() => paid(client.player, 1));
  client.ask(Action.RANDOM_PLAY_GIRL);
  expect(client.got(Response.NURSERY)?.children).toHaveLength(1);
});

test('a larger nursery costs more with each seat, and is looked after with one key', () => {
  noLuck();
  const client = married();
  expect(client.ask(Action.NURSERY_ONE_KEY_TRAIN).code).toBe(Code.LEVEL_NO_ENOUGH);
  expect(client.ask(Action.EXTEND_NURSERY_SEAT).code).toBe(Code.SUCCESS);
  expect(client.ask(Action.EXTEND_NURSERY_SEAT).code).toBe(Code.GOLD_NO_ENOUGH);
  give(client, '元宝', 10_000);
  while (client.ask(Action.EXTEND_NURSERY_SEAT).code === Code.SUCCESS);
  expect(client.ask(Action.EXTEND_NURSERY_SEAT).code).toBe(Code.REACH_LIMIT);

  for (let evening = 0; evening < 3; evening++) client.ask(Action.RANDOM_PLAY_GIRL);
  expect(client.ask(Action.NURSERY_ONE_KEY_TRAIN).code).toBe(Code.NO_ENOUGH);
  client.ask(Action.SET_CHILD_NAME, { childID: 1, name: '照晚' });
  const results = [{ ChildID: 1, Upgrade: false, Miracle: false }];
  expect(client.ask(Action.NURSERY_ONE_KEY_TRAIN).desc).toEqual(results);
  client.ask(Action.NURSERY_ONE_KEY_TRAIN);
  expect(client.ask(Action.NURSERY_ONE_KEY_RECOVER).code).toBe(Code.ITEM_NO_ENOUGH);
  give(client, '活力丹', 1);
  expect(client.ask(Action.NURSERY_ONE_KEY_RECOVER).code).toBe(Code.SUCCESS);
  expect([deeds(client.player).vigourPill, used(client.player)[itemID('活力丹')]], 'as pills that were used').toEqual([1, 1]);
  expect(client.got(Response.NURSERY)?.children[0]?.vigor?.remain).toBe(2);
});
