import { afterEach, expect, test, vi } from 'vitest';
import { fetchFile, persistently } from '../../src/kit/index.ts';
import { later } from '../screen.ts';

afterEach(() => void vi.unstubAllGlobals());

/** An answer that comes in pieces, one every three seconds, and breaks off before its end. */
function slowThenCut(pieces: number): Response {
  const pull = async (stream: ReadableStreamDefaultController<Uint8Array>): Promise<void> => {
    await new Promise((goOn) => setTimeout(goOn, 3000));
    if (pieces--) stream.enqueue(new Uint8Array(1));
    else stream.error(new Error('The line broke'));
  };
  return new Response(new ReadableStream({ pull }));
}

test.each([
  { what: 'a large file on a slow line that breaks once', first: async () => slowThenCut(6), sleeps: 0 },
  { what: 'a file that was on its way when the phone was put away', first: () => new Promise(() => {}), sleeps: 60_000 },
])('$what is fetched again before anybody hears of it', async ({ first, sleeps }) => {
  vi.stubGlobal('fetch', vi.fn().mockImplementationOnce(first).mockResolvedValue(new Response('whole')));
  const file = fetchFile('a.json').then(({ bytes }) => new TextDecoder().decode(bytes), String);
  await vi.advanceTimersByTimeAsync(1000);
  // While the phone sleeps the clock goes on, but no timer runs.
  const now = performance.now.bind(performance);
  vi.spyOn(performance, 'now').mockImplementation(() => now() + sleeps);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await file).toBe('whole');
});

test('what many miss is asked for once a minute, and comes to all of them with the first who gets it', async () => {
  const [load, come] = [vi.fn().mockRejectedValue(new Error('gone')), vi.fn()];
  const want = (): void => void persistently('lost.png', load).then(come);
  for (let nodes = 0; nodes < 3; nodes++) {
    want();
    await later(200_000);
  }
  load.mockClear();
  await later(600_000);
  expect([load.mock.calls.length, come.mock.calls.length]).toEqual([10, 0]);
  load.mockResolvedValue('whole');
  want();
  await later(0);
  expect(come).toHaveBeenCalledTimes(4);
  await later(600_000);
  expect(load.mock.calls.length).toBeLessThan(13);
});

test('what is missing comes as soon as the device is back in a network', async () => {
  const [load, come] = [vi.fn().mockRejectedValue(new Error('gone')), vi.fn()];
  void persistently('far.png', load).then(come);
  await later(200_000);
  load.mockResolvedValue('whole');
  dispatchEvent(new Event('online'));
  await later(0);
  expect(come).toHaveBeenCalledTimes(1);
});
