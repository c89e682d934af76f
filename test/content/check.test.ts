import { expect, test } from 'vitest';
import { faults, gaps } from '../../content/check/check.ts';

test('tables agree with each other and with what the code says of them', () => {
  expect(faults()).toEqual([]);
});

test('every file that tables and code ask for can be made', () => {
  expect(gaps()).toEqual([]);
});
