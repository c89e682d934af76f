import { alive } from '../../../../app/widgets/alive.ts';
import { ScaleButton } from '../../../../app/widgets/ScaleButton.ts';
import { Box, designHeight, designWidth, Image, Label } from '../../../../kit/index.ts';
import { addValue } from '../../../shared/rowParts.ts';
import { backdrop, covering, fill } from '../parts.ts';
import { SpecialSpeechUI, SpeechUI } from './SpeechUI.ts';
import { StrengthBarUI } from '../StrengthBarUI.ts';

const bar = { left: 0, right: 0, skin: 'bg_boss_pb_png' } as const;
const plate = { width: 520, height: 140, skin: 'bg_yamun_fight_info_png' } as const;
const title = { left: 30, top: 22, fontSize: 42, color: '#fff2a9' } as const;
const talent = { left: 30, top: 82 } as const;
/** The room that the upper bar and a speech bubble below it need. */
const bubbleRoom = 250;
const standing = (height: number) => ({ width: (height * 600) / 1040, height, anchorX: 0.5, anchorY: 1 });

/** A debate in the courtroom: the opponent's hero behind the desk, the player's before it. */
export class YamunFightPageUI extends Box {
  /** Everything that shakes at a critical hit. */
  readonly room = this.add(Box, { ...fill, anchorX: 0.5, anchorY: 0.5 });
  readonly bg = this.room.add(Image, { ...backdrop, skin: 'bg_yamun_fight_jpg' });
  /** It has the design's size and is scaled to the page. */
  readonly scene = this.room.add(Box, { ...backdrop, width: designWidth, height: designHeight });

  readonly topIconBox = this.scene.add(Box, { ...standing(650), x: 540, y: 925 });
  readonly #enemy = alive(this.topIconBox.add(Box, fill), 'breathe', { ahead: 1 });
  readonly enemyImg = this.#enemy.add(Image, fill);
  /** A lighter copy of the opponent, which fades in when he is hit. */
  readonly enemyLight = this.#enemy.add(Image, { ...fill, alpha: 0 });
  readonly deskImg = this.scene.add(Image, { centerX: 0, top: 740, width: 600, height: 213, skin: 'icon_yamun_desk_png' });
  readonly bottomIconBox = this.scene.add(Box, { ...standing(700), x: 400, y: 1760 });
  readonly #guest = alive(this.bottomIconBox.add(Box, fill), 'breathe');
  readonly guestImg = this.#guest.add(Image, fill);
  readonly guestLight = this.#guest.add(Image, { ...fill, alpha: 0 });

  readonly chatBox = this.scene.add(Box, { left: 0, right: 0, top: 0, height: 1260 });
  readonly topNormalChatBox = this.chatBox.add(SpeechUI, { x: 680 });
  readonly topSpecialChatBox = this.chatBox.add(SpecialSpeechUI, { x: 640, y: 430 });
  readonly bottomNormalChatBox = this.chatBox.add(SpeechUI, { x: 640, bottom: 50 });
  readonly bottomSpecialChatBox = this.chatBox.add(SpecialSpeechUI, { x: 610, bottom: 0 });

  readonly topPb = this.add(StrengthBarUI, { ...bar, top: 0 });
  readonly topPlate = this.add(Image, { ...plate, left: 10, top: 60 });
  readonly topTitleLab = this.topPlate.add(Label, title);
  readonly topInfoLab = addValue(this.topPlate, '综合资质', talent, 34);

  readonly bottomPb = this.add(StrengthBarUI, { ...bar, bottom: 0 });
  readonly bottomPlate = this.add(Image, { ...plate, right: 10, bottom: 60 });
  readonly bottomTitleLab = this.bottomPlate.add(Label, title);
  readonly bottomInfoLab = addValue(this.bottomPlate, '综合资质', talent, 34);

  readonly skipBtn = this.add(ScaleButton, { right: 20, bottom: 225, skin: 'text_yamun_jump_png', ariaLabel: '跳过' });

  constructor() {
    super();
    this.clip = true;
    this.onResize(() => {
      this.bg.scale = covering(this);
      this.scene.scale = Math.min(this.bg.scale, this.height / (designHeight - 200));
      const above = (designHeight - this.height / this.scene.scale) / 2;
      // High enough for the damage to rise below the retort, but never under the bar.
      this.topNormalChatBox.y = Math.max(300, above + bubbleRoom);
    });
  }
}
