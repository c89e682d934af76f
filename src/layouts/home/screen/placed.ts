export type Place = readonly [x: number, y: number, width: number, height: number];

/** Makes a function that returns the properties of a picture from this folder: its place, its size and its skin. */
export const placed =
  (folder: string) =>
  ([x, y, width, height]: Place, name: string) => ({ x, y, width, height, skin: `def/assets/home/${folder}/${name}` });
