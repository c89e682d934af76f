import { afterEach } from 'vitest';

/** Faults that the game survives, such as a listener that throws. They fail the test in which they happen. */
const faults: unknown[] = [];
globalThis.reportError = (fault) => void faults.push(fault);

/** For a test that expects faults: takes those that have happened so far. */
export const takeFaults = (): unknown[] => faults.splice(0);

afterEach(() => {
  const [first] = takeFaults();
  if (first) throw first;
});
