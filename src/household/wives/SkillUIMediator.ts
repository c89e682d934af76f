import { Mediator } from '../../mvc/index.ts';
import { WivesCommand } from '../WivesCommand.ts';
import type { SkillUI } from './SkillUI.ts';

export class SkillUIMediator extends Mediator<SkillUI> {
  protected override listen(): void {
    this.on(WivesCommand.WIVES_UPDATE_WIFE, () => this.view.update());
  }
}
