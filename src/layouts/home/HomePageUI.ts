import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image } from '../../kit/index.ts';
import { ChatLineUI } from '../ui/common/ChatLineUI.ts';
import { HomeBtnUI } from './HomeBtnUI.ts';
import { MansionUI } from './screen/MansionUI.ts';
import { WorldMapUI } from './screen/WorldMapUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
/** The colour behind the bars. As it is opaque, browsers don't have to draw the scene there. */
const lacquer = '#2c1710';
const arrow = { centerY: 0, anchorX: 0.5, width: 64, height: 64, skin: 'ic_home_arrow_png' } as const;
const menuEntry = (name: string, picture: string): HomeBtnUI =>
  new HomeBtnUI(name, `zhs/assets/home/btn_${picture}.png`, [178, 161]);

/** The home screen: the mansion or the map, and the bars and buttons that belong to both. */
export class HomePageUI extends Box {
  readonly map = this.add(WorldMapUI);
  readonly home = this.add(MansionUI);

  readonly userNameG = this.add(Box, { left: 0, right: 0, top: 0, height: 87 });
  readonly userNameBg = this.userNameG.add(Image, { ...fill, skin: 'bg_home_name_png', color: lacquer });
  readonly userNameLab = this.userNameG.add(ConvertLabel, { centerX: 0, centerY: -6, fontSize: 40, color: '#ffffff' });
  readonly infoG = this.add(Box, { left: 0, right: 0, top: 83 });
  readonly moveBtnBox = this.add(Box, { top: -5, right: 35, width: 221, height: 114 });
  readonly moveBtn = this.moveBtnBox.add(ScaleButton, { width: 221, height: 114, skin: 'btn_go_out_png' });

  readonly chatG = this.add(ChatLineUI, { left: 0, right: 0, bottom: 195, height: 80 });

  readonly bottomBg = this.add(Image, { left: 0, right: 0, bottom: 0, height: 195, skin: 'bg_home_bottom_png', color: lacquer });
  readonly uiBtnG = this.add(HBox, { centerX: 0, bottom: 17, height: 161 });
  readonly guestBtn = this.uiBtnG.add(menuEntry('门客', 'guest'));
  readonly guestTipImg = this.guestBtn.addTip();
  readonly propBtn = this.uiBtnG.add(menuEntry('道具', 'prop'));
  readonly missionBtn = this.uiBtnG.add(menuEntry('任务', 'mission'));
  readonly missionTipImg = this.missionBtn.addTip();
  readonly achieveBtn = this.uiBtnG.add(menuEntry('成就', 'achieve'));
  readonly achieveTipImg = this.achieveBtn.addTip();
  readonly storeBtn = this.uiBtnG.add(menuEntry('商城', 'store'));
  readonly welfareBtn = this.uiBtnG.add(menuEntry('福利', 'welfare'));
  readonly welfareTipImg = this.welfareBtn.addTip();

  readonly leftArrow = this.add(ScaleButton, { ...arrow, left: 8, rotation: 180, ariaLabel: '向左看' });
  readonly rightArrow = this.add(ScaleButton, { ...arrow, right: 8, ariaLabel: '向右看' });
}
