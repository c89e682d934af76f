import type { StoryPage } from '../../../content/story/page.ts';
import { getRes } from '../../app/resources.ts';
import { type StoryRequest, StoryType } from '../../app/story.ts';
import { tables } from '../../app/tables.ts';

type Pages = readonly StoryPage[];

/** The pages of a story; none when its file isn't there. */
export function pagesOf({ type, option, arr }: StoryRequest): Pages {
  if (arr) return arr;
  if (!option || type === StoryType.UnlockGirl) return [];
  const { res, tag = 'all', params = 0 } = option;
  if (tag !== 'all') return (getRes(res) as Readonly<Record<string, Pages>> | undefined)?.[tag] ?? [];
  return type === StoryType.UnlockGuest ? greeting(params) : ((getRes(res) as Pages | undefined) ?? []);
}

/** A new hero offers his services, and the player takes them. */
function greeting(id: number): Pages {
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
