import { achievement, achievementLadders } from '../../content/config/achievement.ts';
import { lastChapter } from '../../content/config/chapters.ts';
import { dailyDuties, dailyTask } from '../../content/config/dailyTask.ts';
import type { Measure } from '../../content/config/deeds.ts';
import { careerLevels } from '../../content/config/level.ts';
import { mainTask } from '../../content/config/mainTask.ts';
import { chapterOn, powerAt, rankAt } from '../../content/config/pace.ts';
import { MINUTE } from '../../world/calendar.ts';
import { measure } from '../../world/measures.ts';
import type { Life, Milestone } from './Life.ts';

/** By this factor he may be ahead of the meant pace, or behind. */
const LEEWAY = 1.5;
/** Minutes of the first hour with nothing to do: before one main task, and in all. */
const [LONGEST_WAIT, ALL_WAITS] = [10, 15];
/** By then he has met every room of the house. */
const FIRST_HOUR_TASKS = 50;
const forPayers: readonly Measure[] = ['vipLevel', 'monthCard', 'yearCard'];

/** Where an active player is meant to be. */
export function meant(days: number) {
  const chapter = chapterOn(days);
  return { rank: Math.floor(rankAt(chapter)), chapter: Math.min(chapter, lastChapter), power: powerAt(chapter) };
}

export const offPace = (stone: Milestone): string[] =>
  Object.entries(meant(stone.days)).flatMap(([what, value]) => {
    const reached = stone[what as 'rank'];
    const isNear = reached <= value * LEEWAY && reached >= value / LEEWAY;
    return isNear ? [] : `Day ${Math.round(stone.days)}: his ${what} is ${reached}, and meant to be ${Math.round(value)}.`;
  });

export function firstHourFaults({ idle, milestone: { task } }: Life): string[] {
  const waits = [...idle].map(([id, seconds]) => ({ id, minutes: seconds / MINUTE }));
  const all = waits.reduce((sum, { minutes }) => sum + minutes, 0);
  return [
    ...waits.flatMap(({ id, minutes }) =>
      minutes > LONGEST_WAIT ? `He waits ${minutes} minutes at task ${id}: ${mainTask[id]!.desc}.` : [],
    ),
    ...(all > ALL_WAITS ? [`He waits for ${all} minutes of his first hour.`] : []),
    ...(task <= FIRST_HOUR_TASKS ? [`His first hour ends at task ${task}: ${mainTask[task]!.desc}.`] : []),
  ];
}

export const isAtTheEnd = ({ task, rank, chapter }: Milestone): boolean =>
  !mainTask[task] && !careerLevels[rank + 1] && chapter === lastChapter;

/** What has never paid him, and needs no payment. */
export const neverCounted = ({ me, dailyTasks }: Life): string[] => [
  ...Object.entries(dailyDuties).flatMap(([id, { deed }]) =>
    forPayers.includes(deed) || dailyTasks.has(Number(id))
      ? []
      : `He has never done the daily task ${dailyTask[Number(id)]!.title}.`,
  ),
  ...Object.entries(achievementLadders).flatMap(([id, { measure: what, stages }]) =>
    forPayers.includes(what) || measure(me, what) >= stages[0]!.value
      ? []
      : `He has no stage of ${achievement[Number(id)]!.desc}.`,
  ),
];
