import type { Page } from 'playwright-core';
import { expect, test, vi } from 'vitest';
import { heroArrivals } from '../content/config/hero.ts';
import { itemID } from '../content/config/items/all.ts';
import { Guide } from '../content/proto/messages.ts';
import { characters } from '../world/people/people.ts';
import { button, comeBack, enter, playedWorld, sees, tap, tapAnywhere, tapIfFree, tapTwice } from './game.ts';

const world = playedWorld();

const gains = '书籍经验: ';
const firstFoe = (page: Page) => page.locator('[data-name="0"] button');

/** Waits for these words and taps until they have gone. */
async function readOn(page: Page, words: string): Promise<void> {
  const text = page.getByText(words);
  await text.waitFor();
  while (await text.isVisible()) {
    await tapAnywhere(page);
    await text.waitFor({ state: 'hidden', timeout: 1000 }).catch(() => {});
  }
}

async function skipDebate(page: Page): Promise<void> {
  await tapTwice(page, firstFoe(page));
  // On a busy machine a short debate may be over before it can be skipped.
  await vi.waitFor(
    async () => {
      await tapIfFree(page, button(page, '跳过'));
      expect(await page.getByText(gains).isVisible()).toBe(true);
    },
    { timeout: 60_000 },
  );
}

async function fightAtAStroke(page: Page): Promise<void> {
  await tap(page, '一键缉捕');
  await tap(page, '确定');
  await readOn(page, '战胜敌方');
}

test('an official is shown the yamen, wins debates, draws a card after a reload, and hunts somebody', async () => {
  const page = await world.enroll();
  const champion = heroArrivals.ranks[18]!;
  for (const id of heroArrivals.mainLine) await world.tool('hero', { id });
  // At this level he defeats every hero of a young world.
  await world.tool('hero', { id: champion, level: 400 });
  await world.tool('give', { id: itemID('追捕令'), count: 1 });
  await world.tool('pay', { id: 2 });
  await world.tool('learn', { but: Guide.Type.YAMEN });
  await comeBack(page);

  await tap(page, '出府');
  await page.getByText('解锁新功能: 衙门系统').waitFor();
  await tap(page, '衙门');
  await readOn(page, '恭迎大人');
  await page.getByText('每日可免费出使4次').waitFor();
  await tap(page, '出使门客');
  await tap(page, '准奏');
  await readOn(page, '战斗方式');
  await readOn(page, '学生告退');
  await vi.waitFor(async () => expect(await world.tool('lessons')).toContain(Guide.Type.YAMEN), { timeout: 30_000 });

  // The first debate isn't skipped.
  await tap(page, '出使门客');
  await tap(page, firstFoe(page));
  await tap(page, '确定');
  await readOn(page, gains);
  await tap(page, page.getByRole('checkbox', { name: '隐藏临时属性加成' }));
  await tap(page, '关闭');
  await skipDebate(page);
  await readOn(page, gains);
  await skipDebate(page);

  await comeBack(page);
  await tap(page, '出府');
  await enter(page, '衙门');
  await tapTwice(page, button(page, '翻牌').first());
  await button(page, '翻牌').first().waitFor({ state: 'detached' });
  await tap(page, '出使门客');
  await fightAtAStroke(page);
  await page.getByText('退堂休息中').waitFor();

  await tap(page, '来访');
  await tap(page, button(page, '追捕').first());
  // On the first day no other simulated player has enough heroes.
  const prey = characters[1]!;
  await page.getByPlaceholder('请输入玩家编号').fill(prey.num);
  await tap(page, '查询');
  await page.getByRole('dialog').getByText(prey.name).waitFor();
  await tap(page, '追捕');
  await tap(page, button(page, '派遣').first());
  await tap(page, '确定');
  await fightAtAStroke(page);
  await tap(page, '更多');
  // His victories are too small for the news board.
  await sees(page, '暂无上榜消息');
});
