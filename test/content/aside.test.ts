import { expect, it } from 'vitest';
import { aside } from '../../content/aside.ts';

it('prints all drawings but the one that ends the renderer', async () => {
  const sound = '<svg xmlns="http://www.w3.org/2000/svg" width="8" height="8"><path d="M0 0H8V8Z"/></svg>';
  const printed = await Promise.allSettled([sound, '<svg', sound].map((svg) => aside('print', svg)));
  expect(printed.map(({ status }) => status)).toEqual(['fulfilled', 'rejected', 'fulfilled']);
  await expect(aside('print', sound)).resolves.toHaveProperty('length');
});
