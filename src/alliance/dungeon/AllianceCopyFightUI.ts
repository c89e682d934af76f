import { Code, type FightUnionDungeonResult, type Hero, UnionDungeon } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { GuestCanFightType, GuestProxy } from '../../heroes/GuestProxy.ts';
import { pause } from '../../kit/index.ts';
import { AllianceCopyFightPageUI } from '../../layouts/alliance/dungeon/AllianceCopyFightPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { Blow } from '../../ui/common/fight/Blow.ts';
import { nobodyToFight, showFighter } from '../../ui/common/fight/showFighter.ts';
import { NewsDrawer, type NewsLine } from '../main/NewsDrawer.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { AllianceCopyFightUIMediator } from './AllianceCopyFightUIMediator.ts';
import { AllianceCopyGuestSelectDialog } from './AllianceCopyGuestSelectDialog.ts';
import { bossName, bossPicture, healthOf, isWaiting, percent } from './bosses.ts';

/** While a blow waits for its answer, the player can't close the page, but for no longer than this. */
const patienceMs = 8000;

const hitLine = ({ userName, heroID, damage, time }: UnionDungeon.FightRecord): NewsLine => ({
  actor: userName,
  time,
  pieces: [
    { text: `${qvConcatText('属下门客')} ` },
    { text: tables.guestConfig[heroID ?? 0]?.name ?? '', color: '#24ff00' },
    { text: ` ${qvConcatText('对BOSS造成')} ` },
    { text: String(damage ?? 0), color: '#ff0000' },
    { text: ` ${qvConcatText('伤害')}` },
  ],
});

/** One of the alliance's bosses, whom the members' heroes strike one after another. */
export class AllianceCopyFightUI extends AllianceCopyFightPageUI implements PageHooks {
  readonly hitLog = this.add(NewsDrawer);
  readonly #blow = new Blow(this.guestImg, this.bossBox, { y: 400, frameTime: 60 });
  /** The id of the hero who strikes next, if any hero can. */
  #selected: number | null | undefined;
  #isOpen = false;
  /** The boss's entry in the list of bosses that `onRenew` has last compared with the page. */
  #told: UnionDungeon | undefined;

