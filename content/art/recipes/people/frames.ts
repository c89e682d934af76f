import { bust, figure, type Traits } from '../../kit/figure/figure.ts';
import type { Row } from '../../kit/folder.ts';

/** A full figure. All have the same height, including their hats, so that people who stand side by side keep their sizes. */
export const standing = (who: Traits, width = 600): Row => [width, 1040, () => figure(who, width / 2, 1022, 1.28)];
/** With room for cloaks, banners and loads. */
export const broad = (who: Traits): Row => standing(who, 680);

/** Head and chest for the hero card, whose picture is 298 by 316. */
export const half = (who: Traits): Row => [447, 474, () => bust(who, 223, 282, 1.2)];
