import { beforeEach, expect, test, vi } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { Action, type Draft, Dungeon, Response } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { CopyProxy } from '../../src/campaign/CopyProxy.ts';
import { CopyGuestChoiceDialog } from '../../src/campaign/dungeon/CopyGuestChoiceDialog.ts';
import { CopyResultUI } from '../../src/campaign/dungeon/CopyResultUI.ts';
import { CopyUI } from '../../src/campaign/dungeon/CopyUI.ts';
import { retrieveProxy } from '../../src/mvc/index.ts';
import { DAY, HOUR } from '../../world/calendar.ts';
import { endOfDay } from '../../world/facts.ts';
import { earnings, kingLeft, raidOf, strikeArmy, strikeKing, waveLeft } from '../../world/features/campaign/raid.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { count } from '../../world/features/items/purse.ts';
import { peopleOf } from '../../world/people/people.ts';
import { tapOn } from '../finger.ts';
import { pushLate, sendStatus } from '../net/court.ts';
import { line, sent } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, shows, tap, texts, view, views } from '../screen.ts';

const { MONGOLIAN_ARMY, WARLORD } = Dungeon.ID;
const [WEAK, STRONG] = [1000, 1001];
let game: Played;

const goTo = (hour: number): void => game.wait(endOfDay(game.world.now) - DAY + hour * HOUR - game.world.now);
const read = (): string => texts().join('|');
const leaveResult = (): void => view(CopyResultUI).shape.touch();
const chosen = (): number => retrieveProxy(CopyProxy).selectedGuestId;

async function strike(): Promise<void> {
  press('出战');
  await later(2600);
}

beforeEach(async () => {
  localStorage.clear();
  game = await played((player) => {
    addHero(player, STRONG);
    heroes(player)[STRONG]!.pills.force = 1e9;
  });
  goTo(24 + 8);
  await enter(SceneCommand.SHOW_COPY);
});

test('the gate counts down, and a wave falls to the weakest hero who can beat it', async () => {
  expect(shows('袭击时间: 每日9:00 - 15:00')).toBe(true);
  await later(10_000);
  expect(read()).toMatch(/预计来袭时间: 00:59:(49|50)/);
  expect(view(CopyUI).enterBtn.visible).toBe(false);

  goTo(12);
  const { wave } = raidOf(game.player);
  game.happen((player) => void (raidOf(player).waveDamage = 0));
  expect(shows('蒙古军已抵达战场')).toBe(true);
  press('进入副本');
  expect(chosen()).toBe(STRONG);
  await strike();
  expect(read()).toMatch(new RegExp(`血量值: 0\\|.*击败【第${wave}波蒙古...】`));
  leaveResult();
  expect([read().includes(`第${wave + 1}波`), shows('1.新来'), chosen()]).toEqual([true, true, WEAK]);

  const attack = view(CopyUI).guestAttackLab.text.replace(/\D/g, '');
  game.way.delay = () => 200;
  press('出战');
  // Another player strikes at the same moment. The player must be told only the damage of his own blow.
  game.happen((player) => strikeArmy(raidOf(player), peopleOf(player)[0]!, 777));
  await later(3000);
  expect(read()).toMatch(new RegExp(`造成了${attack}点伤害.*战斗失败`));
  expect(shows(`血量值: ${waveLeft(raidOf(game.player))}`)).toBe(true);
  leaveResult();
  press('出战');
  expect([texts().filter((text) => text === '没有门客可以出战').length, sent(Action.DUNGEON_FIGHT)]).toEqual([2, 2]);
});

test('whoever strikes when another has just beaten the wave is told of the next one', async () => {
  game.happen((player) => void (heroes(player)[STRONG]!.pills.force = 0));
  goTo(12);
  press('进入副本');
  const { wave } = raidOf(game.player);
  game.way.delay = () => 200;
  // A server may answer before it pushes the result of the blow.
  pushLate(Response.FIGHT_MONGOLIAN_ARMY_RESULT);
  press('出战');
  game.happen((player) => strikeArmy(raidOf(player), peopleOf(player)[0]!, waveLeft(raidOf(player))));
  await later(3000);
  expect(read()).toMatch(new RegExp(`对【第${wave + 1}波蒙古...】造成了\\d+点伤害.*战斗失败`));
  expect(shows(`血量值: ${waveLeft(raidOf(game.player))}`)).toBe(true);
});

test('the picker starts with the weakest, restores a hero for the dungeon, and its order steers the page', async () => {
  game.give(itemID('出战令'));
  goTo(16);
  press('进入副本');
  await strike();
  leaveResult();
  view(CopyUI).guestInfoBox.touch();
  await later();
  const rows = () => view(CopyGuestChoiceDialog).list.array;
  const standing = rows();
  tap('恢复');
  await later();
  tap('确定');
  await later();
  // The rows keep their places, so that a further tap meets the same hero.
  expect(rows()).toEqual(standing);
  expect([shows('恢复'), count(game.player, itemID('出战令'))]).toEqual([false, 0]);
  tap('战力降序');
  expect(shows('战力升序')).toBe(true);
  tap('派遣', 1);
  await later();
  expect(chosen()).toBe(WEAK);
  await strike();
  leaveResult();
  expect(chosen()).toBe(STRONG);
});

