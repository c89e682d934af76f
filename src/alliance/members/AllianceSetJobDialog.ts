import { Union, type UnionMember } from '../../../content/proto/messages.ts';
import { sayAndClose, succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color } from '../../app/constants.ts';
import type { BodyOf } from '../../app/pages.ts';
import { inBrackets, qvConcatText } from '../../app/text.ts';
import { AllianceSetJobDialogUI } from '../../layouts/alliance/members/AllianceSetJobDialogUI.ts';
import { AllianceSetJobItemUI } from '../../layouts/alliance/members/AllianceSetJobItemUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';

const { JOB_PRESIDENT, JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER } = Union.Job;

/** Gives a member another job, or expels him. */
export class AllianceSetJobDialog extends AllianceSetJobDialogUI implements PageHooks {
  readonly #jobs = [JOB_VICE_PRESIDENT, JOB_ELITE, JOB_MEMBER].map((job) => ({
    job,
    row: this.btnVBox.add(AllianceSetJobItemUI),
  }));
  /** The member's own object in the record, so that it has his new job after an appointment. */
  #member!: UnionMember;

  constructor() {
    super();
    for (const { job, row } of this.#jobs) row.btn.onTap(() => void this.#appoint(job));
    const door = this.btnVBox.add(AllianceSetJobItemUI);
    door.nameLab.set({ qvKey: '逐出成员', color: Color.red });
    door.btn.skin = 'btn_alliance_exile_png';
    door.btn.onTap(() => void this.#exile());
  }

  /** Closes the dialog if the member has left or the player may not appoint him any more. The list of members below shows why. */
  onRenew(): void {
    const { job, union } = retrieveProxy(UnionProxy).data ?? {};
    const held = union?.members.find(({ id }) => id === this.#member.id);
    if (held && held.job! > job!) this.onUpdate(held);
    else void this.close();
  }

  onUpdate(member: BodyOf<'ALLIANCE_SET_JOB_DIALOG'>): void {
    const proxy = retrieveProxy(UnionProxy);
    this.#member = member;
    for (const { job, row } of this.#jobs) {
      const holders = proxy.data?.union?.members.filter((other) => other.job === job).length ?? 0;
      const limit = job === JOB_MEMBER ? Infinity : (proxy.getJobMemberLimit(job) ?? 0);
      row.visible = job !== JOB_VICE_PRESIDENT || proxy.data?.job === JOB_PRESIDENT;
      row.nameLab.text = `${proxy.getJobStr(job)}${job === JOB_MEMBER ? '' : inBrackets(`${holders}/${limit}`)}`;
      row.tipLab.visible = member.job === job;
      row.disabled = member.job === job || holders >= limit;
    }
  }

  async #appoint(job: Union.Job): Promise<void> {
    const [member, { UNION_SET_UNION_JOB_REQ }] = [this.#member, UnionCommand];
    const status = await ask(this.btnVBox, UNION_SET_UNION_JOB_REQ, { memberID: member.id!, job });
    if (!succeeded(status)) return toastFailure('任命失败', status, this);
    toast('任命成功', this);
    this.onUpdate(member);
  }

  async #exile(): Promise<void> {
    const status = await ask(this.btnVBox, UnionCommand.UNION_EXILE_UNION_MEMBER_REQ, { memberID: this.#member.id! });
    if (!succeeded(status)) return toastFailure('逐出失败', status, this);
    void sayAndClose(this, qvConcatText('逐出成功'));
  }
}
