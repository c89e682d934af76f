// @vitest-environment node
import { execFile } from 'node:child_process';
import {
  existsSync,
  lstatSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmdirSync,
  rmSync,
  statSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { rename } from 'node:fs/promises';
import { request } from 'node:http';
import { connect } from 'node:net';
import { networkInterfaces, tmpdir } from 'node:os';
import { dirname, join, relative } from 'node:path';
import { promisify } from 'node:util';
import { afterAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { createCodec } from '../../content/proto/codec.ts';
import { readFrame, writeFrame } from '../../content/proto/frame.ts';
import { Action, Code, type Game, Response } from '../../content/proto/messages.ts';
import { type PushId, pushes, type RequestId, requests } from '../../content/proto/numbers.ts';
import { builtPages } from '../../scripts/pages.ts';
import { startWorld } from '../../world/host/start.ts';
import { markOf, Store } from '../../world/host/store.ts';

vi.mock('node:fs/promises', async (original) => {
  const real = await original<typeof import('node:fs/promises')>();
  return { ...real, rename: vi.fn(real.rename) };
});

const codec = createCodec(readFileSync('content/proto/merged.proto', 'utf8'));
const file = join(mkdtempSync(join(tmpdir(), 'world-')), 'world.json');
let world = await startWorld({ file });
afterAll(() => world.stop());

/** The rights of other users to a file. Windows doesn't have these rights. */
const othersMay = (path: string): number => (process.getuid ? statSync(path).mode & 0o077 : 0);

const get = async (path: string) => {
  const response = await fetch(world.address + path);
  return { status: response.status, json: response.ok ? await response.json() : undefined };
};
const post = async (path: string, body: string | Record<string, string>) =>
  (
    await fetch(world.address + path, { method: 'POST', body: typeof body === 'string' ? body : new URLSearchParams(body) })
  ).json();

/** Opens a connection to the game. `ask` sends a request and returns everything that comes up to its answer. */
async function enter(ws_port: number) {
  const socket = new WebSocket(`ws://127.0.0.1:${ws_port}/`);
  await new Promise((resolve, reject) => socket.once('open', resolve).once('error', reject));
  const ask = (id: RequestId, message: object) =>
    new Promise<Map<number, object>>((resolve) => {
      const heard = new Map<number, object>();
      const hear = (data: Buffer): void => {
        const push = readFrame(data);
        heard.set(push.id, codec.decode(pushes[push.id as PushId], push.params));
        if (push.id !== Response.STATUS) return;
        socket.off('message', hear);
        resolve(heard);
      };
      socket.on('message', hear);
      socket.send(writeFrame({ id, params: codec.encode(requests[id], message as never) }));
    });
  return { socket, ask };
}

test('a player comes in through the account service, plays, pays, and finds everything again after a restart', async () => {
  expect(await get('/v1/game/104/platform/pellam?')).toMatchObject({ json: { code: 0 } });
  const signIn = () => post('/v1/user', { game_id: '104', platform_id: 'pellam', device_id: 'd', token: 'mine' });
  const { id, token, server_lists } = await signIn();
  const [closed, , server] = server_lists[0].servers;
  expect(server.id.slice(0, 5)).toBe(server_lists[0].id);
  const choose = (server_id: string, by = token) => post(`/v1/user/${id}`, { _method: 'PUT', token: by, server_id });
  expect(await choose(closed.id)).toMatchObject({ code: 501, message: closed.msg });
  expect(await choose(server.id, `${id}.forged`)).toEqual({ code: 1001 });
  expect(await choose(server.id)).toEqual({ code: 0 });

  const { socket, ask } = await enter(server.ws_port);
  expect((await ask(Action.CREATE_ROLE, { name: '苏东', userID: id, serverID: closed.id })).get(Response.STATUS)).toMatchObject({
    code: Code.INVALID_ID,
  });
  await ask(Action.CREATE_ROLE, { name: '苏东', sex: 1, avatarID: 6, userID: id, serverID: server.id });
  const game = (await ask(Action.LOGIN, { token })).get(Response.GAME) as Game;
  expect(game.home?.user?.name).toBe('苏东');

  const paid = new Promise<void>((resolve) => {
    socket.on('message', (data: Buffer) => readFrame(data).id === Response.NEW_PAYMENT && resolve());
  });
  expect(await post('/v1/order', { token, item_id: '1', server_id: closed.id })).toEqual({ code: 1 });
  expect(await post('/v1/order', { token, item_id: '99', server_id: server.id })).toEqual({ code: 1 });
  expect(await post('/v1/order', { token, item_id: '1', server_id: server.id })).toMatchObject({ code: 0 });
  await paid;
  const code = { token, redeem_code: 'danchi666' };
  expect(JSON.parse((await post('/v1/redeem_code', code)).data)).toEqual([{ id: expect.any(Number), c: 1 }]);
  expect(await post('/v1/redeem_code', code)).toEqual({ code: 1 });
  expect((await get('/v1/notice?server_id=x')).json.data.length).toBeGreaterThan(0);
  expect((await get('/v1/nothing')).status).toBe(404);

  expect(await post('/tools/give', '{"id": 19901, "count": 5}')).toEqual([{ id: 19901, c: 5 }]);
  const lost = new Promise((resolve) => socket.once('close', resolve));
  await post('/tools/drop', '');
  await lost;

  await world.stop();
  expect(othersMay(file)).toBe(0);
  world = await startWorld({ file });
  const again = await signIn();
  expect(again).toMatchObject({ id, token, recent_servers: [{ id: server.id }] });
  const later = await enter(again.recent_servers[0].ws_port);
  const record = (await later.ask(Action.LOGIN, { token })).get(Response.GAME) as Game;
  expect(record.home?.resource).toMatchObject({ gold: 220, coin: 2005 });
  expect((await later.ask(Action.LOGIN, { token: '' })).get(Response.STATUS)).toMatchObject({ code: Code.INVALID_LOGIN_TOKEN });
});

test('a port that is taken, and a file that another world has open or nobody can write, are errors that the start can answer', async () => {
  const other = `${file}2`;
  const port = Number(new URL(world.address).port);
  await expect(startWorld({ file: other, port })).rejects.toMatchObject({ code: 'EADDRINUSE' });
  await (await startWorld({ file: other })).stop();
  for (const mark of [markOf(process.ppid), String(process.ppid)]) {
    writeFileSync(`${other}.lock`, mark);
    await expect(startWorld({ file: other })).rejects.toThrow('is open in process');
  }
  for (const unfit of [dirname(file), join(file, 'world.json')])
    await expect(startWorld({ file: unfit })).rejects.toThrow(`No world can be kept in ${unfit}`);
});

test.runIf(process.platform === 'linux')(
  'a lock that a crash has left holds nobody up when another program has got its number',
  async () => {
    writeFileSync(`${file}6.lock`, `${process.ppid} 1`);
    await (await startWorld({ file: `${file}6` })).stop();
  },
);

test.each(['0.0.0.0', '::'])(
  'a world for everybody (%s) names the addresses at which this machine and others find it',
  async (host) => {
    const open = await startWorld({ file: `${file}5`, host });
    const networks = Object.values(networkInterfaces()).flatMap((all = []) => all.filter(({ internal }) => !internal));
    expect(open.nearby).toHaveLength(networks.filter(({ family }) => family === 'IPv4').length);
    for (const address of [open.address, ...open.nearby]) expect((await fetch(`${address}/v1/notice`)).status, address).toBe(200);
    expect(open.address).toContain('//127.0.0.1:');
    await open.stop();
  },
);

test('a world for others has tools only for whoever knows its secret', async () => {
  const options = { file: `${file}5`, host: '127.0.0.1' };
  const status = async (secret: string | undefined, authorization: string) => {
    const open = await startWorld({ ...options, secret });
    const response = await fetch(`${open.address}/tools/give`, { method: 'POST', headers: { authorization }, body: '{}' });
    await open.stop();
    return response.status;
  };
  // 400, because nobody has played in this world yet.
  expect(await status('plum', 'Bearer plum')).toBe(400);
  expect(await status('plum', 'Bearer plu')).toBe(404);
  for (const none of [undefined, '']) expect(await status(none, `Bearer ${none}`)).toBe(404);
});

test.each([
  ['cut in half', '{"secret":"abc","ahead":0,"pla'],
  ['empty', ''],
  ['without a world', '{}'],
])('a file that is %s is named, kept and not quoted', async (_, text) => {
  const damaged = `${file}3`;
  writeFileSync(damaged, text);
  const { message } = await startWorld({ file: damaged }).then(
    () => new Error('It has opened'),
    (cause: Error) => cause,
  );
  expect(message).toContain(`${damaged} is damaged`);
  expect([message.includes('abc'), readFileSync(damaged, 'utf8'), existsSync(`${damaged}.lock`)]).toEqual([false, text, false]);
});

test('a world that can no longer be saved is brought elsewhere at the end, and the next start asks for nobody before it can be', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const path = `${file}4`;
  const store = new Store(path);
  // A folder in place of the file makes saving fail, as on a full disk.
  mkdirSync(`${path}.new`);
  store.save(() => 'kept');
  const { message } = (await store.close().catch((cause: Error) => cause)) as Error;
  const refuge = /lies in (.+rescued-world-\d+\.json)/.exec(message)![1]!;
  expect([readFileSync(refuge, 'utf8'), othersMay(refuge), existsSync(path)]).toEqual(['kept', 0, false]);
  rmSync(refuge);

  await expect(startWorld({ file: path })).rejects.toThrow(`No world can be kept in ${path}`);
  expect([existsSync(path), existsSync(`${path}.lock`)]).toEqual([false, false]);
  rmdirSync(`${path}.new`);
  await (await startWorld({ file: path })).stop();
});

test('so it is if its disk lets nothing be removed and its keeper has no home', async () => {
  const path = `${file}9`;
  const end = `
    const { mkdirSync, rmSync } = await import('node:fs');
    const { Store } = await import('./world/host/store.ts');
    const store = new Store(${JSON.stringify(path)});
    rmSync(${JSON.stringify(`${path}.lock`)});
    for (const stuck of ['new', 'lock']) mkdirSync(${JSON.stringify(path)} + '.' + stuck);
    store.save(() => 'kept');
    await store.close().catch(({ message }) => console.log(message));`;
  const options = ['--import', 'tsx', '--input-type=module', '-e', end];
  const { stdout } = await promisify(execFile)(process.execPath, options, { env: { ...process.env, HOME: '/dev/null' } });
  const refuge = /lies in (.+rescued-world-\d+\.json)/.exec(stdout)![1]!;
  expect(readFileSync(refuge, 'utf8')).toBe('kept');
  rmSync(refuge);
});

// On Windows not every user may create links.
test.skipIf(process.platform === 'win32')('a link stays one, and what it leads to is saved and open to nobody else', async () => {
  const [link, disk] = [`${file}7`, mkdtempSync(join(tmpdir(), 'disk-'))];
  symlinkSync(relative(dirname(link), join(disk, 'world.json')), link);
  for (const path of [link, join(disk, 'world.json')]) {
    const open = await startWorld({ file: path });
    expect(readdirSync(disk)).toEqual(['world.json', 'world.json.lock']);
    await open.stop();
  }
  expect(lstatSync(link).isSymbolicLink()).toBe(true);
});

test('a world is saved though Windows refuses that for a moment', async () => {
  const told = vi.spyOn(console, 'error').mockClear();
  const path = `${file}8`;
  const store = new Store(path);
  vi.mocked(rename).mockRejectedValueOnce(Object.assign(new Error('It is being read'), { code: 'EPERM' }));
  store.save(() => 'kept');
  await store.close();
  expect([readFileSync(path, 'utf8'), told.mock.calls]).toEqual(['kept', []]);
});

test('a large world is written more seldom, and at the end at once', async () => {
  const path = `${file}8`;
  const store = new Store(path);
  const asked: number[] = [];
  const change = () => store.save(() => `${asked.push(performance.now())}`.padEnd(1e6));
  for (const count of [1, 2]) {
    change();
    await vi.waitUntil(() => asked.length === count, { timeout: 20_000 });
  }
  expect(asked[1]! - asked[0]!).toBeGreaterThan(450);
  change();
  await store.close();
  expect(readFileSync(path, 'utf8').trim()).toBe('3');
});

test.each([
  ['give', '{"id": 19900, "count": "1000"}'],
  ['give', '{"id": 19900, "count": -5}'],
  ['give', '{"id": 19900, "count": 1.5}'],
  ['give', '{"id": 7}'],
  ['wait', '{"seconds": "60"}'],
  ['wait', '{seconds'],
  ['wait', '{"seconds": 9000000000000}'],
  ['march', '{"chapter": 9999}'],
  ['rank', '{"rank": 19}'],
  ['pay', '{"id": 99}'],
  ['gvie', '{}'],
])('a slip in a call of %s is refused: %s', async (tool, body) => {
  const response = await fetch(`${world.address}/tools/${tool}`, { method: 'POST', body });
  expect([response.status, await response.json()]).toEqual([400, { error: expect.any(String) }]);
});

test.each([{ origin: 'https://elsewhere.example' }, { host: 'elsewhere.example' }])(
  'a page from elsewhere gets neither an account nor a connection: %o',
  async (headers) => {
    const status = await new Promise((resolve) => {
      request(`${world.address}/v1/user`, { method: 'POST', headers }, (response) => resolve(response.resume().statusCode)).end();
    });
    const socket = new WebSocket(world.address.replace('http', 'ws'), { headers });
    expect([status, await new Promise((resolve) => socket.on('open', resolve).on('error', resolve))]).toEqual([
      404,
      expect.any(Error),
    ]);
  },
);

test.each([
  ['renames host and page', { host: 'localhost:8080', origin: 'http://localhost:8080' }],
  ['renames the host', { host: 'localhost:8080', origin: 'https://friend.example' }],
  ['renames nothing', { host: 'friend.example', origin: 'https://friend.example' }],
])('a player comes in through a tunnel that %s, and a host who keeps him out is told how to let him in', async (_, names) => {
  const told = vi.spyOn(console, 'log').mockClear();
  const headers = { ...names, 'x-forwarded-host': 'friend.example', 'x-forwarded-for': '203.0.113.5' };
  const signIn = (address: string) =>
    new Promise<string>((resolve) => {
      request(`${address}/v1/user`, { method: 'POST', headers }, (response) => {
        response.on('data', (json: Buffer) => resolve(String(json))).on('end', () => resolve(''));
      }).end('platform_id=pellam&token=mine');
    });
  const [open, closed] = [await startWorld({ file: `${file}6`, host: '127.0.0.1' }), await startWorld({ file: `${file}7` })];
  const { server_lists } = JSON.parse(await signIn(open.address));
  expect(server_lists[0].servers[0]).toMatchObject({ host: 'friend.example', port: 443 });
  const socket = new WebSocket(open.address.replace('http', 'ws'), { headers });
  await new Promise((resolve, reject) => socket.on('open', resolve).on('error', reject));
  expect(told).not.toHaveBeenCalled();
  for (let time = 0; time < 2; time++) expect(await signIn(closed.address)).toBe('');
  expect(told.mock.calls).toEqual([[expect.stringContaining('WORLD_HOST=127.0.0.1')]]);
  for (const world of [open, closed]) await world.stop();
});

test('a browser keeps its player in a cookie that no script reads, and no page or server from elsewhere gets', async () => {
  const signIn = async (origin: string, { platform_id = 'pellam', cookie = '' } = {}) => {
    const body = new URLSearchParams({ platform_id, token: 'a=b;c' });
    const headers = { origin, host: new URL(origin).host, cookie };
    return new Promise<string | undefined>((resolve) => {
      request(`${open.address}/v1/user`, { method: 'POST', headers }, (response) =>
        resolve(response.resume().headers['set-cookie']?.[0]),
      ).end(String(body));
    });
  };
  const params = (host: string, cookie: string) =>
    new Promise((resolve) => {
      request(`${open.address}/v1/game/104/platform/pellam`, { headers: { host, cookie } }, (response) => {
        response.on('data', (json: Buffer) => resolve(JSON.parse(String(json))));
      }).end();
    });
  const open = await startWorld({ file: `${file}6`, host: '0.0.0.0' });
  const plain = (await signIn('http://friend.example'))!;
  expect(plain).toMatch(/^player=[^;]+; Max-Age=\d{8}; HttpOnly; SameSite=Lax$/);
  // Behind a proxy only the page's origin tells that it came by TLS.
  expect(await signIn('https://friend.example')).toMatch(/^player=.*; SameSite=Lax; Secure$/);
  expect(await signIn('https://friend.example', { platform_id: 'dravik' })).toBeUndefined();
  const cookie = `other=%; ${plain.split(';')[0]}`;
  expect(await params('friend.example', cookie)).toMatchObject({ player_token: 'a=b;c' });

  // Other ports of the host would get a cookie too, so none is set. An older version's cookie is read once and deleted.
  expect(await signIn('http://friend.example:8080', { cookie })).toBeUndefined();
  const older = 'player8080=old';
  expect(await params('friend.example:8080', older)).toMatchObject({ player_token: 'old' });
  expect(await signIn('http://friend.example:8080', { cookie: older })).toMatch(/^player8080=; Max-Age=0;/);
  await open.stop();
});

test('the address of a picture opens no account', async () => {
  expect((await get('/v1/user?_method=POST&platform_id=pellam&token=forged')).status).toBe(404);
});

test('the tools obey nobody but this machine', async () => {
  const status = (headers: Record<string, string>) =>
    new Promise((resolve) => {
      request(`${world.address}/tools/give`, { method: 'POST', headers }, (response) => {
        response.resume();
        resolve(response.statusCode);
      }).end('{"id": 19901}');
    });
  expect(await status({})).toBe(200);
  expect(await status({ host: 'elsewhere.example' })).toBe(404);
  expect(await status({ origin: 'https://elsewhere.example' })).toBe(404);
  expect(await status({ 'x-forwarded-for': '203.0.113.5' })).toBe(404);
});

test.runIf(process.getuid?.() === 0).each(['127.0.0.1', '::ffff:127.0.0.1'])(
  'nor a program of another user, as a proxy is, that comes to %s',
  async (hostname) => {
    const { port, host } = new URL(world.address);
    const options = JSON.stringify({ hostname, port, path: '/tools/give', method: 'POST', headers: { host } });
    const call = `http.request(${options}, (response) => console.log(response.resume().statusCode)).end('{"id": 19901}')`;
    // The program starts as root and then becomes another user, because that user may not be allowed to start this Node.
    const statusFor = (uid: number) => promisify(execFile)(process.execPath, ['-e', `process.setuid(${uid}); ${call}`]);
    expect([(await statusFor(0)).stdout, (await statusFor(65_534)).stdout]).toEqual(['200\n', '404\n']);
  },
);

test.runIf(process.getuid?.() === 0)('nor one that has hung up by the time it is heard', async () => {
  const lessons = () => post('/tools/lessons', '');
  await post('/tools/learn', '');
  const all = await lessons();
  const ask = 'POST /tools/learn HTTP/1.1\r\nHost: localhost\r\nContent-Length: 10\r\n\r\n{"but": 1}';
  const call = `process.setuid(65_534);
  for (let time = 0; time < 20; time++) {
    const socket = net.connect(${new URL(world.address).port}, '127.0.0.1', () => socket.write(${JSON.stringify(ask)}, () => socket.destroy()));
  }`;
  await promisify(execFile)(process.execPath, ['-e', call]);
  expect(await lessons()).toEqual(all);
});

test('a build that is made or removed under a running game changes nothing for its visitors', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'built-'));
  writeFileSync(join(folder, 'index.html'), 'as it was');
  const open = await startWorld({ file: `${file}7`, pages: await builtPages(folder) });
  rmSync(folder, { recursive: true, maxRetries: 5 });
  expect(await (await fetch(open.address)).text()).toBe('as it was');
  await open.stop();
});

test('what strangers write by mistake or on purpose fills no log', async () => {
  const told = vi.spyOn(console, 'error').mockClear();
  const open = await startWorld({ file: `${file}7`, host: '127.0.0.1' });
  const { port } = new URL(open.address);
  const send = (text: string) =>
    new Promise<string>((resolve) => {
      const socket = connect(Number(port), '127.0.0.1', () => socket.end(text.replaceAll('\n', '\r\n')));
      socket.on('data', (answer) => resolve(String(answer).split(' ')[1]!));
      socket.on('error', () => {}).on('close', () => resolve(''));
    });
  const post = 'POST /v1/user HTTP/1.1\nHost: localhost\nContent-Length: 99999\n\n';
  expect(await send('GET /v1//:99999/ HTTP/1.1\nHost: localhost\n\n')).toBe('400');
  expect(await send('GET /v1/notice HTTP/1.0\n\n')).toBe('200');
  for (const text of [`${post}half`, post + 'x'.repeat(99_999)]) await send(text);
  // When this is answered, the world has read everything before it.
  await fetch(`${open.address}/v1/notice`);
  expect(told).not.toHaveBeenCalled();
  await open.stop();
});
