/** The functions of the tutorial that other code may call. The tutorial replaces them when it starts. */
export const tutorial = {
  /** Whether the tutorial is about to lead the player. Nothing else may open then. */
  isLeading: (): boolean => true,
  /** Starts the lesson that belongs to the topmost of these views, if there is one. */
  leadFrom: (..._views: string[]): void => {},
};
