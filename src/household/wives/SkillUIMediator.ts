import { ApplicationConstants } from '../../app/constants.ts';
import { Mediator } from '../../mvc/index.ts';
import { WivesCommand } from '../WivesCommand.ts';
import type { SkillUI } from './SkillUI.ts';

export class SkillUIMediator extends Mediator<SkillUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(WivesCommand.WIVES_UPDATE_WIFE, () => view.update());
    this.on(ApplicationConstants.SET_SIZE, () => view.resize());
  }
}
