import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Action, Code, Guide, Response } from '../../content/proto/messages.ts';
import { Platform } from '../../src/app/settings.ts';
import { playerKey } from '../../src/app/storage.ts';
import { GuestProxy } from '../../src/heroes/GuestProxy.ts';
import { GuideProxy } from '../../src/home/guide/GuideProxy.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { CreateRoleCommand } from '../../src/net/CreateRoleCommand.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { GameProxy } from '../../src/net/GameProxy.ts';
import { request } from '../../src/net/requests.ts';
import { ServerCommand } from '../../src/net/ServerCommand.ts';
import { answers, asked, bodies, endStory, open, pages, player, sendGame, sendStatus, server, settle } from './court.ts';
import { Line, line } from './Line.ts';

const { LOGIN, CREATE_ROLE, GET_RAND_USER_NAME } = Action;
const NAMES = GET_RAND_USER_NAME;

/** Logs in to the account, enters the first server and opens the connection. */
async function enter(): Promise<void> {
  sendNotification(ServerCommand.LOGIN_KORVEX);
  await settle();
  await start();
}
async function start(): Promise<void> {
  sendNotification(ServerCommand.ENTER_SERVER);
  await settle();
  line().happen('open');
  pages.length = 0;
}
function logIn(): void {
  sendGame();
  sendStatus(LOGIN);
}
/** The connection breaks, and the next attempt succeeds. */
function reconnect(): void {
  line().happen('close');
  vi.advanceTimersByTime(1000);
  line().happen('open');
}
/** The connection breaks, and all further attempts fail. */
function loseForGood(): void {
  line().happen('close');
  for (let i = 0; i < 5; i++) {
    vi.advanceTimersByTime(1000);
    line().happen('error');
  }
  vi.advanceTimersByTime(1000);
}
/** The account has logged in on another device. */
const sendAway = (): void => line().push(Response.ERROR, 'Error', { type: 1 });
/** The player presses the button of the open notice. */
const confirm = () => bodies['ConfirmInfoDialogUI']?.fun?.();
const create = () => sendNotification(CreateRoleCommand.CREATE_ROLE_REQ, { name: '李四', sex: 1, avatarID: 5 });

async function openPage(): Promise<void> {
  await open();
  Platform.current = window.qvPlatformID;
  sendNotification(ServerCommand.INIT_ZUZORI);
  sendNotification(GameCommand.SET_BASIC_RES_LOAD_STATE, true);
}
beforeEach(async () => {
  localStorage.clear();
  await openPage();
});

test('a returning player comes home as soon as the pictures are there, with everything that is stored under his name', async () => {
  sendNotification(GameCommand.SET_BASIC_RES_LOAD_STATE, false);
  await enter();
  expect(line().sent).toEqual([LOGIN]);
  logIn();
  expect(pages).toEqual([]);
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
  expect(pages).toEqual(['-ServerUI', '-CreateRoleUI', 'HomeUI']);
  expect(playerKey('qvCellKey')).toBe('qvCellKey_2000000001_court1:2000000001');
});

test('an account login that fails asks the player before it goes on', async () => {
  answers['/platform/pellam'] = { code: 9 };
  sendNotification(ServerCommand.LOGIN_KORVEX);
  await settle();
  expect(pages.splice(0)).toEqual(['ConfirmInfoDialogUI']);
  answers['/platform/pellam'] = { code: 0 };
  confirm();
  await settle();
  expect(pages).toEqual(['ServerUI']);
});

test.each([
  [
    'a list of servers with a fault in it',
    () => (answers['/v1/user'] = { ...answers['/v1/user'], server_lists: [{ id: 'court' }] }),
    0,
  ],
  ["a page to which the channel's library hasn't come", () => (Platform.current = 'dravik'), 1],
])('%s asks the player to try again, with a new page where only that helps', async (_, spoil, newPages) => {
  const reload = vi.fn();
  vi.stubGlobal('location', Object.assign(new URL('http://game.example/'), { reload }));
  spoil();
  sendNotification(ServerCommand.INIT_ZUZORI);
  sendNotification(ServerCommand.LOGIN_KORVEX);
  await settle();
  expect(pages).toEqual(['ConfirmInfoDialogUI']);
  confirm();
  await settle();
  expect(reload).toHaveBeenCalledTimes(newPages);
});

