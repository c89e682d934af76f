import type { AcademyGroup } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { rankTitle } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { AcademyPageUI } from '../../layouts/gatherings/academy/AcademyPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { AcademyProxy, isRunning } from '../AcademyProxy.ts';
import { dress } from '../figure.ts';
import { AcademyUIMediator } from './AcademyUIMediator.ts';
import { enterGroup } from './enterGroup.ts';
import { showRules, timeLeft } from './rules.ts';

/** The number of pictures for a taken seat. Picture 1 is an empty seat, and these follow it. */
const readers = 5;
const seatPicture = (reader: number | undefined): string =>
  `bg_academy_list_item_role${reader === undefined ? 1 : 2 + (reader % readers)}_png`;

/** The academy's list of study groups, for a player who has no seat in one. */
export class AcademyUI extends AcademyPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(AcademyProxy);
  readonly #groups = this.list.of<AcademyGroup>({
    build: (cell, group) => cell.btn.onTap(() => void enterGroup(this.list, group().id)),
    render: (cell, group) => {
      const [host, ...guests] = group.seats;
      const taken = guests.filter(({ hasUser }) => hasUser).length;
      cell.nameLab.text = group.hostName ?? '';
      dress(cell.figure, host?.userInfo);
      cell.levelLab.text = rankTitle(group.hostCareerLevel);
      cell.timeLab.text = timeLeft(group);
      cell.timeLab.color = isRunning(group) ? Color.brown : Color.red;
      cell.seatImgs.forEach((img, i) => (img.skin = seatPicture(i < taken ? (group.id ?? 0) + i : undefined)));
    },
  });
  /** Whether the page is open; another page may cover it. */
  #isOnShow = false;

  constructor() {
    super();
    new AcademyUIMediator(this);
    this.topBox.ruleImg.onTap(showRules);
    this.booksBtn.onTap(() => sendNotification(SceneCommand.SHOW_ACADEMY_BOOKS_DIALOG));
    this.createBtn.onTap(() => sendNotification(SceneCommand.SHOW_ACADEMY_CREATE_TEAM_DIALOG));
    this.joinBtn.onTap(() => sendNotification(SceneCommand.SHOW_ACADEMY_CODE_JOIN_DIALOG));
  }

  onUpdate(): void {
    this.#showGroups();
    this.updateCooldownTime();
    // If the page was already open, behind that of a group, `onShow` doesn't run.
    if (this.parent) this.#report();
  }
  onRenew(): void {
    this.#showGroups();
    this.updateCooldownTime();
    const { myGroupID, hasResult } = this.#proxy.data ?? {};
    if (myGroupID && !hasResult) void this.#goToOwn(myGroupID);
  }
  onShow(): void {
    this.#isOnShow = true;
    this.#report();
  }
  onDismiss(): void {
    this.#isOnShow = false;
  }

  #showGroups(): void {
    this.#groups.follow(this.#proxy.data?.groups ?? []);
    this.emptyNote.visible = !this.#groups.array.length;
  }

  #report(): void {
    if (this.#proxy.data?.hasResult) sendNotification(SceneCommand.SHOW_ACADEMY_NEWS_DIALOG, 'finish');
  }

  timerUpdate(): void {
    if (this.#isOnShow) this.#showGroups();
  }

  updateCooldownTime(): void {
    const left = this.#proxy.data?.cooldownRemain ?? 0;
    this.cooldownBox.visible = left > 0;
    this.cooldownLab.text = caption('冷却时间', convertTime(left));
  }

  /** Leads the player to the group in which he has a seat. The answer that should have led him there was lost. */
  async #goToOwn(groupID: number): Promise<void> {
    if (await enterGroup(this.list, groupID)) sendNotification(SceneCommand.CLOSE_ACADEMY);
  }
}
