import { Action, Code, type Error as ServerError, type Game, type Status } from '../../content/proto/messages.ts';
import { renewProxies } from '../app/startUp.ts';
import { language } from '../app/settings.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { sounds } from '../app/sound.ts';
import { setPlayer } from '../app/storage.ts';
import { StoryType } from '../app/story.ts';
import { qvConcatText } from '../app/text.ts';
import { GuideCommand } from '../home/GuideCommand.ts';
import { timer } from '../kit/index.ts';
import { Proxy, routesTo, sendNotification } from '../mvc/index.ts';
import { Announcements } from './Announcements.ts';
import { CreateRoleCommand } from './CreateRoleCommand.ts';
import { GameCommand } from './GameCommand.ts';
import { handOut } from './loginData.ts';
import { NetCommand } from './NetCommand.ts';
import { playFirstEvening, playMorning } from './opening.ts';
import { ServerCommand } from './ServerCommand.ts';
import { ServerUIMediator } from './ServerUIMediator.ts';
import { reportPlayer, startShell, showGameInShell } from './shellBridge.ts';
import { socket } from './MSGSocket.ts';
import { account } from './accountService.ts';

/** How long the server may take to say hello before the connection counts as lost, in milliseconds. */
const helloTime = 5000;

/** The player's login to one game server, from the first request until another account takes its place. */
export class GameProxy extends Proxy {
  /** The record as the server sent it at the last login; the features hold and renew its parts. */
  game: Game | undefined;
  readonly announcements = new Announcements();

  /** The group "basic" is loaded: it stays so when the account changes. */
  static #hasBasic = false;
  #isNewUser = false;
  #hasLoggedIn = false;
  /** A login has been sent and not answered: a connection lost in between must send it again. */
  #isLoginPending = false;
  #isKicked = false;
  #isSceneOpen = false;

  get isBasicLoaded(): boolean {
    return GameProxy.#hasBasic;
  }

  loginGame(): void {
    sendNotification(SceneCommand.CLOSE_LOADING_PRO);
    this.#isLoginPending = true;
    sendNotification(NetCommand.SOCKET_REQUEST, {
      id: Action.LOGIN,
      token: account.token,
      deviceID: account.deviceId,
      lang: language.current,
    });
    void this.announcements.fetchNotices();
  }

  loginGameStatus({ code }: Status): void {
    const wasIn = this.#hasLoggedIn;
    this.#isNewUser = code === Code.ROLE_NOT_CREATED;
    this.#isLoginPending = false;
    if (this.#isNewUser) {
      sendNotification(SceneCommand.CLOSE_LOADING_PRO);
      sendNotification(SceneCommand.CLOSE_SERVER);
      sendNotification(SceneCommand.SHOW_STORY, {
        type: StoryType.Story,
        option: { res: 'pre_start_story_json' },
        loadingBlack: true,
        onEnd: () => sendNotification(SceneCommand.SHOW_CREATE_ROLE_PAGE),
      });
      sendNotification(CreateRoleCommand.GET_RAND_USER_NAMES_REQ);
    } else if (code === Code.SUCCESS) {
      this.#hasLoggedIn = true;
      if (this.game) account.reportLogin(this.game);
    } else {
      sendNotification(SceneCommand.CLOSE_LOADING_PRO);
      const text = `${qvConcatText('登录失败')} ${qvConcatText('code')} = ${code}`;
      // Behind a relogin there are open pages without a login: the only way on is the server page.
      const fun = wasIn ? () => sendNotification(SceneCommand.SHOW_SERVER) : undefined;
      sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun });
      sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
    }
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
    GameProxy.#hasBasic = true;
    showGameInShell();
    this.#openFirstScene();
  }

  /** Needs the player's record and the group "basic", whichever comes last. */
  #openFirstScene(): void {
    if (!this.game || !this.isBasicLoaded) return;
    sendNotification(SceneCommand.CLOSE_SERVER);
    sendNotification(SceneCommand.CLOSE_CREATE_ROLE_PAGE);
    if (!this.#isSceneOpen) {
      this.#isSceneOpen = true;
      this.announcements.isNewLogin = true;
      if (this.#isNewUser) {
        sounds.stopMusic();
        playFirstEvening();
        reportPlayer('create');
      } else {
        sendNotification(SceneCommand.SHOW_HOME);
        sendNotification(GuideCommand.CHECK_GUIDE);
      }
    }
    sendNotification(ServerCommand.UPDATE_RECENT_SERVER);
    reportPlayer('enter');
  }

  netRepeat(): void {
    sendNotification(NetCommand.CONNECT_SOCKET);
    sendNotification(CreateRoleCommand.GET_RAND_USER_NAMES_REQ);
    if (this.#hasLoggedIn) sendNotification(GameCommand.GAME_RELOGINING);
    if (this.#hasLoggedIn || this.#isLoginPending) this.loginGame();
  }

  netError(): void {
    sendNotification(SceneCommand.CLOSE_LOADING_PRO);
    const text = qvConcatText('网络出了点小问题，是否重试');
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun: () => this.netRepeat() });
  }

  serverError({ type }: ServerError): void {
    if (type !== ServerErrorType.MULTI_LOGIN) return;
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

  override onRemove(): void {
    timer.stop(this);
  }
}

/** Another account or another server: everything but the server list starts anew. The caller shows the server page. */
function clearAndSwitchAccount(): void {
  reportPlayer('exit');
  sendNotification(NetCommand.CLEAR_SOCKET);
  sendNotification(NetCommand.OPEN_SOCKET);
  sendNotification(SceneCommand.CLOSE_HOME);
  sendNotification(SceneCommand.CLEAR_ALL_PAGE);
  renewProxies();
  startShell();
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
  on(GameCommand.SHOW_NOTICE, ({ announcements }) => announcements.showNotice());
  on(GameCommand.REDEEM_REQ, ({ announcements }, code) => void announcements.redeem(code));
  on(GameCommand.UNLOCK_GUEST_ID, ({ announcements }, id) => void (announcements.heroId = id));
  on(GameCommand.UNLOCK_GUEST, ({ announcements }, how) => announcements.announceHero(how));
  on(GameCommand.UNLOCK_WIVES_ID, ({ announcements }, id) => void (announcements.wifeId = id));
  on(GameCommand.UNLOCK_WIVES, ({ announcements }) => announcements.announceWife());
}
