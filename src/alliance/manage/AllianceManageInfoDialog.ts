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

/** Edits the name and the two slogans of the player's alliance. What isn't saved lives in its fields alone. */
export class AllianceManageInfoDialog extends AllianceManageInfoDialogUI implements PageHooks {
  /** `told` is what the record last said there, `plain` what the field reads as long as the player edits nothing. */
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

  /** What is typed stays. The rest follows the record, or saving would undo what another leader has written meanwhile. */
  onRenew(): void {
    const union = this.#union;
    if (!union) return;
    const { info, levelData, fortune } = union;
    for (const text of this.#texts) {
      const told = info?.[text.key] ?? '';
      // Until the record has heard of what he has just saved, it still says what was there before.
      if (told === text.told) continue;
      if (text.field.text === text.plain) text.field.text = told;
      text.told = text.plain = told;
    }
    this.leaderLab.text = info?.presidentName ?? '';
    this.levelLab.text = `${levelData?.level ?? 0}${inBrackets(caption('经验', progress(union)))}`;
    this.memberNumLab.text = headcount(union);
    this.fortuneLab.text = fortune ?? 0;
  }

  /** Sends all texts, and the contacts that nobody sees: a server may take what is missing for emptied. */
  async #save(): Promise<void> {
    // What he hasn't edited goes back as another leader may have written it a moment ago.
    this.onRenew();
    const { weixin, qq } = this.#union?.info ?? {};
    const texts = this.#texts.map((text) => ({ text, saved: text.field.text }));
    const info = { weixin: weixin ?? '', qq: qq ?? 0, ...Object.fromEntries(texts.map(({ text, saved }) => [text.key, saved])) };
    const status = await ask(this.btn, UnionCommand.UNION_SET_UNION_INFO_REQ, { info });
    if (!succeeded(status)) return toastFailure('保存失败', status, this, nameRefusals);
    // He may have typed on meanwhile.
    for (const { text, saved } of texts) text.plain = saved;
    this.onRenew();
    toast('保存成功', this);
    sendNotification(AllianceUIMediator.UPDATE_DATA);
  }
}
