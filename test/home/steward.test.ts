import { beforeAll, beforeEach, expect, test } from 'vitest';
import { Guide } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { installViews } from '../../src/app/views.ts';
import { GuideCommand } from '../../src/home/GuideCommand.ts';
import { StewardUI } from '../../src/home/steward/StewardUI.ts';
import { stage } from '../../src/kit/index.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { setRank } from '../../world/features/career.ts';
import { count, resources } from '../../world/features/purse.ts';
import { played } from '../played.ts';
import { later, press, shows, tap } from '../screen.ts';
import { serve } from '../ui/serve.ts';

let game: Awaited<ReturnType<typeof played>>;

beforeAll(() => installViews({ StewardUI }));
beforeEach(async () => {
  game = await played();
  await serve({}, {}, ['steward']);
  registerSceneCommand(stage.add(AppContainer));
  sendNotification(GuideCommand.DATA_INIT, Object.values(Guide.Type));
  sendNotification(SceneCommand.SHOW_STEWARD);
  await later();
});

test('a quick finger runs an asset no oftener than it can be run, and a lost answer locks nothing', async () => {
  const before = count(game.player, resources.coin);
  const hurry = (): void => {
    for (let i = 0; i < 8; i++) tap('经营', 0);
  };
  game.way.isSlow = true;
  hurry();
  game.way.arrive();
  expect(shows('经营商产：4/5')).toBe(true);

  hurry();
  await game.lose();
  expect(shows('经营商产：3/5')).toBe(true);
  hurry();
  expect([shows('恢复'), shows('经营失败 code = 7')]).toEqual([true, false]);
  expect(count(game.player, resources.coin) - before).toBe(5 * 208);
});

test('nothing is run alone while everything is run at once', async () => {
  game.world.happen(() => setRank(game.player, 10));
  sendNotification(SceneCommand.CLOSE_STEWARD);
  sendNotification(SceneCommand.SHOW_STEWARD);
  game.way.isSlow = true;
  press('一键经营');
  tap('经营', 0);
  game.way.arrive();
  expect([shows('恢复'), shows('经营失败 code = 7')]).toEqual([true, false]);
});
