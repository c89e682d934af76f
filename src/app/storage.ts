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

let player = '';

/** From now on `playerKey` gives the keys of this player. */
export function setPlayer(num: string | number | null, id: string | null): void {
  player = `_${num}_${id}`;
}

/** Name of a stored value that each player of the device has for himself. */
export const playerKey = (name: 'qvLevelSaveKey' | 'qvCellKey'): string => name + player;
