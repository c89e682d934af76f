import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { BlackShapeUI } from '../../shared/BlackShapeUI.ts';
import { wordPicture } from '../members/parts.ts';

/** Welcomes the founder of an alliance, or a new member. */
export class AllianceNewsDialogUI extends Box {
  readonly bg = this.add(BlackShapeUI, { name: 'welcome' });
  readonly createBox = this.add(Box, { centerX: 0, centerY: -100, width: 1000, height: 1000, visible: false });
  readonly lightImg = this.createBox.add(Image, {
    centerX: 0,
    centerY: 0,
    anchorX: 0.5,
    anchorY: 0.5,
    scale: 1.45,
    skin: 'def/assets/basic/gd_guest_unlock_light.png',
  });
  readonly createImg = this.createBox.add(Image, {
    centerX: 0,
    centerY: 0,
    width: 868,
    height: 350,
    skin: wordPicture('text_alliance_created.png'),
  });
  readonly joinBox = this.add(Image, {
    left: 0,
    right: 0,
    centerY: -100,
    skin: 'def/assets/basic/gd_bg_story_tips.png',
    visible: false,
  });
  readonly #words = this.joinBox.add(HBox, { centerX: 0, centerY: 0, space: 16 });
  readonly joinLab = this.#words.add(ConvertLabel, { fontSize: 50, color: '#ffffff', qvKey: '恭喜大人成功加入联盟' });
  readonly nameLab = this.#words.add(Label, { fontSize: 50, color: '#47ff00' });
}
