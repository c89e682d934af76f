import { expect, test } from 'vitest';
import { music } from '../../content/sound/music.ts';
import { read } from '../../content/sound/notation.ts';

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
