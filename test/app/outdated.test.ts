import { afterEach, expect, test, vi } from 'vitest';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { isOutdated, offerUpdate, offerUpdateOnce } from '../../src/app/outdated.ts';
import { ServerUI } from '../../src/net/screens/ServerUI.ts';
import { ConfirmInfoDialogUI } from '../../src/ui/common/dialogs/ConfirmInfoDialogUI.ts';
import { played } from '../played.ts';
import { later, shows, tap, view, views } from '../screen.ts';

const pageOf = (program: string): string => `<!doctype html><head><link rel="gameViews" href="assets/${program}.js"></head>`;
/** Puts the player on the first version of the page, and lets the host answer as given. */
function nowServes(answer: () => Promise<Response>): void {
  document.head.innerHTML = pageOf('first');
  vi.stubGlobal('fetch', answer);
}
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

test.each([
  ['the next version', async () => new Response(pageOf('second')), true],
  ['the same version', async () => new Response(pageOf('first')), false],
  [
    "a hotel's login to its network",
    async () => new Response('<!doctype html><script type="module" src="login.js"></script>'),
    false,
  ],
  ['an error', async () => new Response('Bad gateway', { status: 502 }), false],
  ['nothing', () => Promise.reject(new TypeError('Failed to fetch')), false],
])('a page whose host answers with %s', async (_, answer, isOld) => {
  nowServes(answer);
  expect(await isOutdated()).toBe(isOld);
});

test.each([
  { what: 'it was loaded anew', visits: [{ type: 'reload' }] },
  { what: 'its browser does not tell whether it was', visits: [] },
  { what: 'the host is slow to say so', visits: [{ type: 'navigate' }], answerMs: 4000 },
])('an outdated page asks before it makes way for the next one, if $what', async ({ visits, answerMs = 0 }) => {
  // After asking for a reload the module waits for ever, so each case needs a fresh one.
  vi.resetModules();
  const { askToRetry } = await import('../../src/app/askToRetry.ts');
  const { shows, tap } = await import('../screen.ts');
  nowServes(() => new Promise((come) => setTimeout(come, answerMs, new Response(pageOf('second')))));
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => {});
  vi.spyOn(performance, 'getEntriesByType').mockReturnValue(visits as PerformanceNavigationTiming[]);
  void askToRetry();
  await later(5000);
  expect([shows('重试'), reload.mock.calls.length]).toEqual([true, 0]);
  tap('重试');
  await later();
  expect(reload).toHaveBeenCalledOnce();
});

test('the offer of a new page takes the place of no notice that is the only way on', async () => {
  const { player, world } = await played();
  nowServes(async () => new Response(pageOf('second')));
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

test('whoever is sent away while a new page is offered has no other way than back to the server', async () => {
  const { player, world } = await played();
  nowServes(async () => new Response(pageOf('second')));
  await offerUpdate(view(AppContainer));
  await later();
  const { dialog } = view(ConfirmInfoDialogUI);
  expect(dialog.qvShowClose).toBe(true);
  world.happen(() => world.sendAway(player));
  await later();
  expect([shows('大人的账号已在其他地方登录'), dialog.qvShowClose]).toEqual([true, false]);
  tap('确定');
  await later();
  expect(views(ServerUI)).toHaveLength(1);
});
