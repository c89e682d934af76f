import { ofEachPlayer } from './storage.ts';

interface Somebody {
  readonly id: number | null;
}

/** Remembers who was in a player's record, and tells who has come since: by a push, or while the line was lost. */
export class Newcomers {
  readonly #memory = ofEachPlayer((): { known?: ReadonlySet<number | null> } => ({}));

  /** Nobody at the first look: whoever is there when the player comes is no news. */
  among<One extends Somebody>(present: readonly One[]): One[] {
    const memory = this.#memory();
    const { known } = memory;
    memory.known = new Set([...(known ?? []), ...present.map(({ id }) => id)]);
    return known ? present.filter(({ id }) => !known.has(id)) : [];
  }
}
