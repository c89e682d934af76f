import { HBox } from '../../../kit/index.ts';
import { SearchItemUI } from './SearchItemUI.ts';

/** Luck as ten stars: each stands for ten of a hundred. */
export class LuckStarsUI extends HBox {
  readonly stars = Array.from({ length: 10 }, () => this.add(SearchItemUI));

  set luck(luck: number) {
    this.stars.forEach(({ img }, index) => (img.visible = index < Math.floor(luck / 10)));
  }
}
