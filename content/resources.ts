import { readFileSync } from 'node:fs';
import { pictures } from './art/catalogue.ts';
import { atlases } from './atlases.ts';
import { files } from './files.ts';
import { fontFiles, fontParts } from './fonts/fonts.ts';
import { groups, type Group } from './groups.ts';
import { sounds } from './sound/sounds.ts';

/** A file of the resource list, known to the client by its key. */
export interface Resource {
  readonly name: string;
  readonly type: 'image' | 'json' | 'bin' | 'sound' | 'font' | 'text';
  readonly url: string;
  /** Natural size of a picture, so that layouts need not load it to know it. */
  readonly size?: readonly [width: number, height: number];
  /** The path of a pack that holds it as well. */
  readonly pack?: string;
}

export interface ResourceList {
  readonly groups: readonly (Pick<Group, 'isOpening' | 'brings'> & { readonly name: string; readonly keys: string })[];
  readonly resources: readonly Resource[];
  /** The web fonts' parts, with the range of signs that each holds. */
  readonly fonts: typeof fontParts;
}

export const schema = 'proto/merged.proto';

const types: Readonly<Record<string, Resource['type']>> = {
  png: 'image',
  jpg: 'image',
  json: 'json',
  atlas: 'bin',
  swf: 'bin',
  part: 'bin',
  ogg: 'bin',
  mp3: 'sound',
  fnt: 'font',
  proto: 'text',
};

/** A resource key is the file's name with "_" for ".". Atlases alone may have a namesake in a language's folder. */
const key = (path: string) =>
  path.slice(path.lastIndexOf('/') + 1).replaceAll('.', '_') + (path.startsWith('res/atlas/zhs/') ? '_zhs' : '');

function resource(url: string): Resource {
  const type = types[url.slice(url.lastIndexOf('.') + 1)];
  if (!type) throw new Error(`The client can't load ${url}: its ending has no type`);
  const picture = pictures.get(url);
  return { name: key(url), type, url, ...(picture && { size: [picture.width, picture.height] as const }) };
}

const foldersOf = ({ name, folders = [name] }: Group) => folders;
const claimed = new Set(groups.flatMap(foldersOf));
/** The deepest folder of a path that belongs to a group. */
const home = (path: string) =>
  path
    .split('/')
    .slice(0, -1)
    .findLast((folder) => claimed.has(folder));

/** Of these a page shows one at a time and would wait for all, or they are for other channels and currencies. */
export const isOneOfMany = (url: string): boolean =>
  /\/assets\/people\/|\/user_body\/|\/level\/\w+_\d|\/search_house_|\/bg_welfare_V|_tovek|\/dollars\//.test(url);
const joinsGroup = ({ url }: Resource) => url.includes('/assets/') && !isOneOfMany(url);

/** Events of one kind share a folder, but each has grounds of its own. */
const isOfAnotherEvent = (group: string, { name, size = [0, 0] }: Resource): boolean => {
  const [event, picture] = [/Activities_(\d)$/.exec(group)?.[1], /_(\d)_(png|jpg)$/.exec(name)?.[1]];
  return !!event && !!picture && event !== picture && size[0] * size[1] >= 250_000;
};

const all = [schema, ...files.keys(), ...pictures.keys(), ...atlases.keys(), ...fontFiles.keys(), ...sounds.keys()].map(resource);
const byKey = new Map(all.map((one) => [one.name, one]));

const inFolders = all.filter(joinsGroup).map((one) => {
  const { url } = one;
  const folder = home(url);
  const isShared = groups.some((group) => group.name === 'shared' && folder && foldersOf(group).includes(folder));
  return { one, folder, taker: isShared ? groups.find(({ takes }) => takes?.test(url)) : undefined };
});

function keysOf(group: Group): string[] {
  const own = inFolders.filter(({ one, folder, taker }) =>
    taker ? taker === group : folder && foldersOf(group).includes(folder) && !isOfAnotherEvent(group.name, one),
  );
  return [...new Set([...(group.keys ?? []), ...own.map(({ one }) => one.name)])];
}

