import { Code, GirlSkill } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, GameSize } from '../../app/constants.ts';
import { tables } from '../../app/tables.ts';
import { caption, inBrackets, qvConcatText } from '../../app/text.ts';
import { SkillDialogUI } from '../../layouts/household/wives/SkillDialogUI.ts';
import type { SkillItemUI } from '../../layouts/household/wives/SkillItemUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import { askFast } from '../../net/ask.ts';
import { WivesCommand } from '../WivesCommand.ts';
import { WivesProxy } from '../WivesProxy.ts';
import { SkillUIMediator } from './SkillUIMediator.ts';

const attributes: Readonly<Record<string, string>> = {
  all: '全部属性',
  force: '武力属性',
  intelligence: '智力属性',
  politics: '政治属性',
  charm: '魅力属性',
};

/** Lists the skills of the wife whose page is open. They strengthen the hero who belongs to her. */
export class SkillUI extends SkillDialogUI implements PageHooks {
  readonly #wives = retrieveProxy(WivesProxy);
  readonly #designHeight = this.height;
  readonly #rows = this.skillList.of<GirlSkill>({
    build: (cell, row) => cell.btn.onTap(() => void this.#learn(row())),
    render: (cell, row) => this.#showSkill(cell, row),
  });

  constructor() {
    super();
    new SkillUIMediator(this);
    this.resize();
  }

  resize(): void {
    this.height = this.#designHeight * GameSize.stretch;
  }

  get #skills(): readonly GirlSkill[] {
    return this.#wives.girlData.skills;
  }

  onUpdate(): void {
    this.skillList.scroll = 0;
    this.update();
  }

  update(): void {
    this.expNumLab.text = this.#wives.girlData.exp ?? 0;
    this.#rows.array = this.#skills;
  }

  #showSkill(cell: SkillItemUI, skill: GirlSkill): void {
    const { id, heroID, intimacy } = this.#wives.girlData;
    const { level, value, nextValue, unlockIntimacy, upgradeExp } = skill;
    const isLocked = (intimacy ?? 0) < (unlockIntimacy ?? 0);
    const isFull = !isLocked && nextValue !== null && nextValue <= 0;
    const hero = tables.guestConfig[heroID ?? 0]?.name ?? '';
    const effect = (title: string, of: number | null): string => caption(title, hero + raised(skill, of ?? 0));
    const full = qvConcatText('已满级');

    cell.lockedBg.visible = isLocked;
    cell.bg.visible = !isLocked;
    cell.btn.visible = !isLocked && !isFull;
    cell.nextLab.visible = !isLocked;
    const colors = isLocked ? [Color.grey] : [Color.orange, Color.white, Color.white, Color.green];
    [cell.nameLab, cell.currLab, cell.nextLab, cell.costLab].forEach((line, i) => (line.color = colors[i] ?? Color.grey));

    const rank = isLocked ? '' : ` ${inBrackets(`${qvConcatText('Lv')}:${level ?? 0}`)}`;
    cell.nameLab.text = (tables.girlConfig[id!]?.skills[skill.id!]?.name ?? '') + rank;
    if (isLocked) {
      cell.currLab.text = effect('解锁效果', nextValue);
      cell.nextLab.text = '';
      cell.costLab.text = caption('解锁条件', `${qvConcatText('亲密度')}≥${unlockIntimacy}`);
    } else {
      cell.currLab.text = effect('当前效果', value);
      cell.nextLab.text = isFull ? caption('升级效果', full) : effect('升级效果', nextValue);
      cell.costLab.text = caption('升级所需', isFull ? full : qvConcatText('_any_红颜经验', upgradeExp ?? 0));
    }
  }

  async #learn({ id, upgradeExp }: GirlSkill): Promise<void> {
    const wife = this.#wives.girlData;
    if ((wife.exp ?? 0) < (upgradeExp ?? 0)) return toast('经验值不足', this);
    const lesson = { girlID: wife.id!, skillID: id! };
    const status = await askFast(this.skillList, WivesCommand.WIVES_UPDATE_GIRL_SKILL, lesson);
    if (succeeded(status)) toast('技能升级成功', this);
    else toastFailure('升级红颜技能失败', status, this, { [Code.EXP_NO_ENOUGH]: '经验值不足' });
  }
}

/** "武力属性智力属性增加5%" */
function raised({ enhanceAttr, enhanceType }: GirlSkill, value: number): string {
  const names = (enhanceAttr ?? '').split(',').map((name) => (attributes[name] ? qvConcatText(attributes[name]) : ''));
  const amount = { [GirlSkill.EnhanceType.VALUE]: `${value}`, [GirlSkill.EnhanceType.PERCENTAGE]: `${value}%` };
  return qvConcatText('_any_增加', names.join('')) + (enhanceType ? amount[enhanceType] : '');
}
