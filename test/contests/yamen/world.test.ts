import { expect, test } from 'vitest';
import { itemID } from '../../../content/config/items/all.ts';
import { Action, type BattleResult, Code, type Messages, Response, Yamen } from '../../../content/proto/messages.ts';
import { DAY, HOUR } from '../../../world/calendar.ts';
import { chanceOf } from '../../../world/chance.ts';
import { deeds } from '../../../world/deeds.ts';
import { measureOf, runningTurns } from '../../../world/features/activities/turns.ts';
import { announce, settle } from '../../../world/features/contests/yamen/aftermath.ts';
import { debate, debater, sweep } from '../../../world/features/contests/yamen/debate.ts';
import { courtOf, office, scoreOf } from '../../../world/features/contests/yamen/facts.ts';
import { dealLottery } from '../../../world/features/contests/yamen/lottery.ts';
import { addHero, heroes } from '../../../world/features/heroes/heroes.ts';
import { count, receive, resources, used } from '../../../world/features/items/purse.ts';
import { paid } from '../../../world/features/items/recharge.ts';
import { peopleOf } from '../../../world/people/people.ts';
import { heroesOf } from '../../../world/people/somebody.ts';
import { World } from '../../../world/World.ts';
import { type Newcomer, newcomer, wait } from '../../world/newcomer.ts';
import { champion, fillHouse, makeNews, rival, UNBEATABLE, untilMorning } from './house.ts';

const { CHALLENGE, REVENGE, HUNT } = Yamen.BattleType;
const [letter, order, warrant] = [itemID('挑战书'), itemID('出使令'), itemID('追捕令')];

function official(level: number, name?: string, world?: World): Newcomer {
  const one = newcomer(name, world);
  one.world.happen(() => {
    fillHouse(one.player, level);
    receive(one.player, ...[letter, order, warrant].map((id) => ({ id, count: 9 })));
  });
  wait(one, 1);
  return one;
}

/** All pushes about the yamen. A new day and its first dispatch come in separate ones. */
const news = ({ heard }: Newcomer) =>
  heard.flatMap(({ id, message }) => (id === Response.YAMEN ? (message as Messages['Yamen']) : []));

/** Holds debates until the dispatch is over, without drawing the lottery. */
function fightOut(one: Newcomer): BattleResult[] {
  const results: BattleResult[] = [];
  while (office(one.player).battle) {
    expect(one.ask(Action.BATTLE, { id: 0 }).code).toBe(Code.SUCCESS);
    results.push(one.got(Response.BATTLE_RESULT)!);
  }
  return results;
}
const hunt = (one: Newcomer, num: string, targetID = champion) =>
  one.ask(Action.USE_ITEM, { itemID: warrant, count: 1, targetID, params: [num] }).code;

test('a day has four dispatches an hour apart, and then five by order', () => {
  const one = official(59);
  wait(one, untilMorning(one.world));
  expect(office(one.player).battle).toBeUndefined();
  heroes(one.player)[champion]!.level = 60;
  const useOrder = () => one.ask(Action.USE_ITEM, { itemID: order, count: 1 }).code;
  for (let dispatch = 0; dispatch < 4; dispatch++) {
    wait(one, dispatch ? HOUR - 5 : 0);
    expect(!!office(one.player).battle).toBe(!dispatch);
    wait(one, 5);
    expect([useOrder(), one.ask(Action.BATTLE, { id: 0 }).code]).toEqual([Code.INVALID_ITEM_USE, Code.NO_CHANCE]);
    // The second request comes from a player who has missed the first answer, and must succeed too.
    for (let asked = 0; asked < 2; asked++) expect(one.ask(Action.START_YAMEN_BATTLE).code).toBe(Code.SUCCESS);
    fightOut(one);
  }
  wait(one, HOUR);
  expect(office(one.player).battle).toBeUndefined();
  for (let dispatch = 0; dispatch < 5; dispatch++) {
    expect([useOrder(), useOrder()]).toEqual([Code.SUCCESS, Code.REACH_LIMIT]);
    fightOut(one);
  }
  expect([useOrder(), used(one.player)[order], deeds(one.player).yamenBattle]).toEqual([Code.REACH_LIMIT, 5, 9]);
  wait(one, DAY);
  expect(news(one)).toMatchObject([{ battleTimesInfo: { battleRemainTimes: 4 } }, { hero: { heroID: champion } }]);
});

