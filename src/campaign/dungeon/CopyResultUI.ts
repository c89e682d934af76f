import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { type Piece, qvConcatText } from '../../app/text.ts';
import { CopyResultPageUI } from '../../layouts/campaign/dungeon/CopyResultPageUI.ts';
import { type Notice, sendNotification } from '../../mvc/index.ts';
import { type Reward, showItems } from '../../ui/common/rewards.ts';
import { CopyResultType } from '../CopyCommand.ts';
import { green } from './foes.ts';

interface Points {
  readonly score: number | null;
  readonly credit: number | null;
}

const size = 40;
const [firstLine, secondLine, lastLine, apart] = [230, 310, 380, 50];

const words = (key: string): Piece[] => [{ text: qvConcatText(key), size }];
const gain = (key: string, gap: string, points: number | null): Piece[] => [
  { text: qvConcatText(key) + gap, size },
  { text: `+${points ?? 0}`, color: green },
];

/** Shows the result of a blow in the dungeon, or the reward for the whole hunt, until the player taps. */
export class CopyResultUI extends CopyResultPageUI implements PageHooks {
  #next: Notice | undefined;

  constructor() {
    super();
    this.shape.onTap(() => {
      sendNotification(SceneCommand.CLOSE_COPY_RESULT);
      if (this.#next) sendNotification(this.#next);
    });
  }

  onShow({ type, title, data, command }: BodyOf<'COPY_RESULT'>): void {
    this.#next = command;
    this.titleLab.text = title;
    const isLost = type === CopyResultType.Mongo && !data.win;
    this.title.show(isLost ? 'text_level_fail_png' : 'text_level_success_png', type === CopyResultType.Mongo && !isLost);
    if (isLost) this.#showLines(words('战斗失败'), words('请官老爷再接再厉哦'), lastLine);
    else if (type === CopyResultType.Mongo) this.#showLoot(data, data.rewards);
    else if (type === CopyResultType.Warlord)
      this.#showLines(gain('副本分数', ' ', data.score), gain('副本积分', ' ', data.credit), secondLine);
    else if (data.reward) this.#showLoot(data.reward, data.reward.item ? [data.reward.item] : []);
  }

  onDismiss(): void {
    this.title.hide();
    showItems(this.awardBox, []);
  }

  // Empty, but needed: only if a view has this hook, the page below hears that it is covered and when it shows again.
  onAppear(): void {}

  #showLines(first: Piece[], second: Piece[], top: number): void {
    [this.leftLab.pieces, this.rightLab.pieces] = [first, second];
    this.leftLab.centerX = 0;
    this.rightLab.set({ centerX: 0, top });
  }

  #showLoot({ score, credit }: Points, items: readonly Reward[]): void {
    const { leftLab, rightLab } = this;
    this.#showLines(gain('副本分数', '', score), gain('副本积分', '', credit), firstLine);
    leftLab.centerX = -apart - leftLab.width / 2;
    rightLab.centerX = apart + rightLab.width / 2;
    showItems(this.awardBox, items);
  }
}
