import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label, List } from '../../../kit/index.ts';
import { caption } from '../../shared/frames.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { PageTopBoxUI } from '../../shared/PageTopBoxUI.ts';
import { nothingHere, StewardNoteUI } from '../../shared/StewardNoteUI.ts';
import { AcademySiteListItemUI } from './AcademySiteListItemUI.ts';

const way = { width: 300, height: 100, skin: 'btn_yellow_big_png' } as const;

/** The academy: the list of study groups. */
export class AcademyPageUI extends Box {
  readonly bgImg = this.add(Image, { left: 0, top: 0, skin: 'bg_academy_jpg' });
  readonly list = this.add(new List(AcademySiteListItemUI), { centerX: 0, top: 280, bottom: 250, width: 1068 });
  readonly emptyNote = this.add(StewardNoteUI, {
    ...nothingHere,
    bottom: 250,
    qvKey: '翰林院里还没有人开席，大人可先创建队伍，邀同僚共读。',
  });
  readonly topBox = this.add(PageTopBoxUI);
  readonly cooldownBox = this.add(Image, { centerX: 0, top: 200, width: 796, height: 62, skin: 'bg_academy_cooldown_png' });
  readonly cooldownLab = this.cooldownBox.add(Label, { centerX: 0, centerY: 0, fontSize: 36, color: '#ff2300' });

  /** The panel at the bottom. Its upper edge hides the edge at which the list is cut off. */
  readonly bottomBox = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 244,
    skin: 'bg_academy_bar_png',
    sizeGrid: '30,0,10,0',
  });
  readonly booksBtn = this.bottomBox.add(ScaleButton, {
    left: 40,
    bottom: 16,
    skin: 'btn_academy_books_png',
    ariaLabel: '翰林全书',
  });
  readonly ways = this.bottomBox.add(HBox, { right: 50, centerY: 5, space: 50 });
  readonly createBtn = this.ways.add(ScaleButton, way);
  readonly createLab = this.createBtn.add(ConvertLabel, { ...caption, qvKey: '创建队伍' });
  readonly joinBtn = this.ways.add(ScaleButton, way);
  readonly joinLab = this.joinBtn.add(ConvertLabel, { ...caption, qvKey: '编号加入' });

  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.topBox.title.qvKey = '翰林院';
    this.topBox.ruleBtn.visible = true;
  }
}