test('a new player reads the prologue, makes a role, and begins with the first evening', async () => {
  await enter();
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  expect(pages.splice(0)).toEqual(['-ServerUI', 'StoryUI']);
  endStory();
  expect(pages.splice(0)).toEqual(['CreateRoleUI']);
  create();
  sendStatus(CREATE_ROLE);
  expect(line().sent).toEqual([LOGIN, NAMES, CREATE_ROLE, LOGIN]);
  logIn();
  expect(pages).toEqual(['-ServerUI', '-CreateRoleUI', 'StoryUI']);
  expect(bodies['StoryUI']).toMatchObject({ option: { res: 'start_story_1_json' } });
});

test('a page that is opened anew begins with the story again until the morning has been read, also when it went before the role was there', async () => {
  const comeBack = async (game = player): Promise<string | undefined> => {
    await openPage();
    await enter();
    sendGame(game);
    sendStatus(LOGIN);
    return pages.at(-1);
  };
  await enter();
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  create();
  expect(await comeBack()).toBe('StoryUI');
  sendNotification(GameCommand.SHOW_END_STORY);
  expect(await comeBack()).toBe('StoryUI');
  // The player has finished the tutorial on another device.
  expect(await comeBack({ ...player, misc: { guide: { done: Object.values(Guide.Type) } } })).toBe('HomeUI');
  sendNotification(GameCommand.SHOW_END_STORY);
  endStory();
  expect(await comeBack()).toBe('HomeUI');
});

test('whoever has gone on at another device comes home from the story that he has left open', async () => {
  await enter();
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  create();
  sendStatus(CREATE_ROLE);
  logIn();
  expect(pages.at(-1)).toBe('StoryUI');
  sendAway();
  confirm();
  await start();
  sendGame({ ...player, misc: { guide: { done: [Guide.Type.HANDLE_ASSET] } } });
  sendStatus(LOGIN);
  expect(pages.at(-1)).toBe('HomeUI');
});

test('whoever has made his role in another tab meanwhile goes in with it', async () => {
  await enter();
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  create();
  sendStatus(CREATE_ROLE, Code.ALREADY_GOTTEN);
  expect(line().sent).toEqual([LOGIN, NAMES, CREATE_ROLE, LOGIN]);
  expect(asked.some(({ form }) => form['event_id'] === 'create_role')).toBe(false);
});

describe('a connection that is lost', () => {
  test('while it opens is tried again, and the login goes out then', async () => {
    sendNotification(ServerCommand.LOGIN_KORVEX);
    await settle();
    sendNotification(ServerCommand.ENTER_SERVER);
    await settle();
    line().happen('error');
    vi.advanceTimersByTime(1000);
    line().happen('open');
    expect(line().sent.filter((id) => id === LOGIN)).toHaveLength(1);
  });

  test('before the login is answered sends it again', async () => {
    await enter();
    reconnect();
    expect(line().sent).toEqual([NAMES, LOGIN]);
  });

  test('while the player chooses a role asks only for names', async () => {
    await enter();
    sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
    reconnect();
    expect(line().sent).toEqual([NAMES]);
  });

  test('while a role is being made asks whether there is one', async () => {
    await enter();
    sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
    create();
    reconnect();
    expect(line().sent).toEqual([NAMES, LOGIN]);
    pages.length = 0;
    sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
    expect(pages).toEqual([]);
    create();
    reconnect();
    logIn();
    expect(pages).toContain('StoryUI');
    expect(asked.filter(({ form }) => form['event_id'] === 'create_role')).toHaveLength(1);
  });

  test('in the game logs in anew under the pages that are up', async () => {
    await enter();
    logIn();
    pages.length = 0;
    reconnect();
    expect(line().sent).toEqual([NAMES, LOGIN]);
    logIn();
    // A fight ends with the connection, so its pages are closed. The last two aren't open at all. Nothing else closes, and
    // nothing opens.
    expect(pages).toEqual(['-FightDialog', '-FightGuestSelectDialog', '-FightBossUI', '-ServerUI', '-CreateRoleUI']);
  });

  test('while the server is asked for a sign of life leaves the next one in peace', async () => {
    await enter();
    logIn();
    sendNotification(GameCommand.REQ_HELLO);
    reconnect();
    const next = line();
    vi.advanceTimersByTime(9000);
    expect([next.readyState, line()]).toEqual([1, next]);
  });

  test('for good asks the player before it goes on', async () => {
    await enter();
    logIn();
    loseForGood();
    expect(pages.at(-1)).toBe('ConfirmInfoDialogUI');
    confirm();
    line().happen('open');
    expect(line().sent).toEqual([NAMES, LOGIN]);
  });

  test('for good makes no role for whoever has gone back to the server page meanwhile: he reads the prologue and chooses anew', async () => {
    await enter();
    sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
    line().happen('close');
    create();
    loseForGood();
    bodies['ConfirmInfoDialogUI']!.leave!();
    sendNotification(ServerCommand.ENTER_SERVER);
    await settle();
    line().happen('error');
    vi.advanceTimersByTime(1000);
    confirm();
    line().happen('open');
    expect(line().sent).toEqual([LOGIN, NAMES]);
    sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
    expect(pages.at(-1)).toBe('StoryUI');
  });
});

