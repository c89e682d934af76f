import type { Row } from './folder.ts';
import { gilded } from './lettering.ts';
import { plate } from './panels.ts';

/** A page's painted title, on a plate that parts it from the key pattern below. */
export const pageTitle = (words: string): Row => [
  392,
  83,
  () => plate(392, 83, 'cinnabar') + gilded(words, 196, 38, 52, { spacing: 12 }),
];
