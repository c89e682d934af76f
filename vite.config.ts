import { defineConfig } from 'vitest/config';

export default defineConfig({
  base: './',
  build: { target: 'es2023' },
  test: {
    environment: './test/environment.ts',
    pool: 'vmThreads',
    setupFiles: ['test/setup.ts'],
    include: ['test/**/*.test.ts'],
  },
});
