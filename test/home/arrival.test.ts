import { describe, expect, test, vi } from 'vitest';
import { Guide, Sex } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { PlayMp3Type } from '../../src/app/sound.ts';
import { nodeOf, stage } from '../../src/kit/index.ts';
import { GuestUnlockUI } from '../../src/heroes/unlock/GuestUnlockUI.ts';
import { GuideProxy } from '../../src/home/guide/GuideProxy.ts';
import { GuidePage } from '../../src/home/guide/GuidePage.ts';
import { GuideCommand } from '../../src/home/GuideCommand.ts';
import { WivesUI } from '../../src/household/wives/WivesUI.ts';
import { StoryUI } from '../../src/home/story/StoryUI.ts';
import { listen, retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { GameProxy } from '../../src/net/GameProxy.ts';
import { marchTo } from '../../world/features/campaign/campaign.ts';
import { setRank } from '../../world/features/home/career.ts';
import { guide } from '../../world/features/home/guide.ts';
import { bringUp } from '../../world/features/household/children.ts';
import { addWife } from '../../world/features/household/wives.ts';
import type { Player } from '../../world/Player.ts';
import { type Played, played } from '../played.ts';
import { answers } from '../net/court.ts';
import { enter, later, press, shows, view, views } from '../screen.ts';

const hasLearntAllBut = (lesson: Guide.Type) => (player: Player) =>
  void (guide(player).done = Object.values(Guide.Type).filter((each) => each !== lesson));

test('the notices come up over the home screen, though they are there before it', async () => {
  await played();
  answers['/notice'] = { code: 0, data: [{ tag: '开服', title: '丹墀新开', content: '请入朝' }] };
  await retrieveProxy(GameProxy).getNotice();
  sendNotification(GuideCommand.DATA_INIT, Object.values(Guide.Type));
  sendNotification(SceneCommand.SHOW_HOME);
  await later();
  expect(shows('丹墀新开')).toBe(true);
});

test.each([
  ['living', () => {}],
  ['lost', (game: Played) => game.lose()],
])(
  'the story of the first wife waits until the player is back from the page on which, on a %s line, her hero has joined him',
  async (line, goOn) => {
    const game = await played((player) => {
      // He has fought in the campaign and will be promoted, so that only the lesson about his wives is due.
      guide(player).done = Object.values(Guide.Type).filter((each) => each !== Guide.Type.GIRL && each !== Guide.Type.STAGE);
      marchTo(player, 2, 1, 1);
    });
    await enter(SceneCommand.SHOW_PUBLIC_FUN);
    if (line === 'lost') game.world.cut(game.player);
    game.happen((player) => setRank(player, 2));
    await goOn(game);
    sendNotification(GameCommand.UNLOCK_GUEST, { showUnlock: true });
    await later(1500);
    view(GuestUnlockUI).btn.touch();
    await later();
    expect([views(GuestUnlockUI), views(StoryUI)]).toEqual([[], []]);
    sendNotification(SceneCommand.CLOSE_PUBLIC_FUN);
    await later();
    expect(views(StoryUI)).toHaveLength(1);
  },
);

test('a hero who joins while the player is on his way to a page greets him when he is back from there', async () => {
  const game = await played();
  await enter(SceneCommand.SHOW_HOME);
  // As on a slow connection, the overlay shows until the page has loaded.
  sendNotification(SceneCommand.SHOW_LOADING_PRO);
  game.happen((player) => setRank(player, 3));
  await later(1000);
  sendNotification(SceneCommand.SHOW_WIVES);
  sendNotification(SceneCommand.CLOSE_LOADING_PRO);
  await later(1000);
  expect([views(WivesUI).length, views(StoryUI).length]).toEqual([1, 0]);
  sendNotification(SceneCommand.CLOSE_WIVES);
  await later(1000);
  expect(views(StoryUI)).toHaveLength(1);
});

test('whoever comes back from the servers to a page over the mansion hears the mansion again', async () => {
  await played();
  await enter(SceneCommand.SHOW_WIVES);
  await enter(SceneCommand.SHOW_SERVER);
  const heard = vi.fn();
  listen(GameCommand.PLAY_MUSIC, heard);
  sendNotification(SceneCommand.CLOSE_SERVER);
  expect(heard).toHaveBeenCalledWith(PlayMp3Type.FuZhai);
});

test('the nursery is no news to whoever has been there', async () => {
  const game = await played(hasLearntAllBut(Guide.Type.CHILDREN));
  game.happen((player) => {
    addWife(player, 2018);
    bringUp(player, 2018, Sex.MALE, 0);
  });
  await enter(SceneCommand.SHOW_CHILDREN);
  sendNotification(SceneCommand.CLOSE_CHILDREN);
  for (const way of ['出府', '回府']) {
    press(way);
    await later(500);
  }
  expect([views(GuidePage), guide(game.player).done.includes(Guide.Type.CHILDREN)]).toEqual([[], true]);
});

describe('what the player has done the hand asks for only once', () => {
  const { HANDLE_ASSET, UPGRADE_HERO } = Guide.Type;
  const step = GuideCommand;
  const lessons = {
    [HANDLE_ASSET]: {
      page: SceneCommand.SHOW_STEWARD,
      steps: [step.HANDLE_BUSINESS, step.HANDLE_AGRICULTURE, step.HANDLE_MILITARY, step.CLICK_STEWARD_CLOSE],
    },
    [UPGRADE_HERO]: {
      page: SceneCommand.SHOW_GUEST,
      steps: [step.CLICK_GUEST_STEWARD, step.SHOW_GUEST_RULE, step.UPGRADE_HERO, step.CLICK_MENKE_CLOSE],
    },
  };

  test.each([
    { what: 'his silver comes tenfold', lesson: HANDLE_ASSET, luck: 0 },
    { what: 'his hero leaps', lesson: UPGRADE_HERO, luck: 0 },
    { what: 'he is told something', lesson: HANDLE_ASSET, luck: 0.99, isTold: true },
  ] as const)('while $what', async ({ lesson, luck, isTold = false }) => {
    await played(hasLearntAllBut(lesson));
    vi.spyOn(Math, 'random').mockReturnValue(luck);
    const { page, steps } = lessons[lesson];
    const asked: string[] = [];
    // The step for a hero who is still weak comes several times. It is noted once.
    for (const step of steps) listen(step, () => asked.at(-1) !== step.name && asked.push(step.name));
    await enter(page);
    while (retrieveProxy(GuideProxy).step) {
      const before = asked.length;
      for (const hand of views(GuidePage)) (nodeOf(stage.el.querySelector('.lit')) ?? hand.tapBox).touch();
      if (isTold && asked.length > before) {
        await enter(SceneCommand.SHOW_INFO_DIALOG, { rule: '姻缘祠' });
        sendNotification(SceneCommand.CLOSE_INFO_DIALOG);
      }
      await later(100);
    }
    expect(asked).toEqual(steps.map(({ name }) => name));
  });
});
