import { Action, Code, Guide } from '../../../content/proto/messages.ts';
import { kept } from '../../facts.ts';
import type { Feature } from '../../feature.ts';
import { refuse } from '../../Refusal.ts';

/** The lessons that a player has learnt. */
export const guide = kept('guide', () => ({ done: [] as Guide.Type[] }));

export const guideFeature: Feature = {
  records: { guide },
  requests: {
    [Action.GUIDE_ADD_DONE]: (player, { type }) => {
      const { done } = guide(player);
      const lesson = Object.values(Guide.Type).find((each) => each === type) ?? refuse(Code.INVALID_ID);
      if (!done.includes(lesson)) done.push(lesson);
    },
  },
};
