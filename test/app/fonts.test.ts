import { afterEach, expect, test, vi } from 'vitest';
import { type FontPart, installFonts, loadSigns, loadSignsAhead } from '../../src/app/fonts.ts';
import { fetchFile } from '../../src/kit/index.ts';
import { later } from '../screen.ts';

/** The files that were asked for; and those that fail or never answer, by a part of their address. */
const asked: string[] = [];
let faults: Readonly<Record<string, 'fails' | 'hangs'>> = {};

class Face {
  status = 'unloaded';
  readonly loaded: Promise<unknown>;
  #settle!: [() => void, (cause: Error) => void];
  readonly #url: string;
  constructor(_: string, source: string) {
    this.#url = /url\((.*)\)/.exec(source)![1]!;
    this.loaded = new Promise<void>((...settle) => (this.#settle = settle));
  }
  load(): Promise<unknown> {
    if (this.status !== 'unloaded') return this.loaded;
    asked.push(this.#url);
    this.status = 'loading';
    const fault = faults[this.#url];
    if (fault === 'fails') this.#settle[1](new Error('404'));
    if (fault) return this.loaded;
    this.status = 'loaded';
    this.#settle[0]();
    return this.loaded;
  }
}

const part = (url: string, signs: string, weight = '400', family = 'Court Serif'): FontPart => ({ family, weight, signs, url });
const set = new Set<Face>();

vi.stubGlobal('FontFace', Face);
Object.defineProperty(document, 'fonts', { value: set });
afterEach(() => void asked.splice(0));

test('of the parts of a font only those come that a text is written with', async () => {
  installFonts(
    [
      part('rare', 'U+4e00-9fa5'),
      part('frequent', 'U+4e00,U+4eba'),
      part('bold', 'U+4e00-9fa5', '700'),
      part('brush', 'U+4e00-9fa5', '400', 'Court Brush'),
    ],
    (path) => path,
  );
  await later(0);
  await loadSigns('一人');
  expect(asked.splice(0).toSorted()).toEqual(['bold', 'frequent']);
  await loadSigns('一墀');
  await loadSigns('人', 'Court Brush');
  expect(asked).toEqual(['rare', 'brush']);
});

test('a part that fails or never ends is asked for anew, in its place, and nobody waits for one that is kept away', async () => {
  const signs = ['U+1', 'U+2', 'U+3', 'U+4'];
  faults = { fails: 'fails', blocked: 'fails', 'blocked?1': 'fails', hangs: 'hangs' };
  installFonts(
    ['fails', 'blocked', 'hangs', 'fine'].map((url, i) => part(url, signs[i]!, '400', 'Court Running')),
    (path) => path,
  );
  await later(0);
  const last = [...set].at(-1);
  const goOn = vi.fn();
  void loadSigns('\u0001\u0002', 'Court Running').then(goOn);
  await later(0);
  expect([goOn.mock.calls.length, asked.splice(0)]).toEqual([1, ['blocked', 'fails', 'blocked?1', 'fails?1']]);
  expect([...set].at(-1)).toBe(last);

  void loadSigns('\u0003', 'Court Running').then(goOn);
  await later(9000);
  expect(goOn).toHaveBeenCalledTimes(2);
  await later(20_000);
  await loadSigns('\u0003', 'Court Running');
  expect(asked).toContain('hangs?1');
});

test('on a weak line a large part is left ever more time, and what nobody reads yet comes part by part', async () => {
  faults = { large: 'hangs', 'large?1': 'hangs', a: 'hangs', b: 'hangs', c: 'hangs' };
  const signs = { a: 'U+6', b: 'U+7', c: 'U+8' };
  installFonts(
    [part('large', 'U+5', '400', 'Court Running'), ...Object.entries(signs).map(([url, sign]) => part(url, sign))],
    String,
  );
  await later(0);
  for (let i = 0; i < 9; i++) {
    void loadSigns('\u0005', 'Court Running');
    await later(5000);
  }
  expect(asked.splice(0)).toEqual(['large', 'large?1']);

  void loadSignsAhead('\u0006\u0007\u0008');
  await later(0);
  expect(asked).toHaveLength(2);
});

test('a host that sends fonts is not silent: what stands behind them on a weak line is asked for once', async () => {
  installFonts([part('ink', 'U+9')], String);
  await later(0);
  const fetch = vi.fn(() => new Promise((come) => setTimeout(come, 10_000, new Response('whole'))));
  vi.stubGlobal('fetch', fetch);
  void fetchFile('map.json');
  await later(5000);
  await loadSigns('\u0009');
  await later(6000);
  expect(fetch).toHaveBeenCalledOnce();
});
