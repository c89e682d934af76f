import { beforeEach, expect, test } from 'vitest';
import { type Draft, Response, type Yamen, type YamenDefenseRecord } from '../../../content/proto/messages.ts';
import { percent } from '../../../src/contests/yamun/words.ts';
import { YamunCommand } from '../../../src/contests/YamunCommand.ts';
import { YamunProxy } from '../../../src/contests/YamunProxy.ts';
import { listen, retrieveProxy, sendNotification } from '../../../src/mvc/index.ts';
import { heroes } from '../../../world/features/heroes/heroes.ts';
import { line } from '../../net/Line.ts';
import { type Played, played } from '../../played.ts';
import { later } from '../../screen.ts';
import { champion, fillHouse } from './house.ts';

let game: Played;
let yamen: YamunProxy;
beforeEach(async () => {
  game = await played();
  yamen = retrieveProxy(YamunProxy);
});

const push = (record: Draft<Yamen>): void => line().push(Response.YAMEN, 'Yamen', record);
const rows = (...ids: number[]) => ids.map((id) => ({ id }));

test.each<[string, Draft<Yamen>, Draft<Yamen>, object]>([
  [
    'news come first',
    { newsBoard: { news: rows(2, 1) } },
    { newsBoard: { news: rows(4, 3, 2) } },
    { newsBoard: { news: rows(4, 3, 2, 1) } },
  ],
  [
    'records come last',
    { history: { enemies: rows(1) } },
    { history: { enemies: rows(1, 2) } },
    { history: { enemies: rows(1, 2) } },
  ],
  [
    'an opponent goes whole',
    { opponent: { name: '甲', currentHeroes: rows(0, 1) } },
    { opponent: { currentHeroes: rows(0) } },
    { opponent: { name: null, currentHeroes: rows(0) } },
  ],
  [
    'cards go whole',
    { lotteryData: { rewards: rows(1, 2) } },
    { lotteryData: { rewards: rows(3) } },
    { lotteryData: { rewards: rows(3) } },
  ],
  [
    'no cards change none',
    { lotteryData: { rewards: rows(1) } },
    { lotteryData: { heroID: 7 } },
    { lotteryData: { rewards: rows(1) } },
  ],
  ['heroes who were out add up', { hasChallengedHeroes: [1] }, { hasChallengedHeroes: [2] }, { hasChallengedHeroes: [1, 2] }],
  [
    'clearing comes last',
    { hasChallengedHeroes: [1] },
    { hasChallengedHeroes: [2], clearChallengedHeroes: true },
    { hasChallengedHeroes: [] },
  ],
  ['clearing holds once', { clearChallengedHeroes: true }, { hasChallengedHeroes: [2] }, { hasChallengedHeroes: [2] }],
  ['a named hero goes whole', { hero: { heroID: 1, hp: 5 } }, { hero: { heroID: 2 } }, { hero: { heroID: 2, hp: null } }],
  [
    'another is merged',
    { hero: { heroID: 1, hp: 5, level: 60 } },
    { hero: { hp: 3 } },
    { hero: { heroID: 1, hp: 3, level: 60 } },
  ],
])('in a push %s', (_, first, second, record) => {
  push(first);
  push(second);
  expect(yamen.data).toMatchObject(record);
});

test('only a hero who is named anew brings the reminder and the store back', () => {
  push({ hero: { heroID: 1 } });
  sendNotification(YamunCommand.HIDE_ATTRIBUTE, true);
  push({ hero: { hp: 3 } });
  expect([yamen.shouldHideAttribute(), yamen.shouldShowBuyAttributeTips(), yamen.getCurrentHero()!.hp]).toEqual([true, false, 3]);
  sendNotification(YamunCommand.DATA_INIT, structuredClone(yamen.data!));
  expect(yamen.shouldHideAttribute()).toBe(true);
  push({ hero: { heroID: 1 } });
  expect([yamen.shouldHideAttribute(), yamen.shouldShowBuyAttributeTips()]).toEqual([false, true]);
});

test.each([[[3, 2, 1]], [[0]]])(
  'what is unread are the latest defences, in whatever order and from whatever number: %j',
  (ids) => {
    const history = { unreadNum: 1, enemies: [], defenseRecords: rows(...ids) as YamenDefenseRecord[] };
    sendNotification(YamunCommand.DATA_INIT, { ...yamen.data!, history });
    expect(yamen.unreadNum).toBe(1);
    yamen.readHistory();
    expect(yamen.unreadNum).toBe(0);
  },
);

test('the cool-down ends at exactly nothing, and runs on until a push says that it is over', async () => {
  const left: unknown[] = [];
  const stop = listen(YamunCommand.COOL_TIME_COUNT_DOWN, () => left.push(yamen.data!.battleTimesInfo!.cooldownTime));
  push({ battleTimesInfo: { cooldownTime: 1.5 } });
  await later(5000);
  push({ battleTimesInfo: { cooldownTime: 60 } });
  push({ battleTimesInfo: { battleRemainTimes: 2 } });
  await later(1000);
  push({ battleTimesInfo: { cooldownTime: 0 } });
  await later(5000);
  stop();
  expect(left).toEqual([0.5, 0, 59]);
});

test.each([
  [{ win: true, killAll: true, winNum: 9 }, '先生大才，辛苦了！'],
  [{ killAll: true, winNum: 2 }, '辛苦了！'],
  [{ winNum: 0 }, '要你何用！'],
  [{ win: true, winNum: 1 }, undefined],
])('the verdict on %o is %s', (result, verdict) => {
  push({ hero: { heroID: champion }, opponent: { name: '张三' } });
  line().push(Response.BATTLE_RESULT, 'BattleResult', result);
  const judge = verdict && { judge: verdict, id: champion, desc: expect.stringContaining(' 张三 ') };
  expect([yamen.getFightResultJudge(), !yamen.data!.hero]).toEqual([judge, !!verdict]);
});

test('heroes from level 60 may be sent, and those who were out come last', () => {
  game.happen((player) => {
    fillHouse(player, 59);
    for (const id of [1018, 1033, 1014]) heroes(player)[id]!.level = 60;
  });
  const order = () => yamen.getAllCanFightGuest().map(({ hero }) => hero.id);
  const [best, ...others] = order();
  expect(others).toHaveLength(2);
  push({ hasChallengedHeroes: [best!] });
  expect(order()).toEqual([...others, best]);
});

test('shares are rounded down, but not by the errors of binary fractions', () => {
  expect([0.255, 0.29, 0.58, 1.5].map(percent)).toEqual(['25%', '29%', '58%', '150%']);
});
