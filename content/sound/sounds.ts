import { readdirSync, readFileSync } from 'node:fs';
import { aside } from '../aside.ts';
import { wives } from '../config/girl.ts';
import { heroes } from '../config/hero.ts';
import { fingerprint, type Made, withVersions } from '../store.ts';
import { effects } from './effects.ts';
import { music } from './music.ts';

/** Any code in this folder may change how a sound sounds, so after a change there all sounds are made anew. */
const folder = new URL('./', import.meta.url);
const code = fingerprint(
  withVersions('wasm-media-encoders') +
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith('.ts'))
      .toSorted()
      .map((file) => readFileSync(new URL(file, folder), 'utf8'))
      .join(''),
);

const voices = [...Object.keys(wives).map((id) => `wife_${id}`), ...Object.keys(heroes).map((id) => `guest_${id}`)];
const short = [...Object.keys(effects), ...voices];

/** The native shell plays short sounds from ogg files. The stamp's sound has none. */
const names = [
  ...Object.keys(music).map((name) => `bgm_${name}.mp3`),
  ...short.map((name) => `${name}.mp3`),
  ...short.filter((name) => name !== 'bgm_gaizhang').map((name) => `${name}.ogg`),
];

/** All sounds, by their paths. */
export const sounds: ReadonlyMap<string, Made> = new Map(
  names.map((name) => [`def/sounds/${name}`, { name: fingerprint(`${name} ${code}`), make: () => aside('record', name) }]),
);
