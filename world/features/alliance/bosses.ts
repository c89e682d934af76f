import { type ItemName, itemID } from '../../../content/config/items/all.ts';
import {
  Action,
  Code,
  type Draft,
  OpenUnionDungeon,
  Response,
  Union,
  UnionDungeon,
  UnionNews,
} from '../../../content/proto/messages.ts';
import { isWithin, opening } from '../../calendar.ts';
import { less } from '../../exchange.ts';
import { dayOf } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { Person } from '../../people/Person.ts';
import { nameOf, type Somebody } from '../../people/somebody.ts';
import { refuse } from '../../Refusal.ts';
import { sum } from '../../sum.ts';
import { canStrike, hasStruck } from '../../weary.ts';
import type { World } from '../../World.ts';
import { heroAttack } from '../heroes/heroes.ts';
import { pay, receive, resources } from '../items/purse.ts';
import { type Alliance, type Boss, levelOf, playersOf, report } from './alliances.ts';
import { ownAlliance } from './rights.ts';
import { contribute } from './works.ts';

const { WAIT, RUN, END } = UnionDungeon.Status;
const { FORTUNE, GOLD } = OpenUnionDungeon.Type;

/** A boss who isn't beaten when these hours end has escaped. */
export const bossHours = { startTime: { hour: 0, minute: 0 }, endTime: { hour: 23, minute: 30 } };
const SHOWN_BLOWS = 50;

/** What the last blow against each boss earns. */
export const trophies: readonly ItemName[] = [
  '木宝箱',
  '木宝箱',
  '铁宝箱',
  '铁宝箱',
  '银宝箱',
  '银宝箱',
  '金宝箱',
  '金宝箱',
  '玉宝箱',
  '龙纹宝箱',
];

/** A boss's health, rewards and prices. Each level of an alliance unlocks one more boss. */
export const termsOf = (id: number) => ({
  maxHP: 20_000 * 2 ** (id - 1),
  rewardContribution: 200 * id,
  rewardUnionExp: 100 * id,
  openNeedFortune: 100 * id,
  openNeedGold: 80 * id,
});

const hpOf = ({ id, blows }: Boss): number => termsOf(id).maxHP - sum(blows.map(({ damage }) => damage));
export const endOf = ({ opened }: Boss): number => opening(bossHours, opened).until;
export const isRunning = (boss: Boss, now: number): boolean => hpOf(boss) > 0 && now < endOf(boss);

/** The contribution that a blow earns: a share of the boss's, by the damage, but at least 1. */
const earned = (id: number, damage: number): number =>
  Math.max(1, Math.round((termsOf(id).rewardContribution * damage) / termsOf(id).maxHP));

export const bossesToday = (alliance: Alliance, now: number): Boss[] =>
  alliance.bosses.filter(({ opened }) => dayOf(opened) === dayOf(now));
const openedBoss = (alliance: Alliance, id: number | null, now: number) =>
  bossesToday(alliance, now).find((boss) => boss.id === id);

function bossLine(id: number, boss: Boss | undefined, now: number): Draft<UnionDungeon> {
  const terms = { id, ...termsOf(id) };
  if (!boss) return { ...terms, status: WAIT, hp: terms.maxHP, remainTime: 0 };
  const runs = isRunning(boss, now);
  return { ...terms, status: runs ? RUN : END, hp: hpOf(boss), remainTime: runs ? endOf(boss) - now : 0 };
}

function damageRank(boss: Boss): Draft<UnionDungeon.DamageRank> {
  const { id, blows } = boss;
  const users = [...new Set(blows.map(({ num }) => num))]
    .map((num) => blows.filter((blow) => blow.num === num))
    .map((own) => ({
      id: own[0]!.num,
      name: own.at(-1)!.userName,
      damage: sum(own.map(({ damage }) => damage)),
      contribution: sum(own.map(({ damage }) => earned(id, damage))),
    }))
    .toSorted((a, b) => b.damage - a.damage)
    .map((user, index) => ({ ...user, rank: index + 1 }));
  return hpOf(boss) ? { users } : { users, killerName: blows.at(-1)!.userName, unionExp: termsOf(id).rewardUnionExp };
}

const bossCard = (boss: Boss, now: number): Draft<UnionDungeon> => ({
  ...bossLine(boss.id, boss, now),
  fightRecords: boss.blows
    .map(({ userName, heroID, damage, time }, index) => ({ id: index + 1, userName, heroID, damage, time }))
    .slice(-SHOWN_BLOWS)
    .toReversed(),
  damageRank: damageRank(boss),
});

/** Sends the list of bosses. It is sent alone: in a push with this list clients don't notice that a player has joined or left. */
function tellBosses(world: World, alliance: Alliance, listeners = playersOf(world, alliance)): void {
  const ids = Array.from({ length: levelOf(alliance) }, (_, index) => index + 1);
  const dungeons = ids.map((id) => bossLine(id, openedBoss(alliance, id, world.now), world.now));
  for (const player of listeners) player.tell(Response.UNION_DATA, { union: { dungeons } });
}

