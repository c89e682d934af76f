/*
 * Lays out the dialog for raising luck, from top to bottom: the player's resources, the current
 * luck beside a turning emblem, the settings for automatic use, and the list of manual ways. Parts
 * are placed by fixed offsets inside `content`, so a change in the height of one block means
 * moving those below it. The constructor sets the size and links the two check boxes to their
 * rows.
 */
import { alive } from '../../../app/widgets/alive.ts';
import { caption } from '../../../app/text.ts';
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox, DialogContent } from '../../../app/widgets/DialogBox.ts';
import { Box, CheckBox, Dialog, HBox, Image, Label, List } from '../../../kit/index.ts';
import { QuantityRow } from '../../../ui/common/QuantityRow.ts';
import { blueFrame, inlay } from '../../shared/frames.ts';
import { AddLuckItemUI } from './AddLuckItemUI.ts';
import { LuckStarsUI } from './LuckStarsUI.ts';

const middle = { centerX: 0, centerY: 0 } as const;
const counter = { width: 250, height: 47, skin: 'def/assets/basic/bg_resource.png', sizeGrid: '0,25,0,25' } as const;
/**
 * The icon stands out 18 beyond the left edge of its counter, and the number is moved 18 to the
 * right of the middle to make room for it.
 */
const icon = { x: -18, centerY: 0 } as const;
const count = { centerX: 18, centerY: 0, fontSize: 30 } as const;
const heading = { fontSize: 34, color: '#f6c500' } as const;
const line = { fontSize: 32, color: '#e3dcca' } as const;
const row = { space: 4, align: 'middle' } as const;
/**
 * A path without its ending: the layers of the emblem add a suffix, and the turning one adds just
 * `.png`. The suffixes are parts of file names, so their spelling must stay.
 */
const emblem = 'def/assets/world/search/gd_icon_taiji';
const tick = 'def/assets/world/setting/cb_setting.png';

/** Raises luck: at once, or automatically before each visit. */
export class AddLuckDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '赈灾' });
  readonly content = this.add(DialogContent);

  readonly counters = this.content.add(HBox, { centerX: 10, top: 0, space: 60 });
  readonly coinBox = this.counters.add(Image, counter);
  readonly coinIcon = this.coinBox.add(Image, { ...icon, skin: 'def/assets/home/icon_money.png' });
  readonly coinLab = this.coinBox.add(Label, count);
  readonly grainBox = this.counters.add(Image, counter);
  readonly grainIcon = this.grainBox.add(Image, { ...icon, skin: 'def/assets/home/icon_food.png' });
  readonly grainLab = this.grainBox.add(Label, count);
  readonly soldierBox = this.counters.add(Image, counter);
  readonly soldierIcon = this.soldierBox.add(Image, { ...icon, skin: 'zhs/assets/home/icon_soldier.png' });
  readonly soldierLab = this.soldierBox.add(Label, count);

  /**
   * The layers are laid out in a square of 460 and shrunk together: 460 × 0.55 is 253, so the
   * emblem ends at 258, before the texts at 280.
   */
  readonly emblemBox = this.content.add(Box, { left: 5, top: 42, width: 460, height: 460, scale: 0.55, mouseEnabled: false });
  readonly lightImg = this.emblemBox.add(Image, { ...middle, skin: `${emblem}Light.png` });
  readonly bottomImg = this.emblemBox.add(Image, { ...middle, skin: `${emblem}Buttom.png` });
  /**
   * The anchor in the middle makes the picture turn about its own centre; with the default corner
   * it would swing around the box.
   */
  readonly rotateImg = alive(
    this.emblemBox.add(Image, { ...middle, anchorX: 0.5, anchorY: 0.5, skin: `${emblem}.png` }),
    'turn',
    { seconds: 3 },
  );
  readonly shineImg = this.emblemBox.add(Image, { ...middle, skin: `${emblem}zhezhao.png` });
  readonly currLuckLab = this.content.add(ConvertLabel, { ...heading, left: 280, top: 105 });
  /**
   * Its `luck` setter lights one star for each full ten: with 37, `Math.floor(37 / 10)` is 3, and
   * the stars with index 0 to 2 show.
   */
  readonly starsList = this.content.add(LuckStarsUI, { left: 280, top: 165 });

  readonly autoBox = this.content.add(Image, { ...inlay, centerX: 0, width: 820, top: 290, height: 244 });
  /**
   * `caption` is a function from `text.ts` here, not the props object of the same name in
   * `frames.ts`.
   */
  readonly autoLab = this.autoBox.add(ConvertLabel, { ...heading, left: 30, top: 22, text: caption('自动赈灾', '') });
  readonly hSliderLab = this.autoBox.add(ConvertLabel, { right: 30, top: 24, fontSize: 32, color: '#5bff00' });
  readonly sliderBox = this.autoBox.add(QuantityRow, { centerX: 0, top: 90 });
  /**
   * The slider belongs to `sliderBox`; this field gives direct access to it and adds the spoken
   * name, as the row itself does not know what it is used for here.
   */
  readonly hSlider = this.sliderBox.hSlider.set({ ariaLabel: '运势设置' });
  readonly useGoldBox = this.autoBox.add(HBox, { ...row, left: 30, top: 172 });
  readonly useGoldLab = this.useGoldBox.add(ConvertLabel, { ...line, text: caption('自动银两赈灾', '') });
  readonly useGoldBtn = this.useGoldBox.add(CheckBox, { skin: tick, ariaLabel: '自动银两赈灾' });
  readonly useFoodBox = this.autoBox.add(HBox, { ...row, right: 30, top: 172 });
  readonly useFoodLab = this.useFoodBox.add(ConvertLabel, { ...line, text: caption('自动粮食赈灾', '') });
  readonly useFoodBtn = this.useFoodBox.add(CheckBox, { skin: tick, ariaLabel: '自动粮食赈灾' });

  readonly manualLab = this.content.add(ConvertLabel, { ...heading, left: 60, top: 550, text: caption('手动赈灾', '') });
  /**
   * The width equals that of `AddLuckItemUI`. The space of 52 at the bottom keeps the rows clear
   * of the two notes, which sit 6 above the lower edge.
   */
  readonly list = this.content.add(new List(AddLuckItemUI), { centerX: 0, top: 606, bottom: 52, width: 820, spaceY: 15 });
  readonly tipLab = this.content.add(ConvertLabel, { left: 20, bottom: 6, fontSize: 30, color: '#ffdc39' });
  readonly hintLab = this.content.add(ConvertLabel, {
    ...line,
    right: 20,
    bottom: 6,
    fontSize: 30,
    qvKey: '*运势越高寻访到美女几率越高',
  });

  constructor() {
    super();
    this.set({ width: 1000, height: 1500 });
    // Each check box is tied to the row that holds it and its label. The fields are complete by
    // now, since they are initialised before this part of the constructor runs.
    this.useGoldBtn.answerFor(this.useGoldBox);
    this.useFoodBtn.answerFor(this.useFoodBox);
  }
}
