import { GirlIDConstant } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { PlayMp3Type } from '../app/sound.ts';
import { keep, readKept } from '../app/storage.ts';
import { type Sequel, sequel, type StoryRequest, StoryType } from '../app/story.ts';
import { qvConcatText } from '../app/text.ts';
import { busyUntil } from '../app/waiting.ts';
import { untilThere } from '../app/wayIn.ts';
import { GuideCommand } from '../home/GuideCommand.ts';
import { WivesCommand } from '../household/WivesCommand.ts';
import { listen, sendNotification } from '../mvc/index.ts';
import { ZUZori } from './account/ZUZori.ts';
import { GameCommand } from './GameCommand.ts';

const play = (pages: Pick<StoryRequest, 'option' | 'arr'>, ...notifications: readonly Sequel[]): void =>
  sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.Story, ...pages, loadingBlack: true, notifications });
const file = (res: string) => ({ option: { res } });

/**
 * The browser keeps, for each account and server, whether the opening story is still to be told. If the page is closed before its
 * end, the next login tells it.
 */
const openingKey = (server: string | undefined): string => `qvOpening_${ZUZori.userId}_${server}`;
const untold = 'untold';

/** Whether the player hasn't read the opening story to its end. */
export const isUntold = (server = ZUZori.serverId): boolean => readKept(openingKey(server)) === untold;
export const openingTold = (): void => void keep(openingKey(ZUZori.serverId), 'told');

/** The part of the opening story that comes before a new player creates his role. */
export function playPrologue(): void {
  keep(openingKey(ZUZori.serverId), untold);
  play(file('pre_start_story_json'), sequel(SceneCommand.SHOW_CREATE_ROLE_PAGE));
}

/** The part after the role is created: the new official is appointed. */
export function showStory(): void {
  sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.FuZhai);
  play(file('start_story_1_json'), sequel(SceneCommand.SHOW_ADD_LAVEL_SUCCESS, { callback: () => void showChongXinStory() }));
}

/** Shows the busy overlay until `what` has loaded and then calls `goOn`, unless the player has left the server meanwhile. */
async function bring(what: Promise<unknown>, goOn: () => void): Promise<void> {
  let hasLeft = false;
  const stop = listen(SceneCommand.CLEAR_ALL_PAGE, () => void (hasLeft = true));
  busyUntil(what);
  await what;
  stop();
  if (!hasLeft) goOn();
}

/** The official's first evening with his wife. As any page may open after it, all code has to be loaded first. */
const showChongXinStory = (): Promise<void> =>
  bring(untilThere('code'), () =>
    play(
      file('girl_chongxin_story_json'),
      sequel(SceneCommand.SHOW_HOME),
      sequel(WivesCommand.WIVES_SELECT_INFO, GirlIDConstant.se),
      sequel(SceneCommand.SHOW_CHONGXING, { GirlID: GirlIDConstant.se, Guide: true }),
    ),
  );

/** Shows one line of text before a night sky. Then the pages above the mansion close. */
export function playNight(): Promise<void> {
  const pieces = [qvConcatText('次日清晨AAA')];
  return bring(untilThere('home'), () =>
    play(
      { arr: [{ bg: 'first_night_png', noBlack: true, sections: [{ type: 'font', alpha: true, endBg: 'yd_6_png', pieces }] }] },
      sequel(SceneCommand.CLOSE_CHONGXING),
      sequel(SceneCommand.CLOSE_WIFE),
      sequel(SceneCommand.CLOSE_WIVES),
      sequel(GameCommand.SHOW_END_STORY),
    ),
  );
}

/** The first morning in office, after which the tutorial begins. */
export function showEndStory(): void {
  play(
    file('end_start_story_json'),
    sequel(GameCommand.OPENING_TOLD),
    sequel(GuideCommand.SHOW_GUIDE, GuideCommand.CLICK_STEWARD),
  );
}
