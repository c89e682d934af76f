import type { Draft, Union } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Place } from '../../people/Person.ts';
import type { World } from '../../World.ts';
import { alliancesOf, membersOf, presidentOf, seatOf } from '../alliance/alliances.ts';
import { publicCard } from '../alliance/cards.ts';
import { scoreIn } from './scores.ts';
import { isThere, type Kind, type Turn, turnsOf } from './turns.ts';

/** An alliance in a race. */
export interface Team {
  readonly union: Draft<Union>;
  readonly president: string;
  readonly members: readonly string[];
  readonly score: number;
}

const raced: readonly Kind[] = ['union_rank', 'store'];

/** The alliances as they were when a race ended. Members and presidents who change afterwards don't affect the prizes. */
const finals = kept('alliancesAtEnd', (): Record<string, { readonly until: number; readonly teams: Team[] }> => ({}));

function teamsNow(place: Place, turn: Turn): Team[] {
  return alliancesOf(place).map((alliance) => {
    // This may run some time after the end, so members who have joined since are left out.
    const members = membersOf(place.world, alliance).filter(({ num }) => (seatOf(alliance, num)!.since ?? 0) < turn.until);
    const score = members.reduce((sum, one) => sum + scoreIn(turn, one), 0);
    const { num: president } = presidentOf(alliance);
    return { union: publicCard(place.world, alliance), president, members: members.map(({ num }) => num), score };
  });
}

export function teamsOf({ world, server }: Place, turn: Turn): readonly Team[] {
  if (world.now < turn.until) return teamsNow({ world, server }, turn);
  const [all, key] = [finals(world), `${server} ${turn.type} ${turn.id}`];
  if (all[key]?.until !== turn.until) all[key] = { until: turn.until, teams: teamsNow({ world, server }, turn) };
  return all[key].teams;
}

/** Saves the results as soon as a race is over, and deletes them when its page is gone. */
export function closeRaces(world: World): void {
  const over = turnsOf(world).filter((turn) => raced.includes(turn.type) && turn.until <= world.now && isThere(world, turn));
  const servers = new Set(world.players.map(({ server }) => server));
  for (const server of servers) for (const turn of over) teamsOf({ world, server }, turn);
  for (const [key, { until }] of Object.entries(finals(world))) {
    if (!over.some((turn) => turn.until === until)) delete finals(world)[key];
  }
}
