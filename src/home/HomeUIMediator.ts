import { ActivityCommand } from '../activities/ActivityCommand.ts';
import { ApplicationConstants } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { LevelCommand } from '../campaign/LevelCommand.ts';
import { Mediator, notice, sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { ShareCommand } from '../net/ShareCommand.ts';
import { HomeCommand } from './HomeCommand.ts';
import type { HomeUI } from './HomeUI.ts';
import { MainTaskCommand } from './MainTaskCommand.ts';
import { heard } from './news.ts';
import { flyIntoBag } from './screen/flyIntoBag.ts';
import { listenForGuide } from './screen/guide.ts';
import { StoryUIMediator } from './story/StoryUIMediator.ts';

export class HomeUIMediator extends Mediator<HomeUI> {
  /** The gift for the first recharge has been claimed. From then on its button leads to the gifts of the VIP levels. */
  static readonly SHOW_VIP_GIFT_BTN = notice('HomeUIMediator_show_vip_gift_btn');

  protected override listen(): void {
    const { view } = this;
    this.on(ApplicationConstants.SET_SIZE, () => view.resize());
    for (const change of [
      HomeCommand.HOME_ASSET_UPDATE,
      HomeCommand.HOME_AFFAIR_UPDATE,
      HomeCommand.HOME_GIRLS_UPDATE,
      HomeCommand.HOME_MEIPO_UPDATE,
    ]) {
      this.on(change, () => view.household.checkHomeTipsTween());
    }
    this.on(HomeCommand.HOME_NURSERY_UPDATE, () => view.household.checkHomeTipsTween());
    for (const change of [HomeCommand.HOME_CAREER_UPDATE, HomeCommand.HOME_GUEST_UPDATE, LevelCommand.LEVEL_DATA_CHANGE]) {
      this.on(change, () => view.signs.checkWorldIconState());
    }
    for (const change of [
      HomeCommand.HOME_GUEST_UPDATE,
      HomeCommand.HOME_PROP_UPDATE,
      HomeCommand.HOME_MISSION_UPDATE,
      HomeCommand.HOME_ACHIEVE_UPDATE,
      HomeCommand.HOME_STORE_UPDATE,
      HomeCommand.HOME_ACTIVITY_UPDATE,
      HomeCommand.HOME_WELFARE_UPDATE,
      HomeCommand.HOME_MAIL_UPDATE,
    ]) {
      this.on(change, () => view.checkMenuState());
    }
    this.on(HomeCommand.HOME_CHAT_UPDATE, () => view.chatLine.updateChat());
    this.on(HomeCommand.UPDATE_USER_NAME, () => view.updateUserName());
    this.on(MainTaskCommand.UPDATE_MAIN_TASK, () => view.updateMainTask());
    // The social data hold the task of sharing the game, and gifts that have a button or a red dot here.
    this.on(ShareCommand.SOCIAL_DATA_UPDATE, () => {
      view.updateMainTask();
      view.checkMenuState();
    });
    this.on(ActivityCommand.DATA_LOTTERY_ACTIVITY_UPDATE, () => view.skyLanterns.updateFestival());
    this.on(HomeUIMediator.SHOW_VIP_GIFT_BTN, () => view.sideButtons.showVipGIftBtn());
    for (const next of heard) this.on(next, () => sendNotification(GameCommand.RECORD_MOVED));
    this.on(SceneCommand.SHOW_AWARD_ITEM_TWEEN, (flight) => void flyIntoBag(view.propBtn, flight));
    this.on(StoryUIMediator.STORY_JUMP_BTN_CLICK, () => view.forbidClick());

    listenForGuide(view, (step, point) => this.on(step, point));
  }
}
