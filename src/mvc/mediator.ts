import { listen } from './facade.ts';
import type { Notice } from './notice.ts';

/** All that a mediator needs of its view: to be told when the view is disposed of. */
interface Disposable {
  onDispose(handler: () => void): void;
}

/** The mediators of all views that exist, by class and key. */
const mediators = new Map<unknown, Map<string, { remove(): void }>>();

/**
 * Listens to notices for a view. The view creates its mediator in its constructor, and the mediator ends with the view. If
 * several views of a class exist at once, each needs a key of its own, because a new mediator replaces the one with the same key.
 */
export abstract class Mediator<View extends Disposable> {
  readonly view: View;
  readonly #stops: (() => void)[] = [];

  constructor(view: View, key = '') {
    this.view = view;
    const peers = mediators.get(this.constructor) ?? new Map<string, this>();
    peers.get(key)?.remove();
    mediators.set(this.constructor, peers.set(key, this));
    // The map mustn't keep a disposed view in memory.
    this.#stops.push(() => peers.delete(key));
    this.listen();
    view.onDispose(() => this.remove());
  }

  /** Binds all notices that concern the view: `this.on(HomeCommand.UPDATE_USER_NAME, () => this.view.updateUserName())`. */
  protected abstract listen(): void;

  protected on<Body>(notice: Notice<Body>, handler: (body: Body) => void): void {
    this.#stops.push(listen(notice, handler));
  }

  remove(): void {
    for (const stop of this.#stops.splice(0)) stop();
  }
}
