import { beforeEach, expect, test, vi } from 'vitest';
import { Platform } from '../../src/app/settings.ts';
import { AccountService } from '../../src/net/accountService.ts';
import { answers, asked, open } from './court.ts';

let account: AccountService;
beforeEach(async () => {
  localStorage.clear();
  await open();
  Platform.current = 'pellam';
  account = new AccountService();
  account.init();
  await account.getPlatformParams();
  asked.length = 0;
});

test('the login names the device, which is the same at the next start, and brings the servers', async () => {
  await account.login();
  expect(asked).toMatchObject([{ path: '/v1/user', form: { game_id: '104', device_id: account.deviceId, token: 'player' } }]);
  expect(account).toMatchObject({ token: 'secret', userId: '7', serverLists: [{ id: 'court' }], recentServers: [] });
  const next = new AccountService();
  next.init();
  expect(next.deviceId).toBe(account.deviceId);
  expect(account.deviceId).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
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
  Platform.current = 'zuzori';
  account.init();
  vi.stubGlobal('location', new URL('http://game.example/?user_id=5&game_id=9&device_id=x&name=a%26token%3Db'));
  await account.login();
  expect(asked.at(-1)!.form).toMatchObject({ user_id: '5', name: 'a&token=b', game_id: '104', device_id: account.deviceId });
});

test('nobody can read in the console what lets others play or spend', async () => {
  await account.login();
  await account.redeem('GOLD666');
  const lines = JSON.stringify([vi.mocked(console.info).mock.calls, vi.mocked(console.error).mock.calls]);
  expect(lines).toContain('/redeem_code');
  for (const secret of ['secret', 'GOLD666']) expect(lines).not.toContain(secret);
});

test('only a closed server refuses a player', async () => {
  await account.login();
  answers['/user/7'] = { code: 5 };
  await account.selectServer('court1');
  expect(asked.find(({ path }) => path === '/v1/user/7')?.form).toEqual({ _method: 'PUT', token: 'secret', server_id: 'court1' });
  answers['/user/7'] = { code: 501, message: '修路' };
  await expect(account.selectServer('court2')).rejects.toMatchObject({ reply: { message: '修路' } });
  expect(account.serverId).toBe('court1');
});

test('an invalid token is answered with a new page, three times in a row', async () => {
  const reload = vi.fn();
  vi.stubGlobal('location', { reload });
  answers['/notice'] = { code: 1001 };
  for (const reloads of [1, 2, 3, 3, 4]) {
    await expect(account.getNotices()).rejects.toThrow('1001');
    expect(reload).toHaveBeenCalledTimes(reloads);
  }
});

test('an answer that never comes or says nothing is an error', async () => {
  answers['/notice'] = [];
  await expect(account.getNotices()).rejects.toThrow('without a code');
  vi.stubGlobal('fetch', () => Promise.resolve(new Response('')));
  await expect(account.getNotices()).rejects.toThrow();
});
