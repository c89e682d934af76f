import { beforeEach, expect, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { writeFrame } from '../../content/proto/frame.ts';
import { type Code, Response } from '../../content/proto/messages.ts';
import { pushes } from '../../content/proto/numbers.ts';
import { HomeCommand } from '../../src/home/HomeCommand.ts';
import { PropCommand } from '../../src/items/PropCommand.ts';
import { listen, registerProxy, sendNotification } from '../../src/mvc/index.ts';
import { codec, loadCodec } from '../../src/net/codec.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { MSGSocket, Socket } from '../../src/net/MSGSocket.ts';
import { NetCommand } from '../../src/net/NetCommand.ts';
import { request } from '../../src/net/requests.ts';
import { NetProxy, registerNetCommand } from '../../src/net/NetProxy.ts';
import { Line, line, schema } from './Line.ts';
import { takeFaults } from '../faults.ts';

const socket = MSGSocket.getInstance();
const heard: string[] = [];
for (const name of ['NET_CONNECT', 'NET_REPEAT', 'NET_ERROR', 'NET_CLOSE'] as const)
  listen(GameCommand[name], () => heard.push(name));
registerNetCommand();

beforeEach(async () => {
  vi.stubGlobal('WebSocket', Line);
  for (const level of ['info', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  await loadCodec(schema);
  socket.invaluteSocket();
  registerProxy(new NetProxy());
  Object.assign(Socket, { host: 'one.example', port: 443, ws_port: 8001 });
  sendNotification(NetCommand.CONNECT_SOCKET);
  line().happen('open');
  heard.length = 0;
  return () => vi.restoreAllMocks();
});

test('a lost connection is tried five times in all, a second after each failure; then each further failure is told at once', () => {
  line().happen('error');
  line().happen('close');
  for (let attempt = 2; attempt <= 5; attempt++) {
    expect(heard).toHaveLength(attempt - 2);
    vi.advanceTimersByTime(1000);
    expect(heard.at(-1)).toBe('NET_REPEAT');
    sendNotification(NetCommand.CONNECT_SOCKET);
    vi.advanceTimersByTime(7000);
    line().happen('close');
  }
  vi.advanceTimersByTime(1000);
  expect(heard.splice(0)).toEqual(['NET_REPEAT', 'NET_REPEAT', 'NET_REPEAT', 'NET_REPEAT', 'NET_ERROR']);
  sendNotification(NetCommand.CONNECT_SOCKET);
  line().happen('close');
  expect(heard.splice(0)).toEqual(['NET_ERROR']);
  sendNotification(NetCommand.CONNECT_SOCKET);
  vi.advanceTimersByTime(6000);
  expect(heard.splice(0)).toEqual(['NET_ERROR']);
  sendNotification(NetCommand.CONNECT_SOCKET);
  line().happen('open');
  line().happen('close');
  vi.advanceTimersByTime(1000);
  expect(heard).toEqual(['NET_CONNECT', 'NET_REPEAT']);
});

test('a close by the client is told once and final until the socket is opened again; a dropped connection is silent', () => {
  const attempts = Line.opened.length;
  sendNotification(NetCommand.CLOSE_SOCKET);
  sendNotification(NetCommand.CONNECT_SOCKET);
  vi.advanceTimersByTime(9000);
  expect(heard.splice(0)).toEqual(['NET_CLOSE']);
  expect(Line.opened).toHaveLength(attempts);
  sendNotification(NetCommand.OPEN_SOCKET);
  sendNotification(NetCommand.CONNECT_SOCKET);
  line().happen('open');
  sendNotification(NetCommand.ONCLOSE_MSG_SOCKET);
  sendNotification(NetCommand.CLEAR_SOCKET);
  vi.advanceTimersByTime(9000);
  expect(heard).toEqual(['NET_CONNECT']);
});

test('an address that the browser refuses is a failed attempt like any other', () => {
  sendNotification(NetCommand.CLEAR_SOCKET);
  vi.stubGlobal('WebSocket', function refuse() {
    throw new DOMException('An insecure address', 'SecurityError');
  });
  for (let attempt = 1; attempt <= 5; attempt++) {
    sendNotification(NetCommand.CONNECT_SOCKET);
    vi.advanceTimersByTime(1000);
  }
  expect(heard).toEqual(['NET_REPEAT', 'NET_REPEAT', 'NET_REPEAT', 'NET_REPEAT', 'NET_ERROR']);
});

test('each attempt gets a connection of its own, to the server that is chosen by then', () => {
  const first = line();
  Socket.host = 'two.example';
  sendNotification(NetCommand.CONNECT_SOCKET);
  expect([first.readyState, line().url, heard.length]).toEqual([3, 'ws://two.example:8001', 0]);
});

test('requests wait for a connection on which the player is in, and each different one counts', () => {
  line().happen('close');
  for (const itemID of [1, 2, 1]) request({ id: 7, itemID, count: 1 });
  request({ id: 8 });
  request({ id: 1, count: 50 });
  request({ id: 3, token: 'secret' });
  sendNotification(NetCommand.CONNECT_SOCKET);
  line().happen('open');
  request({ id: 9 });
  expect(line().sent).toEqual([1, 3]);
  line().push(Response.GAME, 'Game', {});
  expect(line().sent).toEqual([1, 3, 7, 7, 8, 9]);
  expect(JSON.stringify(vi.mocked(console.info).mock.calls)).not.toContain('secret');
});

test('a push reaches the feature that owns it, a status the one that asked, and anything else nobody', () => {
  const told: unknown[] = [];
  listen(HomeCommand.HOME_RESOURCE_RESP, ({ coin }) => told.push({ coin }));
  listen(PropCommand.PROP_USE_ITEM_STATUS, ({ code }) => told.push({ code }));
  line().push(Response.RESOURCE, 'Resource', { coin: 5 });
  line().push(Response.STATUS, 'Status', { action: 7, code: 16 });
  // A newer server may send a code that this client doesn't know.
  line().push(Response.STATUS, 'Status', { action: 7, code: 4321 as Code });
  line().push(Response.STATUS, 'Status', { action: 1, code: 10000 });
  line().push(Response.MAIL_PAGE, 'MailPage', {});
  line().dispatchEvent(new MessageEvent('message', { data: new Uint8Array([0, 15, 9, 1]).buffer }));
  line().dispatchEvent(new MessageEvent('message', { data: new Uint8Array([0]).buffer }));
  line().dispatchEvent(new MessageEvent('message', { data: 'text' }));
  expect(told).toEqual([{ coin: 5 }, { code: 16 }, { code: 4321 }]);
  expect(console.error).toHaveBeenCalledTimes(3);
  expect(takeFaults()).toMatchObject([{ cause: { message: '2 bytes are no Resource' } }]);
});

test('no frame, however broken, keeps the next one from its feature', () => {
  const chance = new Chance('noise');
  const numbers = Object.keys(pushes).map(Number);
  const heard = vi.fn();
  listen(HomeCommand.HOME_RESOURCE_RESP, heard);
  const game = codec().encode('Game', { home: { resource: { coin: 1 }, user: { name: '甲' } } });
  for (let sent = 0; sent < 2000; sent++) {
    const params = Uint8Array.from(game, (byte) => (chance.next() < 0.1 ? chance.next() * 256 : byte));
    const { buffer } = writeFrame({ id: chance.pick(numbers), params: params.subarray(0, chance.next() * 2 * params.length) });
    line().dispatchEvent(new MessageEvent('message', { data: buffer }));
  }
  heard.mockClear();
  takeFaults();
  line().push(Response.RESOURCE, 'Resource', { coin: 5 });
  expect(heard).toHaveBeenCalledOnce();
  expect([line().readyState, socket.isConnect()]).toEqual([1, true]);
});
