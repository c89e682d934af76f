import { readFileSync } from 'node:fs';
import { beforeEach, expect, test, vi } from 'vitest';
import { createCodec } from '../../content/proto/codec.ts';
import { readFrame, writeFrame } from '../../content/proto/frame.ts';
import { type Draft, type Messages, Response } from '../../content/proto/messages.ts';
import { HomeCommand } from '../../src/home/HomeCommand.ts';
import { PropCommand } from '../../src/items/PropCommand.ts';
import { listen, registerProxy, sendNotification } from '../../src/mvc/index.ts';
import { loadCodec } from '../../src/net/codec.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { Socket, socket } from '../../src/net/MSGSocket.ts';
import { NetCommand } from '../../src/net/NetCommand.ts';
import { NetProxy, registerNetCommand } from '../../src/net/NetProxy.ts';

const codec = createCodec(readFileSync('content/proto/merged.proto', 'utf8'));

/** A server that the test plays itself. */
class Line extends EventTarget {
  static readonly OPEN = 1;
  static opened: Line[] = [];
  readyState = 0;
  readonly sent: number[] = [];
  readonly url: string;

  constructor(url: string) {
    super();
    this.url = url;
    Line.opened.push(this);
  }
  send(bytes: Uint8Array): void {
    this.sent.push(readFrame(bytes).id);
  }
  happen(event: 'open' | 'close' | 'error'): void {
    this.readyState = event === 'open' ? 1 : 3;
    this.dispatchEvent(new Event(event));
  }
  close(): void {
    if (this.readyState < 2) this.happen('close');
  }
  push<Name extends keyof Messages>(id: number, name: Name, message: Draft<Messages[Name]>): void {
    const { buffer } = writeFrame({ id, params: codec.encode(name, message) });
    this.dispatchEvent(new MessageEvent('message', { data: buffer }));
  }
}

const line = (): Line => Line.opened.at(-1)!;
const heard: string[] = [];
for (const name of ['NET_CONNECT', 'NET_REPEAT', 'NET_ERROR', 'NET_CLOSE'] as const)
  listen(GameCommand[name], () => heard.push(name));
registerNetCommand();

beforeEach(async () => {
  vi.stubGlobal('WebSocket', Line);
  for (const level of ['info', 'warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  await loadCodec();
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

test('another server gets a connection of its own', () => {
  const first = line();
  sendNotification(NetCommand.CONNECT_SOCKET);
  expect(line()).toBe(first);
  Socket.host = 'two.example';
  sendNotification(NetCommand.CONNECT_SOCKET);
  expect([first.readyState, line().url, heard.length]).toEqual([3, 'ws://two.example:8001/', 0]);
});

test('requests wait for the connection, one of each number, the login before the others', () => {
  line().happen('close');
  for (const itemID of [1, 2]) sendNotification(NetCommand.SOCKET_REQUEST, { id: 7, itemID, count: 1 });
  sendNotification(NetCommand.SOCKET_REQUEST, { id: 8 });
  sendNotification(NetCommand.SOCKET_REQUEST, { id: 1, count: 50 });
  sendNotification(NetCommand.SOCKET_REQUEST, { id: 3, token: 'secret' });
  sendNotification(NetCommand.CONNECT_SOCKET);
  line().happen('open');
  sendNotification(NetCommand.SOCKET_REQUEST, { id: 8 });
  expect(line().sent).toEqual([1, 3, 7, 8, 8]);
  expect(JSON.stringify(vi.mocked(console.info).mock.calls)).not.toContain('secret');
});

test('a push reaches the feature that owns it, a status the one that asked, and anything else nobody', () => {
  const told: unknown[] = [];
  listen(HomeCommand.HOME_RESOURCE_RESP, ({ coin }) => told.push({ coin }));
  listen(PropCommand.PROP_USE_ITEM_STATUS, ({ code }) => told.push({ code }));
  line().push(Response.RESOURCE, 'Resource', { coin: 5 });
  line().push(Response.STATUS, 'Status', { action: 7, code: 16 });
  line().push(Response.STATUS, 'Status', { action: 1, code: 10000 });
  line().push(Response.MAIL_PAGE, 'MailPage', {});
  line().dispatchEvent(new MessageEvent('message', { data: new Uint8Array([0, 15, 9, 1]).buffer }));
  line().dispatchEvent(new MessageEvent('message', { data: new Uint8Array([0]).buffer }));
  line().dispatchEvent(new MessageEvent('message', { data: 'text' }));
  expect(told).toEqual([{ coin: 5 }, { code: 16 }]);
  expect(console.error).toHaveBeenCalledTimes(4);
});
