import { availableParallelism, totalmem } from 'node:os';
import { setFlagsFromString } from 'node:v8';
import { loadEnv, type Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { placeOf, Version } from './src/app/build.ts';

/** Modules of `content` that read `.proto` and `.txt` files by themselves. Vite doesn't know that, so they are reloaded by hand. */
const readers = ['host.ts', 'resources.ts', 'fonts/fonts.ts'];

/** Serves the game's content beside the client. After a change of its code the next request gets the new state. */
const contentHost: Plugin = {
  name: 'content host',
  configureServer(server) {
    const host = () => server.ssrLoadModule('/content/host.ts') as Promise<typeof import('./content/host.ts')>;
    server.middlewares.use('/content', (request, response, next) => {
      host().then(({ serveContent }) => serveContent(request, response, next), next);
    });
    const { moduleGraph } = server.environments.ssr;
    server.watcher.on('change', (file) => {
      if (/\.(proto|txt)$/.test(file))
        for (const reader of readers) moduleGraph.onFileChange(`${server.config.root}/content/${reader}`);
    });
  },
};

/**
 * A style sheet or script that the browser loads by itself can't be asked for again when it has failed. So the page contains all styles,
 * and it lists the files of each later part of the program, which `runPart` then fetches.
 */
const wholePage: Plugin = {
  name: 'whole page',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(page, { chunk, bundle = {} }) {
      const styles = Object.values(bundle).map((file) => ('source' in file && file.fileName.endsWith('.css') ? file.source : ''));
      const codeOf = (file: string) => bundle[file] as NonNullable<typeof chunk>;
      const filesOf = (part: string): ReadonlySet<string> => {
        const files = new Set([part]);
        for (const file of files) for (const other of codeOf(file).imports) if (other !== chunk!.fileName) files.add(other);
        return files;
      };
      const words = chunk!.code.split(/["'`]/);
      for (const { name } of chunk!.dynamicImports.map(codeOf))
        if (!words.includes(name)) throw new Error(`Nothing runs the part "${name}": runPart must call it by its file's name`);
      return {
        html: page.replace(/<link rel="stylesheet".*?>/, () => `<style>${styles.join('')}</style>`),
        tags: chunk!.dynamicImports.flatMap((part) =>
          Array.from(filesOf(part), (href) => ({
            tag: 'link',
            attrs: { rel: codeOf(part).name, href },
            injectTo: 'head' as const,
          })),
        ),
      };
    },
  },
  generateBundle: {
    order: 'post',
    handler(_, bundle) {
      for (const name of Object.keys(bundle)) if (name.endsWith('.css')) delete bundle[name];
    },
  },
};

/** The program needs the lists of the content first, so the page lets the browser load them at the same time as the program. */
const earlyLists: Plugin = {
  name: 'early lists',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler(_, { chunk }) {
      const { isVersioned, contentBase } = placeOf({ MODE: 'production', ...loadEnv('production', '.') });
      if (!isVersioned || chunk?.name !== 'index') return [];
      return ['res.zhs', 'manifest'].map((name) => {
        const href = `${contentBase}${name}.${Version.add.slice(1)}.json`;
        return { tag: 'link', attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href } };
      });
    },
  },
};

// The workers of the tests take this limit over. Without it they would use the whole machine's memory before they free any.
if (process.env['VITEST']) setFlagsFromString('--max-old-space-size=800');

const tests = {
  environment: './test/environment.ts',
  pool: 'vmThreads' as const,
  setupFiles: ['test/faults.ts', 'test/setup.ts'],
  // So long that a busy machine lets no test fail.
  testTimeout: 300_000,
  hookTimeout: 300_000,
};

export default defineConfig(({ mode }) => ({
  base: './',
  plugins: [contentHost, wholePage, earlyLists],
  build: {
    target: ['chrome104', 'safari16', 'firefox125'],
    outDir: 'dist/client',
    modulePreload: false,
    cssCodeSplit: false,
    chunkSizeWarningLimit: 1000,
    // The licences of the libraries. Those of fonts and pictures are in dist/content.
    license: { fileName: 'licences.txt' },
  },
  test: {
    // At least two, because with a single worker each test file would find the globals of the one before. Each takes up to a gigabyte.
    maxWorkers: Math.max(2, Math.min(availableParallelism() - 1, Math.floor(totalmem() / 2 ** 30))),
    // Test files leave memory behind in their worker, so a worker above this limit is replaced.
    vmMemoryLimit: '500MB',
    globalSetup: ['test/served.ts', 'test/whole/opened.ts'],
    projects: [
      { mode, test: { ...tests, name: 'local', include: ['test/**/*.test.ts'] } },
      // The tests of the whole client also run with a server that does much in ways of its own.
      { mode, test: { ...tests, name: 'strange', include: ['test/whole/*.test.ts'], env: { SERVER: 'strange' } } },
    ],
  },
}));
