import { Action, Code, type Guide } from '../../../content/proto/messages.ts';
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
      if (!type) return refuse(Code.INVALID_ID);
      if (!done.includes(type)) done.push(type);
    },
  },
};
