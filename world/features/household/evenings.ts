import { wives as known } from '../../../content/config/girl.ts';
import { miracles } from '../../../content/config/miracle.ts';
import { vipLevels } from '../../../content/config/vip.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { below, oneOf } from '../../chance.ts';
import { did } from '../../deeds.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import type { Player } from '../../Player.ts';
import { refuse } from '../../Refusal.ts';
import { changeTries, nextTry, type Pace, restoreTries, triesNow } from '../../tries.ts';
import { power } from '../home/career.ts';
import { childrenOf, maybeBear } from './children.ts';
import { strikes } from '../items/miracles.ts';
import { pay, resources } from '../items/purse.ts';
import { vipLevel } from '../items/recharge.ts';
import { addWife, type Bond, HIGHEST_SKILL, skillRecords, wives } from './wives.ts';

const BLESSING = 6;
const ONE_KEY_VIP = 3;
const LEAST_SUMMONS = 3;

const summons = kept('summons', (player: Player) => ({ left: LEAST_SUMMONS, since: player.now, allAtOnce: false }));

/** Some wives join a player as soon as he has enough power. */
function joinPowerful(player: Player): void {
  const waiting = Object.entries(known).filter(([id, { unlock }]) => unlock.type === 'power' && !wives(player)[Number(id)]);
  const reached = waiting.length ? power(player) : 0;
  for (const [id, { unlock }] of waiting) if (reached >= Number(unlock.value)) addWife(player, Number(id));
}

const bondWith = (player: Player, id: number | null): Bond => wives(player)[id ?? 0] ?? refuse(Code.INVALID_GIRL_ID);

const paceOf = (player: Player): Pace => ({
  limit: vipLevels[vipLevel(player)]?.random_happy_limit ?? LEAST_SUMMONS,
  every: 1200,
});

/** Restores all the energy for summonses. */
export const restoreSummons = (player: Player): void => restoreTries(summons(player), paceOf(player), player.now);

const priceOf = ({ intimacy }: Bond): number => Math.min(20 + 2 * intimacy, 500);

/** Gives a wife the experience of an evening together, which depends on her charm. A miracle multiplies it. */
function spendEvening(player: Player, id: number, ways: number) {
  const bond = wives(player)[id]!;
  const each = ways * bond.charm;
  const isBlessed = strikes(player, BLESSING);
  bond.exp += each * (isBlessed ? miracles[BLESSING]!.param : 1);
  return { GirlID: id, AddedExp: each, MiracleTimes: Number(isBlessed) };
}

function summonOne(player: Player) {
  const ids = Object.keys(wives(player)).map(Number);
  return spendEvening(player, oneOf(ids), 1);
}

/** Uses all the energy at once. No child comes from this, and the answer lists each wife once. */
function summonAll(player: Player, times: number) {
  const girls = new Map<number, ReturnType<typeof summonOne>>();
  for (let time = 0; time < times; time++) {
    const { GirlID, AddedExp, MiracleTimes } = summonOne(player);
    const before = girls.get(GirlID) ?? { GirlID, AddedExp: 0, MiracleTimes: 0 };
    girls.set(GirlID, {
      GirlID,
      AddedExp: before.AddedExp + AddedExp * (MiracleTimes ? miracles[BLESSING]!.param : 1),
      MiracleTimes: before.MiracleTimes + MiracleTimes,
    });
  }
  const Girls = [...girls.values()];
  return { OneKey: true, Girls, MiracleTimes: Girls.reduce((sum, { MiracleTimes }) => sum + MiracleTimes, 0) };
}

export const eveningsFeature: Feature = {
  standings: {
    wives: (player) => Object.keys(wives(player)).length,
    intimacy: (player) => Object.values(wives(player)).reduce((sum, { intimacy }) => sum + intimacy, 0),
    charm: (player) => Object.values(wives(player)).reduce((sum, { charm }) => sum + charm, 0),
  },
  records: {
    girlData: (player) => {
      const pace = paceOf(player);
      const energy = triesNow(summons(player), pace, player.now);
      return {
        girls: Object.entries(wives(player)).map(([id, bond]) => ({
          id: Number(id),
          intimacy: bond.intimacy,
          charm: bond.charm,
          exp: bond.exp,
          childrenNum: childrenOf(player, Number(id)),
          heroID: known[Number(id)]!.hero_id,
          playGold: priceOf(bond),
          skills: skillRecords(known[Number(id)]!, bond),
        })),
        energyRemain: energy.left,
        energyLimit: pace.limit,
        energyRecoverTime: nextTry(energy, pace),
        oneKeyPlay: summons(player).allAtOnce,
        oneKeyPlayNeedVIPLevel: ONE_KEY_VIP,
      };
    },
  },
  requests: {
    [Action.PLAY_GIRL]: (player, { girlID }) => {
      const bond = bondWith(player, girlID);
      pay(player, { id: resources.gold, count: priceOf(bond) });
      const evening = spendEvening(player, girlID!, 2);
      const AddedIntimacy = 1 + below(3);
      bond.intimacy += AddedIntimacy;
      did(player, 'favour');
      maybeBear(player, girlID!, 0.25);
      return { ...evening, AddedIntimacy };
    },
    [Action.RANDOM_PLAY_GIRL]: (player) => {
      if (!Object.keys(wives(player)).length) refuse(Code.NO_GIRL);
      const pace = paceOf(player);
      const { left } = triesNow(summons(player), pace, player.now);
      if (left < 1) refuse(Code.ENERGY_NO_ENOUGH);
      const times = summons(player).allAtOnce ? left : 1;
      changeTries(summons(player), pace, player.now, -times);
      did(player, 'summons', times);
      if (summons(player).allAtOnce) return summonAll(player, times);
      const girl = summonOne(player);
      maybeBear(player, girl.GirlID, 0.1);
      return { OneKey: false, Girls: [girl], MiracleTimes: girl.MiracleTimes };
    },
    [Action.SET_ONE_KEY_PLAY]: (player, { on }) => {
      if (vipLevel(player) < ONE_KEY_VIP) refuse(Code.VIP_LEVEL_NO_ENOUGH);
      summons(player).allAtOnce = !!on;
    },
    [Action.UPGRADE_GIRL_SKILL]: (player, { girlID, skillID }) => {
      const bond = bondWith(player, girlID);
      const skill = skillRecords(known[girlID!]!, bond).find(({ id }) => id === skillID);
      if (!skill?.level) return refuse(Code.INVALID_GIRL_SKILL_ID);
      if (skill.level >= HIGHEST_SKILL) refuse(Code.ALREADY_MAX_LEVEL);
      if (bond.exp < skill.upgradeExp!) refuse(Code.EXP_NO_ENOUGH);
      bond.exp -= skill.upgradeExp!;
      bond.taught = { ...bond.taught, [skillID!]: skill.level };
      did(player, 'wifeSkill');
      return '';
    },
  },
  eachSecond: ({ players }) => players.forEach(joinPowerful),
};
