/** Natural size of every picture, by path: written by the asset build, installed at start. */
export type PictureSizes = Readonly<Record<string, readonly [width: number, height: number]>>;

let sizes: PictureSizes = {};
let find = (skin: string): string => skin;

/** `lookUp` turns a resource key into a path; a path comes back unchanged. */
export function installPictures(table: PictureSizes, lookUp = find): void {
  sizes = table;
  find = lookUp;
}

export interface Picture {
  readonly url: string;
  readonly width: number;
  readonly height: number;
}

/** Absolute, since a relative address in a CSS variable would count from the style sheet. */
const base = new URL(import.meta.env.BASE_URL, document.baseURI).href;

/** The picture of a path or resource key; none for an unknown one, which is reported once. */
export function picture(skin: string): Picture | undefined {
  if (!skin) return undefined;
  const path = find(skin);
  const size = sizes[path];
  if (size) return { url: base + path, width: size[0], height: size[1] };
  if (!reported.has(skin)) console.warn(`No picture ${skin}`);
  reported.add(skin);
  return undefined;
}

const reported = new Set<string>();

/** Loads pictures ahead, so that they show with the first frame; `progress` hears the loaded share. */
export async function loadPictures(skins: readonly string[], progress?: (share: number) => void): Promise<void> {
  let done = 0;
  await Promise.all(
    skins.map(async (skin) => {
      const found = picture(skin);
      if (found && !kept.has(found.url)) {
        const image = new Image();
        image.src = found.url;
        kept.set(found.url, image);
        await image.decode().catch(() => console.warn(`Can't load ${skin}`));
      }
      progress?.(++done / skins.length);
    }),
  );
}

/** Browsers may drop a picture that nothing holds. */
const kept = new Map<string, HTMLImageElement>();

/** The CSS of a picture whose edges keep their size; `grid` is "top,right,bottom,left". */
export function nineGrid(url: string, grid: string): string {
  const edges = grid.split(',').slice(0, 4).map(Number);
  return `url("${url}") ${edges.join(' ')} fill / ${edges.map((edge) => `${edge}px`).join(' ')}`;
}
