import { expect, test } from 'vitest';
import { open } from './browser.ts';

declare global {
  interface Window {
    /** For each sound that has started: whether that was still within the tap's event, and how many seconds of its beginning it skipped. */
    starts: { isAtOnce: boolean; from: number }[];
  }
}

const watchStarts = (): void => {
  let isTap = false;
  const listen = (): void => {
    isTap = true;
    setTimeout(() => (isTap = false));
  };
  addEventListener('pointerup', listen, true);
  window.starts = [];
  const { start } = AudioBufferSourceNode.prototype;
  AudioBufferSourceNode.prototype.start = function (when, from = 0) {
    window.starts.push({ isAtOnce: isTap, from });
    start.call(this, when, from);
  };
};

test('a button clicks within the tap, from the first sample that can be heard, and is fetched once', async () => {
  const page = await open('gallery.html#widgets');
  await page.evaluate(watchStarts);
  const fetched: string[] = [];
  page.on('request', (request) => fetched.push(request.url()));
  const button = page.getByRole('button', { name: 'usual' });
  // The first taps make no sound, because it is still being loaded.
  while ((await page.evaluate(() => window.starts.length)) < 3) {
    await button.click();
    await page.waitForTimeout(200);
  }
  const [, ...ready] = await page.evaluate(() => window.starts);
  expect(ready.every(({ isAtOnce }) => isAtOnce)).toBe(true);
  // The file format itself puts more than a hundredth of a second of silence before each sound.
  expect(ready[0]!.from).toBeGreaterThan(0.01);
  expect(fetched.filter((url) => url.includes('sf_dianji'))).toHaveLength(1);
});
