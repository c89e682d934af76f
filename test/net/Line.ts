import { readFileSync } from 'node:fs';
import { createCodec } from '../../content/proto/codec.ts';
import { readFrame, writeFrame } from '../../content/proto/frame.ts';
import type { Draft, Messages } from '../../content/proto/messages.ts';

export const schema = readFileSync('content/proto/merged.proto', 'utf8');
const codec = createCodec(schema);

/**
 * Stands in for the browser's `WebSocket`. The test plays the game server: it opens and closes the connection, and sends pushes.
 */
export class Line extends EventTarget {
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

/** How often a request has gone out, over all connections. */
export const sent = (id: number): number => Line.opened.flatMap((each) => each.sent).filter((each) => each === id).length;

/** The connection that was opened last. */
export const line = (): Line => Line.opened.at(-1)!;
