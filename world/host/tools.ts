import type { IncomingMessage, ServerResponse } from 'node:http';
import { wives as wifeTable } from '../../content/config/girl.ts';
import { heroes as heroTable } from '../../content/config/hero.ts';
import { itemConfig } from '../../content/config/item.ts';
import { careerLevels } from '../../content/config/level.ts';
import { Child, Code, Guide, Sex } from '../../content/proto/messages.ts';
import { did } from '../deeds.ts';
import { ownAlliance } from '../features/alliance/rights.ts';
import { marchTo } from '../features/campaign/campaign.ts';
import { crusade } from '../features/contests/crusade.ts';
import { route } from '../features/contests/trade.ts';
import { addHero, heroes } from '../features/heroes/heroes.ts';
import { career, setRank } from '../features/home/career.ts';
import { guide } from '../features/home/guide.ts';
import { user } from '../features/home/user.ts';
import { bringUp } from '../features/household/children.ts';
import { addWife } from '../features/household/wives.ts';
import { receive } from '../features/items/purse.ts';
import { paid } from '../features/items/recharge.ts';
import type { Player } from '../Player.ts';
import { Refusal, refuse } from '../Refusal.ts';
import type { World } from '../World.ts';
import { sendJSON } from './http.ts';

/** The end of the year 9999. Dates in the far future are invalid, and with such a clock nobody could log in again. */
const LAST_MOMENT = Date.UTC(10_000) / 1000;

type Tool = (player: Player, numbers: Readonly<Record<string, number>>) => object | void;

const known = (table: object, id: number): number => (id in table ? id : refuse(Code.INVALID_ID));

/**
 * For tests and for trying things out: `curl localhost:PORT/tools/give -d '{"id": 19900, "count": 1000}'`.
 * They act on whoever has logged in last.
 */
const tools: Readonly<Record<string, Tool>> = {
  /** Gives an item; resources and people have item numbers too. */
  give: (player, { id = 0, count = 1 }) => receive(player, { id: known(itemConfig, id), count }),
  /** Buys a pack of gold, which raises the VIP level. */
  pay: (player, { id = 1 }) => paid(player, id),
  /** Promotes the player to a rank. The people who come with the ranks on the way join him too. */
  rank: (player, { rank = 1 }) => {
    while (career(player).rank < known(careerLevels, rank)) setRank(player, career(player).rank + 1);
  },
  /** Gives the player a hero, and sets the hero's level if one is given. */
  hero: (player, { id = 0, level }) => {
    addHero(player, known(heroTable, id));
    if (level) heroes(player)[id]!.level = level;
  },
  /** Adds so much to the attack of each of the player's heroes. */
  drill: (player, { force = 0 }) =>
    Object.values(heroes(player)).forEach(({ pills }) => (pills.force = (pills.force ?? 0) + force)),
  /**
   * Gives the player a child who can take the examination, or has passed it with a `degree`. The mother becomes one of his wives.
   */
  child: (player, { mother = 2018, sex = Sex.MALE, degree = 0 }) => {
    if (degree > Child.Status.ZY) refuse(Code.INVALID_ID);
    addWife(player, known(wifeTable, mother));
    return bringUp(player, mother, sex === Sex.FEMALE ? sex : Sex.MALE, degree);
  },
  /** Moves the player to a fight of the campaign. The one after the last fight of a chapter's last section is its boss. */
  march: (player, { chapter = 1, section = 1, fight = 1 }) => marchTo(player, chapter, section, fight),
  /** Adds to the fortune of the player's alliance. */
  endow: (player, { count = 0 }) => void (ownAlliance(player).fortune += count),
  /** Moves the player to a place of today's trade route and a wave of today's crusade. The waves before it count as won. */
  venture: (player, { place = 1, wave = 1 }) => {
    route(player).place = place;
    did(player, 'crusadeWin', Math.max(0, wave - crusade(player).wave));
    crusade(player).wave = wave;
  },
  /** Ends the tutorial, except for the lesson `but` if that is given. The client learns this at the next login. */
  learn: (player, { but }) => void (guide(player).done = Object.values(Guide.Type).filter((lesson) => lesson !== but)),
  /** Tells which lessons of the tutorial are learnt. */
  lessons: (player) => guide(player).done,
  /** Moves the world's clock forward. */
  wait: ({ world }, { seconds = 0 }) => world.moveClock(world.now + seconds < LAST_MOMENT ? seconds : refuse(Code.INVALID_ID)),
  /** Breaks the player's connection, as when a phone loses its signal. */
  drop: (player) => player.world.cut(player),
};

const latest = (world: World): Player | undefined =>
  world.players.reduce<Player | undefined>((last, one) => (last && user(last).seen > user(one).seen ? last : one), undefined);

function readNumbers(body: string): Record<string, number> | undefined {
  try {
    const numbers = JSON.parse(body || '{}') as Record<string, number>;
    const isSound =
      typeof numbers === 'object' && Object.values(numbers).every((value) => Number.isSafeInteger(value) && value >= 0);
    return isSound ? numbers : undefined;
  } catch {
    return undefined;
  }
}

/** Calls a tool. The caller has checked who asks, because tools can do anything to the world. */
export function serveTools(world: World, body: string, request: IncomingMessage, response: ServerResponse): void {
  const complain = (error: string): void => sendJSON(response, { error }, 400);
  const name = /^\/(\w+)$/.exec(request.url ?? '')?.[1] ?? '';
  if (request.method !== 'POST' || !Object.hasOwn(tools, name))
    return complain(`A tool is called by POST, as curl does with -d '{}'. There are ${Object.keys(tools).join(', ')}.`);
  const player = latest(world);
  if (!player) return complain('Nobody has played in this world yet: tools act on whoever has logged in last.');
  const numbers = readNumbers(body);
  if (!numbers) return complain('A tool takes a JSON object of whole numbers, none below 0.');
  try {
    sendJSON(response, world.happen(() => tools[name]!(player, numbers)) ?? {});
  } catch (cause) {
    if (!(cause instanceof Refusal)) throw cause;
    complain(`The game has nothing that goes with ${JSON.stringify(numbers)}; nothing has changed.`);
  }
}
