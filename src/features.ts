/*
 * Gathers the features in one list, each with the function that registers its commands and, except
 * for the last entry, the class of its proxy. The list only names functions and classes: nothing
 * in it is called or created here, so whoever walks through it decides when a feature starts. Two
 * entries, for the server and the shell, are marked `stays`. Apart from the list, loading this
 * module has one effect: it hands the unlock rules of the home part the functions by which they
 * read the state of other features.
 */
import type { Feature } from './app/startUp.ts';
import { ActivityProxy, registerActivityCommand } from './activities/ActivityProxy.ts';
import { ChatProxy, registerChatCommand } from './alliance/ChatProxy.ts';
import { registerUnionCommand, UnionProxy } from './alliance/UnionProxy.ts';
import { CopyProxy, registerCopyCommand } from './campaign/CopyProxy.ts';
import { JailProxy, registerJailCommand } from './campaign/JailProxy.ts';
import { LevelProxy, registerLevelCommand } from './campaign/LevelProxy.ts';
import { AggressProxy, registerAggressCommand } from './contests/AggressProxy.ts';
import { RankProxy, registerRankCommand } from './contests/RankProxy.ts';
import { registerTradeCommand, TradeProxy } from './contests/TradeProxy.ts';
import { registerYamunCommand, YamunProxy } from './contests/YamunProxy.ts';
import { AcademyProxy, registerAcademyCommand } from './gatherings/AcademyProxy.ts';
import { registerRestaurantCommand, RestaurantProxy } from './gatherings/RestaurantProxy.ts';
import { GuestProxy, registerGuestCommand } from './heroes/GuestProxy.ts';
import { registerSchoolCommand, SchoolProxy } from './heroes/SchoolProxy.ts';
import { AchieveProxy, registerAchieveCommand } from './home/AchieveProxy.ts';
import { GuideProxy, registerGuideCommand } from './home/guide/GuideProxy.ts';
import { HomeProxy, registerHomeCommand } from './home/HomeProxy.ts';
import { MailProxy, registerMailCommand } from './home/MailProxy.ts';
import { MainTaskProxy, registerMainTaskCommand } from './home/MainTaskProxy.ts';
import { MissionProxy, registerMissionCommand } from './home/MissionProxy.ts';
import { PalaceProxy, registerPalaceCommand } from './home/PalaceProxy.ts';
import { registerRoleReport } from './home/roleReport.ts';
import { setUnlockReaders } from './home/unlock.ts';
import { ChildrenProxy, registerChildrenCommand } from './household/ChildrenProxy.ts';
import { MatchmakerProxy, registerMatchmakerCommand } from './household/MatchmakerProxy.ts';
import { registerSearchCommand, SearchProxy } from './household/SearchProxy.ts';
import { registerWivesCommand, WivesProxy } from './household/WivesProxy.ts';
import { GiftProxy, registerGiftCommand } from './items/GiftProxy.ts';
import { PropProxy, registerPropCommand } from './items/PropProxy.ts';
import { registerStoreCommand, StoreProxy } from './items/StoreProxy.ts';
import { registerWelfareCommand, WelfareProxy } from './items/WelfareProxy.ts';
import { retrieveProxy } from './mvc/index.ts';
import { CreateRoleProxy, registerCreateRoleCommand } from './net/CreateRoleProxy.ts';
import { GameProxy, registerGameCommand } from './net/GameProxy.ts';
import { NetProxy, registerNetCommand } from './net/NetProxy.ts';
import { PaymentProxy, registerPaymentCommand } from './net/PaymentProxy.ts';
import { registerServerCommand, ServerProxy } from './net/ServerProxy.ts';
import { registerShareCommand, ShareProxy } from './net/ShareProxy.ts';
import { registerShellCommand, ShellProxy } from './net/ShellProxy.ts';
import { registerStatCommand, StatProxy } from './net/StatProxy.ts';

/** Every feature of the game, in the order in which they start. */
export const features: readonly Feature[] = [
  { register: registerNetCommand, proxy: NetProxy },
  { register: registerGameCommand, proxy: GameProxy },
  { register: registerServerCommand, proxy: ServerProxy, stays: true },
  { register: registerCreateRoleCommand, proxy: CreateRoleProxy },
  { register: registerHomeCommand, proxy: HomeProxy },
  { register: registerGuestCommand, proxy: GuestProxy },
  { register: registerMissionCommand, proxy: MissionProxy },
  { register: registerWivesCommand, proxy: WivesProxy },
  { register: registerLevelCommand, proxy: LevelProxy },
  { register: registerAchieveCommand, proxy: AchieveProxy },
  { register: registerPaymentCommand, proxy: PaymentProxy },
  { register: registerMainTaskCommand, proxy: MainTaskProxy },
  { register: registerPropCommand, proxy: PropProxy },
  { register: registerGuideCommand, proxy: GuideProxy },
  { register: registerSearchCommand, proxy: SearchProxy },
  { register: registerRankCommand, proxy: RankProxy },
  { register: registerJailCommand, proxy: JailProxy },
  { register: registerCopyCommand, proxy: CopyProxy },
  { register: registerChildrenCommand, proxy: ChildrenProxy },
  { register: registerMatchmakerCommand, proxy: MatchmakerProxy },
  { register: registerSchoolCommand, proxy: SchoolProxy },
  { register: registerYamunCommand, proxy: YamunProxy },
  { register: registerWelfareCommand, proxy: WelfareProxy },
  { register: registerMailCommand, proxy: MailProxy },
  { register: registerChatCommand, proxy: ChatProxy },
  { register: registerPalaceCommand, proxy: PalaceProxy },
  { register: registerGiftCommand, proxy: GiftProxy },
  { register: registerStoreCommand, proxy: StoreProxy },
  { register: registerActivityCommand, proxy: ActivityProxy },
  { register: registerUnionCommand, proxy: UnionProxy },
  { register: registerShareCommand, proxy: ShareProxy },
  { register: registerRestaurantCommand, proxy: RestaurantProxy },
  { register: registerAcademyCommand, proxy: AcademyProxy },
  { register: registerTradeCommand, proxy: TradeProxy },
  { register: registerAggressCommand, proxy: AggressProxy },
  { register: registerStatCommand, proxy: StatProxy },
  { register: registerShellCommand, proxy: ShellProxy, stays: true },
  { register: registerRoleReport },
];

// Runs once when the module is loaded, at which point this module has started none of the
// features. That is why functions are handed over and not values: each call looks up the proxy
// anew and sees its data of that moment, even if the proxy has been replaced since. As long as a
// proxy has no data, its reader returns undefined, so whoever uses the readers must allow for
// that. A reader for another feature belongs here too, which spares the unlock rules an import of
// its proxy.
setUnlockReaders({
  // The id of the chapter in the campaign's data, read afresh at each call, so an unlock that
  // depends on it follows the player's progress.
  chapter: () => retrieveProxy(LevelProxy).data?.chapterID,
  // Gives the count and not the heroes themselves. An empty list gives 0, which differs from the
  // undefined before the data has come.
  heroes: () => retrieveProxy(GuestProxy).data?.heroes.length,
  // This level comes with the restaurant's own data and isn't the career level of the player.
  restaurantRank: () => retrieveProxy(RestaurantProxy).data?.unlockCareerLevel,
});
