import { dayOf, type Keeper, kept, momentOf } from './facts.ts';

export const MINUTE = 60;
export const HOUR = 3600;
export const DAY = 86_400;

/** A stretch of time, in seconds since 1970. */
export interface Span {
  readonly from: number;
  readonly until: number;
}

export const isWithin = ({ from, until }: Span, time: number): boolean => from <= time && time < until;

/** The end of a wait of so many seconds. If the clock was wrong and has been set back, nobody waits longer than that. */
export const soonest = (end: number, length: number, now: number): number => Math.min(end, now + length);

interface TimeOfDay {
  readonly hour: number;
  readonly minute: number;
}

/** When something is open each day, in the form that messages use. */
export interface Hours {
  readonly startTime: TimeOfDay;
  readonly endTime: TimeOfDay;
}

export function openingOn(day: number, { startTime, endTime }: Hours): Span {
  const at = ({ hour, minute }: TimeOfDay): number => momentOf(day, hour, minute);
  return { from: at(startTime), until: at(endTime) };
}

/** The present opening, or the next one. */
export function opening(hours: Hours, now: number): Span {
  const today = openingOn(dayOf(now), hours);
  return now < today.until ? today : openingOn(dayOf(now) + 1, hours);
}

/**
 * Whether a name is really that of this process's time zone. A machine without time zone tables guesses it, and takes Shanghai
 * for Chicago. So the zone's midnight is compared with the local one, in winter and in summer.
 */
function isOwnZone(name: string): boolean {
  try {
    return [0, 6].every((month) => new Date(2026, month).toLocaleString('sv', { timeZone: name }).endsWith('-01 00:00:00'));
  } catch {
    // With an empty TZ the name is Etc/Unknown, which isn't a valid zone.
    return false;
  }
}

/** The time zone of this process: its name, or the value of `TZ` if the name is wrong. */
function ownZone(): string | undefined {
  const name = new Intl.DateTimeFormat().resolvedOptions().timeZone as string | undefined;
  return name && isOwnZone(name) ? name : process.env['TZ'] || undefined;
}

/** When the world opened, and the time zone of its days and hours. Both stay when the world moves to another machine. */
export const began = kept('began', (world: Keeper) => ({ at: world.now, zone: ownZone() }));

/** The world's first day is day 0. */
export const worldDay = (world: Keeper): number => dayOf(world.now) - dayOf(began(world).at);
export const startOfDay = (world: Keeper, day: number): number => momentOf(dayOf(began(world).at) + day);

/** Days after which the same activities and recipes come back. */
export const FORTNIGHT = 14;

/** Something that begins on a day of the world, lasts some days, and comes back regularly. */
interface Season {
  readonly first: number;
  readonly days: number;
  readonly every: number;
}

/** The latest turn that has begun, over or not; the first is round 0. */
export function turnOf(world: Keeper, { first, days, every }: Season): (Span & { readonly round: number }) | undefined {
  const round = Math.floor((worldDay(world) - first) / every);
  const day = first + round * every;
  return round < 0 ? undefined : { round, from: startOfDay(world, day), until: startOfDay(world, day + days) };
}
