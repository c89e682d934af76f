import { accountRoots, GAME_ID, Mode } from '../../app/settings.ts';
import { keep, readKept } from '../../app/storage.ts';

/** The fields that a call sends, in this order. Those that are null or undefined are left out; objects are sent as JSON. */
export type Fields = Readonly<Record<string, unknown>>;

export interface Reply {
  /** 0 for success. Data that the service has signed for a channel may come without a code. */
  readonly code?: number;
}

export const ApiMethod = { GET: 0, POST: 1, PUT: 2 } as const;
export type ApiMethod = (typeof ApiMethod)[keyof typeof ApiMethod];

const TIMEOUT_MS = 10_000;
const INVALID_TOKEN = 1001;
const reloadsKey = `game_${GAME_ID}_retry_login_times`;
const mostReloads = 3;

/** Channels that use the account service overseas. */
const overseas: readonly string[] = ['38elkzhs', '38elkzhsand', 'samiro'];

/** Fields that are never logged: whoever reads them could log in as the player, or use his gift codes. */
const isSecret = (name: string): boolean => /token|sign|ticket|redeem_code|invite_data/i.test(name);
const masked = (name: string, value: unknown): unknown => (isSecret(name) ? '***' : value);

/** An object as text for the console, without its secrets. */
export const logged = (fields: object): string => JSON.stringify(fields, masked);

/** One call of the account service. */
export class ApiRequest {
  static readonly API_ROOT_LOCAL = accountRoots.LOCAL;
  static readonly API_ROOT_TEST = accountRoots.TEST;
  static readonly API_ROOT_TEST_2 = accountRoots.TEST_2;
  static readonly API_ROOT_PRODUCTION = accountRoots.PRODUCTION;
  static readonly API_ROOT_HK = accountRoots.HK;
  /** Where calls go, version included. */
  static API_ROOT = this.API_ROOT_TEST;

  static selectRoot(mode: Mode, platformId: string): void {
    this.API_ROOT = {
      [Mode.LOCAL]: this.API_ROOT_LOCAL,
      [Mode.TEST]: this.API_ROOT_TEST,
      [Mode.TEST_2]: this.API_ROOT_TEST_2,
      [Mode.PRODUCTION]: overseas.includes(platformId) ? this.API_ROOT_HK : this.API_ROOT_PRODUCTION,
    }[mode];
  }

  static #players = 0;
  /** The player leaves his account. Answers to his calls are ignored from now on, so that a late login can't bring him back. */
  static forgetPlayer(): void {
    this.#players++;
  }
  /** Logs the player in again without reloading the page. Returns his new token, or `undefined` if the expired one wasn't his. */
  static renewToken: ((expired: unknown) => Promise<string | undefined>) | undefined;

  /** The last call that `sendInstead` has made, by path. */
  static readonly #meant = new Map<string, ApiRequest>();
  #isOvertaken = false;

  readonly method: ApiMethod;
  readonly api: string;
  readonly params = new Map<string, unknown>();

  constructor(method: ApiMethod, api: string, fields: Fields = {}) {
    this.method = method;
    this.api = api;
    for (const [name, value] of Object.entries(fields)) this.addParam(name, value);
  }

  /** Adds a field, or changes its value: then it keeps its place. */
  addParam(name: string, value: unknown): void {
    if (value !== undefined && value !== null) this.params.set(name, value);
  }

  /** Rejects when no answer comes in time, or none that can be read. A refusal is an answer. */
  async send<Answer extends object = Fields>(): Promise<Answer & Reply> {
    const reply = await this.sendOnce<Answer>();
    if (reply.code !== INVALID_TOKEN || leaveToNewPage()) return reply;
    const token = await ApiRequest.renewToken?.(this.params.get('token'));
    if (!token) return reply;
    this.addParam('token', token);
    return this.sendOnce();
  }

  /** Replaces the last call to the same path: if that is still open, its promise never settles. */
  sendInstead<Answer extends object = Fields>(): Promise<Answer & Reply> {
    const before = ApiRequest.#meant.get(this.api);
    if (before) before.#isOvertaken = true;
    ApiRequest.#meant.set(this.api, this);
    return this.send();
  }

  /** Like `send`, but leaves it to the caller what to do about an expired token. */
  sendOnce<Answer extends object = Fields>(): Promise<Answer & Reply> {
    const player = ApiRequest.#players;
    const isHere = (): boolean => player === ApiRequest.#players && !this.#isOvertaken;
    return new Promise((resolve, reject) => {
      this.#ask<Answer>().then(
        (reply) => isHere() && resolve(reply),
        (cause: Error) => isHere() && reject(cause),
      );
    });
  }

  async #ask<Answer extends object>(): Promise<Answer & Reply> {
    const params = [...this.params];
    const shown = params.map(([name, value]) => `${name}=${textOf(masked(name, value), logged)}`);
    console.info(`${this.api}?${shown.join('&')}`);

    const form = params.map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(textOf(value))}`).join('&');
    const reply: unknown = await (await this.#fetch(form)).json();
    if (typeof reply !== 'object' || reply === null) throw new Error(`The answer of ${this.api} is no record`);
    return reply as Answer & Reply;
  }

  /** For reports: nothing waits for them, and they may get lost. */
  sendAndForget(): void {
    this.send().catch(() => {});
  }

  #fetch(form: string): Promise<Response> {
    const url = ApiRequest.API_ROOT + this.api;
    const signal = AbortSignal.timeout(TIMEOUT_MS);
    if (this.method === ApiMethod.GET) return fetch(`${url}?${form}`, { signal });
    // Some channels' pages can't send a PUT: it goes as a POST that says so.
    const body = this.method === ApiMethod.PUT ? `_method=PUT&${form}` : form;
    return fetch(url, { method: 'POST', headers: { 'Content-Type': 'application/x-www-form-urlencoded' }, body, signal });
  }
}

const textOf = (value: unknown, write: (record: object) => string = JSON.stringify): string =>
  typeof value === 'object' ? write(value!) : String(value);

/**
 * Reloads the page because the token has expired: the new page logs in again. After three reloads the next one is left out, and
 * the caller gets the refusal. Returns false, and doesn't reload, if the browser can't keep the count: reloading might never end
 * there, so the caller has to renew the token.
 */
function leaveToNewPage(): boolean {
  const reloads = Number(readKept(reloadsKey)) || 0;
  const hasTried = reloads >= mostReloads;
  if (!keep(reloadsKey, String(hasTried ? 0 : reloads + 1))) return false;
  if (hasTried) return true;
  console.warn(`Invalid token. Refresh page: ${reloads}`);
  location.reload();
  return true;
}
