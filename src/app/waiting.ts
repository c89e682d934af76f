import { type Box, Dialog, doubleTapMs, pause } from '../kit/index.ts';
import { listen, type Notice, sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { SceneCommand } from './SceneCommand.ts';

/** What ends a wait: the notice of an answer, or a movement that has played out. */
type End = { readonly name: string } | Promise<unknown>;

/** Waits that go on, each by what ends it, with the node that is locked meanwhile. */
const waits = new Map<() => void, Box | undefined>();
/** Those that belong to a request and not to a page: nothing but its answer, or its loss, ends them. */
const requests = new Set<() => void>();
/** How often each page was opened. */
const openings = new WeakMap<Box, number>();

/** Longer than the probe itself waits for its answer. */
const probeMs = 6000;

/** Those that wait for the server. */
const awaiting = new Set<() => void>();
let probing: ReturnType<typeof setInterval> | undefined;

/**
 * A line may die without a word. The probe finds that out, and the login that follows ends every wait. All share one: each probe
 * takes the place of the last, so that several in turn would never come to their end.
 */
function watchLine(): void {
  if (!awaiting.size) {
    clearInterval(probing);
    probing = undefined;
  } else probing ??= setInterval(() => sendNotification(GameCommand.REQ_HELLO), probeMs);
}

/** `losses` end it as well: after them no answer comes any more. */
function wait(ends: readonly End[], losses: readonly End[], letGo: () => void, node?: Box): () => void {
  const stops: (() => void)[] = [];
  const end = (): void => {
    if (!waits.delete(end)) return;
    awaiting.delete(end);
    requests.delete(end);
    watchLine();
    for (const stop of stops) stop();
    letGo();
  };
  waits.set(end, node);
  if (ends.some((each) => !(each instanceof Promise))) awaiting.add(end);
  watchLine();
  for (const each of [...losses, ...ends]) {
    if (each instanceof Promise) void each.then(end, end);
    else stops.push(listen(each as Notice, end));
  }
  return end;
}

/** Takes the lock off again, unless the node waits for something else. */
const unlock = (node: Box) => (): void => {
  // A dialog that is on its way out stays deaf.
  if (![...waits.values()].includes(node)) node.locked = node instanceof Dialog && !node.isPopup;
};

/**
 * Locks a node while a request is under way: `lockUntil(this.btn, MainTaskCommand.GET_REWARDS_STATUS)`. An answer that got lost
 * with the connection locks nothing for ever: the next login's record ends every wait, and so does a new opening of the page.
 */
export function lockUntil(node: Box, ...ends: readonly End[]): void {
  node.locked = true;
  wait(ends, [GameCommand.RECEIVE_GAME, SceneCommand.CLEAR_ALL_PAGE], unlock(node), node);
}

/** Locks a node until its request is settled, whatever becomes of its page meanwhile. */
export function lockForRequest(node: Box, settled: Promise<unknown>): void {
  node.locked = true;
  const end = wait([settled], [SceneCommand.CLEAR_ALL_PAGE], unlock(node), node);
  requests.add(end);
  awaiting.add(end);
  watchLine();
}

/** For what comes up under the finger, a result or a list's next row: it mustn't get the second of two quick taps. */
export const outlastDoubleTap = (node: Box): void => lockUntil(node, pause(node, doubleTapMs));

/** Covers everything with the busy overlay while the player can do nothing but wait for an answer. */
export function busyUntil(...answers: readonly End[]): void {
  sendNotification(SceneCommand.SHOW_LOADING_PRO);
  // Whatever tells the player that the connection or the login is lost must not open under the overlay.
  const { LOGIN_GAME_STATUS, NET_ERROR, NET_CLOSE } = GameCommand;
  const lost = [LOGIN_GAME_STATUS, NET_ERROR, NET_CLOSE, SceneCommand.CLEAR_ALL_PAGE];
  wait(answers, lost, () => sendNotification(SceneCommand.CLOSE_LOADING_PRO));
}

/** The page opens anew: what moved in it has ended. Its requests are still under way. */
export function openAnew(page: Box): void {
  openings.set(page, (openings.get(page) ?? 0) + 1);
  for (const [end, node] of waits) if (!requests.has(end) && page.contains(node)) end();
}

/** Tells later on whether the player is still where he is now: the page of `node` shows, and wasn't closed meanwhile. */
export function stayingAt(node: Box): () => boolean {
  let page: Box = node;
  while (page.parent && !openings.has(page)) page = page.parent;
  if (!openings.has(page)) page = node;
  const opening = openings.get(page);
  return () => page.isShown && openings.get(page) === opening && !(page instanceof Dialog && !page.isPopup);
}
