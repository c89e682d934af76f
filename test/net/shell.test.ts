/*
 * Plays the native shell around the game, with a fake on `window` that notes the client's messages
 * and a listener through which the tests speak as the shell. `meet` tells the client which game it
 * is, `present` who its player is. From there the tests follow the login, the choice of a server,
 * the reports about the player and the payments. Many of them are about order: the shell may speak
 * early, twice or in the middle of a login, and answers may come late. The account service and the
 * game server are played by the helpers from `court.ts` and by `Line`.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { readFrame } from '../../content/proto/frame.ts';
import { Action } from '../../content/proto/messages.ts';
import { currentLanguage, setLanguage, Platform } from '../../src/app/settings.ts';
import { comesBehind } from '../../src/app/wayIn.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { ZUZori } from '../../src/net/account/ZUZori.ts';
import type { Platform38ElkZht } from '../../src/net/channels/shellChannels.ts';
import { codec } from '../../src/net/codec.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { PaymentCommand } from '../../src/net/PaymentCommand.ts';
import { ServerCommand } from '../../src/net/ServerCommand.ts';
import { ServerProxy } from '../../src/net/ServerProxy.ts';
import { ShareCommand } from '../../src/net/ShareCommand.ts';
import { StatCommand } from '../../src/net/StatCommand.ts';
import { answers, asked, open, pages, player, sendGame, sendStatus, server, settle } from './court.ts';
import { Line, line } from './Line.ts';

/** The messages that the client has sent to the native shell. */
const told = vi.hoisted(() => {
  // `vi.hoisted` runs before the imports, so modules that look for the shell or the languages
  // while they load find them already there.
  const told: { type: string; data?: Record<string, unknown> }[] = [];
  // The text of a call is JSON. Its fields are spread into the note, which is where `type` and
  // `data` come from.
  const create = (name: string) => ({ call: (method: string, text: string) => told.push({ name, method, ...JSON.parse(text) }) });
  Object.assign(window, { nativeShell: { platform: 'android', create, exit: () => told.push({ type: 'gone' }) } });
  vi.stubEnv('VITE_LANGUAGES', 'zhs,zht');
  return told;
});
/**
 * Empties the list as it reads it, so each call gives only what has been said since the last one.
 * `lastSaid` leaves the list as it is; call it first if both are needed.
 */
const types = (): string[] => told.splice(0).map(({ type }) => type);
const lastSaid = (type: string) => told.findLast((message) => message.type === type)?.data;

const info = { platform: 'gostrel', language_sys: 'xx', device_id: 'phone', language_pay: 'usd' };
const meet = (more: object = {}): void => window.msgToWeb({ type: 'game_info', data: { ...info, ...more } });
const present = (extra?: { platform: string }): void => {
  window.msgToWeb({ type: 'user_info', data: { uid: '9', avatar: 'a&b' }, ...(extra && { extra }) });
};
async function logIn(): Promise<void> {
  await ZUZori.getPlatformParams();
  await ZUZori.login();
}

// The client hands over its listener through `setMsgListener`, so this has to exist before
// INIT_NATIVE. What the client says during the start is thrown away, so that each test counts from
// nothing.
beforeEach(async () => {
  await open();
  window.setMsgListener = (listener) => (window.msgToWeb = listener);
  sendNotification(GameCommand.INIT_NATIVE);
  told.length = 0;
});

test('the shell says which game this is, and the start goes on', () => {
  const goOn = vi.fn();
  sendNotification(GameCommand.ONGAME_INFO_CALLBACK, goOn);
  meet();
  expect(goOn).toHaveBeenCalledOnce();
  // The shell names `usd` both times, but `gostrel` is charged in `rmb` all the same; only
  // `samiro` takes over what the shell says.
  expect([Platform.current, currentLanguage, ZUZori.lang_pay, ZUZori.deviceId]).toEqual(['gostrel', 'zhs', 'rmb', 'phone']);
  meet({ platform: 'samiro' });
  expect([Platform.current, ZUZori.lang_pay]).toEqual(['samiro', 'usd']);
});

test.each([
  ['zh-TW', 'zhs', 'zht'],
  ['en-US', 'zht', 'zht'],
  ['en-US', 'en', 'zhs'],
  ['xx', '', 'zhs'],
])('the game runs only in a language that is served: a device in %s, a game in "%s"', (language_sys, language_game, running) => {
  // Served are `zhs` and `zht`. The device's language comes first: `zh-TW` wins over a game in
  // `zhs`. A device in `en-US` leaves the choice to the game, and if that isn't served either,
  // `zhs` is taken.
  meet({ language_sys, language_game });
  expect(currentLanguage).toBe(running);
  // The language belongs to the module and would otherwise last into the next tests.
  setLanguage('zhs');
});

