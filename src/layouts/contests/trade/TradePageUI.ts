import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, Image, Panel } from '../../../kit/index.ts';
import { CounterUI } from '../CounterUI.ts';

const fog = { left: 0, right: 0, skin: 'def/assets/world/trade/bg_trade_mask.png', mouseEnabled: false } as const;

/** The sea map, and the controls at its edges. */
export class TradePageUI extends Box {
  readonly panel = this.add(Panel, { left: 0, right: 0, top: 0, bottom: 0, touchScroll: false, isScene: true });
  /** It has the sea's colour, because on scaled screens a thin line of it may show between two pieces of the map. */
  readonly contentBox = this.panel.add(Box, { width: 1080, color: '#5fa7b0' });
  readonly mapBox = this.contentBox.add(Box);
  readonly boat = this.contentBox.add(Image, { anchorX: 0.5, anchorY: 0.5, skin: 'ic_trade_boat_right_front_png' });
  readonly buildBox = this.contentBox.add(Box);

  readonly topFog = this.add(Image, { ...fog, top: 0, height: 300 });
  readonly bottomFog = this.add(Image, { ...fog, bottom: 0, height: 130, anchorY: 0.5, scaleY: -1 });
  readonly title = this.add(Image, { centerX: 0, top: 36, skin: 'zhs/assets/world/trade/bg_trade_title.png' });
  readonly ruleBtn = this.add(ScaleButton, { left: 40, top: 56, skin: 'btn_rule_tips_png', ariaLabel: '规则' });
  readonly closeBtn = this.add(ScaleButton, { right: 30, top: 35, skin: 'btn_exit_png', ariaLabel: '退出' });
  readonly intelligenceLabel = this.add(CounterUI, { centerX: -170, top: 140, icon: 'ic_text_intelligence_png' }).lab;
  readonly coinLabel = this.add(CounterUI, { centerX: 170, top: 140, icon: 'icon_money_png' }).lab;

  readonly rankBtn = this.add(ScaleButton, {
    left: 20,
    bottom: 20,
    width: 193,
    height: 184,
    skin: 'zhs/assets/basic/btn_restaurant_rank.png',
    ariaLabel: '排行榜',
  });
  readonly oneKeyBtn = this.add(ScaleButton, { right: 30, bottom: 20, skin: 'ic_onekey_trade_png', ariaLabel: '一键通商' });
  readonly tipLab = this.add(ConvertLabel, {
    right: 30,
    bottom: 16,
    fontSize: 30,
    color: '#fff3cf',
    stroke: 5,
    strokeColor: '#152a43',
    qvKey: '*单日通关达到50关解锁一键通商',
  });
}
