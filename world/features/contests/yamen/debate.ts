import { fromAptitude } from '../../../../content/config/pace.ts';
import type { Chance } from '../../../../content/art/kit/chance.ts';
import { shuffled } from '../../../chance.ts';
import type { Fighter } from '../../heroes/heroes.ts';

/** A hero in the yamen. The sum of his attributes is his health there. */
export interface Debater extends Pick<Fighter, 'level' | 'status' | 'talent' | 'criticalChance' | 'criticalDamage'> {
  readonly heroID: number;
  readonly hpMax: number;
  hp: number;
  attackAugment: number;
  skillAugment: number;
}

export const debater = ({ id, attack, level, status, talent, criticalChance, criticalDamage }: Fighter): Debater => ({
  heroID: id,
  level,
  status,
  talent,
  criticalChance,
  criticalDamage,
  hp: attack,
  hpMax: attack,
  attackAugment: 0,
  skillAugment: 0,
});

/** Chosen so that of two equal heroes one is beaten after three or four blows. */
const WEIGHT = 0.3;
const CRITICAL = { chance: 0.12, weight: 1.5 };
/** After so many turns each blow is stronger than the last, by the factor `TEMPER`, so that no debate takes too long. */
const CALM_TURNS = 6;
const TEMPER = 1.2;

function blow(speaker: Debater, turn: number, chance: Chance) {
  const skill = 1 + speaker.skillAugment;
  const critical = chance.next() < (CRITICAL.chance + speaker.criticalChance) * skill;
  const plain = WEIGHT * fromAptitude(speaker.talent, speaker.level) * (1 + speaker.attackAugment) * chance.between(0.9, 1.1);
  const heat = TEMPER ** Math.max(0, turn - CALM_TURNS);
  return { critical, damage: Math.ceil(plain * heat * (critical ? CRITICAL.weight + speaker.criticalDamage * skill : 1)) };
}

/** Two heroes strike by turns, the higher level first, until one has no strength left. The winner doesn't recover his losses. */
export function debate(hero: Debater, foe: Debater, chance: Chance) {
  const attackFirst = hero.level >= foe.level;
  const progresses: ReturnType<typeof blow>[] = [];
  let [speaker, listener] = attackFirst ? [hero, foe] : [foe, hero];
  while (hero.hp && foe.hp) {
    const said = blow(speaker, progresses.length, chance);
    progresses.push(said);
    listener.hp = Math.max(0, listener.hp - said.damage);
    [speaker, listener] = [listener, speaker];
  }
  return { attackFirst, progresses, win: hero.hp > 0 };
}

/** How many heroes of a house one hero beats, if he fights them one after another in any order. */
export function sweep(fighter: Fighter, house: readonly Fighter[], chance: Chance): number {
  const hero = debater(fighter);
  const lost = shuffled(house, () => chance.next()).findIndex((foe) => !debate(hero, debater(foe), chance).win);
  return lost < 0 ? house.length : lost;
}