test('what the shell says of its player counts over what the client knows', async () => {
  meet({ platform: 'zuzori' });
  // Comes after `meet`, whose device id is `phone`, and has to win over it in the login's form.
  ZUZori.platform!.setParams({ game_id: '31', device_id: 'its own' });
  await logIn();
  expect(asked.find(({ path }) => path === '/v1/user')!.form).toMatchObject({ game_id: '31', device_id: 'its own' });
});

test('the login waits for the player and for the game, and then the shell may show it', async () => {
  meet();
  present();
  await settle();
  // Game and player are known by now, but the client hasn't asked for the login yet, so the
  // account service must not have heard of anyone.
  expect(asked.filter(({ path }) => path === '/v1/user')).toEqual([]);
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
  expect(types()).toEqual([]);
  sendNotification(ServerCommand.LOGIN_KORVEX);
  await settle();
  expect(asked.find(({ path }) => path === '/v1/user')!.form).toMatchObject({ uid: '9', avatar: 'a&b', platform_id: 'gostrel' });
  expect([types(), pages.at(-1)]).toEqual([['show_game'], 'ServerUI']);

  // A refusal and a broken network have to reach the shell as different messages. Here the service
  // answers with a code other than 0; further down the request itself fails. The `extra` of the
  // first message also changes the platform.
  answers['/v1/user'] = { code: 4 };
  present({ platform: 'ombrsdk' });
  await settle();
  expect([types(), Platform.current]).toEqual([['invalid_login'], 'ombrsdk']);
  vi.stubGlobal('fetch', (url: string) => (url.endsWith('/user') ? Promise.reject(new Error()) : Response.json({ code: 0 })));
  present();
  await settle();
  expect(types()).toEqual(['network_error']);
});

test('after an account switch the shell is still heard, and its next player logs in', async () => {
  meet();
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
  window.msgToWeb({ type: 'change_account' });
  window.msgToWeb({ type: 'relogin_korvex' });
  await settle();
  // Asking for a new login opens no page as long as the shell hasn't named the next player.
  expect(pages).toEqual([]);
  present();
  await settle();
  expect(pages.splice(0)).toEqual(['ServerUI']);

  // Signing out clears the servers, and a refused login brings no new ones.
  window.msgToWeb({ type: 'change_account' });
  answers['/v1/user'] = { code: 4 };
  present();
  await settle();
  expect([pages, retrieveProxy(ServerProxy).currentSelected]).toEqual([['-HomeUI', 'clear', 'ServerUI'], undefined]);
});

