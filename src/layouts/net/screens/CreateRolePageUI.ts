import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, List, RadioGroup, TextInput, ViewStack } from '../../../kit/index.ts';
import { CreateRoleAvatarItemUI } from './CreateRoleAvatarItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 };
const fromMiddle = { anchorX: 0.5, anchorY: 0.5 };
const figures = { centerX: 0, width: 1043, height: 293, repeatX: 5, spaceX: 7 };

/** The creation of a role: the chosen figure, and below it all figures to choose from. */
export class CreateRolePageUI extends Box {
  readonly bgImg = this.add(Image, { centerX: 0, top: 0 });
  readonly peopleBox = this.add(Box, { left: 0, right: 0, top: 0, bottom: 725, clip: true });
  readonly peopleStrip = this.peopleBox.add(Box, { x: 0, top: 0, bottom: 0, width: 1080 });

  readonly bottomBox = this.add(Box, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 725,
    skin: 'def/assets/createRole/bg_create_role_bottom.png',
  });
  readonly tipLab = this.bottomBox.add(ConvertLabel, {
    centerX: 0,
    top: 40,
    fontSize: 36,
    color: '#fff3cf',
    qvKey: '点击头像选择人物',
  });
  readonly listStack = this.bottomBox.add(ViewStack, { left: 0, right: 0, top: 125, height: 293 });
  readonly boyList = this.listStack.add(new List(CreateRoleAvatarItemUI), figures);
  readonly girlList = this.listStack.add(new List(CreateRoleAvatarItemUI), figures);
  readonly createBtn = this.bottomBox.add(ScaleButton, {
    centerX: 0,
    bottom: 95,
    width: 440,
    height: 120,
    skin: 'btn_red_png',
    sizeGrid: '30,60,30,60',
    qvClickScale: 0.95,
  });
  readonly createLab = this.createBtn.add(ConvertLabel, {
    centerX: 0,
    centerY: -4,
    fontSize: 52,
    font: 'button_font',
    qvKey: '创建角色',
  });

  readonly tab = this.add(RadioGroup, { right: 40, bottom: 890, space: 40 });
  readonly boyBtn = this.tab.add(ScaleButton, { skin: 'btn_create_role_boy_png', ariaLabel: '男', ...fromMiddle });
  readonly girlBtn = this.tab.add(ScaleButton, { skin: 'btn_create_role_girl_png', ariaLabel: '女', ...fromMiddle });

  readonly nameBox = this.add(Box, { centerX: 0, bottom: 745, width: 604, height: 107 });
  readonly nameInput = this.nameBox.add(TextInput, {
    ...fill,
    skin: 'def/assets/basic/bg_create_role_input.png',
    fontSize: 44,
    color: '#fff3cf',
    align: 'center',
    valign: 'middle',
    maxChars: 7,
    text: '哈哈哈',
    ariaLabel: '昵称',
  });
  readonly randomBtn = this.nameBox.add(ScaleButton, {
    right: 12,
    centerY: 0,
    skin: 'def/assets/createRole/btn_create_role_random.png',
    ariaLabel: '随机昵称',
  });

  constructor() {
    super();
    this.set({ ...fill, color: '#000000' });
  }
}
