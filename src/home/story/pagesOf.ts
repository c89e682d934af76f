import type { StoryPage } from '../../../content/story/page.ts';
import { getRes } from '../../app/resources.ts';
import { type StoryRequest, StoryType } from '../../app/story.ts';
import { tables } from '../../app/tables.ts';

/** The pages of a story; none when its file isn't there. */
export function pagesOf({ type, option, arr }: StoryRequest): readonly StoryPage[] {
  if (arr) return arr;
  if (!option) return [];
  if (type === StoryType.UnlockGuest) return greeting(option.params ?? 0);
  const file = getRes(option.res) as readonly StoryPage[] | Readonly<Record<string, readonly StoryPage[]>> | undefined;
  return (
    (option.tag ? (file as Readonly<Record<string, readonly StoryPage[]>>)?.[option.tag] : (file as readonly StoryPage[])) ?? []
  );
}

/** A new hero offers his services, and the player takes them. */
function greeting(id: number): readonly StoryPage[] {
  const [offer, answer] = tables.guestConfig[id]?.dialogs ?? [];
  if (!offer || !answer) return [];
  return [
    {
      bg: '',
      sections: [
        { type: 'hero', id, pieces: [offer] },
        { type: 'role', pieces: [answer] },
      ],
    },
  ];
}
