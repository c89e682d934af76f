let player = '';

/** From now on `playerKey` gives the keys of this player. */
export function setPlayer(num: string | number | null, id: string | null): void {
  player = `_${num}_${id}`;
}

/** Name of a stored value that each player of the device has for himself. */
export const playerKey = (name: 'qvLevelSaveKey' | 'qvCellKey'): string => name + player;
