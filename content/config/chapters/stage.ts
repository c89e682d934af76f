import type { Air, Land } from '../lands.ts';

/** One line of a scene. */
export interface Line {
  type: 'script' | 'player' | 'npc' | 'girl' | 'hero' | 'boss';
  /** The speaker's id; 0 for narration and the player. */
  type_id: number;
  /** At most three lines in the speech box, which are some seventy characters. */
  dialog: string;
}

/** A stretch of the road: its title, and what is said before the first fight. */
export type Section = readonly [title: string, first: Line, ...more: Line[]];

export interface Chapter {
  title: string;
  /** Told once when the chapter begins, and shown below its map: four lines of twenty-three signs. */
  content: string;
  /** Hour and weather, if the story needs other ones than those that the land has in turn. */
  air?: Air;
  sections: readonly [Section, Section, Section, Section, Section];
  /** Said to the chapter's boss. */
  boss: readonly [Line, ...Line[]];
  /** Said once after the very first fight of the game. */
  extra?: readonly Line[];
}

/** Ten chapters in one part of the world. */
export interface Act {
  /** The lands in which the chapters take place, in turn. */
  lands: readonly Land[];
  /** The soldiers' leaders who turn up there, in turn. */
  enemies: readonly number[];
  chapters: readonly Chapter[];
}

const speaker =
  (type: Line['type'], type_id: number) =>
  (dialog: string): Line => ({ type, type_id, dialog });

export const tell = speaker('script', 0);
export const me = speaker('player', 0);

/** The boss of the chapter in which it is said. */
export const foe = speaker('boss', 0);

export const wan = speaker('girl', 2018);
export const ling = speaker('girl', 2011);
export const shiliu = speaker('girl', 2023);

export const kang = speaker('hero', 1000);
export const fan = speaker('hero', 1001);
export const qi = speaker('hero', 1002);
export const bao = speaker('hero', 1003);
export const mu = speaker('hero', 1004);
export const gu = speaker('hero', 1005);
export const wen = speaker('hero', 1016);
export const tu = speaker('hero', 1018);
export const rao = speaker('hero', 1013);
export const laoba = speaker('hero', 1014);
export const bi = speaker('hero', 1029);
export const miao = speaker('hero', 1031);
export const mi = speaker('hero', 1034);
export const bian = speaker('hero', 1035);
export const luoqianli = speaker('hero', 1037);
export const xin = speaker('hero', 1038);
export const diao = speaker('hero', 1040);
export const taishi = speaker('hero', 1041);
export const xing = speaker('hero', 1042);
export const duolie = speaker('hero', 1043);
export const cheng = speaker('hero', 1047);
export const yuan = speaker('hero', 1048);

export const strongman = speaker('npc', 1);
export const bigFellow = speaker('npc', 2);
export const elder = speaker('npc', 5);
export const pedlar = speaker('npc', 6);
export const rider = speaker('npc', 10);
export const villager = speaker('npc', 16);
export const constable = speaker('npc', 17);
export const innkeeper = speaker('npc', 21);
export const scout = speaker('npc', 22);
export const monk = speaker('npc', 23);

/** Bosses who come back in other chapters. */
export const luo = speaker('boss', 1);
export const shi = speaker('boss', 24);
export const white = speaker('boss', 30);
export const liu = speaker('boss', 36);
export const lan = speaker('boss', 53);
export const lu = speaker('boss', 140);
