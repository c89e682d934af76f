import { startStage, stage } from '../kit/index.ts';
import { sendNotification } from '../mvc/index.ts';
import { ZUZori } from '../net/account/ZUZori.ts';
import { getPlatform } from '../net/account/ZUZoriUtil.ts';
import { loadCodec } from '../net/codec.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { ServerCommand } from '../net/ServerCommand.ts';
import { AppContainer } from './AppContainer.ts';
import { ApplicationConstants, Version } from './constants.ts';
import { isMiniGame, nativeShell } from './environment.ts';
import { getRes, initResources, loadReses, loadGroup } from './resources.ts';
import { SceneCommand } from './SceneCommand.ts';
import { PayLang, Platform, isVersioned } from './settings.ts';
import { askToRetry } from './askToRetry.ts';
import { type Feature, startUp } from './startUp.ts';
import { installTexts, showAsWritten } from './text.ts';

/** Below this much memory the native shell lets go of pictures early. */
const littleMemory = 1048576;

/** Of the group "preload", what the server page can't be shown without: it comes ahead of the rest. */
const firstPage = ['text_config_json', 'bg_game_jpg', 'bg_game_icon_png', 'server_atlas', 'server_atlas_zhs'];

type Share = (share: number) => void;

/** Starts the client: stage, facade, resources; then the account login takes over. `loadViews` fetches the pages behind the first. */
export async function startGame(features: readonly Feature[], loadViews: () => Promise<unknown>): Promise<void> {
  startStage({
    onResize: () => sendNotification(ApplicationConstants.SET_SIZE),
    onVisible: () => sendNotification(GameCommand.REQ_HELLO),
  });
  startUp(stage.add(AppContainer), features);
  if (nativeShell) await meetShell(nativeShell);
  else if (!isMiniGame) ZUZori.lang_pay = PayLang.RMB;

  await untilLoaded(() => initResources(Version.add.slice(1)));
  sendNotification(GameCommand.INIT_MUSIC);
  await untilLoaded(() => loadReses(firstPage));
  showServerPage();
  await painted();
  await untilLoaded(() => loadGroup('preload', report([0, 0.3], [0.2, 0.5])));
  await untilLoaded(async () => {
    await Promise.all([loadCodec(), loadViews(), loadGroup('basic', report([0.3, 1], [0.5, 1]))]);
  });
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
  sendNotification(ServerCommand.LOGIN_KORVEX);
}

/** The rest of the game would take the time that the first page needs to show. A hidden page shows nothing, and doesn't wait. */
const painted = (): Promise<void> =>
  new Promise((goOn) => {
    requestAnimationFrame(() => setTimeout(goOn));
    setTimeout(goOn, 200);
  });

/** A step that fails says so, and is taken again when the player asks for it. */
async function untilLoaded(step: () => Promise<void>): Promise<void> {
  for (;;) {
    try {
      return await step();
    } catch (cause) {
      console.error('The start waits: a file did not load.', cause);
      await askToRetry();
    }
  }
}

/** Nothing loads before the shell has said which channel and which language this is. */
function meetShell(shell: NonNullable<typeof nativeShell>): Promise<void> {
  if (isVersioned) shell.alertOnError = false;
  if (shell.totalMemory < littleMemory) shell.imageReleaseInterval = 10_000;
  sendNotification(GameCommand.INIT_NATIVE);
  return new Promise((goOn) => {
    sendNotification(GameCommand.ONGAME_INFO_CALLBACK, goOn);
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'get_game_info' });
    shell.onBackKey = () => sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'back_click' });
  });
}

/** Tells the shell or the portal around the page how far a group has come, each on its own scale. */
function report(shell: readonly [number, number], portal: readonly [number, number]): Share {
  const on = ([from, to]: readonly [number, number], share: number): number => from + (to - from) * share;
  return (share) => {
    if (nativeShell) {
      const progress = Math.round(100 * on(shell, share));
      sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'update_res_progress', data: { progress } });
    } else if (isVersioned) {
      window.qvSetProgress(on(portal, share));
      if (on(portal, share) >= 1) window.qvHideLoading();
    }
    sendNotification(SceneCommand.PROGRESS_LOADING, { current: share, total: 1 });
  };
}

function showServerPage(): void {
  installTexts(getRes('text_config_json') as Parameters<typeof installTexts>[0]);
  if (ZUZori.lang_pay === PayLang.RMB) showAsWritten('¥');
  if (nativeShell) {
    sendNotification(GameCommand.SEND_MSG_2_NATIVE, { type: 'game_start' });
  } else {
    Platform.current = getPlatform()!;
    sendNotification(ServerCommand.INIT_ZUZORI);
  }
  sendNotification(ServerCommand.RESOURCE_LOAD_COMPLETE);
}
