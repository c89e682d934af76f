import {
  bringImage,
  dataUrl,
  fetchFile,
  type FetchedFile,
  fetchInTurn,
  type Image,
  installPictures,
  picture,
  readLettering,
  want,
} from '../kit/index.ts';
import { type FontPart, installFonts, loadFamily, loadSignsAhead } from './fonts.ts';
import { contentBase, isVersioned, currentLanguage, languageType } from './settings.ts';

interface Resource {
  readonly name: string;
  readonly type: 'image' | 'json' | 'bin' | 'sound' | 'font' | 'text';
  readonly url: string;
  /** Natural width and height of a picture. */
  readonly size?: readonly [number, number];
  /** The path of a pack that also contains the file. */
  readonly pack?: string;
}
interface Group {
  readonly name: string;
  readonly keys: string;
  /** Only new players need it. */
  readonly isOpening?: true;
  /** What else is loaded after this group. */
  readonly brings?: 'code' | 'music' | 'leisure';
}
interface ResourceList {
  readonly groups: readonly Group[];
  readonly resources: readonly Resource[];
  readonly fonts: readonly FontPart[];
}

const resources = new Map<string, Resource>();
let groups: ReadonlyMap<string, Group> = new Map();
let versions: Readonly<Record<string, string>> = {};
/** The address of the version map; empty if paths have no versions. */
let versionMap = '';
const loaded = new Map<string, unknown>();
const coming = new Map<string, Promise<unknown>>();
/** The packs that are loading or loaded, and the files from them, by path. */
const packs = new Map<string, Promise<void>>();
const unpacked = new Map<string, FetchedFile & { url?: string }>();
const packOf = new Map<string, string>();

/** Replaces the folder of the default language in a path by that of the current one. */
export const replaceStr = (path: string): string => path.replace(`${languageType.def}/`, `${currentLanguage}/`);

const base = new URL(contentBase, document.baseURI).href;
/** The address of a content file. */
export function contentUrl(path: string): string {
  const own = replaceStr(path);
  const version = versions[own];
  return base + (version ? `${version}/` : '') + own;
}

/** A pack begins with a line of JSON that gives path, type and length of each file; their bytes follow. */
async function unpack(pack: string): Promise<void> {
  try {
    const { bytes } = await fetchFile(contentUrl(pack));
    let at = bytes.indexOf(10) + 1;
    const index = JSON.parse(new TextDecoder().decode(bytes.subarray(0, at))) as [path: string, type: string, length: number][];
    for (const [path, type, length] of index) unpacked.set(path, { type, bytes: bytes.subarray(at, (at += length)) });
  } catch (cause) {
    console.warn(`${pack} did not load; its files come one by one.`, cause);
  }
}

/** The address of a picture. If its pack has been loaded it is a data URL. */
function pictureUrl(path: string): string {
  const file = unpacked.get(path);
  return file ? (file.url ??= dataUrl(file)) : contentUrl(path);
}

/** Decodes pictures from packs, and reads text styles, before a page needs them, because both take time. */
async function makeReady(): Promise<void> {
  for (const { name, type } of resources.values()) if (type === 'font') readLettering(name.replace('_fnt', ''));
  for (const [path, { type, url }] of unpacked) if (!url && type.startsWith('image/')) await bringImage(path);
}

/** The pack of a file, if it is already loading. A single file doesn't start to load its pack. */
const packFor = (path: string): Promise<void> | undefined => packs.get(packOf.get(path) ?? '');

async function fetchText(path: string): Promise<string> {
  await packFor(path);
  const { bytes } = unpacked.get(path) ?? (await fetchFile(contentUrl(path)));
  return new TextDecoder().decode(bytes);
}

const fetchJSON = async <Content>(path: string): Promise<Content> => JSON.parse(await fetchText(path)) as Content;

/** Loads a picture. An unknown one is ignored. */
async function fetchPicture(path: string): Promise<void> {
  await packFor(path);
  if (unpacked.has(path)) return;
  if (!(await bringImage(path)) && picture(path)) throw new Error(`${path} did not load`);
}

/** Reads the version map, if this run has one, and the resource list. */
export async function initResources(stamp: string): Promise<void> {
  const suffix = isVersioned ? `.${stamp}` : '';
  versionMap = isVersioned ? `manifest${suffix}.json` : '';
  const [read, map] = await Promise.all([
    fetchJSON<ResourceList>(`res.zhs${suffix}.json`),
    versionMap ? fetchJSON<typeof versions>(versionMap) : {},
  ]);
  versions = map;
  groups = new Map(read.groups.map((group) => [group.name, group]));
  // There are thousands of them, and every start waits for this loop.
  const sizes = new Map<string, NonNullable<Resource['size']>>();
  for (const resource of read.resources) {
    const { name, url, size, pack } = resource;
    resources.set(name, resource);
    if (size) sizes.set(url, size);
    if (pack) packOf.set(url, pack);
  }
  installPictures(sizes, (skin) => resources.get(skin)?.url ?? skin, pictureUrl);
  installFonts(read.fonts, contentUrl);
}

