/*
 * Holds the props that the marriage layouts share. They are spread into a node's own props, where
 * a later key wins, so a layout can take a look and replace single values.
 */
import { button, caption } from '../../shared/frames.ts';

/**
 * Fixing the four edges makes a child follow its parent's size.
 */
export const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** Text on paper. */
export const written = { fontSize: 36, color: '#4f2d1b' } as const;
export const heading = { fontSize: 42, color: '#861f1c', bold: true } as const;

/** Text on a dark red ground. */
export const light = { fontSize: 36, color: '#fff3cf' } as const;

/** The frame around the chosen row. */
export const chosen = {
  ...fill,
  left: -4,
  right: -4,
  top: -5,
  skin: 'def/assets/marriage/bg_marriage_selected.png',
  sizeGrid: '30,30,30,30',
  visible: false,
} as const;

export const yellowButton = { ...button, skin: 'btn_yellow_png' } as const;
export const bigButton = { width: 303, height: 100, skin: 'btn_yellow_big_png' } as const;
export const label = { ...caption, fontSize: 38 } as const;
