import { mkdirSync, readFileSync } from 'node:fs';
import { rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

const SOON_MS = 200;

/** The file that a world is kept in. It is written whole beside the old one and then takes its place. */
export class Store {
  readonly #path: string;
  #text: string | undefined;
  #writing: Promise<void> | undefined;

  constructor(path: string) {
    this.#path = path;
    mkdirSync(dirname(path), { recursive: true });
  }

  /** Nothing if there is no file yet. */
  read(): string | undefined {
    try {
      return readFileSync(this.#path, 'utf8');
    } catch (cause) {
      if ((cause as NodeJS.ErrnoException).code === 'ENOENT') return undefined;
      throw cause;
    }
  }

  /** Writes soon; of several texts in a short time only the last. */
  readonly save = (text: string): void => {
    this.#text = text;
    this.#writing ??= new Promise((resolve) => setTimeout(resolve, SOON_MS)).then(() => this.#write());
  };

  /** Waits until everything is written. */
  async close(): Promise<void> {
    await this.#writing;
  }

  async #write(): Promise<void> {
    while (this.#text !== undefined) {
      const text = this.#text;
      this.#text = undefined;
      try {
        await writeFile(`${this.#path}.new`, text, { mode: 0o600 });
        await rename(`${this.#path}.new`, this.#path);
      } catch (cause) {
        console.error(`The world couldn't be saved in ${this.#path}; the next change tries again.`, cause);
      }
    }
    this.#writing = undefined;
  }
}
