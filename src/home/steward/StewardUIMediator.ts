import { SceneCommand } from '../../app/SceneCommand.ts';
import { type ItemUseOutcome, sayOutcome } from '../../items/ItemUseOutcome.ts';
import { Mediator, notice } from '../../mvc/index.ts';
import { GuideCommand } from '../GuideCommand.ts';
import { HomeCommand } from '../HomeCommand.ts';
import type { StewardUI } from './StewardUI.ts';

export class StewardUIMediator extends Mediator<StewardUI> {
  /** Says what using levy tokens has brought. */
  static readonly SHOW_STEWARD_AWARD_TWEEN = notice<ItemUseOutcome>('StewardUIMediator_show_steward_award_tween');

  protected override listen(): void {
    const { view } = this;
    this.on(HomeCommand.HOME_ASSET_UPDATE, () => view.updateAssets());
    this.on(HomeCommand.HOME_RESOURCE_UPDATE, () => view.updateResource());
    this.on(StewardUIMediator.SHOW_STEWARD_AWARD_TWEEN, (outcome) => sayOutcome(outcome, view));
    this.on(SceneCommand.CLOSE_GUIDE_PAGE, () => (view.list.touchScroll = true));
    this.on(GuideCommand.HANDLE_BUSINESS, () => void view.guideRow(0, '经营商产', '每次操作可收获银两'));
    this.on(GuideCommand.HANDLE_AGRICULTURE, () => void view.guideRow(1, '经营农产', '每次操作可收获粮食'));
    this.on(GuideCommand.HANDLE_MILITARY, () => void view.guideRow(2, '招募士兵', '每次操作消耗等量的粮食来招募等量的士兵'));
    this.on(GuideCommand.CLICK_STEWARD_CLOSE, () => void view.guideClose());
  }
}
