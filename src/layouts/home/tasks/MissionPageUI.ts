import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, HBox, Image, Label, List, VBox } from '../../../kit/index.ts';
import { inlay } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { MissionItemUI } from './MissionItemUI.ts';

/** The x of each chest over the activity bar: at the end of its fifth of the bar. */
export const chestPlaces = [110, 266, 426, 586, 747] as const;

export class MissionPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);

  readonly topG = this.add(HBox, { left: 26, top: 212, height: 236, space: 0, align: 'middle' });
  readonly todayG = this.topG.add(VBox, { width: 160, align: 'center', space: 4 });
  readonly todayTipsLab = this.todayG.add(ConvertLabel, { fontSize: 30, color: '#ecbe4a', qvKey: '今日活跃度' });
  readonly todayImg = this.todayG.add(Image, { width: 133, height: 133, skin: 'def/assets/mission/ic_mission_active.png' });
  readonly todyLab = this.todayG.add(Label, { fontSize: 40, color: '#fff09a' });
  readonly pbBox = this.topG.add(Box, { width: 808, height: 200 });
  readonly pb = this.pbBox.add(TweenProgressBar, {
    left: 0,
    right: 0,
    top: 116,
    height: 40,
    skin: 'def/assets/mission/bg_mission_pb.png',
  });
  readonly pbG = this.pbBox.add(Box, { left: 0, right: 0, top: 0, bottom: 0 });

  readonly listBg = this.add(Image, { ...inlay, left: 25, right: 25, top: 470, bottom: 40 });
  readonly missionList = this.listBg.add(new List(MissionItemUI), { centerX: 0, top: 20, bottom: 20, width: 985, spaceY: 5 });

  readonly closeBtn = this.add(CloseBtnUI);
}
