import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { takenStamp } from '../../shared/takenStamp.ts';
import { bigButton, bigCaption } from '../parts.ts';

const text = { fontSize: 36, color: '#f0e9de' } as const;

/** The common part of pages with rank rewards: the player's rank, and below it the buttons for the ranking and for his reward. */
export class RankRewardsUI extends Box {
  readonly bgImg = this.add(Image, { left: 0, right: 0, top: 0, bottom: 0, sizeGrid: '400,0,100,0' });
  readonly bottomBar = this.add(Image, { left: 0, right: 0, bottom: 0, height: 246, skin: 'bg_list_activity_bottom_png' });
  readonly myRankBox = this.bottomBar.add(HBox, { centerX: -270, top: 50 });
  readonly myRankTitleLab = this.myRankBox.add(ConvertLabel, { ...text, qvKey: '我的排名', qvRightKey: '：' });
  readonly myRank = this.myRankBox.add(Label, { ...text, color: '#00ff00' });
  readonly myStatusLab = this.bottomBar.add(ConvertLabel, {
    ...text,
    centerX: 270,
    top: 50,
    color: '#ababab',
    qvKey: '尚未达到领奖时间',
  });
  readonly rankBtn = this.bottomBar.add(ScaleButton, { ...bigButton, centerX: -270, bottom: 34 });
  readonly rankLabel = this.rankBtn.add(ConvertLabel, bigCaption);
  readonly getItemBox = this.bottomBar.add(Box, { centerX: 270, bottom: 34, width: 303, height: 100 });
  readonly getBtn = this.getItemBox.add(ScaleButton, { ...bigButton, disabled: true });
  readonly getBtnLab = this.getBtn.add(ConvertLabel, { ...bigCaption, qvKey: '领取奖励' });
  readonly gettedImg = this.getItemBox.add(Image, { ...takenStamp, centerX: 0, centerY: -20 });
  readonly closeBtn = this.add(CloseBtnUI, { top: -20 });
}
