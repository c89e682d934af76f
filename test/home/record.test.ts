import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { chapters } from '../../content/config/chapters.ts';
import { Code, type Status } from '../../content/proto/messages.ts';
import { ActivityCommand } from '../../src/activities/ActivityCommand.ts';
import { LevelProxy } from '../../src/campaign/LevelProxy.ts';
import { RestaurantProxy } from '../../src/gatherings/RestaurantProxy.ts';
import { GuestProxy } from '../../src/heroes/GuestProxy.ts';
import { HomeCommand } from '../../src/home/HomeCommand.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { MapUnlockType } from '../../src/home/unlock.ts';
import { ChildrenProxy } from '../../src/household/ChildrenProxy.ts';
import { MatchmakerProxy } from '../../src/household/MatchmakerProxy.ts';
import { WivesProxy } from '../../src/household/WivesProxy.ts';
import { listen, type Notice, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { StatCommand } from '../../src/net/StatCommand.ts';
import { pages } from '../net/court.ts';
import { type Played, unseen } from '../played.ts';
import { later } from '../screen.ts';

let game: Played;
let home: HomeProxy;
beforeEach(async () => {
  game = await unseen();
  home = retrieveProxy(HomeProxy);
});

const noActivities = Object.fromEntries(
  'timeActivities chargeActivities rankActivities unionRankActivities storeActivities heroActivities lotteryActivities unionChargeActivities'
    .split(' ')
    .map((list) => [list, []]),
);

/** Sends a push, which holds only what has changed. */
const push = <Body>(notice: Notice<Body>, part: object): void => sendNotification(notice as Notice<unknown>, part);
function heard<Body>(notice: Notice<Body>): Body[] {
  const bodies: Body[] = [];
  onTestFinished(listen(notice, (body) => bodies.push(body)));
  return bodies;
}
const setRank = (level: number): void => push(HomeCommand.HANDLE_CAREER_RESP, { currentLevel: { level } });

test('a count-down is right when somebody begins to wait, whatever has been pushed meanwhile, and ends with its proxy', async () => {
  const ticks = heard(HomeCommand.AFFAIR_TIMER_UPDATE);
  const { affairData } = home.data!;
  push(HomeCommand.HANDLE_AFFAIR_DATA_RESP, { handleRemain: 1, recoverTime: 9 });
  await later(2500);
  // The next affair still comes at the same moment, so the push doesn't repeat `recoverTime`.
  push(HomeCommand.HANDLE_AFFAIR_DATA_RESP, { handleRemain: 0 });
  expect(affairData!.recoverTime).toBe(6.5);
  for (let i = 0; i < 5; i++) {
    await later(300);
    push(HomeCommand.HANDLE_AFFAIR_DATA_RESP, { handleRemain: 0 });
  }
  expect(affairData!.recoverTime).toBeCloseTo(5);

  push(HomeCommand.HANDLE_AFFAIR_DATA_RESP, { recoverTime: 1.5 });
  ticks.length = 0;
  await later(5000);
  expect([ticks.length, affairData!.recoverTime]).toEqual([2, -0.5]);

  push(HomeCommand.HANDLE_AFFAIR_DATA_RESP, { recoverTime: 60 });
  sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
  await later(2000);
  expect(ticks).toHaveLength(2);
});

test.each([
  { what: 'a page that has slept catches up with its first tick', clock: 30_000, left: 29 },
  { what: 'a clock that is set back holds no count-down up', clock: -30_000, left: 59 },
])('$what', async ({ clock, left }) => {
  const [first] = home.data!.assetData!.assets;
  push(HomeCommand.HOME_ASSET_DATA_RESP, { assets: [{ id: first!.id, handleRemain: 0, recoverTime: 60 }] });
  vi.setSystemTime(Date.now() + clock);
  await later(1000);
  expect(first!.recoverTime).toBe(left);
});

test('no push of an activity holds up the wait for an event that opens each day', async () => {
  const event = { id: 7, activeRemainTime: 40 };
  push(ActivityCommand.DATA_RESP, { ...noActivities, storeActivities: [event] });
  for (let i = 0; i < 20; i++) {
    await later(900);
    push(ActivityCommand.DATA_RESP, { ...noActivities, storeActivities: [{ id: 7, credit: i }] });
  }
  expect(event.activeRemainTime).toBeCloseTo(22);
});

test('another rank leaves nothing of the next one behind, while more merit keeps it', () => {
  const career = home.data!.career!;
  push(HomeCommand.HANDLE_CAREER_RESP, { currentLevel: { level: 16 }, nextLevel: { level: 17, unlockHeroID: 1009 } });
  push(HomeCommand.HANDLE_CAREER_RESP, { exp: 5, currentLevel: { dailySalary: 250 } });
  expect([home.level, career.nextLevel]).toEqual([16, { level: 17, unlockHeroID: 1009 }]);
  push(HomeCommand.HANDLE_CAREER_RESP, { currentLevel: { level: 17 }, nextLevel: { level: 18 } });
  expect(career.nextLevel).toEqual({ level: 18 });
  setRank(18);
  expect([home.level, career.nextLevel]).toEqual([18, null]);
});

test('the household holds the very records of the home, also after another login', async () => {
  const before = home.data;
  await game.lose();
  const { girlData, nursery, matchmaker } = home.data!;
  expect(home.data).not.toBe(before);
  expect(retrieveProxy(WivesProxy).data).toBe(girlData);
  expect(retrieveProxy(ChildrenProxy).data).toBe(nursery);
  expect(retrieveProxy(MatchmakerProxy).data).toBe(matchmaker);
});

test('a new wife is announced once, and the first one not at all', () => {
  const announced = heard(GameCommand.UNLOCK_WIVES_ID);
  for (const _ of [1, 2]) push(HomeCommand.HOME_GIRL_DATA_RESP, { girls: [{ id: 2018 }, { id: 2003 }] });
  expect(announced).toEqual([2003]);
});

test('a promotion is celebrated and reported, but counted only among the middle ranks; a refusal is neither', () => {
  const [counted, reports] = [heard(StatCommand.STAT_EVENT), heard(GameCommand.UPLOAD_USER_INFO)];
  vi.spyOn(console, 'log').mockImplementation(() => {});
  pages.length = 0;
  for (const [level, code] of [
    [2, Code.SUCCESS],
    [5, Code.SUCCESS],
    [5, Code.INVALID_ID],
    [9, Code.SUCCESS],
  ] as const) {
    sendNotification(HomeCommand.HOME_HANDLE_UPDATE_CAREER_REQ);
    setRank(level);
    sendNotification(HomeCommand.HOME_HANDLE_UPDATE_CAREER_STATUS, { code } as Status);
    home.celebratePromotion();
  }
  expect([pages.length, reports.length]).toEqual([3, 3]);
  expect(counted.map(({ data }) => data)).toEqual([{ extra: { key: '官品', value: '从7' } }]);
});

const reach = {
  rank: setRank,
  chapter: (chapterID: number) => Object.assign(retrieveProxy(LevelProxy).data!, { chapterID }),
  heroes: (length: number) => Object.assign(retrieveProxy(GuestProxy).data!, { heroes: Array.from({ length }, () => ({})) }),
};

test.each([
  ['Search', 'rank', 3, '官品达到从八品', '寻访'],
  ['Alliance', 'rank', 6, '官品达到正七品', '联盟'],
  ['Academy', 'rank', 7, '官品达到从六品', '翰林'],
  ['Business', 'rank', 10, '官品达到正五品', '通商'],
  ['Restaurant', 'rank', 12, '官品达到正四品', '酒楼'],
  ['Cell', 'chapter', 3, `通关2.${chapters[2]!.title}`, '牢房'],
  ['Crusade', 'chapter', 81, `通关80.${chapters[80]!.title}`, '讨伐'],
  ['Yamun', 'heroes', 15, '解锁15个门客', '衙门'],
] as const)('%s opens with %s %i, says so before, and its opening is counted once', (name, what, needed, condition, word) => {
  retrieveProxy(RestaurantProxy).data!.unlockCareerLevel = 12;
  const counted = heard(StatCommand.STAT_EVENT);
  reach[what](needed - 1);
  expect(home.checkUnlock(MapUnlockType[name])).toEqual({ unlock: false, text: `解锁条件: ${condition}` });
  reach[what](needed);
  for (const _ of [1, 2]) expect(home.checkUnlock(MapUnlockType[name])).toEqual({ unlock: true, text: '解锁条件: ' });
  expect(counted.map(({ data }) => data)).toEqual([{ extra: { key: '建筑开放', value: word } }]);
});
