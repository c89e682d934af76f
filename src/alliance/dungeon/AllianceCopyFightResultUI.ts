import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { qvConcatText } from '../../app/text.ts';
import { AllianceCopyFightResultPageUI } from '../../layouts/alliance/dungeon/AllianceCopyFightResultPageUI.ts';
import { type Notice, sendNotification } from '../../mvc/index.ts';
import { showItems } from '../../ui/common/rewards.ts';
import { bossName } from './bosses.ts';

const hitBand = { picture: 'text_fight_png', height: 360, fontSize: 50, secondLine: 200 };
const killBand = { picture: 'text_level_success_png', height: 420, fontSize: 40, secondLine: 170 };

/** Shows what a blow at the alliance's boss has done, until the player taps. */
export class AllianceCopyFightResultUI extends AllianceCopyFightResultPageUI implements PageHooks {
  #next: Notice | undefined;

  constructor() {
    super();
    this.shape.onTap(() => {
      sendNotification(SceneCommand.CLOSE_ALLIANCE_COPY_FIGHT_RESULT);
      if (this.#next) sendNotification(this.#next);
    });
  }

  onShow({ result, command }: BodyOf<'ALLIANCE_COPY_FIGHT_RESULT'>): void {
    const { kill, killReward, damage, contribution, dungeon } = result;
    const { picture, height, fontSize, secondLine } = kill ? killBand : hitBand;
    const name = bossName(dungeon?.id);
    this.#next = command;
    this.resultBox.height = height;
    this.title.show(picture, !!kill);
    this.damageLabel.text = kill
      ? qvConcatText('恭喜大人成功击杀_any_', name)
      : qvConcatText('对_any_造成_any_点伤害', { data_1: name, data_2: damage ?? 0 });
    this.contributionLabel.text = `${qvConcatText('个人贡献')}+${contribution ?? 0}`;
    this.contributionLabel.top = secondLine;
    this.damageLabel.fontSize = this.contributionLabel.fontSize = fontSize;
    showItems(this.prop, kill && killReward ? [killReward] : []);
  }

  onDismiss(): void {
    this.title.hide();
  }
}
