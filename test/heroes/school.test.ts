import { beforeEach, expect, test, vi } from 'vitest';
import { vipLevels } from '../../content/config/vip.ts';
import { Action } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { installViews } from '../../src/app/views.ts';
import { SchoolSelectDialog } from '../../src/heroes/school/SchoolSelectDialog.ts';
import { SchoolUI } from '../../src/heroes/school/SchoolUI.ts';
import { SchoolCommand } from '../../src/heroes/SchoolCommand.ts';
import { Box, stage } from '../../src/kit/index.ts';
import { listen, sendNotification } from '../../src/mvc/index.ts';
import { addHero, heroes } from '../../world/features/heroes/heroes.ts';
import { owned, resources } from '../../world/features/items/purse.ts';
import * as recharge from '../../world/features/items/recharge.ts';
import { type Played, played } from '../played.ts';
import { sent } from '../net/Line.ts';
import { later, press, shows, tap, view } from '../screen.ts';

let game: Played;
let page: SchoolUI;
const banner = vi.fn<(miracle: unknown) => void>();
const studySeconds = 10_800;

beforeEach(async () => {
  class MiracleToastUI extends Box {
    onUpdate = banner;
  }
  installViews({ MiracleToastUI });
  banner.mockClear();
  game = await played();
  const container = view(AppContainer);
  game.world.happen(() => {
    for (const id of [1001, 1003]) addHero(game.player, id);
    owned(game.player)[resources.gold] = 5000;
  });
  sendNotification(SceneCommand.SHOW_SCHOOL);
  await later();
  page = container.children.flatMap(({ children }) => children).find((child) => child instanceof SchoolUI)!;
});

async function addSeat(): Promise<void> {
  press('扩展席位');
  await later();
  tap('确定');
  await later(700);
}
async function seat(hero: string): Promise<void> {
  tap('请点击派遣门客学习');
  await later();
  // The dialog lists the heroes by their talent.
  const names = new Set(stage.el.textContent.match(/康来|鲍一衡|樊铁衣/g));
  tap('派遣', [...names].indexOf(hero));
  await later();
}
/** Moves the world's clock to the end of the studies, and lets the client catch up. */
async function study(): Promise<void> {
  game.world.happen(() => game.world.moveClock(studySeconds));
  await later(1000);
}
const toasts = (): number => stage.el.textContent.split('书籍经验+20').length - 1;

test('a hero studies on a seat, and nobody else can take it or send him twice', async () => {
  expect(shows('当前席位: 0/1')).toBe(true);
  await seat('康来');
  expect(['当前席位: 1/1', '03:00:00', '请点击派遣门客学习'].map(shows)).toEqual([true, true, false]);
  await later(1000);
  expect(shows('02:59:59') || shows('02:59:58')).toBe(true);
  await addSeat();
  expect(shows('当前席位: 1/2')).toBe(true);
  tap('请点击派遣门客学习');
  await later();
  expect(['预计收益: ', '书籍经验+20、技能经验+20', '学习时长: 3小时', '鲍一衡', '康来'].map(shows)).toEqual([
    true,
    true,
    true,
    true,
    false,
  ]);
});

test('whoever taps a free desk chooses who is to sit there, and a taken one lets the tap through to its hero', async () => {
  const desk = () => page.list.getCell(0)!.deskImg;
  desk().touch();
  await later();
  expect(shows('学习时长: 3小时')).toBe(true);
  tap('派遣');
  await later();
  expect([shows('当前席位: 1/1'), desk().mouseEnabled]).toEqual([true, false]);
});

test("a device whose clock is put forward doesn't end a study", async () => {
  await seat('康来');
  const [before, since] = [game.world.now, performance.now()];
  vi.spyOn(game.world, 'now', 'get').mockImplementation(() => before + (performance.now() - since) / 1000);
  vi.setSystemTime(Date.now() + 1000 * studySeconds);
  await later(1500);
  expect([shows('已完成'), shows('02:59:59') || shows('02:59:58')]).toEqual([false, true]);
});

test('what was learnt is collected once, and a miracle tells it three times', async () => {
  await seat('康来');
  await study();
  expect(shows('已完成')).toBe(true);
  const collect = () => page.list.getCell(0)!.heroImg.touch();
  collect();
  collect();
  await later(0);
  expect([sent(Action.FINISH_STUDY), toasts(), banner.mock.calls]).toEqual([1, 1, []]);
  expect(heroes(game.player)[1000]).toMatchObject({ bookExp: 20, skillExp: 20 });
  await later(3000);

  vi.spyOn(Math, 'random').mockReturnValue(0);
  vi.spyOn(recharge, 'vipLevel').mockReturnValue(Math.max(...Object.keys(vipLevels).map(Number)));
  await seat('康来');
  await study();
  let times = 0;
  const stop = listen(SceneCommand.SHOW_SPECIAL_TOAST, () => {
    times++;
  });
  collect();
  await later(0);
  expect([times, banner.mock.calls]).toEqual([1, [[{ id: 2, desc: '书院学习经验+3' }]]]);
  await later(5000);
  stop();
  expect([times, heroes(game.player)[1000]!.bookExp]).toEqual([3, 80]);
});

test('with five seats all finished studies are collected at once, and ten are the most', async () => {
  for (let seats = 1; seats < 5; seats++) {
    expect([shows('一键完成'), shows('*席位达到5个解锁一键完成')]).toEqual([false, true]);
    await addSeat();
  }
  tap('一键完成');
  expect([shows('暂无门客完成学习'), sent(Action.ONE_KEY_FINISH_STUDY)]).toEqual([true, 0]);
  await seat('康来');
  await seat('鲍一衡');
  await study();
  await seat('樊铁衣');
  tap('一键完成');
  await later(0);
  expect([toasts(), shows('当前席位: 1/5')]).toEqual([2, true]);
  for (let seats = 5; seats < 10; seats++) await addSeat();
  press('扩展席位');
  expect([shows('当前席位已达上限'), page.list.cells.length]).toEqual([true, 10]);
});

test('seats without studies tick no clock', async () => {
  const tick = vi.fn<() => void>();
  const stop = listen(SchoolCommand.TIMER_UPDATE, tick);
  await later(2500);
  expect(tick).not.toHaveBeenCalled();
  stop();
});

test('on a slow line a seat is bought at the price that was told, and a lost answer leaves nobody at a taken seat', async () => {
  game.way.isSlow = true;
  await addSeat();
  press('扩展席位');
  await later();
  expect([shows('确定'), sent(Action.EXTEND_SCHOOL_SEAT)]).toEqual([false, 1]);
  game.way.arrive();
  await later();

  tap('请点击派遣门客学习');
  await later();
  tap('派遣');
  await game.lose();
  await later();
  expect([shows('派遣'), shows('当前席位: 1/2')]).toEqual([false, true]);
});

test('the late answer for one seat leaves the choice for another open, without the hero who has sat down', async () => {
  await addSeat();
  page.list.getCell(0)!.tipBtn.touch();
  await later();
  game.way.isSlow = true;
  tap('派遣');
  press('关闭');
  await later();
  page.list.getCell(1)!.tipBtn.touch();
  await later();
  const { list } = view(SchoolSelectDialog);
  const before = list.array.length;
  game.way.arrive();
  await later();
  expect([view(SchoolSelectDialog).isPopup, before - list.array.length, list.locked]).toEqual([true, 1, false]);
});
