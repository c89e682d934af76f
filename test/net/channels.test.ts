import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { Action } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { Platform } from '../../src/app/settings.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { QVStat } from '../../src/net/account/QVStat.ts';
import { ZUZori } from '../../src/net/account/ZUZori.ts';
import { Socket } from '../../src/net/MSGSocket.ts';
import { NetCommand } from '../../src/net/NetCommand.ts';
import { PaymentCommand } from '../../src/net/PaymentCommand.ts';
import { ServerCommand } from '../../src/net/ServerCommand.ts';
import { ShareCommand } from '../../src/net/ShareCommand.ts';
import { ShareProxy } from '../../src/net/ShareProxy.ts';
import { answers, asked, open, settle, sendGame } from './court.ts';
import { line } from './Line.ts';

/** Logs in through a channel, on a page with this query in its address. */
async function enter(channel: string, query = ''): Promise<Readonly<Record<string, string>>> {
  vi.stubGlobal('location', new URL(`http://game.example/?${query}`));
  Platform.current = channel;
  sendNotification(ServerCommand.INIT_ZUZORI);
  await ZUZori.getPlatformParams();
  await ZUZori.login();
  return asked.findLast(({ path }) => path === '/v1/user')!.form;
}
const buy = async (id = 2): Promise<void> => {
  sendNotification(PaymentCommand.BUY_WING, { id, gold: 300, price: 4.99, bought: false });
  await settle();
};

beforeEach(async () => {
  await open();
  answers['/order'] = { code: 0, id: 'o1', params: { platform_item_id: 'p2', fee: 30, sign: 's', user_id: '7' } };
});

test('the game page asks a player to log in only when the channel does not know who it is', async () => {
  const login = vi.fn((tell: (player: object) => void) => tell({ token: 'typed' }));
  const pay = vi.fn();
  let known: object = { token: 'known' };
  vi.stubGlobal('PellamSdk', { config: () => {}, checkLogin: (tell: (player: object) => void) => tell(known), login, pay });
  expect(await enter('pellam')).toMatchObject({ token: 'known' });
  expect(login).not.toHaveBeenCalled();
  known = {};
  expect(await enter('pellam')).toMatchObject({ token: 'typed' });
  await buy();
  expect(pay.mock.calls[0]![0]).toEqual({ goodsId: 'p2', goodsNum: 1, out_orderno: 'o1' });
});

test('a player whom the browser cannot keep is told so, once', async () => {
  vi.stubGlobal('PellamSdk', undefined);
  vi.stubGlobal('localStorage', undefined);
  const told = vi.fn();
  onTestFinished(listen(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, told));
  const { token } = await enter('pellam');
  expect(await enter('pellam')).toMatchObject({ token });
  expect(told).toHaveBeenCalledTimes(1);
});

test('a tap while an order is on its way orders nothing more', async () => {
  const pay = vi.fn();
  vi.stubGlobal('PellamSdk', { config: () => {}, checkLogin: (tell: (player: object) => void) => tell({ token: 'known' }), pay });
  await enter('pellam');
  void buy();
  await buy();
  expect(pay).toHaveBeenCalledTimes(1);
  await buy();
  expect(pay).toHaveBeenCalledTimes(2);
});

test('whoever taps another offer while an order is on its way pays for that one', async () => {
  const pay = vi.fn();
  vi.stubGlobal('QVGP', { pay });
  await enter('zuzori');
  const [answer, late] = [fetch, [] as (() => void)[]];
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    await new Promise<void>((come) => late.push(come));
    return answer(url, init);
  });
  for (const id of [2, 3, 3]) await buy(id);
  for (const come of late.toReversed()) come();
  await settle();
  expect(pay.mock.calls).toMatchObject([[{ item_id: 3 }]]);
});

test('the portal takes the payments of the channels that it shows', async () => {
  const pay = vi.fn();
  vi.stubGlobal('QVGP', { pay });
  answers['/platform/zuzori'] = answers['/platform/38elkzht'] = { code: 0, game_id: '104' };
  for (const channel of ['zuzori', '38elkzht']) {
    await enter(channel, 'user_id=7');
    await buy();
    expect(pay.mock.lastCall![0]).toMatchObject({ game_id: 104, user_id: 7, item_id: 2, item_price: 499, ext: 'o1', sign: 's' });
  }
  const orders = asked.filter(({ path }) => path.endsWith('/order')).map(({ form }) => form['currency']);
  expect(orders).toEqual([undefined, 'USD']);
});