test("the king's death is rewarded after the blow has been read, once; the next day shows nothing of it", async () => {
  goTo(16);
  retrieveProxy(CopyProxy).mGuestIsDescending = true;
  press('进入副本');
  press('出战');
  // The player leaves the field while his hero is still leaping. Both result pages must show all the same.
  view(CopyUI).closeFightBtn.touch();
  await later(2600);
  expect(shows('副本积分 +10')).toBe(true);
  // The reward opens when the blow's result closes. A second quick tap must not close it unseen.
  tapOn(view(CopyResultUI).shape);
  await later(150);
  tapOn(view(CopyResultUI).shape);
  expect([shows('恭喜大人在【围剿突厥王】活动中获得第1名'), shows('副本分数+300')]).toEqual([true, true]);
  await later(350);
  leaveResult();
  view(CopyUI).damageRankBtn.touch();
  await later();
  expect(read()).toMatch(/总伤害\|.*新来.*排名: \|1\|/);
  await enter(SceneCommand.CLOSE_COPY_DAMAGE_RANK_DIALOG);
  view(CopyUI).closeFightBtn.touch();
  expect([views(CopyResultUI), shows('击杀者: 新来')]).toEqual([[], true]);

  // The device remembers for half a day that it has shown the reward. After a real night it would have forgotten that.
  localStorage.clear();
  goTo(24 + 16);
  press('进入副本');
  expect([views(CopyResultUI).length, read().includes('新来'), shows('血量值: 100.00%')]).toEqual([0, false, true]);
  goTo(24 + 9);
  press('出战');
  await later(2200);
  expect(retrieveProxy(CopyProxy).data).toMatchObject({ currentDungeon: Dungeon.ID.MONGOLIAN_ARMY, warlord: null });
});

test('the late answer to the killing blow finds the page opened anew: no second blow has gone, and the prize is told', async () => {
  goTo(16);
  retrieveProxy(CopyProxy).mGuestIsDescending = true;
  press('进入副本');
  game.way.isSlow = true;
  press('出战');
  view(CopyUI).closeFightBtn.touch();
  await enter(SceneCommand.CLOSE_COPY);
  await enter(SceneCommand.SHOW_COPY);
  press('进入副本');
  press('出战');
  expect(sent(Action.DUNGEON_FIGHT)).toBe(1);
  view(CopyUI).closeFightBtn.touch();
  game.way.isSlow = false;
  game.way.arrive();
  await later();
  expect([read().includes('对【突厥王】造成了'), read().includes('获得第1名')]).toEqual([false, true]);
  leaveResult();
  expect(shows('击杀者: 新来')).toBe(true);
});

test('whoever leaves in mid-leap is told nothing elsewhere but his prize, once he is home, and comes back to the gate', async () => {
  goTo(16);
  retrieveProxy(CopyProxy).mGuestIsDescending = true;
  press('进入副本');
  press('出战');
  await later();
  await enter(SceneCommand.SHOW_GUEST);
  await enter(SceneCommand.CLOSE_COPY);
  await later(2200);
  expect(views(CopyResultUI)).toEqual([]);
  await enter(SceneCommand.CLOSE_GUEST);
  await later(1000);
  expect(shows('恭喜大人在【围剿突厥王】活动中获得第1名')).toBe(true);
  leaveResult();
  await enter(SceneCommand.SHOW_COPY);
  expect([views(CopyResultUI), shows('击杀者: 新来'), view(CopyUI).readyBox.visible]).toEqual([[], true, true]);
});

test('a hit after the end is turned back at the gate, or by the server if the news is late', async () => {
  goTo(14);
  press('进入副本');
  game.way.isSlow = true;
  goTo(15);
  press('出战');
  game.way.arrive();
  await later(0);
  expect([shows('副本已结束'), read().includes('预计围剿时间'), sent(Action.DUNGEON_FIGHT)]).toEqual([true, true, 1]);
});

