import { type Box, nodeOf } from './box.ts';
import type { Area, Point } from './placed.ts';
import { stageScale } from './scale.ts';

/** A fingertip in design pixels: smaller controls take taps from around them up to this size. */
const fingertip = 120;

function widened({ x, y, width, height }: Area): Area {
  const [wide, high] = [Math.max(width, fingertip), Math.max(height, fingertip)];
  return { x: x - (wide - width) / 2, y: y - (high - height) / 2, width: wide, height: high };
}

const distance = ({ x, y, width, height }: Area, to: Point): number =>
  Math.hypot(Math.max(x - to.x, to.x - x - width, 0), Math.max(y - to.y, to.y - y - height, 0));

const encloses = (outer: Area, { x, y, width, height }: Area): boolean =>
  !distance(outer, { x, y }) && !distance(outer, { x: x + width, y: y + height });

/** What lies uppermost at an element's middle. By the kit's numbers: WebKit tells places under a zoom in other pixels. */
function atMiddle(el: Element): Element | null {
  const { x, y, width, height } = nodeOf(el)!.stageArea;
  const stage = nodeOf(el.closest('.stage'));
  if (!stage) return null;
  return document.elementFromPoint((stage.x + x + width / 2) * stageScale(), (stage.y + y + height / 2) * stageScale());
}

/**
 * What a finger that has come down on `hit` means, and where it may move meanwhile. Beside a small control it means that control,
 * as long as it has only met the ground that the control stands on: a neighbour keeps all of its own taps.
 */
export function pressed(hit: Box, at: Point, stage: Box): { node: Box; area: Area } {
  const ground = hit.stageArea;
  const controls = hit.el.closest('button, input, textarea')
    ? []
    : stage.el.querySelectorAll('button, .taps[aria-label]:not(input)');
  const near = Array.from(controls, (el) => nodeOf(el)!)
    .filter((node) => node !== hit && node.isShown)
    .map((node) => ({ node, area: node.stageArea }))
    .filter(({ node, area }) => !distance(widened(area), at) && encloses(ground, area) && node.el.contains(atMiddle(node.el)))
    .sort((a, b) => distance(a.area, at) - distance(b.area, at))[0];
  return near ? { node: near.node, area: widened(near.area) } : { node: hit, area: ground };
}

/** Whether a mask, a veil or another page lies over a control. One that is scrolled away is as free as its list. */
export function isCovered(target: EventTarget | null): boolean {
  if (!(target instanceof Element) || !nodeOf(target)) return false;
  const [top, list] = [atMiddle(target), target.parentElement?.closest('.scroll')];
  if (target.contains(top)) return false;
  return list ? isCovered(list) : !!top;
}

/** The tab key passes over what is covered; behind the last control it leaves the game, as on any page. */
export function stepFocus(frame: HTMLElement, event: KeyboardEvent): void {
  const all = Array.from(frame.querySelectorAll<HTMLElement>('button, input, textarea'));
  if (event.shiftKey) all.reverse();
  const ahead = all.slice(all.indexOf(document.activeElement as HTMLElement) + 1);
  const next = ahead.find((el) => nodeOf(el)!.isShown && !el.closest('[inert]') && !isCovered(el));
  if (!next) return ahead.findLast((el) => nodeOf(el)!.isShown && !el.closest('[inert]'))?.focus({ preventScroll: true });
  event.preventDefault();
  next.focus();
}

/** Stories and results go on by a tap anywhere: a key that no control has the focus for makes it. */
export function tapAnywhere(stage: Box): void {
  const ground = nodeOf(document.elementFromPoint(innerWidth / 2, innerHeight / 2));
  if (ground && encloses(ground.stageArea, stage.stageArea)) ground.touch();
}
