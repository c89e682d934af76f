import { AllianceFightLineupDialog } from '../alliance/war/AllianceFightLineupDialog.ts';
import { AllianceFightUI } from '../alliance/war/AllianceFightUI.ts';
import { ChatContentItem } from '../ui/common/ChatContentItem.ts';
import { Color, PropId } from '../app/constants.ts';
import { ExileRecallSuccessUI } from '../heroes/exile/ExileRecallSuccessUI.ts';
import { ExileSelectConfirmDialog } from '../heroes/exile/ExileSelectConfirmDialog.ts';
import { ExileSelectDialog } from '../heroes/exile/ExileSelectDialog.ts';
import { ExileSuccessUI } from '../heroes/exile/ExileSuccessUI.ts';
import { ExileUI } from '../heroes/exile/ExileUI.ts';
import { Box, HBox, List, type VBox, tween } from '../kit/index.ts';
import { EmoticonPageUI } from '../layouts/alliance/chat/EmoticonPageUI.ts';
import { UnionRankActivityScoreTipItemUI } from '../layouts/activities/races/UnionRankActivityScoreTipItemUI.ts';
import { ChargeActivityItemUI } from '../layouts/activities/festival/ChargeActivityItemUI.ts';
import { HeroActivityInfoItemUI } from '../layouts/activities/heroes/HeroActivityInfoItemUI.ts';
import { StoreActivityFightTipListItemUI } from '../layouts/activities/store/StoreActivityFightTipListItemUI.ts';
import { PropMergeDialogItemUI } from '../layouts/items/bag/PropMergeDialogItemUI.ts';
import { CreateRoleAvatarItemUI } from '../layouts/net/screens/CreateRoleAvatarItemUI.ts';
import { IndexItemUI } from '../layouts/net/screens/IndexItemUI.ts';
import { SelectItemUI } from '../layouts/net/screens/SelectItemUI.ts';
import { StoreListItemUI } from '../layouts/items/store/StoreListItemUI.ts';
import { MiraclePageUI } from '../layouts/items/welfare/MiraclePageUI.ts';
import { SignInPageUI } from '../layouts/items/welfare/SignInPageUI.ts';
import { UnlockPageUI } from '../layouts/items/welfare/UnlockPageUI.ts';
import { WelfareTabItemUI } from '../layouts/items/welfare/WelfareTabItemUI.ts';
import { AcademyDetailListItemUI } from '../layouts/gatherings/academy/AcademyDetailListItemUI.ts';
import { AllianceInfoListItemUI } from '../layouts/alliance/joining/AllianceInfoListItemUI.ts';
import { AllianceSetJobDialogUI } from '../layouts/alliance/members/AllianceSetJobDialogUI.ts';
import { AllianceSetJobItemUI } from '../layouts/alliance/members/AllianceSetJobItemUI.ts';
import { CopyFightTipListItemUI } from '../layouts/campaign/dungeon/CopyFightTipListItemUI.ts';
import { FightPbItemUI } from '../layouts/campaign/fight/FightPbItemUI.ts';
import { PalaceTabBtnItemUI } from '../layouts/home/palace/PalaceTabBtnItemUI.ts';
import { RestaurantDetailTipsListItemUI } from '../layouts/gatherings/banquets/RestaurantDetailTipsListItemUI.ts';
import { RestaurantHoldMsgItemUI } from '../layouts/gatherings/banquets/RestaurantHoldMsgItemUI.ts';
import { SearchItemUI } from '../layouts/household/search/SearchItemUI.ts';
import { YamunAwardPageItemUI } from '../layouts/contests/yamun/battle/YamunAwardPageItemUI.ts';
import { PropItem } from '../ui/common/PropItem.ts';
import { sample } from './sample.ts';

/** The longest names that players may bear, and the shortest. */
const names = ['清风明月不夜天', '苏', '青山依旧在几度', 'Wu2000000001'];

const boardWidth = 940;