test('a channel with sharing and following opens both, and pays for a share once it was made', async () => {
  let shared = (): void => {};
  const sdk = {
    channelId: 1,
    follow: vi.fn(),
    isSubscribe: (tell: (is: number) => void) => tell(1),
    share: (on: () => void) => (shared = on),
  };
  const init = vi.fn((_: object, tell: (own: object) => void) => tell(sdk));
  vi.stubGlobal('DvOmbrSdk', { init, isCanShareble: () => false });
  const shares = retrieveProxy(ShareProxy);
  expect(await enter('dravik', 'qqesuid=5&qqesnickname=%E7%94%B2&sign=a+b&ext=9%')).toMatchObject({
    qqesuid: '5',
    qqesnickname: '甲',
  });
  expect(init.mock.calls[0]![0]).toMatchObject({ qqesuid: '5', qqesnickname: '甲', sign: 'a+b', ext: '9%' });
  expect([shares.hasShare, shares.hasFollow]).toEqual([true, true]);
  const follows = vi.fn();
  shares.checkFollow(follows);
  sendNotification(ShareCommand.FOLLOW_GAME);
  expect([follows.mock.calls, sdk.follow.mock.calls]).toEqual([[[true]], [[]]]);

  Object.assign(Socket, { host: 'one.example', ws_port: 80 });
  sendNotification(NetCommand.CONNECT_SOCKET);
  line().happen('open');
  sendGame();
  sendNotification(ShareCommand.SHARE_GAME);
  expect(line().sent).toEqual([]);
  shared();
  expect(line().sent).toEqual([Action.GET_SHARE_REWARDS]);
});

test('a present in the address goes to the server that the player enters', async () => {
  const login = vi.fn((_: string, tell: (player: object) => void) => tell({ uid: '8', ext: { isSubscribe: 1 } }));
  const init = vi.fn((_: object, tell: (own: object) => void) => tell({ channelId: 244, login_ticket: 't' }));
  vi.stubGlobal('DvOmbrSdk', { init, login });
  answers['/platform/dravikspace'] = { code: 0, game: '%E4%B8%B9', timestamp: 1, sign: 's' };
  expect(await enter('dravikspace', 'gift=3')).toMatchObject({ uid: '8', ext: '{"isSubscribe":1}' });
  expect([init.mock.calls[0]![0], login.mock.calls[0]![0]]).toEqual([{ game: '丹', timestamp: '1', sign: 's' }, 't']);
  await ZUZori.selectServer({ server_id: 'court1' });
  expect(asked.findLast(({ path }) => path === '/v1/user/7')!.form).toMatchObject({ login_gift_id: '3' });
  // This channel tells who follows it, but the game gives its players no present for that.
  const follows = vi.fn();
  ZUZori.platform!.isFollow(follows);
  expect([follows.mock.calls, retrieveProxy(ShareProxy).hasFollow]).toEqual([[[true]], false]);
});

test.each([
  ['dravik', ['user_info', 'login_role']],
  ['38elkzhs', ['login_role']],
  ['ombrsdk', []],
  ['pellam', []],
])('of a new role that enters, %s hears %j', async (channel, reports) => {
  const [createRole, loginRole] = [vi.fn(), vi.fn()];
  vi.stubGlobal('DvOmbrSdk', { init: (_: object, tell: (own: object) => void) => tell({}), createRole, loginRole });
  // Data that the service has signed comes without a `code`.
  answers['/user_info'] = { roleName: '甲&乙', sign: 'made' };
  answers['/login_role'] = { rolename: '甲&乙', sign: 'entered' };
  await enter(channel);
  QVStat.onRoleCreate(1, '甲&乙');
  QVStat.onGameLogin({ id: 9, name: '甲&乙', level: 1, vip: 0, serverName: '丹墀' });
  await settle();
  const sent = asked.filter(({ path }) => path.includes(`/platform/${channel}/`));
  expect(sent.map(({ path }) => path.split('/').at(-1))).toEqual(reports);
  if (reports.length) expect(sent[0]!.form).toMatchObject({ token: 'secret', role_name: '甲&乙' });
  const relayed = [...createRole.mock.calls, ...loginRole.mock.calls].map(([{ sign }]) => sign as string);
  expect(relayed).toEqual(channel === 'dravik' ? ['made', 'entered'] : []);
});
