import { BanquetType } from '../../../content/proto/messages.ts';
import { Color, Mark } from '../../app/constants.ts';
import { qvConcatText } from '../../app/text.ts';
import type { Label } from '../../kit/index.ts';

/** The ids of the gifts with which one attends a banquet: little gold, more gold, an item, or a mouse to disturb it. */
export const GiftIdType = { ptpy: 1, gjpy: 2, djfy: 3, dl: 4 } as const;

const giftTitles: Readonly<Record<number, string>> = {
  [GiftIdType.ptpy]: '普通赴宴',
  [GiftIdType.gjpy]: '高级赴宴',
  [GiftIdType.djfy]: '道具赴宴',
  [GiftIdType.dl]: '捣乱',
};
export const getGiftTitle = (id: number | null): string => qvConcatText(giftTitles[id ?? 0] ?? '');

/** Gifts of gold have pictures of their own. */
export const goldPictures: Readonly<Record<number, string>> = {
  [GiftIdType.ptpy]: 'gd_icon_alliance_list_item_gold1_png',
  [GiftIdType.gjpy]: 'gd_icon_alliance_list_item_gold3_png',
};

const typeNames: Readonly<Record<number, string>> = {
  [BanquetType.ID.HOME]: '家宴',
  [BanquetType.ID.OFFICE]: '官宴',
} satisfies Record<BanquetType.ID, string>;
export const typeName = (type: number | null): string => qvConcatText(typeNames[type ?? 0] ?? '');

export const isLoss = (value: number | null): boolean => (value ?? 0) < 0;
export const signed = (value: number | null): string => `${isLoss(value) ? '' : Mark.plus}${value ?? 0}`;
export const signColor = (value: number | null): string => (isLoss(value) ? Color.red : Color.green);

/** Shows a score, in red if it is negative. The labels `beside` it get the same colour. */
export function showScore(label: Label, score: number | null, ...beside: readonly Label[]): void {
  label.text = score ?? 0;
  for (const each of [label, ...beside]) each.color = signColor(score);
}
