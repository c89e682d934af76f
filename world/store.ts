import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

const SOON_MS = 200;

/** What whoever opens or closes a world can put right. Its message says how, and is all that they need to read. */
export class Obstacle extends Error {}

/** Nothing if there is no such file. */
function read(path: string): string | undefined {
  try {
    return readFileSync(path, 'utf8');
  } catch (cause) {
    if ((cause as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
    throw cause;
  }
}

function isRunning(pid: number): boolean {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}

/** A process by its number and, where Linux tells it, the moment of its start: after a crash its number may be another program's. */
export function markOf(pid: number): string {
  // The program's name in brackets may hold anything.
  const start = read(`/proc/${pid}/stat`)?.replace(/.*\) /s, '').split(' ')[19];
  return start ? `${pid} ${start}` : String(pid);
}

/** Two worlds in one file would each undo what happened in the other. */
function claim(lock: string): void {
  const owner = read(lock) ?? '';
  const pid = parseInt(owner);
  // Older versions wrote the number alone.
  if (pid && pid !== process.pid && isRunning(pid) && [markOf(pid), String(pid)].includes(owner.trim()))
    throw new Obstacle(
      `This world is open in process ${pid}: end it, or name another file in WORLD. If it isn't, delete ${lock}.`,
    );
  writeFileSync(lock, markOf(process.pid));
}

/** The file that a world is kept in. It is written whole beside the old one and then takes its place. */
export class Store {
  readonly #path: string;
  /** Gives what is yet to be written. */
  #unsaved: (() => string) | undefined;
  #writing: Promise<void> | undefined;

  constructor(path: string) {
    this.#path = path;
    this.#reach(() => {
      mkdirSync(dirname(path), { recursive: true });
      claim(`${path}.lock`);
    });
  }

  /** Nothing if there is no file yet. */
  read(): string | undefined {
    return this.#reach(() => read(this.#path));
  }

  #reach<Result>(how: () => Result): Result {
    try {
      return how();
    } catch (cause) {
      if (cause instanceof Obstacle) throw cause;
      throw new Obstacle(`No world can be kept in ${this.#path}: name another file in WORLD. (${(cause as Error).message})`);
    }
  }

  /** Writes soon, and asks for the text only then: a large one takes its time. */
  readonly save = (text: () => string): void => {
    this.#unsaved = text;
    this.#writing ??= new Promise((resolve) => setTimeout(resolve, SOON_MS)).then(() => this.#write());
  };

  /** Waits until everything is written, and leaves the file to the next world. */
  async close(): Promise<void> {
    await this.#writing;
    await this.#write();
    rmSync(`${this.#path}.lock`, { force: true });
    if (this.#unsaved)
      throw new Obstacle(
        `The last changes couldn't be saved: ${this.#path} holds the world as it was before them. Is the disk full?`,
      );
  }

  async #write(): Promise<void> {
    while (this.#unsaved) {
      const text = this.#unsaved;
      this.#unsaved = undefined;
      try {
        await writeFile(`${this.#path}.new`, text(), { mode: 0o600, flush: true });
        await rename(`${this.#path}.new`, this.#path);
      } catch (cause) {
        this.#unsaved ??= text;
        console.error(`The world couldn't be saved in ${this.#path}; the next change tries again. ${(cause as Error).message}`);
        break;
      }
    }
    this.#writing = undefined;
  }
}