/** Shows a layout as the row of a list: `show` fills a cell with the data of its row. */
function rows<Cell extends Box>(
  chapter: VBox,
  use: string,
  cell: new () => Cell,
  count: number,
  show: (cell: Cell, index: number) => void,
  props: Partial<Pick<List, 'width' | 'height' | 'spaceX' | 'spaceY'>> = {},
): void {
  const { width, height } = new cell();
  const list = new List(cell);
  const board = sample(chapter, cell.name, use).add(Box);
  board.add(list);
  list.set({ width: width || boardWidth, height: count * height, ...props });
  list.scale = Math.min(1, boardWidth / list.width);
  board.set({ width: list.width * list.scale, height: list.height * list.scale });
  list.renderHandler = show;
  list.array = Array.from({ length: count });
}

function reports(chapter: VBox): void {
  rows(chapter, "A member's share of the alliance's score.", UnionRankActivityScoreTipItemUI, 4, (cell, i) => {
    cell.nameLab.text = `${i + 97}.${names[i]}`;
    cell.scoreLab.text = `势力增加：${10 ** (4 * i)}`;
  });
  rows(chapter, 'Ranking of the activity boss.', StoreActivityFightTipListItemUI, 4, (cell, i) => {
    cell.titleLab.text = `${i + 97}.${names[i]}`;
    cell.jobLab.text = `累计获得活动分数${10 ** (4 * i)}`;
  });
  rows(chapter, 'What has happened at a seat.', AcademyDetailListItemUI, 4, (cell, i) => {
    cell.nameLabel.text = `${i + 7}.${names[i]}`;
    cell.eventLabel.text = '抢占了席位';
    cell.timeLabel.text = '08:30:07';
    for (const label of [cell.nameLabel, cell.eventLabel, cell.timeLabel]) label.color = i === 1 ? Color.red : Color.white;
  });
  rows(chapter, 'Reports from the timed dungeon.', CopyFightTipListItemUI, 4, (cell, i) => {
    cell.titleLab.text = `${i + 1}.${names[i]}`;
    cell.jobBox.visible = i === 0;
    cell.jobImg.skin = 'text_title_4_png';
    cell.infoLab.pieces = [
      { text: '造成伤害', size: 28 },
      { text: `${10 ** (4 * i)}`, color: Color.yellow },
    ];
  });
  rows(chapter, 'Guests of a banquet.', RestaurantDetailTipsListItemUI, 4, (cell, i) => {
    cell.userLabel.text = `${i + 8}. ${names[i]}`;
    cell.descLabel.text = i % 2 ? '故意在宴会中放巴豆捣乱，宴会分数-20' : '携重礼赴宴，宴会分数+100';
    for (const label of [cell.userLabel, cell.descLabel]) label.color = i % 2 ? Color.red : Color.green;
  });
  rows(chapter, 'What guests did while the host was away.', RestaurantHoldMsgItemUI, 4, (cell, i) => {
    cell.nameLab.text = names[i]!;
    cell.scoreLab.text = i % 2 ? -20 : 100;
    for (const label of [cell.nameLab, cell.scoreLab]) label.color = i % 2 ? Color.red : Color.green;
  });
  rows(chapter, 'Members of an alliance.', AllianceInfoListItemUI, 4, (cell, i) => {
    cell.nameLab.text = names[i]!;
    cell.jobLab.text = ['盟主', '副盟主', '精英', '成员'][i]!;
  });
}

/** An icon as wide as its slot. */
function fillSlot(slot: Box, size: number, id: number, count?: number): void {
  slot.removeChildren();
  slot.add(new PropItem(id, count)).itemWidth = size;
}

const goods = [PropId.zsl, PropId.hld, PropId.tld, PropId.gold, PropId.coin, PropId.mnx, PropId.jz];

