// @vitest-environment node
import { once } from 'node:events';
import type { IncomingMessage } from 'node:http';
import { mkdtempSync } from 'node:fs';
import { connect, type Socket } from 'node:net';
import { networkInterfaces, tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { readFrame, writeFrame } from '../../content/proto/frame.ts';
import { Action, Channel, Code, Response } from '../../content/proto/messages.ts';
import { HOUR } from '../../world/calendar.ts';
import { setRank } from '../../world/features/home/career.ts';
import { Guests } from '../../world/host/Guests.ts';
import { originOf } from '../../world/host/http.ts';
import { Queue } from '../../world/host/Queue.ts';
import { startWorld } from '../../world/host/start.ts';
import { World } from '../../world/World.ts';
import { Client, newAccount, wait } from './newcomer.ts';

test('addresses take turns, and so do those who come from the same one', async () => {
  const queue = new Queue();
  const heard: string[] = [];
  const wish = (address: string, guest: object, name: string) => queue.add(address, guest, () => heard.push(name));
  const [flood, brother, friend] = [{}, {}, {}];
  for (let count = 1; count <= 1000; count++) wish('theirs', flood, `flood ${count}`);
  for (const name of ['brother 1', 'brother 2']) wish('theirs', brother, name);
  for (const name of ['friend 1', 'friend 2', 'friend 3']) wish('his', friend, name);
  await vi.waitUntil(() => heard.length > 8, { timeout: 20_000 });
  expect(heard.slice(0, 8)).toEqual([
    'flood 1',
    'friend 1',
    'brother 1',
    'friend 2',
    'flood 2',
    'friend 3',
    'brother 2',
    'flood 3',
  ]);
  queue.close();
});

test.each([
  ['203.0.113.5', undefined, '203.0.113.5'],
  ['::ffff:203.0.113.5', '198.51.100.7', '203.0.113.5'],
  ['127.0.0.1', '198.51.100.7', '198.51.100.7'],
  ['::1', 'forged, 198.51.100.7', '198.51.100.7'],
  ['::ffff:127.0.0.1', '::ffff:198.51.100.7', '198.51.100.7'],
  ['127.0.0.1', '2001:db8:0:7::5', '2001:db8:0:7'],
  ['2001:db8::7:1:2:3:4', undefined, '2001:db8:0:7'],
])('who comes from %s, and is said to come from %s, belongs to %s', (remoteAddress, told, origin) => {
  expect(originOf({ socket: { remoteAddress }, headers: { 'x-forwarded-for': told } } as unknown as IncomingMessage)).toBe(
    origin,
  );
});

test('forty names from one address make neither forty roles nor fill the chat, and keep nobody else from either', () => {
  const world = new World(undefined, () => {});
  const enter = (name: string, guests: Guests) => {
    const client = new Client(world, guests);
    const { userID, token } = newAccount(world, name);
    const { code } = client.ask(Action.CREATE_ROLE, { userID, serverID: 'court3', name });
    if (code === Code.SUCCESS) client.ask(Action.LOGIN, { token });
    return { client, code };
  };
  const crowd = new Guests();
  const names = Array.from({ length: 40 }, (_, i) => `闲${String.fromCodePoint(0x4e00 + i)}`);
  const all = names.map((name) => enter(name, crowd));
  const inside = all.filter(({ code }) => code === Code.SUCCESS);
  expect([inside.length, all.at(-1)!.code]).toEqual([20, Code.REACH_LIMIT]);

  const friend = enter('好友', new Guests()).client;
  world.happen(() => world.players.forEach((player) => setRank(player, 4)));
  const say = (client: Client) => client.ask(Action.SEND_SENTENCE, { channelId: Channel.ID.LOCAL, text: '来' }).code;
  const said = inside.filter(({ client }) => say(client) === Code.SUCCESS);
  expect([said.length, say(friend)]).toEqual([12, Code.SUCCESS]);
  wait(friend, HOUR);
  expect([say(inside[0]!.client), enter('又来', crowd).code]).toEqual([Code.SUCCESS, Code.SUCCESS]);
});

test('a phone that sleeps is gone after a minute, and so is who reads no answers; whoever only reads stays', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const world = await startWorld({ file: join(mkdtempSync(join(tmpdir(), 'crowd-')), 'world.json') });
  const open = (autoPong: boolean) => new WebSocket(world.address.replace('http', 'ws'), { autoPong });
  const [sleeper, deaf, reader] = [open(false), open(false), open(true)];
  const gone = [sleeper, deaf].map((socket) => new Promise((resolve) => socket.on('close', resolve)));
  await Promise.all([sleeper, deaf, reader].map((socket) => new Promise((resolve) => socket.on('open', resolve))));
  deaf.pause();
  // The answers are more than the network holds, and what he sends after that waits at his end. Each question is filled up to 4 KB.
  const names = Uint8Array.from([0x08, 100, 0x7a, 0xa0, 0x1f, ...Array<number>(4000).fill(0)]);
  const question = writeFrame({ id: Action.GET_RAND_USER_NAME, params: names });
  for (let asked = 0; asked < 10_000; asked++) {
    deaf.send(question);
    await new Promise(setImmediate);
  }
  expect([deaf.readyState, deaf.bufferedAmount > 1e6]).toEqual([WebSocket.OPEN, true]);
  for (let pulse = 0; pulse < 2; pulse++) {
    const felt = new Promise((resolve) => reader.once('ping', resolve));
    vi.advanceTimersByTime(30_000);
    await felt;
    deaf.pong();
    // When this is answered, the client's answer to the ping has arrived too.
    await fetch(`${world.address}/v1/notice`);
  }
  deaf.resume();
  await Promise.all(gone);
  expect(reader.readyState).toBe(WebSocket.OPEN);
  vi.useRealTimers();
  await world.stop();
});

