import { availableParallelism, totalmem } from 'node:os';
import { setFlagsFromString } from 'node:v8';
import { loadEnv, type Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { placeOf, Version } from './src/app/build.ts';

/** What reads files that Vite doesn't know of: the schema of the messages, the sights of the pages, the signs of the fonts. */
const readers = ['host.ts', 'resources.ts', 'fonts/fonts.ts'];

/** Serves the game's content beside the client, always as its code stands. */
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
 * What fails by itself can't be mended: the page brings its styles along, and names the files of each part of the program that comes
 * later, so that `runPart` fetches them.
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

/** The program asks for the content's lists first: the browser fetches them beside it. */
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

// The tests' workers read it as they start: with all of the machine's memory to fill they would hardly ever tidy up.
if (process.env['VITEST']) setFlagsFromString('--max-old-space-size=800');

export default defineConfig({
  base: './',
  plugins: [contentHost, wholePage, earlyLists],
  build: {
    target: ['chrome104', 'safari16', 'firefox125'],
    outDir: 'dist/client',
    modulePreload: false,
    cssCodeSplit: false,
    chunkSizeWarningLimit: 1000,
    // The libraries' own; those of fonts and pictures lie with the content.
    license: { fileName: 'licences.txt' },
  },
  test: {
    environment: './test/environment.ts',
    pool: 'vmThreads',
    // A single worker would meet in each file what the last has left; each takes up to a gigabyte.
    maxWorkers: Math.max(2, Math.min(availableParallelism() - 1, Math.floor(totalmem() / 2 ** 30))),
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
