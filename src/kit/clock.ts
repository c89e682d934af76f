import type { Drawn } from './drawn.ts';

/** Cleared owners: what they start runs no more, so that a late notice to a closed page does no harm. */
export const retired = new WeakSet<object>();

type Step = (now: number) => void;

/** What runs at every frame, and for whom. */
const steps = new Map<Step, object>();
/** What waits for its node to show again. */
const resting = new WeakMap<object, Set<Step>>();
let cancel = (): void => {};

/**
 * Calls `step` at every frame until the returned function ends it; while the page is hidden, as often as the browser lets it. For a
 * node that doesn't show nothing is done: what is covered costs nothing.
 */
export function eachFrame(owner: object, step: Step): () => void {
  steps.set(step, owner);
  waitForFrame();
  return () => {
    steps.delete(step);
    resting.get(owner)?.delete(step);
  };
}

const isAway = (owner: object): owner is Drawn => 'isShown' in owner && !owner.isShown;

/** The node is told when it is back. */
function rest(node: Drawn, step: Step): void {
  steps.delete(step);
  resting.set(node, (resting.get(node) ?? new Set()).add(step));
  node.el.classList.add('looping');
}

/** The node shows again. */
export function goOn(node: Drawn): void {
  const own = resting.get(node);
  if (!own) return;
  resting.delete(node);
  for (const step of own) steps.set(step, node);
  waitForFrame();
}

function waitForFrame(): void {
  cancel();
  if (!steps.size) return;
  if (document.hidden) {
    // To a fixed beat, so that steps that keep coming don't put the next frame off for ever.
    const id = setTimeout(frame, 16 - (performance.now() % 16));
    cancel = () => clearTimeout(id);
  } else {
    const id = requestAnimationFrame(frame);
    cancel = () => cancelAnimationFrame(id);
  }
}

function frame(): void {
  const now = performance.now();
  for (const [step, owner] of steps) if (isAway(owner)) rest(owner, step);
  const due = [...steps.keys()];
  for (const step of due) {
    try {
      if (steps.has(step)) step(now);
    } catch (cause) {
      // The others go on.
      reportError(cause);
    }
  }
  waitForFrame();
}

document.addEventListener('visibilitychange', waitForFrame);
