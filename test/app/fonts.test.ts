import { expect, test, vi } from 'vitest';
import { loadSigns } from '../../src/app/fonts.ts';

test('of the parts of a font only those come that a text is written with', async () => {
  const fetched: string[] = [];
  const face = (name: string, unicodeRange: string, weight = '400', family = '"Court Serif"') => {
    const load = (): Promise<void> => (
      fetched.push(name),
      name === 'rare' ? Promise.reject(new Error('404')) : Promise.resolve()
    );
    return { family, weight, unicodeRange, load };
  };
  const fonts = [
    face('rare', 'U+4E00-9FA5'),
    face('frequent', 'U+4E00, U+4EBA'),
    face('bold', 'U+4E00-9FA5', '700'),
    face('brush', 'U+4E00-9FA5', '400', 'Court Brush'),
  ];
  vi.stubGlobal('document', Object.assign(document, { fonts }));
  await loadSigns('一人');
  expect(fetched.splice(0).toSorted()).toEqual(['bold', 'frequent']);
  await loadSigns('一墀');
  expect(fetched.splice(0).toSorted()).toEqual(['bold', 'frequent', 'rare']);
  await loadSigns('人', 'Court Brush');
  expect(fetched).toEqual(['brush']);
});
