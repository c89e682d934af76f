import { ConvertLabel } from '../../../app/widgets/ConvertLabel.ts';
import { ScaleButton } from '../../../app/widgets/ScaleButton.ts';
import { Box, HBox, Image, List, Tab } from '../../../kit/index.ts';
import { TabButtonUI } from '../../item/TabButtonUI.ts';
import { columns, rowWidth } from './columns.ts';
import { RankingItemUI } from './RankingItemUI.ts';
import { StageRankingItemUI } from './StageRankingItemUI.ts';

const fill = { left: 0, right: 0, top: 0, bottom: 0 } as const;
const table = { centerX: 0, top: 320, bottom: 290, width: rowWidth } as const;
const heads = { left: 0, right: 0, top: 0, height: 63 } as const;
const plate = { ...heads, skin: 'def/assets/world/rank/bg_rank_title.png', sizeGrid: '0,60,0,60' } as const;
const head = { centerY: -1, fontSize: 30, color: '#ffe9a8', align: 'center' } as const;
const rows = { left: 0, right: 0, top: 75, bottom: 0, repeatX: 1, spaceY: 10 } as const;
const own = { fontSize: 32 } as const;
const ownCaption = { ...own, color: '#ffe9a8' } as const;

/** The three rankings of this server, and the player's own place in them. */
export class LocalRankingPageUI extends Box {
  readonly bg = this.add(Image, { ...fill, skin: 'zhs/assets/world/rank/bg_rank_local.jpg', sizeGrid: '190,20,20,20' });

  readonly btnTab = this.add(Tab, { centerX: 0, top: 212, height: 88, space: 20 });
  readonly item0 = this.btnTab.add(TabButtonUI);
  readonly item1 = this.btnTab.add(TabButtonUI);
  readonly item2 = this.btnTab.add(TabButtonUI);

  readonly rankingBox = this.add(Box, table);
  readonly rankingHeads = this.rankingBox.add(Image, plate);
  readonly rankTitleLab = this.rankingHeads.add(ConvertLabel, { ...head, ...columns.score, qvKey: '势力' });
  readonly rankingList = this.rankingBox.add(new List(RankingItemUI), rows);

  readonly stageBox = this.add(Box, { ...table, visible: false });
  readonly stageHeads = this.stageBox.add(Image, plate);
  readonly stageRankingList = this.stageBox.add(new List(StageRankingItemUI), rows);

  readonly foot = this.add(Image, {
    left: 0,
    right: 0,
    bottom: 0,
    height: 260,
    skin: 'def/assets/world/rank/bg_rank_bottom.png',
  });
  readonly ruleLab = this.foot.add(ConvertLabel, {
    left: 50,
    top: 44,
    fontSize: 32,
    color: '#ffe9a8',
    qvKey: '膜拜榜单可获得元宝，每天一次',
  });
  readonly worshipBtn = this.foot.add(ScaleButton, { right: 50, top: 100, width: 219, height: 86, skin: 'btn_yellow_png' });
  readonly worshipLab = this.worshipBtn.add(ConvertLabel, {
    centerX: 0,
    centerY: -3,
    fontSize: 40,
    font: 'button_font',
    qvKey: '膜拜',
  });
  readonly stateImg = this.foot.add(Image, {
    right: 50,
    top: 80,
    skin: 'zhs/assets/world/rank/bg_rank_state.png',
    visible: false,
  });

  readonly userNameLab = this.#own('昵称', 50, 112);
  readonly jobLab = this.#own('官品', 390, 112);
  readonly rankLab = this.#own('排行', 50, 174);
  readonly powerHBox = this.foot.add(HBox, { left: 390, top: 174 });
  readonly powerTitleLab = this.powerHBox.add(ConvertLabel, { ...ownCaption, qvKey: '势力', qvRightKey: '：' });
  readonly powerLab = this.powerHBox.add(ConvertLabel, own);

  readonly closeBtn = this.add(ScaleButton, { right: 30, top: 45, skin: 'btn_exit_png', ariaLabel: '退出' });

  constructor() {
    super();
    this.item0.lab.qvKey = '势力榜';
    this.item1.lab.qvKey = '关卡榜';
    this.item2.lab.qvKey = '亲密榜';
    for (const line of [this.rankingHeads, this.stageHeads]) {
      line.add(ConvertLabel, { ...head, ...columns.rank, qvKey: '排名' });
      line.add(ConvertLabel, { ...head, ...columns.name, qvKey: '玩家昵称' });
    }
    this.rankingHeads.add(ConvertLabel, { ...head, ...columns.job, qvKey: '官品' });
    this.stageHeads.add(ConvertLabel, { ...head, ...columns.stage, qvKey: '关卡' });
  }

  #own(key: string, left: number, top: number): ConvertLabel {
    const line = this.foot.add(HBox, { left, top });
    line.add(ConvertLabel, { ...ownCaption, qvKey: key, qvRightKey: '：' });
    return line.add(ConvertLabel, own);
  }
}
