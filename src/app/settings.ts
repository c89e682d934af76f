/** Where the client runs: it decides which services and which content it talks to. */
export const Mode = { LOCAL: 0, TEST: 1, TEST_2: 2, PRODUCTION: 3 } as const;
export type Mode = (typeof Mode)[keyof typeof Mode];

type ModeName = keyof typeof Mode;

/** Settings of the build, from environment variables that begin with VITE_. Without any, everything is served from one place. */
const env: Readonly<Record<string, string | undefined>> = import.meta.env;

export const MODE: Mode = Mode[(env['VITE_MODE'] as ModeName | undefined) ?? 'LOCAL'];

/** Data files have versioned names, and the page's progress hooks are called. */
export const isVersioned = MODE === Mode.PRODUCTION || MODE === Mode.TEST;

/** Bases of the content network. */
export const Url = { cdn: env['VITE_CDN'] ?? 'content/', cdn_test: env['VITE_CDN_TEST'] ?? 'content/' } as const;
export const contentBase = MODE === Mode.PRODUCTION ? Url.cdn : MODE === Mode.TEST ? Url.cdn_test : 'content/';

/** Distribution channels. `current` is empty until the page or the native shell has named it. */
export const Platform = {
  current: '',
  pellam: 'pellam',
  zuzori: 'zuzori',
  dravik: 'dravik',
  dravikspace: 'dravikspace',
  _38elkzht: '38elkzht',
  _38elkzhs: '38elkzhs',
  _38elkzhsand: '38elkzhsand',
  ombrsdk: 'ombrsdk',
  gostrel: 'gostrel',
  samiro: 'samiro',
};

/** Languages and their content folders; texts are written in the first. */
export const languageType = { def: 'zhs', tw: 'zht', en: 'en' } as const;
export type Language = (typeof languageType)[keyof typeof languageType];
export let currentLanguage: Language = languageType.def;
/** The native shell knows better. */
export function setLanguage(language: Language): void {
  currentLanguage = language;
}

export const PayLang = { RMB: 'rmb', USD: 'usd' } as const;
export type PayLang = (typeof PayLang)[keyof typeof PayLang];
/** Currency of prices and payment. */
export const payLang: { current: PayLang } = { current: PayLang.USD };

/** Channels that live with the account service overseas. */
const overseas: readonly string[] = ['38elkzhs', '38elkzhsand', 'samiro'];

/** Root of the account service for this run and channel, version included; without a setting it lies beside the page. */
export function accountRoot(): string {
  const place = MODE === Mode.PRODUCTION && overseas.includes(Platform.current) ? 'OVERSEAS' : (env['VITE_MODE'] ?? 'LOCAL');
  return env[`VITE_ACCOUNT_${place}`] ?? '/v1';
}

const ids = (name: string): readonly string[] => env[MODE === Mode.LOCAL ? `${name}_LOCAL` : name]?.split(',') ?? [];

/** Account ids of those who look the game over before it is published: they get a server group of their own, without chat or service. */
export const reviewers = ids('VITE_REVIEWERS');
/** Account ids that may skip campaign levels. */
export const privileged = ids('VITE_PRIVILEGED');

/** What a channel says of its player while no native shell does, as a query: only for trying things out. */
export const trialLogin: Readonly<Record<string, string>> =
  MODE === Mode.LOCAL || MODE === Mode.TEST ? Object.fromEntries(new URLSearchParams(env['VITE_TRIAL_LOGIN'])) : {};

/** Where the cookie of an invitation was set. */
export const cookieDomain = env['VITE_COOKIE_DOMAIN'] ?? '';
