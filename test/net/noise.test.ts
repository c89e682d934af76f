import { expect, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { type PushId, pushes } from '../../content/proto/numbers.ts';
import { HomeProxy } from '../../src/home/HomeProxy.ts';
import { retrieveProxy, sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { MSGSocket } from '../../src/net/MSGSocket.ts';
import { NetCommand } from '../../src/net/NetCommand.ts';
import { receive, resources } from '../../world/features/items/purse.ts';
import { takeFaults } from '../faults.ts';
import { played } from '../played.ts';
import { FRAMES, wildFrame } from '../wild.ts';
import { line } from './Line.ts';

test('no frame, however broken, stops the client, and the next login mends whatever it has spoilt', async () => {
  const { player, world } = await played();
  const chance = new Chance('noise');
  const numbers = Object.keys(pushes).map(Number) as PushId[];
  // Sooner or later a frame reports a login elsewhere, upon which the client would close the connection for good.
  vi.spyOn(MSGSocket.getInstance(), 'close').mockImplementation(() => {});
  const purse = () => retrieveProxy(HomeProxy).data?.resource;
  const before = { ...purse()! };

  for (let sent = 0; sent < FRAMES; sent++) {
    const id = chance.pick(numbers);
    line().dispatchEvent(new MessageEvent('message', { data: wildFrame(chance, id, pushes[id]).buffer }));
    // Lets count-downs run with the values that the frames have brought.
    if (sent % 100 === 0) await vi.advanceTimersByTimeAsync(1000);
  }
  expect(purse()).not.toEqual(before);

  sendNotification(NetCommand.OPEN_SOCKET);
  vi.mocked(console.error).mockClear();
  takeFaults();
  sendNotification(GameCommand.LOGIN_GAME_REQ);
  world.happen(() => receive(player, { id: resources.coin, count: 5 }));
  await vi.advanceTimersByTimeAsync(5000);
  expect(purse()).toEqual({ ...before, coin: before.coin! + 5 });
  expect(vi.mocked(console.error).mock.calls.filter((call) => call.some((part) => part instanceof Error))).toEqual([]);
}, 600_000);
