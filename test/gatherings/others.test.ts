// @vitest-environment node
import { expect, test } from 'vitest';
import { academyConf, academyRate } from '../../content/config/academy.ts';
import { banquetRank, banquetVisits } from '../../content/config/banquet.ts';
import { DAY } from '../../world/calendar.ts';
import { dayOf } from '../../world/facts.ts';
import { chatFeature } from '../../world/features/alliance/chat.ts';
import { guestsOf, house } from '../../world/features/gatherings/feasts.ts';
import { academy, courseOf } from '../../world/features/gatherings/groups.ts';
import { giftOf } from '../../world/features/gatherings/parties.ts';
import { endOf, LASTS } from '../../world/features/gatherings/Venue.ts';
import { measure } from '../../world/measures.ts';
import { peopleOf } from '../../world/people/people.ts';
import { sum } from '../../world/sum.ts';
import { newcomer } from '../world/newcomer.ts';

/** All banquets and study groups that simulated players hold in the first thirty days. */
function firstMonth() {
  const { player, world } = newcomer();
  const [feasts, groups] = [house.running(player), academy.running(player)];
  for (let time = 0; time < 30 * DAY; time += LASTS) {
    world.moveClock(LASTS);
    feasts.push(...house.running(player));
    groups.push(...academy.running(player));
  }
  return { player, world, feasts, groups };
}

/** The stays that begin before the same person's last one has ended. */
function overlaps(stays: readonly { readonly num: string; readonly from: number; readonly until: number }[]) {
  const last = new Map<string, number>();
  return stays
    .toSorted((a, b) => a.from - b.from)
    .filter(({ num, from, until }) => {
      const isTooSoon = from < (last.get(num) ?? 0);
      last.set(num, until);
      return isTooSoon;
    });
}

test('for thirty days no simulated player is where no real one could be', () => {
  const { world, feasts, groups } = firstMonth();
  expect([feasts.length, groups.length].map((count) => Math.round(count / 200))).toEqual([10, 7]);

  const studies = groups.flatMap((group) => courseOf(world, group).stints.map((stint) => ({ ...stint, group })));
  const guests = feasts.flatMap((feast) => guestsOf(world, feast));
  const ranks = (all: readonly { readonly who: { readonly rank: number } }[]) => Math.min(...all.map(({ who }) => who.rank));
  expect(Math.min(...feasts.map((feast) => feast.host.rank), ranks(guests))).toBe(banquetRank);
  expect(ranks(studies)).toBe(academyConf.unlockCareerLevel);
  expect(Math.min(...groups.map(({ host }) => academyRate(host.rank)))).toBe(academyRate(academyConf.unlockCareerLevel));

  expect(overlaps(feasts.map((feast) => ({ num: feast.host.num, from: feast.from, until: endOf(feast) })))).toEqual([]);
  const seats = studies.map(({ who, from, lost, group }) => {
    const until = (lost?.time ?? endOf(group)) + academyConf.cooldownTime;
    return { num: who.num, from, until };
  });
  expect(overlaps(seats)).toEqual([]);
  const visits = new Map<string, number>();
  for (const { who, time } of guests) {
    const day = `${who.num} ${dayOf(time)}`;
    visits.set(day, (visits.get(day) ?? 0) + 1);
  }
  expect(Math.max(...visits.values())).toBe(banquetVisits);
});

test('the ranking of banquets is the sum of the banquets that are seen', () => {
  const { player, world, feasts } = firstMonth();
  const people = peopleOf(player);
  const [from, until] = [people[0]!.time - 20 * DAY, people[0]!.time];
  const seen = new Map<string, number>();
  const add = (num: string, time: number, score: number): void => {
    if (from < time && time <= until && score > 0) seen.set(num, (seen.get(num) ?? 0) + score);
  };
  for (const feast of feasts) {
    const gifts = guestsOf(world, feast).map((guest) => ({ ...guest, score: giftOf(guest).score }));
    for (const { who, time, score } of gifts) add(who.num, time, score);
    add(feast.host.num, endOf(feast), sum(gifts.map(({ score }) => score)));
  }
  const gained = people.map((person) => measure(person, 'banquetScore') - measure(person.at(from), 'banquetScore'));
  expect(gained).toEqual(people.map(({ num }) => seen.get(num) ?? 0));
});

test('nobody simulated talks before he has the rank or the VIP level for it', () => {
  const client = newcomer();
  const { localHistory, crossHistory } = chatFeature.records!.channelData!(client.player);
  const speakers = [localHistory, crossHistory].flatMap((history) => history!.sentences!.map(({ user }) => user!));
  const mute = speakers.filter(({ careerLevel, vipLevel }) => (careerLevel as number) < 4 && !vipLevel);
  expect([speakers.length, mute]).toEqual([40, []]);
});
