import { createHash, randomUUID } from 'node:crypto';
import { readFileSync, renameSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, stat, writeFile } from 'node:fs/promises';
import { basename, dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

/** Something made by code. Its name is the fingerprint of all that decides its bytes, so nothing has to be invalidated by hand. */
export interface Made {
  readonly name: string;
  readonly make: () => Promise<Uint8Array>;
}

const { packages } = JSON.parse(readFileSync(new URL('../package-lock.json', import.meta.url), 'utf8')) as {
  readonly packages: Readonly<Record<string, { readonly version: string } | undefined>>;
};
/** Names libraries with their versions, for the fingerprint of what they have made: another version may make it differently. */
export const withVersions = (...libraries: string[]): string =>
  libraries.map((name) => `${basename(name)} ${packages[`node_modules/${name}`]!.version}`).join(', ');

export const fingerprint = (source: string) => createHash('sha256').update(source).digest('hex');

const store = fileURLToPath(new URL('../.cache/', import.meta.url));
const underWay = new Map<string, Promise<Uint8Array>>();

/** The bytes of something made by code, from the store if it was made before. */
export function keep(made: Made): Promise<Uint8Array> {
  const { name } = made;
  const running = underWay.get(name) ?? readOrMake(made).finally(() => underWay.delete(name));
  underWay.set(name, running);
  return running;
}

let hasFailed = false;

async function readOrMake({ name, make }: Made): Promise<Uint8Array> {
  const file = join(store, name.slice(0, 2), name);
  const kept = await readFile(file).catch(() => undefined);
  if (kept) return kept;
  const bytes = await make();
  await writeWhole(file, bytes).catch((cause: Error) => {
    if (!hasFailed) console.error(`Pictures and sounds can't be kept, and are made anew at each start. ${cause.message}`);
    hasFailed = true;
  });
  return bytes;
}

/** Windows can't replace a file while another program, such as a virus scanner, reads it. So it is tried again several times. */
const [mostTries, restMs] = [20, 50];
const isHeld = (cause: unknown): boolean => /^(EACCES|EBUSY|EPERM)$/.test((cause as NodeJS.ErrnoException).code ?? '');

export async function takePlace(draft: string, file: string): Promise<void> {
  for (let tries = 1; ; tries++) {
    try {
      return await rename(draft, file);
    } catch (cause) {
      if (tries === mostTries || !isHeld(cause)) throw cause;
      await new Promise((goOn) => setTimeout(goOn, restMs));
    }
  }
}

/** The same, but synchronously, so that no other code runs meanwhile. */
export function takePlaceAtOnce(draft: string, file: string): void {
  for (let tries = 1; ; tries++) {
    try {
      return renameSync(draft, file);
    } catch (cause) {
      if (tries === mostTries || !isHeld(cause)) throw cause;
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, restMs);
    }
  }
}

/** Writes a file that appears whole or not at all, even if others read or write it at the same moment, or the program is stopped. */
export async function writeWhole(file: string, bytes: Uint8Array | string): Promise<void> {
  await mkdir(dirname(file), { recursive: true });
  const draft = `${file}.${randomUUID()}`;
  try {
    await writeFile(draft, bytes);
    await takePlace(draft, file);
  } finally {
    // If the disk was full, half of the draft would still take up room.
    await rm(draft, { force: true });
  }
}

/** Unused files stay in the store for so long, because another branch may still need them. */
const graceMs = 14 * 24 * 3600 * 1000;

export async function forgetUnused(used: ReadonlySet<string>, folder = store): Promise<void> {
  for (const path of await readdir(folder, { recursive: true }).catch(() => [])) {
    if (used.has(basename(path))) continue;
    const file = join(folder, path);
    const facts = await stat(file).catch(() => undefined);
    if (facts?.isFile() && Date.now() - facts.mtimeMs > graceMs) await rm(file, { force: true });
  }
}
