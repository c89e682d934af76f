import { expect, test } from 'vitest';
import { blowPoints } from '../../content/config/dungeonRules.ts';
import { itemID } from '../../content/config/items/all.ts';
import { Action, Code, Dungeon, Response } from '../../content/proto/messages.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { deeds } from '../../world/deeds.ts';
import { endOfDay } from '../../world/facts.ts';
import { runningTurns } from '../../world/features/activities/turns.ts';
import { earnings, killersOf, raidOf } from '../../world/features/campaign/raid.ts';
import { heroes } from '../../world/features/heroes/heroes.ts';
import { huntReport } from '../../world/features/home/letters.ts';
import { count, owned } from '../../world/features/items/purse.ts';
import { Client, newAccount, type Newcomer, newcomer, wait } from '../world/newcomer.ts';

const { MONGOLIAN_ARMY, WARLORD } = Dungeon.ID;
const START = 1000;

/** Moves the clock to an hour of today. Hours from 24 on are tomorrow's. */
const goTo = (one: Newcomer, hour: number): void => wait(one, endOfDay(one.world.now) - DAY + hour * HOUR - one.world.now);
const strike = (one: Newcomer, id: Dungeon.ID, heroID = START) => one.ask(Action.DUNGEON_FIGHT, { id, heroID }).code;
function record(one: Newcomer) {
  one.ask(Action.GET_DUNGEON);
  return one.got(Response.DUNGEON)!;
}

test('a blow counts only in the stage that is open, once for each hero, and the king finds them rested', () => {
  const one = newcomer();
  goTo(one, 24 + 8);
  expect(strike(one, MONGOLIAN_ARMY)).toBe(Code.END);
  goTo(one, 9);
  expect([strike(one, WARLORD), strike(one, MONGOLIAN_ARMY, 1)]).toEqual([Code.END, Code.INVALID_HERO_ID]);
  expect([strike(one, MONGOLIAN_ARMY), strike(one, MONGOLIAN_ARMY)]).toEqual([Code.SUCCESS, Code.VIGOR_NO_ENOUGH]);
  // The wave isn't beaten, but every blow earns credits.
  expect([raidOf(one.player).wave, earnings(one.player).credits]).toEqual([1, blowPoints]);
  goTo(one, 15);
  expect(strike(one, MONGOLIAN_ARMY)).toBe(Code.END);
  goTo(one, 16);
  expect([strike(one, WARLORD), strike(one, WARLORD)]).toEqual([Code.SUCCESS, Code.VIGOR_NO_ENOUGH]);
  goTo(one, 23);
  expect(strike(one, WARLORD)).toBe(Code.END);

  goTo(one, 24 + 9);
  one.world.happen(() => (heroes(one.player)[START]!.pills.force = 1e12));
  const before = { ...owned(one.player) };
  strike(one, MONGOLIAN_ARMY);
  const [loot] = one.got(Response.FIGHT_MONGOLIAN_ARMY_RESULT)!.rewards;
  expect(count(one.player, loot!.id!)).toBe(1 + (before[loot!.id!] ?? 0));
});

test('left to the simulated players the waves fall, and the king dies on some days and flees on others', () => {
  const one = newcomer();
  const ends = new Set<boolean | null>();
  for (let day = 0; day < 40 && ends.size < 2; day++) {
    goTo(one, 24 + 12);
    const { batch, recentReports } = record(one).mongolianArmy!;
    expect(recentReports[0]?.batch).toBe(batch! - 1);
    goTo(one, 18);
    const { hp, hpMax, result, damageRank } = record(one).warlord!;
    expect([hp! > 0 && hp! < hpMax!, result, damageRank!.users.length > 5]).toEqual([true, null, true]);
    goTo(one, 23);
    const { warlord } = record(one);
    expect([warlord!.hp === 0, warlord!.result!.reward]).toEqual([warlord!.result!.win, null]);
    ends.add(warlord!.result!.win);
  }
  expect(ends.size).toBe(2);
});

