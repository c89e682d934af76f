/*
 * Shows the top bar with the data of a chosen player, and buttons that open hints and miracle
 * banners. A choice of player goes through `play`, which fills a new HomeProxy, registers it and
 * then sends the two update notifications, so the bars are never touched directly. One player has
 * to be in place before the bars are built.
 */
import type { Home } from '../../content/proto/messages.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { Box, Button, HBox, VBox } from '../kit/index.ts';
import { registerProxy, sendNotification } from '../mvc/index.ts';
import { NavigationBarUI } from '../ui/common/NavigationBarUI.ts';
import { sample } from './sample.ts';

/** Players whom the top bar shows, one at a time. */
const players = {
  'a newcomer': { avatarID: 0, level: 1, exp: 0, next: 100, count: 0, titleID: 0 },
  'ready for promotion': { avatarID: 6, level: 9, exp: 52_000, next: 50_000, count: 1_234_567, titleID: 0 },
  'at the top': { avatarID: 9, level: 18, exp: 9_999_999, next: 0, count: 99_999_999, titleID: 0 },
  'rich beyond measure': { avatarID: 4, level: 17, exp: 123, next: 99_999_999, count: 9.9999e15, titleID: 1 },
} as const;

/**
 * Makes the named player the current one. The same `count` serves as power, as the value of the
 * one attribute and as all four resources, so a single number tests the width of every figure.
 */
function play(name: keyof typeof players): void {
  const { avatarID, level, exp, next, count, titleID } = players[name];
  const home = new HomeProxy();
  const attrs = [{ id: 'force', value: count }];
  // Only some of the fields of Home are filled, hence the cast. A `next` of 0 becomes `nextLevel:
  // null`: 'at the top' has no next level, while 'a newcomer' needs 100.
  home.data = {
    user: { avatarID },
    career: { currentLevel: { level }, nextLevel: next ? { exp: next } : null, exp, power: count, attrs, titleID },
    resource: { coin: count, grain: count, soldier: count, gold: count },
  } as unknown as Home;
  // Comes before the notifications, so that whoever looks up the proxy in answer to them finds the
  // new data.
  registerProxy(home);
  sendNotification(HomeCommand.HOME_RESOURCE_UPDATE);
  sendNotification(HomeCommand.HOME_CAREER_UPDATE);
}

export function pages(chapter: VBox): void {
  play('a newcomer');
  const bars = sample(
    chapter,
    'NavigationBarUI(owner, isShowAttack)',
    "The top bar of a page, and of the campaign. The page calls the bar's onShow and onDismiss from its own.",
  ).add(VBox, { space: 10 });
  for (const isShowAttack of [false, true]) {
    const room = bars.add(Box, { width: 940, height: 245 });
    const bar = room.add(new NavigationBarUI(isShowAttack ? 'LevelUI' : 'HomeUI', isShowAttack), { left: 0, bottom: 0 });
    // At this scale a width of 1080 becomes 939.6, which just fits the room of 940.
    bar.scale = 0.87;
    // These bars stand in plain boxes with no page to pass the call on, so it is made here.
    bar.onShow();
  }
  const choice = bars.add(HBox, { space: 10 });
  for (const name of Object.keys(players) as (keyof typeof players)[]) {
    const button = choice.add(Button, { width: 225, height: 70, color: '#bf3a2b', label: name });
    button.text.fontSize = 24;
    button.onTap(() => play(name));
  }

  const opened = sample(chapter, 'SHOW_GAME_TIP, SHOW_MIRACLE_TOAST', 'Pages that any feature opens over its own.');
  opened.add(Button, { skin: 'btn_yellow_png', label: '银两不足' }).onTap(() => {
    const text = '升级门客需要更多的银两\n可前往经营商产获得';
    sendNotification(SceneCommand.SHOW_GAME_TIP, { text, tip1: '银两不足', tip: '没有足够的银两' });
  });
  opened.add(Button, { skin: 'btn_blue_png', label: '奇迹' }).onTap(() => {
    // Both are sent within one tap, which shows what happens when a second banner arrives at once
    // after the first.
    for (const id of [1, 3]) sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id, desc: '经营商产收益+10' });
  });
}
