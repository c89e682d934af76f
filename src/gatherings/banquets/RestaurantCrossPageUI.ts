import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { RestaurantCrossPageUI as Layout } from '../../layouts/gatherings/banquets/RestaurantCrossPageLayout.ts';
import { RestaurantCommand } from '../RestaurantCommand.ts';
import { RestaurantCrossPageUIMediator } from './RestaurantCrossPageUIMediator.ts';

/** The curtain behind which the player is carried to somebody else's banquet. */
export class RestaurantCrossPageUI extends Layout implements PageHooks {
  constructor() {
    super();
    new RestaurantCrossPageUIMediator(this);
  }

  onUpdate(host: BodyOf<'RESTAURANT_CROSS_PAGE'>): void {
    this.label.text = qvConcatText('前往_any_的宴会中', host);
    // It has no button: a line that has died without a word must be found out.
    lockUntil(this, RestaurantCommand.GET_BANQUET_INFO_STATUS);
  }
}
