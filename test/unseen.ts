import { vi } from 'vitest';
import { wives } from '../content/config/girl.ts';
import { heroes } from '../content/config/hero.ts';
import { itemConfig } from '../content/config/item.ts';
import { careerLevels } from '../content/config/level.ts';
import { miracles } from '../content/config/miracle.ts';
import { titles } from '../content/config/title.ts';
import { vipLevels } from '../content/config/vip.ts';
import { Platform } from '../src/app/settings.ts';
import { sendNotification } from '../src/mvc/index.ts';
import { ServerCommand } from '../src/net/ServerCommand.ts';
import { Session } from '../world/Session.ts';
import { answers, open, settle } from './net/court.ts';
import { Line, line } from './net/Line.ts';
import { serve } from './ui/serve.ts';
import { newAccount, newcomer } from './world/newcomer.ts';

/** The client at play in a world that runs beside it, with only the screens left out. */
export async function unseen() {
  const { player, world } = newcomer();
  const { userID, token } = newAccount(world, '新来');

  /** Answers that are on their way. They come at once unless the way is slow. */
  const coming: (() => void)[] = [];
  const way = { isSlow: false, arrive: () => coming.splice(0).forEach((come) => come()) };
  class Court extends Line {
    readonly #session = new Session(world, {
      send: ({ buffer }) => {
        coming.push(() => this.readyState === 1 && this.dispatchEvent(new MessageEvent('message', { data: buffer })));
        if (!way.isSlow) way.arrive();
      },
      cut: () => this.close(),
    });
    override send(bytes: Uint8Array): void {
      super.send(bytes);
      this.#session.receive(bytes);
    }
  }

  const tables = { item_json: itemConfig, hero_json: heroes, girl_json: wives, title_json: titles };
  const more = { level_json: careerLevels, miracle_json: miracles, vip_json: vipLevels };
  await serve({ ...tables, ...more }, {}, ['prop', 'store', 'recharge', 'rechargeRewards', 'welfare', 'wives', 'children']);
  await open();
  vi.stubGlobal('WebSocket', Court);
  Object.assign(answers['/v1/user']!, { token, id: userID });
  Platform.current = window.qvPlatformID;
  sendNotification(ServerCommand.INIT_ZUZORI);
  sendNotification(ServerCommand.LOGIN_KORVEX);
  await settle();
  sendNotification(ServerCommand.ENTER_SERVER);
  await settle();
  line().happen('open');

  /** The connection breaks while the answers are still on their way; a new one opens. */
  async function lose(): Promise<void> {
    world.cut(player);
    way.arrive();
    way.isSlow = false;
    await vi.advanceTimersByTimeAsync(1000);
    line().happen('open');
    await settle();
  }
  return { player, world, way, lose };
}
