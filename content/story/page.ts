import type { Scene } from './scenes.ts';

/**
 * Who speaks: nobody (a narration), a hero, a wife, a figure, a boss or the player; "font" writes lines without a speaker, "heros"
 * stamps a row of hero cards.
 */
export type Speaker = '' | 'hero' | 'girl' | 'npc' | 'boss' | 'role' | 'font' | 'heros';

export interface StorySection {
  readonly type: Speaker;
  /** Whose picture and name; a list for "heros". */
  readonly id?: number | readonly number[];
  /** One for each tap. A hero's own name replaces the first "_any_" of each. */
  readonly pieces?: readonly string[];
  /** The player in a commoner's clothes instead of the robe of the rank. */
  readonly body_id?: 10001;
  /** Shows each piece whole instead of typing it. */
  readonly directShow?: boolean;
  /** The figure whose name replaces the first "_any_" of each piece. */
  readonly inner_npc?: number;
  /** The wife whose name replaces the first "_girl_" of each piece. */
  readonly inner_girl?: number;
  /** "font": the typing is heard and the music stops. "hero": his voice is heard. */
  readonly sound?: boolean;
  /** "font": the lines fade in by night, in light letters, and at the story's end the night fades out. */
  readonly alpha?: boolean;
  /** The picture seen when the night has gone. */
  readonly endBg?: Scene;
}

export interface StoryPage {
  /** The picture behind the speakers; empty for none. */
  readonly bg: Scene | '';
  /** Changes to this page's picture without a fade through black. */
  readonly noBlack?: boolean;
  readonly sections: readonly StorySection[];
}
