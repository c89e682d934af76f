import { itemID } from './items/all.ts';

/** A rank of nobility that raises how far a hero can grow. The game server sends the same values. */
export interface HeroRank {
  name: string;
  hero_max_level: number;
  book_max_level: number;
  /** Book experience given on reaching the rank. */
  reward_book_exp: number;
}

export const heroRanks: Readonly<Record<number, HeroRank>> = {
  0: { name: '无', hero_max_level: 100, book_max_level: 50, reward_book_exp: 0 },
  1: { name: '男爵', hero_max_level: 150, book_max_level: 100, reward_book_exp: 200 },
  2: { name: '子爵', hero_max_level: 200, book_max_level: 150, reward_book_exp: 400 },
  3: { name: '伯爵', hero_max_level: 250, book_max_level: 200, reward_book_exp: 600 },
  4: { name: '侯爵', hero_max_level: 300, book_max_level: 250, reward_book_exp: 1000 },
  5: { name: '公爵', hero_max_level: 350, book_max_level: 300, reward_book_exp: 2000 },
  6: { name: '王爵', hero_max_level: 400, book_max_level: 350, reward_book_exp: 4000 },
};

/** The items that promote a hero to the rank. It takes one of each. */
export const promotionItems: Readonly<Record<number, readonly number[]>> = {
  1: [itemID('男爵印'), itemID('男爵冠'), itemID('男爵册')],
  2: [itemID('子爵印'), itemID('子爵冠'), itemID('子爵册')],
  3: [itemID('伯爵印'), itemID('伯爵冠'), itemID('伯爵册')],
  4: [itemID('侯爵印'), itemID('侯爵冠'), itemID('侯爵册')],
  5: [itemID('公爵印'), itemID('公爵冠'), itemID('公爵册')],
  6: [itemID('王爵印'), itemID('王爵冠'), itemID('王爵册')],
};
