import { type Child, Sex } from '../../../content/proto/messages.ts';
import { attributes, Color } from '../../app/constants.ts';
import { tables } from '../../app/tables.ts';

export type AttributeName = keyof typeof attributes;

export const sexColor = (sex: Sex | null): string => (sex === Sex.MALE ? Color.blue : Color.pink);

/** The picture of a child who has passed the examination. */
export const adultPicture = ({ sex, status }: Pick<Child, 'sex' | 'status'>): string =>
  `bg_children_adult_${sex === Sex.MALE ? 'boy' : 'girl'}${status}_png`;

/** The same child in red wedding clothes. */
export const weddingPicture = (child: Pick<Child, 'sex' | 'status'>): string => adultPicture(child).replace('adult', 'wed');

export const attributeOf = ({ attrs }: Child, name: AttributeName): number => attrs.find(({ id }) => id === name)?.value ?? 0;
export const totalOf = (child: Child): number =>
  (Object.keys(attributes) as AttributeName[]).reduce((sum, name) => sum + attributeOf(child, name), 0);

export const motherOf = ({ motherID }: Child): string => tables.girlConfig[motherID ?? 0]?.name ?? '';

/** What a child needs next. */
export type Need = 'name' | 'exam' | 'training' | 'vigour';
export function needOf({ name, level, maxLevel, vigor }: Child): Need {
  if (!name) return 'name';
  if (level === maxLevel) return 'exam';
  return (vigor?.remain ?? 0) > 0 ? 'training' : 'vigour';
}
