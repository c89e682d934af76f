import { type Wife, wives as known } from '../../../content/config/girl.ts';
import type { HeroValue, WifeValue } from '../../../content/config/itemUse.ts';
import { type Draft, GirlSkill } from '../../../content/proto/messages.ts';
import { keptPeople } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import { remembered } from '../../remembered.ts';

/** How close a wife and the player have come. */
export interface Bond {
  intimacy: number;
  charm: number;
  exp: number;
  /** Levels that each of her skills has gained since it was unlocked. */
  taught?: Record<number, number>;
}

const newBond = (id: number): Bond => ({ intimacy: 1, charm: known[id]!.charm, exp: 0 });

export const wives = keptPeople('wives', known, newBond);

export function addWife(player: Player, id: number): void {
  if (known[id]) wives(player)[id] ??= newBond(id);
}

const values = { 红颜亲密: 'intimacy', 红颜魅力: 'charm' } as const satisfies Record<WifeValue, keyof Bond>;
export const isOfWives = (what: HeroValue | WifeValue): what is WifeValue => what in values;

/** Adds what an item gives to a wife. */
export function improveWife(player: Player, id: number, what: WifeValue, amount: number): void {
  wives(player)[id]![values[what]] += amount;
}

// Skills

/** A wife's skills in order: the intimacy that unlocks each, the attributes of her hero that it raises, and by how much. */
const lessons = [
  { intimacy: 1, raises: 'all', in: GirlSkill.EnhanceType.VALUE, step: 20 },
  { intimacy: 10, raises: 'force,intelligence', in: GirlSkill.EnhanceType.VALUE, step: 60 },
  { intimacy: 30, raises: 'politics,charm', in: GirlSkill.EnhanceType.VALUE, step: 60 },
  { intimacy: 80, raises: 'force,intelligence', in: GirlSkill.EnhanceType.PERCENTAGE, step: 1 },
  { intimacy: 200, raises: 'politics,charm', in: GirlSkill.EnhanceType.PERCENTAGE, step: 1 },
  { intimacy: 500, raises: 'all', in: GirlSkill.EnhanceType.PERCENTAGE, step: 1 },
] as const;
export const HIGHEST_SKILL = 50;

export function skillRecords(wife: Wife, { intimacy, taught = {} }: Bond): Draft<GirlSkill>[] {
  return Object.keys(wife.skills).map((key, index) => {
    const [id, lesson] = [Number(key), lessons[index]!];
    const level = intimacy < lesson.intimacy ? 0 : 1 + (taught[id] ?? 0);
    return {
      id,
      level,
      unlockIntimacy: lesson.intimacy,
      enhanceAttr: lesson.raises,
      enhanceType: lesson.in,
      value: lesson.step * level,
      nextValue: level < HIGHEST_SKILL ? lesson.step * (level + 1) : 0,
      upgradeExp: 40 * Math.max(1, level),
    };
  });
}

const everyWife = Object.keys(known).map(Number);
const friendsOf = remembered((hero: number) => everyWife.filter((id) => known[id]!.hero_id === hero));

/** Returns a function that says how much a hero's wives add to one of his attributes, which is `own` without them. */
export function wivesShare(player: Player, hero: number): (attribute: string, own: number) => number {
  const bonds = wives(player);
  const skills = friendsOf(hero).flatMap((id) => (bonds[id] ? skillRecords(known[id]!, bonds[id]) : []));
  return (attribute, own) => {
    let [points, percent] = [0, 0];
    for (const { enhanceAttr, enhanceType, value } of skills) {
      if (enhanceAttr !== 'all' && !enhanceAttr!.includes(attribute)) continue;
      if (enhanceType === GirlSkill.EnhanceType.VALUE) points += value!;
      else percent += value!;
    }
    return points + Math.round((own * percent) / 100);
  };
}
