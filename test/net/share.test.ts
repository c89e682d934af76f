/*
 * Plays a day's share and the start of the next day: first a refusal, then two taps while the way
 * is slow, then a new day. After each, `state` tells whether the button shows, whether the notice
 * that the reward is taken shows, and whether the tip is on.
 */
import { expect, test, vi } from 'vitest';
import { Action, Code } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { Platform } from '../../src/app/settings.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { ZUZori } from '../../src/net/account/ZUZori.ts';
import { ShareProxy } from '../../src/net/ShareProxy.ts';
import { played } from '../played.ts';
import { later, shows, tap } from '../screen.ts';
import { sendStatus } from './court.ts';

const taken = '奖励已领取，请老爷明天再来~';

test('a share brings its reward once a day, and a refusal leaves the button', async () => {
  const { world, way } = await played();
  Platform.current = Platform.dravik;
  // Calls back at once, as if the player had shared.
  const share = vi.spyOn(ZUZori.platform!, 'share').mockImplementation((onShared) => onShared());
  sendNotification(SceneCommand.SHOW_SHARE_DIALOG);
  await later();
  const state = () => [shows('分享'), shows(taken), retrieveProxy(ShareProxy).hasTip];

  sendStatus(Action.GET_SHARE_REWARDS, Code.SERVER_ERR);
  expect([shows('领取失败 code = 1'), state()]).toEqual([true, [true, false, true]]);
  // Nothing arrives until `arrive`, so the second tap falls into the wait for the first. It must
  // not open another share.
  way.isSlow = true;
  tap('分享');
  tap('分享');
  way.isSlow = false;
  way.arrive();
  await later();
  expect([shows('+20'), state(), share.mock.calls.length]).toEqual([true, [false, true, false], 1]);
  // One day in seconds.
  world.moveClock(86_400);
  world.tick();
  expect(state()).toEqual([true, false, true]);
});
