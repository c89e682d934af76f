import { bust, figure, type Traits } from '../../kit/figure/figure.ts';
import type { Row } from '../../kit/folder.ts';

/** The two cuts in which most people are seen. All full figures share one canvas, so that neighbours keep their heights. */
export const standing = (who: Traits): Row => [600, 1040, () => figure(who, 300, 1022, 1.16)];

/** Head and chest for the hero card, whose picture is 298 by 316. */
export const half = (who: Traits): Row => [447, 474, () => bust(who, 223, 282, 1.2)];
