import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { networkInterfaces } from 'node:os';
import { type RawData, WebSocketServer } from 'ws';
import { serveContent } from '../content/host.ts';
import { type Handler, isFromHere, isFromOwnPage, isLocalName, serveRooms } from './http.ts';
import { serveAccounts } from './service.ts';
import { Session } from './Session.ts';
import { Obstacle, Store } from './store.ts';
import { serveTools } from './tools.ts';
import { DamagedWorld, World } from './World.ts';

interface Options {
  /** 0 takes any free one. */
  port?: number;
  /** Where it listens; by default nobody else can come in. */
  host?: string;
  /** What the world is kept in. */
  file?: string;
  /** Brings the pages of the client. What it hands on is looked for in the content. */
  pages?: Handler;
  /** Seconds by which the world's clock is put forward before anything happens. */
  skip?: number;
}

const EVERYWHERE = '0.0.0.0';
/** What this machine is called in its networks. */
const ownNames = (): string[] =>
  Object.values(networkInterfaces()).flatMap((all = []) =>
    all.flatMap(({ family, internal, address }) => (family === 'IPv4' && !internal ? address : [])),
  );

const LONGEST_FRAME = 65_536;
/** Bytes that may wait for a client. One that asks and never reads would fill the memory. */
const MOST_UNREAD = 2 ** 24;

/** Opens the world on one port: account service, content, game server, and tools for whoever sits at this machine. */
export async function startWorld({ port = 0, host = '127.0.0.1', file = '.world/world.json', pages, skip = 0 }: Options = {}) {
  const store = new Store(file);
  try {
    const world = new World(store.read(), store.save);
    world.moveClock(skip);
    return await serve(world, store, { port, host, pages });
  } catch (cause) {
    await store.close();
    if (!(cause instanceof DamagedWorld)) throw cause;
    throw new Obstacle(`${file} is damaged and was left as it is: put a copy back, or move it away to begin a new world.`);
  }
}

async function serve(
  world: World,
  store: Store,
  { port, host, pages }: { port: number; host: string; pages: Handler | undefined },
) {
  // Whoever has let others in is reached under names that aren't known here.
  const isWelcome = isLocalName(host) ? isFromHere : isFromOwnPage;
  const server = createServer(
    serveRooms([
      ['/v1', (request, response, next) => (isWelcome(request) ? serveAccounts(world, request, response, next) : next())],
      ['/tools', (...call) => serveTools(world, ...call)],
      ...(pages ? [['', pages] as const] : []),
      ['/content', serveContent],
    ]),
  );
  // Whoever asks ends the connection. The host's own end, after some idle seconds, would meet the next question on a busy machine.
  server.keepAliveTimeout = 0;
  // Nothing runs before the port is had: a world that nobody can reach would still write its file.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host, resolve));

  const sockets = new WebSocketServer({
    server,
    maxPayload: LONGEST_FRAME,
    // One frame of each connection in turn: whoever sends thousands waits for them himself.
    allowSynchronousEvents: false,
    verifyClient: ({ req }: { req: IncomingMessage }) => isWelcome(req),
  });
  sockets.on('connection', (socket) => {
    const send = (frame: Uint8Array): void => (socket.bufferedAmount > MOST_UNREAD ? socket.terminate() : socket.send(frame));
    const session = new Session(world, { send, cut: () => socket.terminate() });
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

  const at = (name: string): string => `http://${name}:${(server.address() as AddressInfo).port}`;
  return {
    address: at(host === EVERYWHERE ? '127.0.0.1' : host),
    /** Where other devices of the network find it. */
    nearby: host === EVERYWHERE ? ownNames().map(at) : [],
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
