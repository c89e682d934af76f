import { Session } from '../../world/host/Session.ts';
import type { World } from '../../world/World.ts';
import { Line } from './Line.ts';
import { StrangeSession } from './strange.ts';

/** The way between the client and a world that runs beside it. Answers come at once unless it is slow. */
export class Way {
  isSlow = false;
  /** What the client sends gets lost. */
  isDeaf = false;
  /** How many milliseconds a frame takes, and a new connection to open. Without it frames take none, and the test opens the line. */
  delay: (() => number) | undefined;
  readonly #coming: (() => void)[] = [];

  /** No frame overtakes another that goes the same way. */
  #road(): (arrive: () => void) => void {
    let last = 0;
    return (arrive) => {
      if (!this.delay) return arrive();
      last = Math.max(last, Date.now() + this.delay());
      setTimeout(arrive, last - Date.now());
    };
  }

  /** The answers that are on their way get there. */
  readonly arrive = (): void => this.#coming.splice(0).forEach((come) => come());

  /** The client's connections into a world. */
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
