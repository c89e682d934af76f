import { Code, type Union } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { qvConcatText } from '../../app/text.ts';
import { AllianceSearchDialogUI } from '../../layouts/alliance/joining/AllianceSearchDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { COOLING_DOWN, headcount, nameAndLevel, powerText, progress } from '../words.ts';

const NOT_FOUND = '联盟不存在';
const idLength = 6;

/** Finds an alliance by its number, and applies to the one that was found, whatever has been typed since. */
export class AllianceSearchDialog extends AllianceSearchDialogUI implements PageHooks {
  #found: Union | null | undefined;

  constructor() {
    super();
    this.unionIDTextInput.prompt = qvConcatText('请输入6位联盟ID');
    this.searchBtn.onTap(() => void this.#search());
    this.joinBtn.onTap(() => void this.#join());
  }

  onUpdate(): void {
    this.#show(undefined);
  }

  #show(union: Union | null | undefined): void {
    this.#found = union;
    this.infoBox.visible = !!union;
    this.emptyImg.visible = !union;
    if (!union) return;
    this.nameLab.text = nameAndLevel(union);
    this.leaderLab.text = union.info?.presidentName ?? '';
    this.expLab.text = progress(union);
    this.fortuneLab.text = union.fortune ?? 0;
    this.powerLab.text = powerText(union);
    this.memberNumLab.text = headcount(union);
    this.qqLab.text = union.info?.qq || qvConcatText('无');
    this.slogonOutLab.text = union.info?.slogonOut || qvConcatText('无');
  }

  async #search(): Promise<void> {
    const { text } = this.unionIDTextInput;
    this.#show(undefined);
    if (text.length !== idLength) return toast('请输入6位联盟ID', this);
    const unionID = Number(text);
    // The result of an earlier search must not be taken for this one's.
    retrieveProxy(UnionProxy).searchUnionResult = undefined;
    // The join button waits too: before the answer comes it would say that the alliance doesn't exist.
    const status = await ask([this.searchBtn, this.joinBtn], UnionCommand.UNION_SEARCH_UNION_REQ, { unionID });
    const union = retrieveProxy(UnionProxy).searchUnionResult?.union;
    // The answer may lack the alliance's number, which an application needs.
    this.#show(union && { ...union, id: unionID });
    if (!succeeded(status)) toastFailure('查询失败', status, this, { [Code.UNION_NOT_FOUND]: NOT_FOUND });
    else if (!this.#found) toast(NOT_FOUND, this);
  }

  async #join(): Promise<void> {
    if (!this.#found) return toast(NOT_FOUND, this);
    if (retrieveProxy(UnionProxy).isCoolingDown) return toast(COOLING_DOWN, this);
    const application = { unionID: this.#found.id!, from: 'search' } as const;
    // Searching waits too: a refusal removes the alliance that is shown, which must not be a newly found one.
    const status = await ask([this.joinBtn, this.searchBtn], UnionCommand.UNION_APPLY_FOR_UNION_REQ, application);
    if (!succeeded(status)) {
      this.#show(undefined);
      toastFailure('加入失败', status, this, { [Code.UNION_NOT_FOUND]: NOT_FOUND, [Code.UNION_NOT_COOLDOWN]: COOLING_DOWN });
    } else if (!retrieveProxy(UnionProxy).data?.union) toast('已申请', this);
  }
}
