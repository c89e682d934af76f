import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const [file = '', signs = ''] = process.argv.slice(2);
const whole = readFileSync(createRequire(import.meta.url).resolve(file));
process.stdout.write(await subsetFont(whole, signs, { targetFormat: 'woff2' }));