test('what somebody sends without end waits at his end, not in the world', async () => {
  const world = await startWorld({ file: join(mkdtempSync(join(tmpdir(), 'crowd-')), 'world.json') });
  const flood = new WebSocket(world.address.replace('http', 'ws'));
  await once(flood, 'open');
  const hello = writeFrame({ id: 0, params: new Uint8Array(60_000) });
  for (let sent = 0; sent < 900; sent++) flood.send(hello);
  let answers = 0;
  await new Promise<void>((resolve) => {
    flood.on('message', () => ++answers === 100 && resolve());
  });
  expect(flood.bufferedAmount).toBeGreaterThan(20e6);
  flood.terminate();
  await world.stop();
});

test('whoever waits for no answers may send some calls ahead, but not without end', async () => {
  const world = await startWorld({ file: join(mkdtempSync(join(tmpdir(), 'crowd-')), 'world.json') });
  const { port } = new URL(world.address);
  const call = 'GET /v1/notice HTTP/1.1\r\nHost: localhost\r\n\r\n';
  const answersTo = async (calls: number): Promise<number> => {
    const line = connect(Number(port), '127.0.0.1').on('error', () => {});
    let text = '';
    line.on('data', (piece) => (text += String(piece)));
    line.write(call.repeat(calls) + call.replace('Host', 'Connection: close\r\nHost'));
    await once(line, 'close');
    return text.split('HTTP/1.1 200').length - 1;
  };
  expect(await answersTo(9)).toBe(10);
  expect(await answersTo(1000)).toBeLessThan(100);

  // Whoever waits for each answer may go on for ever.
  const patient = connect(Number(port), '127.0.0.1');
  for (let asked = 0; asked < 30 && !patient.destroyed; asked++) {
    patient.write(call);
    await Promise.race([once(patient, 'data'), once(patient, 'close')]);
  }
  expect(patient.destroyed).toBe(false);
  patient.destroy();
  await world.stop();
});

test('whoever opens a thousand connections behind a proxy and floods them keeps only himself waiting', async () => {
  const world = await startWorld({ file: join(mkdtempSync(join(tmpdir(), 'crowd-')), 'world.json'), host: '127.0.0.1' });
  const open = (address: string) => {
    const socket = new WebSocket(world.address.replace('http', 'ws'), { headers: { 'x-forwarded-for': address } });
    return new Promise<WebSocket | undefined>((resolve) => {
      socket.on('open', () => resolve(socket)).on('error', () => resolve(undefined));
    });
  };
  const opened = await Promise.all(Array.from({ length: 70 }, () => open('198.51.100.7')));
  const crowd = opened.filter((socket) => socket !== undefined);
  expect(crowd).toHaveLength(50);
  let answered = 0;
  const question = writeFrame({ id: Action.LOGIN, params: new Uint8Array() });
  for (const socket of crowd) {
    socket.on('message', () => answered++);
    for (let sent = 0; sent < 100; sent++) socket.send(question);
  }
  await vi.waitUntil(() => answered, { timeout: 20_000 });

  const friend = (await open('203.0.113.5'))!;
  const before = answered;
  friend.send(writeFrame({ id: Action.GET_RAND_USER_NAME, params: new Uint8Array() }));
  await new Promise<void>((resolve) => {
    friend.on('message', (data: Buffer) => readFrame(data).id === Response.STATUS && resolve());
  });
  expect(answered - before).toBeLessThan(100);
  for (const socket of crowd) socket.terminate();
  // When these connections are closed, others from the same address can connect again.
  await vi.waitUntil(async () => (await open('198.51.100.7')) !== undefined, { timeout: 20_000 });
  await world.stop();
});

// Connections from this machine itself aren't limited, so this test needs an address in a network.
const [outside] = Object.values(networkInterfaces()).flatMap((all = []) =>
  all.filter((one) => !one.internal && one.family === 'IPv4'),
);
test.runIf(outside)('whoever opens lines without end keeps fifty players with their browsers, and no more', async () => {
  const world = await startWorld({ file: join(mkdtempSync(join(tmpdir(), 'crowd-')), 'world.json'), host: '0.0.0.0' });
  const port = Number(new URL(world.address).port);
  let refused = 0;
  const lines: Socket[] = [];
  // They are opened one after another, because macOS lets at most 128 wait to be accepted.
  while (lines.length < 400) {
    const line = connect(port, outside!.address);
    lines.push(line.on('error', () => {}).on('close', () => refused++));
    await once(line, 'connect');
  }
  await vi.waitUntil(() => refused === 50, { timeout: 20_000 });
  expect((await fetch(`${world.address}/v1/notice`)).status).toBe(200);
  for (const line of lines) line.destroy();
  await vi.waitUntil(() => refused === 400, { timeout: 20_000 });
  expect((await fetch(`http://${outside!.address}:${port}/v1/notice`)).status).toBe(200);
  await world.stop();
});
