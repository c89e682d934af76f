import { pictures } from './art/catalogue.ts';

/**
 * Atlases that load several pictures: all those whose path begins with one of the texts. The pictures aren't put into one file, because
 * the client draws each from its own; the atlas file only names them.
 */
const sets: Readonly<Record<string, readonly string[]>> = {
  'def/assets/server': ['def/assets/server/'],
  'zhs/assets/server': ['zhs/assets/server/'],
  'def/assets/preload': ['def/assets/preload/'],
  'zhs/assets/preload': ['zhs/assets/preload/'],
  'def/assets/user_head': ['def/assets/user_head/'],
  // Loaded before the first page: only the clothes of new players. Robes of higher ranks load when they show.
  'def/assets/user_body': ['def/assets/user_body/gd_body_1.', 'def/assets/user_body/gd_body_10001.'],
  'zhs/assets/createRole': ['zhs/assets/createRole/'],
  'def/assets/rank': ['def/assets/world/rank/'],
  'zhs/assets/rank': ['zhs/assets/world/rank/'],
  'def/assets/trade': ['def/assets/world/trade/'],
  'zhs/assets/trade': ['zhs/assets/world/trade/'],
  'def/assets/zhongqiu': ['def/assets/festival/zhongqiu/'],
  'zhs/assets/zhongqiu': ['zhs/assets/festival/zhongqiu/'],
  'def/assets/guoqing': ['def/assets/festival/guoqing/'],
};

/** The pictures of an atlas. Those of one channel's own title page are left out, so that other players don't wait for them. */
const inSet = (starts: readonly string[]) =>
  [...pictures.keys()].filter((path) => !path.includes('_tovek.') && starts.some((start) => path.startsWith(start)));

/** Emoticons are animations like all others, but the chat asks for them under another ending. */
const ending = (sheet: string) => (sheet.includes('/emoticons/') ? 'swf' : 'atlas');

/** Every atlas file by path: lists of pictures, and the frames of animations. */
export const atlases: ReadonlyMap<string, unknown> = new Map<string, unknown>([
  ...Object.entries(sets).map(([name, starts]) => [`res/atlas/${name}.atlas`, { pictures: inSet(starts) }] as const),
  ...[...pictures].flatMap(([skin, { frames }]) => {
    if (!frames) return [];
    const [{ w: width, h: height }] = frames as readonly [(typeof frames)[0]];
    return [[`res/atlas/${skin.replace(/\w+$/, ending(skin))}`, { skin, width, height, frames }] as const];
  }),
]);
