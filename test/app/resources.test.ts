import { afterEach, expect, test, vi } from 'vitest';
import { placeOf } from '../../src/app/build.ts';
import { getRes, initResources, loadGroup, loadRes, loadReses, scaleImgSkinToFit } from '../../src/app/resources.ts';
import { Image } from '../../src/kit/index.ts';
import { serve } from '../ui/serve.ts';

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** Waits until a file that fails has been fetched three times, because only then the error is reported. */
async function settled<Result>(loading: Promise<Result>): Promise<Result> {
  loading.catch(() => {});
  await vi.advanceTimersByTimeAsync(4000);
  return loading;
}

test('a file that many want is fetched once, and again only when it did not come: then nobody hears of it', async () => {
  const fetch = vi
    .fn()
    .mockResolvedValueOnce(Response.json({ groups: [], resources: [{ name: 'a', type: 'json', url: 'a.json' }], fonts: [] }));
  vi.stubGlobal('fetch', fetch);
  await initResources('');
  const ask = () => Promise.all([loadRes('a'), loadRes('a')]);
  fetch
    .mockClear()
    .mockResolvedValueOnce(new Response('', { status: 503 }))
    .mockResolvedValueOnce(Response.json({ id: 1 }));
  await settled(ask());
  await ask();
  expect([getRes('a'), fetch.mock.calls.length]).toEqual([{ id: 1 }, 2]);
});

test.each([
  ['out of their pack', 200, ['all.pack']],
  ['one by one when the pack is missing', 404, ['all.pack', 'one.json', 'two.json']],
])('the files of a group come %s', async (_, status, asked) => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const texts = { 'one.json': '"丹墀"', 'two.json': '[2]' };
  const resources = Object.keys(texts).map((name) => ({
    name: status + name,
    type: 'json',
    url: `${status}/${name}`,
    pack: `${status}/all.pack`,
  }));
  const index = Object.entries(texts).map(([name, text]) => [`${status}/${name}`, 'application/json', Buffer.byteLength(text)]);
  const files: Record<string, string> = {
    ...texts,
    'res.zhs.json': JSON.stringify({
      groups: [{ name: 'all', keys: resources.map(({ name }) => name).join() }],
      resources,
      fonts: [],
    }),
    'all.pack': `${JSON.stringify(index)}\n${Object.values(texts).join('')}`,
  };
  const fetched: string[] = [];
  vi.stubGlobal('fetch', async (url: string) => {
    const name = url.slice(url.lastIndexOf('/') + 1);
    fetched.push(name);
    return new Response(files[name], { status: name === 'all.pack' ? status : 200 });
  });
  await initResources('');
  await settled(loadGroup('all'));
  expect([resources.map(({ name }) => getRes(name)), [...new Set(fetched.slice(1))]]).toEqual([['丹墀', [2]], asked]);
});

test('a picture that does not come fails its group, a key that the list lacks does not', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await serve({}, { seal: [10, 10] });
  vi.spyOn(HTMLImageElement.prototype, 'decode').mockRejectedValueOnce(new Error('gone'));
  await expect(settled(loadReses(['seal_png']))).rejects.toThrow();
  await expect(loadReses(['seal_png', 'unknown_png'])).resolves.toBeUndefined();
});

test('a slow host is waited for as long as it sends anything, a silent one is not', async () => {
  await serve({}, { first: [1, 1], second: [1, 1], never: [1, 1] });
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const seconds: Record<string, number> = { first: 6, second: 12, never: 9999 };
  vi.spyOn(HTMLImageElement.prototype, 'decode').mockImplementation(function (this: HTMLImageElement) {
    return new Promise((come) => setTimeout(come, 1000 * seconds[/(\w+)\.png/.exec(this.src)![1]!]!));
  });
  const [progress, failed] = [vi.fn(), vi.fn()];
  loadReses(['first_png', 'second_png', 'never_png'], progress).catch(failed);
  await vi.advanceTimersByTimeAsync(18_000);
  expect([progress.mock.calls.length, failed.mock.calls.length]).toEqual([2, 0]);
  await vi.advanceTimersByTimeAsync(5000);
  expect(failed).toHaveBeenCalled();
});

test.each([
  [[200, 100], { width: 100, height: 100 }, [200, 100]],
  [[100, 200], { width: 100, height: 100 }, [100, 200]],
  [[50, 50], { width: 100, height: 100 }, [100, 100]],
  [[50, 25], { width: 100 }, [100, 50]],
  [[200, 100], { width: 100 }, [200, 100]],
  [[200, 100], { height: 50 }, [100, 50]],
] as const)('a picture of %j covers %j as %j', async (size, box, covering) => {
  await serve({}, { scene: size });
  const image = new Image();
  scaleImgSkinToFit(image, box, 'scene_png');
  expect([image.width, image.height]).toEqual(covering);
});

test.each([
  [{ VITE_MODE: 'PRODUCTION', VITE_CDN: 'https://cdn.example/game' }, 'https://cdn.example/game/'],
  [{ VITE_MODE: 'PRODUCTION', VITE_CDN: 'https://cdn.example/game/' }, 'https://cdn.example/game/'],
  [{ VITE_MODE: 'PRODUCTION', VITE_CDN: '' }, 'content/'],
  [{ VITE_CDN: 'https://cdn.example/game' }, 'content/'],
])('of a build with %o content is asked for below %s', (settings, base) => {
  expect(placeOf(settings).contentBase).toBe(base);
});
