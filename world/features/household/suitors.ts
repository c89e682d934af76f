import type { Chance } from '../../../content/art/kit/chance.ts';
import { Sex } from '../../../content/proto/messages.ts';
import { HOUR, MINUTE } from '../../calendar.ts';
import { occasions } from '../../chance.ts';
import { kept } from '../../facts.ts';
import { givenName } from '../../people/names.ts';
import { peopleOf } from '../../people/people.ts';
import type { Person } from '../../people/Person.ts';
import type { Player } from '../../Player.ts';
import type { Candidate } from './weddings.ts';

/** A proposal as it reaches a player. */
export interface Offer {
  readonly id: number;
  readonly candidate: Candidate;
  readonly until: number;
}

type Kind = Pick<Candidate, 'sex' | 'status'>;

/** The sex and degree of those who can marry such a child. */
export const matchFor = ({ sex, status }: Kind): Kind => ({ sex: sex === Sex.MALE ? Sex.FEMALE : Sex.MALE, status });

/** Invents a simulated player's grown child. It is about as able as that of a real player with the same intimacy. */
export function childOf(person: Person, { sex, status }: Kind, chance: Chance): Candidate {
  const aptitude = Math.min(Math.max(1, status - 1), 5);
  const attr = Math.round(40 * aptitude * (2 + Math.sqrt(person.reached('intimacy') / 60)) * chance.between(0.85, 1.3));
  return { name: givenName(sex, () => chance.next()), sex, status, attr, parentNum: person.num, parentName: person.name };
}

const PUBLISHED_EVERY = 20 * MINUTE;
/** A proposal to everybody is open for a time between these two. Then another simulated player has accepted it. */
const [SOONEST, LATEST] = [1.5 * HOUR, 3 * HOUR];
/** So many taken proposals are remembered. That is more than can be open at once. */
const REMEMBERED = 150;

/** The published proposals that players have taken, on each server. */
const taken = kept('proposalsTaken', (): Record<string, number[]> => ({}));

export function takePublished({ world, server }: Player, id: number): void {
  taken(world)[server] = [...(taken(world)[server] ?? []), id].slice(-REMEMBERED);
}

/** What simulated players offer to the whole server for a child, the latest first. */
export function published(player: Player, child: Kind): Offer[] {
  const { world, server, now } = player;
  const kind = matchFor(child);
  const people = peopleOf(player);
  return occasions(`proposals ${server} ${kind.sex} ${kind.status}`, PUBLISHED_EVERY, { from: now - LATEST, until: now })
    .map(({ time, chance }) => ({
      // Made from the time and the kind, so that no other proposal has the same id.
      id: 100 * Math.floor(time / PUBLISHED_EVERY) + 10 * kind.status + kind.sex,
      until: time + chance.between(SOONEST, LATEST),
      candidate: childOf(chance.pick(people).at(time), kind, chance),
    }))
    .filter(({ id, until }) => now < until && !taken(world)[server]?.includes(id))
    .reverse();
}
