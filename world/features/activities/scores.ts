import type { Deed, Measure } from '../../../content/config/deeds.ts';
import type { Bought } from '../../exchange.ts';
import { kept } from '../../facts.ts';
import { measure } from '../../measures.ts';
import { Person } from '../../people/Person.ts';
import { infoOf, type Somebody } from '../../people/somebody.ts';
import type { Player } from '../../Player.ts';
import { fellowship } from '../alliance/alliances.ts';
import { builtIn } from '../alliance/works.ts';
import { throwsOf } from './throws.ts';
import { measureOf, runningTurns, type Turn } from './turns.ts';

/** A player's part in one turn of an activity. */
interface Share {
  score: number;
  /** The player's value at the beginning, for measures that aren't counted by deeds: only the increase is his score. */
  start?: number;
  /** The targets or rankings whose rewards he has claimed. */
  readonly taken: number[];
  /** Only for store events: the credit that he has spent, and the gold, tools and goods that he has bought. */
  spent: number;
  charged: number;
  readonly tools: Bought;
  readonly goods: Bought;
}

const keyOf = ({ type, id, from }: Turn): string => `${type} ${id} ${from}`;

/** A player's part in each turn. Older worlds kept only the latest turn of each activity, without its time in the key. */
const shares = kept('shares', ({ facts }: Player): Record<string, Share> => {
  const older = (facts['activities'] ?? {}) as Record<string, Share & { from: number }>;
  delete facts['activities'];
  return Object.fromEntries(Object.entries(older).map(([name, share]) => [`${name} ${share.from}`, share]));
});

export const shareOf = (player: Player, turn: Turn): Share =>
  (shares(player)[keyOf(turn)] ??= { score: 0, taken: [], spent: 0, charged: 0, tools: {}, goods: {} });

/** Deletes what is kept about a player's part in all other turns. */
export function forgetOthers(player: Player, turns: readonly Turn[]): void {
  const keys = turns.map(keyOf);
  for (const key of Object.keys(shares(player))) if (!keys.includes(key)) delete shares(player)[key];
}

export function countDeed(player: Player, deed: Deed, times: number, at: number): void {
  for (const turn of runningTurns(player.world, at)) if (measureOf(turn) === deed) shareOf(player, turn).score += times;
}

/** Contains the section too, because after a race of a few days many players are in the same chapter. */
function campaignScore(one: Somebody): number {
  const { chapterID, sectionID } = infoOf(one).stageInfo!;
  return 10 * chapterID! + sectionID!;
}
export const stageOf = (score: number) => ({ chapterID: Math.floor(score / 10), sectionID: score % 10 });

/** The value of a measure, or undefined if deeds count it. Of his alliance's experience it is what the player contributed. */
function standing(player: Player, what: Measure): number | undefined {
  if (what === 'allianceExp') return fellowship(player).totalContributions;
  return player.world.features.some(({ standings }) => standings && what in standings) ? measure(player, what) : undefined;
}

/** Updates a player's scores in all running activities. A score doesn't fall, even if the measured value does. */
export function watch(player: Player): void {
  for (const turn of runningTurns(player.world)) {
    const [share, what] = [shareOf(player, turn), measureOf(turn)];
    const now = what && standing(player, what);
    if (now === undefined) continue;
    share.start ??= now;
    share.score = what === 'campaign' ? campaignScore(player) : Math.max(share.score, now - share.start);
  }
}

/** Somebody's score in a turn, now or at its end. */
export function scoreIn(turn: Turn, one: Somebody): number {
  if (!(one instanceof Person)) return shareOf(one, turn).score;
  const what = measureOf(turn);
  if (!what) return throwsOf(one, turn).score;
  const until = Math.min(one.world.now, turn.until);
  if (what === 'allianceExp') return builtIn(one, { from: turn.from, until });
  const [before, after] = [one.at(turn.from), one.at(until)];
  return what === 'campaign' ? campaignScore(after) : measure(after, what) - measure(before, what);
}
