import { Color } from '../../app/constants.ts';
import { AtlasLoop } from '../../app/widgets/AtlasLoop.ts';
import { Box, Label } from '../../kit/index.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ServerProxy } from '../../net/ServerProxy.ts';

const [fontSize, emoticonSize, gap, lineGap] = [36, 52, 5, 10];

let isReviewed = false;

/** The emoticons that the chat offers. Once a reviewer has logged in there are none until the page is reloaded. */
export function emoticons(): readonly string[] {
  isReviewed ||= retrieveProxy(ServerProxy).isAuditor();
  return isReviewed ? [] : ChatContentItem.EMOTICONS;
}

/** A line of chat: text with moving emoticons, each written as its number between two "#". */
export class ChatContentItem extends Box {
  /** The numbers 1 to 45, without two that have no picture. */
  static readonly EMOTICONS: readonly string[] = Array.from({ length: 45 }, (_, i) => String(i + 1).padStart(2, '0')).filter(
    (code) => !['21', '25'].includes(code),
  );

  /** How wide a line may be. */
  LabWidth = 859;
  #topHeight = fontSize;

  convertTextObj(text: string): void {
    for (const child of this.children) child.dispose();
    this.#topHeight = fontSize;
    const pieces = text.split(/(#.*?#)/);
    if (pieces.length > 1) this.#setPieces(pieces);
    else {
      const label = this.#write(0, 0);
      label.set({ width: this.LabWidth });
      label.set({ wordWrap: true, text });
      // Below the last line is a gap, as below every line with emoticons.
      this.set({ width: this.LabWidth, height: label.height + lineGap });
    }
  }

  /** Places the pieces of the text. Every second one stood between two "#", so it is the number of an emoticon. */
  #setPieces(pieces: readonly string[]): void {
    let [x, y] = [0, 0];
    let line: Box[] = [];
    const endLine = (): void => {
      const tall = line.some((item) => !(item instanceof Label)) ? emoticonSize : fontSize;
      for (const item of line) if (item instanceof Label) item.y += (tall - fontSize) / 2;
      if (!y) this.#topHeight = tall;
      y += tall + lineGap;
      [x, line] = [0, []];
    };
    for (const [place, piece] of pieces.entries()) {
      const code = piece.replaceAll('#', '');
      if (place % 2 && this.checkInEmoticon(code)) {
        if (line.length) x += gap;
        if (x + emoticonSize + gap > this.LabWidth) endLine();
        line.push(this.#draw(code, x, y));
        x += emoticonSize + gap;
        continue;
      }
      let label: Label | undefined;
      for (const character of piece) {
        label ??= this.#write(x, y);
        if (!line.includes(label)) line.push(label);
        const before = label.text;
        label.text = before + character;
        if (x + label.width > this.LabWidth && (before || x)) {
          label.text = before;
          endLine();
          label = this.#write(x, y);
          label.text = character;
          line.push(label);
        }
      }
      x += label?.width ?? 0;
    }
    endLine();
    this.set({ width: this.LabWidth, height: y });
  }

  #write(x: number, y: number): Label {
    return this.add(Label, { x, y, fontSize, color: Color.white, leading: lineGap });
  }
  #draw(code: string, x: number, y: number): Box {
    const box = this.add(Box, { x, y, width: emoticonSize, height: emoticonSize });
    box.add(AtlasLoop, { x: -6, y: -4, key: `emoticons_${code}_swf` });
    return box;
  }

  checkInEmoticon(code: string): boolean {
    return emoticons().includes(code);
  }

  /** Height of the first line. */
  getTopHeight(): number {
    return this.#topHeight;
  }
}
