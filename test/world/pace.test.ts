// @vitest-environment node
import { expect, test } from 'vitest';
import { Life } from '../../scripts/pace/Life.ts';
import { firstHourFaults, offPace } from '../../scripts/pace/verdict.ts';

// This test plays only some days. `npm run pace` plays on to the end of the game.
test('a greedy newcomer hardly waits in his first hour, and keeps the meant pace in his first days', () => {
  const life = new Life();
  life.sit();
  life.endFirstHour();
  expect(firstHourFaults(life)).toEqual([]);
  for (const day of [1, 3]) {
    life.liveUntil(day);
    expect(offPace(life.milestone)).toEqual([]);
  }
  // By then the main tasks have brought him into an alliance, or ask him to join one.
  expect(life.milestone.task).toBeGreaterThan(90);
});
