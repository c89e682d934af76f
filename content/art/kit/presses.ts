import { fork, type ChildProcess } from 'node:child_process';
import { availableParallelism } from 'node:os';

/**
 * Drawings become pixels in processes of their own, one for each core. So the host goes on answering while they work, and goes on
 * living when the renderer can't digest a drawing, since that ends the renderer's whole process.
 */
const idle: ChildProcess[] = [];
const waiting: (() => void)[] = [];
let free = availableParallelism();

function start(): ChildProcess {
  const press = fork(new URL('press.ts', import.meta.url), {
    cwd: new URL('../../..', import.meta.url),
    execArgv: ['--import', 'tsx'],
    serialization: 'advanced',
  });
  // An idle press doesn't keep the program running; the picture under way does.
  press.channel?.unref();
  press.unref();
  return press;
}

export async function print(svg: string): Promise<Uint8Array> {
  if (free > 0) free--;
  else await new Promise<void>((resolve) => waiting.push(resolve));
  const press = idle.pop() ?? start();
  press.ref();
  try {
    const bytes = await new Promise<Uint8Array>((resolve, reject) => {
      press.once('message', (made) => resolve(made as Uint8Array));
      press.once('exit', () => reject(new Error('The renderer stopped on this drawing')));
      press.send(svg);
    });
    idle.push(press);
    return bytes;
  } finally {
    press.removeAllListeners();
    press.unref();
    const next = waiting.shift();
    if (next) next();
    else free++;
  }
}
