import { renderAsync } from '@resvg/resvg-js';
import sharp from 'sharp';
import type { Picture } from './svg.ts';

export interface Output {
  format?: 'png' | 'webp';
  /** Colours of a reduced PNG palette; leave out for full colour. */
  colours?: number;
  scale?: number;
}

export async function render(
  { svg }: Pick<Picture, 'svg'>,
  { format = 'webp', colours, scale = 1 }: Output = {},
): Promise<Buffer> {
  const drawn = await renderAsync(svg, { font: { loadSystemFonts: false }, fitTo: { mode: 'zoom', value: scale } });
  // The renderer returns colours that are multiplied by their opacity. Without this flag soft edges and glows would become dark.
  const image = sharp(drawn.pixels, { raw: { width: drawn.width, height: drawn.height, channels: 4, premultiplied: true } });
  if (format === 'webp') return image.webp({ quality: 80, alphaQuality: 95, smartSubsample: true, effort: 4 }).toBuffer();
  return image.png(colours ? { palette: true, colours, dither: 0.6, effort: 8 } : { compressionLevel: 9 }).toBuffer();
}
