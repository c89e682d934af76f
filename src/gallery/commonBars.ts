/*
 * Shows the top bar of the pages with made-up players. `play` puts a player into a new
 * `HomeProxy`, registers it and announces the change, and `bars` calls it before it builds the
 * first bar, so that there is data to show. The buttons at the end call `play` again, which
 * changes the bars above without building them anew.
 */
import type { Home } from '../../content/proto/messages.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { Box, Button, type VBox } from '../kit/index.ts';
import { registerProxy, sendNotification } from '../mvc/index.ts';
import { NavigationBarUI } from '../ui/common/NavigationBarUI.ts';
import { example } from './commonExample.ts';
import { sample } from './sample.ts';

/** Players whom the top bar shows, one at a time. */
const players = {
  newcomer: { avatarID: 0, level: 1, exp: 0, next: 100, count: 0, titleID: 0 },
  promotable: { avatarID: 6, level: 9, exp: 52_000, next: 50_000, count: 1_234_567, titleID: 0 },
  topmost: { avatarID: 9, level: 18, exp: 9_999_999, next: 0, count: 99_999_999, titleID: 0 },
  rich: { avatarID: 4, level: 17, exp: 123, next: 99_999_999, count: 9.9999e15, titleID: 1 },
} as const;
type Player = keyof typeof players;

function play(name: Player): void {
  const { avatarID, level, exp, next, count, titleID } = players[name];
  const home = new HomeProxy();
  const attrs = [{ id: 'force', value: count }];
  // Only part of the message is filled in, hence the cast. A `next` of 0 means that there is no
  // higher level and becomes null, as for `topmost`, while `promotable` has 52,000 points where
  // 50,000 are needed.
  home.data = {
    user: { avatarID },
    career: { currentLevel: { level }, nextLevel: next ? { exp: next } : null, exp, power: count, attrs, titleID },
    resource: { coin: count, grain: count, soldier: count, gold: count },
  } as unknown as Home;
  // The proxy gets its data before it is registered, and is registered before the notifications,
  // so that listeners who look it up find the new player.
  registerProxy(home);
  sendNotification(HomeCommand.HOME_RESOURCE_UPDATE);
  sendNotification(HomeCommand.HOME_CAREER_UPDATE);
}

export function bars(chapter: VBox): void {
  play('newcomer');
  example(chapter, 'NavigationBarUI', "The page's onShow and onDismiss call those of the bar.", (row) => {
    const infoG = row.add(Box, { width: 940, height: 250 });
    const bar = infoG.add(new NavigationBarUI('HomeUI'), { left: 0, bottom: 0, scale: 0.87 });
    bar.onShow();
  });
  example(chapter, 'NavigationBarUI on the campaign page', 'Shows what the player fights with.', (row) => {
    const infoG = row.add(Box, { width: 940, height: 250 });
    const bar = infoG.add(new NavigationBarUI('LevelUI', true), { left: 0, bottom: 0, scale: 0.87 });
    bar.onShow();
  });
  // Uses `sample` and not `example`, so no source is printed below the buttons.
  const choice = sample(chapter, 'NavigationBarUI: other players', 'Whom the bars above show.');
  for (const name of Object.keys(players) as Player[]) {
    choice.add(Button, { skin: 'btn_yellow_png', width: 215, label: name }).onTap(() => play(name));
  }
}