function tiles(chapter: VBox): void {
  rows(
    chapter,
    'Materials of a recipe.',
    PropMergeDialogItemUI,
    5,
    (cell, i) => {
      const [held, needed] = [7 ** i, 50];
      cell.icon.propId = goods[i];
      cell.numLab.text = `${held}/${needed}`;
      cell.numLab.color = held < needed ? Color.red : Color.green;
    },
    { width: 940, height: 190, spaceX: 30 },
  );
  rows(
    chapter,
    'The items of a gift; what is left of its eight places stays empty.',
    StoreListItemUI,
    8,
    ({ awardBox }, i) => (i < 5 ? fillSlot(awardBox, 150, goods[i]!, 5 * i) : fillSlot(awardBox, 150, 0)),
    { width: 700, height: 340, spaceX: 20, spaceY: 20 },
  );
  rows(
    chapter,
    'Books of a hero.',
    HeroActivityInfoItemUI,
    4,
    (cell, i) => {
      cell.titleLab.text = ['兵法', '强化兵法', '定国安邦策', '诗'][i]!;
      cell.numLab.text = `×${i + 2}`;
    },
    { width: 680, height: 140, spaceX: 20, spaceY: 20 },
  );
  rows(chapter, 'The luck bar: a star for each ten.', SearchItemUI, 10, (cell, i) => (cell.img.visible = i < 7), {
    width: 700,
    height: 60,
    spaceX: 5,
  });
  rows(
    chapter,
    'Stages of a section: those that are won are lit.',
    FightPbItemUI,
    8,
    (cell, i) => (cell.stateImg.visible = i < 3),
    { width: 700, height: 46, spaceX: 40 },
  );
  rows(
    chapter,
    'Titles of the palace.',
    PalaceTabBtnItemUI,
    8,
    (cell, i) => {
      cell.normalImg.skin = `icon_title_btn_${i + 1}_png`;
      cell.selectedImg.skin = `icon_title_btn_select_${i + 1}_png`;
      cell.selectedImg.visible = i === 0;
      cell.normalImg.visible = i > 0;
    },
    { width: 900, height: 180, spaceX: 15 },
  );
  rows(
    chapter,
    'Tabs of the welfare page.',
    WelfareTabItemUI,
    4,
    (cell, i) => {
      cell.img.skin = `btn_welfare_${['signIn', 'monthCard', 'miracle', 'follow'][i]}_png`;
      cell.tipImg.visible = i === 0;
    },
    { width: 900, height: 220, spaceX: 20 },
  );
  rows(
    chapter,
    'Cards of the yamen lottery. Tap one to turn it over.',
    YamunAwardPageItemUI,
    3,
    (cell, i) => {
      const turn = async (): Promise<void> => {
        await tween(cell.btn, { scaleX: 0 }, 500);
        cell.bg.skin = 'icon_yamun_pai_zheng_png';
        fillSlot(cell.iconG, 160, goods[i]!);
        cell.infoLab.text = `${PropItem.getPropName(goods[i]!)}+${10 ** (3 * i)}`;
        cell.infoLab.visible = true;
        await tween(cell.btn, { scaleX: 1 }, 500);
      };
      cell.btn.onTap(() => void turn());
    },
    { width: 900, height: 294, spaceX: 20 },
  );
}

function choices(chapter: VBox): void {
  rows(
    chapter,
    'Groups of game servers.',
    IndexItemUI,
    3,
    (cell, i) => {
      cell.lab.text = `${10 * i + 1}-${10 * i + 10}区`;
      cell.btn.selected = i === 0;
      cell.lab.color = i === 0 ? '#4f2d1b' : '#e3c58c';
    },
    { spaceY: 10, height: 275 },
  );
  rows(
    chapter,
    'Game servers.',
    SelectItemUI,
    3,
    (cell, i) => {
      cell.nameLab.text = ['长安', '洛阳花如锦', '1区'][i]!;
      cell.stateLab.text = ['流畅', '爆满', '维护'][i]!;
    },
    { spaceY: 10, height: 242 },
  );
  rows(
    chapter,
    'Figures to choose from.',
    CreateRoleAvatarItemUI,
    4,
    (cell, i) => {
      cell.roleUI.headID = i + 1;
      cell.roleUI.bodyID = 1;
      cell.btn.selected = i === 1;
    },
    { width: 900, height: 293, spaceX: 10 },
  );
  const award = sample(
    chapter,
    'ChargeActivityItemUI',
    'The rewards of a charge target: three to a row, and the card grows.',
  ).add(HBox, {
    space: 20,
    align: 'top',
    scale: 0.7,
  });
  for (const count of [2, 6]) {
    const card = award.add(ChargeActivityItemUI);
    goods.slice(0, count).forEach((id, i) => {
      const slot = card.awardBox.add(Box, { x: 15 + 170 * (i % 3), y: 145 * Math.floor(i / 3) });
      fillSlot(slot, 138, id, 10 ** i);
    });
    card.height = 100 + 145 * Math.ceil(count / 3);
  }

  const jobs = sample(chapter, 'AllianceSetJobDialogUI, AllianceSetJobItemUI', 'The offices of an alliance.').add(Box, {
    width: 800,
    height: 720,
  });
  const dialog = jobs.add(AllianceSetJobDialogUI);
  for (const [i, name] of ['副盟主', '精英', '成员', '逐出联盟'].entries()) {
    const job = dialog.btnVBox.add(AllianceSetJobItemUI);
    job.nameLab.text = name;
    job.tipLab.visible = i === 2;
  }
}

