import { expect, test } from 'vitest';
import { heroOffers } from '../../content/config/activityPrizes.ts';
import { books, type Attribute } from '../../content/config/book.ts';
import { gifts, vipGifts } from '../../content/config/gift.ts';
import { heroArrivals, heroBooks, heroes } from '../../content/config/hero.ts';
import { mainDuties } from '../../content/config/mainTask.ts';

const redeemed = 1019;

test('every hero joins in one way and no other', () => {
  const { start, ranks, mainLine } = heroArrivals;
  const given = [gifts, vipGifts].flatMap(Object.values).flatMap(({ heroID }) => heroID ?? []);
  const recruited = Object.values(heroOffers).flatMap(({ prices }) => Object.keys(prices).map(Number));
  const joined = [start, redeemed, ...Object.values(ranks), ...mainLine, ...given, ...recruited];
  expect(joined.toSorted((a, b) => a - b)).toEqual(Object.keys(heroes).map(Number));
});

test('the main line wants a hero raised only after the hero has joined', () => {
  const house = new Set([heroArrivals.start]);
  for (const [task, { kind, target, params, unlockHeroID }] of Object.entries(mainDuties)) {
    if (kind === 'careerLevel') house.add(heroArrivals.ranks[target] ?? 0);
    if (kind === 'heroLevel') expect([task, house.has(params[0]!)]).toEqual([task, true]);
    house.add(unlockHeroID);
  }
});

test('the main line brings each of its heroes once, in the order in which simulated players win them', () => {
  const joined = Object.values(mainDuties).flatMap(({ unlockHeroID }) => unlockHeroID || []);
  expect(joined).toEqual(heroArrivals.mainLine);
});

test('a new hero has some aptitude in each attribute, and less than a hundred in all', () => {
  for (const [hero, names] of Object.entries(heroBooks)) {
    const aptitude: Record<Attribute, number> = { force: 0, intelligence: 0, politics: 0, charm: 0 };
    for (const name of names) aptitude[books[name].attribute] += books[name].star;
    const stars = Object.values(aptitude);
    expect([hero, Math.min(...stars) > 0, stars.reduce((a, b) => a + b) < 100]).toEqual([hero, true, true]);
  }
});
