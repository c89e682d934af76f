import { readFrame, writeFrame, type Frame } from '../../content/proto/frame.ts';
import { MODE, Mode } from '../app/settings.ts';
import { sendNotification } from '../mvc/index.ts';
import { NetCommand } from './NetCommand.ts';

/** The address of the chosen game server. `ServerProxy` sets it before it asks for a connection. */
export const Socket: { host: string | null; port: number | null; ws_port: number | null } = {
  host: null,
  port: null,
  ws_port: null,
};

/** After so many failures in a row the client doesn't try again by itself. */
const COUNT = 5;
const RETRY_MS = 1000;
const ATTEMPT_MS = 6000;

/**
 * The only connection to the chosen game server. It doesn't reconnect by itself: a second after each of the first four failures
 * it sends `SOCKET_REPEAT`, and the login connects again. After the fifth it sends `SOCKET_ERROR`, and the player decides.
 */
export class MSGSocket {
  static readonly #instance = new MSGSocket();
  /** The same object serves every login. */
  static getInstance(): MSGSocket {
    return this.#instance;
  }

  #socket: WebSocket | undefined;
  /** Removes the listeners of the present socket. */
  #events = new AbortController();
  #timer: ReturnType<typeof setTimeout> | undefined;
  #isSelfClose = false;
  #count = COUNT;

  isConnect(): boolean {
    return this.#socket?.readyState === WebSocket.OPEN;
  }

  /** Always opens a new connection, since the present one may be dead without an event. Does nothing after `close`. */
  connect(): void {
    if (this.#isSelfClose) return;
    // The login token must be encrypted on its way. The plain port is only for a world on the player's own machine.
    const isPlain = MODE === Mode.LOCAL && location.protocol !== 'https:';
    const [scheme, port] = isPlain ? ['ws://', Socket.ws_port] : ['wss://', Socket.port];
    this.invaluteSocket();
    console.info(' *** init MSGSocket *** ');
    console.info(` *** connect *** host: ${scheme}${Socket.host} port: ${port}`);
    let socket: WebSocket;
    try {
      socket = new WebSocket(`${scheme}${Socket.host}:${port}`);
    } catch (cause) {
      console.error(`The browser doesn't take ${scheme}${Socket.host}:${port}; this attempt has failed like any other.`, cause);
      return this.#fail();
    }
    socket.binaryType = 'arraybuffer';
    const { signal } = (this.#events = new AbortController());
    socket.addEventListener('open', () => this.#onConnect(), { signal });
    socket.addEventListener('close', () => this.onClose(), { signal });
    socket.addEventListener('error', () => this.onClose(), { signal });
    socket.addEventListener('message', ({ data }) => this.#onMessage(data), { signal });
    this.#socket = socket;
    // After too many failures no further attempt follows by itself, so this one has a time limit.
    if (!this.#count) this.#timer = setTimeout(() => this.#networkError(), ATTEMPT_MS);
  }

  /** Ends the connection, and allows no other until `open` is called. */
  close(): void {
    if (!this.isConnect()) return;
    console.warn(' *** self close *** ');
    this.#isSelfClose = true;
    // The browser reports the end only when the server has answered, which takes up to a minute on a dead line. It is handled at
    // once.
    this.onClose();
  }

  open(): void {
    this.#isSelfClose = false;
  }

  /** Drops the connection and its timer, and sends no notice. */
  invaluteSocket(): void {
    clearTimeout(this.#timer);
    if (!this.#socket) return;
    this.#events.abort();
    this.#socket.close();
    this.#socket = undefined;
    console.warn(' *** WebSocket invalute *** ');
  }

  /** The connection is lost, or counts as lost. */
  onClose(): void {
    if (!this.#socket) return;
    console.error(' *** webserver close *** ');
    this.invaluteSocket();
    if (this.#isSelfClose) return sendNotification(NetCommand.SOCKET_CLOSE);
    this.#fail();
  }

  #fail(): void {
    if (!this.#count) return sendNotification(NetCommand.SOCKET_ERROR);
    this.#count--;
    this.#timer = setTimeout(() => this.#repeat(), RETRY_MS);
  }

  sendData(frame: Frame): void {
    this.#socket?.send(writeFrame(frame));
  }

  #repeat(): void {
    sendNotification(this.#count ? NetCommand.SOCKET_REPEAT : NetCommand.SOCKET_ERROR);
  }

  #networkError(): void {
    console.error(' *** net wrok error *** ');
    this.invaluteSocket();
    sendNotification(NetCommand.SOCKET_ERROR);
  }

  #onConnect(): void {
    console.info(' *** connect success *** ');
    clearTimeout(this.#timer);
    this.#count = COUNT;
    sendNotification(NetCommand.SOCKET_OPEN);
  }

  #onMessage(data: unknown): void {
    console.info(' *** Message from server *** ');
    try {
      if (!(data instanceof ArrayBuffer)) throw new Error('The server sent a text');
      sendNotification(NetCommand.SOCKET_RECEIVE, readFrame(new Uint8Array(data)));
    } catch (cause) {
      console.error('A frame was dropped', cause);
    }
  }
}
