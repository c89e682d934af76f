import { pictures } from './art/catalogue.ts';
import { atlases } from './atlases.ts';
import { files } from './files.ts';
import { fontFiles } from './fonts/fonts.ts';
import { groups, type Group } from './groups.ts';
import { sounds } from './sound/sounds.ts';

/** A file of the resource list, known to the client by its key. */
export interface Resource {
  readonly name: string;
  readonly type: 'image' | 'json' | 'bin' | 'sound' | 'font' | 'text';
  readonly url: string;
  /** Natural size of a picture, so that layouts need not load it to know it. */
  readonly size?: readonly [width: number, height: number];
}

export interface ResourceList {
  readonly groups: readonly { readonly name: string; readonly keys: string }[];
  readonly resources: readonly Resource[];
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

/** Large pictures of a numbered series would hold up the page that shows one of them: they load when they are shown. */
const joinsGroup = ({ name, url, size = [0, 0] }: Resource) =>
  url.includes('/assets/') && (!/\d_(png|jpg)$/.test(name) || size[0] * size[1] < 250_000);

export function resourceList(): ResourceList {
  const resources = [schema, ...files.keys(), ...pictures.keys(), ...atlases.keys(), ...fontFiles.keys(), ...sounds.keys()].map(
    resource,
  );
  const inFolders = resources.filter(joinsGroup).map(({ name, url }) => ({ name, folder: home(url) }));
  const keysOf = (group: Group) => {
    const own = foldersOf(group);
    return new Set([
      ...(group.keys ?? []),
      ...inFolders.flatMap(({ name, folder }) => (folder && own.includes(folder) ? name : [])),
    ]);
  };
  return { groups: groups.map((group) => ({ name: group.name, keys: [...keysOf(group)].join(',') })), resources };
}
