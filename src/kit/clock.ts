import type { Drawn } from './drawn.ts';

/** Owners that have been disposed of. Nothing that they start runs any more, so that a late notice to a closed page does no harm. */
export const retired = new WeakSet<object>();

type Step = (now: number) => void;

/** The functions that run at every frame, with their owners. */
const steps = new Map<Step, object>();
/** The functions that wait until their node shows again. */
const resting = new WeakMap<object, Set<Step>>();
let cancel = (): void => {};

/**
 * Calls `step` at every frame until the returned function ends it; while the browser's window is hidden, as often as the browser allows.
 * If the owner is a node, `step` rests while the node doesn't show.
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

/** Takes a step out of the frames until its node shows again. */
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
    // In fixed intervals, so that new steps don't put the next frame off again and again.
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
      // One failed step must not stop the others.
      reportError(cause);
    }
  }
  waitForFrame();
}

document.addEventListener('visibilitychange', waitForFrame);
