import type { IncomingMessage, ServerResponse } from 'node:http';
import { Guide } from '../content/proto/messages.ts';
import { campaign } from './features/campaign/campaign.ts';
import { career, setRank } from './features/home/career.ts';
import { guide } from './features/home/guide.ts';
import { addHero, heroes } from './features/heroes/heroes.ts';
import { receive } from './features/items/purse.ts';
import { user } from './features/home/user.ts';
import { isFromHere, readBody, sendJSON } from './http.ts';
import type { Player } from './Player.ts';
import type { World } from './World.ts';

type Tool = (player: Player, numbers: Readonly<Record<string, number>>) => object | void;

/**
 * For tests and for trying things out: `curl localhost:PORT/tools/give -d '{"id": 19900, "count": 1000}'`.
 * They act on whoever has logged in last.
 */
const tools: Readonly<Record<string, Tool>> = {
  /** Gives an item; resources and people have item numbers too. */
  give: (player, { id = 0, count = 1 }) => receive(player, { id, count }),
  /** Promotes up to a rank, with everybody who joins on the way. */
  rank: (player, { rank = 1 }) => {
    while (career(player).rank < rank) setRank(player, career(player).rank + 1);
  },
  /** Brings a hero into the house. */
  hero: (player, { id = 0 }) => addHero(player, id),
  /** Makes every hero of the house strike so much harder. */
  drill: (player, { force = 0 }) =>
    Object.values(heroes(player)).forEach(({ pills }) => (pills.force = (pills.force ?? 0) + force)),
  /** Leads to a place of the campaign; behind the last fight of the last section its chapter's boss waits. */
  march: (player, { chapter = 1, section = 1, fight = 1 }) => void Object.assign(campaign(player), { chapter, section, fight }),
  /** Ends the tutorial; the client hears of it with the next login. */
  learn: (player) => void (guide(player).done = Object.values(Guide.Type)),
  /** Tells which lessons of the tutorial are learnt. */
  lessons: (player) => guide(player).done,
  /** Lets time go by. */
  wait: ({ world }, { seconds = 0 }) => world.moveClock(seconds),
  /** Breaks the connection, as a tunnel does to a phone. */
  drop: (player) => player.world.cut(player),
};

const latest = (world: World): Player | undefined =>
  world.players.reduce<Player | undefined>((last, one) => (last && user(last).seen > user(one).seen ? last : one), undefined);

/** Answers calls from this machine; hands on all others. */
export async function serveTools(world: World, request: IncomingMessage, response: ServerResponse, next: () => void) {
  const name = /^\/(\w+)$/.exec(request.url ?? '')?.[1] ?? '';
  const player = latest(world);
  if (request.method !== 'POST' || !Object.hasOwn(tools, name) || !isFromHere(request) || !player) return next();
  const numbers = JSON.parse((await readBody(request)) || '{}') as Record<string, number>;
  sendJSON(response, world.happen(() => tools[name]!(player, numbers)) ?? {});
}
