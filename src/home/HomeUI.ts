import { Channel } from '../../content/proto/messages.ts';
import type { PageHooks } from '../app/AppContainer.ts';
import { GameSize, isAllRoundScreen } from '../app/constants.ts';
import { PlayMp3Type } from '../app/sound.ts';
import { busyUntilSeen, lockUntil } from '../app/waiting.ts';
import { comeUpAnew, isDimmed, pause } from '../kit/index.ts';
import { HomePageUI } from '../layouts/home/HomePageUI.ts';
import { sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { ChatLine } from '../ui/common/ChatLine.ts';
import { NavigationBarUI } from '../ui/common/NavigationBarUI.ts';
import { ownName } from '../ui/common/own.ts';
import { GuideCommand } from './GuideCommand.ts';
import { HomeCommand } from './HomeCommand.ts';
import { HomeUIMediator } from './HomeUIMediator.ts';
import { tellNews } from './news.ts';
import { openDoors } from './screen/doors.ts';
import { Household } from './screen/Household.ts';
import { showMenuTips } from './screen/menuTips.ts';
import { SideButtons } from './screen/SideButtons.ts';
import { Signs } from './screen/Signs.ts';
import { SkyLanterns } from './screen/SkyLanterns.ts';
import { type Spot, spots } from './screen/spots.ts';
import { showTask } from './screen/TaskStrip.ts';
import { Vista } from './screen/Vista.ts';

/** Which scene to show: the mansion if `show` is true, else the world map. */
interface Opening {
  readonly show: boolean;
}

/** The hub of the game: the player comes here after the login and from every page. */
export class HomeUI extends HomePageUI implements PageHooks {
  static readonly VIEW_NAME = 'homeUI';
  readonly haveMask = true;
  readonly vistas = { home: new Vista(this.home.homePanel), map: new Vista(this.map.mapPanel) };
  readonly household = new Household(this.home);
  readonly signs = new Signs(this.map);
  readonly sideButtons = new SideButtons(this.home);
  readonly skyLanterns = new SkyLanterns(this.map);
  readonly chatLine = new ChatLine(this.chatG, Channel.ID.LOCAL);
  readonly navigationBar = this.infoG.add(new NavigationBarUI('HomeUI'), { left: 0, right: 0 });

  /** `onAppear` was called while another page covered this one. All but the music waits until this page shows again. */
  #isAwaited = false;

  constructor() {
    super();
    this.name = HomeUI.VIEW_NAME;
    for (const { panel } of Object.values(this.vistas)) panel.onScroll = () => this.checkArrowState();
    this.leftArrow.onTap(() => this.#look(-1));
    this.rightArrow.onTap(() => this.#look(1));
    this.resize();
    openDoors(this);
    new HomeUIMediator(this);
    void this.scrollPanel('steward');
    void this.scrollPanel('middle');
    this.updateMainTask();
    this.signs.checkWorldIconState();
    this.skyLanterns.updateFestival();
    // The scene that doesn't show is no child of this page, so it must be disposed of separately.
    this.onDispose(() => [this.home, this.map].forEach((scene) => scene.dispose()));
  }

  get isHomeShown(): boolean {
    return !!this.home.parent;
  }

  // Hooks

  onUpdate(opening: Opening): void {
    this.updateUserName();
    this.showHome(opening);
  }

  onShow(): void {
    this.navigationBar.onShow();
    // If the answer to a renaming got lost, no notice has told of the new name.
    this.updateUserName();
    this.checkMapHomeState();
    if (this.#isAwaited) this.onAppear();
  }

  onRenew(): void {
    this.updateUserName();
    this.updateMainTask();
    this.checkMapHomeState();
    if (!isDimmed(this)) tellNews(this.isHomeShown);
  }

  onAppear(): void {
    // The music changes at once, even if a page without music of its own still covers this one.
    sendNotification(GameCommand.PLAY_MUSIC, this.isHomeShown ? PlayMp3Type.FuZhai : PlayMp3Type.ShiJie);
    this.#isAwaited = !this.parent;
    if (this.#isAwaited) return;
    sendNotification(HomeCommand.SET_HOME_SHOW_STATE, this.isHomeShown);
    if (this.isHomeShown) sendNotification(GameCommand.SHOW_NOTICE);
    // Lets `onRenew` announce what the player has missed on other pages, as soon as nothing else is under way.
    sendNotification(GameCommand.RECORD_MOVED);
  }

  onDismiss(): void {
    this.navigationBar.onDismiss();
    this.signs.rest();
  }

  // The two scenes

  /** Shows the mansion or the world map. The other scene is taken off the display, so that nothing in it moves. */
  showHome({ show }: Opening): void {
    const [shown, other] = show ? [this.home, this.map] : [this.map, this.home];
    // From here on the same button leads back, so the second tap of a double tap must not press it.
    if (other.parent) comeUpAnew(this.moveBtnBox);
    other.removeSelf();
    if (this.children[0] !== shown) this.addChildAt(shown, 0);
    if (!show) void this.#bringMap();
    // If this page is just being opened, its `onAppear` follows later: a dialog that it opened already would end up below it.
    if (this.parent) this.onAppear();
    this.checkMapHomeState();
    this.checkArrowState();
    this.moveBtn.skin = show ? 'btn_go_out_png' : 'btn_come_in_png';
    this.moveBtn.ariaLabel = show ? '出府' : '回府';
  }

  /** Loads the middle part of the map before the outer ones, because the player sees it first. */
  async #bringMap(): Promise<void> {
    const { mapBg0, mapBg1, mapBg2 } = this.map.mapBgBox;
    mapBg0.visible = mapBg2.visible = false;
    await busyUntilSeen(mapBg1.skin);
    mapBg0.visible = mapBg2.visible = true;
  }

  resize(): void {
    const { width, height } = GameSize;
    for (const box of [this, this.home, this.map]) box.set({ width, height });
    // The tallest phones leave more room above the top bar.
    const stretch = isAllRoundScreen() ? GameSize.stretch : 1;
    this.userNameG.height = 87 * stretch;
    this.infoG.top = 83 * stretch;

    const { home, map } = this.vistas;
    if (home.fit(height)) {
      this.household.checkHomeTipsTween();
      sendNotification(GuideCommand.HOME_SCALE_UPDATE, home.scale);
    }
    this.home.fit(home.scale, this.infoG.top!);
    map.fit(height);
    sendNotification(GuideCommand.MAP_SCALE_UPDATE, map.scale);
    this.checkArrowState();
  }

  vistaOf(spot: Spot): Vista {
    return this.vistas[spots[spot][0]];
  }

  /** Scrolls a scene to a spot. Meanwhile the player can't change to the other scene. */
  async scrollPanel(spot: Spot): Promise<void> {
    this.moveBtnBox.locked = true;
    await this.vistaOf(spot).glideTo(spots[spot][1]);
    this.moveBtnBox.locked = false;
  }

  get #vista(): Vista {
    return this.vistas[this.isHomeShown ? 'home' : 'map'];
  }

  /** Scrolls the scene for an arrow's tap, unless it is being scrolled to a spot. */
  #look(way: -1 | 1): void {
    if (!this.moveBtnBox.locked) this.#vista.look(way);
  }

  checkArrowState(): void {
    const { panel } = this.#vista;
    this.leftArrow.visible = panel.scroll > 0;
    this.rightArrow.visible = panel.scroll < panel.maxScroll;
  }

  /** The tap that ended a story must not press what has come up under the finger. */
  forbidClick(): void {
    lockUntil(this, pause(this, 200));
  }

  // What depends on other features

  checkMapHomeState(): void {
    if (this.isHomeShown) this.household.checkHomeTipsTween();
    else this.signs.checkWorldIconState();
    this.checkMenuState();
    this.chatLine.updateChat();
  }

  checkMenuState(): void {
    showMenuTips(this);
    this.sideButtons.check();
  }

  updateUserName(): void {
    this.userNameLab.text = ownName();
  }

  updateMainTask(): void {
    showTask(this.home.mainlineTask);
  }
}