test('the blows of a debate add up to its outcome, and equals win and lose', () => {
  const [hero] = peopleOf(newcomer().player)[0]!.heroes;
  const wins = Array.from({ length: 100 }, (_, seed) => {
    // The first speaker has an advantage. With this augment the second one wins about as often.
    const [own, foe] = [debater(hero!), { ...debater(hero!), attackAugment: 0.25 }];
    const { progresses, win } = debate(own, foe, chanceOf(seed));
    const dealt = (side: number) => progresses.reduce((sum, { damage }, turn) => sum + (turn % 2 === side ? damage : 0), 0);
    expect([own.hp, foe.hp]).toEqual([Math.max(0, own.hpMax - dealt(1)), Math.max(0, foe.hpMax - dealt(0))]);
    expect(win).toBe(progresses.length % 2 === 1);
    return win;
  }).filter(Boolean).length;
  expect(wins).toBeGreaterThan(15);
  expect(wins).toBeLessThan(85);
  const stuffed = { ...hero!, attack: 1e9 };
  expect(debate(debater(stuffed), debater(stuffed), chanceOf()).progresses.length).toBeLessThan(100);
  expect(sweep(stuffed, [hero!, hero!], chanceOf())).toBe(2);
});

test('every third win deals cards, whose experience goes to the hero once, and none that was left lying is lost', () => {
  const one = official(UNBEATABLE);
  one.ask(Action.START_YAMEN_BATTLE);
  const results = [0, 1, 2].map(() => (one.ask(Action.BATTLE, { id: 0 }), one.got(Response.BATTLE_RESULT)!));
  expect(results.map(({ lotteryRemainNum, lotteryData }) => [lotteryRemainNum, !!lotteryData])).toEqual([
    [2, false],
    [1, false],
    [0, true],
  ]);
  const card = results[2]!.lotteryData!.rewards.find(({ item }) => item!.id === itemID('技能经验'))!;
  const codes = [7, card.id, card.id].map((id) => one.ask(Action.GET_BATTLE_LOTTERY, { id }).code);
  expect(codes).toEqual([Code.INVALID_ID, Code.SUCCESS, Code.REWARDS_EMPTY]);
  expect(heroes(one.player)[champion]).toMatchObject({ skillExp: card.item!.count, bookExp: 6 });
  one.world.happen(() => (office(one.player).lottery = { heroID: champion, cards: [{ id: order, count: 1 }] }));
  one.ask(Action.GET_BATTLE_LOTTERY, { id: 1 });
  expect(count(one.player, order)).toBe(10);

  const other = official(UNBEATABLE, '懒人');
  other.ask(Action.START_YAMEN_BATTLE);
  const { length } = fightOut(other);
  const { bookExp, skillExp } = heroes(other.player)[champion]!;
  expect(length).toBeGreaterThanOrEqual(6);
  expect(bookExp - 2 * length + skillExp + count(other.player, order) - 9).toBeGreaterThan(0);
});

test('one boost is sold for each battle, and the hero who has it is pushed as the one he was', () => {
  const one = official(60);
  const buy = (id: number) => one.ask(Action.BUY_YAMEN_BATTLE_ITEM, { id }).code;
  expect(buy(3)).toBe(Code.NO_CHANCE);
  one.ask(Action.START_YAMEN_BATTLE);
  one.world.happen(() => (office(one.player).battle!.hero.hp = 1));
  expect([buy(1), buy(4), buy(3)]).toEqual([Code.NO_ENOUGH, Code.INVALID_ID, Code.SUCCESS]);
  const { hero } = one.got(Response.YAMEN)!;
  expect([hero!.heroID, [hero!.attackAugment, hero!.skillAugment, hero!.hp].filter(Boolean).length]).toEqual([null, 1]);
  expect([buy(3), count(one.player, resources.gold), office(one.player).orbs]).toEqual([Code.ALREADY_GOTTEN, 80, 0]);
});

