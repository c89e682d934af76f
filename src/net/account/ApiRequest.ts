import { accountRoots, GAME_ID, Mode } from '../../app/settings.ts';
import { keep, readKept } from '../../app/storage.ts';

/** What a call sends, in this order; what is null or undefined isn't sent, and a record goes as its JSON text. */
export type Fields = Readonly<Record<string, unknown>>;

export interface Reply {
  /** 0 when all is well. What the service signs for a channel may come without one. */
  readonly code?: number;
}

export const ApiMethod = { GET: 0, POST: 1, PUT: 2 } as const;
export type ApiMethod = (typeof ApiMethod)[keyof typeof ApiMethod];

const TIMEOUT_MS = 10_000;
const INVALID_TOKEN = 1001;
const reloadsKey = `game_${GAME_ID}_retry_login_times`;
const mostReloads = 3;

/** Channels that live with the account service overseas. */
const overseas: readonly string[] = ['38elkzhs', '38elkzhsand', 'samiro'];

/** Whoever reads these in a log could play in the player's place, or spend what is his. */
const isSecret = (name: string): boolean => /token|sign|ticket|redeem_code|invite_data/i.test(name);
const masked = (name: string, value: unknown): unknown => (isSecret(name) ? '***' : value);

/** What may be written to the console of a record. */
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
  /** The player leaves for another account: what was asked for him is never answered, and can't bring him back. */
  static forgetPlayer(): void {
    this.#players++;
  }
  /** Logs the player in again without a new page. Gives his new token, if the old one was his. */
  static renewToken: ((expired: unknown) => Promise<string | undefined>) | undefined;

  /** By path, the last of those of which only one can be meant. */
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

  /** A name that is there already keeps its place. */
  addParam(name: string, value: unknown): void {
    if (value !== undefined && value !== null) this.params.set(name, value);
  }

  /** It is an error when no answer comes in time, or none that can be read; a refusal is an answer. */
  async send<Answer extends object = Fields>(): Promise<Answer & Reply> {
    const reply = await this.sendOnce<Answer>();
    if (reply.code !== INVALID_TOKEN || leaveToNewPage()) return reply;
    const token = await ApiRequest.renewToken?.(this.params.get('token'));
    if (!token) return reply;
    this.addParam('token', token);
    return this.sendOnce();
  }

  /** Overtakes the last call of the same path: whoever still waits for its answer never gets it. */
  sendInstead<Answer extends object = Fields>(): Promise<Answer & Reply> {
    const before = ApiRequest.#meant.get(this.api);
    if (before) before.#isOvertaken = true;
    ApiRequest.#meant.set(this.api, this);
    return this.send();
  }

  /** Leaves it to the caller what a token that has expired means. */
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
 * An expired token is left to a new page, which logs in anew. After three in vain there is none, and whoever asked bears the answer.
 * False where they can't be counted and would never stop: only there this page has to renew the token itself.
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
