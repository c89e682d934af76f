import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { fontPackages } from './fonts/fonts.ts';

const fontLicence = (font: string): string =>
  readFileSync(createRequire(import.meta.url).resolve(`@expo-google-fonts/${font}/LICENSE_FONT`), 'utf8');

/** The licence texts that must be published together with the fonts and icons. */
export const licences = (): string =>
  [
    `Emblems of items are based on icons by Lorc, Delapouite and contributors, https://game-icons.net, and were modified.
The icons are licensed under Creative Commons Attribution 3.0, https://creativecommons.org/licenses/by/3.0/`,
    ...[...fontPackages].map(fontLicence),
  ].join(`\n\n${'='.repeat(60)}\n\n`);
