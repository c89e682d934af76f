import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { qvConcatText } from '../../app/text.ts';
import { RestaurantCrossPageUI as Layout } from '../../layouts/gatherings/banquets/RestaurantCrossPageLayout.ts';

/** Covers the screen while the player is on his way to somebody else's banquet. */
export class RestaurantCrossPageUI extends Layout implements PageHooks {
  onUpdate(host: BodyOf<'RESTAURANT_CROSS_PAGE'>): void {
    this.label.text = qvConcatText('前往_any_的宴会中', host);
  }
}
