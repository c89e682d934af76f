import type { Book } from '../../content/proto/messages.ts';
import { tables } from '../app/tables.ts';
import { qvConcatText } from '../app/text.ts';
import { type Box, Image } from '../kit/index.ts';

/** The aptitudes that books raise, by the book's type. */
export const aptitudes: Readonly<Record<string, { readonly name: string; readonly icon: string }>> = {
  force: { name: '武力资质', icon: 'icon_wu_png' },
  intelligence: { name: '智力资质', icon: 'icon_zhi_png' },
  politics: { name: '政治资质', icon: 'icon_zheng_png' },
  charm: { name: '魅力资质', icon: 'icon_mei_png' },
};

export const bookTitle = ({ id, level }: Book, gap = ''): string =>
  `《${tables.bookConfig[id ?? 0]?.name ?? ''}》${gap}${qvConcatText('Lv_any_', level ?? 0)}`;

export function showStars(row: Box, stars: number | null): void {
  row.removeChildren();
  for (let i = 0; i < (stars ?? 0); i++) row.add(Image, { skin: 'icon_start_png' });
}
