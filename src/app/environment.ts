import { type Language, languageType } from './settings.ts';

/** What the native game shell offers to the page that it shows. */
interface NativeShell {
  readonly totalMemory: number;
  readonly platform: 'android' | 'ios';
  imageReleaseInterval: number;
  alertOnError: boolean;
  onBackKey?: () => void;
  /** Creates an object of one of the shell's classes. Its methods take one text. */
  create(className: string): { call(method: string, text: string): void };
  exit(): void;
}

declare global {
  interface Window {
    readonly nativeShell?: NativeShell;
    /** A channel's own app that shows the page as a mini game. */
    readonly miniGameHost?: object;
    /** Set by the page or the portal around it. */
    qvPlatformID: string;
    qvSetProgress(share: number): void;
    qvHideLoading(): void;
  }
}

/** The shell the client runs in; undefined in a browser. */
export const nativeShell = window.nativeShell;
export const isMiniGame = !!window.miniGameHost;

/** The running language for the system's language code, if there is one. */
export function systemLanguage(code: string): Language | undefined {
  if (/^zh[-_]?(TW|HK|MO|Hant)/i.test(code)) return languageType.tw;
  if (/^zh/i.test(code)) return languageType.def;
  return /^en/i.test(code) ? languageType.en : undefined;
}