test('a role of which a living line tells nothing is looked for by the next one', async () => {
  await enter();
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  create();
  for (let waited = 0; line().readyState && waited < 15; waited++) {
    vi.advanceTimersByTime(1000);
    line().push(Response.HELLO, 'Hello', {});
  }
  vi.advanceTimersByTime(1000);
  line().happen('open');
  expect(line().sent).toEqual([NAMES, LOGIN]);
  logIn();
  expect(pages).toContain('StoryUI');
});

test('a login whose record takes its time on a weak line keeps that line', async () => {
  await enter();
  for (let waited = 0; waited < 14; waited++) {
    sendNotification(GameCommand.REQ_HELLO);
    vi.advanceTimersByTime(1000);
  }
  logIn();
  expect([Line.opened.length, line().readyState, pages.at(-1)]).toEqual([1, 1, 'HomeUI']);
});

describe('a login that nobody answers', () => {
  const unanswered = async (): Promise<void> => {
    await enter();
    vi.advanceTimersByTime(15_000);
    expect(pages.splice(0)).toEqual(['ConfirmInfoDialogUI']);
  };

  test('lets the player try again on a new line, and an answer that comes late brings him in all the same', async () => {
    await unanswered();
    confirm();
    line().happen('open');
    expect(line().sent).toEqual([NAMES, LOGIN]);
    vi.advanceTimersByTime(15_000);
    expect(pages.splice(0)).toEqual(['ConfirmInfoDialogUI']);
    logIn();
    sendStatus(NAMES);
    expect(pages.splice(0)).toEqual(['-ConfirmInfoDialogUI', '-ServerUI', '-CreateRoleUI', 'HomeUI']);
    vi.advanceTimersByTime(60_000);
    expect(pages).toEqual([]);
  });

  test('leaves him the way to another server, from which it calls nobody back', async () => {
    await unanswered();
    const before = line();
    bodies['ConfirmInfoDialogUI']!.leave!();
    vi.advanceTimersByTime(60_000);
    expect([pages.at(-1), before.readyState, line()]).toEqual(['ServerUI', 3, before]);
    sendNotification(ServerCommand.SELECT_SERVER, { ...server('court2'), message: '' });
    await start();
    logIn();
    expect(pages).toContain('HomeUI');
  });
});

test('a login that is refused can be tried again; after a first one the server page is the way on', async () => {
  await enter();
  sendStatus(LOGIN, Code.INVALID_LOGIN_TOKEN);
  expect(bodies['ConfirmInfoDialogUI']).toMatchObject({ text: '登录失败 code = 5', fun: undefined });
  await start();
  logIn();
  reconnect();
  sendStatus(LOGIN, Code.INVALID_LOGIN_TOKEN);
  confirm();
  expect(pages.at(-1)).toBe('ServerUI');
});

test('a login that is refused after the role was made leads to the server page', async () => {
  await enter();
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  create();
  sendStatus(CREATE_ROLE);
  sendStatus(LOGIN, Code.SERVER_ERR);
  confirm();
  expect(pages.at(-1)).toBe('ServerUI');
});

test.each([
  ['court1', [LOGIN, Action.UPGRADE_CAREER]],
  ['court2', [LOGIN]],
])('what was asked of court1 without a connection is no business of another server: %s hears %j', async (id, heard) => {
  await enter();
  logIn();
  sendAway();
  request({ id: Action.UPGRADE_CAREER });
  confirm();
  sendNotification(ServerCommand.SELECT_SERVER, { ...server(id), message: '' });
  await start();
  logIn();
  expect(line().sent).toEqual(heard);
});

