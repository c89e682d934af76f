import { test } from 'vitest';
import { button, comeBack, goHome, playedWorld, reads, sees, tap, tapTwice } from './game.ts';

const world = playedWorld();

test('a newcomer signs the day, spends its gold in the shop, and is thanked for his first recharge', async () => {
  const page = await world.enroll();
  await comeBack(page);

  await tap(page, '福利');
  await tapTwice(page, page.getByText('1', { exact: true }).filter({ visible: true }).first());
  // This tap waits until the reward has been shown: the page is locked until then.
  await tap(page, '关闭');

  await tap(page, '商城');
  await reads(page, '120');
  await tapTwice(page, page.getByRole('button', { name: '购买' }).first());
  await reads(page, '限购数: 9');
  await reads(page, '70');
  await tap(page, '充值');
  await tapTwice(page, page.getByText('60元宝', { exact: true }));
  await reads(page, 'VIP1');
  // The first purchase of a pack counts double.
  await reads(page, '190');
  await goHome(page);

  await tap(page, '首充');
  await tap(page, '领取');
  // The gift includes a hero, whose page with his books opens.
  await sees(page, /^品级/);
  await goHome(page);
  // The button of the gift is gone, since the gift can be taken only once.
  await button(page, '首充').waitFor({ state: 'hidden' });
  await tap(page, '门客');
  await reads(page, '熊绣花');
});
