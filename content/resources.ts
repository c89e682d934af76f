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
  readonly groups: readonly { readonly name: string; readonly keys: string }[];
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
  const isShared = groups.some((group) => group.name === 'home' && folder && foldersOf(group).includes(folder));
  return { one, folder, taker: isShared ? groups.find(({ takes }) => takes?.test(url)) : undefined };
});

function keysOf(group: Group): string[] {
  const own = inFolders.filter(({ one, folder, taker }) =>
    taker ? taker === group : folder && foldersOf(group).includes(folder) && !isOfAnotherEvent(group.name, one),
  );
  return [...new Set([...(group.keys ?? []), ...own.map(({ one }) => one.name)])];
}

/** The keys of each group, in the order in which the game needs them. */
const groupKeys: ReadonlyMap<string, readonly string[]> = new Map(
  groups.flatMap((group) => {
    const { name, later } = group;
    const keys = keysOf(group);
    const waits = (key: string): boolean => !!later?.test(byKey.get(key)?.url ?? '');
    const first = [name, keys.filter((key) => !waits(key))] as const;
    return later ? [first, [`${name}Later`, keys.filter(waits)] as const] : [first];
  }),
);

/** The files that load with a key: an atlas brings its pictures. */
function filesOf(name: string): string[] {
  const url = byKey.get(name)?.url;
  const atlas = (url && atlases.get(url)) as { pictures?: string[]; skin?: string } | undefined;
  return url ? [url, ...(atlas ? (atlas.pictures ?? [atlas.skin!]) : [])] : [];
}

export const groupFiles: ReadonlyMap<string, readonly string[]> = new Map(
  Array.from(groupKeys, ([name, keys]) => [name, [...new Set(keys.flatMap(filesOf))]]),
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
  groups: Array.from(groupKeys, ([name, keys]) => ({ name, keys: keys.join(',') })),
  resources: all.map((one) => ({ ...one, ...(packOf.get(one.url) && { pack: packOf.get(one.url)! }) })),
  fonts: fontParts,
});
