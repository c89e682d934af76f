import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { addButton } from '../../shared/rowParts.ts';
import { picture } from '../members/parts.ts';

const line = { left: 190, fontSize: 30, color: '#e3dcca' } as const;

/** A way to build: what it costs and what it brings. */
export class AllianceBuildListItemUI extends Box {
  readonly bg = this.add(Image, { skin: picture('bg_alliance_build.png') });
  readonly itemBed = this.add(Image, { left: 24, centerY: 0, width: 150, height: 150, skin: 'bg_prop_white_png' });
  readonly itemImg = this.itemBed.add(Image, { centerX: 0, centerY: 0, width: 136, height: 136 });
  readonly itemTitleLabel = this.add(Label, { ...line, top: 34, fontSize: 40, color: '#f9920e' });
  readonly itemConsumeLabel = this.add(Label, { ...line, top: 100 });
  readonly itemEffectLabel = this.add(Label, { ...line, top: 164, width: 680, fontSize: 26, leading: 6, wordWrap: true });
  readonly itemBuildBtn = addButton(this, '建设', { right: 30, top: 48, skin: 'btn_yellow_png' });
  readonly itemHasBuildImg = this.add(ConvertLabel, {
    right: 66,
    top: 62,
    anchorX: 0.5,
    anchorY: 0.5,
    fontSize: 48,
    bold: true,
    color: '#fd3430',
    qvKey: '已建设',
  });

  constructor() {
    super();
    this.set({ width: 880, height: 250 });
  }
}
