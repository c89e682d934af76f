import { expect, test, vi } from 'vitest';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { offerUpdateOnce } from '../../src/app/outdated.ts';
import { ServerUI } from '../../src/net/screens/ServerUI.ts';
import { played } from '../played.ts';
import { later, shows, tap, view, views } from '../screen.ts';

vi.mock(import('../../src/app/resources.ts'), async (load) => ({ ...(await load()), isOutdated: async () => true }));

test('the offer of a new page takes the place of no notice that is the only way on', async () => {
  const { player, world } = await played();
  world.happen(() => world.sendAway(player));
  await later();
  await offerUpdateOnce(view(AppContainer));
  expect([shows('大人的账号已在其他地方登录'), shows('游戏已更新，请重新进入')]).toEqual([true, false]);
  tap('确定');
  await later();
  expect(views(ServerUI)).toHaveLength(1);
  await offerUpdateOnce(view(AppContainer));
  expect(shows('游戏已更新，请重新进入')).toBe(true);
});
