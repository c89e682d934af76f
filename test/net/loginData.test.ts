import { expect, test } from 'vitest';
import { Response } from '../../content/proto/messages.ts';
import { PropId } from '../../src/app/constants.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { PalaceProxy } from '../../src/home/PalaceProxy.ts';
import { WivesProxy } from '../../src/household/WivesProxy.ts';
import { PropProxy } from '../../src/items/PropProxy.ts';
import { retrieveProxy } from '../../src/mvc/index.ts';
import { played } from '../played.ts';
import { enter, later, shows } from '../screen.ts';
import { sendGame } from './court.ts';
import { line } from './Line.ts';

test('a login that leaves parts out keeps nothing of the one before, and the screens bear it', async () => {
  const game = await played();
  game.give(PropId.zsl, 3);
  const held = () => [!!retrieveProxy(PropProxy).data?.items.length, !!retrieveProxy(PalaceProxy).data?.titles.length];
  expect(held()).toEqual([true, true]);
  sendGame();
  expect([...held(), shows('分享到社交平台（可领取）')]).toEqual([false, false, false]);
  await enter(SceneCommand.SHOW_MAP);
  for (const page of ['PROP', 'GUEST', 'MISSION', 'PALACE'] as const) await enter(SceneCommand[`SHOW_${page}`]);
});

test('a household of which the login says nothing yet is one record all the same: its clocks run on, whatever comes', async () => {
  await played();
  sendGame();
  line().push(Response.GIRL_DATA, 'GirlData', { girls: [{ id: 2018 }], energyRecoverTime: 100 });
  await later(60_000);
  line().push(Response.GIRL_DATA, 'GirlData', { girls: [{ id: 2018, exp: 20 }] });
  expect(Math.round(retrieveProxy(WivesProxy).data!.energyRecoverTime!)).toBe(40);
});
