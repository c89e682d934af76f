import { achievement, achievementLadders } from '../../content/config/achievement.ts';
import { lastChapter } from '../../content/config/chapters.ts';
import { dailyDuties, dailyTask } from '../../content/config/dailyTask.ts';
import type { Measure } from '../../content/config/deeds.ts';
import { careerLevels } from '../../content/config/level.ts';
import { mainTask } from '../../content/config/mainTask.ts';
import { chapterOn, powerAt, rankAt } from '../../content/config/pace.ts';
import { DAY, MINUTE } from '../../world/calendar.ts';
import { measure } from '../../world/measures.ts';
import type { Life, Milestone } from './Life.ts';

/** The player may be ahead of the meant pace, or behind it, by this factor. */
const LEEWAY = 1.5;
/** The first tasks of the main line lead through all parts of the game. So many of them should be done within the first hour. */
const FIRST_HOUR_TASKS = 58;
/** Minutes that one of these tasks may take, and minutes of the first hour in which there may be nothing to do. */
const [LONGEST_TASK, MOST_IDLE] = [10, 15];
const forPayers: readonly Measure[] = ['vipLevel', 'monthCard', 'yearCard'];

/** How far an active player is meant to be after so many days. */
export function meant(days: number) {
  const chapter = chapterOn(days);
  return { rank: Math.floor(rankAt(chapter)), chapter: Math.min(chapter, lastChapter), power: powerAt(chapter) };
}

/** Tells where he is too far from the meant pace. In the last chapter his power may grow on: no further enemy is measured by it. */
export const offPace = (stone: Milestone): string[] =>
  Object.entries(meant(stone.days)).flatMap(([what, value]) => {
    const reached = stone[what as 'rank'];
    const mayBeAhead = what === 'power' && stone.chapter === lastChapter;
    const isNear = reached >= value / LEEWAY && (mayBeAhead || reached <= value * LEEWAY);
    return isNear ? [] : `Day ${Math.round(stone.days)}: his ${what} is ${reached}, and meant to be ${Math.round(value)}.`;
  });

export function firstHourFaults(life: Life): string[] {
  const ends = [0, ...life.me.finished.map((time) => (life.age(time) * DAY) / MINUTE), Infinity];
  const slow = ends
    .slice(0, FIRST_HOUR_TASKS)
    .flatMap((start, done) => (ends[done + 1]! - start > LONGEST_TASK ? [done + 1] : []));
  const idle = life.idle / MINUTE;
  return [
    ...slow.map((id) => `In his first hour the main line stands still at task ${id}: ${mainTask[id]!.desc}.`),
    ...(idle > MOST_IDLE ? [`He has nothing to do for ${idle} minutes of his first hour.`] : []),
  ];
}

export const isAtTheEnd = ({ task, rank, chapter }: Milestone): boolean =>
  !mainTask[task] && !careerLevels[rank + 1] && chapter === lastChapter;

/** Daily tasks and achievements that he has never reached, although they don't need a payment. */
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