/** The files that load with a key: an atlas brings its pictures. */
function filesOf(name: string): string[] {
  const url = byKey.get(name)?.url;
  const atlas = (url && atlases.get(url)) as { pictures?: string[]; skin?: string } | undefined;
  return url ? [url, ...(atlas ? (atlas.pictures ?? [atlas.skin!]) : [])] : [];
}

/** An animated picture needs its frames. */
const framesOf = new Map(
  [...atlases].flatMap(([path, atlas]) => {
    const { skin } = atlas as { skin?: string };
    return skin ? [[key(skin), key(path)] as const] : [];
  }),
);

/** What the pages of a group open with, and in "...Later" what they don't, as `npm run sights` has found it. */
const sights = new Map<string, string[]>();
for (const line of readFileSync(new URL('sights.txt', import.meta.url), 'utf8').match(/^\w.+/gm)!) {
  const [group = '', picture = ''] = line.split(' ');
  const frames = framesOf.get(picture);
  sights.set(group, [...(sights.get(group) ?? []), picture, ...(frames ? [frames] : [])]);
}
/** How many pages open with it, those apart that only a new player comes by. */
const pagesWith = (picture: string): number =>
  groups.filter(({ name, isOpening }) => !isOpening && sights.get(name)?.includes(picture)).length;
/** What so many pages open with comes ahead of them all: else each would wait for others' packs. */
const manyPages = 3;
sights.set(
  'shared',
  [...new Set([...sights.values()].flat())].filter((picture) => pagesWith(picture) >= manyPages),
);

const laterName = ({ name }: Group): string => `${name}Later`;

/** What a group's page waits for, and what it doesn't. It waits for a picture that nobody has looked for yet. */
function partsOf(group: Group): { readonly first: readonly string[]; readonly rest: readonly string[] } {
  const keys = keysOf(group);
  const [sight, rest] = [sights.get(group.name), new Set(sights.get(laterName(group)))];
  const comesElsewhere = (key: string): boolean => !group.keys?.includes(key) && pagesWith(key) > 0;
  const own = sight || group.takes ? keys.filter((key) => !rest.has(key) && !comesElsewhere(key)) : keys;
  return { first: [...new Set([...(sight ?? []), ...own])], rest: keys.filter((key) => rest.has(key)) };
}

/** The groups in the order in which the game needs them, each with its keys. What a page doesn't wait for comes right after it. */
const rows: readonly (Group & { readonly keys: readonly string[] })[] = groups.flatMap((group) => {
  const { first, rest } = partsOf(group);
  const { brings: _, ...again } = group;
  return [{ ...group, keys: first }, ...(rest.length ? [{ ...again, name: laterName(group), keys: rest }] : [])];
});

export const groupFiles: ReadonlyMap<string, readonly string[]> = new Map(
  rows.map(({ name, keys }) => [name, [...new Set(keys.flatMap(filesOf))]]),
);

/** Asking for a small file takes longer than sending it. A large one is better kept apart: it changes and arrives by itself. */
function isSmall(path: string): boolean {
  const { width = 0, height = 0 } = pictures.get(path) ?? {};
  return width * height < 130_000 && !sounds.has(path);
}

/** So many files make a pack: a larger one would keep the line from what the player comes to want. */
const packSize = 24;

/**
 * A group's small files travel together, by their pack's path. What several groups have lies in a pack of the first, or by itself if it is
 * alone there.
 */
export const packs = new Map<string, readonly string[]>();
const packOf = new Map<string, string | undefined>();
for (const [name, paths] of groupFiles) {
  const members = paths.filter((path) => isSmall(path) && !packOf.has(path));
  for (let at = 0; at < members.length; at += packSize) {
    const together = members.slice(at, at + packSize);
    const pack = together.length > 1 ? `zhs/packs/${name}-${1 + at / packSize}.pack` : undefined;
    if (pack) packs.set(pack, together);
    for (const path of together) packOf.set(path, pack);
  }
}

export const resourceList = (): ResourceList => ({
  groups: rows.map(({ name, keys, isOpening, brings }) => ({
    name,
    keys: keys.join(','),
    ...(isOpening && { isOpening }),
    ...(brings && { brings }),
  })),
  resources: all.map((one) => ({ ...one, ...(packOf.get(one.url) && { pack: packOf.get(one.url)! }) })),
  fonts: fontParts,
});
