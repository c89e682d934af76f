let scale = 1;

/** Window pixels a design pixel. */
export const stageScale = (): number => scale;
export const setStageScale = (next: number): void => void (scale = next);
