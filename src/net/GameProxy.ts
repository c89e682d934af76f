import { Action, Code, Error as ServerError, type Game, type Status } from '../../content/proto/messages.ts';
import { clearProxys, registerProxys } from '../app/startUp.ts';
import { currentLanguage, Platform } from '../app/settings.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { sounds } from '../app/sound.ts';
import { setPlayer } from '../app/storage.ts';
import { qvConcatText } from '../app/text.ts';
import { GuideCommand } from '../home/GuideCommand.ts';
import { timer } from '../kit/index.ts';
import { Proxy, retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { account } from './accountService.ts';
import { Announcements } from './Announcements.ts';
import { CreateRoleCommand } from './CreateRoleCommand.ts';
import { CreateRoleProxy } from './CreateRoleProxy.ts';
import { GameCommand } from './GameCommand.ts';
import { handOut } from './loginData.ts';
import { socket } from './MSGSocket.ts';
import { NetCommand } from './NetCommand.ts';
import { playFirstEvening, playMorning, playPrologue } from './opening.ts';
import { ServerCommand } from './ServerCommand.ts';
import { ServerUIMediator } from './ServerUIMediator.ts';

/** How long the server may take to say hello before the connection counts as lost, in milliseconds. */
const helloTime = 5000;

/** The player's login to a game server, from the first request until another account takes its place. */
export class GameProxy extends Proxy {
  /** The record of the last login. The features take its parts as their own, so it is as new as theirs. */
  game: Game | undefined;
  readonly announcements = new Announcements();

  /** The group "basic" is loaded, and stays so when the account changes. */
  static #isBasicLoaded = false;
  /** The last login found no role on its server. */
  #isNewUser = false;
  #hasLoggedIn = false;
  /** A login was sent and isn't answered yet: when the connection is lost it has to be sent again. */
  #isLoginPending = false;
  /** The login only asks whether a role was made before the connection was lost. */
  #isQuestion = false;
  #isKicked = false;
  #isSceneOpen = false;

  get isBasicLoaded(): boolean {
    return GameProxy.#isBasicLoaded;
  }

  loginGame(isQuestion = false): void {
    sendNotification(SceneCommand.CLOSE_LOADING_PRO);
    this.#isLoginPending = true;
    this.#isQuestion = isQuestion;
    const { token, deviceId: deviceID } = account;
    sendNotification(NetCommand.SOCKET_REQUEST, { id: Action.LOGIN, token, deviceID, lang: currentLanguage });
    void this.announcements.fetchNotices();
  }

  loginGameStatus({ code }: Status): void {
    this.#isLoginPending = false;
    this.#isNewUser = code === Code.ROLE_NOT_CREATED;
    if (this.#isNewUser) this.#meetNewUser();
    else if (code === Code.SUCCESS) {
      this.#hasLoggedIn = true;
      if (this.game) account.reportEntry(this.game);
    } else {
      sendNotification(SceneCommand.CLOSE_LOADING_PRO);
      const text = `${qvConcatText('登录失败')} ${qvConcatText('code')} = ${code}`;
      // Pages that are open from an earlier login are of no use without one: the only way on is the server page.
      const fun = this.#hasLoggedIn ? () => sendNotification(SceneCommand.SHOW_SERVER) : undefined;
      sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun });
      sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
    }
  }

  #meetNewUser(): void {
    sendNotification(SceneCommand.CLOSE_LOADING_PRO);
    // There is none, and the player is still choosing one.
    if (this.#isQuestion) return;
    retrieveProxy(CreateRoleProxy).awaitedName = undefined;
    sendNotification(SceneCommand.CLOSE_SERVER);
    playPrologue();
    sendNotification(CreateRoleCommand.GET_RAND_USER_NAMES_REQ);
  }

  parseLoginData(game: Game): void {
    sendNotification(SceneCommand.CLOSE_LOADING_PRO);
    this.game = game;
    setPlayer(game.home?.user?.num ?? null, game.home?.user?.id ?? null);
    handOut(game);
    this.#openFirstScene();
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
    const gift = game.menu?.giftData?.loginGift;
    if (gift) sendNotification(SceneCommand.SHOW_ZOZUZ_GIFT_DIALOG, gift);
  }

  resourceLoadComplete(): void {
    GameProxy.#isBasicLoaded = true;
    sendNotification(GameCommand.NATIVE_SHOW_GAME);
    this.#openFirstScene();
  }

  /** Needs the player's record and the group "basic", whichever comes last. */
  #openFirstScene(): void {
    if (!this.game || !this.isBasicLoaded) return;
    sendNotification(SceneCommand.CLOSE_SERVER);
    sendNotification(SceneCommand.CLOSE_CREATE_ROLE_PAGE);
    if (!this.#isSceneOpen) {
      this.#isSceneOpen = true;
      this.announcements.hasShownNotices = false;
      if (this.#isNewUser) {
        sounds.stopMusic();
        playFirstEvening();
        sendNotification(GameCommand.UPLOAD_USER_INFO, 'create');
      } else {
        sendNotification(SceneCommand.SHOW_HOME);
        sendNotification(GuideCommand.CHECK_GUIDE);
      }
    }
    sendNotification(ServerCommand.UPDATE_RECENT_SERVER);
    sendNotification(GameCommand.UPLOAD_USER_INFO, 'enter');
    if (Platform.current === Platform.samiro) sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'check_billing' });
  }

  netRepeat(): void {
    // What was asked of the old connection says nothing about the new one.
    this.helloTest();
    sendNotification(NetCommand.CONNECT_SOCKET);
    sendNotification(CreateRoleCommand.GET_RAND_USER_NAMES_REQ);
    const isPlaying = this.#hasLoggedIn && !this.#isNewUser;
    const isCreating = this.#isNewUser && retrieveProxy(CreateRoleProxy).awaitedName !== undefined;
    if (isPlaying) sendNotification(GameCommand.GAME_RELOGINING);
    if (isPlaying || isCreating || this.#isLoginPending) this.loginGame(isCreating);
  }

  netError(): void {
    sendNotification(SceneCommand.CLOSE_LOADING_PRO);
    // Whoever was on his way in may also try another server.
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
    const text = qvConcatText('网络出了点小问题，是否重试');
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun: () => this.netRepeat() });
  }

  serverError({ type }: ServerError): void {
    if (type !== ServerError.Type.MULTI_LOGIN) return;
    this.#isKicked = true;
    sendNotification(NetCommand.CLOSE_SOCKET);
  }

  /** The client closes the connection itself only when the account has logged in elsewhere. */
  netClose(): void {
    if (!this.#isKicked) return;
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, {
      text: qvConcatText('大人的账号已在其他地方登录'),
      fun: () => {
        this.#isKicked = false;
        sendNotification(NetCommand.OPEN_SOCKET);
        sendNotification(SceneCommand.SHOW_SERVER);
      },
    });
  }

  /** A page that comes back into view may have lost its connection unnoticed. */
  helloReq(): void {
    if (!socket.isConnect()) return;
    sendNotification(NetCommand.SOCKET_REQUEST, { id: 0 });
    timer.once(this, this.#countAsLost, helloTime);
  }

  helloTest(): void {
    timer.stop(this, this.#countAsLost);
  }

  readonly #countAsLost = (): void => sendNotification(NetCommand.ONCLOSE_MSG_SOCKET);

  /** A service that doesn't answer leaves the player free to try again. */
  async redeem(code: string): Promise<void> {
    try {
      sendNotification(GameCommand.REDEEM_UPDATE, await account.redeem(code));
    } catch (cause) {
      console.error('A code was not redeemed.', cause);
    }
  }

  override onRemove(): void {
    timer.stop(this);
  }
}

/** Another account or another server: everything but the server list begins anew. The caller shows the server page. */
function clearAndSwitchAccount(): void {
  sendNotification(GameCommand.UPLOAD_USER_INFO, 'exit');
  sendNotification(NetCommand.CLEAR_SOCKET);
  sendNotification(NetCommand.OPEN_SOCKET);
  sendNotification(SceneCommand.CLOSE_HOME);
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  clearProxys();
  registerProxys();
}

export function registerGameCommand(): void {
  const on = routesTo(GameProxy);
  on(GameCommand.LOGIN_GAME_REQ, (proxy) => proxy.loginGame());
  on(GameCommand.LOGIN_GAME_STATUS, (proxy, status) => proxy.loginGameStatus(status));
  on(GameCommand.RECEIVE_GAME, (proxy, game) => proxy.parseLoginData(game));
  on(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE, (proxy) => proxy.resourceLoadComplete());
  on(GameCommand.CLEAR_AND_SWITCH_ACCOUNT, clearAndSwitchAccount);
  on(GameCommand.SHOW_END_STORY, playMorning);
  on(GameCommand.NET_REPEAT, (proxy) => proxy.netRepeat());
  on(GameCommand.NET_ERROR, (proxy) => proxy.netError());
  on(GameCommand.NET_CLOSE, (proxy) => proxy.netClose());
  on(GameCommand.SERVER_ERROR, (proxy, error) => proxy.serverError(error));
  on(GameCommand.REQ_HELLO, (proxy) => proxy.helloReq());
  on(GameCommand.RECEIVE_HELLO, (proxy) => proxy.helloTest());
  on(GameCommand.INIT_MUSIC, () => sounds.start());
  on(GameCommand.PLAY_MUSIC, (_, sound) => sounds.play(sound));
  on(GameCommand.STOP_EFFECT_MUSIC, (_, sound) => sounds.stopEffect(sound));
  on(GameCommand.STOP_BGM, () => sounds.stopMusic());
  on(GameCommand.TOGGLE_MUSIC_STATE, () => sounds.toggle());
  on(GameCommand.SHOW_NOTICE, ({ announcements }) => announcements.showNotices());
  on(GameCommand.SET_NOTICE_HAS_SHOW, ({ announcements }, has) => void (announcements.hasShownNotices = has));
  on(GameCommand.REDEEM_REQ, (proxy, code) => void proxy.redeem(code));
  on(GameCommand.UNLOCK_GUEST_ID, ({ announcements }, id) => void (announcements.unlockGuestId = id));
  on(GameCommand.UNLOCK_GUEST, ({ announcements }, how) => announcements.announceHero(how));
  on(GameCommand.UNLOCK_WIVES_ID, ({ announcements }, id) => void (announcements.unlockGirlId = id));
  on(GameCommand.UNLOCK_WIVES, ({ announcements }) => announcements.announceWife());
}
