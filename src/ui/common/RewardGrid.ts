import { PropType } from '../../app/constants.ts';
import { Box } from '../../kit/index.ts';
import { emptySocket, PropItem } from './PropItem.ts';
import type { Reward } from './rewards.ts';

const [size, space] = [165, 20];

/** A grid of rewards. The last line is filled up with empty places. The icons are reused for other rewards. */
export class RewardGrid extends Box {
  readonly #columns: number;

  constructor(columns: number) {
    super();
    this.#columns = columns;
    this.set({ width: columns * (size + space) - space, height: size });
  }

  show(rewards: readonly Reward[], isLit = true): void {
    const lines = Math.max(1, Math.ceil(rewards.length / this.#columns));
    this.height = lines * (size + space) - space;
    for (const surplus of this.children.slice(lines * this.#columns)) surplus.dispose();
    for (let place = 0; place < lines * this.#columns; place++) {
      const [icon, reward] = [this.#icon(place), rewards[place]];
      icon.propType = reward ? PropType.prop : PropType.null;
      icon.propId = reward?.id;
      icon.propCount = reward?.count;
      icon.propClick = !!reward;
      icon.propLight = isLit && !!reward;
      if (!reward) icon.btn.skin = emptySocket;
    }
  }

  #icon(place: number): PropItem {
    const [x, y] = [(place % this.#columns) * (size + space), Math.floor(place / this.#columns) * (size + space)];
    return (this.children[place] as PropItem | undefined) ?? this.add(new PropItem(), { x, y });
  }
}
