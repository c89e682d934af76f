import { existsSync, lstatSync, mkdirSync, readFileSync, readlinkSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { homedir, tmpdir } from 'node:os';
import { dirname, join, resolve } from 'node:path';
import { takePlace, takePlaceAtOnce } from '../../content/store.ts';

const SOON_MS = 200;
/** After a save that has failed. */
const LATER_MS = 10_000;
/** A world that has grown old has megabytes, and in the evening something changes all the time. */
const MOST_PER_MS = 2000;

/** The file holds the secret that all tokens are made with. */
const safely = { mode: 0o600, flush: true };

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

/** What a link leads to, also if nothing is there yet: a file in the link's place would leave the other one to grow old. */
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

/** Puts a world whose own disk is full or gone into the first place that takes it, and names that. */
function rescue(text: string): string | undefined {
  const places = [homedir(), tmpdir(), '/dev/shm'].map((folder) => join(folder, `rescued-world-${Date.now()}.json`));
  return places.find((path) => {
    try {
      writeFileSync(path, text, safely);
      return true;
    } catch {
      // Whoever may not look into a folder may not remove anything there either, and would fail at it.
      if (existsSync(path)) rmSync(path);
      return false;
    }
  });
}

/** The file that a world is kept in. It is written whole beside the old one and then takes its place. */
export class Store {
  readonly #path: string;
  /** Gives what is yet to be written. */
  #unsaved: (() => string) | undefined;
  #restMS = SOON_MS;
  /** Runs until what it has begun is written. */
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

  /** Nothing if there is no file yet. */
  read(): string | undefined {
    return reach(this.#path, () => read(this.#path));
  }

  /** Writes at once: nobody shall play in a world that can't be saved. */
  begin(text: string): void {
    reach(this.#path, () => {
      writeFileSync(`${this.#path}.new`, text, safely);
      takePlaceAtOnce(`${this.#path}.new`, this.#path);
    });
  }

  /** Writes soon, and asks for the text only then: a large one takes its time. */
  readonly save = (text: () => string): void => {
    this.#unsaved = text;
    this.#timer ??= setTimeout(() => {
      this.#writing = this.#write().then(() => {
        this.#timer = undefined;
        if (this.#unsaved) this.save(this.#unsaved);
      });
    }, this.#restMS);
  };

  /** Writes what is left, and leaves the file to the next world. */
  async close(): Promise<void> {
    await this.#writing;
    clearTimeout(this.#timer);
    await this.#write();
    try {
      rmSync(`${this.#path}.lock`, { force: true });
    } catch {
      // A disk that has failed keeps it. It counts for nothing once this process has ended.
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
