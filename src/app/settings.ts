import { Mode, placeOf } from './build.ts';

export { Mode };

/** Settings of the build, from environment variables that begin with VITE_. Without any, everything is served from one place. */
const env: Readonly<Record<string, string | undefined>> = import.meta.env;

export const { MODE, isPublished, isVersioned, Url, contentBase } = placeOf(env);

/** True for test builds. */
export const showsFrameRate = !!env['VITE_MODE'] && !isVersioned;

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
/** The languages whose folders the content network has. */
const served: readonly string[] = env['VITE_LANGUAGES']?.split(',') ?? [languageType.def];
/** Takes the first of these languages that the game can run in; without one it stays with its own. */
export function setLanguage(...wanted: readonly (string | undefined)[]): void {
  currentLanguage = (wanted.find((language) => language && served.includes(language)) as Language | undefined) ?? currentLanguage;
}

export const PayLang = { RMB: 'rmb', USD: 'usd' } as const;
export type PayLang = (typeof PayLang)[keyof typeof PayLang];

/** The game's id at the account service. */
export const GAME_ID = '104';

/** The address of the account service. Without a setting it is at the page's own host. */
const root = (place: string): string => (env[`VITE_ACCOUNT_${place}`] || '/v1').replace(/\/$/, '');
export const accountRoots = {
  LOCAL: root('LOCAL'),
  TEST: root('TEST'),
  TEST_2: root('TEST_2'),
  PRODUCTION: root('PRODUCTION'),
  HK: root('HK'),
} as const;

/** A setting of several values is written as a query: "qq=1&qq2=2". */
const several = (name: string): Readonly<Record<string, string>> => Object.fromEntries(new URLSearchParams(env[name]));

const ids = (name: string): readonly string[] => env[MODE === Mode.LOCAL ? `${name}_LOCAL` : name]?.split(',') ?? [];

/** Account ids of reviewers, who check the game before it is published. They get a server group of their own, without chat. */
export const reviewers = ids('VITE_REVIEWERS');
/** Account ids that may skip campaign levels. */
export const privileged = ids('VITE_PRIVILEGED');

/** Whether players can log in without a channel. Only test builds allow it. */
export const takesTrialLogins = MODE === Mode.LOCAL || MODE === Mode.TEST;
/** The data of such a player, as a channel would give it. */
export const trialLogin: Readonly<Record<string, string>> = takesTrialLogins ? several('VITE_TRIAL_LOGIN') : {};

/** Where the cookie of an invitation was set. */
export const cookieDomain = env['VITE_COOKIE_DOMAIN'] ?? '';

/** The contact numbers for players of a channel, if they differ from the usual ones. */
export const contacts = (channel: string): { readonly qqGroup?: string; readonly qq?: string; readonly qq2?: string } =>
  several(`VITE_CONTACTS_${channel.toUpperCase()}`);

/** The page of the customer service, for channels that open it themselves. */
export const serviceUrl = env['VITE_SERVICE_URL'] ?? '';

/** How the game presents itself when it is shared through the maker's portal. */
export const portalShare = {
  titles: (env['VITE_SHARE_TITLES'] ?? '丹墀录').split(','),
  description: env['VITE_SHARE_TEXT'] ?? '',
  icon: env['VITE_SHARE_ICON'] ?? '',
  link: env['VITE_SHARE_LINK'] ?? '',
  channelId: env['VITE_SHARE_CHANNEL'] ?? '',
} as const;
