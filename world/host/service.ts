import type { IncomingMessage, ServerResponse } from 'node:http';
import { redeemCodes } from '../../content/config/gift.ts';
import { stacks } from '../../content/config/items/all.ts';
import { DAY } from '../calendar.ts';
import { kept } from '../facts.ts';
import { receive } from '../features/items/purse.ts';
import { paid } from '../features/items/recharge.ts';
import { Refusal } from '../Refusal.ts';
import { GROUP, servers } from '../servers.ts';
import type { World } from '../World.ts';
import { accountOf, chooseServer, openAccount, playerOf, recentServers, tokenOf } from './accounts.ts';
import { hostOf, sendJSON } from './http.ts';
import { notices } from './notices.ts';

interface Call {
  readonly world: World;
  readonly form: URLSearchParams;
  /** The host and port under which the client reaches this machine. */
  readonly host: string;
  /** 0 if the address contains no port. */
  readonly port: number;
  /** The player's token that this browser has kept in a cookie. */
  readonly remembered: string | null;
  remember(token: string): void;
}

/** The channel of the game's own page. Its players have no account elsewhere: only their browser knows their token. */
const OWN_PAGE = 'pellam';
/** Seconds for which browsers keep a cookie at most. */
const LONGEST = 400 * DAY;

/**
 * Keeps the player's token in a cookie, in addition to the page's own store. Browsers send a cookie to all ports of a host, and
 * so to other servers too. So the cookie is only set if the game's address has no port; older versions' cookies for other
 * addresses are deleted.
 */
function memoryOf({ headers }: IncomingMessage, response: ServerResponse, port: string): Pick<Call, 'remembered' | 'remember'> {
  const name = `player${port}`;
  const remembered = new URLSearchParams(headers.cookie?.replaceAll('; ', '&')).get(name);
  return {
    remembered,
    remember(token) {
      if (port && remembered === null) return;
      const kept = port ? '; Max-Age=0' : `${encodeURIComponent(token)}; Max-Age=${LONGEST}`;
      const secure = headers.origin?.startsWith('https:') ? '; Secure' : '';
      response.setHeader('set-cookie', `${name}=${kept}; HttpOnly; SameSite=Lax${secure}`);
    },
  };
}

const DONE = { code: 0 };
const FAILED = { code: 1 };
const INVALID_TOKEN = { code: 1001 };
/** The only code with which the client doesn't let the player enter a server. */
const CLOSED = 501;

const redeemed = kept('redeemed', () => ({ codes: [] as string[] }));

const serverRecord = (id: string, { host, port }: Call) => {
  const { name, state, msg = '' } = servers.find((server) => server.id === id)!;
  return { id, name, host, port: port || 443, ws_port: port || 80, state, msg };
};

/** Passes the account of the call's token to `answer`. If the token is invalid, that is the answer. */
const known = (answer: (call: Call, account: string) => object) => (call: Call) => {
  const account = accountOf(call.world, call.form.get('token') ?? '');
  return account ? answer(call, account) : INVALID_TOKEN;
};

/** The calls of the account service, by method and path (without the version), and their answers. */
const answers: readonly (readonly [pattern: RegExp, answer: (call: Call) => object])[] = [
  [
    /^GET \/game\/104\/platform\/\w+$/,
    ({ remembered }) => ({
      code: 0,
      app_id: 'local',
      game_id: 104,
      game: 'local',
      timestamp: 0,
      sign: '',
      player_token: remembered,
    }),
  ],
  [
    /^POST \/user$/,
    (call) => {
      const { world, form } = call;
      const [platform, token] = [form.get('platform_id'), form.get('token')];
      if (token && platform === OWN_PAGE) call.remember(token);
      // The channel's token identifies the user. For channels without a token the device's id does.
      const account = openAccount(world, `${platform} ${token || form.get('device_id')}`);
      return {
        code: 0,
        id: account,
        token: tokenOf(world, account),
        name: '',
        platform_user_id: account,
        items: [],
        server_lists: [{ id: GROUP, servers: servers.map(({ id }) => serverRecord(id, call)) }],
        recent_servers: recentServers(world, account).map((id) => serverRecord(id, call)),
      };
    },
  ],
  [
    /^PUT \/user\/\w+$/,
    known(({ world, form }, account) => {
      const server = servers.find(({ id }) => id === form.get('server_id'));
      if (!server || server.state === 'maintained') return { code: CLOSED, message: server?.msg ?? '' };
      chooseServer(world, account, server.id);
      return DONE;
    }),
  ],
  [
    /^POST \/order$/,
    // Nothing is really paid here: an order counts as its payment.
    known(({ world, form }, account) => {
      const player = playerOf(world, account, form.get('server_id'));
      if (!player) return FAILED;
      paid(player, Number(form.get('item_id')));
      return { code: 0, id: `${player.num}-${Math.round(world.now)}`, params: {} };
    }),
  ],
  [
    /^POST \/redeem_code$/,
    known(({ world, form }, account) => {
      const player = playerOf(world, account, form.get('server_id'));
      const code = form.get('redeem_code')?.toUpperCase() ?? '';
      if (!player || !Object.hasOwn(redeemCodes, code) || redeemed(player).codes.includes(code)) return FAILED;
      redeemed(player).codes.push(code);
      return { code: 0, data: JSON.stringify(receive(player, ...stacks(redeemCodes[code]!))) };
    }),
  ],
  [/^GET \/notice$/, () => ({ code: 0, data: notices })],
  [/^POST \/(stat|log)$|^POST \/game\/104\/platform\/\w+\/(user_info|login_role)$/, () => DONE],
];

/** Answers calls of the account service, and passes all other requests on. */
export function serveAccounts(world: World, body: string, request: IncomingMessage, response: ServerResponse, next: () => void) {
  const { pathname, searchParams, hostname, port } = new URL(request.url ?? '/', `http://${hostOf(request)}`);
  const form = request.method === 'GET' ? searchParams : new URLSearchParams(body);
  // Some channels' pages can't send a PUT, so a POST may name it in `_method`. A GET may not: foreign pages could then act for
  // the player by a picture's address.
  const method = (request.method === 'POST' && form.get('_method')) || request.method;
  const call = `${method} ${pathname}`;
  const answer = answers.find(([pattern]) => pattern.test(call))?.[1];
  if (!answer) return next();
  try {
    const outcome = world.happen(() =>
      answer({ world, form, host: hostname, port: Number(port), ...memoryOf(request, response, port) }),
    );
    sendJSON(response, outcome);
  } catch (cause) {
    if (!(cause instanceof Refusal)) throw cause;
    sendJSON(response, FAILED);
  }
}
