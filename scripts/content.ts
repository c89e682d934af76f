import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { content, paths } from '../content/host.ts';

/** Writes all content to dist/content, on all cores, and only what has changed since the last time. */

const target = new URL('../dist/content/', import.meta.url);
// Read as text: the module itself needs a page.
const constants = await readFile(new URL('../src/app/constants.ts', import.meta.url), 'utf8');
const stamp = /add: '\?(v\d+)'/.exec(constants)?.[1];
if (!stamp) throw new Error('src/app/constants.ts names no build stamp');
const manifest = `manifest.${stamp}.json`;

async function write(path: string, bytes: Uint8Array | string): Promise<void> {
  const file = new URL(path, target);
  await mkdir(dirname(file.pathname), { recursive: true });
  await writeFile(file, bytes);
}

const start = performance.now();
const before = JSON.parse(await readFile(new URL(manifest, target), 'utf8').catch(() => '{}')) as Record<string, string>;
const versions: Record<string, string> = {};
const failed: string[] = [];
let made = 0;

async function make(path: string): Promise<void> {
  try {
    const { version, bytes } = (await content(path))!;
    if (before[path] !== version) {
      await write(path, await bytes());
      made++;
    }
    versions[path] = version;
  } catch (cause) {
    console.error(`${path} could not be made:`, cause);
    failed.push(path);
  }
}

const waiting = paths();
const work = async (): Promise<void> => {
  for (let path = waiting.pop(); path; path = waiting.pop()) await make(path);
};
// Drawing takes one core, all others are busy with what was drawn before.
await Promise.all(Array.from({ length: availableParallelism() * 2 }, work));

const gone = Object.keys(before).filter((path) => !versions[path]);
await Promise.all(gone.map((path) => rm(new URL(path, target), { force: true })));
for (const list of ['res.zhs.json', `res.zhs.${stamp}.json`]) await write(list, await (await content(list))!.bytes());
await write(manifest, JSON.stringify(versions));

const seconds = ((performance.now() - start) / 1000).toFixed(1);
console.log(`${Object.keys(versions).length} files, ${made} of them new, ${gone.length} removed, in ${seconds} s`);
if (failed.length) throw new Error(`Content is incomplete: ${failed.join(', ')}`);
