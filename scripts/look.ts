import { mkdirSync } from 'node:fs';
import { createServer } from 'vite';
import { startWorld } from '../world/host/start.ts';
import { openBrowser } from './findBrowser.ts';
import { type PageKey, pages } from '../src/app/pages.ts';
import { button, enrich, logIn, moveIn, toolsAt } from './moveIn.ts';

/**
 * Photographs pages of the running game into out/look. `npm run look STORE 'TRADE>排行榜' 'WELFARE=8'` shows the shop, what the button
 * 排行榜 of the trade page opens, and the welfare page opened with the body 8. Keys are those of src/app/pages.ts; without any, all pages
 * are tried, and errors tell which ones need a body. `SIZE=375x600` sets the window's size, `POOR=1` plays a newcomer in place of a
 * rich official, and `DAY=3` waits three days first, for the activities of that day.
 */
const { SIZE = '390x844', POOR, DAY = '0' } = process.env;
const [width = 0, height = 0] = SIZE.split('x').map(Number);
const folder = `out/look/${SIZE}${POOR ? '-poor' : ''}`;
mkdirSync(folder, { recursive: true });

const hmr = { port: 20_000 + (process.pid % 10_000) };
const vite = await createServer({ appType: 'spa', server: { middlewareMode: true, hmr, watch: null } });
// The world begins at eight in the evening, when nearly everything is open.
const skip = (new Date().setHours(24 + 20, 0, 0, 0) - Date.now()) / 1000;
const world = await startWorld({ file: `${folder}/.world-${process.pid}.json`, pages: vite.middlewares, skip });
const browser = await openBrowser();
const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 3, hasTouch: true, isMobile: true });
// The server compiles each source file when it is first asked for, which is slow on a busy machine.
page.setDefaultTimeout(120_000);
page.on('pageerror', (error) => console.error(error.stack));
page.on('console', (line) => {
  if (['error', 'warning'].includes(line.type())) console.error(line.text());
});

async function goHome(): Promise<void> {
  await page.goto(world.address);
  await logIn(page, button(page, '出府'));
  // After the login heroes may introduce themselves first. The day's notices are the last thing to open.
  await button(page, '关闭').waitFor();
  for (let quiet = 0; quiet < 4; quiet++) {
    await page.waitForTimeout(500);
    const [dialog, skip] = [page.getByRole('dialog').last(), button(page, '跳过')];
    if (await dialog.isVisible())
      await dialog
        .getByRole('button', { name: '关闭' })
        .last()
        .click({ timeout: 2000 })
        .catch(() => page.mouse.click(width / 2, height / 3));
    else if (await skip.isVisible()) await skip.click();
    else continue;
    quiet = 0;
  }
}

/** Sends a notice within the page. That works because the sources are served file by file, so the page can import them again. */
const notify = (notice: string, body = 'undefined'): Promise<unknown> =>
  page.evaluate(`Promise.all([import('/src/mvc/index.ts'), import('/src/app/SceneCommand.ts')]).then(
    ([{ sendNotification }, { SceneCommand }]) => sendNotification(SceneCommand.${notice}, ${body}))`);

await moveIn(page, world.address);
if (!POOR) await enrich(world.address);
await toolsAt(world.address)('wait', { seconds: 86_400 * Number(DAY) });
await goHome();
const wanted = process.argv.slice(2);
for (const wish of wanted.length ? wanted : Object.keys(pages)) {
  const [, key = '', body, doors = ''] = /^(\w+)(?:=([^>]*))?(.*)$/.exec(wish) ?? [];
  try {
    await notify(`SHOW_${key}`, body);
    await page.waitForTimeout(1500);
    for (const door of doors.split('>').slice(1)) {
      await button(page, door).waitFor({ timeout: 30_000 });
      // By force: some buttons never stand still.
      await button(page, door).click({ force: true });
      await page.waitForTimeout(1000);
    }
    const file = `${folder}/${wish.replaceAll(/[^\p{L}\d_>]/gu, '')}.png`;
    await page.screenshot({ path: file });
    console.log(file);
    if (doors) await goHome();
    else if (pages[key as PageKey]?.view !== pages.HOME.view) await notify(`CLOSE_${key}`);
  } catch (cause) {
    console.error(`${wish} doesn't open like this.`, cause);
    await goHome();
  }
}
await browser.close();
await world.stop();
await vite.close();
