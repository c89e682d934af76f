import { Action, Code, Guide } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { refuse } from '../../Refusal.ts';

/** The lessons that a player has learnt. */
export const guide = kept('guide', () => ({ done: [] as Guide.Type[] }));

const lessons = Object.values(Guide.Type);

export const guideFeature: Feature = {
  // The messages know no lesson that is no longer taught: the whole record would be missing, and everything be taught again.
  records: { guide: (player) => ({ done: guide(player).done.filter((lesson) => lessons.includes(lesson)) }) },
  requests: {
    [Action.GUIDE_ADD_DONE]: (player, { type }) => {
      const { done } = guide(player);
      const lesson = lessons.find((each) => each === type) ?? refuse(Code.INVALID_ID);
      if (!done.includes(lesson)) done.push(lesson);
    },
  },
};
