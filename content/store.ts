import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';

/** Something made by code. Its name is the fingerprint of all that decides its bytes, so nothing has to be invalidated by hand. */
export interface Made {
  readonly name: string;
  readonly make: () => Promise<Uint8Array>;
}

export const fingerprint = (source: string) => createHash('sha256').update(source).digest('hex');

const store = new URL('../.cache/', import.meta.url);
const underWay = new Map<string, Promise<Uint8Array>>();

/** The bytes of something made by code, from the store if it was made before. */
export function keep(made: Made): Promise<Uint8Array> {
  const { name } = made;
  const running = underWay.get(name) ?? readOrMake(made).finally(() => underWay.delete(name));
  underWay.set(name, running);
  return running;
}

async function readOrMake({ name, make }: Made): Promise<Uint8Array> {
  const file = new URL(`${name.slice(0, 2)}/${name}`, store).pathname;
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const bytes = await make();
  await mkdir(dirname(file), { recursive: true });
  // Others may read or make the same at this moment: the file appears whole.
  const draft = `${file}.${process.pid}`;
  await writeFile(draft, bytes);
  await rename(draft, file);
  return bytes;
}
