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

/** What is said before the fights of a chapter. */
export interface ChapterAsides {
  readonly sections: Readonly<Record<number, readonly Line[]>>;
  readonly boss: readonly Line[];
  /** Said after the very first fight. */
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

/** Plays lines over the page that shows. Lines of nobody known are left out. */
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

/** What this device has told its player: of which chapter the summary, and at which point of it the other lines. */
interface Told {
  readonly currSummary: number;
  readonly currAside: number;
  readonly extra: number;
}
const nothing: Told = { currSummary: -1, currAside: -1, extra: -1 };
const key = (): string => playerKey('qvLevelSaveKey');

export const told = (): Told | undefined => readRecords<Told>(readKept(key()), 'the stories told')[0];

/** A new chapter's summary begins its story anew. */
export function remember(news: Partial<Told>): void {
  const before = news.currSummary === undefined ? told() : undefined;
  keep(key(), JSON.stringify({ ...nothing, ...before, ...news }));
}
