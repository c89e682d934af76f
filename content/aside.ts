import { type ChildProcess, fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import type { crafts } from './hand.ts';

type Crafts = typeof crafts;

/**
 * What takes long to make is made in processes of their own, one for each core. So the host goes on answering while they work, and
 * goes on living when the renderer can't digest a drawing, since that ends the renderer's whole process.
 */
const idle: ChildProcess[] = [];
const waiting: (() => void)[] = [];
let free = availableParallelism();

function hire(): ChildProcess {
  const hand = fork(new URL('hand.ts', import.meta.url), {
    cwd: new URL('..', import.meta.url),
    execArgv: ['--import', 'tsx'],
    serialization: 'advanced',
  });
  // An idle hand doesn't keep the program running; the work under way does.
  hand.channel?.unref();
  hand.unref();
  return hand;
}

export async function aside<Craft extends keyof Crafts>(craft: Craft, ...about: Parameters<Crafts[Craft]>): Promise<Uint8Array> {
  if (free > 0) free--;
  else await new Promise<void>((resolve) => waiting.push(resolve));
  const hand = idle.pop() ?? hire();
  hand.ref();
  try {
    const bytes = await new Promise<Uint8Array>((resolve, reject) => {
      hand.once('message', (made) => resolve(made as Uint8Array));
      hand.once('exit', () => reject(new Error(`The process stopped that was to ${craft} this`)));
      hand.send([craft, about]);
    });
    idle.push(hand);
    return bytes;
  } finally {
    hand.removeAllListeners();
    hand.unref();
    const next = waiting.shift();
    if (next) next();
    else free++;
  }
}
