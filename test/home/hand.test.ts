import { expect, test } from 'vitest';
import { Guide } from '../../content/proto/messages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { GuidePage } from '../../src/home/guide/GuidePage.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { marchTo } from '../../world/features/campaign/campaign.ts';
import { dispatchIfDue } from '../../world/features/contests/yamen/battles.ts';
import { setRank } from '../../world/features/home/career.ts';
import { guide } from '../../world/features/home/guide.ts';
import type { Player } from '../../world/Player.ts';
import { fillHouse, UNBEATABLE } from '../contests/yamen/house.ts';
import { played } from '../played.ts';
import { enter, later, press, views } from '../screen.ts';

const { JAIL, VISIT, YAMEN } = Guide.Type;

/** The building that the tutorial's hand points at, by the name in its text. */
const pointsAt = (): string[] =>
  views(GuidePage).map(({ centerLab }) => /\[ 解锁新功能: (.+)系统 \]/.exec(centerLab.text)?.[1] ?? '');

const lacks =
  (...lessons: Guide.Type[]) =>
  (player: Player): void => {
    guide(player).done = Object.values(Guide.Type).filter((each) => !lessons.includes(each));
    setRank(player, 3);
    marchTo(player, 3, 1, 1);
  };

test('of two doors that have opened at once the second is shown when the player is back from the first', async () => {
  const game = await played(lacks(JAIL, VISIT));
  press('出府');
  await later(500);
  expect([pointsAt(), guide(game.player).done.includes(JAIL)]).toEqual([['牢房'], false]);
  press('牢房');
  await later(500);
  expect([pointsAt(), guide(game.player).done.includes(JAIL)]).toEqual([[], true]);
  sendNotification(SceneCommand.CLOSE_CELL);
  await later(500);
  expect(pointsAt()).toEqual(['寻访']);
});

test('whoever only passes the map on his way is left alone until he is back there', async () => {
  await played(lacks(JAIL));
  sendNotification(SceneCommand.SHOW_MAP);
  await enter(SceneCommand.SHOW_LEVEL);
  await later(500);
  expect(pointsAt()).toEqual([]);
  sendNotification(SceneCommand.CLOSE_LEVEL);
  await later(500);
  expect(pointsAt()).toEqual(['牢房']);
});

test('the yamen is shown on the open map as soon as a hero waits there', async () => {
  const game = await played(lacks(YAMEN));
  press('出府');
  await later(500);
  expect(pointsAt()).toEqual([]);
  game.happen((player) => fillHouse(player, UNBEATABLE));
  game.happen(dispatchIfDue);
  await later(500);
  expect(pointsAt()).toEqual(['衙门']);
});
