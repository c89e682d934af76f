/** What the rest of the game may ask of the tutorial, which takes its place here as soon as it knows the player. */
export const tutorial = {
  /** The player is to be led on now: nothing else may open over the screen. */
  isLeading: (): boolean => true,
};
