import { ChatUI } from './alliance/chat/ChatUI.ts';
import { EmoticonUI } from './alliance/chat/EmoticonUI.ts';
import { InputTextUI } from './alliance/chat/InputTextUI.ts';
import { installViews } from './app/views.ts';
import { GuestUpdateDialog } from './heroes/books/GuestUpdateDialog.ts';
import { GuestUI } from './heroes/list/GuestUI.ts';
import { GuestPromoteDialog } from './heroes/promotion/GuestPromoteDialog.ts';
import { GuestPromoteResultDialog } from './heroes/promotion/GuestPromoteResultDialog.ts';
import { SchoolSelectDialog } from './heroes/school/SchoolSelectDialog.ts';
import { SchoolUI } from './heroes/school/SchoolUI.ts';
import { GuestInfoDialog } from './heroes/training/GuestInfoDialog.ts';
import { GuestInfoUI } from './heroes/training/GuestInfoUI.ts';
import { GuestUnlockUI } from './heroes/unlock/GuestUnlockUI.ts';
import { FightBossUI } from './campaign/boss/FightBossUI.ts';
import { FightGuestSelectDialog } from './campaign/boss/FightGuestSelectDialog.ts';
import { FightDialog } from './campaign/fight/FightDialog.ts';
import { FightResultUI } from './campaign/fight/FightResultUI.ts';
import { LevelUI } from './campaign/map/LevelUI.ts';
import { CellArrestDialog } from './campaign/prison/CellArrestDialog.ts';
import { CellPrisonerInfoDialog } from './campaign/prison/CellPrisonerInfoDialog.ts';
import { CellUI } from './campaign/prison/CellUI.ts';
import { LocalRankingUI } from './contests/ranking/LocalRankingUI.ts';
import { RankingUI } from './contests/ranking/RankingUI.ts';
import { WorshipUI } from './contests/ranking/WorshipUI.ts';
import { AchieveInfoDialog } from './home/achieve/AchieveInfoDialog.ts';
import { AchieveUI } from './home/achieve/AchieveUI.ts';
import { PublicFunUI } from './home/affairs/PublicFunUI.ts';
import { AddLevelSuccessUI } from './home/career/AddLevelSuccessUI.ts';
import { AddLevelUI } from './home/career/AddLevelUI.ts';
import { GuidePage } from './home/guide/GuidePage.ts';
import { HomeUI } from './home/HomeUI.ts';
import { MailsDialog } from './home/mail/MailsDialog.ts';
import { MailsInfoDialog } from './home/mail/MailsInfoDialog.ts';
import { NoticeDialog } from './home/notices/NoticeDialog.ts';
import { PalaceUI } from './home/palace/PalaceUI.ts';
import { OtherUserInfoUI } from './home/people/OtherUserInfoUI.ts';
import { UserInfoUI } from './home/people/UserInfoUI.ts';
import { RedeemUI } from './home/settings/RedeemUI.ts';
import { SettingUI } from './home/settings/SettingUI.ts';
import { StewardUI } from './home/steward/StewardUI.ts';
import { StorySummaryUI } from './home/story/StorySummaryUI.ts';
import { StoryUI } from './home/story/StoryUI.ts';
import { MainTaskDialog } from './home/tasks/MainTaskDialog.ts';
import { MissionAwardDialog } from './home/tasks/MissionAwardDialog.ts';
import { MissionUI } from './home/tasks/MissionUI.ts';
import { ChildrenBornUI } from './household/children/ChildrenBornUI.ts';
import { ChildrenNameDialog } from './household/children/ChildrenNameDialog.ts';
import { ChildrenUI } from './household/children/ChildrenUI.ts';
import { ChildTakeExamUI } from './household/children/ChildTakeExamUI.ts';
import { AddLuckUI } from './household/search/AddLuckUI.ts';
import { HouseUI } from './household/search/HouseUI.ts';
import { SearchInfoUI } from './household/search/SearchInfoUI.ts';
import { SearchUI } from './household/search/SearchUI.ts';
import { AwardUI } from './household/wives/AwardUI.ts';
import { ChongXingUI } from './household/wives/ChongXingUI.ts';
import { SkillUI } from './household/wives/SkillUI.ts';
import { WifeUI } from './household/wives/WifeUI.ts';
import { WivesOneKeyUI } from './household/wives/WivesOneKeyUI.ts';
import { WivesUI } from './household/wives/WivesUI.ts';
import { WivesUnlockUI } from './household/wives/WivesUnlockUI.ts';
import { AwardRandUI } from './items/AwardRandUI.ts';
import { PropFashionSuccessUI } from './items/PropFashionSuccessUI.ts';
import { PropGuestSelectDialog } from './items/PropGuestSelectDialog.ts';
import { PropMergeDialogUI } from './items/PropMergeDialogUI.ts';
import { PropUI } from './items/PropUI.ts';
import { RechargeRewardUI } from './items/recharge/RechargeRewardUI.ts';
import { RechargeUI } from './items/recharge/RechargeUI.ts';
import { SetSlogonDialog } from './items/SetSlogonDialog.ts';
import { StoreUI } from './items/store/StoreUI.ts';
import { WelfareUI } from './items/welfare/WelfareUI.ts';
import { ZozuzGiftDialog } from './items/welfare/ZozuzGiftDialog.ts';
import { CreateRoleUI } from './net/CreateRoleUI.ts';
import { ShareDialog } from './net/ShareDialog.ts';
import { WeiXinMiniShareDialog } from './net/WeiXinMiniShareDialog.ts';
import { dialogs } from './ui/common/dialogs/dialogs.ts';
import { GameTipUI } from './ui/common/GameTipUI.ts';
import { MiracleToastUI } from './ui/common/MiracleToastUI.ts';

