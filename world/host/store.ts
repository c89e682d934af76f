import { existsSync, lstatSync, mkdirSync, readFileSync, readlinkSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { homedir, tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { takePlace, takePlaceAtOnce } from '../../content/store.ts';

const SOON_MS = 200;
/** The wait after a save that has failed. */
const LATER_MS = 10_000;
/** Characters that are written per millisecond on average: a large world, which changes all the time, is saved more rarely. */
const MOST_PER_MS = 2000;

/** Only the user may read the file, because it holds the secret with which all tokens are made. */
const safely = { mode: 0o600, flush: true };

/** An error that the person who runs the world can solve. Its message says how; they don't need to see the stack. */
export class Obstacle extends Error {}

/** Returns undefined if there is no such file. */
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

/**
 * A process by its number and, where Linux tells it, the moment of its start: after a crash its number may be another program's.
 */
export function markOf(pid: number): string {
  // Skips the program's name, which is in brackets and may contain anything.
  const start = read(`/proc/${pid}/stat`)?.replace(/.*\) /s, '').split(' ')[19];
  return start ? `${pid} ${start}` : String(pid);
}

/** Locks the file for this process. Two worlds in one file would overwrite each other's changes. */
function claim(lock: string): void {
  const owner = read(lock) ?? '';
  const pid = parseInt(owner);
  // Older versions wrote only the process's number.
  if (pid && pid !== process.pid && isRunning(pid) && [markOf(pid), String(pid)].includes(owner.trim()))
    throw new Obstacle(
      `This world is open in process ${pid}: end it, or name another file in WORLD. If it isn't, delete ${lock}.`,
    );
  writeFileSync(lock, markOf(process.pid));
}

/**
 * The file to which a link leads, even if it doesn't exist yet. Saving over the link itself would leave that file out of date.
 */
function follow(path: string): string {
  const isLink = lstatSync(path, { throwIfNoEntry: false })?.isSymbolicLink();
  return isLink ? follow(resolve(realpathSync(dirname(path)), readlinkSync(path))) : path;
}

function reach<Result>(path: string, how: () => Result): Result {
  try {
    return how();
  } catch (cause) {
    if (cause instanceof Obstacle) throw cause;
    throw new Obstacle(
      `No world can be kept in ${path}. (${(cause as Error).message})\n` +
        'If yours lies there, make room on its disk, or make the file your own again. Another file in WORLD begins a new world.',
    );
  }
}

/** Saves a world whose own disk is full or gone in the first folder where that works, and returns the path. */
function rescue(text: string): string | undefined {
  const places = [homedir(), tmpdir(), '/dev/shm'].map((folder) => join(folder, `rescued-world-${Date.now()}.json`));
  return places.find((path) => {
    try {
      writeFileSync(path, text, safely);
      return true;
    } catch {
      // Removes what was written of it. The check is needed because removing fails in a folder that can't be read.
      if (existsSync(path)) rmSync(path);
      return false;
    }
  });
}

/** The file in which a world is kept. Each save writes a new file, which then replaces the old one. */
export class Store {
  readonly #path: string;
  /** Makes the text that is yet to be written. */
  #unsaved: (() => string) | undefined;
  #restMS = SOON_MS;
  /** Set from the first change until that has been written. */
  #timer: NodeJS.Timeout | undefined;
  #writing: Promise<void> | undefined;

  constructor(path: string) {
    this.#path = reach(path, () => {
      mkdirSync(dirname(path), { recursive: true });
      const file = follow(path);
      claim(`${file}.lock`);
      return file;
    });
  }

  /** Returns undefined if there is no file yet. */
  read(): string | undefined {
    return reach(this.#path, () => read(this.#path));
  }

  /** Writes the file at once, so that nobody plays in a world that can't be saved. */
  begin(text: string): void {
    reach(this.#path, () => {
      writeFileSync(`${this.#path}.new`, text, safely);
      takePlaceAtOnce(`${this.#path}.new`, this.#path);
    });
  }

  /** Writes the file a little later. The text is only made then, because that takes long for a large world. */
  readonly save = (text: () => string): void => {
    this.#unsaved = text;
    this.#timer ??= setTimeout(() => {
      this.#writing = this.#write().then(() => {
        this.#timer = undefined;
        if (this.#unsaved) this.save(this.#unsaved);
      });
    }, this.#restMS);
  };

  /** Writes the last changes and unlocks the file. */
  async close(): Promise<void> {
    await this.#writing;
    clearTimeout(this.#timer);
    await this.#write();
    try {
      rmSync(`${this.#path}.lock`, { force: true });
    } catch {
      // If the disk has failed the lock stays, but it isn't valid any more when this process has ended.
    }
    if (!this.#unsaved) return;
    const refuge = rescue(this.#unsaved());
    throw new Obstacle(
      `The last changes couldn't be saved: ${this.#path} holds the world as it was before them. Is the disk full?` +
        (refuge
          ? `\nThe whole world lies in ${refuge}: put that file in its place before the game or this machine starts again.`
          : ''),
    );
  }

  async #write(): Promise<void> {
    const text = this.#unsaved;
    if (!text) return;
    this.#unsaved = undefined;
    try {
      const whole = text();
      await writeFile(`${this.#path}.new`, whole, safely);
      await takePlace(`${this.#path}.new`, this.#path);
      this.#restMS = Math.max(SOON_MS, whole.length / MOST_PER_MS);
    } catch (cause) {
      this.#unsaved ??= text;
      this.#restMS = LATER_MS;
      console.error(`The world couldn't be saved in ${this.#path}; this is tried again. ${(cause as Error).message}`);
    }
  }
}
