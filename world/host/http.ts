import { existsSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { isIPv6, type Socket } from 'node:net';

export type Handler = (request: IncomingMessage, response: ServerResponse, next: (cause?: unknown) => void) => unknown;

const LONGEST_BODY = 65_536;

/** Reads a request's body. One that is too long is an error. */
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

/**
 * This host's name in the visitor's browser. Many tunnels replace it by a local name, and pass the original in another header. Only
 * old programs, and no browsers, name none.
 */
export function hostOf({ headers: { host = 'localhost', 'x-forwarded-host': told } }: IncomingMessage): string {
  const [name = ''] = String(told ?? '').split(',');
  return name && isLocalName(host) && URL.canParse(`http://${name}`) ? name : host;
}

/** Whether a request comes from this host's page, or from none. Some tunnels write the local name as the page's origin. */
export function isFromOwnPage(request: IncomingMessage): boolean {
  const { host, origin } = request.headers;
  return !origin || (URL.canParse(origin) && [host, hostOf(request)].includes(new URL(origin).host));
}

/**
 * Whether a request comes from this machine, and not from a foreign page in its browser. Browsers always send the true host and
 * origin. Other programs may send anything, so this proves nothing about requests that come through a proxy.
 */
export const isFromHere = (request: IncomingMessage): boolean =>
  !request.headers['x-forwarded-for'] &&
  !request.headers['x-forwarded-host'] &&
  isLocalName(request.headers.host ?? '') &&
  isFromOwnPage(request);

/** The address, or only the first four groups of an IPv6 address: a household has all addresses that begin with them. */
function networkOf(address: string): string {
  const plain = address.replace(/^::ffff:(?=.*\.)/i, '');
  if (!isIPv6(plain)) return plain;
  const [before = [], after = []] = plain.split('::').map((part) => part.split(':').filter(Boolean));
  const groups = [...before, ...Array<string>(8 - before.length - after.length).fill('0'), ...after];
  return groups.slice(0, 4).join(':');
}

/** Whether the other end of a connection is a program on this machine. That may be a proxy for people from anywhere. */
export const isNear = ({ remoteAddress = '' }: Pick<Socket, 'remoteAddress'>): boolean =>
  /^((::ffff:)?127\.|::1$)/.test(remoteAddress);

/**
 * The address from which a request comes. A proxy on this machine names its visitor's address in a header. Of several addresses
 * there, the last one is the one that the proxy has seen itself.
 */
export function originOf({ headers, socket }: Pick<IncomingMessage, 'headers' | 'socket'>): string {
  const told = isNear(socket) ? headers['x-forwarded-for'] : undefined;
  return networkOf(
    String(told ?? socket.remoteAddress ?? '')
      .split(',')
      .at(-1)!
      .trim(),
  );
}

/**
 * In these files Linux lists this machine's connections. Both are needed, because many proxies use IPv6 even for an IPv4 address.
 */
const connections = ['/proc/net/tcp', '/proc/net/tcp6'];

/** A pattern for one end of a connection in these files, where the bytes of an address are in reverse order. */
const listed = (address = '', port = 0): string =>
  `\\w*${Buffer.from(address.split(/[.:]/).slice(-4).reverse().map(Number)).toString('hex')}:${port.toString(16).padStart(4, '0')}`;

/**
 * Whether the program at the other end of a connection within this machine runs as the same user as this world. A proxy runs as
 * another user, whatever its visitors send. The connection must still be open (state 01), because a closed one is listed as
 * root's or not at all. Only Linux tells this; on other systems the answer is always yes.
 */
export function isOwnProgram({ localAddress, localPort, remoteAddress, remotePort }: Socket): boolean {
  const lists = connections.filter((list) => existsSync(list));
  if (!lists.length) return true;
  const [there, here] = [listed(remoteAddress, remotePort), listed(localAddress, localPort)];
  const connection = new RegExp(`: ${there} ${here} 01 \\S+ \\S+ \\w+ +(\\d+)`, 'i');
  const user = connection.exec(lists.map((list) => readFileSync(list, 'utf8')).join(''))?.[1];
  return Number(user) === process.getuid!();
}

/**
 * Requests that may wait for their answers on one connection. Browsers and proxies send one at a time, and somebody who sends them
 * without end would fill the memory.
 */
const MOST_UNANSWERED = 20;
/** The requests of each connection that aren't answered yet. */
const unanswered = new WeakMap<Socket, number>();

/** Passes a request to the handlers whose path fits, until one answers. Each sees the address without its own path. */
export const serveRooms =
  (rooms: readonly (readonly [path: string, serve: Handler])[]) =>
  (request: IncomingMessage, response: ServerResponse): void => {
    const { socket, url = '/' } = request;
    const before = unanswered.get(socket) ?? 0;
    if (before === MOST_UNANSWERED) return void socket.destroy();
    unanswered.set(socket, before + 1);
    response.on('close', () => unanswered.set(socket, unanswered.get(socket)! - 1));
    const end = (status: number): void => {
      if (!response.headersSent) response.writeHead(status);
      response.end();
    };
    const fail = (cause: unknown): void => {
      // Requests that broke off or were too long aren't logged, because strangers could fill the log with them.
      if (!request.errored) console.error(`${request.method} ${url.split('?')[0]} failed.`, cause);
      end(500);
    };
    const ask = async (first: number): Promise<void> => {
      const index = rooms.findIndex(([path], place) => place >= first && url.startsWith(`${path}/`));
      const room = rooms[index];
      if (!room) return end(404);
      request.url = url.slice(room[0].length);
      // Handlers would fail with an invalid address.
      if (!URL.canParse(request.url, `http://${request.headers.host}`)) return end(400);
      await room[1](request, response, (cause) => {
        if (cause) fail(cause);
        else ask(index + 1).catch(fail);
      });
    };
    ask(0).catch(fail);
  };
