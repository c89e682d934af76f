import { type Box, nodeOf } from './box.ts';
import type { Area, Point } from './placed.ts';
import { stageScale } from './scale.ts';

/** The size of a fingertip in design pixels. Smaller controls also take taps around them, up to this size. */
const fingertip = 120;

function widened({ x, y, width, height }: Area): Area {
  const [wide, high] = [Math.max(width, fingertip), Math.max(height, fingertip)];
  return { x: x - (wide - width) / 2, y: y - (high - height) / 2, width: wide, height: high };
}

const distance = ({ x, y, width, height }: Area, to: Point): number =>
  Math.hypot(Math.max(x - to.x, to.x - x - width, 0), Math.max(y - to.y, to.y - y - height, 0));

const encloses = (outer: Area, { x, y, width, height }: Area): boolean =>
  !distance(outer, { x, y }) && !distance(outer, { x: x + width, y: y + height });

/** The topmost element at another one's middle. It uses the kit's own positions, since WebKit's are wrong within a zoomed element. */
function atMiddle(el: Element): Element | null {
  const { x, y, width, height } = nodeOf(el)!.stageArea;
  const stage = nodeOf(el.closest('.stage'));
  if (!stage) return null;
  return document.elementFromPoint((stage.x + x + width / 2) * stageScale(), (stage.y + y + height / 2) * stageScale());
}

/**
 * Returns the node that a finger on `hit` means, and the area that it may move within. If `hit` is only the ground around a small control,
 * the control is meant. A neighbouring control keeps all of its own taps.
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

/** Whether a mask, a veil or another page covers a control. For a control that is scrolled out of view, its list is checked. */
export function isCovered(target: EventTarget | null): boolean {
  if (!(target instanceof Element) || !nodeOf(target)) return false;
  const [top, list] = [atMiddle(target), target.parentElement?.closest('.scroll')];
  if (target.contains(top)) return false;
  return list ? isCovered(list) : !!top;
}

/** Moves the focus by the tab key, past all covered controls. After the last one it leaves the game, as on any page. */
export function stepFocus(frame: HTMLElement, event: KeyboardEvent): void {
  const all = Array.from(frame.querySelectorAll<HTMLElement>('button, input, textarea'));
  if (event.shiftKey) all.reverse();
  const ahead = all.slice(all.indexOf(document.activeElement as HTMLElement) + 1);
  const next = ahead.find((el) => nodeOf(el)!.isShown && !el.closest('[inert]') && !isCovered(el));
  if (!next) return ahead.findLast((el) => nodeOf(el)!.isShown && !el.closest('[inert]'))?.focus({ preventScroll: true });
  event.preventDefault();
  next.focus();
}

/** Taps the middle of the stage, for a key that is pressed while no control has the focus: stories and results go on that way. */
export function tapAnywhere(stage: Box): void {
  const ground = nodeOf(document.elementFromPoint(innerWidth / 2, innerHeight / 2));
  if (ground && encloses(ground.stageArea, stage.stageArea)) ground.touch();
}
