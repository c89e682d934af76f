import { SceneCommand } from '../../app/SceneCommand.ts';
import { takesTrialLogins } from '../../app/settings.ts';
import { agreeOn, keep, readKept } from '../../app/storage.ts';
import { sendNotification } from '../../mvc/index.ts';
import type { Order, PayItem } from '../account/replies.ts';
import { Platform } from './Platform.ts';

interface Player {
  readonly token?: string;
}

interface Sdk {
  config(settings: object): void;
  checkLogin(answer: (player: Player) => void): void;
  login(answer: (player: Player) => void): void;
  pay(goods: object, onPaid: () => void, back: string): void;
}

declare global {
  const PellamSdk: Sdk;
}

const playerKey = 'localPlayer';
/** The token of this page's player. */
let player = '';

/** Stores the player's token again if he has deleted the site's data while playing. Else he couldn't return to his role. */
function keepPlayer(): void {
  if (player && !readKept(playerKey)) keep(playerKey, player);
}
const lastChances = ['storage', 'visibilitychange', 'pagehide'] as const;

/** Takes the place of the channel's SDK when the game runs on one's own machine: there each browser is one player. */
const standIn: Sdk = {
  config() {},
  checkLogin(answer) {
    keepPlayer();
    player = readKept(playerKey) ?? '';
    for (const chance of lastChances) addEventListener(chance, keepPlayer);
    answer({ token: player });
  },
  login(answer) {
    void agreeOn('players', crypto.getRandomValues(new Uint32Array(4)).join('')).then((token) => {
      player = token;
      if (!keep(playerKey, token))
        sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, {
          text: '此浏览器不能保存数据，网页关闭后将无法再回到本次的角色',
        });
      answer({ token });
    });
  },
  pay() {},
};
function sdk(): Sdk {
  if (typeof PellamSdk !== 'undefined') return PellamSdk;
  if (takesTrialLogins) return standIn;
  throw new ReferenceError(
    "Nobody can log in: the page around the game has to bring the channel's object PellamSdk, and has none.",
  );
}

/** The channel of the game's own page. */
export class PlatformPellam extends Platform {
  async login(): Promise<void> {
    sdk().config({ appid: this.account.platformParams?.['app_id'], PlayCallbackFun: () => {} });
    // After seven days without a visit Safari deletes what scripts have kept. The service has a cookie that stays.
    const { player_token: remembered } = this.account.platformParams ?? {};
    if (remembered && !readKept(playerKey)) keep(playerKey, String(remembered));
    const known = await new Promise<Player>((answer) => sdk().checkLogin(answer));
    const { token } = known.token ? known : await new Promise<Player>((answer) => sdk().login(answer));
    await this.performLogin({ token });
  }

  pay(_item: PayItem, { id, params }: Order): void {
    sdk().pay({ goodsId: params['platform_item_id'], goodsNum: 1, out_orderno: id }, () => {}, '返回游戏');
  }
}
