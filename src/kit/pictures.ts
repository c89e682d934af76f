import { type FetchedFile, fetchFile, persistently, untilSilence } from './patience.ts';
import { fetchInTurn, want } from './turns.ts';

/** Natural size of every picture, by path. */
export type PictureSizes = ReadonlyMap<string, readonly [width: number, height: number]>;

export interface Picture {
  readonly url: string;
  readonly width: number;
  readonly height: number;
}

let sizes: PictureSizes = new Map();
let find = (skin: string): string => skin;
let locate = (path: string): string => path;

/**
 * Makes the pictures known. `lookUp` turns a resource key such as "btn_close_png" into a path (a path comes back unchanged), and
 * `address` tells where a path is served: in full, since a relative address in a CSS variable would count from the style sheet.
 */
export function installPictures(table: PictureSizes, lookUp = byFileName(table), address = locate): void {
  sizes = table;
  find = lookUp;
  locate = address;
  reported.clear();
}

function byFileName(table: PictureSizes): (skin: string) => string {
  const paths = new Map(Array.from(table.keys(), (path) => [path.slice(path.lastIndexOf('/') + 1).replaceAll('.', '_'), path]));
  return (skin) => paths.get(skin) ?? skin;
}

/** The picture of a path or resource key; none for an unknown one, which is reported once. */
export function picture(skin: string): Picture | undefined {
  if (!skin) return undefined;
  const path = find(skin);
  const size = sizes.get(path);
  if (size) return { url: addressOf(locate(path)), width: size[0], height: size[1] };
  if (!reported.has(skin)) console.warn(`No picture ${skin}`);
  reported.add(skin);
  return undefined;
}

const reported = new Set<string>();

/** The picture named like another one with a word added, "pb_blue_bar.png" for "pb_blue.png"; empty where there is none. */
export function partner(skin: string, word: string): string {
  const path = find(skin).replace(/(\.\w+)$/, `_${word}$1`);
  return sizes.has(path) ? path : '';
}

/** Holds every loaded picture, because browsers may drop pictures that nothing refers to. */
const kept = new Map<string, Promise<HTMLImageElement>>();

/** Loads a picture once and keeps it; nothing comes for an unknown or broken one. */
export const loadImage = (skin: string): Promise<HTMLImageElement | undefined> => want(bringImage(skin));

/** The same, for a picture that nobody is waiting for, or only together with many others. */
export async function bringImage(skin: string): Promise<HTMLImageElement | undefined> {
  const url = picture(skin)?.url;
  if (!url) return undefined;
  const image = kept.get(url) ?? fetchImage(url);
  kept.set(url, image);
  try {
    return await image;
  } catch {
    kept.delete(url);
    console.warn(`The picture ${skin} did not load; it is tried again when it is next asked for`);
    return undefined;
  }
}

/** The addresses of pictures that have been loaded. */
const come = new Set<string>();
/** Whether a picture shows with the next frame. */
export const isAtHand = ({ url }: Picture): boolean => come.has(url) || url.startsWith('data:');

let tellOfMissing = (): void => {};
/** Calls `hear` whenever a node shows whose picture hasn't come yet. */
export const hearOfMissingPictures = (hear: () => void): void => void (tellOfMissing = hear);

/**
 * Browsers ask only once for the picture of a style. When that has failed, this goes on asking, and calls `redraw` as soon as the picture
 * has come.
 */
export async function watchPicture({ url }: Picture, redraw: () => void): Promise<void> {
  let isLate = false;
  await persistently(url, () =>
    want(kept.get(url) ?? fetchImage(url)).catch((cause: unknown) => {
      isLate = true;
      tellOfMissing();
      throw cause;
    }),
  );
  if (isLate || addressOf(url) !== url) redraw();
}

/** Loads and decodes a picture that will be needed soon. */
export async function decodeImage(skin: string): Promise<void> {
  const found = picture(skin);
  const image = await (found && isAtHand(found) ? bringImage(skin) : fetchInTurn(() => bringImage(skin)));
  // If many are decoded at once the browser may refuse some. That does no harm.
  await image?.decode().catch(() => {});
}

/** The pictures that are being loaded. */
const coming = new Map<string, Promise<HTMLImageElement>>();
/** Data URLs that replace addresses from which the browser couldn't load a picture. */
const whole = new Map<string, string>();
const addressOf = (url: string): string => whole.get(url) ?? url;

function fetchImage(url: string): Promise<HTMLImageElement> {
  const image = coming.get(url) ?? fetchWhole(url).finally(() => coming.delete(url));
  coming.set(url, image);
  return image;
}

async function fetchWhole(url: string): Promise<HTMLImageElement> {
  try {
    return await untilSilence((signal) => load(url, signal));
  } catch {
    // If a picture never ends, browsers wait for it for ever and don't ask again. So it is fetched as a file.
    const address = dataUrl(await fetchFile(url, 'reload'));
    const image = await load(address);
    whole.set(url, address);
    return image;
  }
}

/** Waits for the `load` event and not for `decode()`, which handles one picture after another, and none while the page is hidden. */
function load(url: string, signal?: AbortSignal): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = new Image();
    image.addEventListener('load', () => {
      come.add(url);
      resolve(image);
    });
    image.addEventListener('error', reject);
    signal?.addEventListener('abort', () => image.removeAttribute('src'));
    image.src = url;
  });
}

/** A data URL, which contains the file. */
export function dataUrl({ type, bytes }: FetchedFile): string {
  let text = '';
  for (let at = 0; at < bytes.length; at += 8192) text += Reflect.apply(String.fromCharCode, null, bytes.subarray(at, at + 8192));
  return `data:${type};base64,${btoa(text)}`;
}

/** Loads pictures ahead, so that they show with the first frame. */
export async function loadPictures(skins: readonly string[]): Promise<void> {
  await Promise.all(skins.map((skin) => loadImage(skin)));
}

/** Fetches the pictures of the next scenes one after the other, before all other files that are fetched ahead. */
export function expectPictures(skins: readonly string[]): void {
  for (const skin of skins) void fetchInTurn(() => bringImage(skin), true);
}

/** Reports, once, a nine-grid whose edges overlap: such a picture would look torn. */
export function checkGrid(skin: string, grid: string): void {
  const [top = 0, right = 0, bottom = 0, left = 0] = grid.split(',').map(Number);
  const [width, height] = sizes.get(find(skin)) ?? [Infinity, Infinity];
  const fault = `The nine-grid ${grid} leaves no middle in ${skin}, which is ${width} by ${height}`;
  if ((left + right < width && top + bottom < height) || reported.has(fault)) return;
  reported.add(fault);
  console.warn(fault);
}

/** The CSS of a picture whose edges keep their size; `grid` is "top,right,bottom,left". */
export function nineGrid(url: string, grid: string): string {
  const edges = grid.split(',').slice(0, 4).map(Number);
  return `url("${url}") ${edges.join(' ')} fill / ${edges.map((edge) => `${edge}px`).join(' ')}`;
}
