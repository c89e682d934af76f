import type { Page } from 'playwright-core';

/** The pictures of the server page: it is complete when the last of them has been painted. */
const pictures = ['bg_game.jpg', 'bg_game_icon.png', 'logo.png', 'bg_server_btn.png'];

/** A browser reports when it paints a picture, if the element has the attribute `elementtiming` before its first frame. */
const watchPaints = `
  window.painted = {};
  new MutationObserver(() => {
    for (const box of document.querySelectorAll('.box:not([elementtiming])')) box.setAttribute('elementtiming', 'box');
  }).observe(document, { childList: true, subtree: true });
  new PerformanceObserver((seen) => {
    for (const { url, renderTime } of seen.getEntries()) painted[url.split('/').at(-1)] ??= renderTime;
  }).observe({ type: 'element' });
`;

/** Opens the game and returns the milliseconds until the frame in which the server page is complete. */
export async function firstScreen(page: Page, address: string): Promise<number> {
  await page.addInitScript(watchPaints);
  await page.goto(address, { waitUntil: 'commit' });
  // Asking for the times costs the page time as well, so that waits until it has long been complete.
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
