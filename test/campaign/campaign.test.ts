import { beforeAll, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { itemID } from '../../content/config/items/all.ts';
import { lands, views } from '../../content/config/lands.ts';
import { soldiersLost, stageEnemy } from '../../content/config/pace.ts';
import { Action, Code, Response, type Stage } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { leadOn } from '../../src/app/story.ts';
import { installViews } from '../../src/app/views.ts';
import type { BodyOf } from '../../src/app/pages.ts';
import { FightBossUI } from '../../src/campaign/boss/FightBossUI.ts';
import { FightDialog } from '../../src/campaign/fight/FightDialog.ts';
import { LevelCommand } from '../../src/campaign/LevelCommand.ts';
import { LevelProxy } from '../../src/campaign/LevelProxy.ts';
import { LevelUI } from '../../src/campaign/map/LevelUI.ts';
import { Box, nodeOf, stage } from '../../src/kit/index.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { NetProxy } from '../../src/net/NetProxy.ts';
import { StatCommand } from '../../src/net/StatCommand.ts';
import { campaign } from '../../world/features/campaign/campaign.ts';
import { addHero, attributes, heroes } from '../../world/features/heroes/heroes.ts';
import { guide } from '../../world/features/home/guide.ts';
import { owned, resources } from '../../world/features/items/purse.ts';
import { hasStruck } from '../../world/weary.ts';
import { type Played, played } from '../played.ts';
import { pushLate } from '../net/court.ts';
import { sent } from '../net/Line.ts';
import { button, later, press, shows, tap, view } from '../screen.ts';

const START = 1000;
let game: Played;
let told: string[] = [];
let summaries: BodyOf<'STORY_SUMMARY'>[] = [];

const stand = (place: Partial<ReturnType<typeof campaign>>): void =>
  game.happen(() => void Object.assign(campaign(game.player), place));
const isShown = (name: string): boolean => {
  const found = Array.from(stage.el.querySelectorAll('button')).find((el) => el.ariaLabel === name && !el.closest('.hidden'));
  return !!found;
};
/** Taps the result page, which covers everything, to close it. */
const leaveResult = (): void => nodeOf(stage.el.querySelector('[data-name=result]'))!.touch();

class StoryUI extends Box {
  onShow(request: BodyOf<'STORY'>): void {
    // Requests without `arr` name the file of a hero's own story.
    if (request.arr) told.push(request.arr[0]!.sections[0]!.pieces![0]!);
    // Closes the story only when all listeners have heard that it opens.
    queueMicrotask(() => {
      sendNotification(SceneCommand.CLOSE_STORY);
      leadOn(request);
    });
  }
}
class StorySummaryUI extends Box {
  onShow(summary: BodyOf<'STORY_SUMMARY'>): void {
    summaries.push(summary);
    sendNotification(SceneCommand.CLOSE_STORY_SUMMARY);
  }
}

beforeAll(() => {
  installViews({ StoryUI, StorySummaryUI });
});
beforeEach(async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  localStorage.clear();
  told = [];
  summaries = [];
  game = await played();
});

async function openMap(): Promise<void> {
  sendNotification(SceneCommand.SHOW_LEVEL);
  await later();
}

test('the finger finds the first section again after a lost connection, and no haste gets past it to the fight', async () => {
  game.happen(() => (guide(game.player).done = []));
  await game.lose();
  let hole: Box | undefined;
  onTestFinished(listen(SceneCommand.SHOW_GUIDE_PAGE, ({ shadow }) => (hole = shadow?.around)));
  await openMap();
  await game.lose();
  await later();
  expect(hole?.isShown).toBe(true);
  hole!.touch();
  await later(100);
  for (const each of stage.el.querySelectorAll('[role=dialog] button:not(.hidden)')) nodeOf(each)!.touch();
  await later();
  expect([hole?.ariaLabel, hole?.isShown, sent(Action.START_STAGE_FIGHT)]).toEqual(['出战', true, 0]);
});

test('a section is fought out from its first words to its stamp', async () => {
  game.happen(() => (owned(game.player)[resources.soldier] = 1e6));
  stand({ fight: 7 });
  await openMap();
  expect(shows('1.走马上任')).toBe(true);
  press('关卡');
  await later(600);
  expect([told.length, shows('1.官道遇匪'), shows('士兵: 1000000')]).toEqual([1, true, true]);

  // Some servers answer before they push the result.
  pushLate(Response.STAGE_FIGHT_RESULT);
  press('出战');
  button('出战').touch();
  expect([sent(Action.START_STAGE_FIGHT), isShown('出战')]).toEqual([1, false]);
  await later(9000);
  leaveResult();
  await later(0);
  // A dialogue follows the very first fight.
  expect([told.length, isShown('出战')]).toEqual([2, true]);

  press('出战');
  await later(9000);
  leaveResult();
  await later(1500);
  expect([told.length, shows('1.官道遇匪'), isShown('关卡')]).toEqual([2, false, true]);
  press('关卡');
  await later(600);
  expect([told.length, retrieveProxy(LevelProxy).data?.sectionID]).toEqual([3, 2]);
});

