// @vitest-environment node
import { expect, test } from 'vitest';
import { achievementLadders } from '../../content/config/achievement.ts';
import { dailyDuties } from '../../content/config/dailyTask.ts';
import { itemID } from '../../content/config/items/all.ts';
import { mainDuties } from '../../content/config/mainTask.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { did } from '../../world/deeds.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { resources } from '../../world/features/items/purse.ts';
import { gains, newcomer, wait } from '../world/newcomer.ts';

test('a task of the main line pays once and makes way for the next; a hero may join with it', () => {
  const client = newcomer();
  expect(client.ask(Action.GET_MAIN_TASK_REWARDS).code).toBe(Code.NO_DONE);
  for (let run = 0; run < 3; run++) client.ask(Action.HANDLE_ASSET, { type: 'business' });
  expect(client.got(Response.MAIN_TASK)).toMatchObject({ progress: 3 });
  expect(gains(client, Action.GET_MAIN_TASK_REWARDS)).toEqual(mainDuties[1]!.rewards);
  expect(client.got(Response.MAIN_TASK)).toMatchObject({ id: 2, target: 2, progress: 0 });
  expect(client.ask(Action.GET_MAIN_TASK_REWARDS).code).toBe(Code.NO_DONE);

  const joins = Object.keys(mainDuties).find((id) => mainDuties[Number(id)]!.unlockHeroID);
  client.world.happen(() => Object.assign(client.player.facts, { mainTask: { id: Number(joins) }, deeds: { stageWin: 1000 } }));
  const hero = mainDuties[Number(joins)]!.unlockHeroID;
  expect(client.ask(Action.GET_MAIN_TASK_REWARDS).code).toBe(Code.SUCCESS);
  expect(heroes(client.player)).toHaveProperty(String(hero));

  client.world.happen(() => (client.player.facts['mainTask'] = { id: 416 }));
  expect(client.ask(Action.GET_MAIN_TASK_REWARDS).code).toBe(Code.END);
  expect(client.got(Response.MAIN_TASK)).toBeUndefined();
});

test('daily tasks and chests pay once a day, and all begins anew at midnight', () => {
  const client = newcomer();
  expect(client.ask(Action.DAILY_TASK_GET_REWARDS, { taskID: 2 }).code).toBe(Code.NO_DONE);
  client.world.happen(() => {
    for (const { deed, target } of Object.values(dailyDuties)) did(client.player, deed, target);
  });
  expect(client.ask(Action.GET_ACTIVE_TARGET_REWARDS, { targetID: 1 }).code).toBe(Code.NO_ENOUGH);
  const tasks = [1, 2, 3] as const;
  expect(tasks.map((taskID) => client.ask(Action.DAILY_TASK_GET_REWARDS, { taskID }).code)).toEqual(
    tasks.map(() => Code.SUCCESS),
  );
  expect(client.ask(Action.DAILY_TASK_GET_REWARDS, { taskID: 2 }).code).toBe(Code.ALREADY_GOTTEN);
  const chest = gains(client, Action.GET_ACTIVE_TARGET_REWARDS, { targetID: 1 });
  expect(chest).toEqual([{ id: resources.gold, count: 10 }, expect.anything()]);
  expect(client.got(Response.DAILY_TASK_DATA)).toMatchObject({ tasks: [], targets: [{ id: 1, gotten: true }] });
  expect(client.ask(Action.GET_ACTIVE_TARGET_REWARDS, { targetID: 1 }).code).toBe(Code.ALREADY_GOTTEN);

  wait(client, 86_400);
  const { activePoints, tasks: all, targets } = client.got(Response.DAILY_TASK_DATA)!;
  expect(activePoints).toBe(0);
  expect(all).toHaveLength(22);
  expect(all.every(({ progress, gotten }) => progress === 0 && gotten === false)).toBe(true);
  expect(targets).toMatchObject([{ id: 1, gotten: false }]);
});

test('the stages of an achievement are paid from the lowest up, each once', () => {
  const client = newcomer();
  client.world.happen(() => did(client.player, 'business', 1000));
  const claim = (targetID: number) => client.ask(Action.GET_ACHIEVEMENT_REWARDS, { achievementID: 6, targetID }).code;
  expect([2, 1, 1, 2].map(claim)).toEqual([Code.LAST_NO_GOTTEN, Code.SUCCESS, Code.ALREADY_GOTTEN, Code.SUCCESS]);
  expect(client.got(Response.ACHIEVEMENT)?.targets.filter(({ gotten }) => gotten)).toHaveLength(2);
  const third = { achievementID: 6, targetID: 3 };
  expect(gains(client, Action.GET_ACHIEVEMENT_REWARDS, third)).toEqual(achievementLadders[6]!.stages[2]!.rewards);
  expect(claim(40)).toBe(Code.LAST_NO_GOTTEN);
  expect(claim(41)).toBe(Code.INVALID_ID);
  expect(client.ask(Action.GET_ACHIEVEMENT_REWARDS, { achievementID: 18, targetID: 1 }).code).toBe(Code.NO_DONE);
});

test('every week brings a task to share the game', () => {
  const client = newcomer();
  expect(client.ask(Action.GET_SHARE_TASK_REWARDS).code).toBe(Code.ALREADY_GOTTEN);
  client.world.happen(() => did(client.player, 'login', 6));
  expect(client.ask(Action.GET_SHARE_TASK_REWARDS).code).toBe(Code.NO_DONE);
  client.ask(Action.SHARE_SUCCESS);
  expect(client.got(Response.SOCIAL_DATA)?.shareTask).toMatchObject({ target: 1, progress: 1 });
  expect(gains(client, Action.GET_SHARE_TASK_REWARDS)).toEqual([
    { id: resources.gold, count: 50 },
    { id: itemID('政务令'), count: 1 },
  ]);
  expect(client.ask(Action.GET_SHARE_TASK_REWARDS).code).toBe(Code.ALREADY_GOTTEN);
  expect(gains(client, Action.GET_SHARE_REWARDS)).toEqual([{ id: resources.gold, count: 20 }]);
  expect(client.ask(Action.GET_SHARE_REWARDS).code).toBe(Code.ALREADY_GOTTEN);
});
