import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type RawData, WebSocketServer } from 'ws';
import { serveContent } from '../content/host.ts';
import { serveAccounts } from './service.ts';
import { Session } from './Session.ts';
import { Store } from './store.ts';
import { serveTools } from './tools.ts';
import { World } from './World.ts';

type Handler = (request: IncomingMessage, response: ServerResponse, next: (cause?: unknown) => void) => unknown;

interface Options {
  /** 0 takes any free one. */
  port?: number;
  /** Where it listens; by default nobody else can come in. */
  host?: string;
  /** What the world is kept in. */
  file?: string;
  /** Answers what isn't the world's own, such as the pages of the client. */
  pages?: Handler;
}

const LONGEST_FRAME = 65_536;

/** Opens the world on one port: account service, content, game server, and tools for whoever sits at this machine. */
export async function startWorld({ port = 0, host = '127.0.0.1', file = '.world/world.json', pages }: Options = {}) {
  const store = new Store(file);
  const world = new World(store.read(), store.save);

  const rooms: readonly (readonly [path: string, serve: Handler])[] = [
    ['/v1', (request, response, next) => serveAccounts(world, request, response, next)],
    ['/tools', (request, response, next) => serveTools(world, request, response, next)],
    pages ? ['', pages] : ['/content', serveContent],
  ];
  const server = createServer((request, response) => {
    const url = request.url ?? '/';
    const fail = (cause?: unknown): void => {
      if (cause) console.error(`${request.method} ${url.split('?')[0]} failed.`, cause);
      if (!response.headersSent) response.writeHead(cause ? 500 : 404);
      response.end();
    };
    const room = rooms.find(([path]) => url.startsWith(`${path}/`));
    if (!room) return fail();
    request.url = url.slice(room[0].length);
    void Promise.resolve(room[1](request, response, fail)).catch(fail);
  });

  const sockets = new WebSocketServer({ server, maxPayload: LONGEST_FRAME });
  sockets.on('connection', (socket) => {
    const session = new Session(world, { send: (frame) => socket.send(frame), cut: () => socket.terminate() });
    socket.on('message', (data: RawData, isBinary) => {
      if (isBinary) session.receive(data as Buffer);
    });
    socket.on('close', () => session.close());
    socket.on('error', () => socket.terminate());
  });

  const clock = setInterval(() => {
    try {
      world.tick();
    } catch (cause) {
      console.error('A second of the world failed and changed nothing.', cause);
    }
  }, 1000);

  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));
  return {
    address: `http://${host}:${(server.address() as AddressInfo).port}`,
    async stop(): Promise<void> {
      clearInterval(clock);
      for (const socket of sockets.clients) socket.terminate();
      await new Promise((resolve) => {
        server.close(resolve);
        server.closeAllConnections();
      });
      await store.close();
    },
  };
}
