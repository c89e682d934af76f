/*
 * Builds the page that lists the heroes: a full-screen frame, tabs for the sort order, the cards
 * in three columns over a scenery, and a count at the bottom. Sorting and filling happen
 * elsewhere.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, List, Tab } from '../../../kit/index.ts';
import { GuestItem } from '../../../ui/common/GuestItem.ts';
import { inlay } from '../../shared/frames.ts';
import { FullBlueDialogUI } from '../../shared/FullDialogUI.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { FieldSceneryUI } from '../../shared/SceneryUI.ts';
import { TabButtonUI } from '../../shared/TabButtonUI.ts';

export class GuestPageUI extends Box {
  readonly dialog = this.add(FullBlueDialogUI);
  readonly tab = this.add(Tab, { left: 24, top: 199, space: 10 });

  readonly content = this.add(Image, { ...inlay, left: 10, right: 10, top: 288, bottom: 96 });
  readonly scenery = this.content.add(FieldSceneryUI, { skin: 'def/assets/guest/bg_guest_list.jpg' });
  /**
   * Three columns with two gaps of 5 leave (1036 - 10) / 3 = 342 for a card.
   */
  readonly list = this.content.add(new List(GuestItem), {
    centerX: 0,
    top: 14,
    bottom: 14,
    width: 1036,
    repeatX: 3,
    spaceX: 5,
    spaceY: 20,
  });
  readonly countLab = this.add(ConvertLabel, { centerX: 0, bottom: 32, fontSize: 36, color: '#ffe9a8' });
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.dialog.title.qvKey = '门客培养';
    this.dialog.ruleBtn.visible = true;
    // The order of these words fixes the index of each tab: 0 is the default order, 3 the order by
    // attributes. Code that sorts by the chosen index has to follow it.
    for (const order of ['默认', '等级', '资质', '属性']) this.tab.add(TabButtonUI, { width: 220 }).lab.qvKey = order;
  }
}
