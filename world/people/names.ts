import { femaleNames, maleNames, surnames } from '../../content/config/names.ts';
import { Sex } from '../../content/proto/messages.ts';

const pick = <T>(from: readonly T[], chance: () => number): T => from[Math.floor(chance() * from.length)]!;

export const givenName = (sex: Sex, chance: () => number): string => pick(sex === Sex.MALE ? maleNames : femaleNames, chance);

export const fullName = (sex: Sex, chance: () => number): string => pick(surnames, chance) + givenName(sex, chance);
