import type { Game, Home, Menu, Messages, Misc, Outdoor } from '../../content/proto/messages.ts';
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

type Handing = (game: Game) => void;

/**
 * Gives each feature its part of the player's record, in this order. Parts aren't copied: the household's features share theirs
 * with the home's. If the server leaves out a part, its feature gets an empty one, so that nothing of an earlier login stays.
 */
const handings = {
  home: (game) => {
    const home = (game.home ??= empty('Home'));
    // The home and the household's features must share these records. If one were missing, the first push would create it twice,
    // and later changes would reach only one of the two.
    home.girlData ??= empty('GirlData');
    home.nursery ??= empty('Nursery');
    home.matchmaker ??= empty('Matchmaker');
    sendNotification(HomeCommand.HOME_DATA_INIT, home);
  },
  girlData: ({ home }) => sendNotification(WivesCommand.WIVES_DATA_INIT, home!.girlData!),
  heroData: ({ menu }) => sendNotification(GuestCommand.DATA_INIT, menu?.heroData ?? empty('HeroData')),
  itemData: ({ menu }) => sendNotification(PropCommand.DATA_INIT, menu?.itemData ?? empty('ItemData')),
  dailyTaskData: ({ menu }) => sendNotification(MissionCommand.MISSION_DATA_INIT, menu?.dailyTaskData ?? empty('DailyTaskData')),
  achievements: ({ menu }) => sendNotification(AchieveCommand.ACHIEVE_DATA_INIT, menu?.achievements ?? []),
  checkinData: ({ menu }) =>
    sendNotification(WelfareCommand.WELFARE_SIGN_IN_DATA_INIT, menu?.checkinData ?? empty('CheckinData')),
  vipData: ({ menu }) => sendNotification(WelfareCommand.WELFARE_VIP_DATA_INIT, menu?.vipData ?? empty('VIPData')),
  stage: ({ outdoor }) => sendNotification(LevelCommand.LEVEL_DATA_INIT, outdoor?.stage ?? empty('Stage')),
  paymentData: ({ misc }) => sendNotification(PaymentCommand.DATA_INIT, misc?.paymentData ?? empty('PaymentData')),
  mainTask: ({ home }) => sendNotification(MainTaskCommand.DATA_INIT, home?.mainTask ?? empty('MainTask')),
  visitData: ({ outdoor }) => sendNotification(SearchCommand.DATA_INIT, outdoor?.visitData ?? empty('VisitData')),
  guide: ({ misc }) => sendNotification(GuideCommand.DATA_INIT, misc?.guide?.done ?? []),
  jail: ({ outdoor }) => sendNotification(JailCommand.DATA_INIT, outdoor?.jail ?? empty('Jail')),
  nursery: ({ home }) => sendNotification(ChildrenCommand.DATA_INIT, home!.nursery!),
  matchmaker: ({ home }) => sendNotification(MatchmakerCommand.DATA_INIT, home!.matchmaker!),
  school: ({ outdoor }) => sendNotification(SchoolCommand.DATA_INIT, outdoor?.school ?? empty('School')),
  mails: ({ misc }) => sendNotification(MailCommand.DATA_INIT, misc?.mails ?? []),
  dungeon: ({ outdoor }) => sendNotification(CopyCommand.DATA_INIT, outdoor?.dungeon ?? empty('Dungeon')),
  channelData: ({ misc }) => sendNotification(ChatCommand.DATA_INIT, misc?.channelData ?? empty('ChannelData')),
  palace: ({ outdoor }) => sendNotification(PalaceCommand.DATA_INIT, outdoor?.palace ?? empty('Palace')),
  giftData: ({ menu }) => sendNotification(GiftCommand.DATA_INIT, menu?.giftData ?? empty('GiftData')),
  storeData: ({ menu }) => sendNotification(StoreCommand.DATA_INIT, menu?.storeData ?? empty('StoreData')),
  activityData: ({ home }) => sendNotification(ActivityCommand.DATA_INIT, home?.activityData ?? empty('ActivityData')),
  yamen: ({ outdoor }) => sendNotification(YamunCommand.DATA_INIT, outdoor?.yamen ?? empty('Yamen')),
  unionData: ({ outdoor }) => sendNotification(UnionCommand.DATA_INIT, outdoor?.unionData ?? empty('UnionData')),
  socialData: ({ misc }) => sendNotification(ShareCommand.SHARE_DATA_INIT, misc?.socialData ?? empty('SocialData')),
  banquetData: ({ outdoor }) => sendNotification(RestaurantCommand.DATA_INIT, outdoor?.banquetData ?? empty('BanquetData')),
  academyData: ({ outdoor }) => sendNotification(AcademyCommand.DATA_INIT, outdoor?.academyData ?? empty('AcademyData')),
  tradeData: ({ outdoor }) => sendNotification(TradeCommand.DATA_INIT, outdoor?.tradeData ?? empty('Trade.Data')),
  aggressData: ({ outdoor }) => sendNotification(AggressCommand.DATA_INIT, outdoor?.aggressData ?? empty('Aggress.Data')),
} satisfies Record<'home' | keyof (Menu & Outdoor & Misc), Handing> & Partial<Record<keyof Home, Handing>>;

export function handOut(game: Game): void {
  for (const hand of Object.values(handings)) hand(game);
}
