import type { Locator, Page } from 'playwright-core';
import { heroes } from '../content/config/hero.ts';
import { items } from '../content/config/items/all.ts';
import { Child, Sex } from '../content/proto/messages.ts';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

/** Calls one of the world's tools (`world/host/tools.ts`), such as `give`, `rank` or `wait`. */
export const toolsAt =
  (address: string) =>
  async (name: string, body: object = {}): Promise<unknown> => {
    const answer = await fetch(`${address}/tools/${name}`, { method: 'POST', body: JSON.stringify(body) });
    if (!answer.ok) throw new Error(`The tool ${name} answered ${answer.status}: ${await answer.text()}`);
    return answer.json();
  };

const PATIENCE_MS = 180_000;

/** Taps the way into the game, again and again if the machine is busy, until `goal` shows. `pass` is called between the tries. */
export async function logIn(page: Page, goal: Locator, pass = () => page.waitForTimeout(300)): Promise<void> {
  const door = page.getByRole('button', { name: /^(进入丹墀|确定|重试)$/ }).last();
  for (const end = Date.now() + PATIENCE_MS; !(await goal.isVisible());) {
    if (Date.now() > end) throw new Error(`Nobody gets into the game. It shows: ${await page.locator('body').innerText()}`);
    if (await door.isVisible()) await door.click({ timeout: 1000 }).catch(() => {});
    await pass();
  }
}

/** Creates an official of some rank who has finished the tutorial, and brings him into his mansion with nothing in front of it. */
export async function moveIn(page: Page, address: string, rank = 6): Promise<void> {
  const tool = toolsAt(address);
  const name = page.getByRole('textbox', { name: '昵称' });
  await page.goto(address);
  await logIn(page, name, () => page.mouse.click(200, 300));
  await button(page, '创建角色').click();
  await name.waitFor({ state: 'detached' });
  await tool('learn');
  await tool('rank', { rank });
  await page.reload();
  await logIn(page, button(page, '出府'));
  // The day's notices cover the mansion.
  await button(page, '关闭').click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
}

/** Enters one of the capital's buildings, after scrolling to it. */
export async function enter(page: Page, building: string): Promise<void> {
  await button(page, building).evaluate((door) => door.scrollIntoView({ inline: 'center' }));
  await button(page, building).click();
}

/** Gives the player who has logged in last a high rank, heroes, children, items and gold, so that nearly everything is open to him. */
export async function enrich(address: string): Promise<void> {
  const tool = toolsAt(address);
  await tool('rank', { rank: 12 });
  await tool('pay', { id: 6 });
  for (const id of Object.keys(heroes).slice(0, 18)) await tool('hero', { id: Number(id), level: 70 });
  for (const sex of [Sex.MALE, Sex.FEMALE]) for (const degree of [0, Child.Status.ZY]) await tool('child', { sex, degree });
  await tool('march', { chapter: 42, section: 3, fight: 4 });
  for (const [id] of Object.values(items)) await tool('give', { id, count: 5 });
  for (const id of [19900, 19901, 19902, 19903]) await tool('give', { id, count: 1e8 });
}
