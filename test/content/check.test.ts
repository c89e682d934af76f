import { expect, test } from 'vitest';
import { faults } from '../../content/check/check.ts';

test('tables agree with each other and with what the code says of them', () => {
  expect(faults()).toEqual([]);
});
