import { Session } from '../../world/host/Session.ts';
import type { World } from '../../world/World.ts';
import { Line } from './Line.ts';
import { StrangeSession } from './strange.ts';

/** The network between the client and a world in the same process. Answers come at once, unless a test slows it down. */
export class Way {
  isSlow = false;
  /** Whether everything that the client sends gets lost. */
  isDeaf = false;
  /**
   * How many milliseconds a frame takes, and a connection to open. If it isn't set, frames take no time, and the test itself
   * opens each connection.
   */
  delay: (() => number) | undefined;
  readonly #coming: (() => void)[] = [];

  /** One direction of a connection. No frame overtakes another in it. */
  #road(): (arrive: () => void) => void {
    let last = 0;
    return (arrive) => {
      if (!this.delay) return arrive();
      last = Math.max(last, Date.now() + this.delay());
      setTimeout(arrive, last - Date.now());
    };
  }

  /** Delivers all answers that are on their way. */
  readonly arrive = (): void => this.#coming.splice(0).forEach((come) => come());

  /** Returns a class to use as `WebSocket`, whose connections lead into a world. */
  into(world: World): typeof Line {
    const [way, coming, road] = [this, this.#coming, () => this.#road()];
    const Server = process.env['SERVER'] === 'strange' ? StrangeSession : Session;
    return class extends Line {
      readonly #up = road();
      readonly #down = road();
      readonly #session = new Server(world, {
        send: ({ buffer }) => {
          coming.push(() =>
            this.#down(() => this.readyState === 1 && this.dispatchEvent(new MessageEvent('message', { data: buffer }))),
          );
          if (!way.isSlow) way.arrive();
        },
        cut: () => this.close(),
      });
      constructor(url: string) {
        super(url);
        if (way.delay) setTimeout(() => this.readyState || this.happen('open'), way.delay());
      }
      override send(bytes: Uint8Array): void {
        super.send(bytes);
        if (!way.isDeaf) this.#up(() => this.#session.receive(bytes));
      }
    };
  }
}
