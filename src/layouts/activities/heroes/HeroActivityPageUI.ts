import { Box, Image, List } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { StewardNoteUI } from '../../shared/StewardNoteUI.ts';
import { overNote } from '../parts.ts';
import { HeroActivityItemUI } from './HeroActivityItemUI.ts';

export class HeroActivityPageUI extends Box {
  readonly bgImg = this.add(SceneryUI);
  readonly titleImg = this.add(Image, { centerX: 0, top: 90 });
  readonly list = this.add(new List(HeroActivityItemUI), { centerX: 0, width: 1020, top: 290, bottom: 0, spaceY: 24 });
  readonly overNote = this.add(StewardNoteUI, overNote);
  readonly closeBtn = this.add(CloseBtnUI, { top: -20 });
}
