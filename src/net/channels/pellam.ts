import type { Order, PayItem } from '../account/replies.ts';
import { Platform } from './Platform.ts';

interface Player {
  readonly token?: string;
}

declare global {
  const PellamSdk: {
    config(settings: object): void;
    checkLogin(answer: (player: Player) => void): void;
    login(answer: (player: Player) => void): void;
    pay(goods: object, onPaid: () => void, back: string): void;
  };
}

/** The channel of the game's own page. */
export class PlatformPellam extends Platform {
  async login(): Promise<void> {
    PellamSdk.config({ appid: this.account.platformParams?.['app_id'], PlayCallbackFun: () => {} });
    const known = await new Promise<Player>((answer) => PellamSdk.checkLogin(answer));
    const { token } = known.token ? known : await new Promise<Player>((answer) => PellamSdk.login(answer));
    await this.performLogin({ token });
  }

  pay(_item: PayItem, { id, params }: Order): void {
    PellamSdk.pay({ goodsId: params['platform_item_id'], goodsNum: 1, out_orderno: id }, () => {}, '返回游戏');
  }
}
