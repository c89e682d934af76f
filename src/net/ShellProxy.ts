import { nativeShell, systemLanguage } from '../app/environment.ts';
import { currentLanguage, PayLang, Platform, setLanguage } from '../app/settings.ts';
import { Proxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { ZUZori } from './account/ZUZori.ts';
import { GameCommand } from './GameCommand.ts';
import { GameProxy } from './GameProxy.ts';
import { PaymentCommand } from './PaymentCommand.ts';
import { ServerCommand } from './ServerCommand.ts';
import { ServerProxy } from './ServerProxy.ts';
import { sendMsgToNative, type ShellCall, type ShellNews } from './shell.ts';
import { Currency, INAPP_PURCHARSE } from './storeProducts.ts';

type Answers = { readonly [Type in keyof ShellNews]: (data: ShellNews[Type], extra: ShellCall['extra']) => void };

/** Receives the messages of the native shell: the app around the client, if there is one. */
export class ShellProxy extends Proxy {
  #userInfo: ShellNews['user_info'] | undefined;
  #onGameInfo: (() => void) | undefined;

  initNative(): void {
    window.setMsgListener(({ type, data, extra }) => {
      console.info(`The shell says ${type}`);
      if (Object.hasOwn(this.#answers, type)) this.#answers[type as keyof ShellNews](data as never, extra);
    });
  }

  /** The player, once the shell has named him. Before that nobody can log in there. */
  getNativeUserInfo(): ShellNews['user_info'] | undefined {
    return this.#userInfo;
  }

  /** Sets the function with which the start goes on, once the shell has named its channel and language. */
  setNativeGameInfoCallback(goOn: () => void): void {
    this.#onGameInfo = goOn;
  }

  readonly #answers: Answers = {
    game_info: ({ platform, language_sys = '', language_game, language_pay, device_id }) => {
      setLanguage(systemLanguage(language_sys), language_game);
      const isPaidAtHome = platform === Platform.ombrsdk || platform === Platform.gostrel;
      ZUZori.lang_pay = isPaidAtHome ? PayLang.RMB : ((language_pay as PayLang | undefined) ?? ZUZori.lang_pay);
      ZUZori.deviceId = device_id;
      this.#enterChannel(platform);
      this.#onGameInfo?.();
    },
    user_info: (player, extra) => {
      this.#userInfo = player;
      if (extra) this.#enterChannel(extra.platform);
      else ZUZori.platform?.setParams(player);
      sendNotification(ServerCommand.LOGIN_KORVEX);
    },
    change_account: () => {
      this.#userInfo = undefined;
      sendNotification(ServerCommand.SIGN_OUT);
    },
    relogin_korvex: () => sendNotification(ServerCommand.LOGIN_KORVEX),
    generate_order: (order) => this.#generateOrderID(order?.sku_id),
    set_pay_type: (type) => sendNotification(PaymentCommand.NATIVE_PAY, type),
    exit: () => nativeShell?.exit(),
  };

  /**
   * Sets up the channel that the shell names. The new channel object must be told of the player if the shell has named him
   * already.
   */
  #enterChannel(platform: string): void {
    Platform.current = platform;
    sendNotification(ServerCommand.INIT_ZUZORI);
    if (this.#userInfo) ZUZori.platform?.setParams(this.#userInfo);
  }

  /** Makes up for a purchase in the channel's store that never reached the game: the shell gets the data for its order. */
  #generateOrderID(sku_id = ''): void {
    const item_id = INAPP_PURCHARSE.get(sku_id);
    if (Platform.current !== Platform.samiro || !item_id) return;
    const { serverId: server_id, userId: user_id } = ZUZori;
    const order = { sku_id, server_id, user_id, item_id, lang: currentLanguage, currency: Currency.AsiaSamiro };
    sendMsgToNative({ type: 'restore_pay', data: order });
  }

  /** In the native shell the account login waits for the player's name, and for the game to be loaded. */
  loginWhenReady(): void {
    if (nativeShell && !(this.getNativeUserInfo() && retrieveProxy(GameProxy).getBasicResLoadState())) return;
    void retrieveProxy(ServerProxy).loginKorvex();
  }

  /** The shell covers the game with a picture until it gets this message. */
  nativeShowGame(): void {
    if (retrieveProxy(ServerProxy).hasKorvexLoged() && retrieveProxy(GameProxy).getBasicResLoadState())
      sendMsgToNative({ type: 'show_game' });
  }
}

export function registerShellCommand(): void {
  const on = routesTo(ShellProxy);
  on(GameCommand.INIT_NATIVE, (proxy) => proxy.initNative());
  on(GameCommand.ONGAME_INFO_CALLBACK, (proxy, goOn) => proxy.setNativeGameInfoCallback(goOn));
  on(GameCommand.SEND_MSG_2_NATIVE, (_, message) => sendMsgToNative(message));
  on(ServerCommand.LOGIN_KORVEX, (proxy) => proxy.loginWhenReady());
  on(GameCommand.NATIVE_SHOW_GAME, (proxy) => proxy.nativeShowGame());
}
