import { readFrame, writeFrame } from '../../content/proto/frame.ts';
import { Action, type Code, type Draft, type Messages, Response, Sex } from '../../content/proto/messages.ts';
import { type Push, type PushId, pushes, type Request, type RequestId, requests } from '../../content/proto/numbers.ts';
import { chooseServer, openAccount, playerOf, tokenOf } from '../../world/host/accounts.ts';
import { owned } from '../../world/features/items/purse.ts';
import type { Guests } from '../../world/host/Guests.ts';
import { Session } from '../../world/host/Session.ts';
import type { Player } from '../../world/Player.ts';
import { World } from '../../world/World.ts';

const SERVER = 'court3';

/** A connection to a world, without a network. */
export class Client {
  readonly world: World;
  /** Everything that the world has sent, in order. */
  readonly heard: { readonly id: number; readonly message: object }[] = [];
  readonly session: Session;

  constructor(world: World, guests?: Guests) {
    this.world = world;
    const send = (bytes: Uint8Array): void => {
      const { id, params } = readFrame(bytes);
      this.heard.push({ id, message: world.codec.decode(pushes[id as PushId], params) });
    };
    this.session = new Session(world, { send, cut: () => this.session.close() }, guests);
  }

  /**
   * Sends a request, and returns the code and the content of its answer. What the world has sent before the answer is in `heard`.
   */
  ask<Id extends RequestId>(
    id: Id,
    message: Draft<Request<Id>> = {} as Draft<Request<Id>>,
  ): { code: Code | null; desc: unknown } {
    this.heard.length = 0;
    this.session.receive(writeFrame({ id, params: this.world.codec.encode(requests[id], message as never) }));
    const last = this.heard.pop();
    if (last?.id !== Response.STATUS) throw new Error(`${requests[id]} wasn't answered last`);
    const { code, desc } = last.message as Messages['Status'];
    return { code, desc: desc?.startsWith('[') || desc?.startsWith('{') ? JSON.parse(desc) : desc };
  }

  /** The last push of a kind since the last request. */
  got<Id extends PushId>(id: Id): Push<Id> | undefined {
    return this.heard.findLast((push) => push.id === id)?.message as Push<Id> | undefined;
  }
}

export interface Newcomer extends Client {
  readonly player: Player;
}

export function newAccount(world: World, name: string, server = SERVER): { userID: string; token: string } {
  return world.happen(() => {
    const userID = openAccount(world, name);
    chooseServer(world, userID, server);
    return { userID, token: tokenOf(world, userID) };
  });
}

/** Makes a player who has just logged in for the first time, in a new world unless one is given. */
export function newcomer(name = '新来', world = new World(undefined, () => {}), server = SERVER): Newcomer {
  const client = new Client(world);
  const { userID, token } = newAccount(world, name, server);
  client.ask(Action.CREATE_ROLE, { name, sex: Sex.MALE, avatarID: 5, userID, serverID: server });
  client.ask(Action.LOGIN, { token });
  return Object.assign(client, { player: playerOf(world, userID)! });
}

/** Sends a request that brings items. Returns, for each item in the answer, how many have really come into the bag. */
export function gains<Id extends RequestId>(client: Newcomer, id: Id, message?: Draft<Request<Id>>) {
  const before = { ...owned(client.player) };
  const told = client.ask(id, message).desc as readonly { readonly id: number }[];
  return told.map((item) => ({ id: item.id, count: owned(client.player)[item.id]! - (before[item.id] ?? 0) }));
}

/** Moves the world's clock forward. What the world sends then is in `heard`. */
export function wait({ world, heard }: Client, seconds: number): void {
  heard.length = 0;
  world.moveClock(seconds);
  world.tick();
}
