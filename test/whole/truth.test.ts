import { expect, onTestFinished, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { readFrame } from '../../content/proto/frame.ts';
import { Action, Channel, Propose, ProposePresent, Union } from '../../content/proto/messages.ts';
import { type RequestId, requests } from '../../content/proto/numbers.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { type PageEntry, type PageKey, pages } from '../../src/app/pages.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import {
  type Box,
  Button,
  CheckBox,
  HSlider,
  isTweened,
  List,
  Panel,
  type Point,
  RadioGroup,
  stage,
  Tab,
  TextInput,
} from '../../src/kit/index.ts';
import { listen, type Notice, sendNotification } from '../../src/mvc/index.ts';
import { NetCommand } from '../../src/net/NetCommand.ts';
import { request } from '../../src/net/requests.ts';
import { allianceOf } from '../../world/features/alliance/alliances.ts';
import { send } from '../../world/features/home/mail.ts';
import { seat } from '../alliance/fellows.ts';
import { Line } from '../net/Line.ts';
import { type Played, played } from '../played.ts';
import { later, view } from '../screen.ts';
import { itemIDs } from '../wild.ts';
import { type Newcomer, newcomer } from '../world/newcomer.ts';
import { nameOf, spots } from './finger.ts';
import { enrich, leadAlliance } from './grandee.ts';
import { open, openable } from './pages.ts';

/** `SEED=x TAPS=2000 npx vitest run test/whole/truth` taps so often, on a slow line, while other players act and days go by. */
const { SEED = 'truth', TAPS = '60' } = process.env;
const chance = new Chance(SEED);

/** The mansion and the map are one page. */
const keys = (Object.keys(pages) as PageKey[]).filter((key) => key !== 'MAP');
const notices = SceneCommand as unknown as Readonly<Record<string, Notice<unknown>>>;
const viewOf = (key: PageKey) => view(AppContainer).view(pages[key] as PageEntry);

function topmost(): PageKey {
  const { mBottom, mTop } = view(AppContainer);
  const layers = [...mBottom.children, ...mTop.children];
  const height = (key: PageKey): number => layers.indexOf(viewOf(key)!);
  return keys.reduce((top, key) => (height(key) > height(top) ? key : top));
}

// What the player sees

/** Whether a node counts. Nodes that are moving don't, nor do toasts, which come and go. */
const shows = (node: Box): boolean =>
  node.visible && !!node.alpha && !isTweened(node) && !node.el.matches('.rising, [role=status]');
const within = (node: Box): readonly Box[] => (shows(node) ? [node, ...node.children.flatMap(within)] : []);

/** Texts that change with the time. One is a boss's health, because simulated players strike him. */
const clocks = /\d+:\d\d(:\d\d)?|\.+$|(?<=血量值: )[\d.]+/g;

/** Texts and pictures of the hero who was chosen to fight. He stays chosen, though a newly opened page might choose a stronger one. */
const chosen = /gd_full_|战斗力/;

/** Whether a row counts. Empty cells of a grid don't, nor do used up items, which keep their places until the page is opened anew. */
const isThere = (row: unknown): boolean => !!row && (row as { readonly count?: unknown }).count !== 0;

/**
 * The texts and pictures within a node. Of a list that has to be scrolled only the length counts, because its rows keep their order until
 * the page is opened anew, so that other ones may be visible.
 */
function seenIn(node: Box): readonly string[] {
  if (!shows(node)) return [];
  if (node instanceof List && node.cells.length < node.array.length) return [`${node.array.filter(isThere).length} rows`];
  const text = node.children.length ? '' : node.el.textContent.replace(clocks, 'clock');
  const look = `${text} ${node.skin}${node.disabled ? ' (grey)' : ''}`.trim();
  return [...(look && !chosen.test(look) ? [look] : []), ...node.children.flatMap(seenIn)];
}

/**
 * Whether a list still shows a row that is gone from the record, or a chosen item that is used up. Both stay until the page opens anew.
 */
const hasDeadRows = (page: Box): boolean =>
  within(page).some(
    (node) =>
      node instanceof List && (node.cells.some(({ disabled }) => disabled) || !isThere(node.array[node.selectedIndex] ?? node)),
  );

/** The indices of the chosen rows. If they differ after a new opening, the pages can't be compared: some choices can't be made again. */
const chosenRows = (page: Box): string =>
  within(page)
    .filter((node) => node instanceof List)
    .map(({ cells }) => cells.findIndex((cell) => within(cell).some((node) => node instanceof Button && node.selected)))
    .join();

/** All texts and pictures of a page, sorted, because their order doesn't count. */
function read(key: PageKey): readonly string[] {
  stage.update();
  const page = viewOf(key);
  return page ? seenIn(page).toSorted() : [];
}

/** The texts that are more often in `those` than in `from`. */
function missing(from: readonly string[], those: readonly string[]): string[] {
  const left = [...from];
  return those.filter((one) => !left.includes(one) || !left.splice(left.indexOf(one), 1));
}
const differences = (old: readonly string[], fresh: readonly string[]): string[] => [
  ...missing(fresh, old).map((one) => `no longer ${one}`),
  ...missing(old, fresh).map((one) => `not yet ${one}`),
];

/**
 * Waits until the page asks for nothing and doesn't change any more. Returns its content, or `undefined` if the page isn't on top then.
 */
async function atRest(key: PageKey): Promise<readonly string[] | undefined> {
  // The page must stay the same so many times in a row, because while a blow is played nothing else changes for some seconds.
  const calm = 3;
  for (let tries = 0, quiet = 0, before = read(key); tries < 15 && topmost() === key; tries++) {
    const asked = Line.opened.at(-1)!.sent.length;
    await later(1500);
    const now = read(key);
    quiet = asked === Line.opened.at(-1)!.sent.length && !differences(before, now).length ? quiet + 1 : 0;
    if (quiet === calm) return now;
    before = now;
  }
  return undefined;
}

// The same page, opened anew

type Turn = (page: Box) => void;
interface Way {
  /** Opens the page as it was opened the last time. */
  readonly open: () => void;
  /** The taps since then that have only changed the view, such as to the next hero or to another order. */
  turns: readonly Turn[];
  /** The player has searched on the page. It forgets the result when it closes, so it isn't compared. */
  hasSearched?: boolean;
}
const ways = new Map<PageKey, Way>();
for (const key of Object.keys(pages) as PageKey[]) {
  const show = notices[`SHOW_${key}`]!;
  listen(show, (body) => void ways.set(key === 'MAP' ? 'HOME' : key, { open: () => sendNotification(show, body), turns: [] }));
}

const all = (node: Box): readonly Box[] => (node.visible ? [node, ...node.children.flatMap(all)] : []);
const named = (page: Box, name: string): Box | undefined =>
  all(page).find((node) => nameOf(node) === name && node.el.matches('.taps'));

/** Finds nodes without a name again on a newly opened page: by their index in their parent, their parent's index, and so on. */
const visibleIn = (node: Box): readonly Box[] => node.children.filter(({ visible }) => visible);
const placesOf = (page: Box, node: Box): readonly number[] =>
  node === page ? [] : [...placesOf(page, node.parent!), visibleIn(node.parent!).indexOf(node)];
const nodeAt = (page: Box, places: readonly number[]): Box | undefined =>
  places.reduce<Box | undefined>((node, place) => node && visibleIn(node)[place], page);

function tap(node: Box | undefined, at?: Point): void {
  for (const kind of ['press', 'release', 'tap'] as const) node?.touch(kind, at);
}

const turn =
  (name: string): Turn =>
  (page) =>
    tap(named(page, name));
const [news, usher, gate] = [turn('更多'), turn('执事'), turn('出府')];
/**
 * Events in the world also change views: the dungeon's page goes back to its gate when a hunt ends, the usher calls to a boss by himself,
 * and a player who has left the mansion for a task comes back to the map. So the page may also look as it does after these taps.
 */
const otherTurns = ({ turns }: Way): readonly (readonly Turn[])[] => [
  [],
  turns.slice(-1),
  turns.slice(-2),
  [news],
  [usher],
  [usher, news],
  [gate],
];

/** The player's choices, which an open page keeps on purpose. They are made again on the newly opened page. */
const kept = [
  [Tab, 'selectedIndex'],
  [RadioGroup, 'selectedIndex'],
  [List, 'selectedIndex'],
  [CheckBox, 'selected'],
  [HSlider, 'value'],
  [TextInput, 'text'],
  [Panel, 'scroll'],
] as const;
const choices = (page: Box) => kept.map(([type]) => within(page).filter((node) => node instanceof type));

/** Returns a function that opens the page anew and repeats the player's choices and taps, or other taps. It returns what shows then. */
function reopener(key: PageKey, way: Way): (turns?: readonly Turn[]) => Promise<readonly string[] | undefined> {
  const choice = choices(viewOf(key)!).map((nodes, kind) => nodes.map((node) => Reflect.get(node, kept[kind]![1]) as unknown));
  const choose = (page: Box): void => {
    // One kind after another, because another tab has other lists.
    for (const [kind, [, name]] of kept.entries())
      for (const [i, node] of choices(page)[kind]!.entries()) {
        const value = choice[kind]![i];
        if (value === undefined || Reflect.get(node, name) === value) continue;
        Reflect.set(node, name, value);
        if (node instanceof TextInput) node.onInput?.();
        if (node instanceof CheckBox) node.onChange?.(node.selected);
      }
  };
  return async (turns = way.turns) => {
    sendNotification(notices[`CLOSE_${key}`]!, undefined);
    await later(400);
    view(AppContainer).discard(pages[key] as PageEntry);
    way.open();
    ways.set(key, { ...way, turns });
    await later(1500);
    for (const turnIt of turns) {
      // This time the tap has opened another page.
      if (topmost() !== key) return undefined;
      turnIt(viewOf(key)!);
      await later(400);
    }
    const page = viewOf(key);
    if (page) choose(page);
    return atRest(key);
  };
}

// The players

const isQuestion = (id: number): boolean =>
  id <= Action.LOGIN ||
  /^(Get|Search)(?!.*(Reward|Gift|Attach|StoreItem|Lottery|Result))|\.Get(Rank|Info|Data)/.test(requests[id as RequestId]);
/** The ids of all requests that the client wanted to send; `asked` holds the frames that were really sent. */
const wanted: number[] = [];
listen(NetCommand.SOCKET_REQUEST, ({ id }) => void wanted.push(id));
const asked: Uint8Array[] = [];
/** Returns a function that tells whether the player has done anything since. Silencing somebody counts, which only the device stores. */
function watchDeeds(): () => boolean {
  const [before, onDevice] = [wanted.length, JSON.stringify(localStorage)];
  return () => !wanted.slice(before).every(isQuestion) || JSON.stringify(localStorage) !== onDevice;
}
const worn = new Map<string, number>();
const trail: string[] = [];
const typed = '清风';

/** Opens a random page. The dialogs of the alliance are opened over its page, because they close without it. */
async function openSome(): Promise<void> {
  const key = chance.pick(openable);
  const isOfAlliance = key.startsWith('ALLIANCE_');
  if (isOfAlliance) await open('ALLIANCE');
  if (!isOfAlliance || topmost() === 'ALLIANCE') await open(key);
}

/** Taps a random button, most likely one that was tapped least so far. Sometimes the player leaves the page. */
async function tapSomething(): Promise<void> {
  const page = topmost();
  // An account switch would end the play.
  const free = spots().filter(({ node }) => !/切换/.test(nameOf(node)));
  const name = (node: Box): string => `${page} ${nameOf(node).replace(/\d+/g, '').slice(0, 8) || node.constructor.name}`;
  const wear = free.map(({ node }) => (1 + (worn.get(name(node)) ?? 0)) * (0.2 + chance.next()));
  const out = chance.next() < 0.2 && free.findLast(({ node }) => /^(跳过|取消|否|关闭|退出|返回|回府|出府)$/.test(nameOf(node)));
  const spot = out || free[wear.indexOf(Math.min(...wear))];
  if (!spot) return;
  const { node, at } = spot;
  worn.set(name(node), (worn.get(name(node)) ?? 0) + 1);
  trail.push(name(node));
  const share = chance.next();
  const touch = (target: Box): void => {
    if (target instanceof HSlider) target.value = target.min + share * (target.max - target.min);
    else if (target instanceof TextInput) {
      target.text = typed;
      target.onInput?.();
    } else tap(target, target === node ? at : undefined);
  };
  const [label, shown] = [nameOf(node), viewOf(page)];
  const places = shown?.contains(node) ? placesOf(shown, node) : undefined;
  const [way, before, hasDone] = [ways.get(page), wanted.length, watchDeeds()];
  touch(node);
  // Read at once, because requests that follow later may come from other pages and not from this tap.
  const requested = wanted.slice(before);
  const isDeed = hasDone();
  await later(chance.pick([300, 600, 1000, 3000]));
  if (!way) return;
  way.hasSearched ||= requested.some((id) => requests[id as RequestId].startsWith('Search'));
  if (way !== ways.get(page) || !places || isDeed || topmost() !== page) return;
  const turnAgain = (anew: Box): void => {
    const target = (label && named(anew, label)) || nodeAt(anew, places);
    if (target) touch(target);
  };
  way.turns = [...way.turns, turnAgain];
}

/** Lets another player do something that concerns the player, such as a proposal or a message. */
function act(other: Newcomer, { player, world }: Played): void {
  const one = Math.ceil(chance.next() * 4);
  const unionID = world.happen(() => allianceOf(player)?.id);
  const imitate = (): void => {
    if (asked.length) other.session.receive(chance.pick(asked.slice(-15)));
  };
  const deeds = [
    imitate,
    imitate,
    imitate,
    () => other.ask(Action.SEND_SENTENCE, { channelId: chance.pick([Channel.ID.LOCAL, Channel.ID.UNION]), text: '各位早' }),
    () => unionID && other.ask(Action.APPLY_FOR_UNION, { unionID }),
    () => other.ask(Action.CONSTRUCT_UNION, { id: chance.pick([1, 2, 3]) }),
    () =>
      other.ask(Action.PROPOSE, {
        type: Propose.Type.USER,
        userNum: player.num,
        childID: one,
        present: ProposePresent.Type.GOLD,
      }),
    () => other.ask(Action.HOST_BANQUET, { type: chance.pick([1, 2]), public: true }),
    () => other.ask(Action.CREATE_ACADEMY_GROUP, {}),
    () => other.ask(Action.OPEN_UNION_DUNGEON, { dungeonID: one, type: 1 }),
    () => other.ask(Action.FIGHT_UNION_DUNGEON, { dungeonID: one, heroID: 1001 + one }),
  ];
  chance.pick(deeds)();
}

/** Lets something happen without the player's doing. */
function goOn(game: Played, others: readonly Newcomer[]): void {
  act(chance.pick(others), game);
  const luck = chance.next();
  if (luck < 0.06) game.give(chance.pick(itemIDs), Math.ceil(chance.next() * 20));
  else if (luck < 0.12) game.happen((player) => send(player, { title: '家书', text: '一切安好' }));
  else if (luck < 0.14) game.wait(Math.round(chance.next() * 7200));
  else if (luck < 0.16) game.wait(86_400);
  else if (luck < 0.18) game.world.cut(game.player);
}

test('what a player sees at rest is what he would see on a page that opens now', { timeout: 3_600_000 }, async () => {
  const game = await played(enrich);
  game.happen(leadAlliance);
  game.wait(chance.pick([2, 4, 7, 8]) * 86_400);
  const others = ['甲', '乙'].map((name) => newcomer(name, game.world));
  for (const { player } of others) game.world.happen(() => enrich(player));
  game.world.happen(() => seat(others[0]!.player, allianceOf(game.player)!, Union.Job.JOB_MEMBER));
  game.way.delay = () => chance.between(60, 400);
  // The world stands still while two openings of a page are compared.
  let isComparing = false;
  const ticking = setInterval(() => isComparing || game.world.tick(), 1000);
  onTestFinished(() => clearInterval(ticking));
  const { send: goOut } = Line.prototype;
  vi.spyOn(Line.prototype, 'send').mockImplementation(function (this: Line, bytes) {
    if (readFrame(bytes).id > Action.LOGIN) asked.push(bytes.slice());
    goOut.call(this, bytes);
  });

  const lies: string[] = [];
  for (let taps = 0; taps < Number(TAPS); taps++) {
    if (topmost() === 'HOME' && chance.next() < 0.7) await openSome();
    await tapSomething();
    goOn(game, others);
    if (chance.next() < 0.6) continue;
    // Other players act while the player waits for an answer.
    request({ id: Action.GET_RAND_USER_NAME, count: 1 });
    for (let deeds = 0; deeds < 4; deeds++) goOn(game, others);
    const key = topmost();
    const way = ways.get(key);
    // Overlays tell of something that has happened. They don't follow the record.
    if (!(await atRest(key)) || pages[key].kind === 'overlay' || !way || way.hasSearched) continue;
    if (hasDeadRows(viewOf(key)!)) continue;
    isComparing = true;
    // The client sends some requests by itself: a share counts after five seconds.
    const [before, hasDone] = [asked.length, watchDeeds()];
    // The world's last pushes are still on their way.
    await later(500);
    const [seen, chosenRow] = [read(key), chosenRows(viewOf(key)!)];
    const reopen = reopener(key, way);
    const anew = await reopen();
    isComparing = false;
    // A repeated tap may have done something now that the player couldn't pay for before.
    if (hasDone()) continue;
    const ids = asked.slice(before).map((bytes) => readFrame(bytes).id);
    // The server doesn't push rankings, other players' cards, proposals to all, or what silenced players have said. An open page shows
    // them as they were when it has asked last.
    const isAsked = ids.some((id) => /Rank|UserInfo|GlobalProposals|ChannelHistory/.test(requests[id as RequestId]));
    // These pages are skipped for the same reason. They don't ask themselves, but show an answer that the page below them has asked for.
    if (isAsked || /RANK_DIALOG$|SUPPRESS_PAGE$|^RANK_ACTIVITY$/.test(key)) continue;
    // If the new page has much less or much more on it, it lacks an answer that another page has asked for.
    if (!anew || Math.min(anew.length, seen.length) < Math.max(anew.length, seen.length) / 2) continue;
    let lie = differences(seen, anew);
    if (lie.length && chosenRows(viewOf(key)!) !== chosenRow) continue;
    isComparing = true;
    for (const turns of otherTurns(way)) {
      const turned = lie.length && (await reopen(turns));
      if (turned && !differences(seen, turned).length) lie = [];
    }
    // A name that was typed in another dialog shows on this page until it is saved. A newly opened page doesn't have it.
    if (lie.includes(`no longer ${typed}`)) lie = [];
    for (let tries = 0; lie.length && tries < 3; tries++) {
      const again = await reopen();
      if (!again) continue;
      // If two new openings differ as much from each other, the difference is due to chance.
      const isChance = lie.length <= differences(anew, again).length;
      lie = isChance ? [] : lie.filter((one) => differences(seen, again).includes(one));
    }
    isComparing = false;
    if (lie.length && !hasDone()) lies.push(`${key} after ${trail.slice(-5).join(', ')}: ${lie.slice(0, 8).join(' | ')}`);
  }
  expect(lies.join('\n')).toBe('');
});
