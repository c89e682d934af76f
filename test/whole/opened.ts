import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { TestProject } from 'vitest/node';
import { pages } from '../../src/app/pages.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    /** The file in which tests that play the whole client write down the views that have opened. */
    opened: string;
  }
}

/**
 * Runs before and after all tests. If none was left out, each page must have opened in one of them, in a client that plays with a world.
 */
export function setup(project: TestProject): () => Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'opened-'));
  const file = join(folder, 'views');
  writeFileSync(file, '');
  project.provide('opened', file);
  return async () => {
    const opened = new Set(readFileSync(file, 'utf8').split('\n'));
    rmSync(folder, { recursive: true, maxRetries: 5 });
    const { state, config, projects } = project.vitest;
    const files = await Promise.all(projects.map((each) => each.globTestFiles()));
    const isWhole =
      !config.testNamePattern &&
      !config.project.length &&
      state.getFiles().length === files.flatMap(({ testFiles }) => testFiles).length;
    const unopened = Object.values(pages).flatMap(({ view }) => (opened.has(view) ? [] : view));
    if (!isWhole || !unopened.length) return;
    console.error(`No test opens ${unopened.join(', ')}`);
    process.exitCode = 1;
  };
}
