import { letters, textWidth, type Lettering } from './lettering.ts';
import { picture, type Picture } from './svg.ts';

export interface BitmapFont {
  atlas: Picture;
  xml: string;
}

/** Letters of one style on one picture, with the description file that bitmap-font readers expect. */
export function bitmapFont(name: string, marks: string, size: number, style: Lettering, columns = 8): BitmapFont {
  const pad = Math.ceil(size * 0.2);
  const [cellWidth, cellHeight] = [Math.ceil(size * 1.1) + pad * 2, Math.ceil(size * 1.2) + pad * 2];
  const all = [...marks];
  const [width, height] = [columns * cellWidth, Math.ceil(all.length / columns) * cellHeight];
  const chars: string[] = [];
  const atlas = picture(width, height, () =>
    all
      .map((mark, i) => {
        const [x, y] = [(i % columns) * cellWidth, Math.floor(i / columns) * cellHeight];
        const advance = Math.ceil(textWidth(mark, size, style.face));
        chars.push(
          `<char id="${mark.codePointAt(0)}" x="${x}" y="${y}" width="${advance + pad * 2}" height="${cellHeight}" xoffset="${-pad}" yoffset="0" xadvance="${advance}" page="0" chnl="15"/>`,
        );
        return letters(mark, x + pad, y + cellHeight / 2, size, { ...style, anchor: 'start' });
      })
      .join(''),
  );
  const xml = `<?xml version="1.0"?><font><info face="${name}" size="${size}"/><common lineHeight="${cellHeight}" base="${size}" scaleW="${width}" scaleH="${height}" pages="1"/><pages><page id="0" file="${name}.png"/></pages><chars count="${all.length}">${chars.join('')}</chars></font>`;
  return { atlas, xml };
}