test('while fallen kings are counted one falls every day, so that seven days can bring seven', () => {
  const one = newcomer();
  const isCounted = () => runningTurns(one.world).some(({ type, id }) => type === 'time' && id === 19);
  while (!isCounted()) goTo(one, 24 + 1);
  let days = 0;
  for (; isCounted(); goTo(one, 24 + 1)) {
    goTo(one, 23);
    expect(record(one).warlord!.result!.win).toBe(true);
    days++;
  }
  expect(days).toBe(7);
});

test('a hunter who is away when another kills the king is rewarded all the same, once, and reads of it if he comes back too late', () => {
  const one = newcomer();
  const account = newAccount(one.world, '新来');
  const letters = () => {
    const back = new Client(one.world);
    back.ask(Action.LOGIN, account);
    const { misc, outdoor } = back.got(Response.GAME)!;
    back.session.close();
    const rank = outdoor?.dungeon?.warlord?.result?.reward?.rank;
    return { rank, letters: misc!.mails.filter(({ title }) => title === huntReport(1, '').title).length };
  };
  const hunt = () => {
    one.ask(Action.LOGIN, account);
    goTo(one, 24 + 16);
    // Leaves the king one hit point, so that the next blow of any other player kills him.
    one.world.happen(() => (heroes(one.player)[START]!.pills.force = 1000));
    strike(one, WARLORD);
    const { hp } = record(one).warlord!;
    one.world.happen(() => void (raidOf(one.player).damage[one.player.num]! += hp! - 1));
    one.session.close();
  };
  hunt();
  wait(one, HOUR);
  expect(letters()).toEqual({ rank: 1, letters: 0 });
  const { score } = earnings(one.player);
  expect([score, count(one.player, itemID('汗血宝马')), deeds(one.player).warlordKill]).toEqual([310, 1, 1]);
  hunt();
  for (const seconds of [2 * DAY, HOUR]) wait(one, seconds);
  expect([earnings(one.player), deeds(one.player).warlordKill]).toEqual([{ score: 2 * score, credits: 2 * score }, 2]);
  expect(killersOf(one.player).map(({ userName }) => userName)).not.toContain('新来');
  for (let visit = 0; visit < 2; visit++) expect(letters()).toEqual({ rank: undefined, letters: 1 });
});

test.each([
  ['blow', Action.DUNGEON_FIGHT, { id: WARLORD, heroID: 1 }],
  ['purchase', Action.BUY_DUNGEON_CREDIT_GOOD, { id: 99 }],
] as const)(
  'a %s that is refused right after the king has fallen neither takes the prize nor brings it twice',
  (_, action, slip) => {
    const one = newcomer();
    goTo(one, 24 + 16);
    strike(one, WARLORD);
    const { hp } = record(one).warlord!;
    one.world.happen(() => void (raidOf(one.player).damage[one.player.num]! += hp! - 1));
    one.world.moveClock(HOUR);
    // Another player's blow is due by now. This change makes the record anew, and the world finds that the king has fallen.
    one.world.happen(() => earnings(one.player).credits++);
    expect(one.ask(action, slip).code).not.toBe(Code.SUCCESS);
    one.world.tick();
    expect([earnings(one.player).score, deeds(one.player).warlordKill]).toEqual([310, 1]);
  },
);

test('credit buys each good so often a day, and the score stays', () => {
  const one = newcomer();
  const buy = (id: number) => one.ask(Action.BUY_DUNGEON_CREDIT_GOOD, { id }).code;
  one.world.happen(() => Object.assign(earnings(one.player), { score: 1200, credits: 1200 }));
  expect([buy(9), buy(9), buy(99)]).toEqual([Code.SUCCESS, Code.NO_BUY_COUNT, Code.INVALID_ID]);
  wait(one, DAY);
  expect([buy(9), buy(1)]).toEqual([Code.SUCCESS, Code.NO_ENOUGH]);
  expect(earnings(one.player)).toEqual({ score: 1200, credits: 0 });
});
