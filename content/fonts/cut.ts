import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);

/** What a font says of its licence, and where to read it. */
const licenceFields = [13, 14];

/** A web font that holds these signs of a font and no others. Fractions and the like, which the font would put in their place, weigh more. */
export const cut = async (font: string, signs: string): Promise<Uint8Array> =>
  subsetFont(await readFile(require.resolve(font)), signs, {
    targetFormat: 'woff2',
    noLayoutClosure: true,
    preserveNameIds: licenceFields,
  });
