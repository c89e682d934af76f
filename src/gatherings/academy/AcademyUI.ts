import type { AcademyGroup, Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { rankTitle } from '../../app/tables.ts';
import { caption } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { AcademyPageUI } from '../../layouts/world/academy/AcademyPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import { AcademyProxy, isRunning } from '../AcademyProxy.ts';
import { dress } from '../figure.ts';
import { AcademyUIMediator } from './AcademyUIMediator.ts';
import { showRules, timeLeft } from './rules.ts';

/** The academy as somebody without a seat sees it. */
export class AcademyUI extends AcademyPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(AcademyProxy);
  readonly #groups = this.list.of<AcademyGroup>({
    build: (cell, group) => cell.btn.onTap(() => this.#enter(group())),
    render: (cell, group) => {
      const [host, ...guests] = group.seats;
      const taken = guests.filter(({ hasUser }) => hasUser).length;
      cell.nameLab.text = group.hostName ?? '';
      dress(cell.figure, host?.userInfo);
      cell.levelLab.text = rankTitle(group.hostCareerLevel);
      cell.timeLab.text = timeLeft(group);
      cell.timeLab.color = isRunning(group) ? Color.brown : Color.red;
      cell.seatImgs.forEach(
        (img, i) => (img.skin = i < taken ? 'bg_academy_list_item_role2_png' : 'bg_academy_list_item_role1_png'),
      );
    },
  });
  /** It is open, though another page may cover it. */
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
    // The group's page has just uncovered it, so it isn't shown anew.
    if (this.parent) this.#report();
  }
  onShow(): void {
    this.#isOnShow = true;
    this.#report();
  }
  onDismiss(): void {
    this.#isOnShow = false;
  }

  #showGroups(): void {
    this.#groups.array = this.#proxy.data?.groups ?? [];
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

  #enter({ id }: AcademyGroup): void {
    lockUntil(this.list, AcademyCommand.ENTER_ACADEMY_GROUP_STATUS);
    sendNotification(AcademyCommand.ENTER_ACADEMY_GROUP_REQ, { groupID: id });
  }

  /** Whoever has a seat is answered by the home screen. */
  enterAcademyGroupStatus(status: Status): void {
    const { data, academyGroup, isInAcademyView } = this.#proxy;
    if (data?.myGroupID || !this.#isOnShow) return;
    if (academyGroup && !isRunning(academyGroup) && !isInAcademyView) return toast('已结束');
    if (!succeeded(status) && !isInAcademyView) return toastFailure('进入失败', status);
    sendNotification(SceneCommand.CLOSE_ACADEMY_CODE_JOIN_DIALOG);
    sendNotification(SceneCommand.SHOW_ACADEMY_SITE_DETAIL);
  }

  /** The player may have got a seat although no answer has told of it. */
  reconnected(): void {
    const groupID = this.#proxy.data?.myGroupID;
    if (!groupID || !this.#isOnShow) return;
    sendNotification(SceneCommand.CLOSE_ACADEMY_CREATE_TEAM_DIALOG);
    sendNotification(SceneCommand.CLOSE_ACADEMY);
    if (!this.#proxy.isInAcademyView) sendNotification(AcademyCommand.ENTER_ACADEMY_GROUP_REQ, { groupID });
  }
}
