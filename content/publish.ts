import { existsSync } from 'node:fs';
import { link, mkdir, readdir, rm, rmdir } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { content } from './host.ts';
import { writeWhole } from './store.ts';

export interface Outcome {
  readonly written: string[];
  /** Why a file could not be made, by path. */
  readonly failed: Map<string, unknown>;
}

/**
 * Fills a folder so that any static host can serve it. A file lies below its version, where a published client asks for it, and is
 * linked to its plain path for clients that read no version map. Whatever else lies in the folder is removed.
 */
export async function publish(folder: string, paths: readonly string[], stamp: string): Promise<Outcome> {
  const outcome: Outcome = { written: [], failed: new Map() };
  const versions: Record<string, string> = {};

  async function place(path: string): Promise<void> {
    const found = content(path)!;
    const [versioned, plain] = [join(folder, found.version, path), join(folder, path)];
    if (!existsSync(versioned)) {
      await writeWhole(versioned, await found.bytes());
      outcome.written.push(path);
    }
    await mkdir(dirname(plain), { recursive: true });
    await rm(plain, { force: true });
    await link(versioned, plain);
    versions[path] = found.version;
  }

  const waiting = [...paths];
  const work = async (): Promise<void> => {
    while (waiting.length) {
      const path = waiting.pop()!;
      await place(path).catch((cause: unknown) => outcome.failed.set(path, cause));
    }
  };
  // Twice as many files as cores are under way: while one core draws, the others work on pictures that are already drawn.
  await Promise.all(Array.from({ length: availableParallelism() * 2 }, work));
  // After a failure the lists aren't replaced and nothing is removed, so what was published before still works.
  if (outcome.failed.size) return outcome;

  const list = await content('res.zhs.json')!.bytes();
  const lists = {
    'res.zhs.json': list,
    [`res.zhs.${stamp}.json`]: list,
    [`manifest.${stamp}.json`]: JSON.stringify(versions, [...paths]),
  };
  for (const [name, bytes] of Object.entries(lists)) await writeWhole(join(folder, name), bytes);

  const wanted = [...Object.keys(lists), ...paths.flatMap((path) => [path, join(versions[path]!, path)])];
  await removeAllBut(new Set(wanted.map((path) => join(folder, path))), folder);
  return outcome;
}

async function removeAllBut(wanted: ReadonlySet<string>, folder: string): Promise<void> {
  await Promise.all(
    (await readdir(folder, { withFileTypes: true })).map(async (entry) => {
      const path = join(folder, entry.name);
      if (entry.isDirectory()) await removeAllBut(wanted, path);
      else if (!wanted.has(path)) await rm(path);
    }),
  );
  if (!(await readdir(folder)).length) await rmdir(folder);
}
