import { loadImage } from '../../../kit/index.ts';
import { frameCounts, pictureOf } from './pose.ts';
import type { Deed } from './FightItem.ts';

/** A soldier's picture, ready to be copied onto the canvas: the plain one, and a brighter one for the moment of a hit. */
export interface Stamp {
  readonly plain: ImageBitmap;
  readonly bright: ImageBitmap;
}

export const stampSize = { width: 136, height: 110 } as const;

const stamps = new Map<string, Stamp>();

function press(image: HTMLImageElement, isMirrored: boolean, glow: string): Promise<ImageBitmap> {
  const { width, height } = stampSize;
  const stamp = Object.assign(document.createElement('canvas'), stampSize);
  const paper = stamp.getContext('2d')!;
  if (isMirrored) paper.setTransform(-1, 0, 0, 1, width, 0);
  paper.drawImage(image, 0, 0, width, height);
  paper.globalCompositeOperation = 'source-atop';
  paper.fillStyle = glow;
  paper.fillRect(0, 0, width, height);
  return createImageBitmap(stamp);
}

/** The player's better soldiers are painted facing left, as all enemies are. */
const isMirrored = (name: string): boolean => name.startsWith('hero_') && name !== 'hero_1';

async function prepare(name: string, picture: string): Promise<void> {
  const image = stamps.has(picture) ? undefined : await loadImage(picture);
  if (!image) return;
  const turned = isMirrored(name);
  stamps.set(picture, {
    plain: await press(image, turned, 'transparent'),
    bright: await press(image, turned, 'rgb(255 243 207 / .45)'),
  });
}

/** Gets all pictures of a kind of soldiers ready before they move. */
export function prepareStamps(name: string): void {
  for (const [deed, count] of Object.entries(frameCounts))
    for (let frame = 0; frame < count; frame++) void prepare(name, pictureOf(name, deed as Deed, frame));
}

export const stampOf = (picture: string): Stamp | undefined => stamps.get(picture);
