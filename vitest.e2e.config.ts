import { defineConfig } from 'vitest/config';

/** Journeys through the built game in a real browser. */
export default defineConfig({
  test: {
    include: ['e2e/**/*.test.ts'],
    globalSetup: 'e2e/build.ts',
    setupFiles: ['e2e/luck.ts'],
    // Slow machines may take their time: what doesn't come is missed by the shorter waits within.
    testTimeout: 900_000,
    hookTimeout: 300_000,
    // Painting and playing at once would only make both slow.
    fileParallelism: false,
  },
});
