import { mkdir, rm } from 'node:fs/promises';
import { dirname } from 'node:path';
import sharp, { type OverlayOptions } from 'sharp';
import { pictures } from '../content/art/catalogue.ts';
import { letters, textWidth } from '../content/art/kit/lettering.ts';
import { render } from '../content/art/kit/render.ts';
import { box, pattern, picture } from '../content/art/kit/svg.ts';
import { paint, type Recipe } from '../content/art/kit/workshop.ts';
import { keep } from '../content/store.ts';

/**
 * Writes contact sheets of all pictures, or of those whose path contains a text: `npm run sheet item_icon`. out/sheets gets one or more
 * for each folder. Large pictures are scaled down; below each picture are its name and size.
 */

const [pageWidth, pageHeight, gap, textSize] = [1500, 1900, 16, 16];
/** The longest side that a picture has on the sheet. */
const longest = 300;

interface Spot {
  name: string;
  recipe: Recipe;
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Places the pictures in rows from left to right, on as many pages as they need. */
function arrange(entries: readonly (readonly [string, Recipe])[]): Spot[][] {
  const pages: Spot[][] = [[]];
  let [left, top, rowHeight] = [gap, gap, 0];
  for (const [path, recipe] of entries) {
    const name = `${path.slice(path.lastIndexOf('/') + 1)} ${recipe.width}x${recipe.height}`;
    const scale = Math.min(1, longest / recipe.width, longest / recipe.height);
    const [width, height] = [Math.ceil(recipe.width * scale), Math.ceil(recipe.height * scale)];
    const cellWidth = Math.max(width, Math.ceil(textWidth(name, textSize))) + gap;
    if (left + cellWidth > pageWidth) [left, top, rowHeight] = [gap, top + rowHeight, 0];
    if (top + height + textSize * 2 > pageHeight) {
      pages.push([]);
      [left, top, rowHeight] = [gap, gap, 0];
    }
    pages.at(-1)!.push({ name, recipe, left, top, width, height });
    left += cellWidth;
    rowHeight = Math.max(rowHeight, height + textSize * 2 + gap);
  }
  return pages;
}

async function draw(file: string, spots: readonly Spot[]): Promise<void> {
  const height = Math.max(...spots.map((spot) => spot.top + spot.height)) + textSize * 2 + gap;
  const squares = box(0, 0, 12, 12, 0, '#8c8f88') + box(12, 12, 12, 12, 0, '#8c8f88');
  const ground = picture(pageWidth, height, () =>
    [
      box(0, 0, pageWidth, height, 0, '#85887f'),
      box(0, 0, pageWidth, height, 0, pattern(24, 24, squares)),
      ...spots.map((spot) =>
        letters(spot.name, spot.left, spot.top + spot.height + textSize, textSize, { anchor: 'start', fill: '#1d1413' }),
      ),
    ].join(''),
  );
  const overlays = spots.map(async ({ name, recipe, left, top, width, height: high }): Promise<OverlayOptions[]> => {
    try {
      const whole = sharp(await keep(paint(recipe)));
      return [{ input: await whole.resize(width, high, { fit: 'fill' }).png().toBuffer(), left, top }];
    } catch (cause) {
      console.error(`${name} could not be made, its place stays empty:`, cause);
      return [];
    }
  });
  await mkdir(dirname(file), { recursive: true });
  await sharp(await render(ground, { format: 'png' }))
    .composite((await Promise.all(overlays)).flat())
    .png({ palette: true })
    .toFile(file);
  console.log(file);
}

const wanted = process.argv[2] ?? '';
const folders = new Map<string, (readonly [string, Recipe])[]>();
for (const entry of pictures) {
  if (!entry[0].includes(wanted)) continue;
  const folder = dirname(entry[0]);
  folders.set(folder, [...(folders.get(folder) ?? []), entry]);
}
if (!folders.size) throw new Error(`No picture's path holds "${wanted}"`);
if (!wanted) await rm('out/sheets', { recursive: true, force: true });
for (const [folder, entries] of folders) {
  const name = folder.replaceAll('/', '_');
  for (const [i, spots] of arrange(entries).entries()) await draw(`out/sheets/${name}${i ? `_${i + 1}` : ''}.png`, spots);
}
