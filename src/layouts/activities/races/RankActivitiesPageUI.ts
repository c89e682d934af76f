import { Box, Image, List } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { StewardNoteUI } from '../../shared/StewardNoteUI.ts';
import { overNote } from '../parts.ts';
import { RankActivitiesItemUI } from './RankActivitiesItemUI.ts';

export class RankActivitiesPageUI extends Box {
  readonly bgImg = this.add(SceneryUI, { skin: 'bg_list_activities_jpg' });
  readonly podiumImg = this.add(Image, { centerX: 0, bottom: 0, skin: 'bg_list_activities_podium_png' });
  readonly list = this.add(new List(RankActivitiesItemUI), { centerX: 0, width: 1045, top: 306, bottom: 0, spaceY: 30 });
  readonly overNote = this.add(StewardNoteUI, overNote);
  readonly closeBtn = this.add(CloseBtnUI, { top: -20 });
}
