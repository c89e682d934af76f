import { expect, onTestFinished, test, vi } from 'vitest';
import { LoadingProUI } from '../../src/app/LoadingProUI.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { comesBehind } from '../../src/app/wayIn.ts';
import { listen, sendNotification } from '../../src/mvc/index.ts';
import { playNight } from '../../src/net/opening.ts';
import { played } from '../played.ts';
import { later, views } from '../screen.ts';
import { settle } from './court.ts';

test.each([
  ['goes on when the mansion has come, and says so long that it is coming, whatever the line does', 1],
  ['ends for whoever leaves the server meanwhile', 0],
])("a new player's story %s", async (_, scenes) => {
  const game = await played();
  const told = vi.fn();
  listen(SceneCommand.SHOW_STORY, told);
  let arrive = (): void => {};
  const home = vi.fn(() => new Promise<void>((come) => (arrive = come)));
  comesBehind({ prologue: home, code: home, home });
  onTestFinished(() => comesBehind({ prologue: settle, code: settle, home: settle }));
  const night = playNight();
  await vi.waitFor(() => expect(home).toHaveBeenCalled(), { timeout: 20_000 });
  await game.lose();
  expect([told.mock.calls.length, views(LoadingProUI).length]).toEqual([0, 1]);
  if (!scenes) sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  arrive();
  await night;
  await later();
  expect([told.mock.calls.length, views(LoadingProUI).length]).toEqual([scenes, 0]);
});
