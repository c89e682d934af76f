import { readdirSync, readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { availableParallelism } from 'node:os';
import { pictures } from './art/catalogue.ts';
import { paint } from './art/kit/workshop.ts';
import { atlases } from './atlases.ts';
import { files } from './files.ts';
import { fontFiles, webFonts } from './fonts/fonts.ts';
import { licences } from './licences.ts';
import { groupFiles, packs, resourceList, schema } from './resources.ts';
import { send } from './send.ts';
import { sounds } from './sound/sounds.ts';
import { fingerprint, keep, type Made } from './store.ts';

const types: Readonly<Record<string, string>> = {
  // All pictures are WebP files, but keep the endings by which data and layouts name them.
  png: 'image/webp',
  jpg: 'image/webp',
  mp3: 'audio/mpeg',
  ogg: 'audio/ogg',
  woff2: 'font/woff2',
  pack: 'application/octet-stream',
  proto: 'text/plain; charset=utf-8',
  txt: 'text/plain; charset=utf-8',
};

const json = (value: unknown) => JSON.stringify(typeof value === 'function' ? value() : value);

const licenceFile = 'licences.txt';
const versionFolder = /^([0-9a-f]{10})\//;

/** Every file with a name of its own: those of the resource list, their packs, the web fonts and the licences. */
export const paths = (): string[] => [
  ...resourceList().resources.map(({ url }) => url),
  ...packs.keys(),
  ...webFonts.keys(),
  licenceFile,
];

/** Returns the file for a path: its text, or a recipe for something that takes long to make and is kept in the store. */
export function find(path: string): string | Made | undefined {
  const recipe = pictures.get(path);
  if (recipe) return paint(recipe);
  const made = webFonts.get(path) ?? sounds.get(path);
  if (made) return made;
  const members = packs.get(path);
  if (members) return pack(members);
  const data = files.get(path) ?? atlases.get(path) ?? fontFiles.get(path);
  if (data) return json(data);
  if (path === licenceFile) return licences();
  if (path === schema) return readFileSync(new URL(schema, import.meta.url), 'utf8');
  if (path === 'res.zhs.json') return json(resourceList());
  if (path === 'manifest.json') return json(Object.fromEntries(paths().map((one) => [one, currentVersion()])));
  return undefined;
}

/** A pack begins with a line of JSON that gives path, type and length of each file; their bytes follow. */
function pack(members: readonly string[]): Made {
  const contents = members.map((path) => content(path)!);
  return {
    name: fingerprint(json(members.map((path, i) => [path, contents[i]!.version]))),
    async make() {
      const parts = await Promise.all(contents.map((one) => one.bytes()));
      const index = members.map((path, i) => [path, contents[i]!.type, parts[i]!.length]);
      return Buffer.concat([Buffer.from(`${json(index)}\n`), ...parts]);
    },
  };
}

/** The names under which the store keeps what the game uses now. */
export function madeNames(): Set<string> {
  const found = paths().map(find);
  return new Set(found.flatMap((one) => (typeof one === 'object' ? one.name : [])));
}

/** An unchanged file keeps its version, so that browsers keep the file. */
const version = (found: string | Made): string => (typeof found === 'string' ? fingerprint(found) : found.name).slice(0, 10);

let current: string | undefined;
/**
 * To know each picture's own version means drawing them all, which takes seconds: that is left to `publish`. Here all files have
 * the version of the sources that they are made from.
 */
function currentVersion(): string {
  if (current) return current;
  const folder = new URL('.', import.meta.url);
  const sources = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((path) => /\.\w+$/.test(path));
  const texts = sources.sort().map((path) => readFileSync(new URL(path, folder), 'utf8'));
  return (current = fingerprint(texts.join('\0')).slice(0, 10));
}

/** Large pictures take longest, so they come first. At the end no core has to wait for a large one. */
const largestFirst = (paths: readonly string[]): string[] => {
  const area = (path: string): number => {
    const { width = 0, height = 0 } = pictures.get(path) ?? {};
    return width * height;
  };
  return paths.toSorted((a, b) => area(b) - area(a));
};

/** Makes every file before anybody asks for it, in the order of need. Some cores stay free for what is asked for meanwhile. */
export async function makeAhead(): Promise<void> {
  const work = async (waiting: string[]): Promise<void> => {
    while (waiting.length)
      try {
        await content(waiting.shift()!)?.bytes();
      } catch {
        // The error is reported when a client asks for the file.
      }
  };
  // Fonts are made one after another, because a single process cuts them all.
  const fonts = work([...webFonts.keys()]);
  // The lists come first, because the sources may be replaced by the next version while this host is running.
  const others = [...new Set(['manifest.json', 'res.zhs.json', ...[...groupFiles.values()].flatMap(largestFirst), ...paths()])];
  await Promise.all([fonts, ...Array.from({ length: Math.ceil(availableParallelism() * 0.6) }, () => work(others))]);
}

interface Facts {
  readonly type: string;
  readonly version: string;
}

export interface Content extends Facts {
  bytes(): Promise<Uint8Array>;
}

/**
 * Files that were served before, as they were then, so that further requests need no work. Only their bytes are kept, because the drawing
 * of a picture needs much more memory.
 */
const held = new Map<string, Facts & { readonly whole: Uint8Array }>();

/**
 * Returns a file by the path that the client asks for, with or without a version folder before it, or `undefined` for an unknown path.
 */
export function content(asked: string): Content | undefined {
  const path = asked.replace(versionFolder, '').replace(/^(res\.zhs|manifest)\.v\d+\.json$/, '$1.json');
  const known = held.get(path);
  if (known) return { ...known, bytes: async () => known.whole };
  const found = find(path);
  if (found === undefined) return undefined;
  const type = types[path.slice(path.lastIndexOf('.') + 1)] ?? 'application/json; charset=utf-8';
  const facts = { type, version: version(found) };
  return {
    ...facts,
    async bytes() {
      const whole = typeof found === 'string' ? Buffer.from(found) : await keep(found);
      held.set(path, { ...facts, whole });
      return whole;
    },
  };
}

/** Answers requests below the content base. Calls `next` for paths that aren't content. */
export async function serveContent(
  request: IncomingMessage,
  response: ServerResponse,
  next: (cause?: unknown) => void,
): Promise<void> {
  try {
    const path = (request.url ?? '/').slice(1).replace(/\?.*/, '');
    const found = content(path);
    if (!found) return next();
    const etag = `"${found.version}"`;
    response.setHeader('etag', etag);
    response.setHeader('access-control-allow-origin', '*');
    const wanted = versionFolder.exec(path)?.[1];
    // A page of another version gets the current files. If browsers kept these for good, they would use them when that version is back.
    const isLasting = !!wanted && wanted === currentVersion();
    response.setHeader('cache-control', isLasting ? 'public, max-age=31536000, immutable' : 'no-cache');
    if (request.headers['if-none-match'] === etag) return void response.writeHead(304).end();
    await send(request, response, found.type, await found.bytes());
  } catch (cause) {
    // Browsers must not keep the error in place of the file.
    for (const header of ['etag', 'cache-control']) response.removeHeader(header);
    next(cause);
  }
}
