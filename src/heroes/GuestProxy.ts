import type { Hero, HeroData } from '../../content/proto/messages.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { GuestCommand } from './GuestCommand.ts';

/** The heroes of the house. */
export class GuestProxy extends RecordProxy<HeroData> {
  /** The most gifted come first. */
  orderGuestByTotalTalent(): Hero[] {
    return (this.data?.heroes ?? []).toSorted((a, b) => (b.totalTalent ?? 0) - (a.totalTalent ?? 0));
  }

  /** A hero has the experience to raise a skill or a book. */
  get hasTip(): boolean {
    return (this.data?.heroes ?? []).some((hero) => this.checkSkillTip(hero) || this.checkAptitudeTip(hero));
  }
  checkSkillTip({ skills, skillExp }: Hero): boolean {
    return skills.some(({ isMaxLevel, upgradeExp }) => !isMaxLevel && (skillExp ?? 0) >= (upgradeExp ?? 0));
  }
  checkAptitudeTip({ books, bookExp, status }: Hero): boolean {
    const highest = this.data?.statuses.find(({ id }) => id === status)?.bookMaxLevel ?? 0;
    const cost = (star: number | null): number =>
      this.data?.bookStarDatas.find((data) => data.star === star)?.upgradeNeedExp ?? Infinity;
    return books.some(({ level, star }) => (level ?? 0) < highest && (bookExp ?? 0) >= cost(star));
  }

  protected override changed(): void {
    sendNotification(HomeCommand.HOME_GUEST_UPDATE);
  }
}

export function registerGuestCommand(): void {
  const on = routesTo(GuestProxy);
  on(GuestCommand.DATA_INIT, (proxy, data) => proxy.dataInit(data));
  on(GuestCommand.GUEST_DATA_RESP, (proxy, data) => proxy.dataResp(data));
}
