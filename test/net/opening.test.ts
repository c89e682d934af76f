import { expect, test, vi } from 'vitest';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { installTexts } from '../../src/app/text.ts';
import { comesBehind } from '../../src/app/wayIn.ts';
import { listen, sendNotification } from '../../src/mvc/index.ts';
import { playNight } from '../../src/net/opening.ts';

test.each([
  ['goes on when the mansion has come', 1],
  ['ends for whoever leaves the server meanwhile', 0],
])("a new player's story %s", async (_, scenes) => {
  installTexts({ 次日清晨AAA: { text: '次日清晨' } });
  const told = vi.fn();
  listen(SceneCommand.SHOW_STORY, told);
  let arrive = (): void => {};
  const home = vi.fn(() => new Promise<void>((come) => (arrive = come)));
  comesBehind({ prologue: home, code: home, home });
  const night = playNight();
  await vi.waitFor(() => expect(home).toHaveBeenCalled());
  expect(told).not.toHaveBeenCalled();
  if (!scenes) sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  arrive();
  await night;
  expect(told).toHaveBeenCalledTimes(scenes);
});
