import type { Measure } from '../../content/config/deeds.ts';
import { crusadeChapter, prisonChapter, visitRank, yamenHeroes } from '../../content/config/doors.ts';
import { tradeRank } from '../../content/config/expeditions.ts';
import type { Person } from './Person.ts';

type Growth = (days: number, person: Person) => number;

const daily =
  (times: number): Growth =>
  (days) =>
    times * days;

/** Grows faster than the days, because players earn and spend more and more. */
const mounting =
  (onFirstDay: number, steepness = 1.9): Growth =>
  (days) =>
    onFirstDay * days ** steepness;

/** Conditions for measures that don't count for everybody from the first day on. */
export const doors: { readonly [What in Measure]?: (person: Person) => boolean } = {
  yamenScore: ({ heroIDs }) => heroIDs.length >= yamenHeroes,
  challengeLetter: ({ heroIDs }) => heroIDs.length >= yamenHeroes,
  crusadeWin: ({ chapter }) => chapter > crusadeChapter,
  tradeWin: ({ rank }) => rank >= tradeRank,
  visit: ({ rank }) => rank >= visitRank,
  punish: ({ chapter }) => chapter > prisonChapter,
};

/** What a simulated player has reached after so many days of active play. Nothing compares players by other measures. */
export const usual: { readonly [What in Measure]?: Growth } = {
  careerLevel: (_, { rank }) => rank,
  vipLevel: (_, { vipLevel }) => vipLevel,
  power: (_, { power }) => power,
  campaign: (_, { chapter }) => chapter,
  heroes: (_, { heroIDs }) => heroIDs.length,
  login: (_, { days }) => days,
  goldSpent: (days, { vipLevel }) => 200 * (1 + vipLevel) * days,
  goldCharged: (days, { vipLevel }) => 40 * vipLevel ** 2 * days,
  coinSpent: mounting(250_000),
  grainSpent: mounting(130_000),
  soldiersSpent: mounting(190_000),
  intimacy: mounting(17, 1.3),
  charm: daily(40),
  business: daily(55),
  agriculture: daily(55),
  military: daily(55),
  affair: daily(30),
  energyPill: daily(1),
  vigourPill: daily(2),
  staminaPill: daily(1),
  challengeLetter: daily(1),
  scroll: daily(10),
  study: daily(25),
  warlordKill: daily(0.05),
  yamenScore: daily(40),
  crusadeWin: daily(25),
  tradeWin: daily(25),
  punish: daily(15),
  summons: daily(14),
  visit: daily(14),
  marriage: daily(0.8),
};
