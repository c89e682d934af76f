import { beforeEach, expect, test, vi } from 'vitest';
import { Mode } from '../../src/app/settings.ts';
import { ApiMethod, ApiRequest } from '../../src/net/account/ApiRequest.ts';
import { QVLogger } from '../../src/net/account/QVStat.ts';
import { Account, ZUZori } from '../../src/net/account/ZUZori.ts';
import { answers, asked, open } from './court.ts';

const written = (): string[] =>
  (['info', 'warn', 'error'] as const).flatMap((level) => vi.mocked(console[level]).mock.calls.flat());

let account: Account;
beforeEach(async () => {
  localStorage.clear();
  await open();
  account = new Account();
  account.init('104', 'pellam', Mode.LOCAL);
  await account.getPlatformParams();
  asked.length = 0;
});

test('calls go out as forms, each name once, and a PUT inside a POST', async () => {
  const fetch = vi.spyOn(globalThis, 'fetch');
  await new ApiRequest(ApiMethod.GET, '/a').send();
  const put = new ApiRequest(ApiMethod.PUT, '/b', { one: 1, none: undefined, two: '甲 &' });
  put.addParam('one', 3);
  await put.send();
  expect(fetch.mock.calls).toMatchObject([
    ['/v1/a?', {}],
    ['/v1/b', { method: 'POST', body: '_method=PUT&one=3&two=%E7%94%B2%20%26' }],
  ]);
});

test('each run mode has its service, and some channels theirs overseas', async () => {
  for (const place of ['LOCAL', 'TEST', 'TEST_2', 'PRODUCTION', 'HK']) vi.stubEnv(`VITE_ACCOUNT_${place}`, place);
  vi.resetModules();
  const { ApiRequest } = await import('../../src/net/account/ApiRequest.ts');
  vi.unstubAllEnvs();
  const rootOf = (mode: Mode, channel: string): string => {
    ApiRequest.selectRoot(mode, channel);
    return ApiRequest.API_ROOT;
  };
  expect(Object.values(Mode).map((mode) => rootOf(mode, 'samiro'))).toEqual(['LOCAL', 'TEST', 'TEST_2', 'HK']);
  expect(['38elkzhs', '38elkzht'].map((channel) => rootOf(Mode.PRODUCTION, channel))).toEqual(['HK', 'PRODUCTION']);
});

test("what was asked ahead of the login isn't asked again, unless it has failed", async () => {
  account.askEarly();
  await account.getPlatformParams();
  expect(asked).toHaveLength(1);

  const fetch = vi.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('The line was off'));
  account.askEarly();
  await account.getPlatformParams();
  expect(fetch).toHaveBeenCalledTimes(2);
});

test('what is called too early says so and sends nothing', async () => {
  const early = new Account();
  await expect(early.getPlatformParams()).rejects.toThrow('请先调用init方法初始化');
  await expect(early.login()).rejects.toThrow('请先调用getParams方法初始化');
  await expect(early.selectServer({ server_id: 'court1' })).rejects.toThrow('请先调用login方法');
  await early.pay({ id: 1, price: 6 });
  expect(written()).toContain('请先调用selectServer方法');
  expect(asked).toEqual([]);
});

test('a line of the log leaves only the device of the player it is meant for', () => {
  ZUZori.userId = '7';
  for (const id of ['7', '8']) QVLogger.log(`of ${id}`, id);
  expect(asked).toMatchObject([{ path: '/v1/log', form: { user_id: '7', message: 'of 7' } }]);
});

test('the login names the device, which is the same at the next start, and brings the servers', async () => {
  await account.login();
  expect(asked).toMatchObject([{ path: '/v1/user', form: { game_id: '104', device_id: account.deviceId, token: 'player' } }]);
  expect(account).toMatchObject({ token: 'secret', userId: '7', serverLists: [{ id: 'court' }], recentServers: [] });
  const next = new Account();
  next.init('104', 'pellam', Mode.LOCAL);
  expect(next.deviceId).toBe(account.deviceId);
  expect(account.deviceId).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
});

test('a player whose browser has deleted what the page had kept is whom the service remembers', async () => {
  vi.stubGlobal('PellamSdk', undefined);
  answers['/platform/pellam'] = { code: 0, player_token: 'remembered' };
  await account.getPlatformParams();
  await account.login();
  expect(asked.at(-1)!.form['token']).toBe('remembered');
});

