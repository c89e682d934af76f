import { ConvertLabel } from '../../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, Label } from '../../../../kit/index.ts';
import { GuestItem } from '../../../../ui/common/GuestItem.ts';
import { button, caption } from '../../../shared/frames.ts';

const green = { fontSize: 28, color: '#24ff00' } as const;
const word = { fontSize: 28, color: '#e3dcca', qvRightKey: '：' } as const;
const way = { ...button, right: 20, centerY: 0 } as const;

/** A hero who can fight, or who has fought and can be sent again for an item. */
export class FightGuestSelectItemUI extends Box {
  readonly bg = this.add(Image, { width: 800, height: 200, skin: 'def/assets/prop/bg_prop_guest_item.png' });
  readonly iconG = this.add(Box, { left: 20, centerY: 0, width: 150, height: 150 });
  readonly card = this.iconG.add(GuestItem, { itemHeight: 150, mouseEnabled: false });

  readonly nameLab = this.add(Label, { left: 200, top: 22, fontSize: 30, color: '#ff9129' });
  readonly #level = this.add(HBox, { left: 200, top: 70 });
  readonly levelWord = this.#level.add(ConvertLabel, { ...word, qvKey: '等级' });
  readonly levelLab = this.#level.add(Label, green);
  readonly #force = this.add(HBox, { left: 200, top: 108 });
  readonly forceWord = this.#force.add(ConvertLabel, { ...word, qvKey: '武力资质' });
  readonly forceQualiLab = this.#force.add(Label, green);
  readonly #fight = this.add(HBox, { left: 200, top: 146 });
  readonly fightWord = this.#fight.add(ConvertLabel, { ...word, qvKey: '战斗力' });
  readonly fightNumLab = this.#fight.add(Label, green);

  readonly fightBtn = this.add(ScaleButton, way);
  readonly fightBtnLab = this.fightBtn.add(ConvertLabel, { ...caption, qvKey: '派遣' });
  readonly recoverBtn = this.add(ScaleButton, { ...way, skin: 'btn_red_png' });
  readonly recoverBtnLab = this.recoverBtn.add(ConvertLabel, { ...caption, qvKey: '恢复' });

  constructor() {
    super();
    this.set({ width: 800, height: 200 });
  }
}
