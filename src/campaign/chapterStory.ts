import type { Line } from '../../content/config/chapters/stage.ts';
import type { Speaker } from '../../content/story/page.ts';
import { readRecords } from '../app/answers.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { keep, playerKey, readKept } from '../app/storage.ts';
import { sequel, StoryType } from '../app/story.ts';
import { type Notice, sendNotification } from '../mvc/index.ts';

export interface ChapterTexts {
  readonly title: string;
  readonly content: string;
  readonly sections: Readonly<Record<number, { readonly title: string }>>;
}

/** The dialogues before the fights of a chapter. */
export interface ChapterAsides {
  readonly sections: Readonly<Record<number, readonly Line[]>>;
  readonly boss: readonly Line[];
  /** The dialogue after the very first fight. */
  readonly extra?: readonly Line[];
}

const speakers: Readonly<Record<string, Speaker>> = {
  script: '',
  player: 'role',
  npc: 'npc',
  girl: 'girl',
  hero: 'hero',
  boss: 'boss',
};

/** Plays a dialogue over the current page and then sends `next`. Lines with an unknown kind of speaker are left out. */
export function playAside(lines: readonly Line[], next: Notice): void {
  const sections = lines.flatMap(({ type, type_id: id, dialog }) => {
    const speaker = speakers[type];
    return speaker === undefined ? [] : [{ type: speaker, id, pieces: [dialog] }];
  });
  sendNotification(SceneCommand.SHOW_STORY, {
    type: StoryType.Level,
    arr: [{ bg: '', sections }],
    notifications: [sequel(next)],
  });
}

/** What the player has already seen on this device: the chapter of the last summary, and the numbers of the last dialogues. */
interface Told {
  readonly currSummary: number;
  readonly currAside: number;
  readonly extra: number;
}
const nothing: Told = { currSummary: -1, currAside: -1, extra: -1 };
const key = (): string => playerKey('qvLevelSaveKey');

export const told = (): Told | undefined => readRecords<Told>(readKept(key()), 'the stories told')[0];

/** Saves what was told. The summary of a new chapter resets the numbers of the dialogues. */
export function remember(news: Partial<Told>): void {
  const before = news.currSummary === undefined ? told() : undefined;
  keep(key(), JSON.stringify({ ...nothing, ...before, ...news }));
}