test("the field follows others' blows to the king's death, and no battle order is spent on a hunt that is over", async () => {
  game.give(itemID('出战令'));
  goTo(16);
  retrieveProxy(CopyProxy).mGuestIsDescending = true;
  game.happen((player) => Object.assign(heroes(player)[STRONG]!.pills, { force: 1 }));
  press('进入副本');
  await strike();
  leaveResult();
  const hunter = peopleOf(game.player)[0]!;
  const hit = (share: number) =>
    game.happen((player) => strikeKing(raidOf(player), hunter, Math.ceil(share * kingLeft(raidOf(player))), player.now));
  const [before, first] = [kingLeft(raidOf(game.player)), chosen()];
  hit(0.5);
  const { kingHP } = raidOf(game.player);
  expect([read(), chosen()]).toEqual([expect.stringContaining(`血量值: ${((50 * before) / kingHP).toFixed(2)}%`), first]);

  view(CopyUI).guestInfoBox.touch();
  await later();
  tap('恢复');
  await later();
  game.way.isSlow = true;
  hit(1);
  tap('确定');
  game.way.isSlow = false;
  game.way.arrive();
  await later();
  expect([shows('使用道具失败'), count(game.player, itemID('出战令'))]).toEqual([true, 1]);
  expect([views(CopyGuestChoiceDialog), view(CopyUI).showResultBox.visible]).toEqual([[], true]);
  leaveResult();
  expect(shows(`击杀者: ${hunter.name}`)).toBe(true);
});

test('the gate calls nobody to a hunt that has ended before it', async () => {
  goTo(16);
  await later();
  const calls = (): boolean => !!view(CopyUI).enterBtn.loop;
  expect(calls()).toBe(true);
  game.happen((player) => strikeKing(raidOf(player), peopleOf(player)[0]!, kingLeft(raidOf(player)), player.now));
  await later();
  expect(calls()).toBe(false);
});

test('on a slow line one blow is sent, and a lost answer leaves the next hero ready', async () => {
  goTo(16);
  press('进入副本');
  game.way.isSlow = true;
  press('出战');
  view(CopyUI).closeFightBtn.touch();
  press('进入副本');
  press('出战');
  expect(sent(Action.DUNGEON_FIGHT)).toBe(1);
  await game.lose();
  await later();
  expect([chosen(), shows('1.新来') || shows('2.新来')]).toEqual([STRONG, true]);
  await strike();
  expect(views(CopyResultUI)).toHaveLength(1);
});

test("the player's own midnight in the midst of the hunt ends nothing, and each hunt's prize is told once", async () => {
  const pass = (hours: number): void => {
    vi.setSystemTime(Date.now() + hours * HOUR * 1000);
    game.wait(0);
  };
  const isPrizeTold = (): boolean => read().includes('恭喜大人在【围剿突厥王】活动中获得第');
  const killKing = async (): Promise<void> => {
    retrieveProxy(CopyProxy).mGuestIsDescending = true;
    press('进入副本');
    await strike();
    leaveResult();
  };
  vi.setSystemTime(new Date().setHours(23, 30));
  goTo(16);
  press('进入副本');
  await strike();
  leaveResult();
  pass(1);
  await killKing();
  expect([shows('副本已结束'), isPrizeTold()]).toEqual([false, true]);
  await later(350);
  leaveResult();

  pass(23);
  await killKing();
  expect(isPrizeTold()).toBe(true);
  await later(350);
  leaveResult();
  pass(1);
  await enter(SceneCommand.SHOW_COPY);
  expect(isPrizeTold()).toBe(false);
});

test('the rankings say who is missing from them, and the store sells one thing at a time', async () => {
  await enter(SceneCommand.SHOW_COPY_RANK_DIALOG);
  expect(shows('未上榜')).toBe(true);
  tap('击杀榜');
  expect(read()).toContain('上次击杀者: ');
  await enter(SceneCommand.CLOSE_COPY_RANK_DIALOG);

  await enter(SceneCommand.SHOW_COPY_EXCHANGE_DIALOG);
  tap('兑换');
  expect(shows('积分不足，无法兑换！')).toBe(true);
  game.happen((player) => (earnings(player).credits = 245));
  game.way.isSlow = true;
  tap('兑换');
  tap('兑换');
  game.way.arrive();
  await later();
  expect([shows('大人目前可用积分: 125'), shows('+1'), count(game.player, itemID('银票'))]).toEqual([true, true, 1]);
});

test('a new army ends the hunt of the day before, and its waves fall also where the record comes after the blow', async () => {
  const tell = (dungeon: Draft<Dungeon>): void => line().push(Response.DUNGEON, 'Dungeon', dungeon);
  tell({ currentDungeon: WARLORD, warlord: { hp: 5, hpMax: 9, result: { attendNum: 3 } } });
  expect(shows('突厥王已逃跑')).toBe(true);
  tell({ nextDungeon: MONGOLIAN_ARMY, nextRemainTime: 60 });
  tell({ currentDungeon: MONGOLIAN_ARMY, mongolianArmy: { batch: 1, hp: 3, hpMax: 9 } });
  expect(shows('蒙古军已抵达战场')).toBe(true);

  press('进入副本');
  game.way.isDeaf = true;
  press('出战');
  sendStatus(Action.DUNGEON_FIGHT);
  line().push(Response.FIGHT_MONGOLIAN_ARMY_RESULT, 'FightMongolianArmyResult', { win: true });
  await later(100);
  tell({ mongolianArmy: { batch: 2, hp: 20, hpMax: 20 } });
  await later(1000);
  expect(shows('血量值: 0')).toBe(true);
});
