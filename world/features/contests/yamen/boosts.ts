import { Code, YamenBattleItem } from '../../../../content/proto/messages.ts';
import { chanceOf } from '../../../chance.ts';
import type { Player } from '../../../Player.ts';
import { refuse } from '../../../Refusal.ts';
import { pay, resources } from '../../items/purse.ts';
import type { Debater } from './debate.ts';
import { type Battle, office } from './facts.ts';

const { Type, Level, Currency } = YamenBattleItem;

const grades = [
  { level: Level.LOW, currency: Currency.ORB, price: 2 },
  { level: Level.MIDDLE, currency: Currency.ORB, price: 5 },
  { level: Level.HIGH, currency: Currency.GOLD, price: 20 },
] as const;

/** For each kind of boost, its value in each grade, and how it changes a hero. */
const kinds: Readonly<Record<YamenBattleItem.Type, readonly [values: number[], give: (hero: Debater, value: number) => void]>> = {
  [Type.ATTACK]: [[0.2, 0.45, 0.8], (hero, value) => (hero.attackAugment += value)],
  [Type.SKILL]: [[0.8, 1.5, 3], (hero, value) => (hero.skillAugment += value)],
  [Type.HP]: [[0.25, 0.5, 0.9], (hero, value) => (hero.hp = Math.min(hero.hpMax, hero.hp + Math.floor(hero.hpMax * value)))],
};

/** The three boosts that a battle offers. Each has another grade and another kind. */
export function offers({ luck, bought }: Battle) {
  const types = Object.values(Type);
  const first = Math.floor(chanceOf(luck).next() * types.length);
  return grades.map((grade, index) => {
    const type = types[(first + index) % types.length]!;
    return { ...grade, id: index + 1, type, value: kinds[type][0][index]!, hasBought: bought === index + 1 };
  });
}

/** Buys a boost. Each battle allows only one. */
export function buyBoost(player: Player, battle: Battle, id: number | null): void {
  const offer = offers(battle).find((each) => each.id === id) ?? refuse(Code.INVALID_ID);
  if (battle.bought) refuse(Code.ALREADY_GOTTEN);
  if (offer.currency === Currency.GOLD) pay(player, { id: resources.gold, count: offer.price });
  else if ((office(player).orbs -= offer.price) < 0) refuse(Code.NO_ENOUGH);
  battle.bought = offer.id;
  kinds[offer.type][1](battle.hero, offer.value);
}
