const restMs = 150;

/** What is done ahead is done in small steps with rests between them: a slow phone has its time for the player. */
export const leisure = (): Promise<void> => new Promise((goOn) => setTimeout(goOn, restMs));
