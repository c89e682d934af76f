import { afterEach, expect, test, vi } from 'vitest';
import { getRes, initResources, loadRes } from '../../src/app/resources.ts';

afterEach(() => vi.unstubAllGlobals());

test('a file that many want is fetched once, and again only when it did not come', async () => {
  const fetch = vi
    .fn()
    .mockResolvedValueOnce(Response.json({ groups: [], resources: [{ name: 'a', type: 'json', url: 'a.json' }] }));
  vi.stubGlobal('fetch', fetch);
  await initResources('');
  const ask = () => Promise.allSettled([loadRes('a'), loadRes('a')]);
  fetch.mockClear().mockResolvedValueOnce(new Response('', { status: 503 }));
  expect((await ask()).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  fetch.mockResolvedValueOnce(Response.json({ id: 1 }));
  await ask();
  await ask();
  expect([getRes('a'), fetch.mock.calls.length]).toEqual([{ id: 1 }, 2]);
});
