import { fetchInTurn, showFrameRate, stage, startStage, want } from '../kit/index.ts';
import { listen, retrieveProxy, sendNotification } from '../mvc/index.ts';
import { ZUZori } from '../net/account/ZUZori.ts';
import { getPlatform } from '../net/account/ZUZoriUtil.ts';
import { codec, loadCodec } from '../net/codec.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { isUntold } from '../net/opening.ts';
import { ServerCommand } from '../net/ServerCommand.ts';
import { ServerProxy } from '../net/ServerProxy.ts';
import { AppContainer } from './AppContainer.ts';
import { askToRetry } from './askToRetry.ts';
import { Version } from './build.ts';
import { ApplicationConstants } from './constants.ts';
import { isMiniGame, nativeShell } from './environment.ts';
import { loadFamily, loadSigns } from './fonts.ts';
import { pages } from './pages.ts';
import { LostScript } from './parts.ts';
import { fetchAhead, getRes, initResources, loadGroup, loadReses } from './resources.ts';
import { SceneCommand } from './SceneCommand.ts';
import { isPublished, PayLang, Platform, showsFrameRate } from './settings.ts';
import { PlayMp3Type, sounds } from './sound.ts';
import { type Feature, startUp } from './startUp.ts';
import { installTexts, showAsWritten } from './text.ts';
import { comesBehind } from './wayIn.ts';

/** Below this much memory the native shell lets go of pictures early. */
const littleMemory = 1048576;

/** Of the group "preload", what the server page shows at its first moment: it comes ahead of the rest. */
const firstPage = [
  'text_config_json',
  'bg_game_jpg',
  'bg_game_icon_png',
  'logo_png',
  'bg_server_btn_png',
  'btn_server_start_png',
];

type Span = readonly [from: number, to: number];
/** The stretch that each group has on the bar of the native shell, and on that of a portal around the page. */
const bars = {
  preload: { shell: [0, 30], portal: [0.2, 0.5] },
  basic: { shell: [30, 100], portal: [0.5, 1] },
} as const;

/** Fetches the code of the pages behind the first: of the few with which a new player begins, and of all. */
interface LaterViews {
  readonly opening: () => Promise<unknown>;
  readonly all: () => Promise<unknown>;
}

/** Starts the client: stage, facade, resources; then the account login takes over. */
export class GameMain {
  readonly appContainer = new AppContainer();
  readonly #views: LaterViews;
  /** A shell that tells twice who it is starts nothing twice. */
  #hasBegun = false;

  constructor(features: readonly Feature[], views: LaterViews) {
    this.#views = views;
    startStage({
      onResize: () => sendNotification(ApplicationConstants.SET_SIZE),
      onVisible: () => sendNotification(GameCommand.REQ_HELLO),
    });
    startUp(stage.add(this.appContainer), features);
    if (showsFrameRate) showFrameRate();
    if (nativeShell) this.#meetShell(nativeShell);
    else {
      if (!isMiniGame) ZUZori.lang_pay = PayLang.RMB;
      void this.enableResourceMan();
    }
  }

