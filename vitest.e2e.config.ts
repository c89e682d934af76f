import { defineConfig } from 'vitest/config';

/** Journeys through the built game in a real browser. */
export default defineConfig({
  test: {
    include: ['e2e/**/*.test.ts'],
    globalSetup: 'e2e/build.ts',
    setupFiles: ['e2e/luck.ts'],
    // Long enough for slow machines. Something that never comes fails earlier, by the shorter waits within the journeys.
    testTimeout: 900_000,
    hookTimeout: 300_000,
    // Files that run side by side would only slow each other down.
    fileParallelism: false,
  },
});
