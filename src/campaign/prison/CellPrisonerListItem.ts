import type { Prisoner } from '../../../content/proto/messages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { alive, calm } from '../../app/widgets/alive.ts';
import { CellPrisonerListItemUI } from '../../layouts/campaign/prison/CellPrisonerListItemUI.ts';
import { emptyPlace } from '../../layouts/ui/common/PropItemUI.ts';
import { prisonerOf } from './prisoners.ts';

export type Standing = 'free' | 'waiting' | 'current' | 'killed';

const looks: Readonly<Record<Standing, readonly [frame: string, head: number]>> = {
  free: ['bg_cell_item_png', 120],
  waiting: ['bg_cell_item_png', 86],
  current: ['bg_cell_item_current_png', 108],
  killed: ['bg_cell_item_killed_png', 86],
};

/** A place in the row of prisoners. It is free, or its prisoner waits, is being questioned, or has told everything. */
export class CellPrisonerListItem extends CellPrisonerListItemUI {
  prisoner: Prisoner | undefined;

  show(prisoner: Prisoner | undefined, standing: Standing): void {
    this.prisoner = prisoner;
    const [frame, height] = looks[standing];
    this.frameImg.skin = frame;
    setImgSkin(this.headImg, { height }, prisoner ? prisonerOf(prisoner.id).head : 'icon_cell_unknown_png');
    this.headImg.gray = standing === 'killed';
    this.crossImg.visible = standing === 'killed';
    this.ariaLabel = prisoner ? prisonerOf(prisoner.id).name : emptyPlace;
    this.mouseEnabled = !!prisoner;
    if (standing === 'current') alive(this.headImg, 'pulse', { seconds: 1, least: 0.8 });
    else calm(this.headImg);
  }
}
