/** The columns of a ranking's rows, under their heads. */
export const columns = {
  rank: { left: 20, width: 140 },
  name: { left: 170, width: 290 },
  job: { left: 470, width: 250 },
  score: { left: 730, width: 250 },
  /** The campaign's ranking has this column in place of the two above. */
  stage: { left: 470, width: 510 },
} as const;

export const rowWidth = 1000;
export const rowText = { centerY: 0, fontSize: 34, color: '#c8c8c8', align: 'center' } as const;
