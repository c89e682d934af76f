/** On black lacquer red and blue shine by themselves: the light edge that they get elsewhere would only blur them. */
export const onBlack = { stroke: 2, strokeColor: '#120a08' } as const;
