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
  if (size) return { url: locate(path), width: size[0], height: size[1] };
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

/** Browsers may drop a picture that nothing holds. */
const kept = new Map<string, Promise<HTMLImageElement>>();

/** Loads a picture once and keeps it; nothing comes for an unknown or broken one, nor after `signal` has called it off. */
export const loadImage = (skin: string, signal?: AbortSignal): Promise<HTMLImageElement | undefined> =>
  // With a signal it belongs to a group, which is waited for as a whole or not at all.
  signal ? bring(skin, signal) : want(bring(skin));

async function bring(skin: string, signal?: AbortSignal): Promise<HTMLImageElement | undefined> {
  const url = picture(skin)?.url;
  if (!url) return undefined;
  const image = kept.get(url) ?? fetchImage(url, signal);
  kept.set(url, image);
  try {
    return await image;
  } catch {
    kept.delete(url);
    console.warn(`The picture ${skin} did not load; it is tried again when it is next asked for`);
    return undefined;
  }
}

/** So long after its first failure a file is asked for again, in milliseconds. */
export const firstRest = 2000;
/** Ends after a while, or as soon as the device is back in a network. Gives the time to wait after the next failure. */
export const rest = (ms: number): Promise<number> =>
  new Promise((goOn) => {
    setTimeout(goOn, ms, 2 * ms);
    addEventListener('online', () => goOn(firstRest), { once: true });
  });

/** Those that have come, by address. */
const come = new Set<string>();
/** Whether a picture shows with the next frame. */
export const isAtHand = ({ url }: Picture): boolean => come.has(url) || url.startsWith('data:');

let tellOfMissing = (): void => {};
/** `hear` is called each time that a picture which shows hasn't come. */
export const hearOfMissingPictures = (hear: () => void): void => void (tellOfMissing = hear);

/**
 * Browsers ask only once for the picture of a style. When one has failed, this goes on asking, ever more rarely, and calls `redraw` as
 * soon as it has come.
 */
export async function watchPicture({ url }: Picture, redraw: () => void): Promise<void> {
  const hasCome = (): Promise<boolean> =>
    want(kept.get(url) ?? fetchImage(url)).then(
      () => true,
      () => false,
    );
  let isLate = false;
  for (let restMs = firstRest; !(await hasCome()); restMs = await rest(restMs)) {
    isLate = true;
    tellOfMissing();
  }
  if (isLate) redraw();
}

/** Has a picture ready to be painted that nobody waits for yet. */
export async function decodeImage(skin: string): Promise<void> {
  const found = picture(skin);
  const image = await (found && isAtHand(found) ? bring(skin) : fetchInTurn(() => bring(skin)));
  // Of many at once a browser may leave some out.
  await image?.decode().catch(() => {});
}

/** Not `decode()`: it takes one picture after the other and none while the page is hidden. Painting decodes all at once. */
function fetchImage(url: string, signal?: AbortSignal): Promise<HTMLImageElement> {
  return new Promise((resolve, reject) => {
    const image = new Image();
    image.addEventListener('load', () => {
      come.add(url);
      resolve(image);
    });
    image.addEventListener('error', reject);
    signal?.addEventListener('abort', () => {
      image.removeAttribute('src');
      reject(signal.reason);
    });
    image.src = url;
  });
}

/** Loads pictures ahead, so that they show with the first frame. */
export async function loadPictures(skins: readonly string[]): Promise<void> {
  await Promise.all(skins.map((skin) => loadImage(skin)));
}

/** Fetches what the next scenes show, one after the other, before everything else that nobody waits for. */
export function expectPictures(skins: readonly string[]): void {
  for (const skin of skins) void fetchInTurn(() => bring(skin), true);
}

/** Edges that overlap in the picture tear it into pieces: that is reported once. */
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
