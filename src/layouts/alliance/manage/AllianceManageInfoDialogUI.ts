/*
 * Shows five facts in a panel, then two captioned text fields and a button to save. The fields are
 * only laid out here: reading the texts, saving them and deciding who may edit is up to the code
 * that uses the dialog. The two text blocks have the same structure, the second 260 below the
 * first.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Dialog, Image, TextInput, VBox } from '../../../kit/index.ts';
import { blueFrame, caption, field, inlay } from '../../shared/frames.ts';
import { Fact, redButton, word, writing } from '../members/parts.ts';

const green = '#00ff00';
const title = { ...word, left: 74, qvRightKey: '：' } as const;
const bed = { ...field, left: 70, right: 70, height: 170 } as const;
/**
 * `top` comes after the spread and so replaces the 16 of `writing`. That leaves 170 - 34 - 16 =
 * 120 for the text. A line is 1000 - 140 - 48 = 812 wide, about 22 full-width characters at size
 * 36, so 40 of them need two lines.
 */
const slogan = { ...writing, top: 34, maxChars: 40 } as const;

/** Level, fortune and members of the player's alliance, and its texts, which leaders can change. */
export class AllianceManageInfoDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '联盟信息' });
  readonly panel = this.add(Image, { ...inlay, left: 70, right: 70, top: 90, height: 420 });
  readonly #facts = this.panel.add(VBox, { left: 44, centerY: -8, space: 32 });
  /**
   * This Fact is kept whole, unlike the four below, because the rename button is added to it and
   * stands in one row with the caption and the value.
   */
  readonly #name = this.#facts.add(new Fact('联盟名称', green), { align: 'middle' });
  readonly nameLab = this.#name.lab;
  readonly nameBtn = this.#name.add(ScaleButton, { x: 10, skin: 'def/assets/basic/gd_icon_change_name.png', ariaLabel: '改名' });
  readonly leaderLab = this.#facts.add(new Fact('联盟盟主', green)).lab;
  readonly levelLab = this.#facts.add(new Fact('联盟等级', green)).lab;
  readonly memberNumLab = this.#facts.add(new Fact('联盟人数', green)).lab;
  readonly fortuneLab = this.#facts.add(new Fact('联盟财富', green)).lab;

  readonly slogonInLab = this.add(ConvertLabel, { ...title, top: 544, qvKey: '对内公告' });
  readonly slogonInBox = this.add(Image, { ...bed, top: 600 });
  readonly slogonInTextInput = this.slogonInBox.add(new TextInput(true), { ...slogan, ariaLabel: '对内公告' });
  readonly slogonOutLab = this.add(ConvertLabel, { ...title, top: 804, qvKey: '对外宣言' });
  readonly slogonOutBox = this.add(Image, { ...bed, top: 860 });
  readonly slogonOutTextInput = this.slogonOutBox.add(new TextInput(true), { ...slogan, ariaLabel: '对外宣言' });

  /**
   * The button reaches from 1076 to 1180, so it starts 46 below the second text field, which ends
   * at 1030.
   */
  readonly btn = this.add(ScaleButton, { ...redButton, centerX: 0, bottom: 70 });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, qvKey: '保存' });

  constructor() {
    super();
    this.set({ width: 1000, height: 1250 });
  }
}
