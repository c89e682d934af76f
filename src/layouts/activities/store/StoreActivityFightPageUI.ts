import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Label, List, Tab, VBox } from '../../../kit/index.ts';
import { caption } from '../../shared/frames.ts';
import { PropItemUI } from '../../ui/common/PropItemUI.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { addRankTabs } from './rankTabs.ts';
import { StoreActivityFightTipListItemUI } from './StoreActivityFightTipListItemUI.ts';

/** The strips of the rice field: their number, their width, and how far their ears reach over the edge. */
const [strips, stripWidth, hang] = [12, 90, 60];
const own = { centerY: 0, fontSize: 28, bold: true } as const;

/** The fight of a store event: the boss or the field, the tools that are thrown, and the ranking. */
export class StoreActivityFightPageUI extends Box {
  readonly bgImg = this.add(SceneryUI);
  /** The strips of rice in the harvest event. A cut strip disappears and shows the stubble and sheaves behind it. */
  readonly riceBox = this.add(Box, { left: 0, right: 0, bottom: 0, mouseEnabled: false });
  readonly rice = Array.from({ length: strips }, (_, i) =>
    this.riceBox.add(Image, { left: i * stripWidth - hang, width: stripWidth + 2 * hang, top: 0, bottom: 0 }),
  );
  readonly bossBox = this.add(Box, { centerX: 0, bottom: 0, width: 200, height: 200 });
  readonly bossImg = this.bossBox.add(Image, { centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5 });
  readonly titleImg = this.add(Image, { centerX: 0, top: 50 });

  /** The rack in which the tools hang. */
  readonly rackImg = this.add(Image, { centerX: 340, mouseEnabled: false });
  readonly btnBox = this.add(VBox, { centerX: 340, bottom: 0, width: 230, height: 305, space: 40, align: 'center' });
  readonly propBox = this.btnBox.add(Box, { width: 165, height: 165 });
  readonly prop = this.propBox.add(PropItemUI, { centerX: 0, bottom: 0, anchorX: 0.5, anchorY: 0.5 });
  readonly propTip = this.propBox.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    width: 100,
    fontSize: 42,
    bold: true,
    color: '#ffffff',
    stroke: 8,
    strokeColor: '#4d1013',
    wordWrap: true,
    align: 'center',
    qvKey: '立即购买',
  });
  readonly btn = this.btnBox.add(ScaleButton, { width: 230, height: 100, skin: 'btn_yellow_png' });
  readonly btnLab = this.btn.add(ConvertLabel, { ...caption, fontSize: 42, qvKey: '使用' });

  readonly tabbar = this.add(Tab, { left: 30, bottom: 378, space: 10 });
  readonly tabs = addRankTabs(this.tabbar);
  readonly rankBox = this.add(Image, { left: 0, right: 0, bottom: 0, height: 382, skin: 'bg_store_activity_fight_rank_png' });
  readonly reportsList = this.rankBox.add(new List(StoreActivityFightTipListItemUI), {
    left: 0,
    right: 0,
    top: 20,
    bottom: 122,
  });
  readonly selfBox = this.rankBox.add(Box, { left: 0, right: 0, bottom: 70, height: 50 });
  readonly nameLab = this.selfBox.add(Label, { ...own, left: 50, color: '#32ff00' });
  readonly scoreLab = this.selfBox.add(Label, { ...own, left: 300, color: '#00ff0a' });
  readonly newsBar = this.rankBox.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 70,
    skin: 'bg_store_activity_fight_news_png',
  });
  readonly newsBox = this.newsBar.add(Box, { left: 10, right: 10, centerY: 0, height: 36, clip: true });
  readonly closeBtn = this.add(ScaleButton, { right: 20, top: 20, skin: 'btn_exit_png', ariaLabel: '退出' });
}
