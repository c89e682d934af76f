import { letters } from '../../kit/lettering.ts';
import { quarters, type Quarter } from '../../kit/scene/quarters.ts';
import { plaque } from '../../kit/surfaces.ts';
import { aglow, blur, box, group, masked, move } from '../../kit/svg.ts';

/** Where each building's button lies on the map, the size of its drawing there, and the word on its sign. */
export const places: Readonly<
  Record<Quarter, readonly [x: number, y: number, width: number, height: number, scale: number, sign: string]>
> = {
  palace: [1263, 610, 442, 400, 1.02, '皇宫'],
  school: [927, 766, 285, 214, 0.94, '书院'],
  copy: [66, 953, 372, 278, 1, '副本'],
  rank: [1626, 478, 239, 268, 1, '排行'],
  academy: [1696, 760, 318, 337, 0.98, '翰林院'],
  yamen: [577, 1027, 301, 200, 0.9, '衙门'],
  restaurant: [170, 1292, 306, 378, 1.04, '酒楼'],
  home: [1232, 1011, 298, 291, 1.12, '府邸'],
  level: [1513, 1193, 302, 359, 1, '关卡'],
  alliance: [1960, 1052, 339, 350, 1, '联盟'],
  crusade: [432, 1170, 260, 400, 1, '讨伐'],
  cell: [2103, 795, 241, 297, 1.1, '牢房'],
  search: [367, 914, 257, 200, 0.9, '寻访'],
  business: [289, 709, 238, 194, 1, '通商'],
};

/** The foot of a building stands this far above the lower edge of its button, which leaves room for the sign. */
export const signRoom = 48;

export const standing = (name: Quarter) => {
  const [x, y, width, height, scale] = places[name];
  return move(x + width / 2, y + height - signRoom, group(`scale(${scale})`, quarters[name]()));
};

/** The building as it shines under the finger; it lies exactly over the painted one. Its light ends before the picture does. */
export const pressed = (name: Quarter) => {
  const [, , width, height, scale] = places[name];
  return masked(
    blur(7, box(15, 15, width - 30, height - 30, 24, '#ffffff')),
    aglow(16, '#ffe08a', move(width / 2, height - signRoom, group(`scale(${scale})`, quarters[name]()))),
  );
};

export const signWidth = (words: string) => 84 + words.length * 36;
export const sign = (words: string) => {
  const width = signWidth(words);
  return (
    plaque(width / 2, 30, width - 46, 54) + letters(words, width / 2, 29, 36, { face: 'brush', fill: '#ffe9a8', spacing: 5 })
  );
};
