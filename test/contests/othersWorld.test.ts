// @vitest-environment node
import { expect, test } from 'vitest';
import { crusadeChapter, yamenHeroes } from '../../content/config/doors.ts';
import { tradeRank } from '../../content/config/expeditions.ts';
import { Action, Response } from '../../content/proto/messages.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { scoreIn } from '../../world/features/activities/scores.ts';
import { toolsOf } from '../../world/features/activities/throws.ts';
import { runningTurns } from '../../world/features/activities/turns.ts';
import { courtOf, scoreOf } from '../../world/features/contests/yamen/facts.ts';
import { measure } from '../../world/measures.ts';
import { peopleOf } from '../../world/people/people.ts';
import { newcomer, wait } from '../world/newcomer.ts';
import { fillHouse } from './yamen/house.ts';

test(
  'for thirty days nobody simulated scores where he is not let in, and whatever is told of him shows in his score',
  { timeout: 120_000 },
  () => {
    const one = newcomer();
    one.world.happen(() => fillHouse(one.player, 60));
    let [news, throws] = [0, 0];
    for (let day = 0; day < 30; day++) {
      wait(one, DAY / 2);
      wait(one, DAY / 2 - HOUR);
      const people = new Map(peopleOf(one.player).map((person) => [person.name, person]));
      for (const person of people.values()) {
        if (measure(person, 'tradeWin')) expect(person.rank).toBeGreaterThanOrEqual(tradeRank);
        if (measure(person, 'crusadeWin')) expect(person.chapter).toBeGreaterThan(crusadeChapter);
        if (scoreOf(person)) expect(person.heroIDs.length).toBeGreaterThanOrEqual(yamenHeroes);
      }
      for (const { attacker, winNum, time } of courtOf(one.player).news.filter(({ time }) => time > one.world.now - DAY)) {
        news++;
        expect(scoreOf(people.get(attacker)!), `${attacker}, ${time}`).toBeGreaterThanOrEqual(winNum);
      }
      for (const turn of runningTurns(one.world).filter(({ type }) => type === 'store')) {
        one.ask(Action.STORE_ACTIVITY_GET_INFO, { activityID: turn.id });
        for (const { userName, itemID } of one.got(Response.STORE_ACTIVITY)!.news) {
          throws++;
          const tool = toolsOf(turn.id).find(({ id }) => id === itemID)!;
          expect(scoreIn(turn, people.get(userName!)!)).toBeGreaterThanOrEqual(tool.score);
        }
      }
    }
    expect([news > 0, throws > 0]).toEqual([true, true]);
  },
);
