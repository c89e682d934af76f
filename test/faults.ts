import { afterEach } from 'vitest';

/** What the game bears in play, such as a listener that throws, fails the test in which it happens. */
const faults: unknown[] = [];
globalThis.reportError = (fault) => void faults.push(fault);

/** For a test that expects faults: takes those that have happened so far. */
export const takeFaults = (): unknown[] => faults.splice(0);

afterEach(() => {
  const [first] = takeFaults();
  if (first) throw first;
});
