import { GameSize } from '../../../app/constants.ts';
import { Box, HBox, Panel } from '../../../kit/index.ts';
import { BubbleUI } from './BubbleUI.ts';
import { CourtUI } from './CourtUI.ts';
import { HomeBtnUI } from '../HomeBtnUI.ts';
import { PetalsUI } from './PetalsUI.ts';
import { PersonUI } from './PersonUI.ts';
import { TaskStripUI } from './TaskStripUI.ts';

const sideEntry = (name: string, picture: string, size?: readonly [number, number]): HomeBtnUI =>
  new HomeBtnUI(name, `zhs/assets/home/btn_${picture}.png`, size);
/** The distance from the top of the bar with the player's resources to the first side button. */
const belowBar = 192;
const rowStep = 187;
const heroSize = [164, 177] as const;
/** The width of the court that even the narrowest screen shows, and the x of the wife and the children in the court. */
const narrowest = 1040;
const familyPlaces = { hongyan: 1064, zisi: 977 };

/** The mansion: the court with the people of the household, the main task, and the buttons of activities. */
export class MansionUI extends Box {
  /** Opaque, because desktop browsers can then scroll it without drawing it again. */
  readonly homePanel = this.add(Panel, { left: 0, right: 0, top: 0, bottom: 0, direction: 'x', color: '#000000', isScene: true });
  readonly homeBg = this.homePanel.add(CourtUI, { bottom: 0 });

  readonly shiye = this.homePanel.add(new PersonUI('shiye', '师爷', [225, 356], 0), {
    x: 530,
    bottom: 740,
    width: 137,
    height: 431,
  });
  readonly shiyeTips = this.shiye.add(new BubbleUI('有政务等大人审批', 150, 32), { x: -70, top: -36, width: 340, height: 135 });

  readonly meipo = this.homePanel.add(new PersonUI('meipo', '媒婆', [258, 408], 1.9), {
    x: 1454,
    bottom: 380,
    width: 174,
    height: 554,
    visible: false,
  });
  readonly meipoTips = this.meipo.add(new BubbleUI('老爷有新的消息来啦', 190), { x: -74, top: 20, width: 374, height: 146 });

  readonly hongyan = this.homePanel.add(new PersonUI('hongyan', '红颜', [290, 458], 3.1), {
    x: familyPlaces.hongyan,
    bottom: 312,
    width: 201,
    height: 604,
    visible: false,
  });
  readonly hongyanTips = this.hongyan.add(new BubbleUI('相公，还不来看我？', 40), {
    right: 176,
    top: 20,
    width: 402,
    height: 146,
  });
  readonly hongyanTipsLab = this.hongyanTips.label;

  readonly zisi = this.homePanel.add(new PersonUI('zisi', '子嗣', [260, 250], 0.7), {
    x: familyPlaces.zisi,
    bottom: 273,
    width: 172,
    height: 377,
    visible: false,
  });
  readonly zisiTips = this.zisi.add(new BubbleUI('爹爹~~', 50), { x: -208, top: 2, width: 231, height: 128 });

  readonly guanjia = this.homePanel.add(new PersonUI('guanjia', '管家', [260, 411], 1.3), {
    x: 261,
    bottom: 100,
    width: 261,
    height: 814,
  });
  readonly guanjiaTips = this.guanjia.add(new BubbleUI('大人尚有资产可打理', 170), { x: -84, top: -54, width: 402, height: 146 });

  readonly petals = this.add(PetalsUI, { left: 0, right: 0, top: 200 });

  readonly mainlineTask = this.add(TaskStripUI, { left: 50, bottom: 300, width: 350, height: 120 });
  readonly funBtnBox = this.add(HBox, { left: 20, top: 0, height: 177, space: 10, align: 'bottom' });
  readonly timeLimitRewardBtn = this.funBtnBox.add(sideEntry('限时', 'time_limit_reward'));
  readonly timeLimitRewardTipImg = this.timeLimitRewardBtn.addTip();
  readonly vipGiftBtn = this.funBtnBox.add(sideEntry('首充', 'first_recharge_gift'));
  readonly vipGiftImg = this.vipGiftBtn.iconImg;
  readonly vipGiftTipImg = this.vipGiftBtn.addTip();
  readonly secondLoginBtn = this.funBtnBox.add(sideEntry('次日礼', 'second_login'));
  readonly secondLoginTipImg = this.secondLoginBtn.addTip();
  readonly cardGiftBtn = this.funBtnBox.add(sideEntry('月卡', 'card_gift_month'));
  readonly cardImg = this.cardGiftBtn.iconImg;
  readonly activityBtn = this.funBtnBox.add(sideEntry('冲榜', 'activity'));
  readonly rechargeRewardBtn = this.funBtnBox.add(sideEntry('累充', 'recharge_reward'));
  readonly rechargeRewardTipImg = this.rechargeRewardBtn.addTip();

  readonly funBtnBox2 = this.add(HBox, { left: 20, top: 0, height: 177, space: 10, align: 'bottom' });
  readonly shareBtn = this.funBtnBox2.add(sideEntry('分享', 'share'));
  readonly shareTipImg = this.shareBtn.addTip();
  readonly heroActivityBtn1 = this.funBtnBox2.add(sideEntry('招贤', 'hero_activity_1', heroSize));
  readonly heroActivitiesBtnTip1 = this.heroActivityBtn1.addTip();
  readonly heroActivityBtn2 = this.funBtnBox2.add(sideEntry('巾帼', 'hero_activity_2', heroSize));
  readonly heroActivitiesBtnTip2 = this.heroActivityBtn2.addTip();
  readonly festivalBtn = this.funBtnBox2.add(sideEntry('节庆', 'festival'));
  readonly festivalTipImg = this.festivalBtn.addTip();

  constructor() {
    super();
    // The secretary stands in the open door.
    this.shiye.step(28);
    // The steward stands high enough that the strip of the main task doesn't cover him.
    this.guanjia.step(0, 342);
    // Wife and children stand where they can be seen on the narrowest screen too.
    this.hongyan.step(-140);
    this.zisi.step(-134, 34);
    // Their names hang beside them, where neither the main task nor the chat covers them.
    this.shiye.tag.set({ centerX: 124, centerY: 20 });
    this.guanjia.tag.set({ centerX: -124, centerY: -130 });
    this.hongyan.tag.set({ centerX: -234, centerY: -100 });
    this.zisi.tag.set({ centerX: -234, centerY: 6 });
    this.meipo.tag.set({ centerX: 108, centerY: -10 });
    // The tutorial lights up `spot`: it is widened to include their names.
    this.zisi.spot.left! -= 30;
    this.meipo.spot.right! -= 36;
  }

  /**
   * On a short screen the side buttons get smaller together with the court, so that they don't cover the people in it. As more of the
   * court's width shows then, wife and children move away from the strip of the main task.
   */
  fit(courtScale: number, barTop: number): void {
    const room = Math.max(0, GameSize.width / courtScale - narrowest);
    for (const person of ['hongyan', 'zisi'] as const) this[person].x = (familyPlaces[person] + room) * courtScale;
    const scale = Math.min(1, courtScale);
    for (const [i, row] of [this.funBtnBox, this.funBtnBox2].entries())
      row.set({ anchorX: 0, anchorY: 0, scale, top: barTop + belowBar + i * rowStep * scale });
  }
}
