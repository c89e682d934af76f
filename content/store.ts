import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

/** Something made by code. `source` decides every byte of it, so nothing has to be invalidated by hand. */
export interface Made {
  readonly source: string;
  make(): Promise<Uint8Array>;
}

export const fingerprint = (source: string) => createHash('sha256').update(source).digest('hex');

const store = new URL('../.cache/', import.meta.url);
const underWay = new Map<string, Promise<Uint8Array>>();

/** The bytes of something made by code, from the store if it was made before. */
export function keep(made: Made): Promise<Uint8Array> {
  const name = fingerprint(made.source);
  const running = underWay.get(name) ?? readOrMake(name, made).finally(() => underWay.delete(name));
  underWay.set(name, running);
  return running;
}

async function readOrMake(name: string, made: Made): Promise<Uint8Array> {
  const file = new URL(`${name.slice(0, 2)}/${name}`, store).pathname;
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const bytes = await made.make();
  await mkdir(dirname(file), { recursive: true });
  // Others may read or make the same at this moment: the file appears whole.
  const draft = `${file}.${process.pid}`;
  await writeFile(draft, bytes);
  await rename(draft, file);
  return bytes;
}
