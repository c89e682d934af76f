/** Values that the browser doesn't allow to store, for example in a portal's frame. They last only as long as the page. */
const session = new Map<string, string>();

/** Reads a stored value; null if there is none. */
export function readKept(key: string): string | null {
  try {
    return session.get(key) ?? localStorage.getItem(key);
  } catch {
    return null;
  }
}

/** Stores a value. Returns false if it will only last as long as the page. */
export function keep(key: string, value: string): boolean {
  session.delete(key);
  try {
    localStorage.setItem(key, value);
    return true;
  } catch {
    session.set(key, value);
    return false;
  }
}

const answerOf = <Answer>(request: IDBRequest<Answer>): Promise<Answer> =>
  new Promise((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () => reject(request.error!));
  });

async function firstOf(name: string, proposal: string): Promise<string> {
  const opening = indexedDB.open(name);
  // This event comes only in the first tab, which creates the database.
  opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore('first').add(proposal, 0));
  const database = await answerOf(opening);
  const first: string = await answerOf(database.transaction('first').objectStore('first').get(0));
  database.close();
  return first;
}

/** If the browser hasn't answered within this time, it never will. */
const patienceMs = 5000;

/**
 * Makes several tabs that open at the same time agree on one value: each proposes one, and all get the first. `localStorage` can't ensure
 * that, and locks exist only for pages with TLS. A tab that can't store anything gets its own proposal.
 */
export const agreeOn = (name: string, proposal: string): Promise<string> =>
  Promise.race([
    firstOf(name, proposal).catch(() => proposal),
    new Promise<string>((decide) => setTimeout(decide, patienceMs, proposal)),
  ]);

let player = '';

/** Sets the player for whom `playerKey` returns keys. */
export function setPlayer(num: string | number | null, id: string | null): void {
  player = `_${num}_${id}`;
}

/** Name of a stored value that each player of the device has for himself. */
export const playerKey = (name: 'qvLevelSaveKey' | 'qvCellKey'): string => name + player;