/** Tells the members when a boss has escaped or a new day has begun, because clients don't change their lists by themselves. */
export function passTime(world: World, alliance: Alliance): void {
  const today = bossesToday(alliance, world.now);
  const past = today.filter((boss) => !boss.isPast && endOf(boss) <= world.now);
  for (const boss of past) boss.isPast = true;
  if (!past.length && today.length === alliance.bosses.length) return;
  alliance.bosses = today;
  tellBosses(world, alliance);
}

/** Opens a boss. The caller must have taken the price. */
export function openBoss(alliance: Alliance, one: Somebody, id: number, type: OpenUnionDungeon.Type, time: number): void {
  const value = termsOf(id)[type === GOLD ? 'openNeedGold' : 'openNeedFortune'];
  alliance.bosses = [...bossesToday(alliance, time), { id, opened: time, blows: [] }];
  report(alliance, time, { type: UnionNews.Type.OPEN_DUNGEON, actor: nameOf(one), openDungeon: { dungeonID: id, type, value } });
  tellBosses(one.world, alliance);
}

export function strike(alliance: Alliance, boss: Boss, one: Somebody, hero: { id: number; attack: number }, time: number) {
  const damage = Math.min(Math.round(hero.attack), hpOf(boss));
  const contribution = earned(boss.id, damage);
  boss.blows.push({ num: one.num, userName: nameOf(one), heroID: hero.id, damage, time: Math.round(time) });
  contribute(alliance, one, contribution);
  const killReward = hpOf(boss) ? null : { id: itemID(trophies[boss.id - 1]!), count: 1 };
  if (killReward) {
    alliance.exp += termsOf(boss.id).rewardUnionExp;
    if (!(one instanceof Person)) receive(one, killReward);
    const killBoss = { dungeonID: boss.id, reward: killReward };
    report(alliance, time, { type: UnionNews.Type.KILL_BOSS, actor: nameOf(one), killBoss });
  }
  tellBosses(one.world, alliance);
  return { damage, contribution, kill: !!killReward, killReward };
}

export const bossRequests: Feature['requests'] = {
  [Action.GET_UNION_DUNGEONS]: (player) => tellBosses(player.world, ownAlliance(player), [player]),
  [Action.OPEN_UNION_DUNGEON]: (player, { dungeonID, type }) => {
    if (type !== GOLD && type !== FORTUNE) return refuse(Code.INVALID_ID);
    const alliance = ownAlliance(player, type === GOLD ? Union.Job.JOB_ELITE : Union.Job.JOB_VICE_PRESIDENT);
    const { now } = player;
    if (!dungeonID || dungeonID > levelOf(alliance)) return refuse(Code.INVALID_ID);
    const opened = openedBoss(alliance, dungeonID, now);
    // Another member has just opened this boss and paid for it.
    if (opened && isRunning(opened, now)) return;
    if (opened || !isWithin(opening(bossHours, now), now)) refuse(Code.UNION_DUNGEON_END);
    const { openNeedGold, openNeedFortune } = termsOf(dungeonID);
    if (type === GOLD) pay(player, { id: resources.gold, count: openNeedGold });
    else alliance.fortune = less(alliance.fortune, openNeedFortune, Code.UNION_FORTUNE_NO_ENOUGH);
    openBoss(alliance, player, dungeonID, type, now);
  },
  [Action.ENTER_UNION_DUNGEON]: (player, { dungeonID }) => {
    const boss = openedBoss(ownAlliance(player), dungeonID, player.now) ?? refuse(Code.INVALID_ID);
    player.tell(Response.UNION_DUNGEON, bossCard(boss, player.now));
  },
  [Action.FIGHT_UNION_DUNGEON]: (player, { dungeonID, heroID }) => {
    const alliance = ownAlliance(player);
    const boss = openedBoss(alliance, dungeonID, player.now) ?? refuse(Code.UNION_DUNGEON_END);
    if (!isRunning(boss, player.now)) refuse(hpOf(boss) ? Code.UNION_DUNGEON_END : Code.UNION_DUNGEON_DEAD);
    const id = heroID ?? 0;
    const attack = heroAttack(player, id) ?? refuse(Code.INVALID_HERO_ID);
    if (!canStrike(player, 'union_dungeon', id)) refuse(Code.VIGOR_NO_ENOUGH);
    hasStruck(player, 'union_dungeon', id);
    const result = strike(alliance, boss, player, { id, attack }, player.now);
    player.tell(Response.FIGHT_UNION_DUNGEON_RESULT, { ...result, dungeon: bossCard(boss, player.now) });
  },
};
