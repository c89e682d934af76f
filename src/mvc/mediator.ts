import { listen } from './facade.ts';
import type { Notice } from './notice.ts';

/** What a mediator asks of its view: to tell when it is thrown away. */
interface Disposable {
  onDispose(handler: () => void): void;
}

/** Those of living views, by class and key. */
const mediators = new Map<unknown, Map<string, { remove(): void }>>();

/**
 * Hears notifications on behalf of a view. The view makes it in its constructor, and it goes with the view. Of a view
 * that exists several times at once each has a key of its own; otherwise a new one takes the place of the old.
 */
export abstract class Mediator<View extends Disposable> {
  readonly view: View;
  readonly #stops: (() => void)[] = [];

  constructor(view: View, key = '') {
    this.view = view;
    const peers = mediators.get(this.constructor) ?? new Map<string, this>();
    peers.get(key)?.remove();
    mediators.set(this.constructor, peers.set(key, this));
    // A view that is gone is held by nobody.
    this.#stops.push(() => peers.delete(key));
    this.listen();
    view.onDispose(() => this.remove());
  }

  /** Names everything the view cares about: `this.on(HomeCommand.UPDATE_USER_NAME, () => this.view.updateUserName())`. */
  protected abstract listen(): void;

  protected on<Body>(notice: Notice<Body>, handler: (body: Body) => void): void {
    this.#stops.push(listen(notice, handler));
  }

  remove(): void {
    for (const stop of this.#stops.splice(0)) stop();
  }
}
