import { setImgSkin } from '../../app/resources.ts';
import { GirlIDConstant } from '../../app/constants.ts';
import { tables } from '../../app/tables.ts';
import { verticalText } from '../../app/text.ts';
import type { Box } from '../../kit/index.ts';
import type { GiftSceneUI } from '../../layouts/items/welfare/GiftSceneUI.ts';

/** The height that the tabs are painted for. */
const sContentHeight = 1520;
/** Additional height for the wife of the seventh day's gift, who wears her hair high. */
const hairdo = 70;

interface Scene extends Box {
  readonly scene: Box;
}

/** The scene of a tab is as high as the tab; its background, whose top bears the heading, covers the whole width too. */
export function fitScene(tab: Scene, background: Box): void {
  tab.onResize(() => {
    const scale = tab.height / sContentHeight;
    tab.scene.scale = scale;
    background.set({ width: tab.scene.width * Math.max(1, scale), height: tab.height });
  });
}

interface People {
  readonly heroID: number | null;
  readonly girlID: number | null;
}

/** Shows who comes with a gift: the hero on the left and the wife on the right, or one of them on the left. */
export function showPeople(tab: GiftSceneUI, { heroID, girlID }: People, height: number): void {
  const hero = heroID && `gd_full_${heroID}_png`;
  const wife = girlID && `wife_full_${girlID}_png`;
  setImgSkin(tab.leftIcon, { height: height + (girlID === GirlIDConstant.sgwe && !heroID ? hairdo : 0) }, hero || wife || '');
  tab.rightBox.visible = !!(hero && wife);
  if (hero && wife) setImgSkin(tab.rightIcon, { height }, wife);
  namePeople(tab, { heroID, girlID });
}

/** Shows the names of those people. Of two the hero stands on the left, unless `isWifeLeft` is set. */
export function namePeople(tab: GiftSceneUI, { heroID, girlID }: People, isWifeLeft = false): void {
  const [hero, wife] = [heroID ? tables.guestConfig[heroID] : undefined, tables.girlConfig[girlID ?? 0]];
  const { prize, leftName, rightName } = tab;
  leftName.visible = rightName.visible = !!hero && !!wife;
  prize.visible = !hero !== !wife;
  const [left, right] = isWifeLeft ? [wife, hero] : [hero, wife];
  tab.leftNameLab.text = verticalText(left?.name ?? '');
  tab.rightNameLab.text = verticalText(right?.name ?? '');
  prize.kindLab.qvKey = hero ? '门客来投' : '红颜来归';
  prize.nameLab.text = (hero ?? wife)?.name ?? '';
  prize.wordsLab.text = hero?.dialogs[0] ?? wife?.desc ?? '';
}
