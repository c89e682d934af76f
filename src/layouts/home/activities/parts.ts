import { caption } from '../../dialog/frames.ts';

/** Stands where the rows stood when the last activity of a page has gone. */
export const overNote = {
  centerX: 0,
  centerY: 400,
  fontSize: 60,
  color: '#fff3cf',
  stroke: 10,
  strokeColor: '#2b1b17',
  qvKey: '活动已结束',
  visible: false,
} as const;

export const redDot = { width: 40, height: 40, skin: 'icon_red_point_png', visible: false, mouseEnabled: false } as const;

export const bigButton = { width: 303, height: 100, skin: 'btn_yellow_big_png' } as const;
export const bigCaption = { ...caption, fontSize: 50 } as const;