/** A and B are players; b is a player whom the account service refuses. The last column lists the logins to game servers. */
test.each([
  ['who plays is told before the game is, or between two times', 'A game load tap in', 'A'],
  ['the game is told twice', 'game A game load tap in', 'A'],
  ['he signs out while he waits for the mansion', 'load game A slow-mansion tap out come in', ''],
  ['so he does, and another one logs in', 'load game A slow-mansion tap out B come in', ''],
  ['and goes in', 'load game A slow-mansion tap out B come in tap in', 'B'],
  ['he logs in again while he waits for the mansion', 'load game A slow-mansion tap A come in', 'A'],
  ['another one does, without a word before', 'load game A slow-mansion tap B come in tap in', 'B'],
  ['he signs out while his login is under way', 'load game slow-login A out come tap in', ''],
  ['the first login is answered last', 'load game slow-login A B come tap in', 'B'],
  ['somebody else logs in while he plays, and the line breaks', 'load game A tap in B break', 'A'],
  ['and goes in', 'load game A tap in B tap in break', 'A B B'],
  ['somebody else is refused while he plays', 'load game A tap in b break', 'A A'],
])('whoever logs in plays as himself: %s', async (_, steps, players) => {
  /** What is slow: A's login, or loading the mansion. */
  let slow: 'login' | 'mansion' | undefined;
  // The calls that let go of whatever is being held back. `bring` looks at `slow` only when it is
  // called: what has begun to wait goes on waiting until `come`, even if something else is made
  // slow afterwards.
  const awaited: (() => void)[] = [];
  const bring = (what: typeof slow) => (what === slow ? new Promise<void>((come) => awaited.push(come)) : Promise.resolve());
  const answer = fetch;
  // Replaces only the login to the account service; other requests go to the earlier `fetch`. The
  // token is the player's own letter, so that a login frame shows later who has sent it. A's
  // answer can be held back, and b is refused.
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    if (!url.endsWith('/v1/user')) return answer(url, init);
    const uid = new URLSearchParams(init!.body as string).get('uid')!;
    if (uid === 'A') await bring('login');
    const server_lists = [{ id: 'court', servers: [server('court1')] }];
    return Response.json(uid === 'b' ? { code: 3 } : { code: 0, id: uid, token: uid, server_lists });
  });
  const mansion = () => bring('mansion');
  comesBehind({ prologue: mansion, code: mansion, home: mansion });
  // If a loader is called after the test, it resolves at once instead of waiting for a `come` that
  // nobody plays.
  onTestFinished(() => (slow = undefined));
  ZUZori.platform = undefined;
  // Spies on the prototype, so that frames are caught on whichever line they are sent, also on one
  // opened after a break.
  const sent = vi.spyOn(Line.prototype, 'send');

  const happenings: Readonly<Record<string, () => void>> = {
    game: () => meet(),
    out: () => window.msgToWeb({ type: 'change_account' }),
    load() {
      sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
      sendNotification(ServerCommand.LOGIN_KORVEX);
    },
    'slow-login': () => (slow = 'login'),
    'slow-mansion': () => (slow = 'mansion'),
    // From here on nothing waits any more. The list isn't emptied, but resolving a promise a
    // second time does nothing.
    come() {
      slow = undefined;
      for (const come of awaited) come();
    },
    tap: () => sendNotification(ServerCommand.ENTER_SERVER),
    in() {
      // If nobody has entered a server, there is no connection to open.
      if (!Line.opened.length) return;
      line().happen('open');
      sendGame();
      sendStatus(Action.LOGIN);
    },
    // Closes the line and gives the client a second to open another. Only a line that is still
    // connecting, with `readyState` 0, is then opened. After b's refusal A still plays and logs in
    // again, which gives `A A`; after B's login the break brings no second login, which leaves
    // `A`.
    break() {
      line().happen('close');
      vi.advanceTimersByTime(1000);
      if (!line().readyState) line().happen('open');
    },
  };
  for (const step of steps.split(' ')) {
    // A word without an entry is the uid of a player whom the shell presents.
    const happen = happenings[step] ?? (() => window.msgToWeb({ type: 'user_info', data: { uid: step } }));
    happen();
    await settle();
  }
  // Keeps the login frames from all that was sent, in the order of sending. Their tokens, joined,
  // are the last column of the table: `A B B` means that A logged in once and then B twice.
  const logins = sent.mock.calls.map(([bytes]) => readFrame(bytes)).filter(({ id }) => id === Action.LOGIN);
  expect(logins.map(({ params }) => codec().decode('Login', params).token).join(' ')).toBe(players);
});

test('whoever leaves a dead server for another is told to have left that one', async () => {
  answers['/v1/user'] = {
    ...answers['/v1/user'],
    server_lists: [{ id: 'court', servers: [server('court1'), server('court2')] }],
  };
  meet();
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
  present();
  await settle();
  // Both lines open, but only `court2` sends a record. When the player has moved on to `court1`,
  // the last report must still be the exit from `court2`, with that server's name.
  for (const id of ['court2', 'court1']) {
    sendNotification(ServerCommand.SELECT_SERVER, { ...server(id), message: '' });
    sendNotification(ServerCommand.ENTER_SERVER);
    await settle();
    line().happen('open');
    if (id === 'court2') sendGame();
  }
  expect(lastSaid('user_info')).toMatchObject({ type: 'exit', serverId: 'court2', serverName: 'court2府' });
});

test('a login that is answered after the account has changed brings nobody back', async () => {
  meet();
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
  const [answer, logins] = [fetch, [] as (() => void)[]];
  // Fetches the reply first and holds it back afterwards, so each login keeps the answer that was
  // valid when it asked: the first one the old token, the second one `next`.
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    const reply = await answer(url, init);
    if (url.endsWith('/user')) await new Promise<void>((come) => logins.push(come));
    return reply;
  });
  present();
  await settle();
  window.msgToWeb({ type: 'change_account' });
  answers['/v1/user'] = { ...answers['/v1/user'], token: 'next', id: '8' };
  present();
  await settle();
  // Answers the second login first and the outdated one last. If the client took over whatever
  // comes last, the old player would be back.
  for (const come of logins.toReversed()) {
    come();
    await settle();
  }
  expect([logins.length, ZUZori.userId, ZUZori.token]).toEqual([2, '8', 'next']);
});

test('one maker has the shell ask for a rating at the rank that the service names', async () => {
  answers['/platform/38elkzht'] = { code: 0, review_show: 1, review_level: '5' };
  meet({ platform: '38elkzht' });
  await logIn();
  const channel = ZUZori.platform as Platform38ElkZht;
  // The service names the rank as text, `5`. Of the three ranks only one may bring a request for a
  // rating, and the share after it must send nothing to the shell.
  for (const rank of [4, 5, 100]) channel.showReview(rank);
  sendNotification(ShareCommand.SHARE_GAME);
  expect(types()).toEqual(['review']);
});

