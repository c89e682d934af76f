import { beforeEach, expect, test, vi } from 'vitest';
import { TestDialogUI } from '../../src/ui/common/dialogs/TestDialogUI.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { LoadingProUI } from '../../src/app/LoadingProUI.ts';
import { registerSceneCommand, SceneCommand } from '../../src/app/SceneCommand.ts';
import { Platform } from '../../src/app/settings.ts';
import { installTexts } from '../../src/app/text.ts';
import { installViews } from '../../src/app/views.ts';
import { firstViews } from '../../src/firstViews.ts';
import { stage } from '../../src/kit/index.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { CreateRoleUI } from '../../src/net/screens/CreateRoleUI.ts';
import { SelectedDialog } from '../../src/net/screens/SelectedDialog.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { ServerCommand } from '../../src/net/ServerCommand.ts';
import { ServerProxy } from '../../src/net/ServerProxy.ts';
import { button, later, shows, tap, view, views } from '../screen.ts';
import { answers, asked, open, sendStatus, server, settle } from './court.ts';
import { line } from './Line.ts';

const servers = (count: number, group = 'court') => ({
  id: group,
  servers: Array.from({ length: count }, (_, i) => server(`${group}${i + 1}`)),
});

async function login(groups: object[], recent?: object[]): Promise<ServerProxy> {
  answers['/v1/user'] = { code: 0, token: 'secret', id: '7', server_lists: groups, recent_servers: recent };
  sendNotification(ServerCommand.LOGIN_KORVEX);
  await later();
  return retrieveProxy(ServerProxy);
}

beforeEach(async () => {
  await open();
  registerSceneCommand(stage.add(AppContainer));
  installViews({ ...firstViews, CreateRoleUI, TestDialogUI });
  installTexts({
    '_any_-_any_服': { text: ['_any_data_1', '-', '_any_data_2', '服'] },
    _any_服: { text: ['_any_', '服'] },
  });
  Platform.current = 'pellam';
  sendNotification(ServerCommand.INIT_ZUZORI);
  sendNotification(ServerCommand.RESOURCE_LOAD_COMPLETE);
});

test('servers stand in tens, the newest first, and the player goes on where he was last', async () => {
  const labels = ({ serverLists }: ServerProxy): string[] => serverLists.map(({ serverName }) => serverName);
  const proxy = await login([servers(25)]);
  expect([labels(proxy), proxy.currentSelected?.id]).toEqual([['21-25服', '11-20服', '1-10服'], 'court25']);
  expect(proxy.serverLists[0]!.servers.map(({ id }) => id)).toEqual(['court25', 'court24', 'court23', 'court22', 'court21']);
  expect(labels(await login([servers(21), servers(3, 'newer')], [server('court3'), server('newer1')]))).toContain('21服');
  expect([proxy.currentSelected?.id, proxy.recentServers.length]).toEqual(['court3', 1]);
  await login([servers(2)], [server('newer1'), server('court1')]);
  expect([proxy.currentSelected?.id, proxy.recentServers.length]).toEqual(['court2', 1]);
});

test('reviewers have the other group to themselves, if there is one; an empty list leaves nothing to enter', async () => {
  const proxy = retrieveProxy(ServerProxy);
  vi.spyOn(proxy, 'isAuditor').mockReturnValue(true);
  expect((await login([servers(2), servers(3, 'newer')])).currentSelected?.id).toBe('newer3');
  expect((await login([servers(2)])).currentSelected?.id).toBe('court2');
  await login([]);
  expect([shows('正在获取服务器列表'), button('进入丹墀').isShown]).toEqual([true, false]);
});

test('the picker shows where the player was, and a tap on a server brings it to the page', async () => {
  await login([servers(300)]);
  tap('court300府');
  expect([shows('无'), shows('court299府')]).toEqual([true, true]);
  view(SelectedDialog).indexList.scrollTo(29);
  tap('1-10服');
  expect(shows('court299府')).toBe(false);
  await later();
  tap('court9府');
  await later(500);
  expect([shows('1-10服'), shows('court9府')]).toEqual([false, true]);
  tap('court9府');
  expect([shows('291-300服'), shows('court299府')]).toEqual([true, true]);
});

test('whoever starts waits, gets the button back when nobody lets him in, and can try again', async () => {
  expect([shows('正在获取服务器列表'), button('进入丹墀').isShown]).toEqual([true, false]);
  await login([servers(1)]);
  expect([shows('正在获取服务器列表'), button('进入丹墀').isShown]).toEqual([false, true]);
  answers['/user/7'] = { code: 501, message: '修路' };
  button('进入丹墀').touch();
  expect([shows('即将进入游戏'), button('进入丹墀').isShown]).toEqual([true, false]);
  await settle();
  expect([shows('登录失败'), shows('即将进入游戏'), button('进入丹墀').isShown]).toEqual([true, false, true]);
  answers['/user/7'] = { code: 0 };
  button('进入丹墀').touch();
  await settle();
  line().happen('open');
  expect(line().sent).toContain(Action.LOGIN);
  // The page closes, because the player has to create a role. When it opens again, its button must work.
  sendStatus(Action.LOGIN, Code.ROLE_NOT_CREATED);
  sendNotification(SceneCommand.SHOW_SERVER);
  expect(button('进入丹墀').isShown).toBe(true);
});

test('whoever wants to enter a server that nobody can reach may choose another', async () => {
  await login([servers(2)]);
  button('进入丹墀').touch();
  await settle();
  const dead = line().url;
  for (let attempt = 0; attempt < 5; attempt++) {
    line().happen('error');
    await later(1000);
  }
  await later();
  tap('确定');
  line().happen('error');
  await later(500);
  expect(shows('网络出了点小问题，是否重试')).toBe(true);
  button('关闭').touch();
  await later();
  tap('court2府');
  await later();
  tap('court1府');
  button('进入丹墀').touch();
  await settle();
  expect(line().url).not.toBe(dead);
  line().happen('open');
  expect(line().sent.filter((id) => id === Action.LOGIN)).toHaveLength(1);
});

