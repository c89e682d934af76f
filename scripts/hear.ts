import { effects } from '../content/sound/effects.ts';
import { rate } from '../content/sound/instruments/wave.ts';
import { music } from '../content/sound/music.ts';
import { play } from '../content/sound/record.ts';
import { longestBreath } from '../content/sound/score.ts';

/**
 * Measures all sounds, or those whose name contains a text: `npm run hear bgm`. Loudness is in LUFS, as it is and as a phone's speaker
 * plays it, which drops everything below 500 Hz. For music there is also: for how many seconds it is quieter than -30 LUFS, by how much
 * it gets louder within half a second at most, and for how many seconds its melody goes on without a rest.
 */

type Filter = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

function filtered(sound: Float32Array, [b0, b1, b2, a1, a2]: Filter): Float32Array {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return sound.map((x) => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  });
}

function highPass(frequency: number, quality: number): Filter {
  const k = Math.tan((Math.PI * frequency) / rate);
  const all = 1 + k / quality + k * k;
  return [1 / all, -2 / all, 1 / all, (2 * (k * k - 1)) / all, (1 - k / quality + k * k) / all];
}

/** The first filter of ITU-R BS.1770, which imitates how the head amplifies high tones. */
function shelf(): Filter {
  const [k, quality, high, middle] = [Math.tan((Math.PI * 1681.97) / rate), 0.70718, 1.58486, 1.25872];
  const all = 1 + k / quality + k * k;
  return [
    (high + (middle * k) / quality + k * k) / all,
    (2 * (k * k - high)) / all,
    (high - (middle * k) / quality + k * k) / all,
    (2 * (k * k - 1)) / all,
    (1 - k / quality + k * k) / all,
  ];
}

/** Loudness of a mono sound that both speakers play. */
const lufs = (power: number): number => -0.691 + 10 * Math.log10(2 * power + 1e-12);
const mean = (values: readonly number[]): number => values.reduce((sum, value) => sum + value, 0) / values.length;

/** The power of blocks of 0.4 seconds, of which a new one begins every tenth of a second. */
function moments(sound: Float32Array): number[] {
  const heard = filtered(filtered(sound, shelf()), highPass(38.135, 0.50033));
  const [long, step] = [Math.min(heard.length, 0.4 * rate), rate / 10];
  const count = Math.floor((heard.length - long) / step) + 1;
  return Array.from({ length: count }, (_, i) => {
    const part = heard.subarray(i * step, i * step + long);
    return part.reduce((sum, value) => sum + value * value, 0) / part.length;
  });
}

function loudness(sound: Float32Array): number {
  const audible = moments(sound).filter((power) => lufs(power) > -70);
  const gate = lufs(mean(audible)) - 10;
  return lufs(mean(audible.filter((power) => lufs(power) > gate)));
}

/** How long a piece is too quiet, and how far its loudness leaps. Its first half second and its last three are left out. */
function evenness(sound: Float32Array): [quiet: number, leap: number] {
  const levels = moments(sound.subarray(rate / 2, -3 * rate)).map(lufs);
  const leaps = levels.slice(5).map((level, i) => level - levels[i]!);
  return [levels.filter((level) => level < -30).length / 10, Math.max(...leaps)];
}

const wanted = process.argv[2] ?? '';
const names = [...Object.keys(music).map((name) => `bgm_${name}`), ...Object.keys(effects)].filter((name) =>
  name.includes(wanted),
);
if (!names.length) throw new Error(`No sound's name holds "${wanted}"`);
const row = (...cells: readonly string[]): void =>
  console.log(cells.map((cell, i) => (i ? cell.padStart(9) : cell.padEnd(16))).join(''));
row('', 'seconds', 'LUFS', 'phone', 'peak', 'at ms', 'quiet', 'leap', 'breath');
for (const name of names) {
  const sound = play(name);
  const peak = sound.reduce((most, value) => Math.max(most, Math.abs(value)), 0);
  const peakMs = (1000 * sound.findIndex((value) => Math.abs(value) === peak)) / rate;
  const figures = [sound.length / rate, loudness(sound), loudness(filtered(sound, highPass(500, Math.SQRT1_2)))];
  const score = music[name.replace('bgm_', '')];
  row(
    name,
    ...figures.map((value) => value.toFixed(1)),
    peak.toFixed(2),
    peakMs.toFixed(0),
    ...(score ? [...evenness(sound), longestBreath(score)].map((value) => value.toFixed(1)) : []),
  );
}
