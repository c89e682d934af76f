import { GirlIDConstant } from '../app/constants.ts';
import { loadGroup } from '../app/resources.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { PlayMp3Type } from '../app/sound.ts';
import { type Sequel, sequel, type StoryRequest, StoryType } from '../app/story.ts';
import { qvConcatText } from '../app/text.ts';
import { GuideCommand } from '../home/GuideCommand.ts';
import { WivesCommand } from '../household/WivesCommand.ts';
import { sendNotification } from '../mvc/index.ts';
import { GameCommand } from './GameCommand.ts';

const play = (pages: Pick<StoryRequest, 'option' | 'arr'>, ...notifications: readonly Sequel[]): void =>
  sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.Story, ...pages, loadingBlack: true, notifications });
const file = (res: string) => ({ option: { res } });

/** Before a new player chooses who to be. */
export const playPrologue = (): void => play(file('pre_start_story_json'), sequel(SceneCommand.SHOW_CREATE_ROLE_PAGE));

/** A new official hears that he has passed, and is appointed. */
export function showStory(): void {
  sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.FuZhai);
  // What the appointment shows comes while the player reads.
  loadGroup('userinfo').catch((cause: unknown) => console.warn('The pictures of the appointment come later.', cause));
  play(file('start_story_1_json'), sequel(SceneCommand.SHOW_ADD_LAVEL_SUCCESS, { callback: showChongXinStory }));
}

/** His first evening with his wife. */
function showChongXinStory(): void {
  play(
    file('girl_chongxin_story_json'),
    sequel(SceneCommand.SHOW_HOME),
    sequel(WivesCommand.WIVES_SELECT_INFO, GirlIDConstant.se),
    sequel(SceneCommand.SHOW_CHONGXING, { GirlID: GirlIDConstant.se, Guide: true }),
  );
}

/** One line under the stars, behind which the morning waits. */
export function playNight(): void {
  const pieces = [qvConcatText('次日清晨AAA')];
  play(
    { arr: [{ bg: 'first_night_png', noBlack: true, sections: [{ type: 'font', alpha: true, endBg: 'yd_6_png', pieces }] }] },
    sequel(SceneCommand.CLOSE_CHONGXING),
    sequel(SceneCommand.CLOSE_WIFE),
    sequel(SceneCommand.CLOSE_WIVES),
    sequel(GameCommand.SHOW_END_STORY),
  );
}

/** The first morning in office; then the tutorial takes the player by the hand. */
export function showEndStory(): void {
  play(file('end_start_story_json'), sequel(GuideCommand.SHOW_GUIDE, GuideCommand.CLICK_STEWARD));
}
