import { wives as known } from '../../content/config/girl.ts';
import type { ItemName } from '../../content/config/items/all.ts';
import { kept } from '../facts.ts';
import type { Feature } from '../feature.ts';
import type { Player } from '../Player.ts';

/** How close a wife and the player have come. */
interface Bond {
  intimacy: number;
  charm: number;
  exp: number;
}

export const wives = kept('wives', (): Record<number, Bond> => ({}));

export function addWife(player: Player, id: number): void {
  const wife = known[id];
  if (wife) wives(player)[id] ??= { intimacy: 1, charm: wife.charm, exp: 0 };
}

/** Adds what an item gives to a wife. */
export function improveWife(player: Player, id: number, what: ItemName, amount: number): void {
  wives(player)[id]![what === '红颜亲密' ? 'intimacy' : 'charm'] += amount;
}

export const wivesFeature: Feature = {
  records: {
    girlData: (player) => ({
      girls: Object.entries(wives(player)).map(([id, bond]) => ({
        ...bond,
        id: Number(id),
        childrenNum: 0,
        heroID: known[Number(id)]!.hero_id,
        playGold: 20,
        skills: Object.keys(known[Number(id)]!.skills).map((skill, index) => ({
          id: Number(skill),
          level: 1,
          unlockIntimacy: 1 + 10 * index,
          enhanceAttr: 'all',
          enhanceType: 2 as const,
          value: 0.01,
          nextValue: 0.02,
          upgradeExp: 100,
        })),
      })),
      energyRemain: 3,
      energyLimit: 3,
      energyRecoverTime: 0,
      oneKeyPlay: false,
      oneKeyPlayNeedVIPLevel: 3,
    }),
  },
};
