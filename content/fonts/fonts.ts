import { readFileSync } from 'node:fs';
import { aside } from '../aside.ts';
import { femaleNames, maleNames, surnames } from '../config/names.ts';
import { groups } from '../groups.ts';
import { fingerprint, type Made, withVersions } from '../store.ts';

/**
 * The names of styles for labels, by font family. The client's style sheet draws them. Their files only tell which family must be loaded.
 */
const letterings = {
  'Court Serif': ['button_font', 'tab_font', 'vip_font', 'mission_font'],
  'Court Brush': ['title_font', 'guest_font', 'wife_font', 'trade', 'guoqing_font', 'pre_story'],
  'Court Running': ['zhongqiu_font'],
};
export const fontFiles: ReadonlyMap<string, unknown> = new Map(
  Object.entries(letterings).flatMap(([family, names]) => names.map((name) => [`zhs/fonts/${name}.fnt`, { family }])),
);

/** The fonts of the game. Bold text has a font file of its own, because browsers would otherwise just thicken the normal one. */
const faces = [
  { name: 'book', family: 'Court Serif', weight: 400, file: 'noto-serif-sc/700Bold/NotoSerifSC_700Bold.ttf' },
  { name: 'heavy', family: 'Court Serif', weight: 700, file: 'noto-serif-sc/900Black/NotoSerifSC_900Black.ttf' },
  { name: 'brush', family: 'Court Brush', weight: 400, file: 'ma-shan-zheng/400Regular/MaShanZheng_400Regular.ttf' },
  { name: 'running', family: 'Court Running', weight: 400, file: 'zhi-mang-xing/400Regular/ZhiMangXing_400Regular.ttf' },
] as const;

/** The packages that the faces come from. */
export const fontPackages: ReadonlySet<string> = new Set(faces.map(({ file }) => file.split('/')[0]!));

/** All 6,763 characters of GB 2312 and its marks, by code point: names of players may hold any of them. */
const standard = (() => {
  const decoder = new TextDecoder('gb2312');
  const signs = new Set<string>();
  for (let row = 0xa1; row < 0xf8; row++)
    for (let cell = 0xa1; cell < 0xff; cell++) signs.add(decoder.decode(Uint8Array.of(row, cell)));
  return [...signs].filter((sign) => !/[\p{Co}\ufffd]/u.test(sign)).sort((a, b) => a.codePointAt(0)! - b.codePointAt(0)!);
})();

const latin = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));
/** The characters that the first page may show, and 国, by which the client measures texts. The first page waits only for these. */
const firstPage = [...new Set('国正在获取服务器列表即将进入游戏丹墀画由码绘·乐奏网络出了点小问题，是否重试')].join('');
/** The characters that a new player reads next, scene by scene, and those of the random names. */
const nextScenes = [...groups.flatMap(({ reads }) => (reads ? [reads] : [])), [surnames, maleNames, femaleNames]].map(
  (scene) => JSON.stringify(scene).match(/[^\s\u0020-\u007e]/gu) ?? [],
);
/** The number of characters in the other slices, for used and for rare ones. It is small, because a text waits for the whole slice. */
const [usedSize, rareSize] = [200, 900];

const cutUp = (signs: readonly string[], size: number): string[] =>
  Array.from({ length: Math.ceil(signs.length / size) }, (_, i) => signs.slice(i * size, (i + 1) * size).join(''));

interface Slice {
  signs: string;
  range: string;
}

/**
 * The slices into which every font is cut. Browsers load those that hold a character on the page. Rare characters are sorted by code
 * point, so that their slices can name a range instead of each character. The range also covers some characters of earlier slices, but
 * browsers look at these slices first.
 */
const slices: readonly Slice[] = (() => {
  const known = new Set(readFileSync(new URL('signs.txt', import.meta.url), 'utf8').replaceAll('\n', ''));
  const first = [[...(latin + firstPage)], ...nextScenes].map((signs, i, all) =>
    [...new Set(signs)].filter((sign) => !all.slice(0, i).some((earlier) => earlier.includes(sign))).join(''),
  );
  const used = [...known].filter((sign) => !first.some((signs) => signs.includes(sign)));
  const rare = cutUp(
    standard.filter((sign) => !known.has(sign)),
    rareSize,
  );
  const code = (sign: string) => `U+${sign.codePointAt(0)!.toString(16)}`;
  return [
    ...[...first, ...cutUp(used, usedSize)].map((signs) => ({
      signs,
      range: Array.from(signs, code).join(),
    })),
    ...rare.map((signs) => ({ signs, range: `${code(signs.at(0)!)}-${code(signs.at(-1)!).slice(2)}` })),
  ];
})();

/** All characters that the web fonts hold. */
export const servedSigns: ReadonlySet<string> = new Set(slices.map(({ signs }) => signs).join(''));

const cut = (file: string, signs: string): Made => ({
  name: fingerprint(`${withVersions('subset-font', `@expo-google-fonts/${file.split('/')[0]}`)}, 3, ${file}, ${signs}`),
  make: () => aside('cut', `@expo-google-fonts/${file}`, signs),
});

const cuts = slices.flatMap(({ signs, range }, i) =>
  faces.map((face) => ({ face, range, name: `${face.name}-${i + 1}.woff2`, made: cut(face.file, signs) })),
);

/** Web fonts by path. */
export const webFonts: ReadonlyMap<string, Made> = new Map(cuts.map(({ name, made }) => [`def/fonts/${name}`, made]));

/**
 * The description of each web font for the client. If two hold the same character, browsers use the last one, so the order is reversed.
 */
export const fontParts = cuts
  .map(({ face, range, name }) => ({
    family: face.family,
    weight: String(face.weight),
    signs: range,
    url: `def/fonts/${name}`,
  }))
  .toReversed();