test('two channels hear who plays', async () => {
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
  for (const platform of ['pellam', 'ombrsdk']) {
    meet({ platform });
    present();
    await settle();
    sendNotification(ServerCommand.ENTER_SERVER);
    await settle();
    line().happen('open');
    told.length = 0;
    // The record says sex 2, and the shell is told 0. A player without a union is reported with
    // the id 0 and a name that says so.
    sendGame({ ...player, home: { ...player.home, user: { ...player.home?.user, sex: 2 } } });
  }
  expect(lastSaid('user_info')).toMatchObject({
    type: 'enter',
    roleName: '李四',
    roleLevel: 3,
    serverName: server('court1').name,
    allianceName: '无帮派',
    allianceID: 0,
    sex: 0,
  });
  // The union comes with a push of its own after the login, and the next upload has to contain it.
  line().push(116, 'UnionData', { union: { id: 5, info: { name: '青云' } } });
  sendNotification(GameCommand.UPLOAD_USER_INFO, 'update');
  expect(lastSaid('user_info')).toMatchObject({ allianceName: '青云', allianceID: 5 });
});

/**
 * The payment's parameters as the service returns them. `gostrel` passes them on unchanged;
 * `ombrsdk` renames some, for example `fee` to `price`. `38elkzhs` takes its order id from the
 * answer itself, `o1`, and not `n` from the parameters.
 */
const order = { token: 't', pay_sign: 's', order: 'n', fee: 30, product_name: '元宝', goodsname: '元宝', ext: 'e' };
test.each([
  ['gostrel', order],
  ['ombrsdk', { token: 't', sign: 's', orderid: 'n', price: 30, name: '元宝', ext: 'e' }],
  ['38elkzhs', { orderid: 'o1', price: 30, name: '元宝', ext: 'e' }],
])('%s pays in the shell', async (platform, data) => {
  answers['/order'] = { code: 0, id: 'o1', params: order };
  meet({ platform });
  await logIn();
  sendNotification(PaymentCommand.BUY_WING, { id: 2, gold: 300, price: 4.99, bought: false });
  await settle();
  expect(lastSaid('pay')).toEqual(data);
});

test('overseas the player first chooses how to pay, and may change his mind', async () => {
  answers['/order'] = { code: 0, id: 'o1', params: order };
  meet({ platform: 'samiro' });
  await logIn();
  asked.length = 0;
  sendNotification(PaymentCommand.BUY_WING, { id: 2, gold: 300, price: 4.99, bought: false });
  sendNotification(PaymentCommand.BUY_WING, {
    id: 7,
    price: 5,
    rewardGold: 1,
    dailyGold: 1,
    validDays: 1,
    bought: false,
    expireAt: 0,
  });
  await settle();
  // Each purchase asks the shell how to pay, and no order may go out before the answer.
  expect([types(), asked]).toEqual([['get_pay_type', 'get_pay_type'], []]);
  window.msgToWeb({ type: 'set_pay_type', data: 'card' });
  window.msgToWeb({ type: 'set_pay_type', data: 'card' });
  await settle();
  // Two purchases and two answers make one order, for the item chosen last: the second purchase
  // has replaced the first, and the second answer finds nothing left to pay.
  expect(asked.map(({ form }) => [form['item_id'], form['currency'], form['qv_pay_type']])).toEqual([['7', 'TWD', 'card']]);
  expect(told[0]?.data).toMatchObject({
    event: StatCommand.EVENT_NAME_ADDED_PAYMENT_INFO,
    items: { extra: { contentData: 'yueka' } },
  });
  expect(lastSaid('pay')).toMatchObject({ orderId: 'o1', pay_type: 'card' });

  // The first sku leads to item 7. `constructor` is a name that every plain object inherits, so a
  // bare lookup would find something under it; it must not count as a product.
  window.msgToWeb({ type: 'generate_order', data: { sku_id: 'tovek_4.99usd_yk' } });
  window.msgToWeb({ type: 'generate_order', data: { sku_id: 'constructor' } });
  expect(told.filter(({ type }) => type === 'restore_pay').map(({ data }) => data!['item_id'])).toEqual([7]);
});

test('what the shell says besides means nothing', () => {
  // `toString` is inherited by plain objects too and must not be taken for a handler. The `gone`
  // comes from the shell's own `exit`, which the second message has to call.
  window.msgToWeb({ type: 'toString' });
  window.msgToWeb({ type: 'exit' });
  expect(types()).toEqual(['gone']);
});
