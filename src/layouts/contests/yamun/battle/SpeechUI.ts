import { Image, Label } from '../../../../kit/index.ts';

const words = { centerX: 0, fontSize: 34, leading: 8, align: 'center', valign: 'middle', wordWrap: true } as const;
const signsInLine = 10;

/** The speech bubble of a debater. Its anchor is at its tail, from where it grows. */
export class SpeechUI extends Image {
  readonly lab = this.add(Label, { ...words, top: 8, height: 148, color: '#ffe5a7' });

  constructor() {
    super();
    this.set({ anchorX: 0.24, anchorY: 1, visible: false, skin: 'bg_copy_chat_png' });
  }

  /** Breaks the text into lines of about the same length, so that the last one doesn't hold a single character. */
  set line(text: string) {
    const lines = Math.ceil(text.length / signsInLine) || 1;
    this.lab.set({ text, width: (Math.ceil(text.length / lines) + 1.2) * words.fontSize });
  }
}

/** The same for a critical hit. */
export class SpecialSpeechUI extends SpeechUI {
  constructor() {
    super();
    this.skin = 'bg_yamun_chat_special_png';
    this.lab.set({ top: 64, color: '#ffffff', bold: true, stroke: 4, strokeColor: '#4d1013' });
  }
}
