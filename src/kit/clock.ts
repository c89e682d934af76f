/** Cleared owners: what they start runs no more, so that a late notice to a closed page does no harm. */
export const retired = new WeakSet<object>();

type Step = (now: number) => void;

const steps = new Set<Step>();
let cancel = (): void => {};

/** Calls `step` at every frame until the returned function ends it; while the page is hidden, as often as the browser lets it. */
export function eachFrame(step: Step): () => void {
  steps.add(step);
  waitForFrame();
  return () => steps.delete(step);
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
  const due = [...steps];
  // First, so that a step that throws doesn't stop the clock.
  waitForFrame();
  for (const step of due) if (steps.has(step)) step(now);
}

document.addEventListener('visibilitychange', waitForFrame);
