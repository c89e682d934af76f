import type { Status } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import { PropId } from '../../app/constants.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { inBrackets, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { AllianceCreateDialogUI } from '../../layouts/world/alliance/AllianceCreateDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { nameRefusals } from '../words.ts';
import { AllianceCreateDialogMediator } from './AllianceCreateDialogMediator.ts';

/** Founds an alliance, for gold. What was typed stays for another try. */
export class AllianceCreateDialog extends AllianceCreateDialogUI {
  readonly #price = retrieveProxy(UnionProxy).data?.conf?.createNeedGold ?? 0;

  constructor() {
    super();
    new AllianceCreateDialogMediator(this);
    this.nameTextInput.prompt = `${qvConcatText('请输入8个字以内名称')}${inBrackets(qvConcatText('必填'))}`;
    this.slogonOutTextInput.prompt = qvConcatText('点击编辑文本，40字以内');
    this.needWingLab.text = this.#price;
    this.createBtn.onTap(() => this.#create());
  }

  #create(): void {
    const info = { name: this.nameTextInput.text, weixin: '', qq: 0, slogonOut: this.slogonOutTextInput.text };
    if (!info.name) return toast('请输入联盟名称~', this);
    const fun = (): void => {
      lockUntil(this.createBtn, AllianceCreateDialogMediator.CREATE_UNION_STATUS);
      sendNotification(GameCommand.GOLD_USED_RECORD, { str: '联盟;创建', needGold: this.#price });
      sendNotification(UnionCommand.UNION_CREATE_UNION_REQ, { info, allowRandomJoin: this.allowRandomJoinCheckBox.selected });
    };
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, {
      id: PropId.gold,
      desc: qvConcatText('创建联盟'),
      needNum: this.#price,
      fun,
    });
  }

  /** A success is told by the record, which leads on. */
  createUnionStatus(status: Status): void {
    if (!succeeded(status)) toastFailure('创建联盟失败', status, this, nameRefusals);
  }
}
