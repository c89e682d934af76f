import { fork } from 'node:child_process';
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
const lists = ['res.zhs.json', `res.zhs.${stamp}.json`];

type Versions = Record<string, string>;
interface Done {
  path: string;
  version: string;
  isNew: boolean;
}

const versionsBefore = async (): Promise<Versions> =>
  JSON.parse(await readFile(new URL(manifest, target), 'utf8').catch(() => '{}')) as Versions;

async function write(path: string, bytes: Uint8Array | string): Promise<void> {
  const file = new URL(path, target);
  await mkdir(dirname(file.pathname), { recursive: true });
  await writeFile(file, bytes);
}

/** A helper process: makes the files it is told. */
async function help(): Promise<void> {
  const before = await versionsBefore();
  const make = async (path: string): Promise<void> => {
    const made = await content(path);
    if (!made) throw new Error(`${path} is in the resource list, but nothing makes it`);
    const isNew = before[path] !== made.version;
    if (isNew) await write(path, await made.bytes());
    process.send!({ path, version: made.version, isNew } satisfies Done);
  };
  process.on('message', (path: string) => void make(path));
  process.send!('ready');
}

async function build(): Promise<void> {
  const start = performance.now();
  const [before, waiting] = [await versionsBefore(), paths()];
  const versions: Versions = {};
  const failed: string[] = [];
  let made = 0;

  /** Keeps one helper at work. The renderer takes its process along when it can't digest a drawing: then another one goes on. */
  const employ = () =>
    new Promise<void>((resolve) => {
      const helper = fork(new URL(import.meta.url), ['help']);
      let current: string | undefined;
      helper.on('message', (message: Done | 'ready') => {
        if (message !== 'ready') {
          versions[message.path] = message.version;
          if (message.isNew) made++;
        }
        current = waiting.pop();
        if (current) helper.send(current);
        else helper.disconnect();
      });
      helper.on('exit', () => {
        if (current) failed.push(current);
        resolve(current ? employ() : undefined);
      });
    });
  await Promise.all(Array.from({ length: availableParallelism() }, employ));

  const gone = Object.keys(before).filter((path) => !versions[path]);
  await Promise.all(gone.map((path) => rm(new URL(path, target), { force: true })));
  for (const list of lists) await write(list, await (await content(list))!.bytes());
  await write(manifest, JSON.stringify(versions));
  const seconds = ((performance.now() - start) / 1000).toFixed(1);
  console.log(`${Object.keys(versions).length} files, ${made} of them new, ${gone.length} removed, in ${seconds} s`);
  if (failed.length) throw new Error(`These could not be made, see above: ${failed.join(', ')}`);
}

await (process.argv[2] === 'help' ? help() : build());