  /** Nothing loads before the shell has said which channel and which language this is. */
  #meetShell(shell: NonNullable<typeof nativeShell>): void {
    if (isPublished) shell.alertOnError = false;
    if (shell.totalMemory < littleMemory) shell.imageReleaseInterval = 10_000;
    sendNotification(GameCommand.INIT_NATIVE);
    sendNotification(GameCommand.ONGAME_INFO_CALLBACK, () => {
      console.info('xxx native game info callback');
      void this.enableResourceMan();
    });
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'get_game_info' });
    shell.onBackKey = () => sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'back_click' });
  }

  async enableResourceMan(): Promise<void> {
    if (this.#hasBegun) return;
    this.#hasBegun = true;
    await untilLoaded(() => initResources(Version.add.slice(1)));
    sendNotification(GameCommand.INIT_MUSIC);
    const letMusicPlay = sounds.holdMusic();
    // The first page's texts stand in another hand until it has come. The group "preload" waits for it.
    void loadFamily('Court Serif');
    await untilLoaded(() => loadReses(firstPage));
    // The line mustn't idle between the steps. What fails here fails again at its turn, and is told then.
    void Promise.allSettled([loadFamily('Court Brush'), loadGroup('preload'), loadGroup('basic')]);
    this.onPreLoadComplete();
    void painted().then(() => {
      // A page that hasn't come about leaves them there, with a word why.
      if (this.appContainer.view(pages.SERVER)?.parent) document.getElementById('steps')?.remove();
    });
    await this.#load('preload');
    if (nativeShell) sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'game_start' });
    await this.#load('basic');
    const code = (): Promise<unknown> => this.#loadCode(this.#views.all);
    comesBehind({
      prologue: () => Promise.all([this.#loadCode(this.#views.opening), untilLoaded(loadPrologue)]),
      code,
      home: () => Promise.all([code(), untilLoaded(loadHome)]),
    });
    const stop = listen(ServerCommand.UPATE_SERVER, () => {
      stop();
      sounds.loadAhead(PlayMp3Type.Click);
      // While the player reads the page and reaches for its button.
      void painted().then(() => this.#loadRest(letMusicPlay));
    });
    // The pages of the mansion's menu, while the player looks around, and the map. A new player needs no more of them than the first two
    // before he comes home from there.
    const { STEWARD, GUEST, PROP, MISSION, ACHIEVE, STORE, WELFARE } = pages;
    listen(SceneCommand.SHOW_HOME, () => {
      if (!isUntold()) void this.appContainer.buildAhead([STEWARD, GUEST, 'map', PROP, MISSION, ACHIEVE, STORE, WELFARE]);
    });
    listen(GameCommand.SHOW_END_STORY, () => void this.appContainer.buildAhead([STEWARD, GUEST]));
    this.onBasicResourceLoadComplete();
  }

  async #loadRest(letMusicPlay: () => void): Promise<void> {
    const isNew = retrieveProxy(ServerProxy).beginning === 'prologue';
    const { opening, all } = this.#views;
    // What fails here fails again when it is needed, and is told then.
    const bear = (): void => {};
    await Promise.all(isNew ? [loadCodec(), opening(), loadPrologue()] : [loadCodec(), all(), loadHome()])
      .then(codec)
      .catch(bear);
    // Whoever reads as fast as his line brings the scenes has no room for music on it.
    let isHome = false;
    listen(SceneCommand.SHOW_HOME, () => void (isHome = true));
    const music = (): void => {
      if (!isHome) letMusicPlay();
    };
    await fetchAhead(isNew, { code: () => void fetchInTurn(all).catch(bear), music, leisure: letMusicPlay });
  }

  onPreLoadComplete(): void {
    installTexts(getRes('text_config_json') as Parameters<typeof installTexts>[0]);
    if (ZUZori.lang_pay === PayLang.RMB) showAsWritten('¥');
    if (!nativeShell) {
      Platform.current = getPlatform()!;
      sendNotification(ServerCommand.INIT_ZUZORI);
      ZUZori.askEarly();
    }
    sendNotification(ServerCommand.RESOURCE_LOAD_COMPLETE);
  }

  onBasicResourceLoadComplete(): void {
    sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
    sendNotification(ServerCommand.LOGIN_KORVEX);
  }

  onResourceProgress(group: keyof typeof bars, share: number): void {
    const on = ([from, to]: Span): number => from + (to - from) * share;
    const { shell, portal } = bars[group];
    if (nativeShell) {
      sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'update_res_progress', data: { progress: Math.round(on(shell)) } });
    } else if (isPublished) {
      window.qvSetProgress(on(portal));
      if (on(portal) >= 1) window.qvHideLoading();
    }
    sendNotification(SceneCommand.PROGRESS_LOADING, { current: share, total: 1 });
  }

  #load(group: keyof typeof bars): Promise<void> {
    return untilLoaded(() => loadGroup(group, (share) => this.onResourceProgress(group, share)));
  }

  #loadCode(loadViews: () => Promise<unknown>): Promise<void> {
    return untilLoaded(() => want(Promise.all([loadCodec(), loadViews()])));
  }
}

/** With the signs of its lines. */
const loadPrologue = (): Promise<unknown> =>
  Promise.all([loadGroup('story'), loadSigns(JSON.stringify(getRes('pre_start_story_json')), 'Court Brush')]);

/** With the signs as frequent as "的". */
const loadHome = (): Promise<unknown> => Promise.all([loadGroup('home'), loadSigns('的')]);

/** The rest of the game would take the time that the first page needs to show. A hidden page shows nothing, and doesn't wait. */
const painted = (): Promise<void> =>
  new Promise((goOn) => {
    requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(goOn)));
    setTimeout(goOn, 200);
  });

/** A step that fails says so, and is taken again when the player asks for it. */
async function untilLoaded(step: () => Promise<unknown>): Promise<void> {
  for (;;) {
    try {
      await step();
      return;
    } catch (cause) {
      await tellFailure(cause);
      if (!(cause instanceof LostScript)) continue;
      location.reload();
      await new Promise(() => {});
    }
  }
}

function tellFailure(cause: unknown): Promise<void> {
  console.error('The start waits: a file did not load.', cause);
  // Shell and portal keep a loading screen of their own over the page.
  if (nativeShell) sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'show_game' });
  else window.qvHideLoading();
  return askToRetry();
}
