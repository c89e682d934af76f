import type { Game } from '../../content/proto/messages.ts';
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
import { type Notice, sendNotification } from '../mvc/index.ts';
import { PaymentCommand } from './PaymentCommand.ts';
import { ShareCommand } from './ShareCommand.ts';

/**
 * Hands each feature its part of the player's record, in this order. Parts aren't copied: the household's features share theirs
 * with the home's. A feature whose part the server leaves out stays as it is.
 */
export function handOut({ home, menu, outdoor, misc }: Game): void {
  const give = <Part>(notice: Notice<Part>, part: Part | null | undefined): void => {
    if (part !== null && part !== undefined) sendNotification(notice as Notice<unknown>, part);
  };
  give(HomeCommand.HOME_DATA_INIT, home);
  give(WivesCommand.WIVES_DATA_INIT, home?.girlData);
  give(GuestCommand.DATA_INIT, menu?.heroData);
  give(PropCommand.DATA_INIT, menu?.itemData);
  give(MissionCommand.MISSION_DATA_INIT, menu?.dailyTaskData);
  give(AchieveCommand.ACHIEVE_DATA_INIT, menu?.achievements);
  give(WelfareCommand.WELFARE_SIGN_IN_DATA_INIT, menu?.checkinData);
  give(WelfareCommand.WELFARE_VIP_DATA_INIT, menu?.vipData);
  give(LevelCommand.LEVEL_DATA_INIT, outdoor?.stage);
  give(PaymentCommand.DATA_INIT, misc?.paymentData);
  give(MainTaskCommand.DATA_INIT, home?.mainTask);
  give(SearchCommand.DATA_INIT, outdoor?.visitData);
  give(GuideCommand.DATA_INIT, misc?.guide?.done ?? []);
  give(JailCommand.DATA_INIT, outdoor?.jail);
  give(ChildrenCommand.DATA_INIT, home?.nursery);
  give(MatchmakerCommand.DATA_INIT, home?.matchmaker);
  give(SchoolCommand.DATA_INIT, outdoor?.school);
  give(MailCommand.DATA_INIT, misc?.mails);
  give(CopyCommand.DATA_INIT, outdoor?.dungeon);
  give(ChatCommand.DATA_INIT, misc?.channelData);
  give(PalaceCommand.DATA_INIT, outdoor?.palace);
  give(GiftCommand.DATA_INIT, menu?.giftData);
  give(StoreCommand.DATA_INIT, menu?.storeData);
  give(ActivityCommand.DATA_INIT, home?.activityData);
  give(YamunCommand.DATA_INIT, outdoor?.yamen);
  give(UnionCommand.DATA_INIT, outdoor?.unionData);
  give(ShareCommand.SHARE_DATA_INIT, misc?.socialData);
  give(RestaurantCommand.DATA_INIT, outdoor?.banquetData);
  give(AcademyCommand.DATA_INIT, outdoor?.academyData);
  give(TradeCommand.DATA_INIT, outdoor?.tradeData);
  give(AggressCommand.DATA_INIT, outdoor?.aggressData);
}
