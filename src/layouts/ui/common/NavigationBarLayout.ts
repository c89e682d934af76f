/*
 * Lays out the top bar: the avatar on the left, two lines of text beside it, and the player's
 * resources on the right. The resources exist in two sets that share the same space: four counters
 * in two rows, or an attack counter with a wide progress bar below it. Nothing here hides either
 * set, so the code that uses the bar has to choose which one is visible.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../../../app/widgets/TweenProgressBar.ts';
import { Box, HBox, Image } from '../../../kit/index.ts';

/**
 * The two rows and two columns of the counters. A counter takes one of each, as in `...upper,
 * ...second` for the right one at the top.
 */
const [upper, lower, first, second] = [{ top: 37 }, { bottom: 35 }, { left: 500 }, { left: 780 }];
const counter = { width: 240, height: 42, skin: 'def/assets/basic/bg_wing.png', sizeGrid: '0,25,0,25' } as const;
const icon = { left: -30, centerY: 0, width: 60, height: 60 } as const;
const white = { fontSize: 36, color: '#ffffff' } as const;
/**
 * Covers 50 to 230 of a counter's 240. The icon ends at -30 + 60 = 30, so a long number still
 * stays 20 away from it.
 */
const count = { ...white, right: 10, centerY: 0, width: 180, align: 'right' } as const;

/** The player's top bar. */
export class NavigationBarUI extends Box {
  readonly infoBg = this.add(Image, { left: 0, right: 0, top: 0, bottom: 0, skin: 'def/assets/basic/bg_navigation_bar.png' });
  readonly avatarBgImg = this.add(Image, { left: 15, centerY: 0, skin: 'def/assets/basic/bg_navigation_avatar.png' });
  readonly effectLightImg = this.add(Image, {
    x: -10,
    centerY: 0,
    skin: 'def/assets/basic/light_navigation_avatar.png',
    visible: false,
  });
  /**
   * Taller than the bar of 179: it starts at 179 - 12 - 250 = -83, so the figure stands out above
   * the bar.
   */
  readonly avatarBox = this.add(Box, { left: 26, bottom: 12, width: 159, height: 250 });
  readonly avatarBtn = this.avatarBox.add(ScaleButton, { width: 159, height: 250, ariaLabel: '玩家信息' });
  /**
   * The clip path in the constructor is drawn for exactly this size: 159 + 2 * 14 = 187 wide and
   * 250 + 20 = 270 high, where its arc ends at 190 + 80. Change both together.
   */
  readonly avatarMask = this.avatarBtn.add(Box, { left: -14, right: -14, top: -20, bottom: 0 });

  readonly powerBox = this.add(Box, { x: 205, y: 40 });
  readonly powerLab = this.powerBox.add(ConvertLabel, white);
  readonly officialBox = this.add(Box, { x: 205, bottom: 32 });
  readonly officialLab = this.officialBox.add(ConvertLabel, white);

  readonly goldG = this.add(Image, { ...counter, ...upper, ...first });
  readonly goldIcon = this.goldG.add(Image, { ...icon, skin: 'item_19901_small_png' });
  readonly goldLab = this.goldG.add(ConvertLabel, count);
  readonly soliderG = this.add(Image, { ...counter, ...upper, ...second });
  readonly soliderIcon = this.soliderG.add(Image, { ...icon, skin: 'item_19902_small_png' });
  readonly soliderLab = this.soliderG.add(ConvertLabel, count);
  readonly foodG = this.add(Image, { ...counter, ...lower, ...first });
  readonly foodIcon = this.foodG.add(Image, { ...icon, skin: 'item_19903_small_png' });
  readonly foodLab = this.foodG.add(ConvertLabel, count);
  readonly wingG = this.add(Image, { ...counter, ...lower, ...second, width: 237 });
  readonly wingIcon = this.wingG.add(Image, { ...icon, left: -35, skin: 'item_19900_small_png' });
  readonly wingLab = this.wingG.add(ConvertLabel, count);
  /**
   * Starts at 237 + 50 - 52 = 235, just over the counter's right end, and reaches 780 + 287 = 1067
   * of the bar's 1080.
   */
  readonly addBtn = this.wingG.add(Box, { right: -50, centerY: 0, width: 52, height: 55 });
  readonly addImg = this.addBtn.add(ScaleButton, { skin: 'def/assets/basic/btn_add.png', ariaLabel: '充值' });

  /**
   * Stands in the same place as the gold counter, so the two must not show at once.
   */
  readonly attackG = this.add(Image, { ...counter, ...upper, ...first });
  readonly attackIcon = this.attackG.add(Image, { ...icon, skin: 'item_19906_png' });
  readonly attackLab = this.attackG.add(ConvertLabel, count);
  /**
   * Starts at 470, where the icons of the first column start too, and lies across the whole lower
   * row: 60 + 10 + 490 = 560 wide, up to 1030.
   */
  readonly zhengjiG = this.add(HBox, { left: 470, bottom: 20, space: 10, align: 'middle' });
  readonly zhengjiIcon = this.zhengjiG.add(Image, { width: 60, height: 60, skin: 'item_19904_small_png' });
  readonly zhengjiPb = this.zhengjiG.add(TweenProgressBar, {
    width: 490,
    height: 51,
    skin: 'def/assets/basic/pb_green.png',
  });
  readonly zhengjiLab = this.zhengjiPb.add(ConvertLabel, {
    centerX: 0,
    centerY: 0,
    fontSize: 24,
    color: '#ffffff',
    stroke: 6,
    strokeColor: '#0c3f00',
  });

  constructor() {
    super();
    this.set({ width: 1080, height: 179 });
    // Cuts the figure off along the round frame below, and leaves room above it for hats and hair.
    this.avatarMask.el.style.clipPath = "path('M0 0H187V178L173 190A79.5 80 0 0 1 14 190L0 178Z')";
  }
}
