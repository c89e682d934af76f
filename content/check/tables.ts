import { files } from '../files.ts';

type Rows<Row> = Readonly<Record<string, Row>>;
interface Named {
  readonly name: string;
}
interface Titled {
  readonly title: string;
}
/** A line of a chapter's play. */
export interface Line {
  readonly type: string;
  readonly type_id: number;
  readonly dialog: string;
}
export interface Aside {
  readonly sections: Rows<readonly Line[]>;
  readonly boss: readonly Line[];
  readonly extra?: readonly Line[];
}
export interface Section {
  readonly type: string;
  readonly id?: number | readonly number[];
  readonly pieces?: readonly string[];
  readonly inner_npc?: number;
  readonly inner_girl?: number;
  readonly endBg?: string;
}
export interface StoryPage {
  readonly bg: string;
  readonly sections: readonly Section[];
}
export type TextEntry = { readonly text?: string | null | readonly (string | { readonly text?: string })[] };

/** The types of the tables. They only have the fields that the checks look at. */
interface Tables {
  'zhs/config/text_config.json': Rows<TextEntry>;
  'zhs/config/item.json': Rows<Named & { readonly desc: string; readonly usage: number }>;
  'zhs/config/title.json': Rows<Named & { readonly id: number; readonly item_id: number; readonly in_palace: boolean }>;
  'zhs/config/level.json': Rows<Titled>;
  'def/config/vip.json': Rows<Readonly<Record<string, number>>>;
  'zhs/config/miracle.json': Rows<Named & { readonly desc: string; readonly param: number }>;
  'zhs/config/rule_config.json': Rows<{ readonly message: readonly string[] }>;
  'zhs/config/affair.json': Rows<{ readonly desc: string; readonly bad_option: string; readonly good_option: string }>;
  'zhs/config/mainTask.json': Rows<Titled & { readonly desc: string }>;
  'zhs/config/dailyTask.json': Rows<Titled>;
  'zhs/config/achievement.json': Rows<{ readonly desc: string }>;
  'zhs/config/hero.json': Rows<
    Partial<Named> & { readonly dialogs?: readonly string[]; readonly yamen_dialogs: readonly string[] }
  >;
  'zhs/config/heroStatus.json': Rows<Named & { readonly hero_max_level: number; readonly book_max_level: number }>;
  'zhs/config/book.json': Rows<Named>;
  'zhs/config/halo.json': Rows<Named>;
  'zhs/config/hero_group.json': Rows<Named>;
  'zhs/config/girl.json': Rows<
    Named & {
      readonly hero_id: number;
      readonly dialogs: readonly string[];
      readonly unlock: { readonly type: string; readonly value: number | string };
      readonly skills: Rows<Named>;
    }
  >;
  'zhs/config/place.json': Rows<Named & { readonly npcs: Rows<Named & { readonly girl_id: number }> }>;
  'zhs/config/npc.json': Rows<Named>;
  'zhs/config/chapters.json': Rows<Titled & { readonly view?: number; readonly ground?: number; readonly air?: string }>;
  'zhs/config/boss.json': Rows<Named>;
  'def/config/bossRes_config.json': Rows<number>;
  'zhs/config/enemy.json': Rows<Named & { readonly dialogs: readonly string[]; readonly troops: number }>;
  'zhs/config/prisoner.json': Rows<Named & { readonly title: string | null; readonly boss_id: number }>;
  'zhs/config/dungeon.json': { readonly warlord: Named; readonly mongo: Rows<Named | string> };
  'zhs/config/trade_place.json': readonly Named[];
  'zhs/config/unionCopy.json': Rows<Named>;
  'zhs/config/unionDailyConstruction.json': Rows<Titled & { readonly cost_item_id: number }>;
  'zhs/config/activity.json': Rows<Rows<Named & { readonly desc: string; readonly event: string }>>;
  'zhs/story/pre_start_story.json': readonly StoryPage[];
  'zhs/story/start_story_1.json': readonly StoryPage[];
  'zhs/story/girl_chongxin_story.json': readonly StoryPage[];
  'zhs/story/end_start_story.json': readonly StoryPage[];
  'zhs/story/guide_story.json': Rows<readonly StoryPage[]>;
  'zhs/story/girl_show_story.json': readonly StoryPage[];
  'zhs/story/girl_start_story.json': readonly StoryPage[];
  [chapter: `zhs/config/chapter_${number}.json`]: Rows<Titled & { readonly content: string; readonly sections: Rows<Titled> }>;
  [aside: `zhs/config/chapter_aside_${number}.json`]: Rows<Aside>;
}
export type TableFile = keyof Tables;

/** Returns a table as it is served, or `undefined` if it doesn't exist yet. */
export function table<File extends TableFile>(file: File): Tables[File] | undefined {
  const value = files.get(file);
  return (typeof value === 'function' ? value() : value) as Tables[File] | undefined;
}