/** All other pages: their code comes while the player still looks at the first one. */
installViews({
  CreateRoleUI,
  HomeUI,
  StewardUI,
  StoryUI,
  StorySummaryUI,
  GuidePage,
  AddLevelSuccessUI,
  AddLevelUI,
  UserInfoUI,
  OtherUserInfoUI,
  PalaceUI,
  PublicFunUI,
  MainTaskDialog,
  MissionUI,
  MissionAwardDialog,
  AchieveUI,
  AchieveInfoDialog,
  MailsDialog,
  MailsInfoDialog,
  NoticeDialog,
  SettingUI,
  RedeemUI,
  WivesUI,
  WifeUI,
  AwardUI,
  SkillUI,
  ChongXingUI,
  WivesOneKeyUI,
  WivesUnlockUI,
  ChildrenUI,
  ChildrenBornUI,
  ChildrenNameDialog,
  ChildTakeExamUI,
  SearchUI,
  SearchInfoUI,
  HouseUI,
  AddLuckUI,
  PropUI,
  PropMergeDialogUI,
  PropGuestSelectDialog,
  PropFashionSuccessUI,
  SetSlogonDialog,
  AwardRandUI,
  StoreUI,
  RechargeUI,
  RechargeRewardUI,
  WelfareUI,
  ZozuzGiftDialog,
  GuestUI,
  GuestInfoUI,
  GuestInfoDialog,
  GuestUpdateDialog,
  GuestPromoteDialog,
  GuestPromoteResultDialog,
  SchoolUI,
  SchoolSelectDialog,
  GuestUnlockUI,
  LevelUI,
  FightDialog,
  FightBossUI,
  FightGuestSelectDialog,
  FightResultUI,
  CellUI,
  CellPrisonerInfoDialog,
  CellArrestDialog,
  RankingUI,
  LocalRankingUI,
  WorshipUI,
  ChatUI,
  EmoticonUI,
  InputTextUI,
  ShareDialog,
  WeiXinMiniShareDialog,
  GameTipUI,
  MiracleToastUI,
  ...dialogs,
});
