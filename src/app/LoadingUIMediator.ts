import { Mediator } from '../mvc/index.ts';
import type { LoadingUI } from './LoadingUI.ts';
import { SceneCommand } from './SceneCommand.ts';

export class LoadingUIMediator extends Mediator<LoadingUI> {
  protected override listen(): void {
    this.on(SceneCommand.PROGRESS_LOADING, (progress) => this.view.setProgress(progress));
  }
}
