import { GirlIDConstant } from '../app/constants.ts';
import { loadGroup } from '../app/resources.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { PlayMp3Type, sounds } from '../app/sound.ts';
import { StoryType } from '../app/story.ts';
import { qvConcatText } from '../app/text.ts';
import { GuideCommand } from '../home/GuideCommand.ts';
import { WivesCommand } from '../household/WivesCommand.ts';
import { sendNotification } from '../mvc/index.ts';

const play = (res: string, onEnd: () => void): void =>
  sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.Story, option: { res }, loadingBlack: true, onEnd });

/** Before a new player chooses who to be. */
export const playPrologue = (): void => play('pre_start_story_json', () => sendNotification(SceneCommand.SHOW_CREATE_ROLE_PAGE));

/** A new official comes home: the appointment, and the first evening with his wife, whose end leads on to `playMorning`. */
export function playFirstEvening(): void {
  sounds.playMusic(PlayMp3Type.FuZhai);
  // What the appointment shows comes while the player reads.
  loadGroup('userinfo').catch((cause: unknown) => console.warn('The pictures of the appointment come later.', cause));
  play('start_story_1_json', () => sendNotification(SceneCommand.SHOW_ADD_LAVEL_SUCCESS, { callback: playEvening }));
}

function playEvening(): void {
  play('girl_chongxin_story_json', () => {
    sendNotification(SceneCommand.SHOW_HOME);
    sendNotification(WivesCommand.WIVES_SELECT_INFO, GirlIDConstant.se);
    sendNotification(SceneCommand.SHOW_CHONGXING, { GirlID: GirlIDConstant.se, Guide: true });
  });
}

/** One line on black, behind which the morning waits. */
export function playNight(onEnd: () => void): void {
  const pieces = [qvConcatText('次日清晨AAA')];
  const night = { bg: '', noBlack: true, sections: [{ type: 'font', alpha: true, endBg: 'yd_6_png', pieces }] } as const;
  sendNotification(SceneCommand.SHOW_STORY, { type: StoryType.Story, arr: [night], loadingBlack: true, onEnd });
}

/** The first morning in office; then the tutorial takes the player by the hand. */
export function playMorning(): void {
  play('end_start_story_json', () => sendNotification(GuideCommand.SHOW_GUIDE, GuideCommand.CLICK_STEWARD));
}
