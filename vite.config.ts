import { availableParallelism } from 'node:os';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

/** Serves the game's content beside the client, always as its code stands. */
const contentHost: Plugin = {
  name: 'content host',
  configureServer(server) {
    const host = () => server.ssrLoadModule('/content/host.ts') as Promise<typeof import('./content/host.ts')>;
    server.middlewares.use('/content', (request, response, next) => {
      host().then(({ serveContent }) => serveContent(request, response, next), next);
    });
  },
};

export default defineConfig({
  base: './',
  plugins: [contentHost],
  build: { target: ['chrome104', 'safari16', 'firefox125'], outDir: 'dist/client', chunkSizeWarningLimit: 1000 },
  test: {
    environment: './test/environment.ts',
    pool: 'vmThreads',
    // A single worker would meet in each file what the last has left.
    maxWorkers: Math.max(2, availableParallelism() - 1),
    // What a file leaves behind stays in its worker, so that a worker makes way for a new one from time to time.
    vmMemoryLimit: '500MB',
    globalSetup: ['test/served.ts', 'test/whole/opened.ts'],
    setupFiles: ['test/faults.ts', 'test/setup.ts'],
    include: ['test/**/*.test.ts'],
    // A busy machine is no fault of the code.
    testTimeout: 300_000,
    hookTimeout: 300_000,
  },
});
