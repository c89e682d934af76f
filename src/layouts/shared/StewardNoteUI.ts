import { ConvertLabel } from '../../app/widgets/ConvertLabel.ts';
import { Box, Image } from '../../kit/index.ts';

/** The steward and a sheet of paper with a message. */
export class StewardNoteUI extends Image {
  readonly stewardBox = this.add(Box, { left: 0, bottom: 26, width: 380, height: 470, clip: true });
  readonly stewardImg = this.stewardBox.add(Image, { centerX: 0, top: -70, width: 480, height: 820, skin: 'gd_full_1000_png' });
  readonly infoLab = this.add(ConvertLabel, {
    left: 370,
    right: 60,
    centerY: 0,
    fontSize: 46,
    leading: 16,
    color: '#4f2d1b',
    wordWrap: true,
  });

  constructor() {
    super();
    this.skin = 'bg_steward_note_png';
  }

  set qvKey(key: string) {
    this.infoLab.qvKey = key;
  }
}

/** The place of the steward's message on an empty page. */
export const nothingHere = { centerX: 0, centerY: 60, visible: false } as const;
