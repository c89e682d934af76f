import { nativeShell } from '../../app/environment.ts';

export const isNative = (): boolean => !!nativeShell;

/** The channel that the page names, or `undefined` in the native shell, which names the channel itself. */
export const getPlatform = (): string | undefined => (isNative() ? undefined : window.qvPlatformID);

/** What the channel wrote into the page's address, still encoded; the native shell's page has none. */
export function parseUrlParams(): Readonly<Record<string, string>> {
  const pieces = isNative() ? [] : location.search.slice(1).split('&').filter(Boolean);
  return Object.fromEntries(pieces.map((piece) => piece.split('=')).map(([name, value = '']) => [name!, value]));
}

/** A random UUID. `crypto.randomUUID` is missing on pages that came over plain HTTP. */
export const generateUuid = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = crypto.getRandomValues(new Uint8Array(1))[0]! % 16;
    return (place === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });
