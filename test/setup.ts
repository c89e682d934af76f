import { beforeEach, inject, vi } from 'vitest';
import { Chance } from '../content/art/kit/chance.ts';
import type { ResourceList } from '../content/resources.ts';

/** Every run meets the same luck on the same ordinary morning, so that a test that fails does so again. */
function startOver(): void {
  const luck = new Chance(process.env['LUCK'] ?? 'as ever');
  Math.random = () => luck.next();
  vi.setSystemTime(new Date(process.env['WHEN'] ?? '2026-03-11T10:00'));
}
// Some files make their world as they load.
startOver();
beforeEach(startOver);

/** A Chinese character is as wide as its font size, any other half as wide. */
const width = (text: string): number => Array.from(text, (c) => (c > '\u2000' ? 1 : 0.5)).reduce((sum, each) => sum + each, 0);

const strokes = 'beginPath clearRect drawImage ellipse fill fillRect lineTo resetTransform scale setTransform translate'.split(
  ' ',
);

// Tests on the world's side bring no window.
if (globalThis.document) {
  // A window that draws nothing still has to say how wide texts are, and how large it is itself.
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
  // Nor does it fetch pictures: each is there as soon as its `decode` says so.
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
  // Files that no test has laid out never come: there is no host behind the page.
  const { fetch } = globalThis;
  globalThis.fetch = (url, ...options) =>
    String(new URL(String(url), location.href)).startsWith(location.origin) ? new Promise(() => {}) : fetch(url, ...options);
  Object.defineProperties(HTMLElement.prototype, {
    clientWidth: { configurable: true, get: () => 1080 },
    clientHeight: { configurable: true, get: () => 1920 },
  });

  // A movement that is called off fails for whoever waits for its end. When nobody does, a browser keeps it to itself.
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