  constructor() {
    super();
    new AllianceCopyFightUIMediator(this);
    this.startBtn.onTap(() => void this.#goStart());
    this.selectBox.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_GUEST_SELECT_DIALOG));
    this.rankBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_FIGHT_RANK_DIALOG));
  }

  get #union(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }
  /** Whether the boss is still today's. Tomorrow he waits to be opened again, which only the list of bosses tells. */
  get #isDue(): boolean {
    const told = this.#union.getCopyBoss(this.#union.unionDungeon?.id ?? 0);
    return !told || !isWaiting(told);
  }
  /** Whether a blow is being shown: from the hero's leap until the player has closed its result. */
  get #isStriking(): boolean {
    return !this.selectBox.visible;
  }

  onShow(): void {
    this.#isOpen = true;
    this.updateView();
  }

  /** Also runs while the page isn't open: when the player leaves his alliance all its pages are closed. */
  onDismiss(): void {
    this.#blow.reset();
    this.hitLog.shut();
    if (this.#isOpen && this.#union.data?.union) sendNotification(UnionCommand.UNION_GET_UNION_DUNGEONS_REQ);
    this.#isOpen = false;
  }

  /** Asks for the boss again if others have struck him or his time is up, or if the answer to a blow was lost. */
  onRenew(): void {
    if (!this.startBtn.visible && !this.#isStriking) return void this.enterAnew();
    const { unionDungeon: boss } = this.#union;
    const told = this.#union.getCopyBoss(boss?.id ?? 0);
    // This runs at every push, even for a line of the chat, and the list may be older than the page. So each entry of the list is
    // compared only once; otherwise an old one would lead to a request each time.
    if (!boss || told === this.#told) return;
    this.#told = told;
    if (told && (told.hp !== boss.hp || told.status !== boss.status)) void this.enterAnew();
  }

  /** Asks for the boss again. A login's record doesn't contain him, and the result of a blow may have been lost before it. */
  async enterAnew(): Promise<void> {
    const dungeonID = this.#union.unionDungeon?.id;
    if (!this.#isOpen || !dungeonID) return;
    this.#catchUp();
    // Only the boss's picture is locked by this request, so that the player can strike meanwhile.
    await ask(this.bossBox, UnionCommand.UNION_ENTER_UNION_DUNGEON_REQ, { dungeonID });
    // If the player has struck meanwhile, the answer to his blow brings the boss's state.
    if (this.startBtn.visible) this.#catchUp();
  }
  #catchUp(): void {
    if (this.#isStriking) return;
    this.#showBoss();
    // The chosen hero stays, unless he can't fight any more.
    const hero = retrieveProxy(GuestProxy).getGuestByID(this.#selected ?? 0);
    this.#setGuestState(hero?.[GuestCanFightType.UnionDungeon]?.canFight ? hero : this.#nextHero);
  }

  updateView(): void {
    this.#showBoss();
    this.#setGuestState(this.#nextHero);
  }

  get #nextHero(): Hero | undefined {
    const { mDescending } = AllianceCopyGuestSelectDialog;
    return retrieveProxy(GuestProxy).getGuestCanFihgtByForce(GuestCanFightType.UnionDungeon, mDescending);
  }

  #showBoss(): void {
    const boss = this.#union.unionDungeon;
    if (!boss) return;
    const isOver = boss.status === UnionDungeon.Status.END || !boss.hp || !this.#isDue;
    this.#blow.reset();
    this.startBtn.visible = this.selectBox.visible = true;
    this.fightBox.visible = !isOver;
    this.killBox.visible = isOver;
    this.killLab.qvKey = boss.hp ? 'boss已逃跑' : 'BOSS已被击杀，请查看副本战报';
    this.hitLog.lines = boss.fightRecords.map(hitLine);
    this.bossNameLab.text = bossName(boss.id);
    this.bossBox.show(bossPicture(boss.id));
    this.#showHealth(boss);
  }

  #showHealth(boss: UnionDungeon): void {
    this.healthNumberBar.qvValue = healthOf(boss);
    this.healthNumberLabel.text = caption('血量', percent(healthOf(boss), 2));
  }

  updateSelectedGuest(id: number): void {
    const hero = retrieveProxy(GuestProxy).getGuestByID(id);
    if (hero) this.#setGuestState(hero);
  }

  #setGuestState(hero: Hero | undefined): void {
    this.#selected = hero?.id;
    showFighter(this.guestImg, this.attackLab, hero);
  }

  async #goStart(): Promise<void> {
    const [dungeonID, heroID] = [this.#union.unionDungeon?.id ?? 0, this.#selected];
    if (!heroID) return toast(nobodyToFight, this);
    lockUntil(this.closeBtn, UnionCommand.UNION_FIGHT_UNION_DUNGEON_STATUS, pause(this, patienceMs));
    this.startBtn.visible = false;
    // The result of an earlier blow must not be taken for this one's.
    this.#union.fightResult = undefined;
    const status = await ask(this.fightBox, UnionCommand.UNION_FIGHT_UNION_DUNGEON_REQ, { dungeonID, heroID });
    const { fightResult } = this.#union;
    if (fightResult) return this.#strike(fightResult);
    this.#catchUp();
    if (!succeeded(status)) toastFailure('派遣门客失败', status, this);
    // The boss is dead, or his time is up, or the blow succeeded but its result didn't come. So the page asks for his state.
    if (succeeded(status) || status.code === Code.UNION_DUNGEON_DEAD || status.code === Code.UNION_DUNGEON_END)
      void this.enterAnew();
  }

  async #strike(result: FightUnionDungeonResult): Promise<void> {
    const { dungeon, damage } = result;
    if (!dungeon) return;
    this.#union.unionDungeon = dungeon;
    // A new login may have shown the buttons again while the blow waited for its answer.
    this.startBtn.visible = this.selectBox.visible = false;
    const blow = this.#blow.play(this.bossBox.landing, damage ?? 0, () => this.#showHealth(dungeon));
    lockUntil(this.closeBtn, blow);
    await blow;
    sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_FIGHT_RESULT, { result, command: AllianceCopyFightUIMediator.UPDATE_VIEW });
  }
}
