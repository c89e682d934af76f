import type { IncomingMessage, Server } from 'node:http';
import type { Socket } from 'node:net';
import { type RawData, type WebSocket, WebSocketServer } from 'ws';
import type { World } from '../World.ts';
import { Guests } from './Guests.ts';
import { isNear, originOf } from './http.ts';
import type { Queue } from './Queue.ts';
import { Session } from './Session.ts';

const LONGEST_FRAME = 65_536;
/** Bytes that may wait for a client. Otherwise one that sends requests and never reads the answers would fill the memory. */
const MOST_UNREAD = 2 ** 20;
/** More requests than a player can cause, even if they all arrive at once after his connection has stalled. */
const MOST_WAITING = 1000;
/** Game connections from one address. */
const MOST_CONNECTIONS = 50;
/** Network connections from one address. In addition to the game's, each player's browser may open six to fetch files. */
const MOST_LINES = 7 * MOST_CONNECTIONS;
/**
 * How often clients are pinged. One that hasn't answered by the next ping, like a sleeping phone, is disconnected. The pings also
 * keep proxies from closing quiet connections.
 */
const PULSE_MS = 30_000;

interface Entrance {
  readonly queue: Queue;
  readonly isWelcome: (request: IncomingMessage) => boolean;
  /** Whether other machines may connect. Then all clients from one address share its limits. */
  readonly isOpen: boolean;
}

/** Accepts connections to the game. Returns a function that closes them all. */
export function openGame(world: World, server: Server, { queue, isWelcome, isOpen }: Entrance): () => void {
  const origins = new Map<string, Guests>();
  function guestsOf(request: Pick<IncomingMessage, 'headers' | 'socket'>): Guests | undefined {
    const origin = originOf(request);
    if (isOpen && !origins.has(origin)) origins.set(origin, new Guests());
    return origins.get(origin);
  }
  const hasRoom = (request: IncomingMessage): boolean => (guestsOf(request)?.connections ?? 0) < MOST_CONNECTIONS;
  const sockets = new WebSocketServer({
    server,
    maxPayload: LONGEST_FRAME,
    verifyClient: ({ req }: { req: IncomingMessage }) => isWelcome(req) && hasRoom(req),
  });

  server.on('connection', (socket: Socket) => {
    // Connections from this machine aren't limited: they may be a proxy's, which serves many people.
    const guests = isNear(socket) ? undefined : guestsOf({ headers: {}, socket });
    if (!guests) return;
    if (guests.lines >= MOST_LINES) return void socket.destroy();
    guests.lines++;
    socket.on('close', () => guests.lines--);
  });

  const silent = new WeakSet<WebSocket>();
  const pulse = setInterval(() => {
    for (const socket of sockets.clients) {
      if (silent.has(socket)) socket.terminate();
      else socket.ping();
      silent.add(socket);
    }
  }, PULSE_MS);

  sockets.on('connection', (socket, request) => {
    const [origin, guests] = [originOf(request), guestsOf(request)];
    if (guests) guests.connections++;
    const send = (frame: Uint8Array): void => (socket.bufferedAmount > MOST_UNREAD ? socket.terminate() : socket.send(frame));
    const session = new Session(world, { send, cut: () => socket.terminate() }, guests);
    let waiting = 0;
    // The client is heard again when its requests are answered and the answers have left. One that never reads them is soon cut as
    // silent, whatever else it sends.
    const readOn = (): void => {
      if (!waiting && !request.socket.writableNeedDrain) socket.resume();
    };
    request.socket.on('drain', readOn);
    socket.on('message', (data: RawData, isBinary) => {
      if (!isBinary) return;
      if (waiting === MOST_WAITING) return socket.terminate();
      waiting++;
      socket.pause();
      queue.add(origin, socket, () => {
        session.receive(data as Buffer);
        waiting--;
        readOn();
      });
    });
    socket.on('pong', () => silent.delete(socket));
    socket.on('close', () => {
      // A player's last requests are still carried out, those of others aren't.
      if (!session.isInGame) queue.drop(origin, socket);
      // The connection counts until that is done. Otherwise somebody who connects again and again could fill the queue.
      queue.add(origin, socket, () => {
        session.close();
        if (guests) guests.connections--;
      });
    });
    socket.on('error', () => socket.terminate());
  });

  return () => {
    clearInterval(pulse);
    for (const socket of sockets.clients) socket.terminate();
  };
}
