import {
  Action,
  type AttrScroll,
  type Book,
  type BookStarData,
  type Hero,
  type HeroData,
  type HeroGroupUpdate,
  type HeroSkill,
  type HeroStatus,
  type PromoteHero,
  type UpgradeBook,
  type UpgradeHeroHalo,
} from '../../content/proto/messages.ts';
import { HeroID } from '../app/constants.ts';
import { merged } from '../app/merge.ts';
import { Newcomers } from '../app/Newcomers.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { GuideCommand } from '../home/GuideCommand.ts';
import { HomeCommand } from '../home/HomeCommand.ts';
import { PropGuestSelectDialogMediator } from '../items/bag/PropGuestSelectDialogMediator.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { GameCommand } from '../net/GameCommand.ts';
import { request } from '../net/requests.ts';
import { GuestCommand } from './GuestCommand.ts';

/** The kinds of fights for heroes. Each value is the field of `Hero` that tells whether he can still fight there. */
export const GuestCanFightType = {
  Stage: 'stageFightStatus',
  Dungeon: 'dungeonFightStatus',
  UnionDungeon: 'UnionDungeonFightStatus',
} as const;
export type GuestCanFightType = (typeof GuestCanFightType)[keyof typeof GuestCanFightType];

/** Sorts heroes by a value, the highest first if `desc`. Heroes with the same value keep their order. */
const sorted = (heroes: readonly Hero[], key: 'attack' | 'totalTalent', desc: boolean): Hero[] =>
  heroes.toSorted((a, b) => ((b[key] ?? 0) - (a[key] ?? 0)) * (desc ? 1 : -1));

/** Holds the player's heroes, and remembers the hero and the book that he is training. */
export class GuestProxy extends RecordProxy<HeroData> {
  /** The halo that was raised last. It is kept until the page that celebrates it has closed. */
  heroGroupUpdateData: HeroGroupUpdate | undefined;
  /** The hero whose new rank must still be shown. It comes from the record, so the player is told even if the answer was lost. */
  promoted: number | undefined;
  readonly #newcomers = new Newcomers();
  #selectedHero = 0;
  #selectedBook = 0;

  get listData(): readonly Hero[] {
    return this.data?.heroes ?? [];
  }

  override initData(data: HeroData): void {
    this.#noticeNews(data);
    super.initData(data);
  }

  override updateData(pushed: HeroData): void {
    this.#noticeNews(pushed);
    super.updateData(pushed);
  }

