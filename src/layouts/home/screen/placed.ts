export type Place = readonly [x: number, y: number, width: number, height: number];

/** What puts a picture of one of the home screen's folders into its place. */
export const placed =
  (folder: string) =>
  ([x, y, width, height]: Place, name: string) => ({ x, y, width, height, skin: `def/assets/home/${folder}/${name}` });
