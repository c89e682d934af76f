export const Version = {
  name: 'V2.5.9',
  /** Build stamp behind a "?"; without it, part of the names of versioned data files. */
  add: '?v1810221601',
  show: 'V1.0.8',
} as const;

/** Where the client runs: it decides which services and which content it talks to. */
export const Mode = { LOCAL: 0, TEST: 1, TEST_2: 2, PRODUCTION: 3 } as const;
export type Mode = (typeof Mode)[keyof typeof Mode];

/** An address with a slash at its end, so that paths can be added. */
const folder = (address: string | undefined): string => (address || 'content').replace(/\/?$/, '/');

/** Reads the settings that tell where the client runs. The build itself uses it too, so it must work without a page. */
export function placeOf(env: Readonly<Record<string, string | undefined>>) {
  const MODE: Mode | undefined = Mode[(env['VITE_MODE'] || 'LOCAL') as keyof typeof Mode];
  if (MODE === undefined) throw new Error(`VITE_MODE is "${env['VITE_MODE']}", not one of ${Object.keys(Mode).join(', ')}`);
  /** Players get this build: the page's progress hooks are called. */
  const isPublished = MODE === Mode.PRODUCTION || MODE === Mode.TEST;
  /** Data files have versioned paths, so that browsers keep them: also in a build without any setting, which is for playing. */
  const isVersioned = isPublished || (env['MODE'] === 'production' && !env['VITE_MODE']);
  /** Bases of the content network. */
  const Url = { cdn: folder(env['VITE_CDN']), cdn_test: folder(env['VITE_CDN_TEST']) } as const;
  const contentBase = MODE === Mode.PRODUCTION ? Url.cdn : MODE === Mode.TEST ? Url.cdn_test : 'content/';
  return { MODE, isPublished, isVersioned, Url, contentBase };
}
