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

/** A resource key is the file's name with "_" for ".". Atlases in a language's folder get an ending, to differ from the others. */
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

/** Pictures that join no group: a page shows only one of several and would wait for all, or other channels and currencies use them. */
export const isOneOfMany = (url: string): boolean =>
  /\/assets\/people\/|\/user_body\/|\/level\/\w+_\d|\/search_house_|\/bg_welfare_V|_tovek|\/dollars\//.test(url);
const joinsGroup = ({ url }: Resource) => url.includes('/assets/') && !isOneOfMany(url);

/** Whether a background belongs to another event than the group. Events of one kind share a folder, but not their backgrounds. */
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

/** The key of the atlas with the frames, for each animated picture. */
const framesOf = new Map(
  [...atlases].flatMap(([path, atlas]) => {
    const { skin } = atlas as { skin?: string };
    return skin ? [[key(skin), key(path)] as const] : [];
  }),
);

/** The pictures with which the pages of each group open, as `npm run sights` has found them. Groups with "Later" hold the others. */
const sights = new Map<string, string[]>();
for (const line of readFileSync(new URL('sights.txt', import.meta.url), 'utf8').match(/^\w.+/gm)!) {
  const [group = '', picture = ''] = line.split(' ');
  const frames = framesOf.get(picture);
  sights.set(group, [...(sights.get(group) ?? []), picture, ...(frames ? [frames] : [])]);
}
/** How many groups open with a picture, without the scenes that only a new player sees. */
const pagesWith = (picture: string): number =>
  groups.filter(({ name, isOpening }) => !isOpening && sights.get(name)?.includes(picture)).length;
/** Pictures with which so many groups open join "shared", which loads first. Else pages would wait for the packs of other groups. */
const manyPages = 3;
sights.set(
  'shared',
  [...new Set([...sights.values()].flat())].filter((picture) => pagesWith(picture) >= manyPages),
);

const laterName = ({ name }: Group): string => `${name}Later`;

/** Splits a group into files for which its page waits, and the rest. Pictures that `sights.txt` doesn't know belong to the first. */
function partsOf(group: Group): { readonly first: readonly string[]; readonly rest: readonly string[] } {
  const keys = keysOf(group);
  const [sight, rest] = [sights.get(group.name), new Set(sights.get(laterName(group)))];
  const comesElsewhere = (key: string): boolean => !group.keys?.includes(key) && pagesWith(key) > 0;
  const own = sight || group.takes ? keys.filter((key) => !rest.has(key) && !comesElsewhere(key)) : keys;
  return { first: [...new Set([...(sight ?? []), ...own])], rest: keys.filter((key) => rest.has(key)) };
}

/** The groups with their keys, in the order in which the game needs them. After each come the files for which its page doesn't wait. */
const rows: readonly (Group & { readonly keys: readonly string[] })[] = groups.flatMap((group) => {
  const { first, rest } = partsOf(group);
  const { brings: _, ...again } = group;
  return [{ ...group, keys: first }, ...(rest.length ? [{ ...again, name: laterName(group), keys: rest }] : [])];
});

export const groupFiles: ReadonlyMap<string, readonly string[]> = new Map(
  rows.map(({ name, keys }) => [name, [...new Set(keys.flatMap(filesOf))]]),
);

/** Whether a file goes into a pack. For small files a request takes longer than the transfer. Large ones are better loaded one by one. */
function isSmall(path: string): boolean {
  const { width = 0, height = 0 } = pictures.get(path) ?? {};
  return width * height < 130_000 && !sounds.has(path);
}

/** The greatest number of files in a pack. A larger pack would block the connection too long for files that the player needs sooner. */
const packSize = 24;

/** The small files that load together, by the path of their pack. A file that several groups need is in a pack of the first one. */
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
