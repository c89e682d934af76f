import type { Achievement } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import type { AchieveItemUI } from '../../layouts/home/achieve/AchieveItemUI.ts';
import { AchievePageUI } from '../../layouts/home/achieve/AchievePageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { AchieveCommand } from '../AchieveCommand.ts';
import { AchieveProxy, countText, currentStage, isReached } from '../AchieveProxy.ts';
import { AchieveUIMediator } from './AchieveUIMediator.ts';

function isDue(achievement: Achievement): boolean {
  const stage = currentStage(achievement);
  return !!stage && isReached(achievement, stage);
}

/** What the player has achieved, a tile for each thing that is counted. */
export class AchieveUI extends AchievePageUI implements PageHooks {
  readonly #proxy = retrieveProxy(AchieveProxy);
  readonly #rows = this.list.of<Achievement>({
    build: (cell, achievement) => cell.btn.onTap(() => this.#open(achievement())),
    render: (cell, row) => this.#showTile(cell, row),
  });

  constructor() {
    super();
    new AchieveUIMediator(this);
    this.dialog.title.qvKey = '成就';
    this.dialog.title.qvRightKey = '：';
    this.update();
  }

  get #achievements(): readonly Achievement[] {
    return this.#proxy.data ?? [];
  }

  /** Scrolls to the first tile whose reward can be claimed: the red dot that has brought the player here may be far down. */
  onUpdate(): void {
    const due = this.#achievements.findIndex(isDue);
    if (due >= 0) this.list.scrollTo(due);
  }

  update(): void {
    this.#rows.array = this.#achievements;
  }

  #showTile(cell: AchieveItemUI, achievement: Achievement): void {
    const { id, progress, targets } = achievement;
    const stage = currentStage(achievement);
    const isClaimable = isDue(achievement);
    cell.tagImg.skin = `ic_achieve_${id}_png`;
    cell.tipImg.visible = cell.readyImg.visible = isClaimable;
    cell.labelBox.visible = !!stage;
    cell.finishBox.visible = !stage;
    cell.topLab.qvKey = tables.achievementConfig[id ?? 0]?.desc ?? '';
    if (stage) fitText(cell.bottomLab, `${countText(id, progress)} / ${countText(id, stage.value)}`, cell.labelBox.width);
    cell.bottomLab.color = isClaimable ? Color.white : Color.red;
    cell.paperBg.visible = !isClaimable;
    cell.pb.value = stage ? targets.indexOf(stage) / targets.length : 1;
  }

  #open({ id }: Achievement): void {
    sendNotification(AchieveCommand.ACHIEVE_SELECT_INFO, id!);
    sendNotification(SceneCommand.SHOW_ACHIEVE_INFO_DIALOG);
  }
}
