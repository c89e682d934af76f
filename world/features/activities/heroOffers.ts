import { heroOffers } from '../../../content/config/activityPrizes.ts';
import { books } from '../../../content/config/book.ts';
import { heroBooks } from '../../../content/config/hero.ts';
import { itemID } from '../../../content/config/items/all.ts';
import { Code, type GetActivityRewards } from '../../../content/proto/messages.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { addHero, heroes } from '../heroes/heroes.ts';
import { pay } from '../items/purse.ts';
import { headOf, type Turn } from './turns.ts';

/** Offers the heroes of one group for tokens, which players get in other activities. */
export const heroOfferRecord = (player: Player, turn: Turn) => ({
  ...headOf(player, turn),
  itemID: itemID(heroOffers[turn.id]!.token),
  heroes: Object.entries(heroOffers[turn.id]!.prices).map(([hero, price], id) => ({
    id,
    hero: { id: Number(hero), books: heroBooks[Number(hero)]!.map((name) => ({ id: books[name].id, star: books[name].star })) },
    needItemCount: price,
  })),
});

export function recruit(player: Player, turn: Turn, { targetID }: GetActivityRewards): void {
  const { token, prices } = heroOffers[turn.id]!;
  const [hero, price] = Object.entries(prices)[targetID ?? 0] ?? refuse(Code.INVALID_ID);
  if (heroes(player)[Number(hero)]) refuse(Code.ALREADY_GOTTEN);
  pay(player, { id: itemID(token), count: price });
  addHero(player, Number(hero));
}
