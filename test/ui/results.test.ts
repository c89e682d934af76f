import { beforeEach, expect, test } from 'vitest';
import { type Aggress, type FightUnionDungeonResult, VisitResult } from '../../content/proto/messages.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, type PageKey, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuestCommand } from '../../src/heroes/GuestCommand.ts';
import type { ItemUseOutcome } from '../../src/items/ItemUseOutcome.ts';
import { nodeOf } from '../../src/kit/index.ts';
import { notice, sendNotification } from '../../src/mvc/index.ts';
import { played } from '../played.ts';
import { later, view } from '../screen.ts';

beforeEach(() => played());

const { SHOW_AGGRESS_FIGHT_RESULT, SHOW_ALLIANCE_COPY_FIGHT_RESULT, SHOW_AWARD_RAND, SHOW_SEARCH_INFO } = SceneCommand;
const sweep = { winNum: 3, rewards: [] } as unknown as Aggress.OneKey.Result;
const gifts = { lastUseItemData: { itemID: 1, count: 1 }, data: [] as unknown as ItemUseOutcome };

/** The pages that show a result. They open by themselves, so the player may be about to tap just then. */
const results: { readonly [Key in PageKey]?: () => void } = {
  WIVES_ONE_KEY: () => sendNotification(SceneCommand.SHOW_WIVES_ONE_KEY, {}),
  AWARD_RAND: () => sendNotification(SHOW_AWARD_RAND, gifts),
  CHILD_TAKE_EXAM: () => sendNotification(SceneCommand.SHOW_CHILD_TAKE_EXAM),
  TRADE_FIGHT_RESULT: () => sendNotification(SceneCommand.SHOW_TRADE_FIGHT_RESULT),
  AGGRESS_FIGHT_RESULT: () =>
    sendNotification(SHOW_AGGRESS_FIGHT_RESULT, { type: 'aggressOneKey', result: sweep, command: notice('read') }),
  ALLIANCE_COPY_FIGHT_RESULT: () =>
    sendNotification(SHOW_ALLIANCE_COPY_FIGHT_RESULT, { result: { damage: 1 } as FightUnionDungeonResult }),
  SEARCH_INFO: () => sendNotification(SHOW_SEARCH_INFO, { type: VisitResult.Type.EMPTY, placeID: 6 } as VisitResult),
  ALLIANCE_NEWS_DIALOG: () => sendNotification(SceneCommand.SHOW_ALLIANCE_NEWS_DIALOG, 'join'),
  GUEST_PROMOTE_RESULT_DIALOG: () => {
    sendNotification(GuestCommand.SELECTED_INFO, 1000);
    sendNotification(SceneCommand.SHOW_GUEST_PROMOTE_RESULT_DIALOG);
  },
  GAME_TIP: () => sendNotification(SceneCommand.SHOW_GAME_TIP, { text: '兵力不足' }),
  STORY_SUMMARY: () => sendNotification(SceneCommand.SHOW_STORY_SUMMARY, { title: '第一章', text: '初入仕途' }),
  ACADEMY_NEWS_DIALOG: () => sendNotification(SceneCommand.SHOW_ACADEMY_NEWS_DIALOG, 'create'),
};

test.each(Object.entries(results))('%s is not closed by a finger that was on its way when it came', async (key, show) => {
  show();
  await later(50);
  const page = view(AppContainer).view(pages[key as PageKey] as PageEntry)!;
  const ground = nodeOf(page.el.matches('.taps') ? page.el : page.el.querySelector('.taps'))!;
  ground.touch();
  await later();
  expect(page.isShown).toBe(true);
  ground.touch();
  await later();
  expect(page.isShown).toBe(false);
});
