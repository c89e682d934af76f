import { type Image, installPictures, loadImage, picture } from '../kit/index.ts';
import { loadFont } from './fonts.ts';
import { patiently } from './patience.ts';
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

function fetchFile<Content>(path: string, read: (response: Response) => Promise<Content>): Promise<Content> {
  return patiently(async (signal) => {
    const response = await fetch(contentUrl(path), { signal });
    if (!response.ok) throw new Error(`${path} answered ${response.status}`);
    return read(response);
  });
}

const fetchJSON = <Content>(path: string): Promise<Content> => fetchFile(path, (response) => response.json() as Promise<Content>);

/** Of a picture that the list doesn't know nothing is expected. */
async function fetchPicture(path: string): Promise<void> {
  const image = await patiently((signal) => loadImage(path, signal));
  if (!image && picture(path)) throw new Error(`${path} did not load`);
}

/** Reads the version map, if this run has one, and the resource list. */
export async function initResources(stamp: string): Promise<void> {
  const suffix = isVersioned ? `.${stamp}` : '';
  const [read, map] = await Promise.all([
    fetchJSON<ResourceList>(`res.zhs${suffix}.json`),
    isVersioned ? fetchJSON<typeof versions>(`manifest${suffix}.json`) : {},
  ]);
  versions = map;
  resources = new Map(read.resources.map((resource) => [resource.name, resource]));
  groups = new Map(read.groups.map(({ name, keys }) => [name, keys.split(',')]));
  const sizes = read.resources.flatMap(({ url, size }) => (size ? [[url, size] as const] : []));
  installPictures(Object.fromEntries(sizes), (skin) => resources.get(skin)?.url ?? skin, contentUrl);
}

const kinds: { readonly [Type in Resource['type']]?: (resource: Resource) => Promise<unknown> } = {
  json: ({ url }) => fetchJSON(url),
  text: ({ url }) => fetchFile(url, (response) => response.text()),
  image: ({ url }) => fetchPicture(url),
  font: async ({ url }) => {
    const { family } = await fetchJSON<{ readonly family: string }>(url);
    await patiently((signal) => loadFont(family, contentUrl('def/fonts/faces.css'), signal));
  },
  bin: async ({ url }) => {
    if (url.endsWith('.part')) return fetchJSON(url);
    return url.endsWith('.atlas') || url.endsWith('.swf') ? loadAtlas(url) : undefined;
  },
};

/** An atlas file lists pictures that load as one, or describes the frames of an animation. */
async function loadAtlas(path: string): Promise<unknown> {
  const atlas = await fetchJSON<{ readonly skin?: string; readonly pictures?: readonly string[] }>(path);
  await Promise.all((atlas.pictures ?? [atlas.skin!]).map(fetchPicture));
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

/** Shows a picture at one given side, keeping its proportions; without a key, those that the image has. */
export function setImgSkin(image: Image, size: Box, key?: string): void {
  if (key !== undefined) image.skin = getResUrl(key);
  const natural = key === undefined ? image : picture(image.skin);
  if (natural) setImgSize(image, size, natural);
}

function setImgSize(image: Image, size: Box, { width, height }: Required<Box>): void {
  if (width <= 0 || height <= 0) console.error(' setImgSize width || height error ');
  else if (size.height) image.set({ height: size.height, width: (width * size.height) / height });
  else if (size.width) image.set({ width: size.width, height: (height * size.width) / width });
}

/** Shows a picture as large as it must be to cover a box whole; one side may stand out of it. */
export function scaleImgSkinToFit(image: Image, { width, height }: Box, key: string): void {
  if ([width, height].some((side) => side !== undefined && side <= 0)) {
    return console.warn('scaleImgSkinToFit size width || height <= 0');
  }
  image.skin = getResUrl(key);
  const natural = picture(image.skin);
  if (!natural) return;
  if (!natural.width || !natural.height) return console.error(' Resutil scaleImg width || height error ');
  // A width alone never makes a picture smaller.
  if (!height) return setImgSize(image, { width: Math.max(width ?? 0, natural.width) }, natural);
  setImgSize(image, width && natural.height / height > natural.width / width ? { width } : { height }, natural);
}
