import type { Game, Messages } from '../../content/proto/messages.ts';
import { ActivityCommand } from '../activities/ActivityCommand.ts';
import { ChatCommand } from '../alliance/ChatCommand.ts';
import { UnionCommand } from '../alliance/UnionCommand.ts';
import { CopyCommand } from '../campaign/CopyCommand.ts';
import { JailCommand } from '../campaign/JailCommand.ts';
import { LevelCommand } from '../campaign/LevelCommand.ts';
import { AggressCommand } from '../contests/AggressCommand.ts';
import { TradeCommand } from '../contests/TradeCommand.ts';
import { YamunCommand } from '../contests/YamunCommand.ts';
import { AcademyCommand } from '../gatherings/AcademyCommand.ts';
import { RestaurantCommand } from '../gatherings/RestaurantCommand.ts';
import { GuestCommand } from '../heroes/GuestCommand.ts';
import { SchoolCommand } from '../heroes/SchoolCommand.ts';
import { AchieveCommand } from '../home/AchieveCommand.ts';
import { GuideCommand } from '../home/GuideCommand.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { MailCommand } from '../home/MailCommand.ts';
import { MainTaskCommand } from '../home/MainTaskCommand.ts';
import { MissionCommand } from '../home/MissionCommand.ts';
import { PalaceCommand } from '../home/PalaceCommand.ts';
import { ChildrenCommand } from '../household/ChildrenCommand.ts';
import { MatchmakerCommand } from '../household/MatchmakerCommand.ts';
import { SearchCommand } from '../household/SearchCommand.ts';
import { WivesCommand } from '../household/WivesCommand.ts';
import { GiftCommand } from '../items/GiftCommand.ts';
import { PropCommand } from '../items/PropCommand.ts';
import { StoreCommand } from '../items/StoreCommand.ts';
import { WelfareCommand } from '../items/WelfareCommand.ts';
import { sendNotification } from '../mvc/index.ts';
import { codec } from './codec.ts';
import { PaymentCommand } from './PaymentCommand.ts';
import { ShareCommand } from './ShareCommand.ts';

const empty = <Name extends keyof Messages>(name: Name): Messages[Name] => codec().decode(name, new Uint8Array());

/**
 * Hands each feature its part of the player's record, in this order. Parts aren't copied: the household's features share theirs
 * with the home's. A part that the server leaves out is empty: nothing of an earlier login stays.
 */
export function handOut({ home, menu, outdoor, misc }: Game): void {
  sendNotification(HomeCommand.HOME_DATA_INIT, home ?? empty('Home'));
  sendNotification(WivesCommand.WIVES_DATA_INIT, home?.girlData ?? empty('GirlData'));
  sendNotification(GuestCommand.DATA_INIT, menu?.heroData ?? empty('HeroData'));
  sendNotification(PropCommand.DATA_INIT, menu?.itemData ?? empty('ItemData'));
  sendNotification(MissionCommand.MISSION_DATA_INIT, menu?.dailyTaskData ?? empty('DailyTaskData'));
  sendNotification(AchieveCommand.ACHIEVE_DATA_INIT, menu?.achievements ?? []);
  sendNotification(WelfareCommand.WELFARE_SIGN_IN_DATA_INIT, menu?.checkinData ?? empty('CheckinData'));
  sendNotification(WelfareCommand.WELFARE_VIP_DATA_INIT, menu?.vipData ?? empty('VIPData'));
  sendNotification(LevelCommand.LEVEL_DATA_INIT, outdoor?.stage ?? empty('Stage'));
  sendNotification(PaymentCommand.DATA_INIT, misc?.paymentData ?? empty('PaymentData'));
  sendNotification(MainTaskCommand.DATA_INIT, home?.mainTask ?? empty('MainTask'));
  sendNotification(SearchCommand.DATA_INIT, outdoor?.visitData ?? empty('VisitData'));
  sendNotification(GuideCommand.DATA_INIT, misc?.guide?.done ?? []);
  sendNotification(JailCommand.DATA_INIT, outdoor?.jail ?? empty('Jail'));
  sendNotification(ChildrenCommand.DATA_INIT, home?.nursery ?? empty('Nursery'));
  sendNotification(MatchmakerCommand.DATA_INIT, home?.matchmaker ?? empty('Matchmaker'));
  sendNotification(SchoolCommand.DATA_INIT, outdoor?.school ?? empty('School'));
  sendNotification(MailCommand.DATA_INIT, misc?.mails ?? []);
  sendNotification(CopyCommand.DATA_INIT, outdoor?.dungeon ?? empty('Dungeon'));
  sendNotification(ChatCommand.DATA_INIT, misc?.channelData ?? empty('ChannelData'));
  sendNotification(PalaceCommand.DATA_INIT, outdoor?.palace ?? empty('Palace'));
  sendNotification(GiftCommand.DATA_INIT, menu?.giftData ?? empty('GiftData'));
  sendNotification(StoreCommand.DATA_INIT, menu?.storeData ?? empty('StoreData'));
  sendNotification(ActivityCommand.DATA_INIT, home?.activityData ?? empty('ActivityData'));
  sendNotification(YamunCommand.DATA_INIT, outdoor?.yamen ?? empty('Yamen'));
  sendNotification(UnionCommand.DATA_INIT, outdoor?.unionData ?? empty('UnionData'));
  sendNotification(ShareCommand.SHARE_DATA_INIT, misc?.socialData ?? empty('SocialData'));
  sendNotification(RestaurantCommand.DATA_INIT, outdoor?.banquetData ?? empty('BanquetData'));
  sendNotification(AcademyCommand.DATA_INIT, outdoor?.academyData ?? empty('AcademyData'));
  sendNotification(TradeCommand.DATA_INIT, outdoor?.tradeData ?? empty('Trade.Data'));
  sendNotification(AggressCommand.DATA_INIT, outdoor?.aggressData ?? empty('Aggress.Data'));
}
