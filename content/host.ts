import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { pictures } from './art/catalogue.ts';
import { paint } from './art/kit/workshop.ts';
import { atlases } from './atlases.ts';
import { files } from './files.ts';
import { fontFaces, fontFiles, webFonts } from './fonts/fonts.ts';
import { resourceList, schema } from './resources.ts';
import { sounds } from './sound/sounds.ts';
import { fingerprint, keep, type Made } from './store.ts';

const types: Readonly<Record<string, string>> = {
  // Pictures keep the endings that data and layouts name; see the catalogue.
  png: 'image/webp',
  jpg: 'image/webp',
  mp3: 'audio/mpeg',
  ogg: 'audio/ogg',
  woff2: 'font/woff2',
  css: 'text/css; charset=utf-8',
  proto: 'text/plain; charset=utf-8',
};

const json = (value: unknown) => JSON.stringify(typeof value === 'function' ? value() : value);

const styleSheet = 'def/fonts/faces.css';
const versionFolder = /^[0-9a-f]{10}\//;

/** Every file with a name of its own: those of the resource list, and the web fonts, which pages load by their style sheet. */
export const paths = (): string[] => [...resourceList().resources.map(({ url }) => url), styleSheet, ...webFonts.keys()];

/** Every start waits for it, and it changes only with the code. */
let list: string | undefined;

/** What a path holds: a text as it is, or something that takes long to make and is kept. */
export async function find(path: string): Promise<string | Made | undefined> {
  const recipe = pictures.get(path);
  if (recipe) return paint(recipe);
  const made = webFonts.get(path) ?? sounds.get(path);
  if (made) return made;
  const data = files.get(path) ?? atlases.get(path) ?? fontFiles.get(path);
  if (data) return json(data);
  if (path === styleSheet) return fontFaces;
  if (path === schema) return readFile(new URL(schema, import.meta.url), 'utf8');
  if (/^res\.zhs(\.v\d+)?\.json$/.test(path)) return (list ??= json(resourceList()));
  if (/^manifest\.v\d+\.json$/.test(path)) return json(await versions());
  return undefined;
}

/** The names under which the store keeps what the game uses now. */
export const madeNames = (): Set<string> =>
  new Set([...Array.from(pictures.values(), paint), ...webFonts.values(), ...sounds.values()].map(({ name }) => name));

/** An unchanged file keeps its version, so that browsers keep the file. Web fonts are looked for beside their style sheet. */
function version(path: string, found: string | Made): string {
  const source = webFonts.has(path) ? fontFaces : found;
  return (typeof source === 'string' ? fingerprint(source) : source.name).slice(0, 10);
}

async function versions(): Promise<Record<string, string>> {
  const entries: [string, string][] = [];
  for (const path of paths()) entries.push([path, version(path, (await find(path))!)]);
  return Object.fromEntries(entries);
}

export interface Content {
  readonly type: string;
  readonly version: string;
  bytes(): Promise<Uint8Array>;
}

/** A served file by the path that the client asks for, with or without a version folder before it; none for an unknown one. */
export async function content(asked: string): Promise<Content | undefined> {
  const path = asked.replace(versionFolder, '');
  const found = await find(path);
  if (found === undefined) return undefined;
  return {
    type: types[path.slice(path.lastIndexOf('.') + 1)] ?? 'application/json; charset=utf-8',
    version: version(path, found),
    bytes: async () => (typeof found === 'string' ? Buffer.from(found) : keep(found)),
  };
}

/** Answers requests below the content base; hands on what is no content. */
export async function serveContent(
  request: IncomingMessage,
  response: ServerResponse,
  next: (cause?: unknown) => void,
): Promise<void> {
  try {
    const path = (request.url ?? '/').slice(1).replace(/\?.*/, '');
    const found = await content(path);
    if (!found) return next();
    const etag = `"${found.version}"`;
    response.setHeader('etag', etag);
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('cache-control', versionFolder.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
    if (request.headers['if-none-match'] === etag) return void response.writeHead(304).end();
    const bytes = await found.bytes();
    response.writeHead(200, { 'content-type': found.type, 'content-length': bytes.length }).end(bytes);
  } catch (cause) {
    next(cause);
  }
}
