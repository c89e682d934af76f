import { readFrame } from '../../content/proto/frame.ts';
import { Action, Code, type Draft, Response, Sex, type Status } from '../../content/proto/messages.ts';
import { type Request, type RequestId, requests } from '../../content/proto/numbers.ts';
import { isTaken, user } from '../features/home/user.ts';
import { features } from '../features.ts';
import { fullName } from '../people/names.ts';
import type { Player } from '../Player.ts';
import { Mishap, Refusal, refuse } from '../Refusal.ts';
import type { Wire, World } from '../World.ts';
import { accountOf, createRole, playerOf, playersOf } from './accounts.ts';
import type { Guests } from './Guests.ts';

type Answer = string | object | void;

const answers = Object.assign({}, ...features.map((feature) => feature.requests)) as Readonly<
  Record<number, (player: Player, request: object) => Answer>
>;

/** Whether all numbers in a request are whole and not negative. They are only amounts and ids, so no others make sense. */
const isSound = (value: unknown): boolean =>
  typeof value === 'number'
    ? Number.isSafeInteger(value) && value >= 0
    : typeof value !== 'object' || value === null || Object.values(value).every(isSound);

/** One connection. Each frame that comes in is a request; its answer is sent after everything else that it causes. */
export class Session {
  readonly #world: World;
  readonly #wire: Wire;
  readonly #guests: Guests | undefined;
  #player: Player | undefined;
  /** The server that the client has named when it asked for names for a new player. A login doesn't name one. */
  #server: string | null | undefined;

  /** `guests` are all clients from the same address. They are counted only if the world is open to other machines. */
  constructor(world: World, wire: Wire, guests?: Guests) {
    this.#world = world;
    this.#wire = wire;
    this.#guests = guests;
  }

  get isInGame(): boolean {
    return !!this.#player;
  }

  receive(bytes: Uint8Array): void {
    if (bytes.length < 2) return;
    const { id, params } = readFrame(bytes);
    if (!Object.hasOwn(requests, id)) {
      // Not logged if the world is open to other machines: strangers may send anything, and would fill the log.
      if (!this.#guests) console.warn(`Request ${id} is none that this world knows. If it is new, start the world anew.`);
      return;
    }
    // Request 0 is a client's hello. Before the login it is only answered, as there is no record whose times could be sent again.
    if (!id && !this.#player) return this.#wire.send(this.#world.frame(Response.HELLO, {}));
    const status = this.#answer(id as RequestId, params);
    if (id) this.#wire.send(this.#world.frame(Response.STATUS, { ...status, action: id as Action }));
  }

  close(): void {
    if (this.#player) this.#world.leave(this.#player, this.#wire);
  }

  #answer(id: RequestId, params: Uint8Array): Draft<Status> {
    let request: object;
    try {
      request = this.#world.codec.decode(requests[id], params);
    } catch {
      return { code: Code.SERVER_ERR };
    }
    try {
      const grant = (): Answer => (isSound(request) ? this.#grant(id, request) : refuse(Code.SERVER_ERR));
      const { now } = this.#world;
      const answer = this.#world.happen(() => (this.#guests ? this.#guests.ration(id, now, grant) : grant()));
      if (answer instanceof Mishap) return { code: answer.code };
      return { code: Code.SUCCESS, desc: typeof answer === 'object' ? JSON.stringify(answer) : (answer ?? '') };
    } catch (cause) {
      if (cause instanceof Refusal) return { code: cause.code };
      console.error(`${requests[id]} failed and changed nothing.`, cause);
      return { code: Code.SERVER_ERR };
    }
  }

  #grant(id: RequestId, request: object): Answer {
    const open = this.#open[id];
    if (open) return open(request as never);
    const player = this.#player;
    if (!player || !this.#world.isOnline(player, this.#wire)) return refuse(Code.INVALID_LOGIN_TOKEN);
    const rule = answers[id];
    if (rule) return rule(player, request);
    console.error(`No feature in world/features.ts answers ${requests[id]}`);
    return refuse(Code.SERVER_ERR);
  }

  /** The requests that are answered even before the login. */
  readonly #open: { readonly [Id in RequestId]?: (request: Request<Id>) => Answer } = {
    0: () => {
      this.#wire.send(this.#world.frame(Response.HELLO, {}));
      // Clients say hello when their count-downs may be wrong, because the device has slept or its clock was set.
      this.#world.remindOfTime(this.#player!.id);
    },
    [Action.GET_RAND_USER_NAME]: ({ count, serverID }) => {
      this.#server = serverID;
      const wanted = Math.min(count ?? 50, 100);
      // Makes twice as many names as are wanted, because some are taken.
      const names = (sex: Sex) =>
        Array.from({ length: 2 * wanted }, () => fullName(sex, Math.random))
          .filter((name) => !isTaken(this.#world, name))
          .slice(0, wanted);
      this.#wire.send(
        this.#world.frame(Response.RAND_USER_NAMES, { maleNames: names(Sex.MALE), femaleNames: names(Sex.FEMALE) }),
      );
    },
    [Action.CREATE_ROLE]: (request) => createRole(this.#world, request),
    [Action.LOGIN]: ({ token }) => {
      const account = accountOf(this.#world, token ?? '') ?? refuse(Code.INVALID_LOGIN_TOKEN);
      this.close();
      // An account can be logged in only once, even with players on different servers.
      for (const role of playersOf(this.#world, account)) this.#world.sendAway(role);
      const player = playerOf(this.#world, account, this.#server);
      if (!player) return new Mishap(Code.ROLE_NOT_CREATED);
      user(player).seen = player.now;
      this.#world.enter(player, this.#wire);
      this.#player = player;
    },
  };
}
