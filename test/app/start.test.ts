import { expect, test, vi } from 'vitest';
import { GameMain } from '../../src/app/GameMain.ts';
import { untilThere } from '../../src/app/wayIn.ts';
import { fetchInTurn } from '../../src/kit/index.ts';
import { listen, registerProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { ServerCommand } from '../../src/net/ServerCommand.ts';
import { ServerProxy } from '../../src/net/ServerProxy.ts';
import { later, tap } from '../screen.ts';

const shell = vi.hoisted(() => {
  const nativeShell = { totalMemory: 1000, imageReleaseInterval: 0 };
  Object.assign(window, { nativeShell });
  return nativeShell;
});
vi.mock('../../src/net/codec.ts', () => ({ loadCodec: async () => {}, codec: () => {} }));

/** Milliseconds until a file that fails has been fetched three times, because only then the error is reported. */
const patience = 4000;

test('in the shell the start waits to be told who it is, reports its progress, and shows itself to ask for a retry', async () => {
  for (const level of ['info', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const names = ['text_config_json', 'pre_start_story_json', 'item_json', 'hero_json', 'home_json'];
  const list = {
    groups: [
      { name: 'preload', keys: 'text_config_json,pre_start_story_json' },
      { name: 'basic', keys: 'item_json,hero_json' },
      { name: 'story', keys: 'hero_json' },
      { name: 'home', keys: 'home_json' },
    ],
    resources: names.map((name) => ({ name, type: 'json', url: name })),
    fonts: [],
  };
  let missing = 'hero_json';
  const fetch = vi.fn(async (url: string) =>
    Response.json(url.includes('res.') ? list : {}, { status: url.endsWith(missing) ? 404 : 200 }),
  );
  vi.stubGlobal('fetch', fetch);
  const told: unknown[] = [];
  let answer = (): void => {};
  listen(GameCommand.ONGAME_INFO_CALLBACK, (goOn) => (answer = goOn));
  listen(GameCommand.SEND_MSG_2_NATIVE, ({ type, data }) =>
    told.push((data as { progress?: number } | undefined)?.progress ?? type),
  );
  const { RESOURCE_LOAD_COMPLETE, LOGIN_KORVEX } = ServerCommand;
  for (const step of [GameCommand.INIT_MUSIC, RESOURCE_LOAD_COMPLETE, GameCommand.BASCI_RESOURCE_LOAD_COMPLETE, LOGIN_KORVEX]) {
    listen(step, () => told.push(step.name));
  }

  registerProxy(new ServerProxy());
  const loadViews = vi.fn(async () => {});
  new GameMain([], { opening: loadViews, all: loadViews });
  await later();
  expect([told.splice(0), fetch.mock.calls, shell.imageReleaseInterval]).toEqual([['get_game_info'], [], 10_000]);

  answer();
  answer();
  await later(patience);
  expect(told.splice(0, 5)).toEqual(['game_init_music', 'server_resource_load_complete', 15, 30, 'game_start']);
  expect(new Set(told.splice(0))).toEqual(new Set([65, 'show_game']));

  missing = 'nothing';
  tap('重试');
  await later();
  expect(told).toEqual([65, 100, 'basic_resource_load_complete', 'server_login_korvex']);

  // The pages' code is fetched only when the server page shows, and entering the game waits for all that it needs.
  expect(loadViews).not.toHaveBeenCalled();
  missing = 'home_json';
  sendNotification(ServerCommand.UPATE_SERVER);
  await later();
  expect(loadViews).toHaveBeenCalled();
  const enter = vi.fn();
  void untilThere('home').then(enter);
  await later(patience);
  expect(enter).not.toHaveBeenCalled();
  missing = 'nothing';
  tap('重试');
  await later();
  expect(enter).toHaveBeenCalled();

  // While the player waits for code, nothing else is fetched ahead.
  let resolve = (): void => {};
  loadViews.mockReturnValueOnce(new Promise((come) => (resolve = come)));
  void untilThere('code');
  const ahead = vi.fn(async () => {});
  void fetchInTurn(ahead);
  await later();
  expect(ahead).not.toHaveBeenCalled();
  resolve();
  await later();
  expect(ahead).toHaveBeenCalled();
});