test('whoever goes on at another server leaves everything behind: a house there is no news to him, and a new role begins with its story', async () => {
  const houseOf = (id: string, ...heroes: number[]) => ({
    home: { ...player.home, user: { id }, girlData: { girls: heroes.map((id) => ({ id: id + 1000 })) } },
    menu: { heroData: { heroes: heroes.map((hero) => ({ id: hero, status: Number(id.slice(-1)) })) } },
  });
  const goTo = async (id: string): Promise<void> => {
    sendAway();
    confirm();
    sendNotification(ServerCommand.SELECT_SERVER, { ...server(id), message: '' });
    sendNotification(ServerCommand.ENTER_SERVER);
    pages.length = 0;
    await settle();
    line().happen('open');
  };
  const news = (): unknown => [retrieveProxy(GameProxy).unlockGuest(), retrieveProxy(GameProxy).unlockWives()];
  await enter();
  sendGame(houseOf('court1:1', 1001));
  await goTo('court2');
  expect(pages.splice(0)).toEqual(['-HomeUI', 'clear', 'ServerUI']);
  sendGame(houseOf('court2:2', 1001, 1002));
  expect(pages).toContain('HomeUI');
  expect([news(), retrieveProxy(GuestProxy).promoted]).toEqual([[false, false], undefined]);
  line().push(Response.HERO_DATA, 'HeroData', { heroes: [{ id: 1003 }] });
  line().push(Response.GIRL_DATA, 'GirlData', { girls: [{ id: 2003 }] });
  expect([news(), news()]).toEqual([
    [true, true],
    [false, false],
  ]);

  await goTo('court3');
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  create();
  sendStatus(CREATE_ROLE);
  logIn();
  expect(bodies['StoryUI']).toMatchObject({ option: { res: 'start_story_1_json' } });
});

test('whoever is sent away by another login stays out until he starts again', async () => {
  await enter();
  logIn();
  const lines = Line.opened.length;
  sendAway();
  vi.advanceTimersByTime(9000);
  expect(Line.opened).toHaveLength(lines);
  expect(pages.at(-1)).toBe('ConfirmInfoDialogUI');
  confirm();
  expect(pages.at(-1)).toBe('ServerUI');
  await start();
  logIn();
  expect(pages).toEqual(['-ServerUI', '-CreateRoleUI']);
});

test('whoever is sent away before his login is answered can start again, and nothing that he waited for calls him back', async () => {
  await enter();
  logIn();
  reconnect();
  // After this time the player is asked whether to try again.
  vi.advanceTimersByTime(15_000);
  sendAway();
  pages.length = 0;
  vi.advanceTimersByTime(60_000);
  expect(pages).toEqual([]);
  confirm();
  await start();
  logIn();
  expect(pages).toEqual(['-ServerUI', '-CreateRoleUI']);

  sendNotification(GameCommand.REQ_HELLO);
  sendAway();
  confirm();
  await start();
  logIn();
  vi.advanceTimersByTime(9000);
  expect(line().readyState).toBe(1);
});

test('whoever plays somebody whom the server knows no more begins anew there, with nothing of who he was', async () => {
  await enter();
  sendGame({ ...player, misc: { guide: { done: Object.values(Guide.Type) } } });
  sendStatus(LOGIN);
  reconnect();
  pages.length = 0;
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  expect(pages.splice(0)).toEqual(['-HomeUI', 'clear', 'ServerUI']);
  await settle();
  line().happen('open');
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  expect(pages.splice(0)).toEqual(['-ServerUI', 'StoryUI']);
  create();
  sendStatus(CREATE_ROLE);
  logIn();
  expect(bodies['StoryUI']).toMatchObject({ option: { res: 'start_story_1_json' } });
  expect(retrieveProxy(GuideProxy).checkGuidedState(Guide.Type.HANDLE_ASSET)).toBe(false);
});

test('whoever is sent away while choosing a role may choose one elsewhere, and keeps his choice when the connection breaks', async () => {
  await enter();
  sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
  for (const _ of ['here', 'there']) {
    sendAway();
    confirm();
    await start();
    sendStatus(LOGIN, Code.ROLE_NOT_CREATED);
    expect(pages.splice(0)).toEqual(['-ServerUI', 'StoryUI']);
    reconnect();
    expect(line().sent).toEqual([NAMES]);
    create();
  }
});

test('another account finds nothing of the one before, and comes home like everybody', async () => {
  await enter();
  logIn();
  const before = line();
  sendNotification(GameCommand.REQ_HELLO);
  pages.length = 0;
  sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
  vi.advanceTimersByTime(9000);
  expect([line(), before.readyState]).toEqual([before, 3]);
  expect(pages).toEqual(['-HomeUI', 'clear']);
  await start();
  logIn();
  expect(pages).toContain('HomeUI');
});

test('a connection that has died in a hidden page is found out', async () => {
  sendNotification(GameCommand.REQ_HELLO);
  await enter();
  logIn();
  sendNotification(GameCommand.REQ_HELLO);
  line().push(Response.HELLO, 'Hello', {});
  vi.advanceTimersByTime(9000);
  const dead = line();
  sendNotification(GameCommand.REQ_HELLO);
  vi.advanceTimersByTime(6000);
  expect(line()).not.toBe(dead);
  line().happen('open');
  expect(line().sent).toEqual([NAMES, LOGIN]);
});
