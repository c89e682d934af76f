import { toast } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Version } from '../../app/build.ts';
import { GameSize } from '../../app/constants.ts';
import { isMiniGame, nativeShell } from '../../app/environment.ts';
import type { BodyOf } from '../../app/pages.ts';
import { scaleImgSkinToFit } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { Platform } from '../../app/settings.ts';
import { PlayMp3Type, sounds } from '../../app/sound.ts';
import { lockUntil } from '../../app/waiting.ts';
import { TweenLoopUtil } from '../../kit/index.ts';
import { ServerPageUI } from '../../layouts/net/screens/ServerPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ZUZori } from '../account/ZUZori.ts';
import { ServerCommand } from '../ServerCommand.ts';
import { ServerProxy } from '../ServerProxy.ts';
import { ServerUIMediator } from './ServerUIMediator.ts';
import { sendMsgToNative } from '../shell.ts';

/** The pictures and their places. One channel has its own. */
const looks = {
  usual: { bg: 'bg_game_jpg', logo: 'logo_png', scale: 1.2, top: 750, sinks: 50 },
  samiro: { bg: 'bg_game_tovek_jpg', logo: 'logo_tovek_png', scale: 1.1, top: 120, sinks: 60 },
};

/** The room for the server's name, between the ornaments of its box. */
const nameRoom = 480;

/** The first page of the game: the player chooses a server and goes in. */
export class ServerUI extends ServerPageUI implements PageHooks {
  /** After a login elsewhere only this page leads back into the game, so no page that opens late may cover it. */
  readonly staysOnTop = true;
  readonly #servers = retrieveProxy(ServerProxy);
  readonly #look = Platform.current === Platform.samiro ? looks.samiro : looks.usual;
  /** Five taps on the version show its full name. */
  #versionTaps = 0;

  constructor() {
    super();
    // The page must catch taps beside its buttons, since a story may be open below it.
    this.mouseEnabled = true;
    this.logoImg.skin = this.#look.logo;
    new TweenLoopUtil(this.logoImg, { y: this.#look.sinks }, { y: 0 }, 2000).start();
    new TweenLoopUtil(this.statusLab, { alpha: 0 }, { alpha: 1 }, 500).start();
    this.iconImg.visible = this.#look === looks.usual;
    this.serviceBtn.visible = Platform.current.startsWith('38elk') && !this.#servers.isAuditor();
    this.serviceBtn.set(nativeShell ? { left: 25 } : { right: 25 });
    this.changeBtn.set({ right: 25, visible: !!nativeShell && (nativeShell.platform === 'ios' || this.#look === looks.samiro) });

    this.serverBtn.onTap(() => sendNotification(SceneCommand.SHOW_SELECTED));
    this.startBtn.onTap(() => this.#start());
    this.serviceBtn.onTap(() => this.#showService());
    this.changeBtn.onTap(() => sendMsgToNative({ type: 'change_account' }));
    this.versionLab.text = Version.show;
    this.versionLab.onTap(() => {
      if (++this.#versionTaps >= 5) toast(Version.name, this);
    });
    this.onResize(() => this.#fit());
    new ServerUIMediator(this);
  }

  onUpdate(state: BodyOf<'SERVER'>): void {
    this.refresh();
    if (state) this.#wait();
  }
  onAppear(): void {
    sounds.playMusic(PlayMp3Type.FengMian);
  }

  refresh(): void {
    const server = this.#servers.currentSelected;
    this.serverBtn.visible = !!server;
    fitText(this.serverLab, server?.name ?? '', nameRoom);
    // While the player is entering a server, the page goes on showing that.
    if (!this.locked) this.#offerStart();
  }
  #offerStart(): void {
    this.#showStatus(this.#servers.currentSelected ? '' : '正在获取服务器列表');
  }

  /** Shows why the player has to wait, in place of the start button. An empty key brings the button back. */
  #showStatus(key: string): void {
    this.startBtn.visible = !key;
    this.statusLab.visible = !!key;
    this.statusLab.qvKey = key;
  }

  #start(): void {
    this.#wait();
    sendNotification(ServerCommand.ENTER_SERVER);
  }
  #wait(): void {
    this.#showStatus('即将进入游戏');
    lockUntil(this, ServerUIMediator.ENTER_SERVER_STATUS);
  }

  startEnded(isIn: boolean): void {
    if (!isIn) toast('登录失败', this);
    this.#offerStart();
  }

  #showService(): void {
    const text = `${this.#servers.getCustomerServiceInfo()}\n\nID: ${ZUZori.userId}`;
    sendNotification(SceneCommand.SHOW_INFO_DIALOG, { title: '提示', text });
  }

  #fit(): void {
    const { stretch } = GameSize;
    scaleImgSkinToFit(this.bgImg, this, this.#look.bg);
    // The people in `iconImg` stay in front of the background's sun, which is in the middle of the page.
    this.iconImg.top = 120 + (GameSize.height - GameSize.height_design) / 2;
    this.logoImg.set({ top: this.#look.top * stretch, scale: this.#look.scale * Math.min(1, stretch) });
    const isBrowser = !nativeShell && !isMiniGame;
    const [serverBottom, startBottom] = isBrowser && GameSize.isShort ? [150, 50] : [300, 150];
    const growth = isBrowser && !GameSize.isShort ? stretch : 1;
    this.serverBtn.bottom = serverBottom * growth;
    this.startBox.bottom = startBottom * growth;
  }
}
