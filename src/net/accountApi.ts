import { accountRoot } from '../app/settings.ts';

/** What a call sends, in this order; what is undefined isn't sent, and a record goes as its JSON text. */
export type Fields = Readonly<Record<string, unknown>>;

export interface Reply {
  /** 0 when all is well. */
  readonly code: number;
}

const TIMEOUT_MS = 10_000;
const INVALID_TOKEN = 1001;
const reloadsKey = 'game_104_retry_login_times';
const mostReloads = 3;

/** Whoever reads these in a log could play in the player's place, or spend what is his. */
const isSecret = (name: string): boolean => /token|sign|ticket|redeem_code|invite_data/i.test(name);

/** What may be written to the console of a call or its reply. */
export const logged = (fields: object): string =>
  JSON.stringify(fields, (name, value: unknown) => (isSecret(name) ? '***' : value));

/** Calls the account service. It is an error when no answer comes in time, or none that can be read; a refusal is an answer. */
export async function callAccount<Answer extends object>(
  method: 'GET' | 'POST' | 'PUT',
  path: string,
  fields: Fields = {},
): Promise<Answer & Reply> {
  const form = new URLSearchParams();
  for (const [name, value] of Object.entries(fields))
    if (value !== undefined && value !== null) form.set(name, typeof value === 'object' ? JSON.stringify(value) : String(value));
  console.info(`${method} ${path} ${logged(fields)}`);

  const signal = AbortSignal.timeout(TIMEOUT_MS);
  // Some channels' pages can't send a PUT: it goes as a POST that says so.
  const body = new URLSearchParams(method === 'PUT' ? [['_method', method], ...form] : form);
  const response = await (method === 'GET'
    ? fetch(`${accountRoot()}${path}?${form}`, { signal })
    : fetch(accountRoot() + path, { method: 'POST', body, signal }));
  const reply = (await response.json()) as Answer & Reply;
  if (typeof reply?.code !== 'number') throw new Error(`${path} answered ${response.status} without a code`);
  if (reply.code === INVALID_TOKEN) reloadPage();
  return reply;
}

/** A new page logs in anew. When that hasn't helped three times, the answer is left to whoever asked. */
function reloadPage(): void {
  const reloads = Number(localStorage.getItem(reloadsKey));
  if (reloads >= mostReloads) return localStorage.removeItem(reloadsKey);
  console.warn(`Invalid token. Refresh page: ${reloads}`);
  localStorage.setItem(reloadsKey, String(reloads + 1));
  location.reload();
}
