import { outfits } from '../../../content/config/outfits.ts';
import { titles } from '../../../content/config/title.ts';
import { Action, Code } from '../../../content/proto/messages.ts';
import { DAY } from '../../calendar.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { legible } from '../../legible.ts';
import type { Player } from '../../Player.ts';
import { Moment } from '../../records.ts';
import { refuse } from '../../Refusal.ts';

const TERM = 30 * DAY;

const wardrobe = kept('wardrobe', () => ({
  /** Until when the player has each outfit. */
  until: {} as Record<number, number>,
  /** The outfit that is worn, or 0. */
  worn: 0,
  /** The titles that were ever granted. */
  titles: [] as number[],
}));

/** The slogans that the palace shows beside the player, by the robe that he is wearing. */
const slogans = kept('slogans', (): Record<number, string> => ({}));

const has = (player: Player, id: number): boolean => (wardrobe(player).until[id] ?? 0) > player.now;
const titleOf = (id: number): number => outfits.find((outfit) => outfit.id === id)?.title ?? 0;

/** Gives an outfit and its title for some terms. If the player still has it, they are added to the time that is left. */
export function addOutfit(player: Player, id: number, terms: number): void {
  const { until, titles: granted } = wardrobe(player);
  until[id] = Math.max(player.now, until[id] ?? 0) + terms * TERM;
  const title = titleOf(id);
  if (title && !granted.includes(title)) granted.push(title);
}

/** The title that the player goes by, or 0. */
export function wornTitle(player: Player): number {
  const { worn } = wardrobe(player);
  return has(player, worn) ? titleOf(worn) : 0;
}
export function grantedTitles(player: Player): number[] {
  return wardrobe(player).titles;
}
export function sloganOf(player: Player): string {
  return slogans(player)[wardrobe(player).worn] ?? '';
}

export function clothItems(player: Player) {
  return outfits.map(({ id }) => ({ id, have: has(player, id), remainTime: new Moment(wardrobe(player).until[id] ?? 0) }));
}

export const wardrobeFeature: Feature = {
  requests: {
    [Action.HANDLE_CLOTH]: (player, { itemID, wear }) => {
      if (!itemID || !has(player, itemID)) return refuse(Code.ITEM_NO_ENOUGH);
      if (!titleOf(itemID)) refuse(Code.INVALID_ITEM_USE);
      if (wear || wardrobe(player).worn === itemID) wardrobe(player).worn = wear ? itemID : 0;
    },
    [Action.SET_PALACE_SLOGON]: (player, { itemID, slogon }) => {
      if (!itemID || !has(player, itemID)) return refuse(Code.ITEM_NO_ENOUGH);
      if (!titles[titleOf(itemID)]?.in_palace) refuse(Code.INVALID_ITEM_USE);
      const words = legible(slogon ?? '') || refuse(Code.NAME_ILLEGAL);
      if (Array.from(words).length > 20) refuse(Code.NAME_TOO_LONG);
      slogans(player)[itemID] = words;
    },
  },
};
