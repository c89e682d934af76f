/*
 * Shows who was met on a visit: a large picture in an ornate frame, a name plate, a description
 * over the lower part, and the reward below the frame. It is a plain `Box` with its own dark
 * ground, and it uses `DialogBox` for the frame alone, without a close button.
 */
import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Box, Image, Label } from '../../../kit/index.ts';

/**
 * The border of the frame is 22 wide, which leaves 960 of 1004 for the picture.
 */
const inFrame = { left: 22, right: 22, top: 22, bottom: 22 } as const;

/** The result of a visit: the person met, and the reward. */
export class SearchInfoDialogUI extends Box {
  readonly blackView = this.add(BlackView, { alpha: 0.8 });
  readonly infoBox = this.add(Box, { centerX: 0, centerY: 0, width: 1004, height: 1004 });
  readonly bgImg = this.infoBox.add(Image, inFrame);
  /**
   * Clipping cuts off whatever part of the person's picture is larger than the inside of the
   * frame.
   */
  readonly iconPanel = this.infoBox.add(Box, { ...inFrame, clip: true });
  readonly iconImg = this.iconPanel.add(Image, { centerX: 0, bottom: 0 });
  readonly descBox = this.infoBox.add(Box, { left: 22, right: 22, bottom: 22, height: 150, color: 'rgb(0 0 0 / .7)' });
  readonly descLab = this.descBox.add(Label, {
    left: 40,
    right: 40,
    centerY: 0,
    fontSize: 34,
    leading: 10,
    color: '#ffffff',
    wordWrap: true,
  });
  /**
   * Added after the picture and the description, so the frame follows them in the order of
   * children.
   */
  readonly dialogBox = this.infoBox.add(DialogBox, {
    qvBgImg: 'def/assets/world/search/bg_world_search_dialog_kuang.png',
    qvTitleBgImg: 'def/assets/basic/bg_dialog_title_red.png',
    qvShowClose: false,
  });
  readonly nameBox = this.infoBox.add(Image, {
    right: 70,
    top: 90,
    width: 72,
    height: 293,
    skin: 'def/assets/basic/gd_guest_name.png',
    sizeGrid: '90,0,90,0',
  });
  readonly nameLab = this.nameBox.add(Label, { centerX: 0, centerY: 0, fontSize: 38, color: '#ffffff', align: 'center' });
  /**
   * At 1030 it starts 26 below the lower edge of `infoBox`, so that box must not clip its
   * children.
   */
  readonly resultBox = this.infoBox.add(Image, {
    centerX: 0,
    top: 1030,
    width: 650,
    height: 80,
    skin: 'def/assets/basic/bg_dialog_content_blue.png',
    sizeGrid: '20,20,20,20',
  });
  readonly resultLab = this.resultBox.add(ConvertLabel, { centerX: 0, centerY: 0, fontSize: 36 });
}
