import { type Box, comeUpAnew, Dialog, doubleTapMs, isAtHand, loadPictures, pause, picture } from '../kit/index.ts';
import { listen, type Notice, sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { SceneCommand } from './SceneCommand.ts';

/** What ends a wait: the notice of an answer, or a movement that has played out. */
type End = { readonly name: string } | Promise<unknown>;

interface Wait {
  /** The node that is locked meanwhile. */
  readonly node?: Box;
  /** Set for requests. They go on when the page is closed and opened again; all other waits end then. */
  readonly isRequest?: true;
}
/** All running waits, by the function that ends them. */
const waits = new Map<() => void, Wait>();
/** How often each page was opened. */
const openings = new WeakMap<Box, number>();

/** Whether no request and no movement of a page is under way. */
export const isAtRest = (page: Box): boolean => ![...waits.values()].some(({ node }) => node && page.contains(node));

let renewals = 0;
/** Whether a page is just being renewed. */
export const isRenewing = (): boolean => renewals > 0;
export function renewing(renew: () => void): void {
  renewals++;
  try {
    renew();
  } finally {
    renewals--;
  }
}

function wait(ends: readonly End[], letGo: () => void, about: Wait = {}): void {
  const stops: (() => void)[] = [];
  const end = (): void => {
    if (!waits.delete(end)) return;
    for (const stop of stops) stop();
    letGo();
    sendNotification(SceneCommand.FOLLOW_RECORD);
  };
  waits.set(end, about);
  for (const each of ends) {
    if (each instanceof Promise) void each.then(end, end);
    else stops.push(listen(each as Notice, end));
  }
}

function lock(node: Box, ends: readonly End[], about?: Wait): void {
  node.locked = true;
  const unlock = (): void => {
    if ([...waits.values()].some((other) => other.node === node)) return;
    // A dialog that is closing stays locked.
    node.locked = node instanceof Dialog && !node.isPopup;
  };
  wait(ends, unlock, { node, ...about });
}

/**
 * Locks a node while something moves: `lockUntil(this.btn, tween(this.card, { y: 0 }, 300))`. Whatever becomes of the movement, the
 * next login's record ends the wait, and so does a new opening of the page. For a request there is `ask`.
 */
export function lockUntil(node: Box, ...ends: readonly End[]): void {
  lock(node, [GameCommand.RECEIVE_GAME, SceneCommand.CLEAR_ALL_PAGE, ...ends]);
}

/** Locks a node until its request is settled, whatever becomes of its page meanwhile. */
export function lockForRequest(node: Box, settled: Promise<unknown>): void {
  lock(node, [SceneCommand.CLEAR_ALL_PAGE, settled], { isRequest: true });
}

/** How many answers a node waits for. */
export const requestsOf = (node: Box): number =>
  [...waits.values()].filter((wait) => wait.isRequest && wait.node === node).length;

/** A tap within this time after something has appeared was begun before the player could see it. */
export const unseenMs = 250;

/** Locks something that appears under the finger, such as a result, until the second tap of a double tap is over. */
export const outlastDoubleTap = (node: Box): void => lockUntil(node, pause(node, doubleTapMs));

function cover(...ends: readonly End[]): void {
  sendNotification(SceneCommand.SHOW_LOADING_PRO);
  wait([SceneCommand.CLEAR_ALL_PAGE, ...ends], () => sendNotification(SceneCommand.CLOSE_LOADING_PRO));
}

/** Covers everything with the busy overlay until an answer has come, or the connection is lost. */
export function busyUntilAnswered(answer: End): void {
  const { LOGIN_GAME_STATUS, NET_ERROR, NET_CLOSE } = GameCommand;
  cover(answer, LOGIN_GAME_STATUS, NET_ERROR, NET_CLOSE);
}

/**
 * The same for files. A lost connection to the game server doesn't matter here; it also ends when the player goes back to the servers.
 */
export const busyUntil = (loaded: Promise<unknown>): void => cover(loaded, SceneCommand.SHOW_SERVER);

/** After this time a scene begins without its missing pictures. */
const patienceMs = 8000;

/** Covers a scene with the busy overlay until these pictures have come, because it would look broken without them. */
export async function busyUntilSeen(...skins: readonly string[]): Promise<void> {
  if (skins.map(picture).every((each) => !each || isAtHand(each))) return;
  const seen = Promise.race([loadPictures(skins), new Promise((goOn) => setTimeout(goOn, patienceMs))]);
  busyUntil(seen);
  await seen;
}

/** Must be called when a page opens again. Waits for movements in it end; waits for requests go on. */
export function openAnew(page: Box): void {
  comeUpAnew(page);
  openings.set(page, (openings.get(page) ?? 0) + 1);
  for (const [end, { node, isRequest }] of waits) if (!isRequest && page.contains(node)) end();
}

/** The page or dialog that contains a node. */
export function pageOf(node: Box): Box {
  let page = node;
  while (page.parent && !openings.has(page)) page = page.parent;
  return openings.has(page) ? page : node;
}

/** Returns a function that tells later whether the player is still on the page of `node` and hasn't closed it meanwhile. */
export function stayingAt(node: Box): () => boolean {
  const page = pageOf(node);
  const opening = openings.get(page);
  return () => page.isShown && openings.get(page) === opening && !(page instanceof Dialog && !page.isPopup);
}
