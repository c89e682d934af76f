/*
 * Builds the study hall: a scrolling panel with the floor, the master and the seats, and a fixed
 * bar below it with the seat count and two buttons. The mats are drawn once for all ten places,
 * while the list shows the seats it is given. Both use the same grid, so a change to the size or
 * spacing of the seats has to be made in both.
 */
import { alive } from '../../../app/widgets/alive.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, List, Panel } from '../../../kit/index.ts';
import { caption } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { SchoolItemUI } from './SchoolItemUI.ts';

const barHeight = 100;
const places = 10;

/** The study hall with its rows of seats. */
export class SchoolPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);
  readonly panel = this.add(Panel, { left: 0, right: 0, top: 177, bottom: 0, isScene: true });
  /** Only the floor is stretched, as far as there are seats. */
  readonly bgImg = this.panel.add(Image, { centerX: 0, top: 0, width: 1080, skin: 'gd_bg_school_jpg', sizeGrid: '690,0,10,0' });
  /** The mats that mark all places for desks, also those that aren't built yet. */
  readonly mats = this.bgImg.add(Box, { left: 0, right: 0, top: 0, bottom: 0, clip: true });
  readonly masterImg = alive(this.bgImg.add(Image, { centerX: 0, top: 396, skin: 'gd_school_master_png' }), 'breathe');
  /**
   * Two seats of 470 with a gap of 90 are 1030 wide. The negative spacing sets rows 600 - 220 =
   * 380 apart, so that they overlap. Scrolling by touch is off here because the panel around the
   * list does it.
   */
  readonly list = this.panel.add(new List(SchoolItemUI), {
    centerX: 0,
    top: 350,
    width: 1030,
    repeatX: 2,
    spaceX: 90,
    spaceY: -220,
    touchScroll: false,
  });

  readonly bottomBar = this.add(Box, { left: 0, right: 0, bottom: 0, height: barHeight, color: 'rgb(20 12 10 / .82)' });
  readonly seatLab = this.bottomBar.add(Label, { left: 40, centerY: 0, fontSize: 36, color: '#ffe9a8' });
  readonly addBtn = this.bottomBar.add(ScaleButton, {
    left: 330,
    centerY: 0,
    anchorX: 0.5,
    width: 70,
    height: 74,
    skin: 'def/assets/basic/btn_add.png',
    ariaLabel: '扩展席位',
  });
  readonly oneKeyBtn = this.bottomBar.add(ScaleButton, {
    right: 40,
    centerY: 0,
    width: 272,
    height: 90,
    skin: 'btn_yellow_big_png',
  });
  readonly oneKeyLab = this.oneKeyBtn.add(ConvertLabel, { ...caption, qvKey: '一键完成' });
  /**
   * Stands at the same right edge as the button for finishing all, and both are visible at first;
   * the owner has to show one of them.
   */
  readonly tipLab = this.bottomBar.add(ConvertLabel, { right: 40, centerY: 0, fontSize: 32, qvKey: '*席位达到5个解锁一键完成' });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.dialog.title.qvKey = '书院';
    for (let place = 0; place < places; place++) {
      // Even places go left and odd ones right. Place 3, for example, gets 280 and 770 + 1 * 380 =
      // 1150. The step of 380 is that of the list's rows, and the 560 between the columns is a
      // seat plus its gap. Mats below the end of the floor are cut off by the box's clipping.
      const [centerX, top] = [place % 2 ? 280 : -280, 770 + Math.floor(place / 2) * 380];
      this.mats.add(Image, { centerX, top, skin: 'bg_school_mat_png' });
    }
  }
}
