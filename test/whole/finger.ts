import { GuidePage } from '../../src/home/guide/GuidePage.ts';
import { type Area, type Box, nodeOf, type Point, stage } from '../../src/kit/index.ts';
import { texts } from '../screen.ts';

export const holds = ({ x, y, width, height }: Area, at: Point): boolean =>
  at.x >= x && at.x < x + width && at.y >= y && at.y < y + height;

/** A node that takes taps. It can be tapped only within its own area and within all `windows`: the boxes around it that clip it. */
interface Target {
  readonly node: Box;
  readonly area: Area;
  readonly windows: readonly Area[];
}

/**
 * All nodes that take taps, from the lowest to the topmost. It follows the rules of the style sheet, because in Node nothing is drawn and
 * the browser can't be asked what a finger hits.
 */
function targets(node: Box, windows: readonly Area[]): Target[] {
  if (!node.visible || node.el.inert) return [];
  const { classList } = node.el;
  const isLeft = !node.el.closest('.led') || !!node.el.closest('.lit');
  const takesTaps = node.locked || (isLeft && classList.contains('taps') && !node.mouseThrough);
  const own = takesTaps ? [{ node, area: node.stageArea, windows }] : [];
  const inner = node.clip || classList.contains('scroll') ? [...windows, node.stageArea] : windows;
  return node.locked ? own : [...own, ...node.children.flatMap((child) => targets(child, inner))];
}

/** Whether a point is in the hole of the tutorial's veil, where taps reach the page below. */
const isInHole = ({ parent }: Box, at: Point): boolean =>
  parent instanceof GuidePage && !parent.tapBox.visible && holds(parent.guideBox.stageArea, at);

export interface Spot {
  readonly node: Box;
  readonly at: Point;
}

/**
 * All nodes that a finger can tap now, with a point where it hits them: their middle, a corner, or a point of their list to scroll it.
 */
export function spots(): Spot[] {
  stage.update();
  const all = targets(stage, []);
  const hit = (at: Point): Box | undefined =>
    all.findLast(({ node, area, windows }) => [area, ...windows].every((each) => holds(each, at)) && !isInHole(node, at))?.node;
  const reach = ({ x, y, width, height }: Area, isMet: (met: Box | undefined) => boolean): Point | undefined =>
    [0.5, 0.1, 0.9].map((share) => ({ x: x + share * width, y: y + share * height })).find((at) => isMet(hit(at)));
  return all.flatMap(({ node, area }) => {
    if (node.locked) return [];
    const list = nodeOf(node.el.parentElement?.closest('.scroll') ?? null);
    const isScrolledAway = list && !holds(list.stageArea, { x: area.x + area.width / 2, y: area.y + area.height / 2 });
    const at = isScrolledAway ? reach(list.stageArea, (met) => list.contains(met)) : reach(area, (met) => met === node);
    return at ? [{ node, at }] : [];
  });
}

export const nameOf = ({ el }: Box): string => el.ariaLabel || el.textContent;

/** Returns faults that no screen may have: buttons without a name for screen readers, and texts with missing values. */
export const flawsOnScreen = (free = spots()): string[] => [
  ...free.filter(({ node }) => node.el.matches('button') && !nameOf(node)).map(({ node }) => `A nameless button, ${node.skin}`),
  ...texts().filter((text) => /undefined|NaN|null|\[object|_any_|qv_/.test(text)),
];
