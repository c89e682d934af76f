import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { heroes } from '../../content/config/hero.ts';
import { GirlIDConstant, GuestIDConstant, PropId } from '../../src/app/constants.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { sounds } from '../../src/app/sound.ts';
import { verticalText } from '../../src/app/text.ts';
import { GuestUnlockUI } from '../../src/heroes/unlock/GuestUnlockUI.ts';
import { StoryUI } from '../../src/home/story/StoryUI.ts';
import { nodeOf, stage, type TextInput } from '../../src/kit/index.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { ServerProxy } from '../../src/net/ServerProxy.ts';
import { type Played, played } from '../played.ts';
import { answers, asked } from '../net/court.ts';
import { later, shows, tap, view, views } from '../screen.ts';

let game: Played;

beforeEach(async () => {
  game = await played();
});

async function openSettings(): Promise<void> {
  sendNotification(SceneCommand.SHOW_SETTING);
  await later();
}

test('the sound goes off and on with its tick, and the device remembers', async () => {
  await openSettings();
  const box = nodeOf(stage.el.querySelector('[role=checkbox]'))!;
  for (const on of ['false', 'true']) {
    box.touch();
    expect([box.el.ariaChecked, String(sounds.isOn), localStorage.getItem('qvPlayMusicKey')]).toEqual([on, on, on]);
  }
});

test('another server is a new beginning, once the player has agreed', async () => {
  await openSettings();
  tap('切换区服');
  await later();
  tap('取消');
  await later();
  expect(shows('切换区服')).toBe(true);
  tap('切换区服');
  await later();
  tap('确定');
  await later();
  expect([shows('切换区服'), stage.el.querySelector('[role=dialog]')]).toEqual([false, null]);
  expect(retrieveProxy(ServerProxy).currentSelected?.name).toBe('court3府');
});

test('reviewers see neither customer service nor gift codes', async () => {
  vi.spyOn(retrieveProxy(ServerProxy), 'isAuditor').mockReturnValue(true);
  await openSettings();
  expect(['联系客服', '兑换码', '切换区服'].map(shows)).toEqual([false, false, true]);
});

const redeemed = (): number => asked.filter(({ path }) => path.endsWith('/redeem_code')).length;
async function redeem(code: string, ...rewards: readonly [id: number, c: number][]): Promise<void> {
  answers['/redeem_code'] = { code: 0, data: JSON.stringify(rewards.map(([id, c]) => ({ id, c }))) };
  (nodeOf(stage.el.querySelector('input'))! as TextInput).text = code;
  for (let i = 0; i < 3 && shows('兑换'); i++) {
    tap('兑换');
    await later(120);
  }
}

test('a gift code is sent once, without the blanks around it, and shows what it brings', async () => {
  sendNotification(SceneCommand.SHOW_REDEEM);
  await later();
  await redeem('  ');
  expect([shows('请输入正确的兑换码'), redeemed()]).toEqual([true, 0]);
  await redeem(' DANCHI ', [PropId.coin, 5], [PropId.grain, 7]);
  expect([shows('兑换成功'), shows('+5'), shows('+7'), redeemed()]).toEqual([true, true, true, 1]);
  expect(asked.at(-1)!.form['redeem_code']).toBe('DANCHI');

  answers['/redeem_code'] = { code: 1 };
  tap('兑换');
  await later(0);
  expect([shows('兑换失败'), redeemed()]).toEqual([true, 2]);

  // If the connection breaks the code may still have been redeemed, so the player is told to check.
  await later(2000);
  vi.stubGlobal('fetch', () => Promise.reject(new Error('The line was off')));
  tap('兑换');
  await later(0);
  expect(shows('网络曾中断，请查看刚才的操作是否成功')).toBe(true);
});

async function openRedeem(): Promise<void> {
  await openSettings();
  tap('兑换码');
  await later();
}

test('a code can bring a wife, who is announced at once', async () => {
  const heard: unknown[] = [];
  onTestFinished(listen(SceneCommand.SHOW_WIVES_UNLOCK, (who) => heard.push(who)));
  await openRedeem();
  await redeem('JIAREN', [PropId.sgwe, 1]);
  // Later the game server reports her too, and the home screen asks for newcomers. She isn't announced again.
  game.give(PropId.sgwe);
  sendNotification(GameCommand.UNLOCK_WIVES);
  expect([heard, shows('兑换')]).toEqual([[GirlIDConstant.sgwe], true]);
});

test.each(['game server', 'account service'])(
  'a hero whom a code brings introduces himself once, if the %s tells first',
  async (first) => {
    const greeted: number[] = [];
    onTestFinished(listen(SceneCommand.SHOW_GUEST_UNLOCK, ({ id }) => greeted.push(id)));
    await openRedeem();
    if (first === 'game server') game.give(PropId.drj);
    await redeem('MINGSHI', [PropId.drj, 1], [PropId.coin, 5]);
    expect(shows('+5')).toBe(true);
    await later();
    if (first === 'account service') {
      expect([shows('兑换'), shows('账号信息'), greeted]).toEqual([false, false, []]);
      game.give(PropId.drj);
      for (let line = 0; line < 10 && !greeted.length; line++) {
        await later(1000);
        views(StoryUI)[0]?.contentBox.touch();
      }
    }
    await later(1500);
    expect(view(GuestUnlockUI).nameLab.text).toBe(verticalText(heroes[GuestIDConstant.drj]!.name));
    view(GuestUnlockUI).btn.touch();
    await later(3000);
    expect([greeted, views(GuestUnlockUI), views(StoryUI)]).toEqual([[GuestIDConstant.drj], [], []]);
  },
);
