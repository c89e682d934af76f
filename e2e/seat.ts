import type { Page } from 'playwright-core';
import { comeBack, enter, tap, tapAnywhere } from './game.ts';

/** Logs in anew and enters the alliance's building on the map. */
export async function goToAlliance(page: Page): Promise<void> {
  await comeBack(page);
  await tap(page, '出府');
  await enter(page, '联盟');
}

export async function beWelcomed(page: Page): Promise<void> {
  const welcome = page.locator('[data-name=welcome]');
  await welcome.waitFor();
  await tapAnywhere(page);
  await welcome.waitFor({ state: 'detached' });
}

export async function found(page: Page, name: string, slogan = ''): Promise<void> {
  await tap(page, '创建联盟');
  await page.getByRole('textbox', { name: '联盟名称' }).fill(name);
  await page.getByRole('textbox', { name: '对外宣言' }).fill(slogan);
  await tap(page, page.getByRole('dialog').getByRole('button', { name: '创建联盟' }));
  await tap(page, '确定');
  await beWelcomed(page);
}

export const nothingWaits = (page: Page): Promise<void> => page.locator('.locked').first().waitFor({ state: 'detached' });

/** Taps the usher, who brings the alliance's buttons, and waits until they have stopped moving. */
export async function summon(page: Page): Promise<void> {
  await tap(page, '执事');
  await page.getByRole('button', { name: '成员' }).waitFor();
  await nothingWaits(page);
}
