type Plain = Record<string, unknown>;

const isPlain = (value: unknown): value is Plain => typeof value === 'object' && value !== null;
const idOf = (element: unknown): unknown => (isPlain(element) ? (element['id'] ?? null) : null);
/** Ids are numbers in most records and texts in some: "5" and 5 are the same one. */
const sameId = (a: unknown, b: unknown): boolean => (a === null || b === null ? a === b : String(a) === String(b));

/**
 * A new ranking comes from its first place on, and its rows are known by their places: whoever stands there now is no newer state of
 * whoever stood there before. Rows that come by themselves are merged like any others.
 */
const isRanking = (value: unknown): boolean => Array.isArray(value) && isPlain(value[0]) && value[0]['rank'] === 1;

/**
 * Merges what the server pushed into the record that is held, which stays the same object. Pushes carry only what has changed:
 * an absent field leaves the held one as it is. A ranking makes way for a newer one; else nothing is ever removed, and a pushed
 * element says so with a flag of its own.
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
    else if (!isPlain(value) || isRanking(value)) record[key] = value;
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
