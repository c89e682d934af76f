import { Session } from '../../world/Session.ts';
import type { World } from '../../world/World.ts';
import { Line } from './Line.ts';

/** The way between the client and a world that runs beside it. Answers come at once unless it is slow. */
export class Way {
  isSlow = false;
  /** What the client sends gets lost. */
  isDeaf = false;
  readonly #coming: (() => void)[] = [];

  /** The answers that are on their way get there. */
  readonly arrive = (): void => this.#coming.splice(0).forEach((come) => come());

  /** The client's connections into a world. */
  into(world: World): typeof Line {
    const [way, coming] = [this, this.#coming];
    return class extends Line {
      readonly #session = new Session(world, {
        send: ({ buffer }) => {
          coming.push(() => this.readyState === 1 && this.dispatchEvent(new MessageEvent('message', { data: buffer })));
          if (!way.isSlow) way.arrive();
        },
        cut: () => this.close(),
      });
      override send(bytes: Uint8Array): void {
        super.send(bytes);
        if (!way.isDeaf) this.#session.receive(bytes);
      }
    };
  }
}
