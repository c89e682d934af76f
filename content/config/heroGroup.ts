/** A group of heroes who strengthen one another if the player has several of them. */
export interface HeroGroup {
  name: string;
}

export const heroGroups: Readonly<Record<number, HeroGroup>> = {
  1: { name: '四大奸臣' },
  2: { name: '巾帼五虎' },
  3: { name: '突厥王' },
};

/** Groups 1 and 2 are recruited in the hero activities of the same numbers. */
export const heroGroupMembers: Readonly<Record<number, readonly number[]>> = {
  1: [1020, 1021, 1022, 1023],
  2: [1024, 1025, 1026, 1027, 1028],
  3: [1043],
};
