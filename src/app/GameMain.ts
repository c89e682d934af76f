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

/** With less memory than this the native shell frees pictures early. */
const littleMemory = 1048576;

/** The files of the group "preload" that the server page shows first. They are loaded before the others. */
const firstPage = [
  'text_config_json',
  'bg_game_jpg',
  'bg_game_icon_png',
  'logo_png',
  'bg_server_btn_png',
  'btn_server_start_png',
];

type Span = readonly [from: number, to: number];
/** The part of the progress bar that each group fills: on the native shell's bar, and on that of a portal around the page. */
const bars = {
  preload: { shell: [0, 30], portal: [0.2, 0.5] },
  basic: { shell: [30, 100], portal: [0.5, 1] },
} as const;

/** Functions that load the code of later pages: of the few that a new player sees first, and of all. */
interface LaterViews {
  readonly opening: () => Promise<unknown>;
  readonly all: () => Promise<unknown>;
}

/** Starts the client: stage, facade, resources; then the account login takes over. */
export class GameMain {
  readonly appContainer = new AppContainer();
  readonly #views: LaterViews;
  /** Whether the start has begun, in case the shell sends its information twice. */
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

  /** Asks the native shell for channel and language, and waits for the answer before anything is loaded. */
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
    // The first page may show its texts in another font until this one has come. The group "preload" waits for it.
    void loadFamily('Court Serif');
    await untilLoaded(() => loadReses(firstPage));
    // Everything is asked for now, so that the line isn't idle between the steps. Failures are ignored here: the later steps load the
    // same files again, and tell the player.
    void Promise.allSettled([loadFamily('Court Brush'), loadGroup('preload'), loadGroup('basic')]);
    this.onPreLoadComplete();
    void painted().then(() => {
      // If the page couldn't be built, `steps` stays, with a message that tells why.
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
      // The rest is loaded while the player reads the page.
      void painted().then(() => this.#loadRest(letMusicPlay));
    });
    // The pages of the mansion's menu and the map are built while the player looks around the mansion. A new player needs only the first
    // two pages before he goes to the map.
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
    // Failures are ignored here: the files are loaded again when they are needed, and the player is told then.
    const bear = (): void => {};
    await Promise.all(isNew ? [loadCodec(), opening(), loadPrologue()] : [loadCodec(), all(), loadHome()])
      .then(codec)
      .catch(bear);
    // On a weak line the music would slow down the scenes of a new player's story, so it waits until he is home.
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

/** Loads the prologue and the parts of the fonts that its texts need. */
const loadPrologue = (): Promise<unknown> =>
  Promise.all([loadGroup('story'), loadSigns(JSON.stringify(getRes('pre_start_story_json')), 'Court Brush')]);

/** Loads the mansion and the part of the font with the most frequent characters, to which "的" belongs. */
const loadHome = (): Promise<unknown> => Promise.all([loadGroup('home'), loadSigns('的')]);

/**
 * Waits until the first page has been painted, because loading the rest would slow it down. A hidden page isn't painted, so it doesn't
 * wait.
 */
const painted = (): Promise<void> =>
  new Promise((goOn) => {
    requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(goOn)));
    setTimeout(goOn, 200);
  });

/** Runs a step of the start. If it fails the player is asked whether to try again. */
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
