import type { Measure } from '../content/config/deeds.ts';
import type { Person } from './Person.ts';

type Growth = (days: number, person: Person) => number;

const daily =
  (times: number): Growth =>
  (days) =>
    times * days;

/** What is spent grows with what is earned. */
const mounting =
  (onFirstDay: number): Growth =>
  (days) =>
    onFirstDay * days ** 1.6;

/** What a simulated player has reached after so many days of active play. Nobody compares what isn't listed. */
export const usual: { readonly [What in Measure]?: Growth } = {
  careerLevel: (_, { rank }) => rank,
  vipLevel: (_, { vipLevel }) => vipLevel,
  power: (_, { power }) => power,
  campaign: (_, { chapter }) => chapter,
  heroes: (_, { heroes }) => heroes.length,
  login: (_, { days }) => days,
  goldSpent: (days, { vipLevel }) => 200 * (1 + vipLevel) * days,
  goldCharged: (days, { vipLevel }) => 40 * vipLevel ** 2 * days,
  coinSpent: mounting(100_000),
  grainSpent: mounting(40_000),
  soldiersSpent: mounting(40_000),
  intimacy: daily(25),
  charm: daily(20),
  business: daily(50),
  agriculture: daily(50),
  military: daily(50),
  affair: daily(22),
  energyPill: daily(2),
  vigourPill: daily(2),
  staminaPill: daily(2),
  challengeLetter: daily(2),
  scroll: daily(10),
  study: daily(7),
  warlordKill: daily(0.05),
  allianceExp: daily(120),
  yamenScore: daily(40),
  banquetScore: daily(700),
  crusadeWin: daily(25),
  tradeWin: daily(25),
  punish: daily(20),
  summons: daily(14),
  visit: daily(14),
  marriage: daily(0.8),
};
