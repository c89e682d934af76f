/** What the browser doesn't let the device keep, as in a portal's frame: it lasts as long as the page. */
const session = new Map<string, string>();

/** A value that the device keeps for the game; null if there is none. */
export function readKept(key: string): string | null {
  try {
    return session.get(key) ?? localStorage.getItem(key);
  } catch {
    return null;
  }
}

/** Keeps a value; false if it will be gone with the page. */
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
  // Only the first tab is asked to furnish it.
  opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore('first').add(proposal, 0));
  const database = await answerOf(opening);
  const first: string = await answerOf(database.transaction('first').objectStore('first').get(0));
  database.close();
  return first;
}

/** A browser that hasn't answered by then never does. */
const patienceMs = 5000;

/**
 * Tabs that open together each propose a value, and all get the first. The storage of single values can't tell who was first, and
 * locks are only for pages that came by TLS. A tab that may keep nothing decides alone.
 */
export const agreeOn = (name: string, proposal: string): Promise<string> =>
  Promise.race([
    firstOf(name, proposal).catch(() => proposal),
    new Promise<string>((decide) => setTimeout(decide, patienceMs, proposal)),
  ]);

let player = '';

/** From now on `playerKey` gives the keys of this player. */
export function setPlayer(num: string | number | null, id: string | null): void {
  player = `_${num}_${id}`;
}

/** Name of a stored value that each player of the device has for himself. */
export const playerKey = (name: 'qvLevelSaveKey' | 'qvCellKey'): string => name + player;
