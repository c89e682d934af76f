import { alive } from '../../../app/widgets/alive.ts';
import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
const pinnedInTheMiddle = { anchorX: 0.5, anchorY: 0.5 };

/** Celebrates a promotion: the official on the palace stairs, and below him a scroll that unrolls and names his rank. */
export class AddLavelSuccessPageUI extends Box {
  readonly bgBox = this.add(BlackView);
  readonly containBox = this.add(Box, fill);
  readonly bgImg = this.containBox.add(Image, { ...fill, skin: 'def/assets/user/gd_bg_user_addlevel_success.jpg' });
  readonly rotateImg = alive(
    this.containBox.add(Image, {
      ...pinnedInTheMiddle,
      centerX: 0,
      top: 330,
      width: 1073,
      height: 1073,
      skin: 'def/assets/user/light_user_addlevel.png',
    }),
    'turn',
    { seconds: 20 },
  );
  readonly iconBox = this.containBox.add(Box, { centerX: 0, bottom: 300 });
  readonly titleImg = this.containBox.add(Image, {
    ...pinnedInTheMiddle,
    centerX: 0,
    top: 50,
    width: 928,
    height: 276,
    skin: 'zhs/assets/user/text_user_addlevel_success.png',
  });
  readonly levelBox = this.containBox.add(Box, { left: 40, bottom: 790, width: 168, height: 333 });
  readonly levelTipImg = this.levelBox.add(Image, { ...fill, ...pinnedInTheMiddle });

  readonly bottomBox = this.containBox.add(Box, { centerX: 0, bottom: 0, width: 135, height: 740 });
  /** Cuts the scroll off at its lower rod, so that no text shows below it. */
  readonly scrollBox = this.bottomBox.add(Box, { left: 0, right: 14, top: 20, bottom: 90, clip: true });
  readonly scrollImg = this.scrollBox.add(Image, {
    left: 0,
    top: 0,
    bottom: 0,
    width: 1025,
    skin: 'def/assets/user/bg_user_addlevel_scroll.png',
    sizeGrid: '60,0,60,0',
  });
  readonly upTitleTipImg = this.scrollImg.add(Image, { centerX: 0, top: 64 });
  readonly privilegeImg = this.scrollImg.add(Image, {
    centerX: 0,
    top: 146,
    scale: 0.8,
    skin: 'zhs/assets/user/text_user_addlevel_privilege.png',
  });
  readonly panel = this.scrollImg.add(Box, { centerX: 0, top: 242, width: 450 });
  readonly rodImg = this.bottomBox.add(Image, {
    right: 0,
    top: 20,
    bottom: 90,
    width: 44,
    skin: 'def/assets/user/ic_user_addlevel_scroll.png',
    sizeGrid: '40,0,40,0',
  });

  readonly tipsLab = this.containBox.add(ConvertLabel, {
    centerX: 0,
    bottom: 30,
    fontSize: 36,
    visible: false,
    qvKey: '点击任意处前往...',
  });
  readonly btn = this.add(Box, fill);

  constructor() {
    super();
    this.set(fill);
  }
}