test('a real player is hunted at double cost, finds the record and the news, and takes revenge', () => {
  const hunter = official(UNBEATABLE, '猎人');
  const prey = official(60, '猎物', hunter.world);
  hunter.world.happen(() => {
    office(prey.player).score = 100;
    for (const id of [1001, 1002, 1003, 1004, 1005]) addHero(prey.player, id);
  });
  hunter.ask(Action.YAMEN_SEARCH, { userNum: prey.player.num });
  expect(hunter.got(Response.YAMEN_SEARCH_RESULT)).toMatchObject({ name: '猎物', heroNum: 20, score: 100, rank: 1 });
  expect(hunt(hunter, prey.player.num)).toBe(Code.SUCCESS);
  expect(fightOut(hunter).at(-1)).toMatchObject({ killAll: true, winNum: 20 });

  const { history, newsBoard, score } = prey.got(Response.YAMEN)!;
  expect([score, history!.unreadNum]).toEqual([60, 1]);
  expect(history!.defenseRecords).toMatchObject([{ userName: '猎人', heroID: champion, winNum: 20, score: -40 }]);
  expect(newsBoard!.news).toMatchObject([{ attackerID: hunter.player.id, defender: '猎物', type: HUNT, killAll: true }]);

  const enemyID = history!.enemies[0]!.id;
  expect(prey.ask(Action.YAMEN_CHALLENGE, { type: REVENGE, enemyID, heroID: champion }).code).toBe(Code.SUCCESS);
  expect(prey.got(Response.YAMEN)).toMatchObject({ opponent: { name: '猎人', type: REVENGE }, hasChallengedHeroes: [champion] });
  expect([office(prey.player).enemies, count(prey.player, letter), deeds(prey.player).challengeLetter]).toEqual([[], 8, 1]);
  fightOut(prey);
  expect(office(hunter.player).defenseRecords).toMatchObject([{ userName: '猎物' }]);
  wait(prey, DAY);
  expect(news(prey)[0]!.clearChallengedHeroes).toBe(true);
});

test('whoever was told of a deed or an enemy may go after the first of them, however many have followed', () => {
  const one = official(60);
  const deed = { type: Yamen.BattleType.NORMAL, heroID: champion, winNum: 20, killAll: true, time: 1 };
  for (const attacker of [rival(one.player), ...peopleOf(one.player).slice(0, 100)]) {
    one.world.happen(() => [settle, announce].forEach((tell) => tell({ ...deed, attacker, defender: one.player })));
  }
  const [deedToldFirst] = news(one).flatMap(({ newsBoard }) => newsBoard?.news ?? []);
  const [enemyToldFirst] = news(one).flatMap(({ history }) => history?.enemies ?? []);
  const goAfter = (request: object) => one.ask(Action.YAMEN_CHALLENGE, { type: REVENGE, heroID: champion, ...request }).code;
  expect(goAfter({ type: CHALLENGE, newsID: deedToldFirst!.id })).toBe(Code.SUCCESS);
  fightOut(one);
  wait(one, DAY);
  expect(goAfter({ enemyID: enemyToldFirst!.id })).toBe(Code.SUCCESS);

  // The login contains only the latest news.
  const again = newcomer('新来', one.world);
  expect(again.got(Response.GAME)!.outdoor!.yamen!.newsBoard!.news).toHaveLength(30);
});

test('a challenge or a hunt that is refused costs nothing, not even the dispatch that waits', () => {
  const one = official(UNBEATABLE);
  one.world.happen(() => makeNews(one.player));
  const { id: newsID, num } = courtOf(one.player).news[0]!;
  const newcomerNum = newcomer('新人', one.world).player.num;
  const challenge = (request: object) =>
    one.ask(Action.YAMEN_CHALLENGE, { type: CHALLENGE, newsID, heroID: champion, ...request }).code;
  const before = JSON.stringify(one.player.facts);
  expect([
    challenge({ newsID: 9999 }),
    challenge({ type: REVENGE }),
    challenge({ type: HUNT }),
    challenge({ heroID: 1018 }),
    hunt(one, '42'),
    // The yamen isn't open to this player yet.
    hunt(one, newcomerNum),
    hunt(one, one.player.num),
  ]).toEqual([
    Code.INVALID_ID,
    Code.INVALID_ID,
    Code.INVALID_ID,
    Code.INVALID_HERO_ID,
    Code.USER_NOT_FOUND,
    Code.USER_NOT_FOUND,
    Code.INVALID_ID,
  ]);
  expect(JSON.stringify(one.player.facts)).toBe(before);

  expect(challenge({})).toBe(Code.SUCCESS);
  heroes(one.player)[1018]!.level = 60;
  expect(hunt(one, num, 1018)).toBe(Code.REACH_LIMIT);
  const person = peopleOf(one.player).find((each) => each.num === num)!;
  const score = scoreOf(person);
  const { winNum } = fightOut(one).at(-1)!;
  expect([challenge({}), score - scoreOf(person)]).toEqual([Code.INVALID_HERO_ID, winNum]);
});

