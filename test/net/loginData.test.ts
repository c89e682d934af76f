import { expect, test } from 'vitest';
import { PropId } from '../../src/app/constants.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { PalaceProxy } from '../../src/home/PalaceProxy.ts';
import { PropProxy } from '../../src/items/PropProxy.ts';
import { retrieveProxy } from '../../src/mvc/index.ts';
import { played } from '../played.ts';
import { enter } from '../screen.ts';
import { sendGame } from './court.ts';

test('a login that leaves parts out keeps nothing of the one before, and the screens bear it', async () => {
  const game = await played();
  game.give(PropId.zsl, 3);
  const held = () => [!!retrieveProxy(PropProxy).data?.items.length, !!retrieveProxy(PalaceProxy).data?.titles.length];
  expect(held()).toEqual([true, true]);
  sendGame();
  expect(held()).toEqual([false, false]);
  await enter(SceneCommand.SHOW_MAP);
  for (const page of ['PROP', 'GUEST', 'MISSION', 'PALACE'] as const) await enter(SceneCommand[`SHOW_${page}`]);
});
