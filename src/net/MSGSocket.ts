import { readFrame, writeFrame, type Frame } from '../../content/proto/frame.ts';
import { MODE, Mode } from '../app/settings.ts';
import { sendNotification } from '../mvc/index.ts';
import { NetCommand } from './NetCommand.ts';

/** Where the chosen game server is: the server list fills it in before it asks for a connection. */
export const Socket: { host: string | null; port: number | null; ws_port: number | null } = {
  host: null,
  port: null,
  ws_port: null,
};

/** Failures in a row that are allowed. */
const COUNT = 5;
const RETRY_MS = 1000;
const ATTEMPT_MS = 6000;

/**
 * The one connection to the chosen game server. It tells what happens to it, and leaves it to the login to connect again:
 * four times it asks for that by itself, a second after each loss; then the player decides.
 */
export class MSGSocket {
  static readonly #instance = new MSGSocket();
  /** It outlives every login. */
  static getInstance(): MSGSocket {
    return this.#instance;
  }

  #socket: WebSocket | undefined;
  /** Ends the hearing of the present socket's events. */
  #events = new AbortController();
  #timer: ReturnType<typeof setTimeout> | undefined;
  #isSelfClose = false;
  #count = COUNT;

  isConnect(): boolean {
    return this.#socket?.readyState === WebSocket.OPEN;
  }

  /** Always takes a new connection: the present one may have died without a word. Does nothing after `close`. */
  connect(): void {
    if (this.#isSelfClose) return;
    // A login token doesn't travel in the clear: the plain port is for a world on one's own machine.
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
    // Attempts that are followed by others may take their time.
    if (!this.#count) this.#timer = setTimeout(() => this.#networkError(), ATTEMPT_MS);
  }

  /** Ends the connection for good, until `open` is called. */
  close(): void {
    if (!this.isConnect()) return;
    console.warn(' *** self close *** ');
    this.#isSelfClose = true;
    // A silent line would take a minute to answer the browser's farewell.
    this.onClose();
  }

  open(): void {
    this.#isSelfClose = false;
  }

  /** Drops the connection and everything that was to follow from it, without a word. */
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
