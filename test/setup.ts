import { beforeEach, vi } from 'vitest';
import { type Box, nodeOf, stage } from '../src/kit/index.ts';

document.body.append(stage.el);

// Node lays nothing out. The kit computes places and sizes from numbers and asks the browser for content sizes only;
// these stand in for them: a Chinese character is as wide as its font size, any other half as wide.
const measure = (name: string, get: (this: HTMLElement) => number): void => {
  Object.defineProperty(HTMLElement.prototype, name, { configurable: true, get });
};
measure('offsetWidth', contentWidth);
measure('offsetHeight', contentHeight);
measure('clientWidth', function () {
  return nodeOf(this)?.width ?? 0;
});
measure('clientHeight', function () {
  return nodeOf(this)?.height ?? 0;
});
measure('scrollWidth', function () {
  return furthest(this, (child) => child.x + child.width);
});
measure('scrollHeight', function () {
  return furthest(this, (child) => child.y + child.height);
});

const furthest = (el: HTMLElement, edge: (child: Box) => number): number =>
  Math.max(0, ...(nodeOf(el)?.children.map(edge) ?? []));

function contentWidth(this: HTMLElement): number {
  if (this.style.width.endsWith('px')) return parseFloat(this.style.width);
  const widths = Array.from(this.children, (child) => (child as HTMLElement).offsetWidth);
  if (this.matches('.row')) return sum(widths, parseFloat(this.style.gap) || 0);
  if (widths.length) return Math.max(...widths);
  return (
    Math.max(
      ...this.textContent.split('\n').map((line) =>
        sum(
          Array.from(line, (c) => (c > '\u2000' ? 1 : 0.5)),
          0,
        ),
      ),
    ) * fontSize(this)
  );
}

function contentHeight(this: HTMLElement): number {
  if (this.style.height.endsWith('px')) return parseFloat(this.style.height);
  const heights = Array.from(this.children, (child) => (child as HTMLElement).offsetHeight);
  if (this.matches('.column')) return sum(heights, parseFloat(this.style.gap) || 0);
  if (heights.length) return Math.max(...heights);
  return this.textContent.split('\n').length * fontSize(this) * 1.2;
}

const sum = (sizes: number[], gap: number): number =>
  sizes.reduce((all, size) => all + size, 0) + gap * Math.max(sizes.length - 1, 0);

function fontSize(el: HTMLElement): number {
  return parseFloat(el.style.fontSize) || (el.parentElement ? fontSize(el.parentElement) : 32);
}

beforeEach(() => {
  vi.useFakeTimers();
  stage.removeChildren();
  return () => vi.useRealTimers();
});
