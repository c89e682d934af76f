import type { Page } from 'playwright-core';

/** What the server page is made of: it shows when the last of them has been painted. */
const pictures = ['bg_game.jpg', 'bg_game_icon.png', 'logo.png', 'bg_server_btn.png'];

/** Browsers tell when they have painted the picture of an element that asks for it before its first frame. */
const watchPaints = `
  window.painted = {};
  new MutationObserver(() => {
    for (const box of document.querySelectorAll('.box:not([elementtiming])')) box.setAttribute('elementtiming', 'box');
  }).observe(document, { childList: true, subtree: true });
  new PerformanceObserver((seen) => {
    for (const { url, renderTime } of seen.getEntries()) painted[url.split('/').at(-1)] ??= renderTime;
  }).observe({ type: 'element' });
`;

/** Opens the game in an empty window: the milliseconds from asking for its page to the frame that shows the server page whole. */
export async function firstScreen(page: Page, address: string): Promise<number> {
  await page.addInitScript(watchPaints);
  await page.goto(address, { waitUntil: 'commit' });
  // Asking the page takes its time too: not before it has long been done.
  await page.waitForResponse(/\/v1\/user/);
  await page.waitForTimeout(1000);
  const times = await page.evaluate((names) => {
    const { painted } = window as unknown as { painted: Record<string, number | undefined> };
    return names.map((name) => painted[name]);
  }, pictures);
  const unseen = pictures.filter((_, i) => !times[i]);
  if (unseen.length) throw new Error(`The server page has never shown ${unseen.join(', ')}`);
  return Math.max(...(times as number[]));
}
