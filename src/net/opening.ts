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

/** Goes by account and server: when the answer to his making comes, the page may be gone. */
const openingKey = (server: string | undefined): string => `qvOpening_${ZUZori.userId}_${server}`;
const untold = 'untold';

/** Whether the player has yet to hear how he came into office. */
export const isUntold = (server = ZUZori.serverId): boolean => readKept(openingKey(server)) === untold;
export const openingTold = (): void => void keep(openingKey(ZUZori.serverId), 'told');

/** Before a new player chooses who to be. */
export function playPrologue(): void {
  keep(openingKey(ZUZori.serverId), untold);
  play(file('pre_start_story_json'), sequel(SceneCommand.SHOW_CREATE_ROLE_PAGE));
}

/** A new official hears that he has passed, and is appointed. */
export function showStory(): void {
  sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.FuZhai);
  play(file('start_story_1_json'), sequel(SceneCommand.SHOW_ADD_LAVEL_SUCCESS, { callback: () => void showChongXinStory() }));
}

/** The player sees that something is coming, and goes on when it is there, unless he has left the server meanwhile. */
async function bring(what: Promise<unknown>, goOn: () => void): Promise<void> {
  let hasLeft = false;
  const stop = listen(SceneCommand.CLEAR_ALL_PAGE, () => void (hasLeft = true));
  busyUntil(what);
  await what;
  stop();
  if (!hasLeft) goOn();
}

/** His first evening with his wife. From here on any page may open. */
const showChongXinStory = (): Promise<void> =>
  bring(untilThere('code'), () =>
    play(
      file('girl_chongxin_story_json'),
      sequel(SceneCommand.SHOW_HOME),
      sequel(WivesCommand.WIVES_SELECT_INFO, GirlIDConstant.se),
      sequel(SceneCommand.SHOW_CHONGXING, { GirlID: GirlIDConstant.se, Guide: true }),
    ),
  );

/** One line under the stars, behind which the mansion waits. */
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

/** The first morning in office; then the tutorial takes the player by the hand. */
export function showEndStory(): void {
  play(
    file('end_start_story_json'),
    sequel(GameCommand.OPENING_TOLD),
    sequel(GuideCommand.SHOW_GUIDE, GuideCommand.CLICK_STEWARD),
  );
}
