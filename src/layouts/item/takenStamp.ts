/** The stamp on what has been claimed, where it lies on a dark ground: its red alone would hardly be seen. */
export const takenStamp = {
  width: 217,
  height: 151,
  anchorX: 0.5,
  anchorY: 0.5,
  skin: 'zhs/assets/basic/icon_getted.png',
  filter: 'brightness(1.6)',
  visible: false,
} as const;
