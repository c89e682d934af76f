import { Code } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { convertTime } from '../../app/format.ts';
import { rankTitle } from '../../app/tables.ts';
import { qvConcatText } from '../../app/text.ts';
import { AcademyCodeJoinDialogUI } from '../../layouts/gatherings/academy/AcademyCodeJoinDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { AcademyCommand } from '../AcademyCommand.ts';
import { AcademyProxy } from '../AcademyProxy.ts';
import { enterGroup } from './enterGroup.ts';

const reasons = { [Code.USER_NOT_FOUND]: '用户编号不存在', [Code.USER_NO_ACADEMY]: '该玩家当前无开设组队' };

/** Finds a study group by the number of a player who is in it. */
export class AcademyCodeJoinDialog extends AcademyCodeJoinDialogUI implements PageHooks {
  readonly #proxy = retrieveProxy(AcademyProxy);

  constructor() {
    super();
    this.searchBtn.onTap(() => void this.#search(this.searchEdit.text));
    this.searchEdit.onEnter = () => this.searchBtn.touch();
    this.goBtn.onTap(() => void this.#go(this.#proxy.searchAcademyResult?.group?.id ?? 0));
  }

  set #isFound(isFound: boolean) {
    this.contentBox.visible = this.goBtn.visible = isFound;
  }

  onUpdate(): void {
    this.#isFound = false;
    this.searchEdit.text = '';
  }

  async #go(groupID: number): Promise<void> {
    // Searching waits too, or the dialog might show another group than the one that he is entering.
    await enterGroup([this.goBtn, this.searchBtn], groupID);
    // If the player wasn't let in, the group is probably over and isn't offered again.
    this.#isFound = false;
  }

  async #search(userNum: string): Promise<void> {
    if (!userNum) return toast('请输入正确的用户编号', this);
    const status = await ask([this.searchBtn, this.goBtn], AcademyCommand.SEARCH_ACADEMY_REQ, { userNum });
    const { isHost, usersCount, usersLimit, group } = this.#proxy.searchAcademyResult ?? {};
    this.#isFound = succeeded(status);
    if (!succeeded(status)) return toastFailure('查询失败', status, this, reasons);
    this.guestLab.visible = !isHost;
    this.founder.visible = this.level.visible = this.rate.visible = !!isHost;
    this.founder.lab.text = group?.hostName ?? '';
    this.level.lab.text = rankTitle(group?.hostCareerLevel);
    this.users.lab.text = `${usersCount ?? 0}/${usersLimit ?? 0}`;
    this.rate.lab.text = `${group?.expRate ?? 0} ${qvConcatText('翰林经验/分钟')}`;
    this.time.lab.text = convertTime(group?.remainTime ?? 0);
  }
}
