import { readFileSync } from 'node:fs';
import { aside } from '../aside.ts';
import { fingerprint, type Made } from '../store.ts';

/** Named letterings of labels, which the style sheet of the client draws; their files tell which face to have at hand. */
const letterings = {
  'Court Serif': ['button_font', 'tab_font', 'vip_font', 'mission_font'],
  'Court Brush': ['title_font', 'guest_font', 'wife_font', 'trade', 'guoqing_font'],
  'Court Running': ['pre_story', 'zhongqiu_font'],
};
export const fontFiles: ReadonlyMap<string, unknown> = new Map(
  Object.entries(letterings).flatMap(([family, names]) => names.map((name) => [`zhs/fonts/${name}.fnt`, { family }])),
);

/** The faces of pages. Bold text is the heavier cut of the same serif, never a smeared one. */
const faces = [
  { name: 'book', family: 'Court Serif', weight: 400, file: 'noto-serif-sc/700Bold/NotoSerifSC_700Bold.ttf' },
  { name: 'heavy', family: 'Court Serif', weight: 700, file: 'noto-serif-sc/900Black/NotoSerifSC_900Black.ttf' },
  { name: 'brush', family: 'Court Brush', weight: 400, file: 'ma-shan-zheng/400Regular/MaShanZheng_400Regular.ttf' },
  { name: 'running', family: 'Court Running', weight: 400, file: 'zhi-mang-xing/400Regular/ZhiMangXing_400Regular.ttf' },
] as const;

/** All 6,763 characters of GB 2312 and its marks, by code point. */
const standard = (() => {
  const decoder = new TextDecoder('gb2312');
  const signs = new Set<string>();
  for (let row = 0xa1; row < 0xf8; row++)
    for (let cell = 0xa1; cell < 0xff; cell++) signs.add(decoder.decode(Uint8Array.of(row, cell)));
  return [...signs].filter((sign) => !/[\p{Co}\ufffd]/u.test(sign)).sort((a, b) => a.codePointAt(0)! - b.codePointAt(0)!);
})();

const latin = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
const [firstCount, sliceSize] = [360, 1000];

interface Slice {
  signs: string;
  range: string;
}

/**
 * A face is cut into slices that load as they are needed: what the first screens show, what the game's own short texts show, and
 * the rest, which names and stories need now and then. Browsers look at the last rule first and go on when it lacks a sign, so
 * ranges may be wider than what is in a slice.
 */
const slices: readonly Slice[] = (() => {
  const used = [...readFileSync(new URL('signs.txt', import.meta.url), 'utf8')];
  const known = new Set(used);
  const rest = standard.filter((sign) => !known.has(sign));
  const code = (sign: string) => sign.codePointAt(0)!.toString(16);
  const parts = Array.from({ length: Math.ceil(rest.length / sliceSize) }, (_, i) =>
    rest.slice(i * sliceSize, (i + 1) * sliceSize),
  );
  return [
    { signs: latin + used.slice(0, firstCount).join(''), range: 'U+0-FFFF' },
    { signs: used.slice(firstCount).join(''), range: 'U+80-FFFF' },
    ...parts.map((part) => ({ signs: part.join(''), range: `U+${code(part[0]!)}-${code(part.at(-1)!)}` })),
  ];
})();

const cut = (file: string, signs: string): Made => ({
  source: `subset-font 2.9, ${file}, ${signs}`,
  make: () => aside(new URL('cut.ts', import.meta.url), `@expo-google-fonts/${file}`, signs),
});

const cuts = faces.flatMap((face) =>
  slices.map((slice, i) => ({ face, slice, name: `${face.name}-${i + 1}.woff2`, made: cut(face.file, slice.signs) })),
);

/** Web fonts by path. */
export const webFonts: ReadonlyMap<string, Made> = new Map(cuts.map(({ name, made }) => [`def/fonts/${name}`, made]));

/** The style sheet that declares them, served beside them; the last rule is the first that browsers look at. */
export const fontFaces = cuts
  .map(
    ({ face, slice, name, made }) =>
      `@font-face{font-family:'${face.family}';font-weight:${face.weight};font-display:swap;unicode-range:${slice.range};` +
      `src:url(${name}?${fingerprint(made.source).slice(0, 10)}) format('woff2')}`,
  )
  .reverse()
  .join('\n');