test('a dialog that is reopened during the last fight of a section closes after it', async () => {
  game.happen(() => (owned(game.player)[resources.soldier] = 1e6));
  stand({ chapter: 2, section: 5, fight: 8 });
  sendNotification(SceneCommand.SHOW_FIGHT_DIALOG);
  await later(600);
  game.way.isSlow = true;
  press('出战');
  sendNotification(SceneCommand.CLOSE_FIGHT_DIALOG);
  await later(600);
  sendNotification(SceneCommand.SHOW_FIGHT_DIALOG);
  await later(600);
  game.way.arrive();
  await later(1500);
  expect(stage.el.querySelector('[role=dialog]')).toBeNull();
});

test('whoever has a soldier too few is told before the fight', async () => {
  const { soldiers, force } = stageEnemy(2, 1, 1);
  const needed = soldiersLost(soldiers, force, attributes(game.player).force);
  const muster = (count: number) => game.happen(() => (owned(game.player)[resources.soldier] = count));
  stand({ chapter: 2 });
  muster(needed - 1);
  sendNotification(SceneCommand.SHOW_FIGHT_DIALOG);
  await later(600);
  expect(view(FightDialog).shortageLab.isShown).toBe(true);
  muster(needed);
  await later();
  expect(view(FightDialog).shortageLab.isShown).toBe(false);
  press('出战');
  await later();
  expect(campaign(game.player).fight).toBe(2);
});

test('without soldiers nobody marches, and a lost connection gives the button back', async () => {
  await openMap();
  press('关卡');
  await later(600);
  game.way.isSlow = true;
  press('出战');
  expect(isShown('出战')).toBe(false);
  await game.lose();
  sendNotification(SceneCommand.SHOW_FIGHT_DIALOG);
  await later(600);
  expect(isShown('出战')).toBe(true);

  game.happen(() => (owned(game.player)[resources.soldier] = 0));
  const before = sent(Action.START_STAGE_FIGHT);
  press('出战');
  expect(sent(Action.START_STAGE_FIGHT)).toBe(before);
});

test('a chapter in snow is fought in snow, against a leader of its act, also when the road home leads through it', async () => {
  const snow = lands.indexOf('pass');
  stand({ chapter: 92, section: 1, fight: 1 });
  await later(10);
  await openMap();
  press('关卡');
  await later(600);
  expect([view(LevelUI).bgImg.skin, view(FightDialog).contentBg.skin, shows('雪里滚')]).toEqual([
    `bg_level_${views.indexOf('snow')}_jpg`,
    `bg_fight_level_${snow}_png`,
    true,
  ]);

  sendNotification(SceneCommand.CLOSE_FIGHT_DIALOG);
  stand({ chapter: 122, section: 5, fight: 9 });
  await later(1500);
  press('首领');
  await later(600);
  expect(view(FightBossUI).bg.skin).toBe(`bg_boss_${snow}_jpg`);
});

test('the texts of a chapter that an outage has kept away come to its open page when the line is back', async () => {
  const { fetch } = globalThis;
  let isBroken = true;
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    if (isBroken && url.includes('chapter_7')) throw new Error('offline');
    return fetch(url, init);
  });
  stand({ chapter: 7, section: 1 });
  await later(4000);
  await openMap();
  const title = /7\.\p{Script=Han}/u;
  expect(stage.el.textContent).not.toMatch(title);
  isBroken = false;
  await later(8000);
  expect(stage.el.textContent).toMatch(title);
  vi.stubGlobal('fetch', fetch);
});

