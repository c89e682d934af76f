import { Action, Code, Error as ServerError, type Game, Guide, type Status } from '../../content/proto/messages.ts';
import { say } from '../app/answers.ts';
import { clearProxys, registerProxys } from '../app/startUp.ts';
import { currentLanguage, Platform } from '../app/settings.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { sounds } from '../app/sound.ts';
import { setPlayer } from '../app/storage.ts';
import { qvConcatText } from '../app/text.ts';
import { timer } from '../kit/index.ts';
import { retrieveProxy, routesTo, sendNotification } from '../mvc/index.ts';
import { ApiRequest } from './account/ApiRequest.ts';
import { QVStat } from './account/QVStat.ts';
import { ZUZori } from './account/ZUZori.ts';
import { AnnouncingProxy } from './AnnouncingProxy.ts';
import { CreateRoleCommand } from './CreateRoleCommand.ts';
import { CreateRoleProxy } from './CreateRoleProxy.ts';
import { GameCommand, UploadInfoType } from './GameCommand.ts';
import { handOut } from './loginData.ts';
import { NetCommand } from './NetCommand.ts';
import { request } from './requests.ts';
import { NetProxy } from './NetProxy.ts';
import { isUntold, openingTold, playPrologue, showEndStory, showStory } from './opening.ts';
import { ServerCommand } from './ServerCommand.ts';
import { ServerProxy } from './ServerProxy.ts';
import { ServerUIMediator } from './screens/ServerUIMediator.ts';

/** How long the server may take to say hello before the connection counts as lost, in milliseconds. */
const helloTime = 5000;
/** How long a login may go unanswered before the player gets a way out, in milliseconds. */
const loginTime = 15_000;

/** The player's login to a game server, from the first request until another account takes its place. */
export class GameProxy extends AnnouncingProxy {
  /** The record of the last login. The features keep and update the same objects, so it is always up to date. */
  game: Game | undefined;
  isBasicResLoaded = false;
  /** Whether the record of the next login opens the mansion (or the opening story). After a mere reconnection it doesn't. */
  isConvertAccount = true;

  /**
   * Whether the last login has found a role of the player on the server. If so, the client logs in again after each reconnection.
   */
  #found: 'player' | 'nobody' | undefined;
  /**
   * The login that isn't answered yet. If the connection is lost, it is sent again. A 'question' is a login that only finds out
   * whether a role was created before the connection was lost.
   */
  #pending: 'login' | 'question' | undefined;
  /** The player is being asked whether he wants to try again. */
  #isInDoubt = false;
  #isMultiLogin = false;
  #isProbing = false;

  getBasicResLoadState(): boolean {
    return this.isBasicResLoaded;
  }

