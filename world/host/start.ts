import { createServer, type IncomingMessage } from 'node:http';
import { type AddressInfo, isIPv6 } from 'node:net';
import { networkInterfaces } from 'node:os';
import { serveContent } from '../../content/host.ts';
import { began } from '../calendar.ts';
import { DamagedWorld, World } from '../World.ts';
import { isSame } from './accounts.ts';
import { openGame } from './connections.ts';
import { type Handler, isFromHere, isFromOwnPage, isOwnProgram, originOf, readBody, serveRooms } from './http.ts';
import { Queue } from './Queue.ts';
import { serveAccounts } from './service.ts';
import { Obstacle, Store } from './store.ts';
import { serveTools } from './tools.ts';

interface Options {
  /** With 0 any free port is taken. */
  port?: number;
  /** The address on which other machines can connect, also through a proxy. Without it only this machine can. */
  host?: string | undefined;
  /** Whoever sends this secret may use the tools. Without a secret, a world that is open to other machines has no tools. */
  secret?: string | undefined;
  /** The file in which the world is kept. */
  file?: string;
  /** Serves the client's pages. Requests that it passes on are looked for in the content. */
  pages?: Handler;
  /** Seconds by which the world's clock is put forward before anything happens. */
  skip?: number;
}

const HOME = '127.0.0.1';
const EVERYWHERE = ['0.0.0.0', '::'];
/** This machine's addresses in its networks. */
const ownNames = (): string[] =>
  Object.values(networkInterfaces()).flatMap((all = []) =>
    all.flatMap(({ family, internal, address }) => (family === 'IPv4' && !internal ? address : [])),
  );

/** Opens the world on one port: account service, content, game server, and tools for whoever sits at this machine. */
export async function startWorld({ file = '.world/world.json', ...options }: Options = {}) {
  const store = new Store(file);
  try {
    const world = new World(store.read(), store.save);
    return await serve(world, store, options);
  } catch (cause) {
    await store.close();
    if (!(cause instanceof DamagedWorld)) throw cause;
    throw new Obstacle(`${file} is damaged and was left as it is: put a copy back, or move it away to begin a new world.`);
  }
}

/** Runs the world's steps every second; a slow machine leaves some seconds out. Returns a function that stops this. */
function startClock(world: World): () => void {
  let steps: (() => void)[] = [];
  function goOn(): void {
    const step = steps.shift();
    if (!step) return;
    try {
      step();
    } catch (cause) {
      console.error('A step of a second failed and changed nothing.', cause);
    }
    setImmediate(goOn);
  }
  const clock = setInterval(() => {
    if (steps.length) return;
    steps = [...world.second];
    goOn();
  }, 1000);
  return () => {
    clearInterval(clock);
    steps = [];
  };
}

async function serve(world: World, store: Store, { port = 0, host, secret, pages, skip = 0 }: Options) {
  // A world that is open to other machines may be reached under names that aren't known here.
  const isKnown = host ? isFromOwnPage : isFromHere;
  // Logged once, because the visitor's page only says that the network has a problem.
  let reason = host
    ? 'Somebody was kept out whose page has another address than he asks for. If he came through a tunnel or proxy of yours, let that hand on the header Host.'
    : 'Somebody was kept out who came by another address, as through a tunnel, a proxy or a cloud workspace. If he may play, start with WORLD_HOST=127.0.0.1.';
  const isWelcome = (request: IncomingMessage): boolean => {
    if (isKnown(request)) return true;
    if (reason) console.log(reason);
    reason = '';
    return false;
  };
  const isMaster = (request: IncomingMessage): boolean =>
    secret
      ? isSame(request.headers.authorization ?? '', `Bearer ${secret}`)
      : !host && isFromHere(request) && isOwnProgram(request.socket);
  const queue = new Queue();
  const serveOnly =
    (isLetIn: (request: IncomingMessage) => boolean, serve: typeof serveAccounts): Handler =>
    async (request, response, next) => {
      if (!isLetIn(request)) return next();
      // The body is read only afterwards. Until then it waits at the visitor's end.
      await new Promise<void>((goOn) => {
        const origin = originOf(request);
        queue.add(origin, request, goOn);
        request.on('close', () => queue.drop(origin, request));
      });
      const body = await readBody(request);
      return serve(world, body, request, response, next);
    };
  const server = createServer(
    serveRooms([
      ['/v1', serveOnly(isWelcome, serveAccounts)],
      ['/tools', serveOnly(isMaster, serveTools)],
      ...(pages ? [['', pages] as const] : []),
      ['/content', serveContent],
    ]),
  );
  // Idle connections are closed by the client. If this server closed them, it might do so just as the next request arrives.
  server.keepAliveTimeout = 0;
  // No browser or proxy waits for so long, so a connection that is still open then is dead.
  server.timeout = 600_000;
  // The world begins only when it has its port. Otherwise one that nobody can reach would write its file.
  await new Promise<void>((resolve, reject) => server.once('error', reject).listen(port, host || HOME, resolve));
  try {
    store.begin(world.text);
  } catch (cause) {
    server.close();
    throw cause;
  }
  world.happen(() => {
    world.moveClock(skip);
    const { zone } = began(world);
    // If the zone has no name, the next start looks for it again.
    if (zone) process.env['TZ'] = zone;
  });

  const sendAway = openGame(world, server, { queue, isWelcome, isOpen: !!host });

  const stopClock = startClock(world);

  const at = (name: string): string => `http://${isIPv6(name) ? `[${name}]` : name}:${(server.address() as AddressInfo).port}`;
  const isEverywhere = !!host && EVERYWHERE.includes(host);
  return {
    address: at(!host || isEverywhere ? HOME : host),
    /** The addresses for other devices in the network. */
    nearby: isEverywhere ? ownNames().map(at) : [],
    async stop(): Promise<void> {
      stopClock();
      sendAway();
      await new Promise((resolve) => {
        server.close(resolve);
        server.closeAllConnections();
      });
      queue.close();
      await store.close();
    },
  };
}