test('heroes strike the boss in turn until he is led away and the next chapter begins', async () => {
  game.happen(() => {
    addHero(game.player, 1001);
    heroes(game.player)[1001]!.pills.force = 100;
    owned(game.player)[itemID('出战令')] = 1;
  });
  await later();
  sendNotification(SceneCommand.CLOSE_GUEST_UNLOCK);
  // The prison's page exists too, and hears of the prisoner. It must not announce him before the player has seen the fight's result.
  sendNotification(SceneCommand.SHOW_CELL);
  await later();
  sendNotification(SceneCommand.CLOSE_CELL);
  stand({ chapter: 2, section: 5, fight: 9 });
  await later(10);
  await openMap();
  press('首领');
  await later(600);
  expect([shows('钱通'), sent(Action.START_STAGE_BOSS_FITHT)]).toEqual([true, 0]);
  press('出战');
  expect(button('退出').disabled).toBe(true);
  await later(3000);
  expect(stage.el.textContent).toMatch(/对 钱通 造成 \d+ 伤害/);
  leaveResult();
  expect(button('退出').disabled).toBe(false);

  // The hero who has struck can't fight again, so he is listed after the other one.
  sendNotification(SceneCommand.SHOW_FIGHT_GUEST_SELECT_DIALOG);
  await later();
  expect(Array.from(stage.el.querySelectorAll('[role=dialog] button:not(.hidden)'), (el) => el.textContent)).toContain('恢复');
  tap('派遣');
  await later();

  game.happen(() => (heroes(game.player)[START]!.pills.force = 1e6));
  // A server may answer before it pushes the result of the blow.
  pushLate(Response.STAGE_BOSS_FIGHT_RESULT);
  press('出战');
  await later(1000);
  expect(shows('犯人详情')).toBe(false);
  await later(2000);
  expect([shows('名望'), shows('+20')]).toEqual([true, true]);
  leaveResult();
  await later(2000);
  expect(summaries).toEqual([]);
  await later(1000);
  expect([summaries.length, shows('钱通')]).toEqual([1, false]);
  await later(1000);
  expect([view(LevelUI).infoTopLab.text, view(LevelUI).bgImg.skin]).toEqual([summaries[0]!.title, summaries[0]!.imgSkin]);
  expect([shows('3.黑风古寺'), isShown('关卡'), isShown('首领')]).toEqual([true, true, false]);

  sendNotification(SceneCommand.SHOW_CELL);
  await later();
  expect([shows('犯人: 钱通'), shows('血量: 100%')]).toEqual([true, true]);
  press('问话');
  await later(0);
  expect([sent(Action.PUNISH_PRISONER), shows('血量: 95%')]).toEqual([1, true]);
});

test('the words under the hero open the picker, and a blow that gets lost leaves the next hero ready', async () => {
  stand({ chapter: 2, section: 5, fight: 9 });
  sendNotification(SceneCommand.SHOW_FIGHT_BOSS);
  await later();
  const power = Array.from(stage.el.querySelectorAll('*')).findLast((el) => el.textContent.startsWith('战斗力'));
  nodeOf(power!)!.touch();
  await later();
  expect(shows('门客选择')).toBe(true);
  game.way.isSlow = true;
  press('出战');
  await game.lose();
  await later();
  const { content, startBtn, attackLab } = view(FightBossUI);
  expect([content.locked, startBtn.visible, attackLab.text]).toEqual([false, true, '没有门客可以出战']);
  press('退出');
  expect(shows('钱通')).toBe(false);
});

test('a blow of which the server tells only by the record is no failure, nor the one before', async () => {
  game.happen((player) => addHero(player, 1001));
  await later();
  sendNotification(SceneCommand.CLOSE_GUEST_UNLOCK);
  stand({ chapter: 2, section: 5, fight: 9 });
  sendNotification(SceneCommand.SHOW_FIGHT_BOSS);
  await later();
  press('出战');
  await later(3000);
  leaveResult();

  vi.spyOn(console, 'error').mockImplementation(() => {});
  const { receiveMsg } = NetProxy.prototype;
  vi.spyOn(NetProxy.prototype, 'receiveMsg').mockImplementation(function (this: NetProxy, frame) {
    if (frame.id !== Response.STAGE_BOSS_FIGHT_RESULT) receiveMsg.call(this, frame);
  });
  press('出战');
  await later(6000);
  const left = retrieveProxy(LevelProxy).data!.boss!.hp;
  expect([shows(`血量: ${left}`), shows('没有门客可以出战'), stage.el.textContent]).toEqual([
    true,
    true,
    expect.not.stringMatching(/派遣门客失败|造成 \d/),
  ]);
});

test('a refused blow leaves the hero ready', async () => {
  stand({ chapter: 2, section: 5, fight: 9 });
  sendNotification(SceneCommand.SHOW_FIGHT_BOSS);
  await later();
  game.way.isSlow = true;
  game.happen((player) => hasStruck(player, 'stage', START));
  press('出战');
  game.way.arrive();
  await later(400);
  expect(shows(`派遣门客失败 code = ${Code.VIGOR_NO_ENOUGH}`)).toBe(true);
  press('出战');
  expect(sent(Action.START_STAGE_BOSS_FITHT)).toBe(2);
});

test('the boss is there for as long as the pushes say so, and a finished chapter is reported', () => {
  const reported = vi.fn<(stat: object) => void>();
  const stop = listen(StatCommand.STAT_EVENT, reported);
  const level = retrieveProxy(LevelProxy);
  const push = (stage: Partial<Stage>): void => sendNotification(LevelCommand.LEVEL_DATA_RESP, stage as Stage);
  push({ sectionID: 5, boss: { id: 1, hp: 5, maxHP: 9 } });
  expect(level.currAsideID).toBe(6);
  push({ fightID: 9 });
  expect([level.data?.boss, level.currAsideID]).toEqual([null, 5]);
  for (const chapterID of [5, 6, 7]) push({ chapterID });
  // Five reports: the chapters 1, 5 and 6, chapter 5 once more as a milestone, and the opening of the prison.
  expect(reported).toHaveBeenCalledTimes(5);
  stop();
});
