/** The stamp on what has been claimed. */
export const takenStamp = {
  width: 217,
  height: 151,
  anchorX: 0.5,
  anchorY: 0.5,
  skin: 'zhs/assets/basic/icon_getted.png',
  visible: false,
} as const;
