// @vitest-environment node
import { expect, test } from 'vitest';
import { gifts } from '../../content/config/gift.ts';
import { heroBooks, heroes } from '../../content/config/hero.ts';
import { heroRanks, promotionItems } from '../../content/config/heroStatus.ts';
import { careerLevels } from '../../content/config/level.ts';
import { numbered } from '../../content/config/numbered.ts';
import { shopItems, shopPacks } from '../../content/config/shop.ts';
import { unionCopy } from '../../content/config/unionCopy.ts';
import { Gift } from '../../content/proto/messages.ts';
import { trophies } from '../../world/features/alliance/bosses.ts';
import { congratulations } from '../../world/features/home/letters.ts';

const [, ...promotions] = Object.keys(careerLevels);
const [, ...honours] = Object.keys(heroRanks);

// The second table must have a row for each row of the first. If one is missing, players don't get the records that need it.
test.each([
  ['hero', 'what he has read', Object.keys(heroes), heroBooks],
  ['rank of nobility', 'what it costs', honours, promotionItems],
  ['official rank', 'a letter', promotions, congratulations],
  ['boss of the alliances', 'a trophy', Object.keys(unionCopy), numbered(trophies)],
  ['gift', 'what it holds', Object.values(Gift.ID).map(String), gifts],
])('every %s has %s', (_, __, wanted, table) => {
  expect(Object.keys(table)).toEqual(wanted);
});

// Purchases are counted by these numbers, so two offers with the same one would be sold as one.
test.each([
  ['good', shopItems],
  ['pack', shopPacks],
])('every %s of the shop has a number of its own', (_, offers) => {
  expect(new Set(offers.map(({ id }) => id)).size).toBe(offers.length);
});
