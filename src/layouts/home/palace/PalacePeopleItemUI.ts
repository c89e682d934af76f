import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

/** A place in the throne hall: the player who holds a title, the title's name and his slogan. */
export class PalacePeopleItemUI extends Box {
  readonly peopleContentBox = this.add(Box, { centerX: 0, top: 600, bottom: 364, width: 900 });
  readonly peopleImg = this.peopleContentBox.add(Image, {
    centerX: 0,
    bottom: 0,
    width: 460,
    height: 690,
    skin: 'def/assets/world/palace/icon_palace_null.png',
  });

  readonly titleBox = this.peopleContentBox.add(Box, { right: 60, top: -175, width: 143, height: 436 });
  readonly peopleTitileImg = this.titleBox.add(Image, { centerX: 0, top: 0, width: 143, height: 407 });

  readonly peopleSloganBox = this.peopleContentBox.add(Image, {
    x: 450,
    y: 0,
    anchorX: 0.5,
    anchorY: 1,
    width: 425,
    height: 182,
    alpha: 0,
    skin: 'def/assets/world/palace/gd_bg_world_palace_chat.png',
  });
  readonly labBox = this.peopleSloganBox.add(Box, { left: 24, right: 24, top: 14, bottom: 40 });
  readonly peopleSloganLabel = this.labBox.add(ConvertLabel, {
    left: 0,
    right: 0,
    centerY: 0,
    fontSize: 32,
    color: '#4f2d1b',
    align: 'center',
    wordWrap: true,
    qvKey: 'tindrel',
  });

  constructor() {
    super();
    this.set({ width: 1080, top: 0, bottom: 0 });
  }
}
