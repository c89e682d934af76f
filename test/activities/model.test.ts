import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { isRegistered } from '../../content/check/resources.ts';
import { Action, type ActivityRankingList, type StoreActivity } from '../../content/proto/messages.ts';
import { ActivityCommand } from '../../src/activities/ActivityCommand.ts';
import { ActivityProxy, type Race } from '../../src/activities/ActivityProxy.ts';
import { standings } from '../../src/activities/heroes/HeroActivityAuraUI.ts';
import { pictureOf, rowOf } from '../../src/activities/races/race.ts';
import { listen, type Notice, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { calendar } from '../../world/features/activities/turns.ts';
import { sendStatus } from '../net/court.ts';
import { type Played, played } from '../played.ts';
import { later } from '../screen.ts';
import { activityData } from './records.ts';

type Lists = Parameters<typeof activityData>[0];
const logIn = (lists: Lists) => sendNotification(ActivityCommand.DATA_INIT, activityData(lists));
const push = (lists: Lists) => sendNotification(ActivityCommand.DATA_RESP, activityData(lists));
const model = () => retrieveProxy(ActivityProxy);
const left = (id: number, remainTime: number, more: object = {}) => ({ id, info: { remainTime }, ...more });

function heard(notice: Notice): unknown[] {
  const all: unknown[] = [];
  onTestFinished(listen(notice, (body) => all.push(body)));
  return all;
}

let game: Played;
beforeEach(async () => {
  game = await played();
});

test("the main clock counts races and a store event's wait, but not its end, and stops after the last", async () => {
  logIn({ rankActivities: [left(1, 2, { type: 'rank' })], storeActivities: [left(2, 500, { activeRemainTime: 4 })] });
  const ticks = heard(ActivityCommand.TIMER_UPDATE);
  await later(10_000);
  const { info, activeRemainTime } = model().getStoreActivity(2)!;
  expect([model().races[0]!.info!.remainTime! <= 0, activeRemainTime! <= 0, info!.remainTime]).toEqual([true, true, 500]);
  expect(ticks.length).toBeLessThanOrEqual(5);
});

test("heroes' time passes also while their clock stands, and a push neither loses nor doubles any of it", async () => {
  const times = () => model().heroActivityData.map(({ info }) => Math.round(info!.remainTime!));
  logIn({ heroActivities: [left(1, 100, { heroes: [] }), left(2, 100, { heroes: [] })] });
  await later(30_000);
  push({ heroActivities: [left(2, 500)] });
  await later(10_000);
  model().startHandleHeroActivityTimer();
  await later(2000);
  expect(times()).toEqual([58, 488]);
});

test('a race that has gone leaves the record, its list is told, and the page on it still has something to show', () => {
  logIn({ rankActivities: [left(1, 9, { type: 'rank' })], unionRankActivities: [left(1, 7, { type: 'union_rank' })] });
  sendNotification(ActivityCommand.SET_CURRENT_ACTIVITY, { id: 1, type: 'rank' });
  const updates = heard(ActivityCommand.UPDATE_RANK_ACTIVITIES_VIEW);
  push({ rankActivities: [{ id: 1, info: { isDead: true } }] });
  expect([model().races.map(({ type }) => type), model().getCurrentRankActivity()?.type]).toEqual([['union_rank'], 'rank']);
  updates.length = 0;
  logIn({});
  expect([model().races, updates.length]).toEqual([[], 1]);
});

test("a reward is judged by the activity's last ranking and that ranking's bands; a claim marks its own side only", () => {
  const bands = { userRankRewards: [{ endRank: 3 }, { endRank: 100 }], unionRankRewards: [{ endRank: 20 }] };
  logIn({ storeActivities: [left(5, 0, bands)] });
  const wins = (type: 1 | 2, myRank: number | null) => {
    const list = { activityType: 'store', activityID: 5, type, [type === 1 ? 'userRank' : 'unionRank']: { myRank } };
    sendNotification(ActivityCommand.UPDATA_RANK_DATA, list as unknown as ActivityRankingList);
    return model().canGetStoreAward(5);
  };
  expect(model().canGetStoreAward(5)).toBe(false);
  expect([wins(1, 100), wins(1, 101), wins(1, 0), wins(1, null), wins(2, 21), wins(2, 20)].map(Number).join('')).toBe('100001');
  game.way.isDeaf = true;
  sendNotification(ActivityCommand.ACTIVITY_RANKING_LIST_GET_REWARD_REQ, { activityType: 'store', activityID: 5, type: 2 });
  expect(model().getStoreActivity(5)!.unionRankRewardGotten).toBeUndefined();
  sendStatus(Action.ACTIVITY_RANKING_LIST_GET_REWARD);
  expect(model().getStoreActivity(5)).toMatchObject({ unionRankRewardGotten: true });
  expect(model().getStoreActivity(5)!.userRankRewardGotten).toBeUndefined();
});

test("the current store event has the list's stock and gives it its credit; held tools go by their score", () => {
  const storeItems = [20, 10, 10].map((score, i) => ({ id: i + 1, score }));
  const hadItems = [3, 0, 5].map((count, i) => ({ id: i + 1, count }));
  logIn({ storeActivities: [left(5, 9, { storeItems, hadItems, credit: 0 })] });
  const sent = { id: 5, credit: 70, storeItems: [], hadItems: [], news: [{ userName: '甲' }] };
  sendNotification(ActivityCommand.STORE_ACTIVITY_RESP, sent as unknown as StoreActivity);
  const event = model().currentStoreActivity!;
  expect([model().getStoreActivity(5)!.credit, event.news.length, event.info?.remainTime]).toEqual([70, 1, 9]);
  expect(model().checkHadItems(event.hadItems)).toMatchObject([{ id: 3 }, { id: 1 }]);
});

test('a group stands by turns to the left and to the right, the outer ones wider apart', () => {
  expect([3, 4, 5].map(standings)).toEqual([
    [0, -140, 140],
    [-140, 140, -340, 400],
    [0, -140, 140, -340, 400],
  ]);
});

test('every race that the calendar holds has a name and its pictures', () => {
  const races = calendar.flatMap(([type, , , ids]) => (type.endsWith('rank') ? ids.map((id) => ({ type, id }) as Race) : []));
  const nameless = races.filter((race) => !rowOf(race)?.name);
  const unseen = races.filter(
    (race) => !(['activities_item', 'activity_title'] as const).every((kind) => isRegistered(pictureOf(race, kind))),
  );
  expect({ nameless, unseen }).toEqual({ nameless: [], unseen: [] });
});
