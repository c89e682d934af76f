import { AttrType } from '../../app/constants.ts';
import { qvConcatText } from '../../app/text.ts';

export const attributes: Readonly<Record<string, string>> = {
  [AttrType.balance]: '均衡',
  [AttrType.force]: '武力',
  [AttrType.intelligence]: '智力',
  [AttrType.politics]: '政治',
  [AttrType.charm]: '魅力',
};

export const caption = (key: string, value: string | number): string => `${qvConcatText(key)}${qvConcatText('：')}${value}`;
