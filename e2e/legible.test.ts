import { test } from 'vitest';
import { comeBack, playedWorld, reads, readPrologue, sees, tap, tapAnywhere } from './game.ts';
import { letStandStill, readsWell } from './reading.ts';

/** The smallest window that the game is made for. Texts that can be read there can be read in every larger one. */
const smallPhone = { viewport: { width: 375, height: 600 }, deviceScaleFactor: 2, hasTouch: true, isMobile: true };
const world = playedWorld();

test('a newcomer can read all that he is told, and later the pages that he uses every day', async () => {
  const page = await world.visit(smallPhone, (page) => page.addInitScript(letStandStill));
  page.setDefaultTimeout(60_000);
  await tap(page, '进入丹墀');
  await sees(page, '【点击继续】');
  await readsWell(page);
  await readPrologue(page);
  await readsWell(page);
  await tap(page, '创建角色');
  await reads(page, '皇榜我替你看过了。你中了，只是得从后头往前数。');
  await readsWell(page);
  await tap(page, '跳过');
  await reads(page, '点击任意处前往...');
  await readsWell(page);
  await tapAnywhere(page);
  await reads(page, '回来啦？头一日当官，威风不威风？');
  await tap(page, '跳过');

  const night = page.getByText('次日清晨', { exact: false });
  while (!(await night.isVisible())) await tapAnywhere(page);
  await readsWell(page);

  await world.tool('learn');
  // From the second rank on his wife greets him in the mansion.
  await world.tool('rank', { rank: 2 });
  await comeBack(page);
  await readsWell(page);
  for (const name of ['管家', '师爷', '红颜', '门客', '道具', '任务', '成就', '商城', '福利']) {
    await tap(page, name);
    await page.getByRole('button', { name: '关闭', exact: true }).last().waitFor();
    await readsWell(page);
    await tap(page, '关闭');
  }
});
