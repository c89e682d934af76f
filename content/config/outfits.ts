import type { RampName } from '../art/kit/palette.ts';

/** A robe of honour. Icon and standing figure share its colours. */
export interface Outfit {
  /** Its item. */
  id: number;
  /** The title it grants; absent for the old robes that grant none. */
  title?: number;
  /** The title's name. */
  honour: string;
  garment: string;
  cloth: RampName;
  trim: RampName;
}

/** From the highest rank down: emperors, kings, ministers, dukes. Titles 1 to 10, 17 and 19 stand in the palace. */
const honours: readonly (readonly [title: number, honour: string, garment: string, cloth: RampName, trim: RampName])[] = [
  [1, '昭文帝', '衮服', 'gold', 'cinnabar'],
  [2, '显武帝', '衮服', 'ink', 'gold'],
  [3, '秦王', '蟒袍', 'ink', 'cinnabar'],
  [4, '楚王', '蟒袍', 'cinnabar', 'gold'],
  [5, '齐王', '蟒袍', 'plum', 'gold'],
  [6, '燕王', '蟒袍', 'indigo', 'silver'],
  [7, '晋王', '蟒袍', 'jade', 'gold'],
  [8, '赵王', '蟒袍', 'rose', 'cinnabar'],
  [9, '吴王', '蟒袍', 'paper', 'jade'],
  [10, '蜀王', '蟒袍', 'moss', 'gold'],
  [17, '宁王', '蟒袍', 'silver', 'indigo'],
  [19, '靖王', '蟒袍', 'sandal', 'gold'],
  [11, '太师', '鹤服', 'cinnabar', 'silver'],
  [12, '太傅', '鹤服', 'plum', 'silver'],
  [13, '太保', '鹤服', 'indigo', 'paper'],
  [14, '左丞相', '鹤服', 'moss', 'paper'],
  [15, '镇国公', '麟服', 'cinnabar', 'ink'],
  [16, '定国公', '麟服', 'jade', 'ink'],
  [18, '护国公', '麟服', 'indigo', 'ink'],
  [20, '安国公', '麟服', 'sandal', 'paper'],
];

/** Item 10900 + title; 10921 and on grant no title. */
export const outfits: readonly Outfit[] = [
  ...honours.map(([title, honour, garment, cloth, trim]) => ({ id: 10900 + title, title, honour, garment, cloth, trim })),
  { id: 10921, honour: '上元', garment: '灯彩衣', cloth: 'paper', trim: 'cinnabar' },
  { id: 10922, honour: '端阳', garment: '艾草衫', cloth: 'moss', trim: 'jade' },
  { id: 10923, honour: '重阳', garment: '菊纹袍', cloth: 'gold', trim: 'sandal' },
];
