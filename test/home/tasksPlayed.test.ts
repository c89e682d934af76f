// @vitest-environment node
import { expect, test } from 'vitest';
import type { Deed } from '../../content/config/deeds.ts';
import { mainDuties, mainTask, type TaskDuty } from '../../content/config/mainTask.ts';
import type { TaskKind } from '../../content/config/mainTask/kinds.ts';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { did } from '../../world/deeds.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { newcomer, type Newcomer, wait } from '../world/newcomer.ts';

/** The whole first day of the main line, from the first stall to the fourth rank and beyond. */
const tasks = 58;
const hour = 3600;

type Way = (client: Newcomer, duty: TaskDuty) => unknown;
const raise: Way = (client, { params: [id = 1000] }) => client.world.happen(() => heroes(client.player)[id]!.level++);

/**
 * How a player does what a task asks for, once. A feature whose requests the world answers adds its way here; until then the
 * event that it will report stands in for it.
 */
const ways: { readonly [Kind in TaskKind]?: Way } = {
  business: (client) => client.ask(Action.HANDLE_ASSET, { type: 'business' }),
  agriculture: (client) => client.ask(Action.HANDLE_ASSET, { type: 'agriculture' }),
  military: (client) => client.ask(Action.HANDLE_ASSET, { type: 'military' }),
  affair: (client) => client.ask(Action.HANDLE_AFFAIR, { option: 2 }),
  careerLevel: (client) =>
    client.ask(Action.UPGRADE_CAREER).code === Code.SUCCESS || client.ask(Action.HANDLE_AFFAIR, { option: 2 }),
  itemUse: (client, { params: [itemID = 0] }) => client.ask(Action.USE_ITEM, { itemID, count: 1 }),
  wifeGift: (client) => client.ask(Action.USE_ITEM, { itemID: itemID('玛瑙心'), count: 1, targetID: 2018 }),
  summons: (client) => client.ask(Action.RANDOM_PLAY_GIRL),
  favour: (client) => client.ask(Action.PLAY_GIRL, { girlID: 2018 }),
  wifeSkill: (client) =>
    client.ask(Action.UPGRADE_GIRL_SKILL, { girlID: 2018, skillID: 1 }).code === Code.SUCCESS ||
    client.ask(Action.RANDOM_PLAY_GIRL),
  greet: (client) => client.ask(Action.GREET),
  heroLevel: raise,
  bestHeroLevel: raise,
  power: (client) => client.world.happen(() => Object.values(heroes(client.player)).forEach((hero) => (hero.level += 5))),
};

test('a diligent official follows the main line task by task, and only the clock holds him up', () => {
  const client = newcomer();
  const began = client.world.now;
  for (let id = 1; id <= tasks; id++) {
    const duty = mainDuties[id]!;
    const way: Way = ways[duty.kind] ?? (() => client.world.happen(() => did(client.player, duty.kind as Deed)));
    for (let effort = 1; client.ask(Action.GET_MAIN_TASK_REWARDS).code !== Code.SUCCESS; effort++) {
      if (effort > 1000) throw new Error(`Nobody gets beyond task ${id}: ${mainTask[id]!.desc}`);
      way(client, duty);
      // What is used up comes back with time.
      if (effort % 10 === 0) wait(client, hour);
    }
    expect(client.got(Response.MAIN_TASK)).toMatchObject({ id: id + 1, type: mainDuties[id + 1]!.type });
  }
  expect(client.world.now - began).toBeLessThan(7 * 24 * hour);
});
