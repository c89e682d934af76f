import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);

/** The numbers of a font's fields for its licence and for the address of the licence's text. */
const licenceFields = [13, 14];

/**
 * Makes a web font with just these characters of a font. Forms that could replace them, such as fractions, are left out to save bytes.
 */
export const cut = async (font: string, signs: string): Promise<Uint8Array> =>
  subsetFont(await readFile(require.resolve(font)), signs, {
    targetFormat: 'woff2',
    noLayoutClosure: true,
    preserveNameIds: licenceFields,
  });
