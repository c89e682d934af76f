import { BlackView } from '../../../app/widgets/BlackView.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, RichText } from '../../../kit/index.ts';
import { blueFrame, caption } from '../../shared/frames.ts';

const band = { left: 0, right: 0, centerY: 0, height: 450 } as const;
const ok = { centerX: 0, bottom: 44, width: 300, height: 100, skin: 'btn_yellow_big_png' } as const;
const block = { left: 80, right: 80, align: 'center' } as const;

/** News of the academy: a group has opened, a study has run its time, or somebody has taken the player's seat. */
export class AcademyNewsDialogUI extends Box {
  readonly backdrop = this.add(BlackView, { alpha: 0.6 });
  readonly createBox = this.add(Image, {
    centerX: 0,
    centerY: 0,
    scale: 1.1,
    skin: 'text_academy_created_png',
    mouseEnabled: false,
  });

  readonly finishBox = this.add(Image, { ...band, skin: 'def/assets/basic/gd_bg_story_tips.png', sizeGrid: '60,0,60,0' });
  readonly finishImg = this.finishBox.add(Image, { centerX: 0, top: -160, skin: 'text_academy_finished_png' });
  readonly finishLab = this.finishBox.add(ConvertLabel, {
    centerX: 0,
    top: 96,
    fontSize: 40,
    color: '#ffffff',
    qvKey: '恭喜大人完成本次编修',
  });
  readonly finishHtml = this.finishBox.add(RichText, {
    left: 0,
    right: 0,
    top: 190,
    align: 'center',
    wordWrap: true,
    leading: 8,
  });
  readonly finishBtn = this.finishBox.add(ScaleButton, ok);
  readonly finishBtnLab = this.finishBtn.add(ConvertLabel, { ...caption, qvKey: '确定' });

  readonly kickedBox = this.add(Image, {
    ...band,
    left: 20,
    right: 20,
    skin: blueFrame.qvBgImg,
    sizeGrid: blueFrame.qvBgImgGrid,
  });
  readonly kickerHtml = this.kickedBox.add(RichText, { ...block, top: 80 });
  readonly gainHtml = this.kickedBox.add(RichText, { ...block, top: 150 });
  readonly cooldownHtml = this.kickedBox.add(RichText, { ...block, top: 220 });
  readonly kickedBtn = this.kickedBox.add(ScaleButton, ok);
  readonly kickedBtnLab = this.kickedBtn.add(ConvertLabel, { ...caption, qvKey: '确定' });
}
