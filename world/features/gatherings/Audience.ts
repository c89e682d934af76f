import { kept } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import type { World } from '../../World.ts';
import type { Gathering, Venue } from './Venue.ts';

interface Sight<Kind> {
  /** How much has happened at a gathering so far. */
  readonly eventsOf: (world: World, gathering: Kind) => number;
  readonly show: (player: Player, gathering: Kind) => void;
}

/**
 * Sends a gathering again, whenever something happens there, to the players who have opened it. That goes on until they open
 * another one or log in again, because clients don't tell when a player leaves.
 */
export class Audience<Kind extends Gathering> {
  readonly #looks: (player: Player) => { id: number; events: number };
  readonly #venue: Venue<Kind>;
  readonly #sight: Sight<Kind>;

  constructor(name: string, venue: Venue<Kind>, sight: Sight<Kind>) {
    this.#looks = kept(name, () => ({ id: 0, events: 0 }));
    this.#venue = venue;
    this.#sight = sight;
  }

  show(player: Player, gathering: Kind): void {
    this.note(player, gathering);
    this.#sight.show(player, gathering);
  }

  /** Notes that a player is seeing a gathering which was sent to him in another way. */
  note(player: Player, gathering: Kind): void {
    Object.assign(this.#looks(player), { id: gathering.id, events: this.#sight.eventsOf(player.world, gathering) });
  }

  readonly forget = (player: Player): void => void (this.#looks(player).id = 0);

  refresh(world: World): void {
    for (const player of world.players) {
      const { id, events } = this.#looks(player);
      const gathering = id ? this.#venue.find(player, id) : undefined;
      if (!gathering) this.forget(player);
      else if (this.#sight.eventsOf(world, gathering) !== events) this.show(player, gathering);
    }
  }
}
