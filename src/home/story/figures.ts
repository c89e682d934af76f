import type { StoryPage, StorySection } from '../../../content/story/page.ts';
import { getResUrl } from '../../app/resources.ts';
import { tables } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';

/** A speaker who isn't the player. */
export interface Figure {
  readonly name: string;
  readonly picture: string;
  /** How far the picture sinks behind the text, and how far it stands from the middle of its side. */
  readonly sunk?: number;
  readonly aside?: number;
}

/** Speakers who count as heroes but are in no table. */
const others: Readonly<Record<number, string>> = { 10001: '娘', 10002: '师爷', 10003: '媒婆' };

export const heroName = (id: number): string => (others[id] ? qvConcatText(others[id]) : (tables.guestConfig[id]?.name ?? ''));

/** Townspeople without a picture of their own. `search` is the person from the visits whose picture stands in. */
const NPCID = { YangWanLi: { npc: 18, search: 31 }, ZhuangHan: { npc: 1 }, DaHan: { npc: 2 } } as const;

const soldier = { picture: 'boss_full_6_png', sunk: 75 };
/** Townspeople who have somebody else's picture, or stand aside because they need more room. */
const townspeople: Readonly<Record<number, Partial<Figure>>> = {
  [NPCID.ZhuangHan.npc]: soldier,
  [NPCID.DaHan.npc]: soldier,
  [NPCID.YangWanLi.npc]: { picture: `gd_search_npc_${NPCID.YangWanLi.search}_png` },
  6: { aside: -50 },
};

const cast: { readonly [Type in StorySection['type']]?: (id: number) => Figure } = {
  hero: (id) => ({ name: heroName(id), picture: `gd_full_${id}_png` }),
  girl: (id) => ({ name: tables.girlConfig[id]?.name ?? '', picture: `wife_full_${id}_png` }),
  npc: (id) => ({ name: tables.npcConfig[id]?.name ?? '', picture: `level_npc_${id}_png`, ...townspeople[id] }),
  boss: (id) => ({ name: tables.bossConfig[id]?.name ?? '', picture: `boss_full_${tables.bossResConfig[id]}_png`, sunk: 105 }),
};

/** The figure that a section shows on the right; `undefined` if the player speaks, or nobody. */
export const figureOf = ({ type, id }: StorySection): Figure | undefined => cast[type]?.(id as number);

/** Whether a speaker has a picture. Some are only heard. */
export const isSeen = (figure: Figure | undefined): figure is Figure => !!figure && !!getResUrl(figure.picture);

/** A piece of a section's text, with names in place of `_any_` and `_girl_`. */
export function spoken({ type, id, inner_npc = 0, inner_girl = 0 }: StorySection, piece: string): string {
  const name = type === 'hero' ? heroName(id as number) : tables.npcConfig[inner_npc]?.name;
  const wife = tables.girlConfig[inner_girl]?.name;
  return piece.replace('_any_', (place) => name ?? place).replace('_girl_', (place) => wife ?? place);
}

export const cardOf = (hero: number): string => `story_guest_${hero}_png`;

/** The pictures of a story: its scenes and all who appear in it. */
export const picturesOf = (pages: readonly StoryPage[]): string[] =>
  pages.flatMap(({ bg, sections }) => [bg, ...sections.flatMap(picturesIn)]).filter((picture) => picture && getResUrl(picture));

const picturesIn = (section: StorySection): string[] =>
  section.type === 'heros'
    ? (section.id as readonly number[]).map(cardOf)
    : [figureOf(section)?.picture ?? '', section.endBg ?? ''];
