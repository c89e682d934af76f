import { expect, test } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { music } from '../../content/sound/music.ts';
import { read } from '../../content/sound/notation.ts';
import { lute } from '../../content/sound/instruments/strings.ts';
import { rate } from '../../content/sound/instruments/wave.ts';
import { perform } from '../../content/sound/perform.ts';
import { longestBreath } from '../../content/sound/score.ts';
import { reverberate } from '../../content/sound/studio.ts';

test('numbered notation gives steps and lengths, and refuses a bar that is not full and a bow that binds nothing', () => {
  const notes = read("5,. 6,_ ~1' 0 | 2---", 4);
  expect(notes.map(({ step, beat, beats }) => [step, beat, beats])).toEqual([
    [-5, 0, 1.5],
    [-3, 1.5, 0.5],
    [12, 2, 1],
    [undefined, 3, 1],
    [2, 4, 4],
  ]);
  expect(() => read('5 5 5', 4)).toThrow('Bar 1 of "5 5 5" has 3 beats');
  expect(() => read('5 0 ~5 5', 4)).toThrow('binds no two tones');
});

test('every melody fills its bars, has a ground under each and breathes', () => {
  for (const [name, score] of Object.entries(music)) {
    expect(longestBreath(score), name).toBeLessThan(10);
    for (const { tune, ground } of score.phrases) {
      expect(read(ground.replaceAll(' ', ' | '), 1)).toHaveLength(tune.split('|').length);
    }
  }
});

test('the hall gives back every note of a lute alike', () => {
  const gains = Array.from({ length: 6 }, (_, i) => {
    const note = lute({ pitch: 330 * 2 ** (i / 8), seconds: 1, force: 0.75 }, new Chance('lute')).subarray(0, rate);
    const hall = reverberate(note.map((value) => value * 0.34));
    const energy = (sound: Float32Array): number => sound.reduce((sum, value) => sum + value * value, 0);
    return 10 * Math.log10(energy(note.map((value, i) => value + hall[i]!)) / energy(note));
  });
  expect(Math.max(...gains) - Math.min(...gains)).toBeLessThan(5);
});

test('a piece begins and ends in silence, so that it can be repeated, and is never cut off', () => {
  const sound = perform('short', {
    tonic: 60,
    tempo: 240,
    sway: 0.1,
    beatsInBar: 4,
    figure: ['zither', '0 . 3 .'],
    waits: '1',
    phrases: [
      { by: ['flute', 'pipa'], tune: '5 ~6_ 5_ 3 2', ground: '1' },
      { by: ['fiddle', 'bell'], tune: '1---', ground: '1' },
    ],
  });
  const [first, last] = [sound[0]!, sound.at(-1)!].map(Math.abs);
  expect(Math.max(first!, last!)).toBeLessThan(1e-4);
  expect(sound.every((value) => Math.abs(value) < 0.8)).toBe(true);
});
