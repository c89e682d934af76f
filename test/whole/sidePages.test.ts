import { beforeEach, expect, test } from 'vitest';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, type PageKey, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { RankActivitiesUI } from '../../src/activities/races/RankActivitiesUI.ts';
import { JailProxy } from '../../src/campaign/JailProxy.ts';
import { type Notice, retrieveProxy } from '../../src/mvc/index.ts';
import { defeat } from '../../world/features/campaign/prison.ts';
import { setRank } from '../../world/features/home/career.ts';
import { untilDay } from '../activities/records.ts';
import { type Played, played } from '../played.ts';
import { enter, later, press, view } from '../screen.ts';
import { flawsOnScreen, spots } from './finger.ts';

let game: Played;
beforeEach(async () => void (game = await played((player) => setRank(player, 10))));

const show = (key: PageKey, body?: unknown) => enter(SceneCommand[`SHOW_${key}`] as Notice<unknown>, body);
const tapIn = (key: PageKey, name: RegExp): void =>
  spots()
    .map(({ node }) => node)
    .find((node) => viewOf(key)!.contains(node) && name.test(node.ariaLabel || node.el.textContent))!
    .touch();
const viewOf = (key: PageKey) => view(AppContainer).view(pages[key] as PageEntry);

/** Pages that no test of their feature opens. Those that need more than their notice have a function that opens them. */
const ways: readonly (readonly [page: PageKey, way?: () => Promise<unknown>])[] = [
  ['LOADING'],
  ['SELECTED'],
  ['CREATE_ROLE_PAGE'],
  ['WXMINI_SHARE'],
  ['TEST_DIALOG', () => show('TEST_DIALOG', '莽山正在修路')],
  ['INPUT_TEXT', () => show('INPUT_TEXT', { text: '各位大人早' })],
  ['EXILE'],
  ['EXILE_SUCCESS'],
  ['EXILE_RECALL_SUCCESS'],
  ['EXILE_SELECT_DIALOG'],
  ['EXILE_SELECT_CONFIRM_DIALOG'],
  ['RANKING'],
  ['CROSS_RANKING'],
  ['ALLIANCE_FIGHT'],
  ['ALLIANCE_FIGHT_LINEUP_DIALOG'],
  ['TRADE_RANK_DIALOG', () => show('TRADE').then(() => press('排行榜'))],
  [
    'CELL_PRISONER_INFO_DIALOG',
    async () => {
      game.happen((player) => defeat(player, 2));
      await show('CELL');
      await show('CELL_PRISONER_INFO_DIALOG', retrieveProxy(JailProxy).data!.prisoners[0]);
    },
  ],
  [
    'RANK_ACTIVITY_DIALOG',
    async () => {
      game.wait(Math.max(0, untilDay(game.world, 1)));
      await show('RANK_ACTIVITIES');
      view(RankActivitiesUI).list.getCell(0)!.touch();
      await later();
      tapIn('RANK_ACTIVITY', /榜/);
    },
  ],
  [
    'STORE_ACTIVITY_RANK_DIALOG',
    async () => {
      game.wait(Math.max(0, untilDay(game.world, 1)));
      await show('STORE_ACTIVITY', 2);
      tapIn('STORE_ACTIVITY', /奖励/);
      await later();
      tapIn('STORE_ACTIVITY_RANK_AWARDS', /排行榜|榜单/);
    },
  ],
];

test.for(ways)('%s opens whole, closes, and opens again', async ([key, way = () => show(key)]) => {
  await way();
  await later();
  expect([viewOf(key)?.isShown, flawsOnScreen()]).toEqual([true, []]);
  await enter(SceneCommand[`CLOSE_${key}`]);
  expect(viewOf(key)?.isShown).toBeFalsy();
  await way();
  await later();
  expect(viewOf(key)?.isShown).toBe(true);
});
