/** What the rest of the game may ask of the tutorial, which takes its place here when it starts. */
export const tutorial = {
  /** The player is to be led on now: nothing else may open over the screen. */
  isLeading: (): boolean => true,
  /** The player has come to the uppermost of these views, or is free again there: what is to be learnt there begins. */
  leadFrom: (..._views: string[]): void => {},
};
