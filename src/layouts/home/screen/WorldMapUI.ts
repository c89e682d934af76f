import { Box, Panel } from '../../../kit/index.ts';
import { BuildingUI } from './BuildingUI.ts';
import { CountryUI } from './CountryUI.ts';
import { HomeBtnUI } from '../HomeBtnUI.ts';

const small = [138, 148] as const;

/** The capital and the country round it. The buildings are painted in the map. */
export class WorldMapUI extends Box {
  /** It has the land's colour, because rounding may leave a thin line of it visible beside the map. */
  readonly mapPanel = this.add(Panel, { left: 0, right: 0, top: 0, bottom: 0, direction: 'x', color: '#a9b077', isScene: true });
  readonly mapBgBox = this.mapPanel.add(CountryUI);
  readonly mapContentBox = this.mapBgBox.add(Box, { x: 171, y: 323, width: 2158, height: 1269 });
  readonly royalPalaceBtn = this.#building('皇宫', 'palace', 1092, 287, 442, 400);
  readonly royalPalaceImg = this.royalPalaceBtn.addSign();
  readonly schoolBtn = this.#building('书院', 'school', 756, 443, 285, 214);
  readonly schoolImg = this.schoolBtn.addSign();
  readonly copyBtn = this.#building('副本', 'copy', -105, 630, 372, 278);
  readonly copyImg = this.copyBtn.addSign();
  readonly rankBtn = this.#building('排行', 'rank', 1455, 155, 239, 268);
  readonly rankImg = this.rankBtn.addSign();
  readonly imperialAcademyBtn = this.#building('翰林院', 'academy', 1525, 437, 318, 337);
  readonly academyImg = this.imperialAcademyBtn.addSign();
  readonly yamenBtn = this.#building('衙门', 'yamen', 406, 704, 301, 200);
  /** To the right of the watchtower, whose button would take taps on this sign. */
  readonly yamenImg = this.yamenBtn.addSign({ centerX: 44 });
  readonly restaurantBtn = this.#building('酒楼', 'restaurant', -1, 969, 306, 378);
  /** High enough that the chat doesn't cover the sign on the shortest screens. */
  readonly restaurantImg = this.restaurantBtn.addSign({ bottom: 120 });
  readonly homeBtn = this.#building('府邸', 'home', 1061, 688, 298, 291);
  readonly homeImg = this.homeBtn.addSign();
  readonly levelBtn = this.#building('关卡', 'level', 1342, 870, 302, 359);
  readonly levelImg = this.levelBtn.addSign();
  readonly allianceBtn = this.#building('联盟', 'alliance', 1789, 729, 339, 350);
  readonly allianceImg = this.allianceBtn.addSign();
  readonly crusadeBtn = this.#building('讨伐', 'crusade', 261, 847, 260, 400);
  readonly crusadeImg = this.crusadeBtn.addSign();
  readonly cellBtn = this.#building('牢房', 'cell', 1932, 472, 241, 297);
  readonly cellImg = this.cellBtn.addSign();
  readonly searchBtn = this.#building('寻访', 'search', 196, 591, 257, 200);
  readonly searchImg = this.searchBtn.addSign();
  readonly businessBtn = this.#building('通商', 'business', 118, 386, 238, 194);
  readonly businessImg = this.businessBtn.addSign();

  readonly settingBtn = this.add(new HomeBtnUI('设置', 'zhs/assets/home/btn_setting.png', small), { left: 30, bottom: 310 });
  readonly mailsBtn = this.add(new HomeBtnUI('书信', 'zhs/assets/home/btn_mails.png', small), { left: 30, bottom: 480 });
  readonly mailTipImg = this.mailsBtn.addTip();

  #building(name: string, picture: string, x: number, y: number, width: number, height: number): BuildingUI {
    return this.mapContentBox.add(new BuildingUI(name, picture), { x, y, width, height });
  }
}
