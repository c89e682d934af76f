// @vitest-environment node
import { expect, test } from 'vitest';
import { lastChapter } from '../../content/config/chapters.ts';
import { itemID } from '../../content/config/items/all.ts';
import { bossHP } from '../../content/config/pace.ts';
import { Action, Code, Response } from '../../content/proto/messages.ts';
import { DAY } from '../../world/calendar.ts';
import { campaign } from '../../world/features/campaign/campaign.ts';
import { prison } from '../../world/features/campaign/prison.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { career } from '../../world/features/home/career.ts';
import { count, owned, receive, resources } from '../../world/features/items/purse.ts';
import { newcomer } from '../world/newcomer.ts';

const START = 1000;

function marching() {
  const client = newcomer();
  const give = (id: number, amount: number): void =>
    void client.world.happen(() => receive(client.player, { id, count: amount }));
  const stand = (place: Partial<ReturnType<typeof campaign>>): void =>
    void client.world.happen(() => Object.assign(campaign(client.player), place));
  return { ...client, ask: client.ask.bind(client), got: client.got.bind(client), give, stand };
}

test('a fight costs soldiers, and what an enemy has lost in a lost one stays lost', () => {
  const { player, world, ask, got, give } = marching();
  for (let fight = 0; fight < 2; fight++) {
    world.happen(() => (owned(player)[resources.soldier] = 2));
    expect(ask(Action.START_STAGE_FIGHT).code).toBe(Code.SUCCESS);
    const lost = got(Response.STAGE_FIGHT_RESULT)!;
    expect(lost).toMatchObject({ win: false, remainSoldiers: 0, rewards: [] });
    expect(got(Response.STAGE)).toMatchObject({ fightID: 1, enemy: { soldiers: lost.enemyRemainSoldiers } });
  }
  expect(ask(Action.START_STAGE_FIGHT).code).toBe(Code.SOLDIER_NO_ENOUGH);

  give(resources.soldier, 10_000);
  const silver = count(player, resources.coin);
  ask(Action.START_STAGE_FIGHT);
  const won = got(Response.STAGE_FIGHT_RESULT)!;
  expect(won).toMatchObject({ win: true, enemyRemainSoldiers: 0, remainSoldiers: count(player, resources.soldier) });
  const spoils = { id: resources.coin, count: count(player, resources.coin) - silver };
  expect(won.rewards).toMatchObject([{ id: itemID('政绩') }, spoils]);
  expect(got(Response.STAGE)).toMatchObject({ fightID: 2 });
});

test('what the lessons give is enough for the first section, and not for all that follow', () => {
  const { player, world, ask } = marching();
  world.happen(() => (heroes(player)[START]!.level = 5));
  while (campaign(player).section === 1) ask(Action.START_STAGE_FIGHT);
  expect(count(player, resources.soldier)).toBeGreaterThan(0);
  while (campaign(player).section < 5 && count(player, resources.soldier)) ask(Action.START_STAGE_FIGHT);
  expect(campaign(player).section).toBeLessThan(5);
});

