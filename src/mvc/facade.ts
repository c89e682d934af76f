import type { BodyArgs, Notice } from './notice.ts';
import type { Proxy } from './proxy.ts';

type Handler = (body: never) => void;
type ProxyClass<P extends Proxy> = abstract new (...args: never[]) => P;

const commands = new Map<unknown, Handler>();
const listeners = new Map<unknown, Set<Handler>>();
const proxies = new Map<unknown, Proxy>();

/**
 * Delivers at once: to the one command of the name, then to the listeners in the order they came. What a handler sends
 * itself is delivered whole before the sender goes on. A handler that throws is reported, and the others still hear.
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

/** A name has one command: binding it again replaces the earlier one. */
export function registerCommand<Body>(notice: Notice<Body>, command: (body: Body) => void): void {
  commands.set(notice, command);
}

export function removeCommand<Body>(notice: Notice<Body>): void {
  commands.delete(notice);
}

/** Whose methods run for a notice. */
const owners = new Map<unknown, ProxyClass<Proxy>>();

/**
 * Binds notices to the methods of a feature's proxy, which is looked up for each notification, since an account switch
 * replaces it: `on(PropCommand.PROP_USE_ITEM_REQ, (proxy, body) => proxy.useItem(body))`.
 */
export function routesTo<P extends Proxy>(type: ProxyClass<P>) {
  const bound = new Set<unknown>();
  return <Body>(notice: Notice<Body>, run: (proxy: P, body: Body) => void): void => {
    // The earlier command would hear nothing any more. Only a new start of the client binds everything anew.
    if (bound.has(notice) || (commands.has(notice) && owners.get(notice) !== type))
      throw new Error(`"${notice.name}" has a command already: ${type.name} can only hear it through listen`);
    bound.add(notice);
    owners.set(notice, type);
    registerCommand(notice, (body) => run(retrieveProxy(type), body));
  };
}

/** Listens outside of a mediator; returns the way to stop. */
export function listen<Body>(notice: Notice<Body>, handler: (body: Body) => void): () => void {
  let all = listeners.get(notice);
  if (!all) listeners.set(notice, (all = new Set()));
  // An own function for each call: the same handler may listen twice, and each stops for itself.
  const own: Handler = (body) => handler(body);
  all.add(own);
  return () => void all.delete(own);
}

/** A proxy of the same class is replaced. */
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
