type Plain = Record<string, unknown>;

const isPlain = (value: unknown): value is Plain => typeof value === 'object' && value !== null;
const idOf = (element: unknown): unknown => (isPlain(element) ? (element['id'] ?? null) : null);
/** Ids are numbers in most records and texts in some: "5" and 5 are the same one. */
const sameId = (a: unknown, b: unknown): boolean => (a === null || b === null ? a === b : String(a) === String(b));

/** A row of a ranking, of players or of alliances. Some servers number the rows by their places, others by who stands there. */
interface Row extends Plain {
  readonly rank: number | null;
  readonly info?: { readonly userNum: string | null } | null;
  readonly union?: { readonly id: number | null } | null;
}
const isRanking = (list: unknown): list is readonly Row[] => Array.isArray(list) && isPlain(list[0]) && 'rank' in list[0];

const whoIn = ({ info, union }: Row): unknown => info?.userNum ?? union?.id ?? null;
/** No two rows of a ranking have any of these in common. */
const marks = [idOf, whoIn, ({ rank }: Row) => rank];

/** A ranking after a push, which may hold all its rows or only those that have changed. */
function rankingAfter(held: readonly Row[], pushed: readonly Row[]): Row[] {
  const rows = pushed.map((row) => {
    const old = held.find((each) => sameId(idOf(each), idOf(row)));
    const who = whoIn(row);
    // Whoever has come to a place is no newer state of whoever stood there before. A row without its rank tells only what differs.
    const isAnother = old && who !== null && who !== whoIn(old) && row.rank !== null;
    return isAnother ? row : merged(old, row);
  });
  const isOutdated = (old: Row): boolean =>
    rows.some((row) => marks.some((mark) => mark(old) !== null && mark(old) === mark(row)));
  return [...rows, ...held.filter((old) => !isOutdated(old))].toSorted((a, b) => (a.rank ?? 0) - (b.rank ?? 0));
}

/**
 * Merges what the server pushed into the record that is held, which stays the same object. Pushes carry only what has changed:
 * an absent field leaves the held one as it is. Whoever is left out of a list stays in it: an element that has gone says so with a flag
 * of its own.
 */
export function updateAFromB(held: object, pushed: object): void {
  if (held === pushed) return;
  if (Array.isArray(pushed)) {
    if (Array.isArray(held)) updateArrData(held, pushed);
    return;
  }
  const record = held as Plain;
  for (const [key, value] of Object.entries(pushed)) {
    const old = record[key];
    if (old === undefined || old === null) record[key] = value;
    else if (value === undefined || value === null) continue;
    else if (!isPlain(value)) record[key] = value;
    else if (isRanking(value) && Array.isArray(old)) record[key] = rankingAfter(old, value);
    else if (isPlain(old)) updateAFromB(old, value);
  }
}

/** The record after a push, which may be the first of its kind. */
export function merged<Data extends object>(held: Data | null | undefined, pushed: Data): Data {
  if (!held) return pushed;
  updateAFromB(held, pushed);
  return held;
}

/** Elements are matched by id; new ones come last. One without an id is merged into those held without one. */
export function updateArrData(held: unknown[], pushed: readonly unknown[]): void {
  for (const element of pushed) {
    const id = idOf(element);
    const same = held.filter((old) => sameId(idOf(old), id));
    if (same.length) {
      for (const old of same) if (isPlain(old) && isPlain(element)) updateAFromB(old, element);
    } else if (id !== null) held.push(element);
  }
}
