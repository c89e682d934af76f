import { beforeEach, inject, vi } from 'vitest';
import { Chance } from '../content/art/kit/chance.ts';
import type { ResourceList } from '../content/resources.ts';

/** Every test begins with the same random numbers and the same date, so that a test that fails does so again. */
function startOver(): void {
  const luck = new Chance(process.env['LUCK'] ?? 'as ever');
  Math.random = () => luck.next();
  vi.setSystemTime(new Date(process.env['WHEN'] ?? '2026-03-11T10:00'));
}
// Some test files create their world while they load, before `beforeEach`.
startOver();
beforeEach(startOver);

/** A Chinese character is as wide as its font size, any other half as wide. */
const width = (text: string): number => Array.from(text, (c) => (c > '\u2000' ? 1 : 0.5)).reduce((sum, each) => sum + each, 0);

const strokes = 'beginPath clearRect drawImage ellipse fill fillRect lineTo resetTransform scale setTransform translate'.split(
  ' ',
);

// Tests of the world alone run without a window.
if (globalThis.document) {
  // The tests' window draws nothing, but it has to tell how wide texts are and, further below, how large it is itself.
  HTMLCanvasElement.prototype.getContext = function (this: HTMLCanvasElement) {
    return {
      ...Object.fromEntries(strokes.map((name) => [name, () => {}])),
      font: '',
      measureText(text: string) {
        return { width: width(text) * parseFloat(/([\d.]+)px/.exec(this.font)![1]!) };
      },
    };
  } as unknown as typeof HTMLCanvasElement.prototype.getContext;
  globalThis.createImageBitmap = async (source: ImageBitmapSource) => source as ImageBitmap;
  // It doesn't fetch pictures either: a picture counts as loaded as soon as its `decode` has succeeded.
  Object.defineProperty(HTMLImageElement.prototype, 'src', {
    configurable: true,
    get(this: HTMLImageElement) {
      return this.getAttribute('src');
    },
    set(this: HTMLImageElement, url: string) {
      this.setAttribute('src', url);
      const tell = (type: string) => () => this.dispatchEvent(new Event(type));
      this.decode().then(tell('load'), tell('error'));
    },
  });
  // There is no host behind the page, so a request to it is never answered, unless a test replaces `fetch`.
  const { fetch } = globalThis;
  globalThis.fetch = (url, ...options) =>
    String(new URL(String(url), location.href)).startsWith(location.origin) ? new Promise(() => {}) : fetch(url, ...options);
  Object.defineProperties(HTMLElement.prototype, {
    clientWidth: { configurable: true, get: () => 1080 },
    clientHeight: { configurable: true, get: () => 1920 },
  });

  // Cancelling an animation rejects its promise `finished`. If nobody waits for that, a browser reports nothing, and so must the
  // tests.
  const { cancel } = Animation.prototype;
  Animation.prototype.cancel = function (this: Animation) {
    this.finished.catch(() => {});
    cancel.call(this);
  };

  const { installPictures, stage, startStage } = await import('../src/kit/index.ts');
  const { resources } = JSON.parse(inject('served')['res.zhs.json']!) as ResourceList;
  installPictures(new Map(resources.flatMap(({ url, size }) => (size ? [[url, size]] : []))));
  startStage();
  beforeEach(() => {
    vi.useFakeTimers();
    return () => {
      for (const child of stage.children) child.dispose();
      vi.useRealTimers();
    };
  });
}
