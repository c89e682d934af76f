import { type Image, installPictures, loadPictures, picture } from '../kit/index.ts';
import { loadFont } from './fonts.ts';
import { contentBase, isVersioned, currentLanguage, languageType } from './settings.ts';

interface Resource {
  readonly name: string;
  readonly type: 'image' | 'json' | 'bin' | 'sound' | 'font' | 'text';
  readonly url: string;
  /** Natural width and height of a picture. */
  readonly size?: readonly [number, number];
}
interface ResourceList {
  readonly groups: readonly { readonly name: string; readonly keys: string }[];
  readonly resources: readonly Resource[];
}

let resources: ReadonlyMap<string, Resource> = new Map();
let groups: ReadonlyMap<string, readonly string[]> = new Map();
let versions: Readonly<Record<string, string>> = {};
const loaded = new Map<string, unknown>();
const coming = new Map<string, Promise<unknown>>();

/** Another language reads the same paths from its own folder. */
export const replaceStr = (path: string): string => path.replace(`${languageType.def}/`, `${currentLanguage}/`);

/** Where a path of the content network is fetched. */
export function contentUrl(path: string): string {
  const own = replaceStr(path);
  const version = versions[own];
  return new URL(contentBase + (version ? `${version}/` : '') + own, document.baseURI).href;
}

async function fetchFile(path: string): Promise<Response> {
  const response = await fetch(contentUrl(path));
  if (!response.ok) throw new Error(`${path} answered ${response.status}`);
  return response;
}

/** Reads the version map, if this run has one, and the resource list. */
export async function initResources(stamp: string): Promise<void> {
  const suffix = isVersioned ? `.${stamp}` : '';
  const list = fetchFile(`res.zhs${suffix}.json`).then((response) => response.json() as Promise<ResourceList>);
  if (isVersioned) versions = (await (await fetchFile(`manifest${suffix}.json`)).json()) as Record<string, string>;
  const read = await list;
  resources = new Map(read.resources.map((resource) => [resource.name, resource]));
  groups = new Map(read.groups.map(({ name, keys }) => [name, keys.split(',')]));
  const sizes = read.resources.flatMap(({ url, size }) => (size ? [[url, size] as const] : []));
  installPictures(Object.fromEntries(sizes), (skin) => resources.get(skin)?.url ?? skin, contentUrl);
}

const kinds: { readonly [Type in Resource['type']]?: (resource: Resource) => Promise<unknown> } = {
  json: async ({ url }) => (await fetchFile(url)).json(),
  text: async ({ url }) => (await fetchFile(url)).text(),
  image: ({ url }) => loadPictures([url]),
  font: async ({ url }) =>
    loadFont(((await (await fetchFile(url)).json()) as { family: string }).family, contentUrl('def/fonts/faces.css')),
  bin: async ({ url }) => {
    if (url.endsWith('.part')) return (await fetchFile(url)).json();
    return url.endsWith('.atlas') || url.endsWith('.swf') ? loadAtlas(url) : undefined;
  },
};

/** An atlas file lists pictures that load as one, or describes the frames of an animation. */
async function loadAtlas(path: string): Promise<unknown> {
  const atlas = (await (await fetchFile(path)).json()) as { readonly skin?: string; readonly pictures?: readonly string[] };
  await loadPictures(atlas.pictures ?? [atlas.skin!]);
  return atlas;
}

/** Loads a key once, however many ask for it; one that isn't registered loads nothing, a file that doesn't come is an error. */
export async function loadRes(key: string): Promise<void> {
  const resource = resources.get(key);
  const load = resource && kinds[resource.type];
  if (!load || loaded.has(key)) return;
  const content = coming.get(key) ?? load(resource);
  coming.set(key, content);
  try {
    loaded.set(key, await content);
  } finally {
    coming.delete(key);
  }
}

/** Loads all keys of a group; `progress` hears the loaded share. */
export async function loadGroup(name: string, progress?: (share: number) => void): Promise<void> {
  const keys = groups.get(name);
  if (!keys) throw new Error(`There is no resource group "${name}"`);
  await loadReses(keys, progress);
}

export async function loadReses(keys: readonly string[], progress?: (share: number) => void): Promise<void> {
  let done = 0;
  await Promise.all(
    keys.map(async (key) => {
      await loadRes(key);
      progress?.(++done / keys.length);
    }),
  );
}

/** The content of a loaded table or text; undefined before its group has come. */
export const getRes = (key: string): unknown => loaded.get(key);

/** The path of a key, or "": an unknown picture shows nothing. */
export const getResUrl = (key: string): string => resources.get(key)?.url ?? '';

type Box = { readonly width?: number; readonly height?: number };

/** Shows a picture at one given side, keeping its proportions. */
export function setImgSkin(image: Image, size: Box, key?: string): void {
  if (key !== undefined) image.skin = getResUrl(key);
  const natural = key === undefined ? { width: image.width, height: image.height } : picture(image.skin);
  if (!natural?.width || !natural.height) return;
  if (size.height) image.set({ height: size.height, width: (natural.width * size.height) / natural.height });
  else if (size.width) image.set({ width: size.width, height: (natural.height * size.width) / natural.width });
}

/** Shows a picture as large as it must be to cover a box whole; one side may stand out of it. */
export function scaleImgSkinToFit(image: Image, box: Box, key: string): void {
  const natural = picture(getResUrl(key));
  if (!natural) return;
  const { width = 0, height = 0 } = box;
  // A side that isn't given never decides, but a picture that is smaller keeps its size.
  const byWidth = height ? width > 0 && natural.height / height > natural.width / width : natural.width >= width;
  setImgSkin(image, byWidth ? { width } : { height }, key);
}