test('behind the last fight the boss waits, whom each hero strikes once a day', () => {
  const { player, world, ask, got, give, stand } = marching();
  give(resources.soldier, 1e6);
  stand({ chapter: 2, section: 5, fight: 8 });
  expect(ask(Action.START_STAGE_BOSS_FITHT, { heroID: START }).code).toBe(Code.NO_DONE);
  ask(Action.START_STAGE_FIGHT);
  expect(got(Response.STAGE)?.boss).toEqual({ id: 2, hp: bossHP(2), maxHP: bossHP(2) });
  expect(ask(Action.START_STAGE_FIGHT).code).toBe(Code.NO_DONE);

  ask(Action.START_STAGE_BOSS_FITHT, { heroID: START });
  const { remainHP } = got(Response.STAGE_BOSS_FIGHT_RESULT)!;
  expect(remainHP).toBeLessThan(bossHP(2));
  expect(got(Response.HERO_DATA)?.heroes).toMatchObject([{ id: START, stageFightStatus: { canFight: false, canRecover: true } }]);
  expect(ask(Action.START_STAGE_BOSS_FITHT, { heroID: START }).code).toBe(Code.VIGOR_NO_ENOUGH);

  const order = { itemID: itemID('出战令'), count: 1, targetID: START };
  give(order.itemID, 2);
  expect(ask(Action.USE_ITEM, { ...order, params: ['__proto__'] }).code).toBe(Code.INVALID_ITEM_USE);
  expect(ask(Action.USE_ITEM, { ...order, params: ['stage'] }).code).toBe(Code.SUCCESS);
  expect(ask(Action.USE_ITEM, { ...order, params: ['stage'] }).code).toBe(Code.INVALID_HERO_ID);
  expect(ask(Action.START_STAGE_BOSS_FITHT, { heroID: START }).code).toBe(Code.SUCCESS);
  expect(got(Response.STAGE)?.boss?.hp).toBe(2 * remainHP! - bossHP(2));

  // Pills make the hero strong enough for every boss.
  world.happen(() => addHero(player, 1001));
  give(itemID('武力丸'), 100);
  ask(Action.USE_ITEM, { itemID: itemID('武力丸'), count: 100, targetID: 1001 });
  const silver = count(player, resources.coin);
  ask(Action.START_STAGE_BOSS_FITHT, { heroID: 1001 });
  const rewards = [{ id: itemID('政绩') }, { id: resources.coin, count: count(player, resources.coin) - silver }];
  expect(got(Response.STAGE_BOSS_FIGHT_RESULT)).toMatchObject({ win: true, remainHP: 0, rewards, fameIncr: 20 });
  expect(got(Response.HERO_DATA)?.heroes).toMatchObject([{ id: START, stageFightStatus: { canFight: true } }]);
  expect(got(Response.STAGE)).toMatchObject({ chapterID: 3, sectionID: 1, fightID: 1, boss: null });
  expect(got(Response.JAIL)?.prisoners).toMatchObject([{ id: 3000, hpPercent: 1 }]);

  const held = (id: number) => (id === itemID('政绩') ? career(player).merit : count(player, id));
  const before = new Map([...Object.values(resources), itemID('政绩')].map((id) => [id, held(id)]));
  const [{ id, c }] = ask(Action.PUNISH_PRISONER).desc as [{ id: number; c: number }];
  expect([c > 0, held(id)]).toEqual([true, before.get(id)! + c]);
  expect(got(Response.JAIL)).toMatchObject({ fame: { remain: 25 }, prisoners: [{ id: 3000, hpPercent: 0.95 }] });
  ask(Action.PUNISH_PRISONER);
  expect(got(Response.JAIL)).toMatchObject({ prisoners: [{ id: 3000, hpPercent: 0.9 }] });
  world.moveClock(3 * DAY);
  world.tick();
  expect(got(Response.JAIL)?.fame, 'of three days at 12 a day').toMatchObject({ remain: 20 + 36, dailyProduce: 12 });
});

test("the last boss can be beaten again and again, but makes the day's fame rise only once", () => {
  const { player, world, ask, got, stand } = marching();
  world.happen(() => (heroes(player)[START]!.pills.force = 1e12));
  for (const dailyProduceFameIncr of [2, 0, 0]) {
    stand({ chapter: lastChapter, section: 5, fight: 9 });
    ask(Action.START_STAGE_BOSS_FITHT, { heroID: START });
    expect(got(Response.STAGE_BOSS_FIGHT_RESULT)).toMatchObject({ win: true, fameIncr: 20, dailyProduceFameIncr });
  }
  // Fame has a limit. The result names only what could still be added.
  const { limit } = got(Response.JAIL)!.fame!;
  world.happen(() => (prison(player).fame = limit! - 5));
  for (const fameIncr of [5, 0]) {
    stand({ chapter: lastChapter, section: 5, fight: 9 });
    ask(Action.START_STAGE_BOSS_FITHT, { heroID: START });
    expect([got(Response.STAGE_BOSS_FIGHT_RESULT)!.fameIncr, prison(player).fame]).toEqual([fameIncr, limit]);
  }
});
