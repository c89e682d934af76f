import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Image } from '../../../kit/index.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };

/** A title of the palace, with one picture at rest and one while it is chosen. */
export class PalaceTabBtnItemUI extends ScaleButton {
  readonly normalImg = this.add(Image, { ...fill, skin: 'zhs/assets/world/palace/icon_title_btn_1.png' });
  readonly selectedImg = this.add(Image, {
    ...fill,
    name: 'selected',
    skin: 'zhs/assets/world/palace/icon_title_btn_select_1.png',
    visible: false,
  });

  constructor() {
    super();
    this.set({ width: 80, height: 180, name: 'item0' });
    this.qvClickScale = 1;
  }

  protected override showSelected(selected: boolean): void {
    super.showSelected(selected);
    this.selectedImg.visible = selected;
  }
}