/** Whether the host has other versions of the content's files by now. */
export async function hasOtherContent(): Promise<boolean> {
  if (!versionMap) return false;
  const answer = await fetch(contentUrl(versionMap), { cache: 'no-cache' });
  if (!answer.ok) return false;
  const current = (await answer.json()) as typeof versions;
  return Object.entries(versions).some(([path, version]) => current[path] !== version);
}

const kinds: { readonly [Type in Resource['type']]?: (resource: Resource) => Promise<unknown> } = {
  json: ({ url }) => fetchJSON(url),
  text: ({ url }) => fetchText(url),
  image: ({ url }) => fetchPicture(url),
  font: async ({ url }) => {
    const { family } = await fetchJSON<{ readonly family: string }>(url);
    await loadFamily(family);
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

/** Loads a resource once. An unknown key is ignored; a file that doesn't come is an error. */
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
  const keys = keysOf(name);
  for (const key of keys) fetchPackOf(key);
  await loadReses(keys, progress);
}

function keysOf(name: string): readonly string[] {
  const group = groups.get(name);
  if (!group) throw new Error(`There is no resource group "${name}"`);
  return group.keys.split(',');
}
function fetchPackOf(key: string): void {
  const pack = resources.get(key)?.pack;
  if (pack && !packs.has(pack)) packs.set(pack, unpack(pack));
}

/**
 * Loads a group that will be needed later. Each pack or file waits while urgent files are loading. With `next` the group is put first in
 * the queue.
 */
export async function loadGroupAhead(name: string, next = false): Promise<void> {
  const files = new Map<string, string[]>();
  for (const key of keysOf(name)) {
    const file = resources.get(key)?.pack ?? key;
    files.set(file, [...(files.get(file) ?? []), key]);
  }
  const load = async (keys: readonly string[]): Promise<void> => {
    fetchPackOf(keys[0]!);
    await Promise.all(keys.map(loadRes));
  };
  await Promise.all(Array.from(files.values(), (keys) => fetchInTurn(() => load(keys), next)));
}

/** Functions that load other things between the groups. */
type Others = { readonly [Other in NonNullable<Group['brings']>]: () => void };
/** The pause between groups that aren't needed soon. */
const leisureMs = 1000;

/** Loads the groups of all pages in their order, but only while the player isn't waiting for anything. */
export async function fetchAhead(isNewcomer: boolean, others: Others): Promise<void> {
  const isThrifty = (navigator as { connection?: { saveData?: boolean } }).connection?.saveData;
  let isAtLeisure = false;
  for (const { name, isOpening, brings } of groups.values()) {
    if (isOpening && !isNewcomer) continue;
    const isThere = keysOf(name).every((key) => loaded.has(key));
    // Failures are ignored here, because the page loads the group again when it opens.
    const coming = loadGroupAhead(name).catch(() => {});
    if (brings === 'code') others.code();
    else if (brings) void coming.then(others[brings]);
    // Not while a new player is reading his story, because a slow phone needs all its time for that.
    if (!isThere && !isOpening && !isAtLeisure) void coming.then(makeReady);
    isAtLeisure ||= brings === 'leisure';
    if (!isAtLeisure) continue;
    await coming;
    if (isThrifty) return;
    await new Promise((goOn) => setTimeout(goOn, leisureMs));
  }
  await loadSignsAhead(JSON.stringify([...loaded.values()]));
}

export async function loadReses(keys: readonly string[], progress?: (share: number) => void): Promise<void> {
  let done = 0;
  const load = async (key: string): Promise<void> => {
    await loadRes(key);
    progress?.(++done / keys.length);
  };
  await want(Promise.all(keys.map(load)));
}

/** The content of a loaded table or text; undefined before its group has come. */
export const getRes = (key: string): unknown => loaded.get(key);

/** The path of a key, or "": an unknown picture shows nothing. */
export const getResUrl = (key: string): string => resources.get(key)?.url ?? '';

type Box = { readonly width?: number; readonly height?: number };

/** Shows a picture with a given width or height and keeps its proportions. Without a key the image keeps its picture. */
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
  // If only a width is given, the picture may get larger but never smaller.
  if (!height) return setImgSize(image, { width: Math.max(width ?? 0, natural.width) }, natural);
  setImgSize(image, width && natural.height / height > natural.width / width ? { width } : { height }, natural);
}
