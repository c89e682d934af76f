import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import opentype, { type Font, type Path } from 'opentype.js';
import { ink, ramps } from './palette.ts';
import { group, line, linear, n, path, shadow } from './svg.ts';

/** Texts are turned into outlines here. So the renderer needs no fonts, and a picture looks the same on every machine. */
const files = {
  brush: '@expo-google-fonts/ma-shan-zheng/400Regular/MaShanZheng_400Regular.ttf',
  running: '@expo-google-fonts/zhi-mang-xing/400Regular/ZhiMangXing_400Regular.ttf',
  book: '@expo-google-fonts/noto-serif-sc/700Bold/NotoSerifSC_700Bold.ttf',
  heavy: '@expo-google-fonts/noto-serif-sc/900Black/NotoSerifSC_900Black.ttf',
};
export type Face = keyof typeof files;

const require = createRequire(import.meta.url);
const opened = new Map<Face, Font>();

function font(face: Face): Font {
  let found = opened.get(face);
  if (!found) {
    const { buffer, byteOffset, byteLength } = readFileSync(require.resolve(files[face]));
    // Only a few hundred of the font's thirty thousand characters are ever drawn, so each is read when it is needed.
    found = opentype.parse(buffer.slice(byteOffset, byteOffset + byteLength) as ArrayBuffer, { lowMemory: true });
    opened.set(face, found);
  }
  return found;
}

export const hasSign = (face: Face, sign: string): boolean => font(face).charToGlyphIndex(sign) > 0;

/** The library's own writer turns values such as 3.0000000001 into NaN, hence this one. */
function written({ commands }: Path): string {
  return commands
    .map((c) => {
      switch (c.type) {
        case 'Z':
          return 'Z';
        case 'Q':
          return `Q${n(c.x1)} ${n(c.y1)} ${n(c.x)} ${n(c.y)}`;
        case 'C':
          return `C${n(c.x1)} ${n(c.y1)} ${n(c.x2)} ${n(c.y2)} ${n(c.x)} ${n(c.y)}`;
        default:
          return `${c.type}${n(c.x)} ${n(c.y)}`;
      }
    })
    .join('');
}

export interface Lettering {
  face?: Face;
  fill?: string;
  /** Colour and width of the line around the letters. */
  edge?: string;
  edgeWidth?: number;
  spacing?: number;
  anchor?: 'start' | 'middle' | 'end';
  vertical?: boolean;
  raised?: boolean;
}

/** One line of text, centred by default on (x, y); vertical text runs downwards from there. */
export function letters(text: string, x: number, y: number, size: number, options: Lettering = {}): string {
  const { face = 'book', fill = ink, edge, edgeWidth = size * 0.12, spacing = 0, anchor = 'middle', vertical, raised } = options;
  const used = font(face);
  const glyphs = [...text];
  const missing = glyphs.filter((letter) => letter.trim() && !used.charToGlyphIndex(letter));
  if (missing.length) throw new Error(`The ${face} face has no ${missing.join(' ')} (in "${text}")`);
  const widths = glyphs.map((letter) => used.getAdvanceWidth(letter, size) + spacing);
  const total = vertical ? 0 : widths.reduce((sum, width) => sum + width, -spacing);
  let at = x - (anchor === 'middle' ? total / 2 : anchor === 'end' ? total : 0);
  const d = glyphs
    .map((letter, i) => {
      const left = vertical ? x - widths[i]! / 2 : at;
      const base = vertical ? y + size * 0.88 + i * (size + spacing) : y + size * 0.36;
      at += widths[i]!;
      return written(used.getPath(letter, left, base, size));
    })
    .join('');
  const drawn = (edge ? line(d, edge, edgeWidth * 2) : '') + path(d, fill);
  return raised ? shadow(Math.max(2, size * 0.06), drawn) : drawn;
}

export function textWidth(text: string, size: number, face: Face = 'book'): number {
  return font(face).getAdvanceWidth(text, size);
}

/** Gilded brush letters for titles and great buttons. */
export function gilded(text: string, x: number, y: number, size: number, options: Lettering = {}): string {
  const { gold, cinnabar } = ramps;
  return letters(text, x, y, size, {
    face: 'brush',
    fill: linear([
      [0, '#fffbe6'],
      [0.45, gold.light],
      [0.55, gold.mid],
      [1, '#f6d27c'],
    ]),
    edge: cinnabar.deep,
    edgeWidth: size * 0.058,
    raised: true,
    ...options,
  });
}

/** A square name seal, carved white on red, as painters press beside their work. */
export function seal(text: string, x: number, y: number, size: number, turn = 0): string {
  const marks = [...text];
  const columns = marks.length > 2 ? 2 : 1;
  const rows = Math.ceil(marks.length / columns);
  const cell = (size * 0.8) / Math.max(rows, columns);
  const carved = marks.map((mark, i) => {
    const column = columns - 1 - Math.floor(i / rows);
    return letters(mark, (column - (columns - 1) / 2) * cell, ((i % rows) - (rows - 1) / 2) * cell, cell * 0.98, {
      face: 'heavy',
      fill: '#fdf0d8',
    });
  });
  const wide = columns === 1 && rows === 2 ? 0.62 : 1;
  const half = size / 2;
  const rim = `M${n(-half * wide)} ${n(-half + 3)}Q${n(-half * wide)} ${n(-half)} ${n(-half * wide + 4)} ${n(-half)}L${n(half * wide - 2)} ${n(-half + 1)}L${n(half * wide)} ${n(half - 4)}Q${n(half * wide - 2)} ${n(half)} ${n(half * wide - 6)} ${n(half)}L${n(-half * wide + 2)} ${n(half - 1)}Z`;
  return group(`translate(${n(x)} ${n(y)}) rotate(${turn})`, path(rim, linear(['#cf4534', '#a92a22'], 60)), ...carved);
}