  /** Finds heroes who have joined or were promoted. The news may come by a push, or by the login after a lost connection. */
  #noticeNews({ heroes }: HeroData): void {
    const bringsWives = this.data && heroes.some(({ id }) => id === HeroID.WifeGuideHero);
    if (bringsWives) sendNotification(GuideCommand.SET_SHOULD_GUIDE_GIRL, true);
    const risen = heroes.find(({ id, status }) => {
      const held = this.getGuestByID(id ?? 0);
      return held && (status ?? 0) > (held.status ?? 0);
    });
    if (risen) this.promoted = risen.id!;
  }

  protected override checkData(): void {
    for (const { id } of this.#newcomers.among(this.listData)) sendNotification(GameCommand.UNLOCK_GUEST_ID, id!);
    sendNotification(GuestCommand.UPDATE_BOOK);
    sendNotification(PropGuestSelectDialogMediator.UPDATE_LIST_ITEM_DATA);
    sendNotification(HomeCommand.HOME_GUEST_UPDATE);
    sendNotification(GuestCommand.DATA_UPDATE);
  }

  updateHeroGroupData(update: HeroGroupUpdate): void {
    const held = this.heroGroupUpdateData;
    // The held update may not have been shown yet, so a further one of the same halo is merged into it. One of another halo replaces it.
    const isSame = !update.haloID || update.haloID === held?.haloID;
    this.heroGroupUpdateData = isSame ? merged(held, update) : update;
  }

  // The selected hero and book. Only their ids are kept, because a new login replaces the records.

  selectedInfo(id: number): void {
    if (this.getGuestByID(id)) this.#selectedHero = id;
  }
  selectedBook(id: number): void {
    this.#selectedBook = id;
    sendNotification(GuestCommand.UPDATE_BOOK);
  }
  get infoData(): Hero | undefined {
    return this.getGuestByID(this.#selectedHero);
  }
  get bookData(): Book | undefined {
    return this.infoData?.books.find(({ id }) => id === this.#selectedBook);
  }
  /** The item that may raise the selected book. */
  get attrScroll(): AttrScroll | undefined {
    return this.data?.attrScrolls.find(({ attr }) => attr === this.bookData?.type);
  }
  get bookStarData(): BookStarData | undefined {
    return this.starDataOf(this.bookData?.star);
  }

  // What a hero has reached

  getGuestByID(id: number): Hero | undefined {
    return this.listData.find((hero) => hero.id === id);
  }
  /** The hero's aptitude for an attribute, which his first book of that kind gives. */
  getGuestTalent(id: number, attribute: string): number {
    return this.getGuestByID(id)?.books.find(({ type }) => type === attribute)?.talent ?? 0;
  }
  /** The limits of a hero's rank, or of the one that is `ranks` higher. */
  rankOf({ status }: Hero, ranks = 0): HeroStatus | undefined {
    return this.data?.statuses.find(({ id }) => (id ?? 0) === (status ?? 0) + ranks);
  }
  getBookMaxLevel(hero: Hero): number | undefined {
    return this.rankOf(hero)?.bookMaxLevel ?? undefined;
  }
  starDataOf(stars: number | null | undefined): BookStarData | undefined {
    return this.data?.bookStarDatas.find(({ star }) => star === stars);
  }

  /** Whether any hero has enough experience to raise a skill or a book. */
  get hasTip(): boolean {
    return this.listData.some((hero) => this.checkSkillTip(hero) || this.checkAptitudeTip(hero));
  }
  checkSkillTip({ skills, skillExp }: Hero): boolean {
    return skills.some(({ isMaxLevel, upgradeExp }) => !isMaxLevel && (skillExp ?? 0) >= (upgradeExp ?? 0));
  }
  checkAptitudeTip(hero: Hero): boolean {
    return hero.books.some((book) => this.canStudy(hero, book));
  }
  canStudy(hero: Hero, { level, star }: Book): boolean {
    const grade = this.starDataOf(star);
    return !!grade && (level ?? 0) < (this.getBookMaxLevel(hero) ?? 0) && (hero.bookExp ?? 0) >= (grade.upgradeNeedExp ?? 0);
  }

  // Orders in which heroes are listed, and who fights next

  orderGuestByTotalTalent(): Hero[] {
    return sorted(this.listData, 'totalTalent', true);
  }
  orderGuestByForce(desc = true): Hero[] {
    return sorted(this.listData, 'attack', desc);
  }

  /** Heroes who can fight come first, then those whom an item can restore, then the others. */
  getGuestsByForce(mode: GuestCanFightType, desc = true): Hero[] {
    const turn = ({ [mode]: status }: Hero): number => (!status || status.canFight ? 0 : status.canRecover ? 1 : 2);
    return this.orderGuestByForce(desc).toSorted((a, b) => turn(a) - turn(b));
  }
  getGuestCanFihgtByForce(mode: GuestCanFightType, desc = true): Hero | undefined {
    return this.getGuestsByForce(mode, desc).find((hero) => hero[mode]?.canFight);
  }
  /**
   * The first hero in the order who can beat an enemy with so many hit points, or else the first who can fight. The weakest come first.
   */
  getGuestCanWinByForce(mode: GuestCanFightType, hp: number, desc = false): Hero | undefined {
    const winner = this.getGuestsByForce(mode, desc).find((hero) => hero[mode]?.canFight && (hero.attack ?? 0) >= hp);
    return winner ?? this.getGuestCanFihgtByForce(mode, desc);
  }
  haveGuestCanFihgt(mode: GuestCanFightType): boolean {
    return this.listData.some((hero) => hero[mode]?.canFight);
  }

  // What the player asks for

  upgradeGuestReq(heroID: number): void {
    request({ id: Action.UPGRADE_HERO, heroID });
  }
  upgradeGuestSkillReq(lesson: HeroSkill.Upgrade): void {
    request({ id: Action.HERO_SKILL_UPGRADE, ...lesson });
  }
  upgradeGuestBookReq(lesson: UpgradeBook): void {
    request({ id: Action.UPGRADE_BOOK, ...lesson });
  }
  promoteHeroReq(hero: PromoteHero): void {
    request({ id: Action.PROMOTE_HERO, ...hero });
  }
  upgradeHeroHaloReq(halo: UpgradeHeroHalo): void {
    request({ id: Action.UPGRADE_HERO_HALO, ...halo });
  }
}

export function registerGuestCommand(): void {
  const on = routesTo(GuestProxy);
  on(GuestCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(GuestCommand.GUEST_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(GuestCommand.HERO_GROUP_UPDATE_RESP, (proxy, update) => proxy.updateHeroGroupData(update));
  on(GuestCommand.GUEST_UPGRADE_REQ, (proxy, heroID) => proxy.upgradeGuestReq(heroID));
  on(GuestCommand.GUEST_UPGRADE_SKILL_REQ, (proxy, lesson) => proxy.upgradeGuestSkillReq(lesson));
  on(GuestCommand.GUEST_UPGRADE_BOOK_REQ, (proxy, lesson) => proxy.upgradeGuestBookReq(lesson));
  on(GuestCommand.GUEST_PROMOTE_HERO_REQ, (proxy, hero) => proxy.promoteHeroReq(hero));
  on(GuestCommand.GUEST_UPGRADE_HERO_HALO_REQ, (proxy, halo) => proxy.upgradeHeroHaloReq(halo));
  on(GuestCommand.SELECTED_INFO, (proxy, id) => proxy.selectedInfo(id));
  on(GuestCommand.SELECTED_BOOK, (proxy, id) => proxy.selectedBook(id));
}
