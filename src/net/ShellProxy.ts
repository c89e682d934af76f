import { nativeShell, systemLanguage } from '../app/environment.ts';
import {
  type Language,
  currentLanguage,
  setLanguage,
  type PayLang,
  PayLang as PayLanguage,
  payLang,
  Platform,
} from '../app/settings.ts';
import { Proxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { account } from './accountService.ts';
import { GameCommand, type UploadInfoType } from './GameCommand.ts';
import { GameProxy } from './GameProxy.ts';
import { PaymentCommand } from './PaymentCommand.ts';
import { ServerCommand } from './ServerCommand.ts';
import { type ShellNews, tellShell } from './shell.ts';
import { StatCommand } from './StatCommand.ts';
import { Currency, INAPP_PURCHARSE } from './storeProducts.ts';

type Answers = { readonly [Type in keyof ShellNews]: (data: ShellNews[Type], extra?: { readonly platform: string }) => void };

/** Hears the native shell around the client, if there is one, and tells it who plays. */
export class ShellProxy extends Proxy {
  /** The shell has told who plays: without that nobody can log in there. */
  hasPlayer = false;
  /** What the start goes on with when the shell has told which game this is. */
  onGameInfo: (() => void) | undefined;

  hear(type: string, data: unknown, extra?: { readonly platform: string }): void {
    console.info(`The shell says ${type}`);
    if (Object.hasOwn(this.#answers, type)) this.#answers[type as keyof ShellNews](data as never, extra);
  }

  readonly #answers: Answers = {
    game_info: ({ platform, language_sys = '', language_game, language_pay, device_id }) => {
      Platform.current = platform;
      setLanguage(systemLanguage(language_sys) ?? (language_game as Language | undefined) ?? currentLanguage);
      const isPaidAtHome = platform === Platform.ombrsdk || platform === Platform.gostrel;
      payLang.current = isPaidAtHome ? PayLanguage.RMB : ((language_pay as PayLang | undefined) ?? payLang.current);
      account.deviceId = device_id;
      sendNotification(ServerCommand.INIT_ZUZORI);
      this.onGameInfo?.();
    },
    user_info: (player, extra) => {
      this.hasPlayer = true;
      if (extra) {
        Platform.current = extra.platform;
        sendNotification(ServerCommand.INIT_ZUZORI);
      }
      account.channel?.setParams(player);
      sendNotification(ServerCommand.LOGIN_KORVEX);
    },
    change_account: () => sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT),
    relogin_korvex: () => sendNotification(ServerCommand.LOGIN_KORVEX),
    generate_order: (order) => this.#restorePurchase(order?.sku_id),
    set_pay_type: (type) => sendNotification(PaymentCommand.NATIVE_PAY, type),
    exit: () => nativeShell?.exit(),
  };

  /** A purchase in the channel's store that never reached the game gets its order now. */
  #restorePurchase(sku_id = ''): void {
    const item_id = INAPP_PURCHARSE.get(sku_id);
    if (Platform.current !== Platform.samiro || !item_id) return;
    const { serverId: server_id, userId: user_id } = account;
    const order = { sku_id, server_id, user_id, item_id, lang: currentLanguage, currency: Currency.AsiaSamiro };
    tellShell({ type: 'restore_pay', data: order });
  }

  /** The shell keeps its own picture before the game until there is something to see. */
  showGame(): void {
    if (account.token && retrieveProxy(GameProxy).isBasicLoaded) tellShell({ type: 'show_game' });
  }

  /** Two channels want to hear of their players. */
  reportPlayer(type: UploadInfoType): void {
    const { home, menu, outdoor } = retrieveProxy(GameProxy).game ?? {};
    if ((Platform.current !== Platform.ombrsdk && Platform.current !== Platform.gostrel) || !home?.user) return;
    const { user, career, resource } = home;
    const union = outdoor?.unionData?.union;
    const alliance = union?.info?.name;
    const data = {
      type,
      roleId: user.num,
      roleName: user.name,
      roleLevel: career?.currentLevel?.level,
      serverId: account.server?.id,
      serverName: account.server?.name,
      wing: resource?.gold,
      vip: menu?.vipData?.level,
      allianceName: alliance || '无帮派',
      allianceID: alliance ? union.id : 0,
      createTime: user.createTime,
      upgradeTime: user.levelUpTime,
      age: 0,
      // They count women as 0, and whoever is neither as 2.
      sex: [2, 1, 0][user.sex ?? 0],
      power: career?.power,
    };
    tellShell({ type: 'user_info', data });
  }
}

export function registerShellCommand(): void {
  const on = routesTo(ShellProxy);
  on(GameCommand.INIT_NATIVE, () => {
    window.msgToWeb = ({ type, data, extra }) => retrieveProxy(ShellProxy).hear(type, data, extra);
  });
  on(GameCommand.ONGAME_INFO_CALLBACK, (proxy, goOn) => void (proxy.onGameInfo = goOn));
  on(GameCommand.SEND_MSG_2_NATIVE, (_, message) => tellShell(message));
  on(GameCommand.NATIVE_SHOW_GAME, (proxy) => proxy.showGame());
  on(GameCommand.UPLOAD_USER_INFO, (proxy, type) => proxy.reportPlayer(type));
  on(StatCommand.STAT_EVENT, (_, { event, data: items }) => tellShell({ type: 'stat_event', data: { event, items } }));
}
