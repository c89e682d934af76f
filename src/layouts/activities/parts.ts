import { caption } from '../shared/frames.ts';
import { nothingHere } from '../shared/StewardNoteUI.ts';

/** The steward's message on a page whose last activity has ended. */
export const overNote = { ...nothingHere, qvKey: '活动已结束，大人且歇歇脚，静候下一期吧。' } as const;

/** A ground that reaches up to the row above, `gap` pixels away, so that no scenery shows between the rows. */
export const quietGround = (gap: number, color?: string) => ({ left: 0, right: 0, top: -gap, bottom: 0, color });

export const redDot = { width: 40, height: 40, skin: 'icon_red_point_png', visible: false, mouseEnabled: false } as const;

export const bigButton = { width: 303, height: 100, skin: 'btn_yellow_big_png' } as const;
export const bigCaption = { ...caption, fontSize: 50 } as const;
