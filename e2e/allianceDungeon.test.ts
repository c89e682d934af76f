import type { Page } from 'playwright-core';
import { test } from 'vitest';
import { goods } from '../world/features/alliance/works.ts';
import { button, playedWorld, reads, sees, tap, tapAnywhere } from './game.ts';
import { found, goToAlliance, summon } from './seat.ts';

const world = playedWorld();
const inDialog = (page: Page, name: string) => page.getByRole('dialog').last().getByRole('button', { name, exact: true });

async function close(page: Page, words: string): Promise<void> {
  await tap(page, '关闭');
  await page.getByRole('dialog').getByText(words, { exact: true }).waitFor({ state: 'detached' });
}

test('a president builds, exchanges, opens a boss with what he has built up, kills him and reads the ranking', async () => {
  const page = await world.enroll();
  await world.tool('rank', { rank: 6 });
  await world.tool('give', { id: 19900, count: 1000 });
  await world.tool('drill', { force: 20_000 });
  await goToAlliance(page);
  await found(page, '打尸盟');
  await summon(page);

  await tap(page, '建设');
  await reads(page, '高级建设');
  await tap(page, inDialog(page, '建设').nth(2));
  await tap(page, '确定');
  await sees(page, '已建设');
  await close(page, '每日建设');

  await tap(page, '兑换');
  await reads(page, '贡献兑换');
  await tap(page, inDialog(page, '兑换').first());
  await page
    .getByRole('dialog')
    .getByText(`个人贡献: ${200 - goods[0]!.price}/200`)
    .waitFor();
  await close(page, '贡献兑换');

  for (const name of ['副本', '开启']) await tap(page, name);
  await tap(page, button(page, '选择').first());
  await page.getByText('联盟财富开启').waitFor({ state: 'detached' });
  await tap(page, '进入');
  await tap(page, page.getByText(/^战斗力/));
  await tap(page, page.getByRole('button', { name: '派遣' }).first());
  await tap(page, '出战');
  await reads(page, '恭喜大人成功击杀一级乞尸');
  await tapAnywhere(page);
  await tap(page, '查看');
  await reads(page, /^击杀了.?1.?级BOSS/);
  await close(page, '伤害排行');
  await tap(page, '退出');
  await reads(page, 'boss已击杀');
});