test('whoever plays on a server that closes finds the way to the list, and learns there why', async () => {
  await login([servers(1)]);
  button('进入丹墀').touch();
  await settle();
  line().happen('open');
  sendNotification(SceneCommand.CLOSE_SERVER);
  sendNotification(GameCommand.NET_ERROR);
  await later();
  button('关闭').touch();
  await later(500);
  answers['/user/7'] = { code: 501, message: '修路' };
  button('进入丹墀').touch();
  await later();
  expect([shows('修路'), shows('网络出了点小问题，是否重试')]).toEqual([true, false]);
});

test('whoever comes back to a server that has moved finds it, though he taps before the new lists are there', async () => {
  await login([servers(1)]);
  button('进入丹墀').touch();
  await settle();
  line().happen('open');
  sendNotification(GameCommand.NET_ERROR);
  await later();
  answers['/v1/user'] = {
    ...answers['/v1/user'],
    server_lists: [{ id: 'court', servers: [server('court1', { host: 'new.example' })] }],
  };
  const answer = fetch;
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    await new Promise((come) => setTimeout(come, 500));
    return answer(url, init);
  });
  button('关闭').touch();
  await later();
  button('进入丹墀').touch();
  await later(1000);
  expect(line().url).toContain('new.example');
});

test('whoever was turned away finds the servers as they are now, and his choice and his place in the list as he left them', async () => {
  const list = (more: object) => [{ id: 'court', servers: [server('court1', more), ...servers(12).servers.slice(1)] }];
  await login(list({ state: 'maintained', msg: '修路' }));
  tap('court12府');
  await later();
  tap('1-10服');
  await later();
  tap('court1府');
  await later(500);
  const { length } = asked;
  answers['/v1/user'] = { ...answers['/v1/user'], server_lists: list({ host: 'moved.example' }) };
  button('进入丹墀').touch();
  expect(asked.slice(length).map(({ path }) => path)).toEqual(['/v1/user']);
  await later();
  expect(shows('修路')).toBe(true);
  tap('确定');
  await later(500);
  tap('court1府');
  await later();
  tap('1-10服');
  await later();
  await retrieveProxy(ServerProxy).renewLists();
  expect([shows('court2府'), shows('court11府')]).toEqual([true, false]);
  button('关闭').touch();
  await later(500);
  button('进入丹墀').touch();
  // New lists that come while he is entering don't bring the button back.
  void retrieveProxy(ServerProxy).renewLists();
  await settle();
  expect([line().url, button('进入丹墀').isShown]).toEqual([expect.stringContaining('moved.example'), false]);
});

test('servers that open and close leave the player the tab that he reads, or bring him to the newest ones', async () => {
  await login([servers(30)]);
  const become = async (count: number): Promise<void> => {
    answers['/v1/user'] = { ...answers['/v1/user'], server_lists: [servers(count)] };
    await retrieveProxy(ServerProxy).renewLists();
  };
  tap('court30府');
  await later();
  tap('11-20服');
  await become(31);
  expect([shows('31服'), shows('court15府')]).toEqual([true, true]);
  await become(9);
  expect([shows('1-9服'), shows('court5府')]).toEqual([true, true]);
});

test('the notice of a lost connection stays within reach when a page opens after it', async () => {
  await login([servers(1)]);
  sendNotification(GameCommand.NET_ERROR);
  sendNotification(SceneCommand.CLOSE_SERVER);
  sendNotification(SceneCommand.SHOW_SERVER);
  await later();
  expect(shows('网络出了点小问题，是否重试')).toBe(true);
});

test('a role gets the name that was typed, and a refusal says why', async () => {
  await login([servers(1)]);
  sendNotification(ServerCommand.ENTER_SERVER);
  await settle();
  line().happen('open');
  stage.add(CreateRoleUI);
  await later(1000);
  const input = document.querySelector<HTMLInputElement>('input')!;
  line().push(Response.RAND_USER_NAMES, 'RandUserNames', { maleNames: ['甲'], femaleNames: ['乙'] });
  expect(input.value).toBe('甲');
  button('女').touch();
  await later(1000);
  expect(input.value).toBe('甲');
  button('随机昵称').touch();
  expect(input.value).toBe('乙');

  const before = line().sent.length;
  input.value = '  ';
  tap('创建角色');
  expect([shows('昵称不能为空'), line().sent.length]).toEqual([true, before]);
  input.value = ' 丙 ';
  line().push(Response.RAND_USER_NAMES, 'RandUserNames', { maleNames: ['甲'], femaleNames: ['乙'] });
  tap('创建角色');
  tap('创建角色');
  expect([input.value, line().sent.slice(before), views(LoadingProUI).length]).toEqual(['丙', [Action.CREATE_ROLE], 1]);
  sendStatus(Action.CREATE_ROLE, Code.NAME_EXISTED);
  expect([shows(' 创建角色失败，昵称已存在'), views(LoadingProUI).length]).toEqual([true, 0]);
  tap('创建角色');
  line().happen('close');
  vi.advanceTimersByTime(1000);
  line().happen('open');
  tap('创建角色');
  expect(line().sent).toContain(Action.CREATE_ROLE);
  sendStatus(Action.CREATE_ROLE);
  tap('创建角色');
  expect([line().sent.filter((id) => id === Action.CREATE_ROLE).length, views(LoadingProUI).length]).toEqual([1, 1]);
});
