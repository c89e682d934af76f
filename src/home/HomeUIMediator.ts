import { ActivityCommand } from '../activities/ActivityCommand.ts';
import { ApplicationConstants } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { LevelCommand } from '../campaign/LevelCommand.ts';
import { AcademyCommand } from '../gatherings/AcademyCommand.ts';
import { Mediator, notice } from '../mvc/index.ts';
import { ShareCommand } from '../net/ShareCommand.ts';
import { HomeCommand } from './HomeCommand.ts';
import type { HomeUI } from './HomeUI.ts';
import { MainTaskCommand } from './MainTaskCommand.ts';
import { listenForGuide } from './screen/guide.ts';

export class HomeUIMediator extends Mediator<HomeUI> {
  /** The scene has another scale: the step that points into it has to be found again. */
  static readonly SCROLL_TO_HOME_MIDDLE = notice('HomeUIMediator_scroll_to_home_middle');
  static readonly SCROLL_TO_GIRL = notice('HomeUIMediator_scroll_to_girl');
  static readonly SCROLL_TO_CHILDREN = notice('HomeUIMediator_scroll_to_children');
  static readonly SCROLL_TO_MEIPO = notice('HomeUIMediator_scroll_to_meipo');
  static readonly SCROLL_TO_LEVEL = notice('HomeUIMediator_scroll_to_level');
  static readonly SCROLL_TO_CELL = notice('HomeUIMediator_scroll_to_cell');
  /** While the tutorial points at something the player doesn't move the scene. */
  static readonly FORBID_SCROLL_HOME = notice('HomeUIMediator_forbid_scroll_home');
  static readonly FORBID_SCROLL_MAP = notice('HomeUIMediator_forbid_scroll_map');
  static readonly ALLOW_SCROLL_HOME = notice('HomeUIMediator_allow_scroll_home');
  static readonly ALLOW_SCROLL_MAP = notice('HomeUIMediator_allow_scroll_map');
  /** The gift for the first recharge is taken: the VIP levels' gifts take its place. */
  static readonly SHOW_VIP_GIFT_BTN = notice('HomeUIMediator_show_vip_gift_btn');
  static readonly CHECK_UNLOCK_GIRL = notice('HomeUIMediator_check_unlock_girl');

  protected override listen(): void {
    const { view } = this;
    this.on(ApplicationConstants.SET_SIZE, () => view.resize());
    for (const change of [
      HomeCommand.HOME_ASSET_UPDATE,
      HomeCommand.HOME_AFFAIR_UPDATE,
      HomeCommand.HOME_GIRLS_UPDATE,
      HomeCommand.HOME_MEIPO_UPDATE,
    ]) {
      this.on(change, () => view.household.check());
    }
    this.on(HomeCommand.HOME_NURSERY_UPDATE, () => view.household.check());
    for (const change of [HomeCommand.HOME_CAREER_UPDATE, HomeCommand.HOME_GUEST_UPDATE, LevelCommand.LEVEL_DATA_CHANGE]) {
      this.on(change, () => view.signs.check());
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
    this.on(HomeCommand.HOME_CHAT_UPDATE, () => view.chatLine.update());
    this.on(HomeCommand.UPDATE_USER_NAME, () => view.updateUserName());
    this.on(MainTaskCommand.UPDATE_MAIN_TASK, () => view.updateMainTask());
    this.on(ShareCommand.SOCIAL_DATA_UPDATE, () => view.updateMainTask());
    this.on(ActivityCommand.DATA_LOTTERY_ACTIVITY_UPDATE, () => view.skyLanterns.update());
    this.on(AcademyCommand.ENTER_ACADEMY_GROUP_STATUS, (status) => view.enterAcademyGroupStatus(status));
    this.on(HomeUIMediator.SHOW_VIP_GIFT_BTN, () => view.sideButtons.showGift());
    this.on(HomeUIMediator.CHECK_UNLOCK_GIRL, () => view.checkUnlockGirl());
    this.on(SceneCommand.CLOSE_STORY, () => view.forbidClick());

    listenForGuide(view, (step, point) => this.on(step, point));
    this.on(HomeUIMediator.SCROLL_TO_GIRL, () => void view.scrollPanel('wives'));
    this.on(HomeUIMediator.SCROLL_TO_LEVEL, () => void view.scrollPanel('campaign'));
    this.on(HomeUIMediator.SCROLL_TO_CELL, () => void view.scrollPanel('prison'));
    this.on(HomeUIMediator.FORBID_SCROLL_HOME, () => (view.vistas.home.isLocked = true));
    this.on(HomeUIMediator.FORBID_SCROLL_MAP, () => (view.vistas.map.isLocked = true));
    this.on(HomeUIMediator.ALLOW_SCROLL_HOME, () => (view.vistas.home.isLocked = false));
    this.on(HomeUIMediator.ALLOW_SCROLL_MAP, () => (view.vistas.map.isLocked = false));
  }
}
