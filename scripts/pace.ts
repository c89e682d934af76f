import { Chance } from '../content/art/kit/chance.ts';
import { Action } from '../content/proto/messages.ts';
import type { RequestId } from '../content/proto/numbers.ts';
import { Life, type Milestone } from './pace/Life.ts';
import { firstHourFaults, isAtTheEnd, meant, neverCounted, offPace } from './pace/verdict.ts';

// Plays the whole game as a greedy player who never pays, and tells how it went. `LUCK` and `WHEN` choose another life.
const luck = new Chance(process.env['LUCK'] ?? 'as ever');
const start = new Date(process.env['WHEN'] ?? '2026-03-11T10:00').getTime();
Math.random = () => luck.next();
Date.now = () => start;

/** The days at which his progress is printed. The meant pace is defined up to the last of them. */
const DAYS = [1, 3, 7, 14, 30, 60, 85];
const LATEST_END = 150;

const doors: Readonly<Record<string, RequestId>> = {
  campaign: Action.START_STAGE_FIGHT,
  school: Action.SEND_HERO_TO_SCHOOL,
  dungeon: Action.DUNGEON_FIGHT,
  wives: Action.RANDOM_PLAY_GIRL,
  visits: Action.VISIT,
  children: Action.TRAIN_CHILD,
  prison: Action.PUNISH_PRISONER,
  'store event': Action.STORE_ACTIVITY_USE_ITEM,
  marriage: Action.GET_GLOBAL_PROPOSALS,
  banquets: Action.ATTEND_BANQUET,
  'his own banquet': Action.HOST_BANQUET,
  alliance: Action.CONSTRUCT_UNION,
  'its bosses': Action.FIGHT_UNION_DUNGEON,
  "a race's prize": Action.ACTIVITY_RANKING_LIST_GET_REWARD,
  lanterns: Action.GET_LOTTERY_ACTIVITY_REWARD,
  academy: Action.ATTEND_ACADEMY_GROUP,
  yamen: Action.BATTLE,
  "a hero's promotion": Action.PROMOTE_HERO,
  trade: Action.TRADE,
  crusade: Action.AGGRESS,
};

const figure = (value: number): string => Number(value.toPrecision(3)).toLocaleString('en');
const print = (...cells: readonly (string | number)[]): void => console.log(`| ${cells.join(' | ')} |`);
const timeOf = (days: number): string => (days < 0.1 ? `minute ${Math.ceil(days * 1440)}` : `day ${days.toFixed(1)}`);

function printRow(when: string, { days, rank, chapter, power, task, heroes, bestLevel, place }: Milestone): void {
  const aim = meant(days);
  const means = DAYS.includes(Math.round(days)) ? `${aim.rank}, ${Math.round(aim.chapter)}, ${figure(aim.power)}` : '';
  print(when, rank, chapter, figure(power), task, heroes, bestLevel, place, means);
}

const life = new Life();
print('', 'rank', 'chapter', 'power', 'main task', 'heroes', 'best level', 'place', 'meant');
print(...Array<string>(9).fill('---'));
life.sit();
printRow(`no waiting (${timeOf(life.age())})`, life.milestone);
life.endFirstHour();
printRow('1 hour', life.milestone);
const faults = firstHourFaults(life);

for (const day of DAYS) {
  life.liveUntil(day);
  printRow(`day ${day}`, life.milestone);
  faults.push(...offPace(life.milestone));
}
let day = DAYS.at(-1)!;
while (!isAtTheEnd(life.milestone) && day < LATEST_END) life.liveUntil(++day);
printRow(`day ${day}`, life.milestone);
if (!isAtTheEnd(life.milestone)) faults.push(`After ${day} days he hasn't come to the end.`);

const met = Object.entries(doors).map(([name, id]) => ({ name, days: life.age(life.me.firstAsked.get(id) ?? Infinity) }));
faults.push(...met.flatMap(({ name, days }) => (days < Infinity ? [] : `He has never met: ${name}.`)), ...neverCounted(life));
const meetings = met.toSorted((a, b) => a.days - b.days).map(({ name, days }) => `${name} (${timeOf(days)})`);
console.log(`\nHe meets ${meetings.join(', ')}.`);
console.log(`He plays ${Math.round(life.me.busy / 60 / day)} minutes a day.\n`);
console.log(faults.join('\n') || 'The game keeps its pace, and can be played to its end without paying.');
process.exitCode = Number(faults.length > 0);
