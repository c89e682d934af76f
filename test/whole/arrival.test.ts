import { expect, test, vi } from 'vitest';
import { Chance } from '../../content/art/kit/chance.ts';
import { AppContainer } from '../../src/app/AppContainer.ts';
import { SceneCommand } from '../../src/app/SceneCommand.ts';
import { Platform } from '../../src/app/settings.ts';
import { stage } from '../../src/kit/index.ts';
import { sendNotification } from '../../src/mvc/index.ts';
import { GameCommand } from '../../src/net/GameCommand.ts';
import { ServerCommand } from '../../src/net/ServerCommand.ts';
import { playersOf } from '../../world/host/accounts.ts';
import { World } from '../../world/World.ts';
import { answers, openIn, server } from '../net/court.ts';
import { Line, line } from '../net/Line.ts';
import { Way } from '../net/Way.ts';
import { start } from '../played.ts';
import { later, texts } from '../screen.ts';
import { newAccount } from '../world/newcomer.ts';
import { nameOf, spots } from './finger.ts';

/** `NEWCOMERS=50 SEED=x` plays more and other newcomers. */
const { NEWCOMERS = '2', SEED = 'newcomer' } = process.env;
const seeds = Array.from({ length: Number(NEWCOMERS) }, (_, i) => `${SEED} ${i}`);

const waysOn = ['进入丹墀', '创建角色', '跳过', '确定', '重试', '取消', '否', '关闭', '退出', '回府'];

test.each(seeds)('%s comes home, whatever happens to his line and his account on the way', { timeout: 600_000 }, async (seed) => {
  const chance = new Chance(seed);
  const world = new World(undefined, () => {});
  const { userID, token } = newAccount(world, seed);
  const roles = () => playersOf(world, userID);

  const way = Object.assign(new Way(), { isClosed: false, isServiceDown: false });
  class Court extends way.into(world) {
    constructor(url: string) {
      super(url);
      setTimeout(() => this.readyState || this.happen(way.isClosed ? 'error' : 'open'), 50);
    }
  }

  await openIn(stage.add(AppContainer));
  await start();
  const service = fetch;
  vi.stubGlobal('fetch', (...call: Parameters<typeof fetch>) =>
    way.isServiceDown && String(call[0]).includes('/v1/') ? Promise.reject(new Error('Nobody is there')) : service(...call),
  );
  vi.stubGlobal('WebSocket', Court);
  const server_lists = [{ id: 'court', servers: [server('court3')] }];
  Object.assign(answers['/v1/user']!, { token, id: userID, server_lists });
  Platform.current = window.qvPlatformID;
  sendNotification(ServerCommand.INIT_ZUZORI);
  sendNotification(ServerCommand.RESOURCE_LOAD_COMPLETE);
  sendNotification(ServerCommand.LOGIN_KORVEX);

  const trail: string[] = [];
  function tapSomething(): void {
    const free = spots().filter(({ node }) => !nameOf(node).includes('切换'));
    const on = free.findLast(({ node }) => waysOn.includes(nameOf(node)));
    const spot = (chance.next() < 0.65 && on) || free.at(Math.floor(chance.next() * free.length));
    if (!spot) return;
    trail.push(nameOf(spot.node).slice(0, 8));
    for (const kind of ['press', 'release', 'tap'] as const) spot.node.touch(kind, spot.at);
  }

  const mishaps: Readonly<Record<string, () => void>> = {
    'the line breaks': () => line().close(),
    'the server hears nothing, or again': () => (way.isDeaf = !way.isDeaf),
    'the port closes, or opens': () => (way.isClosed = !way.isClosed),
    'the account service goes, or comes back': () => (way.isServiceDown = !way.isServiceDown),
    'answers take their time': () => (way.isSlow = true),
    'the page comes back into view': () => sendNotification(GameCommand.REQ_HELLO),
    'the account logs in elsewhere': () => world.happen(() => roles().forEach((role) => world.sendAway(role))),
    'the player switches accounts': () => {
      sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
      sendNotification(SceneCommand.SHOW_SERVER);
      sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
    },
  };
  for (let taps = 0; taps < 120; taps++) {
    tapSomething();
    const mishap = chance.pick(Object.keys(mishaps));
    if (chance.next() < 0.2) {
      trail.push(mishap);
      if (Line.opened.length) mishaps[mishap]!();
    } else if (chance.next() < 0.3) {
      way.isSlow = false;
      way.arrive();
    }
    await later(chance.pick([20, 250, 600, 1500, 4000]));
  }

  Object.assign(way, { isSlow: false, isDeaf: false, isClosed: false, isServiceDown: false });
  way.arrive();
  const isHome = (): boolean =>
    line().readyState === 1 && roles().length === 1 && spots().some(({ node }) => nameOf(node) === '出府');
  for (let taps = 0; taps < 250 && !isHome(); taps++) {
    tapSomething();
    await later(1000);
  }
  expect(isHome(), `${trail.slice(-150).join(', ')}. The screen reads: ${texts().join(' | ')}`).toBe(true);
});
