import { academyBooks } from '../../../content/config/academy.ts';
import type { AcademyGroupResult, Draft } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Player } from '../../Player.ts';
import { remembered } from '../../remembered.ts';

/** What is kept about a player in the academy. */
export const scholar = kept('academy', () => ({
  /** The group that he sits in, or 0. */
  groupID: 0,
  exp: 0,
  bookLevel: 0,
  /** From when on he may take a seat again. */
  freeFrom: 0,
  /** How his last study has ended. It is kept after he has fetched it, because the answer may be lost. */
  report: null as Draft<AcademyGroupResult> | null,
  hasResult: false,
}));

const levelsFor = remembered((book: number) => academyBooks.filter(({ upgradeBookID }) => upgradeBookID === book));

/** The levels that the academy adds to a book, for every hero who reads it. */
export const academyLevels = (player: Player, book: number): number =>
  levelsFor(book).filter(({ level }) => level <= scholar(player).bookLevel).length;
