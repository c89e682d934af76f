import { Box, Image, type Panel } from '../../../kit/index.ts';
import { inlay, night } from '../../shared/frames.ts';
import { FactUI } from '../../shared/FactUI.ts';

export const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
export const word = { fontSize: 36, color: '#f0e9de' } as const;
export const value = { fontSize: 36, color: '#ffe9a8' } as const;
/** The text of an empty list. */
export const nobody = { centerX: 0, top: 170, fontSize: 38, color: '#c8c8c8', visible: false } as const;
export const redButton = { width: 300, height: 104, skin: 'def/assets/world/alliance/btn_alliance_red.png' } as const;
export const tick = { width: 64, height: 64, skin: 'def/assets/world/setting/cb_setting.png' } as const;
/** A text field on its dark ground. */
export const writing = {
  left: 24,
  right: 24,
  top: 16,
  bottom: 16,
  fontSize: 36,
  color: '#ffffff',
  promptColor: '#898787',
  align: 'center',
} as const;

export const picture = (name: string): string => `def/assets/world/alliance/${name}`;
export const wordPicture = (name: string): string => `zhs/assets/world/alliance/${name}`;

/** A caption, and its value in `lab`. */
export class Fact extends FactUI {
  constructor(key: string, color: string = value.color) {
    super(key, value.fontSize, color);
  }
}

/** The ground of a list, with a scene at its bottom that shows below a few rows. */
export class Well extends Image {
  readonly sceneImg: Image;

  constructor(place: 'camp' | 'graves' = 'camp') {
    super();
    this.set({ ...inlay, ...night });
    this.sceneImg = this.add(Image, { left: 8, right: 8, bottom: 8, skin: picture(`bg_alliance_night_${place}.png`) });
  }

  /** Hides the scene behind a long list, where it would only show in the gaps between the rows. */
  suit({ room }: Panel): void {
    this.sceneImg.visible = room > 300;
  }
}

/** Head and shoulders of a player on a shield. Hats may reach over its upper edge. */
export class Portrait extends Box {
  readonly iconBgImg = this.add(Image, { ...fill, skin: 'bg_level_avatar_blue_png' });
  readonly avatarPanel = this.add(Box, { centerX: 0, bottom: 18, width: 147, height: 210, clip: true });
  readonly avatarBox = this.avatarPanel.add(Box, fill);

  constructor() {
    super();
    this.set({ width: 180, height: 200 });
    this.avatarPanel.mask('icon_avatar_mask_png', '0,0,80,0');
  }
}
