import type { UnionMember } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { darken } from '../../layouts/shared/frames.ts';
import { AllianceInfoDialogUI } from '../../layouts/alliance/joining/AllianceInfoDialogUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { headcount, nameAndLevel, powerText, progress } from '../words.ts';

/** Shows what everybody may know about an alliance. */
export class AllianceInfoDialog extends AllianceInfoDialogUI implements PageHooks {
  readonly #rows = this.list.of<UnionMember>({
    render: (cell, { name, job }) => {
      cell.nameLab.text = name ?? '';
      cell.jobLab.text = retrieveProxy(UnionProxy).getJobStr(job) ?? '';
    },
  });

  onUpdate(union: BodyOf<'ALLIANCE_INFO_DIALOG'>): void {
    this.nameLab.text = nameAndLevel(union);
    this.expLab.text = caption('联盟经验', progress(union));
    this.fortuneLab.text = caption('联盟财富', union.fortune ?? 0);
    this.powerLab.text = caption('联盟势力', powerText(union));
    this.slogonOutLab.text = caption('对外宣言', union.info?.slogonOut || qvConcatText('无'));
    this.memberNumLab.text = headcount(union);
    this.#rows.array = retrieveProxy(UnionProxy).orderMembersByjob(union);
    this.#rows.scrollTo(0);
    darken(this.table, this.list);
  }
}
