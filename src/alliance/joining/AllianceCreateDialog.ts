import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { inBrackets, qvConcatText } from '../../app/text.ts';
import { AllianceCreateDialogUI } from '../../layouts/alliance/joining/AllianceCreateDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { nameRefusals } from '../words.ts';

/** Founds an alliance, for gold. The typed texts stay in the fields for another try. */
export class AllianceCreateDialog extends AllianceCreateDialogUI implements PageHooks {
  constructor() {
    super();
    this.nameTextInput.prompt = `${qvConcatText('请输入8个字以内名称')}${inBrackets(qvConcatText('必填'))}`;
    this.slogonOutTextInput.prompt = qvConcatText('点击编辑文本，40字以内');
    this.createBtn.onTap(() => this.#create());
  }

  get #price(): number {
    return retrieveProxy(UnionProxy).data?.conf?.createNeedGold ?? 0;
  }

  onUpdate(): void {
    this.needWingLab.text = this.#price;
  }
  onRenew(): void {
    this.onUpdate();
  }

  #create(): void {
    const info = { name: this.nameTextInput.trimmed(), weixin: '', qq: 0, slogonOut: this.slogonOutTextInput.text };
    if (!info.name) return toast('请输入联盟名称~', this);
    const allowRandomJoin = this.allowRandomJoinCheckBox.selected;
    const fun = async (): Promise<void> => {
      sendNotification(GameCommand.GOLD_USED_RECORD, { str: '联盟;创建', needGold: this.#price });
      const status = await ask(this.createBtn, UnionCommand.UNION_CREATE_UNION_REQ, { info, allowRandomJoin });
      // After a success the pushed record leads the player to the alliance's page.
      if (!succeeded(status)) toastFailure('创建联盟失败', status, this, nameRefusals);
    };
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, {
      id: PropId.gold,
      desc: qvConcatText('创建联盟'),
      needNum: this.#price,
      fun: () => void fun(),
    });
  }
}
