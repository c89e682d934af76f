/*
 * Composes the page from shared parts: scenery and a top box, a band with the time, a guide with a
 * speech, and a second band with power and hero. The texts are constants set here, and no timer
 * runs, so the time stands still.
 */
import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { Box, Image, Label } from '../../../kit/index.ts';
import { CloseBtnUI } from '../../shared/CloseBtnUI.ts';
import { PageTopBoxUI } from '../../shared/PageTopBoxUI.ts';
import { SceneryUI } from '../../shared/SceneryUI.ts';
import { AllianceBtnListItemUI } from '../AllianceBtnListItemUI.ts';
import { AllianceGuideUI } from '../AllianceGuideUI.ts';
import { Fact, picture, value, word } from '../members/parts.ts';

/**
 * Both bands use this, one 180 high and the other 170.
 */
const band = { centerX: 0, skin: 'def/assets/basic/gd_bg_story_tips.png', sizeGrid: '60,0,60,0' } as const;

/** The page of the alliances' war, which doesn't exist in the game yet. It shows sample data. */
export class AllianceFightPageUI extends Box {
  readonly bg = this.add(SceneryUI, { skin: picture('gd_bg_alliance_fight.jpg') });
  readonly topBox = this.add(PageTopBoxUI);
  /**
   * Another name for the top box's own button, not a second one. It must stay below `topBox`,
   * which has to exist first.
   */
  readonly ruleBtn = this.topBox.ruleBtn;

  readonly timeBox = this.add(Image, { ...band, top: 177, height: 180 });
  readonly daysLab = this.timeBox.add(ConvertLabel, { ...word, centerX: 0, top: 42, qvKey: '开战时间：（每周一、三、五开战）' });
  /**
   * `fontSize` follows the spread, so 44 replaces the 36 of `value`.
   */
  readonly timeLab = this.timeBox.add(Label, { ...value, centerX: 0, top: 104, fontSize: 44, text: '12:00:00' });
  readonly rankBtn = this.add(AllianceBtnListItemUI, { x: 820, y: 380, scale: 1.5 });

  readonly guideBox = this.add(new AllianceGuideUI('我方已成功参战，请等待本轮盟战开战'), { x: 0, bottom: 240 });
  /**
   * Reaches 120 + 170 = 290 above the page's bottom, so it overlaps the lowest 50 of the guide,
   * which starts at 240.
   */
  readonly infoBox = this.add(Image, { ...band, bottom: 120, height: 170 });
  readonly powerLab = this.infoBox.add(new Fact('总势力'), { left: 70, centerY: 4 }).lab;
  readonly heroLab = this.infoBox.add(new Fact('派遣门客'), { right: 70, centerY: 4 }).lab;
  readonly closeBtn = this.add(CloseBtnUI);

  constructor() {
    super();
    this.topBox.title.qvKey = '联盟战';
    this.ruleBtn.visible = true;
    this.rankBtn.iconImg.skin = 'icon_alliance_rank_png';
    this.rankBtn.btn.ariaLabel = '榜单';
    // A plain number, shown without conversion to a text here.
    this.powerLab.text = 1_280_000;
    this.heroLab.text = '康来';
  }
}
