import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { expect, vi } from 'vitest';

/** Sizes of letters in CSS pixels: below `tiny` nobody can read them, below `small` they need more contrast. */
const [tiny, small] = [8, 12];
/** So many letters of a text are measured. */
const enough = 6;
const leastContrast = (size: number): number => (size < small ? 3 : 2.5);

interface Text {
  readonly text: string;
  readonly size: number;
  readonly letters: readonly { readonly x: number; readonly y: number; readonly width: number; readonly height: number }[];
}

/** For `addInitScript`: stops the page's clock, and with it all movements, while the root has the class `still`. */
export function letStandStill(): void {
  const now = performance.now.bind(performance);
  let last = 0;
  performance.now = () => (document.documentElement.classList.contains('still') ? last : (last = now()));
}

/** The visible texts of the topmost page, without those that are fading in or out, or that fade at the edge of a scrolling list. */
function findTexts(): Text[] {
  const layerOf = (el: Element | null) => el?.closest('.stage > * > * > *');
  const isReady = (el: Element): boolean => {
    for (let up: Element | null = el; up; up = up.parentElement) if (getComputedStyle(up).opacity !== '1') return false;
    return !el.closest<HTMLElement>('[role=dialog]')?.style.transform;
  };
  const isWithin = (el: Element, { top, bottom, left, right }: DOMRect): boolean => {
    for (let up = el.parentElement; up; up = up.parentElement) {
      const box = up.getBoundingClientRect();
      const fade = /auto|scroll/.test(getComputedStyle(up).overflow) ? 16 : 0;
      const isClipped = getComputedStyle(up).overflow !== 'visible';
      if (isClipped && (top < box.top + fade || bottom > box.bottom - fade || left < box.left || right > box.right)) return false;
    }
    return true;
  };
  const found: Text[] = [];
  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode as globalThis.Text;
    const el = node.parentElement!;
    if (!layerOf(el) || !el.checkVisibility({ visibilityProperty: true }) || !isReady(el)) continue;
    const range = document.createRange();
    const boxes = Array.from(node.data.matchAll(/[\p{L}\p{N}]/gu), ({ index, 0: letter }) => {
      range.setStart(node, index);
      range.setEnd(node, index + letter.length);
      return range.getBoundingClientRect();
    });
    const letters = boxes.filter((box) => {
      const on = document.elementFromPoint(box.x + box.width / 2, box.y + box.height / 2);
      return layerOf(on) === layerOf(el) && isWithin(el, box);
    });
    const label = el.closest<HTMLElement>('.box')!;
    const size = (parseFloat(getComputedStyle(el).fontSize) * label.getBoundingClientRect().width) / label.offsetWidth;
    if (letters.length) found.push({ text: node.data.trim(), size, letters: letters.map((box) => box.toJSON()) });
  }
  return found;
}

/** Turns dark letters white and light ones black. Gilded letters have a transparent colour; they count as light. */
function turnLetters(): void {
  for (const el of document.querySelectorAll<HTMLElement>('.label, .label *')) {
    const [r = 0, g = 0, b = 0, alpha = 1] = getComputedStyle(el)
      .color.match(/[\d.]+/g)!
      .map(Number);
    const isLight = alpha === 0 || 0.21 * r + 0.72 * g + 0.07 * b > 110;
    el.style.setProperty('-webkit-text-fill-color', isLight ? '#000' : '#fff', 'important');
  }
}
function turnBack(): void {
  for (const el of document.querySelectorAll<HTMLElement>('.label, .label *')) el.style.removeProperty('-webkit-text-fill-color');
}

async function photograph(page: Page) {
  const png = await page.screenshot({ animations: 'disabled' });
  const { data, info } = await sharp(png).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  return { data, width: info.width, height: info.height, density: info.width / page.viewportSize()!.width };
}
type Photograph = Awaited<ReturnType<typeof photograph>>;

const brightness = (channel: number): number => (channel < 11 ? channel / 255 / 12.92 : ((channel / 255 + 0.055) / 1.055) ** 2.4);
const rankedAt = (share: number, values: number[]): number =>
  values.toSorted((a, b) => a - b)[Math.floor(values.length * share)]!;

/** The contrast of a letter with the pixels right beside it, in a list; the list is empty if something covers the letter. */
function contrastOf({ x, y, width, height }: Text['letters'][number], own: Photograph, turned: Photograph): number[] {
  const { density } = own;
  const [left, top, columns, rows] = [x * density - 2, y * density - 2, width * density + 4, height * density + 4].map(
    Math.round,
  ) as [number, number, number, number];
  const pixels = Array.from({ length: columns * rows }, (_, i) => {
    const at = 3 * ((top + Math.floor(i / columns)) * own.width + left + (i % columns));
    const [r = 0, g = 0, b = 0] = own.data.subarray(at, at + 3);
    const change = Math.max(...[0, 1, 2].map((c) => Math.abs((own.data[at + c] ?? 0) - (turned.data[at + c] ?? 0))));
    return { change, light: 0.2126 * brightness(r) + 0.7152 * brightness(g) + 0.0722 * brightness(b) };
  });
  const most = Math.max(...pixels.map(({ change }) => change));
  if (most < 20) return [];
  const isInk = (i: number): boolean => (pixels[i]?.change ?? 0) > 0.5 * most;
  const isBeside = (i: number): boolean => [1, 2, columns, 2 * columns].some((way) => isInk(i - way) || isInk(i + way));
  const ink = rankedAt(
    0.5,
    pixels.flatMap(({ change, light }) => (change > 0.8 * most ? [light] : [])),
  );
  const grounds = pixels.flatMap(({ change, light }, i) => (change < 0.1 * most && isBeside(i) ? [light] : []));
  // A letter can be read if a part of its surroundings contrasts with it, so the upper quartile counts.
  return grounds.length
    ? [
        rankedAt(
          0.75,
          grounds.map((light) => (Math.max(light, ink) + 0.05) / (Math.min(light, ink) + 0.05)),
        ),
      ]
    : [];
}

async function findFaults(page: Page): Promise<string[]> {
  await page.evaluate(() => document.documentElement.classList.add('still'));
  const [texts, own] = [await page.evaluate(findTexts), await photograph(page)];
  await page.evaluate(turnLetters);
  const turned = await photograph(page);
  await page.evaluate(turnBack);
  await page.evaluate(() => document.documentElement.classList.remove('still'));
  if (!texts.length) return ['nothing is to be read'];
  return texts.flatMap(({ text, size, letters }) => {
    const contrasts = letters.slice(0, enough).flatMap((letter) => contrastOf(letter, own, turned));
    const contrast = contrasts.length ? rankedAt(0.25, contrasts) : Infinity;
    return [
      ...(size < tiny ? [`“${text}” is ${size.toFixed(1)} px high`] : []),
      ...(contrast < leastContrast(size) ? [`“${text}” has a contrast of ${contrast.toFixed(1)}`] : []),
    ];
  });
}

/** Waits until all texts on the screen are large enough and have enough contrast. Some may still be loading or moving. */
export const readsWell = (page: Page): Promise<void> =>
  vi.waitFor(async () => expect(await findFaults(page)).toEqual([]), { timeout: 60_000, interval: 300 });
