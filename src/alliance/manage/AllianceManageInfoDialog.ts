import type { Union } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { AllianceManageInfoDialogUI } from '../../layouts/alliance/manage/AllianceManageInfoDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { headcount, nameRefusals, progress } from '../words.ts';
import { AllianceUIMediator } from '../main/AllianceUIMediator.ts';
import { AllianceManageInfoDialogMediator } from './AllianceManageInfoDialogMediator.ts';

/** Edits the name and the two slogans of the player's alliance. Texts that aren't saved are lost when it opens again. */
export class AllianceManageInfoDialog extends AllianceManageInfoDialogUI implements PageHooks {
  /** `told` is the latest text of the record. The player has edited the field if its text isn't `plain`. */
  readonly #texts = (
    [
      ['name', this.nameLab],
      ['slogonIn', this.slogonInTextInput],
      ['slogonOut', this.slogonOutTextInput],
    ] as const
  ).map(([key, field]) => ({ key, field, told: '', plain: '' }));

  constructor() {
    super();
    new AllianceManageInfoDialogMediator(this);
    this.slogonInTextInput.prompt = this.slogonOutTextInput.prompt = qvConcatText('点击编辑文本，40字以内');
    this.nameBtn.onTap(() =>
      sendNotification(SceneCommand.SHOW_CHANGE_NAME_DIALOG, { from: 'alliance', data: this.nameLab.text }),
    );
    this.btn.onTap(() => void this.#save());
  }

  get #union(): Union | null | undefined {
    return retrieveProxy(UnionProxy).data?.union;
  }

  onUpdate(): void {
    for (const text of this.#texts) text.field.text = text.plain = text.told;
    this.onRenew();
  }

  /** Fields that the player has edited stay. The others follow the record, or saving would undo another leader's changes. */
  onRenew(): void {
    const union = this.#union;
    if (!union) return;
    const { info, levelData, fortune } = union;
    for (const text of this.#texts) {
      const told = info?.[text.key] ?? '';
      // The record hasn't changed. It may still have the old text when the player has just saved a new one, which must stay.
      if (told === text.told) continue;
      if (text.field.text === text.plain) text.field.text = told;
      text.told = text.plain = told;
    }
    this.leaderLab.text = info?.presidentName ?? '';
    this.levelLab.text = `${levelData?.level ?? 0}${inBrackets(caption('经验', progress(union)))}`;
    this.memberNumLab.text = headcount(union);
    this.fortuneLab.text = fortune ?? 0;
  }

  /** Sends all texts, and the contacts too, which the dialog doesn't show: a server may empty what is missing. */
  async #save(): Promise<void> {
    // Another leader may have changed texts a moment ago. Those that the player hasn't edited are sent as the record has them.
    this.onRenew();
    const { weixin, qq } = this.#union?.info ?? {};
    const texts = this.#texts.map((text) => ({ text, saved: text.field.text }));
    const info = { weixin: weixin ?? '', qq: qq ?? 0, ...Object.fromEntries(texts.map(({ text, saved }) => [text.key, saved])) };
    const status = await ask(this.btn, UnionCommand.UNION_SET_UNION_INFO_REQ, { info });
    if (!succeeded(status)) return toastFailure('保存失败', status, this, nameRefusals);
    // Only what was sent is saved: the player may have typed on meanwhile.
    for (const { text, saved } of texts) text.plain = saved;
    this.onRenew();
    toast('保存成功', this);
    sendNotification(AllianceUIMediator.UPDATE_DATA);
  }
}
