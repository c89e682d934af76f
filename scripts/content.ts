import { fileURLToPath } from 'node:url';
import { madeNames, paths } from '../content/host.ts';
import { publish } from '../content/publish.ts';
import { forgetUnused } from '../content/store.ts';
import { Version } from '../src/app/build.ts';

/** Writes all content to dist/content, on all cores. Files that haven't changed since the last time are left alone. */

const start = performance.now();
const all = paths();
const { written, failed } = await publish(fileURLToPath(new URL('../dist/content', import.meta.url)), all, Version.add.slice(1));
for (const [path, cause] of failed) console.error(`${path} could not be made:`, cause);
if (failed.size) throw new Error(`Content is incomplete: ${[...failed.keys()].join(', ')}`);

await forgetUnused(madeNames());
console.log(`${all.length} files, ${written.length} of them new, in ${((performance.now() - start) / 1000).toFixed(1)} s`);