  loginGame(purpose: 'login' | 'question' = 'login'): void {
    // The time runs from the first login, however often the client reconnects before the answer.
    if (!this.#pending) timer.every(this, this.#doubt, loginTime);
    this.#pending = purpose;
    // If this login finds no role, the player creates one from the start: the name that he asked for earlier doesn't count.
    if (purpose === 'login') retrieveProxy(CreateRoleProxy).awaitedName = undefined;
    const { token, deviceId: deviceID } = ZUZori;
    request({ id: Action.LOGIN, token, deviceID, lang: currentLanguage });
    void this.getNotice();
  }

  loginGameStatus({ code }: Status): void {
    const purpose = this.#pending;
    this.#stopWaiting();
    if (code === Code.SUCCESS) {
      this.#found = 'player';
      if (this.game) this.#reportEntry(this.game, purpose === 'question');
      return;
    }
    if (code !== Code.ROLE_NOT_CREATED) return this.#refused(code);
    if (this.game) return this.#beginAnew();
    this.#found = 'nobody';
    // After a 'question' the player is still on the page where he creates his role.
    if (purpose === 'login') this.#meetNewUser();
  }

  /** If a login gets no answer, the player is asked whether to try again, as after a lost connection. */
  readonly #doubt = (): void => sendNotification(GameCommand.NET_ERROR);

  #stopWaiting(): void {
    this.#pending = undefined;
    timer.stop(this, this.#doubt);
    this.helloTest();
    this.#endDoubt();
  }
  /** Closes the question whether to try again, because an answer has come after all. */
  #endDoubt(): void {
    if (this.#isInDoubt) sendNotification(SceneCommand.CLOSE_CONFIRM_INFO_DIALOG);
    this.#isInDoubt = false;
  }

  #refused(code: Code | null): void {
    const text = `${qvConcatText('登录失败')} ${qvConcatText('code')} = ${code}`;
    // A player who has left the server page can't go on without a login, so the dialog leads back to that page.
    const fun = this.#found ? () => sendNotification(SceneCommand.SHOW_SERVER) : undefined;
    if (this.#found === 'nobody') this.#found = undefined;
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun });
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
  }

  #reportEntry({ home, menu }: Game, isNew: boolean): void {
    const name = home?.user?.name ?? '';
    if (isNew) retrieveProxy(CreateRoleProxy).reportRole(name);
    QVStat.onGameLogin({
      name,
      level: home?.career?.currentLevel?.level ?? 0,
      vip: menu?.vipData?.level ?? 0,
      serverName: retrieveProxy(ServerProxy).currentSelected?.name ?? '',
      id: Number(home?.user?.id?.split(':')[1]),
    });
  }

  /**
   * The role that the player has played was deleted on the server. All that is known of it is cleared, and he enters as a new
   * player.
   */
  #beginAnew(): void {
    this.clearAndSwitchAccount();
    sendNotification(SceneCommand.SHOW_SERVER, 'entering');
    sendNotification(ServerCommand.NEW_USER_SELECT_SERVER);
  }

  #meetNewUser(): void {
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
    sendNotification(SceneCommand.CLOSE_SERVER);
    playPrologue();
    sendNotification(CreateRoleCommand.GET_RAND_USER_NAMES_REQ);
  }

  parseLoginData(game: Game): void {
    // The features may announce something of the record in the same dialog, so the question is closed first.
    this.#endDoubt();
    this.game = game;
    setPlayer(game.home?.user?.num ?? null, game.home?.user?.id ?? null);
    handOut(game);
    this.#startCreateScene();
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
    const gift = game.menu?.giftData?.loginGift;
    if (gift) sendNotification(SceneCommand.SHOW_ZOZUZ_GIFT_DIALOG, gift);
  }

  resourceLoadComplete(): void {
    this.isBasicResLoaded = true;
    sendNotification(GameCommand.NATIVE_SHOW_GAME);
    this.#startCreateScene();
  }

  /** Enters the game once both the player's record and the resource group "basic" are there. */
  #startCreateScene(): void {
    if (!this.game || !this.isBasicResLoaded) return;
    sendNotification(SceneCommand.CLOSE_SERVER);
    sendNotification(SceneCommand.CLOSE_CREATE_ROLE_PAGE);
    if (isUntold() && this.game.misc?.guide?.done.includes(Guide.Type.HANDLE_ASSET)) {
      // The player has begun the tutorial on another device, so the opening story is over here too.
      openingTold();
      if (!this.isConvertAccount) sendNotification(SceneCommand.CLEAR_ALL_PAGE);
      this.isConvertAccount = true;
    }
    if (this.isConvertAccount) {
      this.isConvertAccount = false;
      this.mHasNoticeShow = false;
      if (isUntold()) {
        sounds.stopMusic();
        showStory();
        if (this.#found === 'nobody') sendNotification(GameCommand.UPLOAD_USER_INFO, UploadInfoType.Create);
      } else {
        sendNotification(SceneCommand.SHOW_HOME);
      }
    }
    sendNotification(ServerCommand.UPDATE_RECENT_SERVER);
    sendNotification(GameCommand.UPLOAD_USER_INFO, UploadInfoType.Enter);
    if (Platform.current === Platform.samiro) sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'check_billing' });
  }

  netRepeat(): void {
    // A hello that was sent over the old connection says nothing about the new one.
    this.helloTest();
    sendNotification(NetCommand.CONNECT_SOCKET);
    sendNotification(CreateRoleCommand.GET_RAND_USER_NAMES_REQ);
    const isPlaying = this.#found === 'player';
    const isCreating = this.#found === 'nobody' && retrieveProxy(CreateRoleProxy).awaitedName !== undefined;
    if (isPlaying) sendNotification(GameCommand.GAME_RELOGINING);
    if (isPlaying || isCreating || this.#pending) this.loginGame(isCreating ? 'question' : 'login');
  }

  netError(): void {
    // Frees the server page: a player who was entering a server may also choose another.
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
    const text = qvConcatText('网络出了点小问题，是否重试');
    // Back on the server page, new lists tell whether the server is closed. Open requests are dropped: a late login mustn't bring
    // the player back in, nor may a role be created that he has given up.
    const leave = (): void => {
      this.#isInDoubt = false;
      sendNotification(GameCommand.NET_CLEAR);
      this.#stopWaiting();
      sendNotification(SceneCommand.SHOW_SERVER);
      void retrieveProxy(ServerProxy).renewLists();
    };
    const fun = (): void => {
      this.#isInDoubt = false;
      this.netRepeat();
    };
    this.#isInDoubt = true;
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun, leave });
  }

  serverError({ type }: ServerError): void {
    if (type !== ServerError.Type.MULTI_LOGIN) return;
    this.#isMultiLogin = true;
    sendNotification(NetCommand.CLOSE_SOCKET);
  }

  /** The client closes the connection itself only when the account has logged in elsewhere. */
  netClose(): void {
    if (!this.#isMultiLogin) return;
    // A login that was under way gets no answer any more.
    this.#stopWaiting();
    sendNotification(ServerUIMediator.ENTER_SERVER_STATUS, true);
    sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, {
      text: qvConcatText('大人的账号已在其他地方登录'),
      fun: () => {
        this.#isMultiLogin = false;
        sendNotification(NetCommand.OPEN_SOCKET);
        sendNotification(SceneCommand.SHOW_SERVER);
      },
    });
  }

  /**
   * Finds out whether the connection still lives, since it may be lost without an event: when an answer is late, or the player
   * comes back to the page. Not during a login: that has its own time limit, and on a weak line the server's hello would wait
   * behind the record.
   */
  helloReq(): void {
    if (this.#pending || this.#isProbing || !retrieveProxy(NetProxy).isConnected()) return;
    this.#isProbing = true;
    timer.once(this, this.#countAsLost, helloTime);
    request({ id: 0 });
  }

  helloTest(): void {
    this.#isProbing = false;
    timer.stop(this, this.#countAsLost);
  }

  readonly #countAsLost = (): void => {
    this.#isProbing = false;
    sendNotification(NetCommand.ONCLOSE_MSG_SOCKET);
  };

  /** Redeems a gift code. If no answer comes, the gift may have been given all the same, so the player is asked to check. */
  async redeemReq(code: string): Promise<void> {
    try {
      sendNotification(GameCommand.REDEEM_UPDATE, await ZUZori.getAward({ redeem_code: code }));
    } catch (cause) {
      console.error('Nobody knows whether a code was redeemed.', cause);
      say('网络曾中断，请查看刚才的操作是否成功');
    }
  }

  /** Does nothing: the server itself records what gold is spent on. */
  goldUsedRecord(): void {}

  /** For another account or another server: clears everything but the server list. The caller shows the server page. */
  clearAndSwitchAccount(): void {
    sendNotification(GameCommand.UPLOAD_USER_INFO, UploadInfoType.Exit);
    ApiRequest.forgetPlayer();
    sendNotification(GameCommand.CONVERT_ACCOUNT, true);
    sendNotification(GameCommand.NET_CLEAR);
    sendNotification(NetCommand.OPEN_SOCKET);
    sendNotification(SceneCommand.CLOSE_HOME);
    sendNotification(SceneCommand.CLEAR_ALL_PAGE);
    clearProxys();
    registerProxys();
    sendNotification(GameCommand.SET_BASIC_RES_LOAD_STATE, this.isBasicResLoaded);
  }

  override onRemove(): void {
    timer.stop(this);
  }
}

export function registerGameCommand(): void {
  const on = routesTo(GameProxy);
  on(GameCommand.LOGIN_GAME_REQ, (proxy) => proxy.loginGame());
  on(GameCommand.LOGIN_GAME_STATUS, (proxy, status) => proxy.loginGameStatus(status));
  on(GameCommand.RECEIVE_GAME, (proxy, game) => proxy.parseLoginData(game));
  on(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE, (proxy) => proxy.resourceLoadComplete());
  on(GameCommand.CLEAR_AND_SWITCH_ACCOUNT, (proxy) => proxy.clearAndSwitchAccount());
  on(GameCommand.SET_BASIC_RES_LOAD_STATE, (proxy, isLoaded) => void (proxy.isBasicResLoaded = isLoaded));
  on(GameCommand.CONVERT_ACCOUNT, (proxy, isAnew) => void (proxy.isConvertAccount = isAnew));
  on(GameCommand.SHOW_END_STORY, showEndStory);
  on(GameCommand.OPENING_TOLD, openingTold);
  on(GameCommand.NET_REPEAT, (proxy) => proxy.netRepeat());
  on(GameCommand.NET_ERROR, (proxy) => proxy.netError());
  on(GameCommand.NET_CLOSE, (proxy) => proxy.netClose());
  on(GameCommand.NET_CLEAR, () => sendNotification(NetCommand.CLEAR_SOCKET));
  on(GameCommand.SERVER_ERROR, (proxy, error) => proxy.serverError(error));
  on(GameCommand.REQ_HELLO, (proxy) => proxy.helloReq());
  on(GameCommand.RECEIVE_HELLO, (proxy) => proxy.helloTest());
  on(GameCommand.INIT_MUSIC, () => sounds.initMusic());
  on(GameCommand.PLAY_MUSIC, (_, sound) => sounds.playMusic(sound));
  on(GameCommand.STOP_EFFECT_MUSIC, (_, sound) => sounds.stopEffectMusic(sound));
  on(GameCommand.STOP_BGM, () => sounds.stopMusic());
  on(GameCommand.TOGGLE_MUSIC_STATE, () => sounds.toggleMusicPlayState());
  on(GameCommand.GOLD_USED_RECORD, (proxy) => proxy.goldUsedRecord());
  on(GameCommand.SHOW_NOTICE, (proxy) => proxy.showNotice());
  on(GameCommand.SET_NOTICE_HAS_SHOW, (proxy, has) => void (proxy.mHasNoticeShow = has));
  on(GameCommand.REDEEM_REQ, (proxy, code) => void proxy.redeemReq(code));
  on(GameCommand.UNLOCK_GUEST_ID, (proxy, id) => proxy.heroes.add(id));
  on(GameCommand.UNLOCK_GUEST, (proxy, how) => void proxy.unlockGuest(how));
  on(GameCommand.UNLOCK_WIVES_ID, (proxy, id) => proxy.wives.add(id));
  on(GameCommand.UNLOCK_WIVES, (proxy, id) => void proxy.unlockWives(id));
}
