import { afterEach, expect, test, vi } from 'vitest';
import { fetchFile } from '../../src/kit/index.ts';

afterEach(() => void vi.unstubAllGlobals());

/** A piece every three seconds, until the line breaks. */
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
  // Nothing runs meanwhile.
  vi.setSystemTime(Date.now() + sleeps);
  await vi.advanceTimersByTimeAsync(30_000);
  expect(await file).toBe('whole');
});
