import type { BodyArgs, Notice } from './notice.ts';
import type { Proxy } from './proxy.ts';

type Handler = (body: never) => void;
type ProxyClass<P extends Proxy> = abstract new (...args: never[]) => P;

const commands = new Map<unknown, Handler>();
const listeners = new Map<unknown, Set<Handler>>();
const proxies = new Map<unknown, Proxy>();

/**
 * Calls all handlers of a notice at once: first its command, then its listeners in the order in which they were added. If a
 * handler sends a notice itself, all handlers of that one run before it goes on. If a handler throws, that is reported, and the
 * others still run.
 */
export function sendNotification<Body>(notice: Notice<Body>, ...[body]: BodyArgs<NoInfer<Body>>): void {
  const command = commands.get(notice);
  for (const handle of [...(command ? [command] : []), ...(listeners.get(notice) ?? [])]) {
    try {
      handle(body as never);
    } catch (cause) {
      reportError(new Error(`A handler of "${notice.name}" failed; the others go on. ${String(cause)}`, { cause }));
    }
  }
}

/** A notice has one command: registering another replaces the earlier one. */
export function registerCommand<Body>(notice: Notice<Body>, command: (body: Body) => void): void {
  commands.set(notice, command);
}

export function removeCommand<Body>(notice: Notice<Body>): void {
  commands.delete(notice);
}

/** The proxy class to whose methods `routesTo` has bound a notice. */
const owners = new Map<unknown, ProxyClass<Proxy>>();

/**
 * Binds notices to the methods of a feature's proxy, which is looked up for each notification, since an account switch
 * replaces it: `on(PropCommand.PROP_USE_ITEM_REQ, (proxy, body) => proxy.useItem(body))`.
 */
export function routesTo<P extends Proxy>(type: ProxyClass<P>) {
  const bound = new Set<unknown>();
  return <Body>(notice: Notice<Body>, run: (proxy: P, body: Body) => void): void => {
    // A second command would silently replace the first one. Only when the client starts anew may a feature bind its notices
    // again.
    if (bound.has(notice) || (commands.has(notice) && owners.get(notice) !== type))
      throw new Error(`"${notice.name}" has a command already: ${type.name} can only hear it through listen`);
    bound.add(notice);
    owners.set(notice, type);
    registerCommand(notice, (body) => run(retrieveProxy(type), body));
  };
}

/** Listens outside of a mediator. Returns a function that stops it. */
export function listen<Body>(notice: Notice<Body>, handler: (body: Body) => void): () => void {
  let all = listeners.get(notice);
  if (!all) listeners.set(notice, (all = new Set()));
  // Each call wraps the handler in a new function. So the same handler can listen twice, and each time is stopped by itself.
  const own: Handler = (body) => handler(body);
  all.add(own);
  return () => void all.delete(own);
}

/** Replaces a proxy of the same class. */
export function registerProxy(proxy: Proxy): void {
  removeProxy(proxy.constructor as ProxyClass<Proxy>);
  proxies.set(proxy.constructor, proxy);
}

export function retrieveProxy<P extends Proxy>(type: ProxyClass<P>): P {
  const proxy = proxies.get(type);
  if (!proxy) throw new Error(`${type.name} is not registered`);
  return proxy as P;
}

export function removeProxy(type: ProxyClass<Proxy>): void {
  const proxy = proxies.get(type);
  proxies.delete(type);
  proxy?.onRemove();
}
