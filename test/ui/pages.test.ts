import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import type { Home } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { SceneCommand, registerSceneCommand } from '../../src/app/SceneCommand.ts';
import { installViews } from '../../src/app/views.ts';
import { HomeCommand } from '../../src/home/HomeCommand.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { Box, stage } from '../../src/kit/index.ts';
import { type Notice, listen, registerProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameTipUI } from '../../src/ui/common/GameTipUI.ts';
import { MiracleToastUI } from '../../src/ui/common/MiracleToastUI.ts';
import { NavigationBarUI } from '../../src/ui/common/NavigationBarUI.ts';
import { later, shows, tap } from '../screen.ts';
import { serve } from './serve.ts';

const stops: (() => void)[] = [];
const record = (heard: string[], ...notices: { readonly name: string }[]): void => {
  for (const notice of notices) stops.push(listen(notice as Notice, () => heard.push(notice.name)));
};

beforeAll(() => serve({ level_json: { 3: { title: '从八品' }, 18: { title: '正一品' } } }, {}, ['steward']));
beforeEach(() => {
  registerSceneCommand(stage.add(AppContainer));
  installViews({ GameTipUI, MiracleToastUI, HomeUI: Box, StewardUI: Box });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(console, 'info').mockImplementation(() => {});
});
afterEach(() => {
  for (const stop of stops.splice(0)) stop();
});

// The top bar

function player(career: object, resource: object | null = null): void {
  const home = new HomeProxy();
  home.data = { career: { attrs: [{ id: 'force', value: 77 }], ...career }, resource, user: { avatarID: 6 } } as unknown as Home;
  registerProxy(home);
  sendNotification(HomeCommand.HOME_CAREER_UPDATE);
  sendNotification(HomeCommand.HOME_RESOURCE_UPDATE);
}
const third = { currentLevel: { level: 3 }, nextLevel: { exp: 100 }, exp: 40, power: 99_999_999 };

test('the top bar shortens large numbers only, and follows the record', () => {
  player(third, { coin: 123_456_789, gold: 99_999_999, soldier: 0.4, grain: null });
  const bar = stage.add(new NavigationBarUI('HomeUI'));
  const labels = () => [bar.goldLab, bar.wingLab, bar.soliderLab, bar.foodLab].map(({ text }) => text);
  expect(labels()).toEqual(['1.23亿', '99999999', '0', '0']);
  expect(['势力：99999999', '官职：从八品'].map(shows)).toEqual([true, true]);
  // If a new record has no resources yet, the bar keeps showing the last ones.
  player(third);
  expect(labels()).toEqual(['1.23亿', '99999999', '0', '0']);
  expect([bar.attackG.visible, bar.zhengjiG.visible]).toEqual([false, false]);
});

test('merit fills the campaign bar, which glows while the next rank can be had', async () => {
  player(third);
  const bar = stage.add(new NavigationBarUI('LevelUI', true));
  await vi.advanceTimersByTimeAsync(1000);
  expect([bar.zhengjiPb.value, bar.zhengjiLab.text, bar.effectLightImg.visible]).toEqual([0.4, '政绩：40/100', false]);
  player({ ...third, exp: 100 });
  await vi.advanceTimersByTimeAsync(1250);
  expect([bar.zhengjiPb.value, bar.effectLightImg.visible]).toEqual([1, true]);
  expect(bar.effectLightImg.loop).toContain('infinite');
  player({ ...third, currentLevel: { level: 18 }, nextLevel: null });
  expect([bar.zhengjiLab.text, bar.effectLightImg.visible]).toEqual(['政绩：已满级', false]);
});

test('a new bar of the same page takes the place of the old one', () => {
  player(third);
  const [old, other, bar] = ['HomeUI', 'SearchUI', 'HomeUI'].map((owner) => stage.add(new NavigationBarUI(owner)));
  player({ ...third, power: 5 });
  expect([old, other, bar].map((each) => each!.powerLab.text)).toEqual(['势力：99999999', '势力：5', '势力：5']);
});

// The hint

test('following the hint closes the sender and ends at the steward; tapping beside it only closes it', async () => {
  const heard: string[] = [];
  const { CLOSE_GAME_TIP, SHOW_HOME, SHOW_STEWARD } = SceneCommand;
  record(heard, CLOSE_GAME_TIP, SHOW_HOME, SHOW_STEWARD);
  const body = { text: '银两哪里来', tip1: '银两不足', fun: () => void heard.push('fun') };
  sendNotification(SceneCommand.SHOW_GAME_TIP, body);
  const page = stage.children[0]!.children[0]!.children.at(-1) as GameTipUI;
  expect([shows('银两不足'), page.textBox.top]).toEqual([true, 220]);
  await later(350);
  page.shape.touch();
  expect(heard.splice(0)).toEqual(['close_game_tip']);

  sendNotification(SceneCommand.SHOW_GAME_TIP, { text: '再来' });
  expect([shows('银两不足'), page.textBox.top]).toEqual([false, 150]);
  tap('前往经营');
  expect(heard.splice(0)).not.toContain('fun');
  sendNotification(SceneCommand.SHOW_GAME_TIP, body);
  tap('前往经营');
  expect(heard).toEqual(['fun', 'close_game_tip', 'show_home', 'show_steward']);
});

// Miracles

test('banners play one after the other, and the page goes with the last', async () => {
  const heard: string[] = [];
  record(heard, SceneCommand.CLOSE_MIRACLE_TOAST);
  for (const desc of ['甲', '乙', '丙']) sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: 4, desc });
  const page = stage.children[0]!.children[0]!.children.at(-1) as MiracleToastUI;
  const out = -965;
  const state = () => page.children.map(({ centerX, top, alpha }) => (top === 150 ? centerX : alpha && top));
  await vi.advanceTimersByTimeAsync(500);
  expect(state()).toEqual([0, 0, out, 0, out, 0]);
  await vi.advanceTimersByTimeAsync(1100);
  expect(state()).toEqual([0, 400, 0, 0, out, 0]);
  await vi.advanceTimersByTimeAsync(600);
  expect([page.children.length, heard]).toEqual([4, []]);
  // A miracle that comes late also waits its turn, because the third one has only just begun.
  sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: 1, desc: '丁' });
  await vi.advanceTimersByTimeAsync(1100);
  expect(state()).toEqual([0, 550, out, 0]);
  await vi.advanceTimersByTimeAsync(2199);
  expect(heard).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect([heard, page.parent]).toEqual([['close_miracle_toast'], undefined]);
});