test('an invitation counts once it has led to a login', async () => {
  document.cookie = 'invite_data=a%26b;path=/';
  answers['/v1/user'] = { code: 3 };
  await expect(account.login()).rejects.toThrow('CODE:3');
  expect(document.cookie).toContain('invite_data');
  answers['/v1/user'] = { code: 0, token: 'secret', id: '7' };
  await account.login();
  expect(asked[1]!.form['invite_data']).toBe('a&b');
  expect(document.cookie).not.toContain('a%26b');
});

test('a page speaks for its player, but not for the device or the game, and nothing it says breaks the form', async () => {
  account.init('104', 'zuzori', Mode.LOCAL);
  vi.stubGlobal('location', new URL('http://game.example/?user_id=5&game_id=9&device_id=x&name=a%26token%3Db'));
  await account.login();
  expect(asked.at(-1)!.form).toMatchObject({ user_id: '5', name: 'a&token=b', game_id: '104', device_id: account.deviceId });
});

test('nobody can read in the console what lets others play or spend', async () => {
  answers['/platform/pellam'] = { code: 0, sign: 'signed' };
  await account.getPlatformParams();
  await account.login();
  await account.getAward({ redeem_code: 'GOLD666' });
  await new ApiRequest(ApiMethod.POST, '/user', { ext: { id_token: 'nested' } }).send();
  const lines = written().join();
  expect(lines).toContain('/redeem_code');
  for (const secret of ['secret', 'GOLD666', 'signed', 'nested']) expect(lines).not.toContain(secret);
});

test('only a closed server refuses a player', async () => {
  await account.login();
  answers['/user/7'] = { code: 5 };
  await account.selectServer({ server_id: 'court1' });
  expect(asked.find(({ path }) => path === '/v1/user/7')?.form).toEqual({ _method: 'PUT', token: 'secret', server_id: 'court1' });
  answers['/user/7'] = { code: 501, message: '修路' };
  await expect(account.selectServer({ server_id: 'court2' })).rejects.toMatchObject({ reply: { message: '修路' } });
  expect(account.serverId).toBe('court1');
});

test('an invalid token is answered with a new page, three times in a row', async () => {
  // A damaged count in the browser's store counts as 0.
  localStorage.setItem('game_104_retry_login_times', '?');
  const reload = vi.fn();
  vi.stubGlobal('location', { reload });
  answers['/notice'] = { code: 1001 };
  for (const reloads of [1, 2, 3, 3, 4]) {
    expect(await account.getNotice()).toEqual({ state: 'failure' });
    expect(reload).toHaveBeenCalledTimes(reloads);
  }

  // Without a store the reloads can't be counted, so the page isn't reloaded.
  vi.stubGlobal('localStorage', undefined);
  expect(await account.getNotice()).toEqual({ state: 'failure' });
  expect(reload).toHaveBeenCalledTimes(4);
});

test('where no new page may come, an expired token is renewed unseen, and what was asked is asked again', async () => {
  await account.login();
  vi.stubGlobal('localStorage', undefined);
  answers['/v1/user'] = { code: 0, token: 'fresh', id: '7' };
  const answer = fetch;
  vi.stubGlobal('fetch', (url: string, init?: RequestInit) =>
    String(init?.body).includes('token=secret') ? Response.json({ code: 1001 }) : answer(url, init),
  );
  answers['/redeem_code'] = { code: 0, data: '[]' };
  expect(await account.getAward({ redeem_code: 'GOLD' })).toMatchObject({ code: 0 });
  expect(account.token).toBe('fresh');

  // If the new login is refused too, the call isn't repeated without end.
  answers['/v1/user'] = answers['/redeem_code'] = { code: 1001 };
  asked.length = 0;
  expect(await account.getAward({ redeem_code: 'GOLD' })).toMatchObject({ code: 1001 });
  expect(asked.map(({ path }) => path)).toEqual(['/v1/redeem_code', '/v1/user']);
});

test.each(['', '<html>', 'null'])('the answer "%s" counts as none', async (text) => {
  await account.login();
  vi.stubGlobal('fetch', () => Promise.resolve(new Response(text)));
  await expect(account.selectServer({ server_id: 'court1' })).rejects.toThrow('无法连接登陆服务器: 网络异常');
  await expect(account.getPlatformParams()).rejects.toThrow('无法连接服务器，获取平台参数失败');
  expect(await account.getNotice()).toEqual({ state: 'failure' });
});