/** A whole page at a smaller scale. */
function page<Page extends Box>(chapter: VBox, use: string, type: new () => Page): Page {
  const scale = 0.6;
  const room = sample(chapter, type.name, use).add(Box, { width: 1080 * scale, height: 1500 * scale, clip: true });
  return room.add(Box, { width: 1080, height: 1500, scale }).add(type);
}

export function layouts(chapter: VBox): void {
  reports(chapter);
  tiles(chapter);
  choices(chapter);

  page(chapter, "The alliances' war, which nothing in the game opens.", AllianceFightUI).set({ width: 1080, height: 1500 });
  page(chapter, 'Who would go to that war.', AllianceFightLineupDialog).set({ x: 40, y: 60 });

  const { emoticonList } = page(chapter, 'The emoticons over the chat.', EmoticonPageUI);
  emoticonList.renderHandler = ({ face }, i) => (face.key = `emoticons_${ChatContentItem.EMOTICONS[i]}_swf`);
  emoticonList.array = ChatContentItem.EMOTICONS;

  const { list } = page(chapter, 'What may happen every day.', MiraclePageUI);
  list.renderHandler = (cell, i) => {
    cell.titleImg.skin = `bg_welfare_miracle_item_title${i + 1}_png`;
    cell.topLab.text = `${i + 1}次`;
    cell.bottomLab.text = ['经营商产时15%概率触发10倍收益', '书院学成时15%概率触发3倍经验', '升级门客时15%概率触发连升3级'][i]!;
  };
  list.array = Array.from({ length: 3 });

  const days = page(chapter, 'The sign-in calendar.', SignInPageUI).list;
  days.renderHandler = (cell, i) => {
    cell.titleLab.text = i + 1;
    cell.stateImg.visible = i < 2;
    cell.shape.visible = i > 2;
    cell.itemG.removeChildren();
    for (const id of goods.slice(i % 3, (i % 3) + 2)) cell.itemG.add(new PropItem(id, 10)).itemWidth = 120;
  };
  days.array = Array.from({ length: 30 });

  const features = page(chapter, 'Parts of the game that are still closed, and those that are open.', UnlockPageUI);
  features.lockList.renderHandler = (cell) => {
    cell.titleLab.text = '牢房系统';
    cell.unlockInfoLab.text = '官品达到从七品';
    cell.descLab.text = '每日惩罚犯人即可领取丰厚奖励';
  };
  features.lockList.array = Array.from({ length: 1 });
  features.unlockList.renderHandler = (cell) => {
    cell.titleLab.text = '联姻系统';
    cell.descLab.text = '成年子嗣可与其他玩家联姻';
  };
  features.unlockList.array = Array.from({ length: 1 });

  page(chapter, 'The places in exile.', ExileUI).list.array = Array.from({ length: 2 });
  page(chapter, 'Who is to go into exile.', ExileSelectDialog).set({ centerX: 0, centerY: 20 }).list.array = Array.from({
    length: 3,
  });
  page(chapter, 'The last question.', ExileSelectConfirmDialog).set({ centerX: 0, centerY: 0 });
  page(chapter, 'The road into exile.', ExileSuccessUI);
  page(chapter, 'The way back.', ExileRecallSuccessUI);
}
