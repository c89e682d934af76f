import { type Proxy, registerProxy, removeProxy } from '../mvc/index.ts';
import type { AppContainer } from './AppContainer.ts';
import { registerSceneCommand } from './SceneCommand.ts';

/** A feature as the start needs it: the function that binds its notices, and its proxy. */
export interface Feature {
  readonly register: () => void;
  readonly proxy?: new () => Proxy;
  /** The proxy outlives an account switch. */
  readonly stays?: true;
}

let features: readonly Feature[] = [];

/** Binds every notice, makes every proxy, and hands the pages to the container. */
export function startUp(container: AppContainer, all: readonly Feature[]): void {
  features = all;
  registerSceneCommand(container);
  for (const { register } of features) register();
  for (const { proxy } of features) if (proxy) registerProxy(new proxy());
}

/** Removes all proxies with their records and timers, because the account changes. */
export function clearProxys(): void {
  for (const { proxy, stays } of features) if (proxy && !stays) removeProxy(proxy);
}

/** After `clearProxys`: every record starts empty. */
export function registerProxys(): void {
  for (const { proxy, stays } of features) if (proxy && !stays) registerProxy(new proxy());
}
