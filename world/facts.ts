/** A player, or the world itself: facts are kept about both. `now` is in seconds since 1970. */
export interface Keeper {
  readonly facts: Record<string, unknown>;
  readonly now: number;
}

const whole = new WeakSet<object>();

/** Adds the fields that are missing because an older version has saved these facts. */
function complete<Facts extends object>(facts: Facts, start: () => Facts): Facts {
  if (whole.has(facts)) return facts;
  for (const [field, value] of Object.entries(start())) if (!(field in facts)) Object.assign(facts, { [field]: value });
  whole.add(facts);
  return facts;
}

/**
 * Defines what a feature keeps, as plain data: `const purse = kept('purse', (player: Player) => ({ coin: 500 }))`. Then
 * `purse(player)` returns that data, which may be changed. It is created when it is first read, so old players get the data of
 * new features too, and also new fields. Only new fields within a field aren't added.
 */
export const kept =
  <Of extends Keeper, Facts extends object>(name: string, start: (of: Of) => Facts) =>
  (of: Of): Facts =>
    complete((of.facts[name] ??= start(of)) as Facts, () => start(of));

const sorted = new WeakSet<object>();

/**
 * The same for a player's heroes or wives, by their numbers. `begin` makes the data of somebody new, and `first` are there from
 * the start. If somebody is removed from `table`, his data are kept apart, in case he is added again.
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
    const aside = gone(of);
    for (const [key, one] of Object.entries({ ...aside, ...house })) {
      const id = Number(key);
      if (id in table) {
        house[id] = complete(one, () => begin(id));
        delete aside[id];
      } else {
        aside[id] = one;
        delete house[id];
      }
    }
    sorted.add(house);
    return house;
  };
}

/** Like `kept`, but the data begin anew each day. */
export function keptToday<Of extends Keeper, Facts extends object>(name: string, start: (of: Of) => Facts) {
  const page = kept(name, (of: Of) => ({ day: dayOf(of.now), facts: start(of) }));
  return (of: Of): Facts => {
    const today = page(of);
    if (isPast(today.day, of.now)) Object.assign(today, { day: dayOf(of.now), facts: start(of) });
    return complete(today.facts, () => start(of));
  };
}

const DAY = 86_400;

/** The number of a day in local time. Where the clocks change in spring, one day is an hour shorter. */
export const dayOf = (time: number): number => Math.floor((time - new Date(time * 1000).getTimezoneOffset() * 60) / DAY);
/** When the local clock shows this hour and minute of a day. */
export const momentOf = (day: number, hour = 0, minute = 0): number => new Date(1970, 0, 1 + day, hour, minute).getTime() / 1000;
/**
 * Whether what was kept on `day` is out of date. If the clock is set back over one midnight it isn't, so nobody gets a day's
 * gifts twice. If the clock was several days ahead it is, so nobody has to wait for the next gifts.
 */
export const isPast = (day: number, now: number): boolean => day < dayOf(now) || day > dayOf(now) + 1;
export const endOfDay = (time: number): number => momentOf(dayOf(time) + 1);
