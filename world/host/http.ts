import { existsSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { isIPv6, type Socket } from 'node:net';

export type Handler = (request: IncomingMessage, response: ServerResponse, next: (cause?: unknown) => void) => unknown;

const LONGEST_BODY = 65_536;

/** The text that a request carries; an endless one is an error. */
export async function readBody(request: IncomingMessage): Promise<string> {
  const pieces: Buffer[] = [];
  let length = 0;
  for await (const piece of request as AsyncIterable<Buffer>) {
    pieces.push(piece);
    length += piece.length;
    if (length > LONGEST_BODY) request.destroy(new Error('It carries too much'));
  }
  return Buffer.concat(pieces).toString();
}

export function sendJSON(response: ServerResponse, value: object, status = 200): void {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' });
  response.end(JSON.stringify(value));
}

const isLocalName = (host: string): boolean => /^(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/.test(host);

/** What a visitor's browser calls this host. Many a tunnel asks by a local name, and tells the browser's beside it. */
export function hostOf({ headers: { host = '', 'x-forwarded-host': told } }: IncomingMessage): string {
  const [name = ''] = String(told ?? '').split(',');
  return name && isLocalName(host) && URL.canParse(`http://${name}`) ? name : host;
}

/** Whether the page that asks, if it is one, came from this host. Some tunnels also write the local name where the page names its own. */
export function isFromOwnPage(request: IncomingMessage): boolean {
  const { host, origin } = request.headers;
  return !origin || (URL.canParse(origin) && [host, hostOf(request)].includes(new URL(origin).host));
}

/**
 * Keeps pages from elsewhere out of a world that only this machine reaches: a browser says truly whom it asks and for which page.
 * Any other program may write what it likes, so this proves nothing about somebody whom a proxy lets in.
 */
export const isFromHere = (request: IncomingMessage): boolean =>
  !request.headers['x-forwarded-for'] &&
  !request.headers['x-forwarded-host'] &&
  isLocalName(request.headers.host ?? '') &&
  isFromOwnPage(request);

/** In IPv6 a household has a whole network of addresses: its first four groups. */
function networkOf(address: string): string {
  const plain = address.replace(/^::ffff:(?=.*\.)/i, '');
  if (!isIPv6(plain)) return plain;
  const [before = [], after = []] = plain.split('::').map((part) => part.split(':').filter(Boolean));
  const groups = [...before, ...Array<string>(8 - before.length - after.length).fill('0'), ...after];
  return groups.slice(0, 4).join(':');
}

/** Whether a program on this machine is at the other end. It may be a proxy, with guests from anywhere. */
export const isNear = ({ remoteAddress = '' }: Pick<Socket, 'remoteAddress'>): boolean =>
  /^((::ffff:)?127\.|::1$)/.test(remoteAddress);

/** From where somebody comes. Only a proxy on this machine is believed when it names its guests; the last one is whom it has met itself. */
export function originOf({ headers, socket }: Pick<IncomingMessage, 'headers' | 'socket'>): string {
  const told = isNear(socket) ? headers['x-forwarded-for'] : undefined;
  return networkOf(
    String(told ?? socket.remoteAddress ?? '')
      .split(',')
      .at(-1)!
      .trim(),
  );
}

/** Where Linux keeps the connections of this machine. Many a proxy comes by IPv6 even to an IPv4 address. */
const connections = ['/proc/net/tcp', '/proc/net/tcp6'];

/** An end of a connection as it stands there, its address last byte first. */
const listed = (address = '', port = 0): string =>
  `\\w*${Buffer.from(address.split(/[.:]/).slice(-4).reverse().map(Number)).toString('hex')}:${port.toString(16).padStart(4, '0')}`;

/**
 * Whether whoever runs this world also runs the program at the other end of a connection within this machine. A proxy has a user
 * of its own, and what its guests write can't change that. It must still be open (01): whoever has hung up is listed as root, or
 * nowhere. Only Linux tells: elsewhere everybody passes.
 */
export function isOwnProgram({ localAddress, localPort, remoteAddress, remotePort }: Socket): boolean {
  const lists = connections.filter((list) => existsSync(list));
  if (!lists.length) return true;
  const [there, here] = [listed(remoteAddress, remotePort), listed(localAddress, localPort)];
  const connection = new RegExp(`: ${there} ${here} 01 \\S+ \\S+ \\w+ +(\\d+)`, 'i');
  const user = connection.exec(lists.map((list) => readFileSync(list, 'utf8')).join(''))?.[1];
  return Number(user) === process.getuid!();
}

/** Asks those whose path fits, one after the other, until somebody answers; each sees the address below its own path. */
export const serveRooms =
  (rooms: readonly (readonly [path: string, serve: Handler])[]) =>
  (request: IncomingMessage, response: ServerResponse): void => {
    const { url = '/' } = request;
    const end = (status: number): void => {
      if (!response.headersSent) response.writeHead(status);
      response.end();
    };
    const fail = (cause: unknown): void => {
      // Whoever breaks off in the midst of a question, or never ends it, would fill the log.
      if (!request.errored) console.error(`${request.method} ${url.split('?')[0]} failed.`, cause);
      end(500);
    };
    const ask = async (first: number): Promise<void> => {
      const index = rooms.findIndex(([path], place) => place >= first && url.startsWith(`${path}/`));
      const room = rooms[index];
      if (!room) return end(404);
      request.url = url.slice(room[0].length);
      // A room would fail at what is no address.
      if (!URL.canParse(request.url, `http://${request.headers.host}`)) return end(400);
      await room[1](request, response, (cause) => {
        if (cause) fail(cause);
        else ask(index + 1).catch(fail);
      });
    };
    ask(0).catch(fail);
  };
