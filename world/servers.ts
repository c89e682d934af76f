import { Code } from '../content/proto/messages.ts';
import { refuse } from './Refusal.ts';

/**
 * A game server that players can choose. All servers are in this one world, but each has its own players, rankings and alliances.
 */
interface GameServer {
  /** Begins with the five letters of its group. */
  readonly id: string;
  readonly name: string;
  readonly state: 'new' | 'good' | 'hot' | 'maintained';
  /** Says why nobody can enter. */
  readonly msg?: string;
}

export const GROUP = 'court';

/** The oldest first. */
export const servers: readonly GameServer[] = [
  { id: 'court1', name: '莽山', state: 'maintained', msg: '莽山正在修路，请大人移步别处。' },
  { id: 'court2', name: '清平府', state: 'hot' },
  { id: 'court3', name: '丹墀', state: 'new' },
];

/** Checks a server's id that has come with a request. For an invented id the world would create data and keep them for ever. */
export const openServer = (id: string | null): string =>
  servers.find((server) => server.id === id && server.state !== 'maintained')?.id ?? refuse(Code.INVALID_ID);
