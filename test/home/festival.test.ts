import { expect, test, vi } from 'vitest';
import { type ActivityData, type Item, LotteryActivity } from '../../content/proto/messages.ts';
import { ActivityCommand } from '../../src/activities/ActivityCommand.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { installViews } from '../../src/app/views.ts';
import { HomeUI } from '../../src/home/HomeUI.ts';
import { stage } from '../../src/kit/index.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { played } from '../played.ts';
import { serve } from '../ui/serve.ts';

test('lanterns rise with their prizes over the map, also while the player is at home, until he leaves for another account', async () => {
  await played();
  await serve({}, {}, ['zhongqiu']);
  registerSceneCommand(stage.add(AppContainer));
  installViews({ HomeUI });
  const rewards: Item[] = Array.from({ length: 100 }, (_, id) => ({ id, count: 1, values: [] }));
  const lottery = { id: 1, status: LotteryActivity.Status.RUN, remainChances: 3, launchInterval: 1000, rewards };
  sendNotification(ActivityCommand.DATA_INIT, { lotteryActivities: [lottery] } as unknown as ActivityData);
  sendNotification(SceneCommand.SHOW_HOME);
  await vi.advanceTimersByTimeAsync(5500);
  expect(rewards).toHaveLength(95);
  sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
  await vi.advanceTimersByTimeAsync(5000);
  expect(rewards).toHaveLength(95);
});
