import { expect, test } from 'vitest';
import { fetchInTurn, want } from '../../src/kit/index.ts';
import { later } from '../screen.ts';

test('what is fetched ahead makes way for what somebody waits for, and takes few lines', async () => {
  const asked: string[] = [];
  const come = new Map<string, (failure?: Error) => void>();
  const fetch = (name: string) => () =>
    new Promise<void>((resolve, reject) => {
      asked.push(name);
      come.set(name, (failure) => (failure ? reject(failure) : resolve()));
    });
  const news = async (name?: string, failure?: Error): Promise<string> => {
    come.get(name ?? '')?.(failure);
    await later(0);
    return asked.splice(0).join(' ');
  };

  const failed = fetchInTurn(fetch('shop')).catch(() => 'failed');
  for (const name of ['map', 'fair', 'palace']) void fetchInTurn(fetch(name));
  expect(await news()).toBe('shop map');
  const waits = [want(fetch('page')()), want(fetch('portrait')()).catch(() => {})];
  for (const name of ['next scene', 'its people']) void fetchInTurn(fetch(name), true);
  expect(await news()).toBe('page portrait');
  expect(await news('shop', new Error('gone'))).toBe('');
  expect(await failed).toBe('failed');
  expect(await news('page')).toBe('');
  expect(await news('portrait', new Error('gone'))).toBe('next scene');
  expect(await news('map')).toBe('its people');
  expect(await news('its people')).toBe('fair');
  expect(await news('fair')).toBe('palace');
  await Promise.all(waits);

  // A request that is never answered doesn't hold up the others for ever.
  void want(fetch('lost')());
  void fetchInTurn(fetch('fields'));
  expect(await news('palace')).toBe('lost');
  await later(60_000);
  expect(await news()).toBe('fields');

  // Nor does a function that throws before it has asked for anything.
  const impossible = (): never => {
    throw new Error('no such address');
  };
  await expect(Promise.all([1, 2].map(() => fetchInTurn(impossible)))).rejects.toThrow('address');
  void fetchInTurn(fetch('river'));
  expect(await news('fields')).toBe('river');
});