test.for([true, false])(
  'a battle comes to its end without an opponent whom the host has taken out of the file: begun %s',
  (hasStarted) => {
    const gone = official(60, '甲');
    const one = official(UNBEATABLE, '乙', gone.world);
    expect(hunt(one, gone.player.num)).toBe(Code.SUCCESS);
    office(one.player).battle!.hasStarted = hasStarted;
    const { players, ...rest } = JSON.parse(one.world.text);
    const { id } = one.player;
    const back = newcomer('乙', new World(JSON.stringify({ ...rest, players: { [id]: players[id] } }), () => {}));
    wait(back, 1);
    expect(back.ask(Action.START_YAMEN_BATTLE).code).toBe(Code.SUCCESS);
    expect(fightOut(back).at(-1)).toMatchObject({ winNum: heroesOf(gone.player).length, killAll: true });
    wait(back, DAY);
    expect(office(back.player).battle).toMatchObject({ hasStarted: false });
  },
);

test.for([true, false])('a hero who leaves the tables takes his battle and his lottery with him: begun %s', (hasStarted) => {
  const one = official(UNBEATABLE);
  office(one.player).battle!.hasStarted = hasStarted;
  dealLottery(one.player, champion);
  const file = one.world.text.replaceAll(`"heroID":${champion}`, '"heroID":1999');
  const back = newcomer('新来', new World(file, () => {}));
  expect(back.got(Response.GAME)!.outdoor!.yamen).toMatchObject({ hero: null, lotteryData: null });
  wait(back, 1);
  expect(back.ask(Action.START_YAMEN_BATTLE).code).toBe(Code.SUCCESS);
  expect(fightOut(back).at(-1)).toMatchObject({ killAll: true });
});

test('simulated players come by themselves, and after a long time away only a few count', () => {
  const one = official(60);
  expect(office(one.player).defenseRecords).toEqual([]);
  wait(one, 30 * DAY);
  const { history, newsBoard } = one.got(Response.YAMEN)!;
  expect([history!.defenseRecords.length, history!.unreadNum, newsBoard!.news.length > 0]).toEqual([4, 4, true]);
  expect(history!.enemies.length).toBeGreaterThan(0);
  one.ask(Action.YAMEN_HISTORY_READ);
  expect(one.got(Response.YAMEN)!.history).toEqual({ defenseRecords: [], enemies: [], unreadNum: 0 });
});

test('the one-key battle is for VIP 3, and not in the last two hours of a race for the score', () => {
  const one = official(UNBEATABLE);
  const oneKey = () => one.ask(Action.YAMEN_ONE_KEY_BATTLE).code;
  one.ask(Action.START_YAMEN_BATTLE);
  expect(oneKey()).toBe(Code.VIP_LEVEL_NO_ENOUGH);
  one.world.happen(() => paid(one.player, 2));
  const race = () => runningTurns(one.world).find((turn) => turn.type === 'rank' && measureOf(turn) === 'yamenScore');
  while (!race()) one.world.moveClock(DAY);
  one.world.moveClock(race()!.until - one.world.now - HOUR);
  expect(oneKey()).toBe(Code.ONE_KEY_BATTLE_FORBIDDEN);

  one.world.moveClock(2 * DAY);
  const foes = office(one.player).battle!.foes.length;
  expect(oneKey()).toBe(Code.SUCCESS);
  const result = one.got(Response.YAMEN_ONE_KEY_BATTLE_RESULT)!;
  expect(result).toMatchObject({ winNum: foes, score: 2 * foes, bookExp: 2 * foes, orbs: foes });
  const { orbs, lottery } = office(one.player);
  expect([result.lotteryRewards.length, orbs, lottery]).toEqual([Math.floor(foes / 3), foes, undefined]);
});
