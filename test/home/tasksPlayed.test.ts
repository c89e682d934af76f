// @vitest-environment node
import { expect, test } from 'vitest';
import { mainDuties, mainTask, type TaskDuty } from '../../content/config/mainTask.ts';
import type { TaskKind } from '../../content/config/mainTask/kinds.ts';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Code, Region, Response, UpgradeBook } from '../../content/proto/messages.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { newcomer, type Newcomer, wait } from '../world/newcomer.ts';

/** How many tasks of the main line are played: all of the first day, which lead beyond the fourth rank. */
const tasks = 58;
const hour = 3600;

type Way = (client: Newcomer, duty: TaskDuty) => unknown;
const earn: Way = (client) =>
  (['business', 'agriculture', 'military'] as const).forEach((type) => client.ask(Action.HANDLE_ASSET, { type }));
const raise: Way = (client, duty) => {
  const heroID = duty.kind === 'heroLevel' ? duty.params[0] : 1000;
  if (client.ask(Action.UPGRADE_HERO, { heroID }).code !== Code.SUCCESS) earn(client, duty);
};
const study: Way = (client) => {
  client.ask(Action.FINISH_STUDY, { seatID: 0 });
  client.ask(Action.SEND_HERO_TO_SCHOOL, { heroID: 1000, seatID: 0 });
};

/** What the player does for each kind of task. He repeats it until the task is done. */
const ways: { readonly [Kind in TaskKind]?: Way } = {
  business: earn,
  agriculture: earn,
  military: earn,
  affair: (client) => client.ask(Action.HANDLE_AFFAIR, { option: 2 }),
  careerLevel: (client) =>
    client.ask(Action.UPGRADE_CAREER).code === Code.SUCCESS || client.ask(Action.HANDLE_AFFAIR, { option: 2 }),
  checkin: (client) => client.ask(Action.GET_CHECKIN_REWARDS, { day: 1 }),
  greet: (client) => client.ask(Action.GREET),
  worship: (client) => client.ask(Action.WORSHIP, { region: Region.LOCAL, rankID: 'power' }),
  visit: (client) => client.ask(Action.VISIT),
  storeBuy: (client) => client.ask(Action.GET_STORE_ITEM, { id: 2, count: 1 }),
  itemUse: (client, { params: [itemID = 0] }) => client.ask(Action.USE_ITEM, { itemID, count: 1 }),
  wifeGift: (client) => client.ask(Action.USE_ITEM, { itemID: itemID('玛瑙心'), count: 1, targetID: 2018 }),
  summons: (client) => client.ask(Action.RANDOM_PLAY_GIRL),
  favour: (client) => client.ask(Action.PLAY_GIRL, { girlID: 2018 }),
  wifeSkill: (client) =>
    client.ask(Action.UPGRADE_GIRL_SKILL, { girlID: 2018, skillID: 1 }).code === Code.SUCCESS ||
    client.ask(Action.RANDOM_PLAY_GIRL),
  heroLevel: raise,
  bestHeroLevel: raise,
  // Real power takes thousands of lessons, so the heroes are raised directly. `npm run pace` plays the lessons.
  power: (client) => client.world.happen(() => Object.values(heroes(client.player)).forEach((hero) => (hero.level += 5))),
  stageWin(client, duty) {
    const fights = [Action.START_STAGE_FIGHT, Action.START_STAGE_BOSS_FITHT] as const;
    if (fights.every((fight) => client.ask(fight, { heroID: 1000 }).code !== Code.SUCCESS)) raise(client, duty);
  },
  study,
  heroSkill: (client, duty) =>
    client.ask(Action.HERO_SKILL_UPGRADE, { heroID: 1000, skillID: 1 }).code === Code.SUCCESS || study(client, duty),
  scroll(client) {
    client.ask(Action.GET_STORE_ITEM, { id: 11, count: 1 });
    client.ask(Action.UPGRADE_BOOK, { type: UpgradeBook.Type.SCROLL, heroID: 1000, bookID: 107 });
  },
  punish: (client) => client.ask(Action.PUNISH_PRISONER),
};

test('a diligent official follows the main line task by task, and only the clock holds him up', () => {
  const client = newcomer();
  const began = client.world.now;
  for (let id = 1; id <= tasks; id++) {
    const duty = mainDuties[id]!;
    for (let effort = 1; client.ask(Action.GET_MAIN_TASK_REWARDS).code !== Code.SUCCESS; effort++) {
      if (effort > 1000) throw new Error(`Nobody gets beyond task ${id}: ${mainTask[id]!.desc}`);
      ways[duty.kind]!(client, duty);
      // Runs and energy that are used up come back with time.
      if (effort % 10 === 0) wait(client, hour);
    }
    expect(client.got(Response.MAIN_TASK)).toMatchObject({ id: id + 1, type: mainDuties[id + 1]!.type });
  }
  expect(client.world.now - began).toBeLessThan(7 * 24 * hour);
});
