import { appendFileSync } from 'node:fs';
import { inject, onTestFinished, vi } from 'vitest';
import { Guide } from '../content/proto/messages.ts';
import { AppContainer } from '../src/app/AppContainer.ts';
import { type PageEntry, pages } from '../src/app/pages.ts';
import { getRes, initResources, loadGroup } from '../src/app/resources.ts';
import { SceneCommand } from '../src/app/SceneCommand.ts';
import { Platform } from '../src/app/settings.ts';
import { installTexts } from '../src/app/text.ts';
import { installViews } from '../src/app/views.ts';
import { firstViews } from '../src/firstViews.ts';
import { stage } from '../src/kit/index.ts';
import { sendNotification } from '../src/mvc/index.ts';
import { GameCommand } from '../src/net/GameCommand.ts';
import { ServerCommand } from '../src/net/ServerCommand.ts';
import { guide } from '../world/features/home/guide.ts';
import { receive } from '../world/features/items/purse.ts';
import type { Player } from '../world/Player.ts';
import { answers, open, openIn, server, settle } from './net/court.ts';
import { line } from './net/Line.ts';
import { Way } from './net/Way.ts';
import { later } from './screen.ts';
import { newAccount, newcomer } from './world/newcomer.ts';

await import('../src/gameViews.ts');
installViews(firstViews);

type Preparation = (player: Player) => unknown;
export type Played = Awaited<ReturnType<typeof played>>;

/** Log lines about faults that the game survives. They fail a test. */
const faultLine = /^(No picture|No feature|The nine-grid|Page \w+ stays closed|(Request \d+|The part \w+ of .*) failed)/;

/** Loads the game's own texts, tables and pictures, as the client does before the account login. */
export async function start(): Promise<void> {
  for (const level of ['warn', 'error'] as const) {
    vi.spyOn(console, level).mockImplementation((text: unknown, cause: unknown) => {
      if (faultLine.test(String(text))) reportError(new Error(String(text), { cause }));
    });
  }
  const [served, service] = [inject('served'), fetch];
  vi.stubGlobal('fetch', (url: string, init?: RequestInit) => {
    const text = served[url.split('/content/')[1] ?? ''];
    // This isn't a real `Response`, because reading one takes real time, and a test with a fake clock doesn't wait for that.
    const pieces = [new TextEncoder().encode(text)];
    const read = async () => ({ value: pieces[0], done: !pieces.pop() });
    return text
      ? Promise.resolve({ ok: true, headers: new Headers(), body: { getReader: () => ({ read }) } })
      : service(url, init);
  });
  await initResources('');
  await Promise.all([loadGroup('preload'), loadGroup('basic'), loadGroup('home')]);
  installTexts(getRes('text_config_json') as Parameters<typeof installTexts>[0]);
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
}

/**
 * Starts the whole client, with its screens, and a world in the same process. A new official is at home, and the tutorial is
 * over. `prepare` changes the world before he logs in.
 */
export function played(prepare?: Preparation) {
  const container = stage.add(AppContainer);
  onTestFinished(({ task }) => {
    const opened = Object.values(pages).filter((entry) => container.view(entry as PageEntry));
    // Notes the pages that tests open. Those of the wild tests depend on chance, so they don't count.
    if (!task.file.name.includes('wild')) appendFileSync(inject('opened'), opened.map(({ view }) => `${view}\n`).join(''));
    // Closed pages would stay in memory with all that they hold.
    container.clearAllPage();
  });
  return logIn(() => openIn(container), prepare);
}

/** Like `played`, but without screens: `pages` and `bodies` note what would open. */
export const unseen = (prepare?: Preparation) => logIn(open, prepare);

async function logIn(openClient: () => Promise<void>, prepare?: Preparation) {
  const { player, world } = newcomer();
  const { userID, token } = newAccount(world, '新来');
  world.happen(() => {
    guide(player).done = Object.values(Guide.Type);
    prepare?.(player);
  });

  const way = new Way();
  await openClient();
  await start();
  vi.stubGlobal('WebSocket', way.into(world));
  // The player's role is on this server.
  const server_lists = [{ id: 'court', servers: [server('court3')] }];
  Object.assign(answers['/v1/user']!, { token, id: userID, server_lists });
  Platform.current = window.qvPlatformID;
  sendNotification(ServerCommand.INIT_ZUZORI);
  sendNotification(ServerCommand.LOGIN_KORVEX);
  await settle();
  sendNotification(ServerCommand.ENTER_SERVER);
  await settle();
  line().happen('open');
  await later();
  sendNotification(SceneCommand.CLOSE_ZOZUZ_GIFT_DIALOG);
  await later();

  return {
    player,
    world,
    way,
    /** Changes the world, which pushes the changes to the client. */
    happen: <Result>(change: (player: Player) => Result): Result => world.happen(() => change(player)),
    give: (id: number, count = 1): void => void world.happen(() => receive(player, { id, count })),
    /** Moves only the world's clock, all at once. `later` moves the client's. */
    wait(seconds: number): void {
      world.moveClock(seconds);
      world.tick();
    },
    /** The connection breaks, so answers that are on their way get lost. Then a new one opens. */
    async lose(): Promise<void> {
      world.cut(player);
      way.arrive();
      way.isSlow = false;
      await later(1000);
      line().happen('open');
      await later(500);
    },
  };
}
