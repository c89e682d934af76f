/*
 * Shows how dialogs stack and how taps pass through, or stop at, a box that lies over a button.
 * Notice is a dialog that can open further ones. Veiled builds the covered button, and `states`
 * holds one change to the veil for each row, applied after the row has been built. Labels report
 * which button heard the tap.
 */
import { Box, Button, Dialog, Label, VBox, stage } from '../kit/index.ts';
import { sample } from './sample.ts';

/**
 * Carries its depth in its title, so that dialogs lying over one another can be told apart.
 */
class Notice extends Dialog {
  constructor(depth = 1) {
    super();
    this.set({ width: 700, height: 500, skin: 'bg_dialog_blue_png', sizeGrid: '80,80,80,80', ariaLabel: `Notice ${depth}` });
    this.add(Label, { centerX: 0, top: 120, text: `Notice ${depth}`, fontSize: 44 });
    const more = this.add(Button, { left: 80, bottom: 80, skin: 'btn_yellow_png', label: 'Open another' });
    // Makes a new dialog at every tap and leaves this one open: Notice 1 opens Notice 2, which
    // opens Notice 3.
    more.onTap(() => void new Notice(depth + 1).popup());
    this.add(Button, { right: 80, bottom: 80, skin: 'btn_blue_png', label: 'Close' }).onTap(() => void this.close());
  }
}

/** A button half covered by a veil, which has a button of its own. */
class Veiled extends Box {
  /**
   * Fields are set up in the order they are written, which is also the order of the children. The
   * button must come before the veil to lie under it.
   */
  readonly belowBtn = this.add(Button, { width: 200, height: 110, color: '#bf3a2b' });
  /**
   * Starts at 100 and so covers the right half of the button, which is 200 wide. The button on the
   * veil runs from 240 to 390, clear of the red one.
   */
  readonly veil = this.add(Box, { x: 100, width: 300, height: 110, color: '#ffffff40' });
  readonly onItBtn = this.veil.add(Button, { right: 10, centerY: 0, width: 150, height: 70, color: '#3c7a68', label: 'on it' });
  readonly stateLab = this.add(Label, { x: 420, y: 15, fontSize: 26 });
  readonly heardLab = this.add(Label, { x: 420, y: 60, fontSize: 28, color: '#ffe9a8', name: 'heard' });

  constructor() {
    super();
    this.belowBtn.onTap(() => (this.heardLab.text = 'the button below'));
    this.onItBtn.onTap(() => (this.heardLab.text = 'the button on the veil'));
  }
}

/**
 * The key is both the row's name and the text it shows. What a function returns is ignored, hence
 * `unknown`.
 */
const states: Readonly<Record<string, (veil: Box) => unknown>> = {
  'a plain box lets taps through': () => {},
  'onTap(() => {}) shields what lies below': (veil) => veil.onTap(() => {}),
  'mouseThrough lets them through again': (veil) => veil.set({ mouseThrough: true }).onTap(() => {}),
  'locked swallows them all': (veil) => veil.set({ locked: true }),
  'mouseEnabled = false makes it deaf': (veil) => veil.set({ mouseEnabled: false }),
};

export function dialogs(chapter: VBox): void {
  const opening = sample(
    chapter,
    'Dialog',
    'Opens in the middle of the stage over one shared mask. From the moment it closes it takes no taps.',
  );
  // One instance serves both buttons, so it is opened again after closing rather than built anew.
  const notice = new Notice();
  opening.add(Button, { skin: 'btn_yellow_png', label: 'popup()' }).onTap(() => void notice.popup());
  opening.add(Button, { skin: 'btn_blue_png', label: 'no effect' }).onTap(() => void notice.popup(stage, false));

  const taps = sample(chapter, 'Taps', 'Tap the covered half of a red button, and the green one on its veil.').add(VBox, {
    space: 20,
  });
  for (const [text, bring] of Object.entries(states)) {
    const row = taps.add(Veiled, { name: text });
    row.stateLab.text = text;
    bring(row.veil);
  }
}
