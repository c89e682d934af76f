/** Whoever something is kept of: a player, or the world itself. `now` is in seconds since 1970. */
export interface Keeper {
  readonly facts: Record<string, unknown>;
  readonly now: number;
}

/**
 * What a feature keeps, as plain data: `const purse = kept('purse', (player: Player) => ({ coin: 500 }))`, then `purse(player)`
 * reads it and may be changed. It starts when it is first asked for, so a new feature finds its place with old players too. What
 * they have already stays as it is: a field that comes later is missing there.
 */
export const kept =
  <Of extends Keeper, Facts extends object>(name: string, start: (of: Of) => Facts) =>
  (of: Of): Facts =>
    (of.facts[name] ??= start(of)) as Facts;

/** The same for one day: the next starts anew. */
export function keptToday<Of extends Keeper, Facts extends object>(name: string, start: (of: Of) => Facts) {
  const page = kept(name, (of: Of) => ({ day: dayOf(of.now), facts: start(of) }));
  return (of: Of): Facts => {
    const today = page(of);
    if (today.day !== dayOf(of.now)) Object.assign(today, { day: dayOf(of.now), facts: start(of) });
    return today.facts;
  };
}

const DAY = 86_400;

/** Days are counted by the clock on the wall. Where that is put forward in spring, one of them has an hour less. */
export const dayOf = (time: number): number => Math.floor((time - new Date(time * 1000).getTimezoneOffset() * 60) / DAY);
/** When the clock shows an hour and a minute of a day. */
export const momentOf = (day: number, hour = 0, minute = 0): number => new Date(1970, 0, 1 + day, hour, minute).getTime() / 1000;
export const endOfDay = (time: number): number => momentOf(dayOf(time) + 1);
