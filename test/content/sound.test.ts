import { expect, test } from 'vitest';
import { music } from '../../content/sound/music.ts';
import { read } from '../../content/sound/notation.ts';
import { perform } from '../../content/sound/score.ts';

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

test('every melody fills its bars and has a ground under each', () => {
  for (const { beatsInBar, phrases } of Object.values(music)) {
    for (const { tune, ground } of phrases) {
      expect(read(tune, beatsInBar).length).toBeGreaterThan(0);
      expect(read(ground.replaceAll(' ', ' | '), 1)).toHaveLength(tune.split('|').length);
    }
  }
});

test('a piece begins and ends in silence, so that it can be repeated, and is never cut off', () => {
  const phrases = [
    { by: 'flute', tune: '5 ~6_ 5_ 3 2', ground: '1' },
    { by: 'fiddle', tune: '1---', ground: '1' },
  ] as const;
  const sound = perform('short', { tonic: 60, tempo: 240, beatsInBar: 4, figure: ['zither', '0 . 3 .'], phrases });
  const [first, last] = [sound[0]!, sound.at(-1)!].map(Math.abs);
  expect(Math.max(first!, last!)).toBeLessThan(1e-4);
  expect(sound.every((value) => Math.abs(value) < 0.8)).toBe(true);
});
