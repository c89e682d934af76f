/*
 * Holds the possible looks of one row in the same place and shows one by visibility. It starts as
 * an empty seat; for a child `hadItemBox` has to replace `noItemLab`, and for a seat to be built
 * `lastItemBox` has to replace `itemBox`.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Label } from '../../../kit/index.ts';

/**
 * Both buttons spread this, so they cover each other exactly when they are swapped.
 */
const row = { width: 1004, height: 105, skin: 'def/assets/marriage/btn_marriage_blue.png', qvClickScale: 0.9 } as const;
const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const text = { centerY: 0, fontSize: 36, color: '#f0e9de' } as const;

/** A seat of the nursery: with a child, empty, or one that can still be built. */
export class ChildrenItemUI extends Box {
  readonly itemBox = this.add(ScaleButton, row);
  readonly noItemLab = this.itemBox.add(ConvertLabel, { ...text, centerX: 0, color: '#9fb4cf', qvKey: '空闲' });
  readonly hadItemBox = this.itemBox.add(Box, { ...fill, visible: false });
  /**
   * The three texts start at fixed distances from the left, so they form columns down the list
   * whatever their lengths.
   */
  readonly nameLab = this.hadItemBox.add(Label, { ...text, left: 50 });
  readonly lavelLab = this.hadItemBox.add(Label, { ...text, left: 420 });
  readonly energyLab = this.hadItemBox.add(Label, { ...text, left: 730 });
  readonly lastItemBox = this.add(ScaleButton, { ...row, visible: false });
  readonly lastItemLab = this.lastItemBox.add(ConvertLabel, {
    ...text,
    centerX: 0,
    color: '#ffdc39',
    qvKey: '点击扩建子嗣席位',
  });

  constructor() {
    super();
    this.set({ width: 1004, height: 105 });
    this.itemBox.stateNum = 2;
    this.lastItemBox.stateNum = 2;
  }
}
