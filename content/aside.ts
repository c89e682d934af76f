import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import type { crafts } from './hand.ts';

type Crafts = typeof crafts;

/**
 * A process that does one kind of work, so that the host can go on answering meanwhile. There is only one for each kind, because the
 * renderer uses all cores by itself, and starting a further process takes longer than drawing many of the pictures.
 */
class Hand {
  private readonly craft: keyof Crafts;
  private readonly process: ChildProcess;
  private readonly awaited = new Map<number, { resolve: (made: Uint8Array) => void; reject: (cause: Error) => void }>();
  private asked = 0;

  constructor(craft: keyof Crafts) {
    this.craft = craft;
    this.process = fork(new URL('hand.ts', import.meta.url), {
      cwd: new URL('..', import.meta.url),
      execArgv: ['--import', 'tsx'],
      env: { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) },
      serialization: 'advanced',
    });
    // While the process has no work, it doesn't keep the program running.
    this.process.channel?.unref();
    this.process.unref();
    this.process.on('message', ([id, made]: [number, Uint8Array]) => {
      this.awaited.get(id)!.resolve(made);
      this.done(id);
    });
    this.process.on('exit', () => {
      for (const [id, { reject }] of this.awaited) {
        reject(new Error(`The process stopped that was to ${craft} this`));
        this.done(id);
      }
    });
  }

  get works(): boolean {
    return this.process.exitCode === null && this.process.signalCode === null;
  }

  make(about: readonly unknown[]): Promise<Uint8Array> {
    const id = this.asked++;
    this.process.ref();
    return new Promise((resolve, reject) => {
      this.awaited.set(id, { resolve, reject });
      // A failure to send is ignored, because the process is about to exit then. The listener above rejects the promise.
      this.process.send([id, this.craft, about], () => {});
    });
  }

  dismiss(): void {
    this.process.kill();
  }

  private done(id: number): void {
    this.awaited.delete(id);
    if (!this.awaited.size) this.process.unref();
  }
}

const hands = new Map<keyof Crafts, Hand>();
let alone: Promise<unknown> = Promise.resolve();

/** Makes something in another process. If that crashes the renderer, only that process ends and only this call fails. */
export async function aside<Craft extends keyof Crafts>(craft: Craft, ...about: Parameters<Crafts[Craft]>): Promise<Uint8Array> {
  let hand = hands.get(craft);
  if (!hand?.works) hands.set(craft, (hand = new Hand(craft)));
  return hand.make(about).catch(() => {
    // Any of the works that were under way may have ended the process. So each is tried again in a process of its own, one after another.
    const again = alone.then(async () => {
      const helper = new Hand(craft);
      return helper.make(about).finally(() => helper.dismiss());
    });
    alone = again.catch(() => {});
    return again;
  });
}
