import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { DialogBox } from '../../../app/widgets/DialogBox.ts';
import { Box, Dialog, HBox, Image, Label, List } from '../../../kit/index.ts';
import { blueFrame, field } from '../../shared/frames.ts';
import { AllianceFightRankListItemUI, damageColumns } from '../AllianceFightRankListItemUI.ts';
import { Fact, Well } from '../members/parts.ts';

const head = { centerY: 0, fontSize: 36, color: '#ffe8d0', align: 'center' } as const;

/** Who has killed a boss, and how much damage each member has done. */
export class AllianceCopyFightRankDialogUI extends Dialog {
  readonly dialog = this.add(DialogBox, { ...blueFrame, qvTitle: '伤害排行' });
  readonly msgBox = this.add(HBox, { centerX: 0, top: 84, space: 5 });
  readonly userNameLab = this.msgBox.add(Label, { fontSize: 34, color: '#ff0400' });
  readonly msgLabel = this.msgBox.add(Label, { fontSize: 34, color: '#ffffff' });

  readonly fightRankingBox = this.add(new Well('graves'), { centerX: 0, top: 150, bottom: 225, width: 920 });
  readonly headBox = this.fightRankingBox.add(Box, { centerX: 0, width: 870, height: 100 });
  readonly list = this.fightRankingBox.add(new List(AllianceFightRankListItemUI), {
    centerX: 0,
    top: 100,
    bottom: 14,
    width: 870,
    spaceY: 5,
  });

  readonly #own = this.add(Image, { ...field, centerX: 0, bottom: 40, width: 920, height: 170 });
  readonly userName = this.#fact('昵称', 50, 28);
  readonly rank = this.#fact('排名', 560, 28);
  readonly damage = this.#fact('总伤害', 50, 96);
  readonly contribution = this.#fact('贡献', 560, 96);

  constructor() {
    super();
    this.set({ width: 1000, height: 1400 });
    ['排名', '玩家昵称', '总伤害', '贡献'].forEach((qvKey, i) =>
      this.headBox.add(ConvertLabel, { ...head, ...damageColumns[i], qvKey }),
    );
  }

  #fact(key: string, left: number, top: number): Label {
    return this.#own.add(new Fact(key, '#14ff00'), { left, top }).lab;
  }
}
