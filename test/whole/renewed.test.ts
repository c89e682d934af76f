import { expect, test } from 'vitest';
import { Action } from '../../content/proto/messages.ts';
import { List } from '../../src/kit/index.ts';
import { request, type SocketRequest } from '../../src/net/requests.ts';
import { endOfDay } from '../../world/facts.ts';
import { played } from '../played.ts';
import { later, texts, views } from '../screen.ts';
import { enrich, leadAlliance } from './grandee.ts';
import { isOpen, open, openable, startAnew } from './pages.ts';

/** Requests that are limited by the day. */
const deeds: readonly SocketRequest[] = [
  { id: Action.GET_CHECKIN_REWARDS },
  { id: Action.GREET },
  { id: Action.CONSTRUCT_UNION, buildID: 1 },
  { id: Action.RANDOM_PLAY_GIRL },
];

/** All texts on the screen, with those of rows that the player must scroll to. Times are replaced, because they run on. */
function read(): string[] {
  for (const list of views(List)) list.height = 20_000;
  return texts().map((text) => text.replace(/\d+:\d\d(:\d\d)?/g, 'clock'));
}

test('a page that was open at midnight shows what it shows when it is opened anew', { timeout: 600_000 }, async () => {
  const game = await played(enrich);
  game.happen(leadAlliance);
  game.wait(2 * 86_400);
  const stale: string[] = [];
  for (const key of openable) {
    await startAnew();
    for (const deed of deeds) request(deed);
    await later(500);
    if (!(await open(key))) continue;
    game.wait(endOfDay(game.world.now) - game.world.now + 5);
    await later(1500);
    // Some pages have nothing to show on the new day, and have closed.
    if (!isOpen(key)) continue;
    const old = read();
    await startAnew();
    await open(key);
    const fresh = read();
    const [gone, come] = [old.filter((text) => !fresh.includes(text)), fresh.filter((text) => !old.includes(text))];
    // An open chat keeps old lines, which a newly opened one leaves out.
    if ((gone.length && key !== 'CHAT') || come.length)
      stale.push(`${key} shows "${gone.join(' | ')}" in place of "${come.join(' | ')}"`);
  }
  expect(stale.join('\n')).toBe('');
});
