import { SceneCommand } from '../../app/SceneCommand.ts';
import { GuideCommand } from '../../home/GuideCommand.ts';
import { Mediator } from '../../mvc/index.ts';
import { LevelCommand } from '../LevelCommand.ts';
import type { LevelUI } from './LevelUI.ts';

export class LevelUIMediator extends Mediator<LevelUI> {
  protected override listen(): void {
    const { view } = this;
    this.on(LevelCommand.UPDATE_CONFIG, () => void view.updateConfig());
    this.on(LevelCommand.LEVEL_SHOW_STORY_SUMMARY, () => view.showSummary());
    this.on(GuideCommand.CLICK_LEVEL_SECTION, () => view.guideSection());
    // The map's weather is hidden during a battle, because the battle needs all the power of a phone.
    this.on(SceneCommand.SHOW_FIGHT_DIALOG, () => (view.airUI.visible = false));
    // The speakers of a story stand where the chapter's text is.
    this.on(SceneCommand.SHOW_STORY, () => view.showTexts(false));
    this.on(SceneCommand.CLOSE_STORY, () => view.showTexts(true));
  }
}
