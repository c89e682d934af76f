import { expect, test } from 'vitest';
import { Action } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { MissionProxy } from '../../src/home/MissionProxy.ts';
import { WelfareProxy } from '../../src/items/WelfareProxy.ts';
import { type Notice, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { request } from '../../src/net/requests.ts';
import { did } from '../../world/deeds.ts';
import { endOfDay } from '../../world/facts.ts';
import { send } from '../../world/features/home/mail.ts';
import { resources } from '../../world/features/items/purse.ts';
import { played } from '../played.ts';
import { enter, later, texts } from '../screen.ts';

/** Uses up what can be done only once a day, or a few times. */
function useUpTheDay(): void {
  for (let i = 0; i < 10; i++) {
    for (const type of ['business', 'agriculture', 'military']) request({ id: Action.HANDLE_ASSET, type });
    request({ id: Action.HANDLE_AFFAIR, option: 2 });
    request({ id: Action.GET_STORE_ITEM, storeID: 1, count: 1 });
  }
  request({ id: Action.GREET });
  request({ id: Action.GET_CHECKIN_REWARDS, day: retrieveProxy(WelfareProxy).signInData!.today });
  const { tasks, targets } = retrieveProxy(MissionProxy).data!;
  for (const { id: taskID } of tasks) request({ id: Action.DAILY_TASK_GET_REWARDS, taskID });
  for (const { id: targetID } of targets) request({ id: Action.GET_ACTIVE_TARGET_REWARDS, targetID });
}

test.each(['MISSION', 'WELFARE', 'PALACE', 'STORE', 'STEWARD', 'PUBLIC_FUN', 'MAILS_DIALOG', 'USER_INFO', 'RECHARGE'] as const)(
  '%s shows the new day to whoever has stayed up, as it does to whoever opens it then',
  async (page) => {
    const game = await played();
    game.give(resources.gold, 10_000);
    useUpTheDay();
    const show = SceneCommand[`SHOW_${page}`] as Notice<unknown>;
    await enter(show, 0);
    const yesterday = texts();
    game.wait(endOfDay(game.world.now) - game.world.now + 3600);
    game.happen((player) => {
      did(player, 'affair');
      send(player, { title: '晨报', text: '' });
    });
    await later(1500);
    const stayed = texts();
    sendNotification(SceneCommand[`CLOSE_${page}`]);
    await later();
    await enter(show, 0);
    await later(1500);
    // The order isn't compared: while a page is open new rows come at its end, so that nothing moves under the finger.
    expect(stayed.toSorted()).toEqual(texts().toSorted());
    if (!['RECHARGE', 'USER_INFO'].includes(page)) expect(stayed).not.toEqual(yesterday);
  },
);
