import type { IncomingMessage, ServerResponse } from 'node:http';

export type Handler = (request: IncomingMessage, response: ServerResponse, next: (cause?: unknown) => void) => unknown;

const LONGEST_BODY = 65_536;

/** The text that a request carries; an endless one is an error. */
export async function readBody(request: IncomingMessage): Promise<string> {
  const pieces: Buffer[] = [];
  let length = 0;
  for await (const piece of request as AsyncIterable<Buffer>) {
    pieces.push(piece);
    length += piece.length;
    if (length > LONGEST_BODY) throw new Error(`${request.method} ${request.url} carries too much`);
  }
  return Buffer.concat(pieces).toString();
}

export function sendJSON(response: ServerResponse, value: object, status = 200): void {
  response.writeHead(status, { 'content-type': 'application/json; charset=utf-8', 'cache-control': 'no-store' });
  response.end(JSON.stringify(value));
}

export const isLocalName = (host: string): boolean => /^(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/.test(host);

/** Whether the page that asks, if it is one, came from this host. */
export const isFromOwnPage = ({ headers: { host, origin } }: IncomingMessage): boolean =>
  !origin || (URL.canParse(origin) && new URL(origin).host === host);

/** Whether somebody at this machine asks, and no page from elsewhere that they look at. */
export function isFromHere(request: IncomingMessage): boolean {
  const { socket, headers } = request;
  const isLocal = /^(::ffff:)?127\.|^::1$/.test(socket.remoteAddress ?? '');
  return isLocal && !headers['x-forwarded-for'] && isLocalName(headers.host ?? '') && isFromOwnPage(request);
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
      console.error(`${request.method} ${url.split('?')[0]} failed.`, cause);
      end(500);
    };
    const ask = async (first: number): Promise<void> => {
      const index = rooms.findIndex(([path], place) => place >= first && url.startsWith(`${path}/`));
      const room = rooms[index];
      if (!room) return end(404);
      request.url = url.slice(room[0].length);
      await room[1](request, response, (cause) => {
        if (cause) fail(cause);
        else ask(index + 1).catch(fail);
      });
    };
    ask(0).catch(fail);
  };
