/** Whoever something is kept of: a player, or the world itself. `now` is in seconds since 1970. */
export interface Keeper {
  readonly facts: Record<string, unknown>;
  readonly now: number;
}

const whole = new WeakSet<object>();

/** An older version has saved them without the fields that came later. */
function complete<Facts extends object>(facts: Facts, start: () => Facts): Facts {
  if (whole.has(facts)) return facts;
  for (const [field, value] of Object.entries(start())) if (!(field in facts)) Object.assign(facts, { [field]: value });
  whole.add(facts);
  return facts;
}

/**
 * What a feature keeps, as plain data: `const purse = kept('purse', (player: Player) => ({ coin: 500 }))`, then `purse(player)`
 * reads it and may be changed. It starts when it is first asked for, so new features and new fields find their place with old
 * players too. Only fields within fields don't.
 */
export const kept =
  <Of extends Keeper, Facts extends object>(name: string, start: (of: Of) => Facts) =>
  (of: Of): Facts =>
    complete((of.facts[name] ??= start(of)) as Facts, () => start(of));

const sorted = new WeakSet<object>();

/**
 * The same for people, by their numbers: `begin` makes the record of one who has just come, `first` are there from the start. Who is
 * taken out of their table waits aside in case he comes back to it.
 */
export function keptPeople<One extends object>(
  name: string,
  table: object,
  begin: (id: number) => One,
  ...first: readonly number[]
) {
  const here = kept(name, (): Record<number, One> => Object.fromEntries(first.map((id) => [id, begin(id)])));
  const gone = kept(`${name}Gone`, (): Record<number, One> => ({}));
  return (of: Keeper): Record<number, One> => {
    const house = here(of);
    if (sorted.has(house)) return house;
    const everybody = { ...gone(of), ...house };
    for (const id of Object.keys(everybody).map(Number)) {
      const [home, other] = id in table ? [house, gone(of)] : [gone(of), house];
      home[id] = id in table ? complete(everybody[id]!, () => begin(id)) : everybody[id]!;
      delete other[id];
    }
    sorted.add(house);
    return house;
  };
}

/** The same for one day: the next starts anew. */
export function keptToday<Of extends Keeper, Facts extends object>(name: string, start: (of: Of) => Facts) {
  const page = kept(name, (of: Of) => ({ day: dayOf(of.now), facts: start(of) }));
  return (of: Of): Facts => {
    const today = page(of);
    if (isPast(today.day, of.now)) Object.assign(today, { day: dayOf(of.now), facts: start(of) });
    return complete(today.facts, () => start(of));
  };
}

const DAY = 86_400;

/** Days are counted by the clock on the wall. Where that is put forward in spring, one of them has an hour less. */
export const dayOf = (time: number): number => Math.floor((time - new Date(time * 1000).getTimezoneOffset() * 60) / DAY);
/** When the clock shows an hour and a minute of a day. */
export const momentOf = (day: number, hour = 0, minute = 0): number => new Date(1970, 0, 1 + day, hour, minute).getTime() / 1000;
/**
 * Whether what was kept on a day no longer counts. A clock that is set back over a midnight brings nobody the same day's gifts
 * again, and one that was days ahead keeps nobody waiting for them.
 */
export const isPast = (day: number, now: number): boolean => day < dayOf(now) || day > dayOf(now) + 1;
export const endOfDay = (time: number): number => momentOf(dayOf(time) + 1);
