import { Code, type FightUnionDungeonResult, type Hero, type Status, UnionDungeon } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { GuestCanFightType, GuestProxy } from '../../heroes/GuestProxy.ts';
import { pause } from '../../kit/index.ts';
import { AllianceCopyFightPageUI } from '../../layouts/world/alliance/dungeon/AllianceCopyFightPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { Blow } from '../../ui/common/fight/Blow.ts';
import { nobodyToFight, showFighter } from '../../ui/common/fight/showFighter.ts';
import { NewsDrawer, type NewsLine } from '../main/NewsDrawer.ts';
import { UnionCommand } from '../UnionCommand.ts';
import { UnionProxy } from '../UnionProxy.ts';
import { AllianceCopyFightUIMediator } from './AllianceCopyFightUIMediator.ts';
import { AllianceCopyGuestSelectDialog } from './AllianceCopyGuestSelectDialog.ts';
import { bossName, bossPicture, healthOf, percent } from './bosses.ts';

/** For so long an answer that stays out keeps the player on the page. */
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
  /** The hero who strikes next, if anybody can. */
  #selected: number | null | undefined;
  #isOpen = false;

  constructor() {
    super();
    new AllianceCopyFightUIMediator(this);
    this.startBtn.onTap(() => this.#goStart());
    this.selectBox.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_GUEST_SELECT_DIALOG));
    this.rankBtn.onTap(() => sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_FIGHT_RANK_DIALOG));
  }

  get #union(): UnionProxy {
    return retrieveProxy(UnionProxy);
  }
  /** From the leap until its result has been read. */
  get #isStriking(): boolean {
    return !this.selectBox.visible;
  }

  onShow(): void {
    this.#isOpen = true;
    this.updateView();
  }

  /** It is also closed with all other screens, open or not, when the player is out of the alliance. */
  onDismiss(): void {
    this.#blow.reset();
    this.hitLog.shut();
    if (this.#isOpen && this.#union.data?.union) sendNotification(UnionCommand.UNION_GET_UNION_DUNGEONS_REQ);
    this.#isOpen = false;
  }

  /** The login's record says nothing of the boss, and the result of a blow may have been lost. */
  enterAnew(): void {
    const dungeonID = this.#union.unionDungeon?.id;
    if (!this.#isOpen || !dungeonID) return;
    this.catchUp();
    lockUntil(this.fightBox, UnionCommand.UNION_ENTER_UNION_DUNGEON_STATUS);
    sendNotification(UnionCommand.UNION_ENTER_UNION_DUNGEON_REQ, { dungeonID });
  }
  catchUp(): void {
    if (this.#isOpen && !this.#isStriking) this.updateView();
  }

  updateView(): void {
    const boss = this.#union.unionDungeon;
    if (!boss) return;
    const isOver = boss.status === UnionDungeon.Status.END || !boss.hp;
    this.#blow.reset();
    this.startBtn.visible = this.selectBox.visible = true;
    this.fightBox.visible = !isOver;
    this.killBox.visible = isOver;
    this.hitLog.lines = boss.fightRecords.map(hitLine);
    this.bossNameLab.text = bossName(boss.id);
    this.bossBox.show(bossPicture(boss.id));
    this.#showHealth(boss);
    const { mDescending } = AllianceCopyGuestSelectDialog;
    this.#setGuestState(retrieveProxy(GuestProxy).getGuestCanFihgtByForce(GuestCanFightType.UnionDungeon, mDescending));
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

  #goStart(): void {
    if (!this.#selected) return toast(nobodyToFight, this);
    const answer = UnionCommand.UNION_FIGHT_UNION_DUNGEON_STATUS;
    lockUntil(this.fightBox, answer);
    lockUntil(this.closeBtn, answer, pause(this, patienceMs));
    this.startBtn.visible = false;
    sendNotification(UnionCommand.UNION_FIGHT_UNION_DUNGEON_REQ, {
      dungeonID: this.#union.unionDungeon?.id ?? 0,
      heroID: this.#selected,
    });
  }

  /** Whoever was chosen stands ready still. */
  fightStatus(status: Status): void {
    if (succeeded(status)) return;
    this.startBtn.visible = true;
    toastFailure('派遣门客失败', status, this);
    // The others have finished him, or his time is up.
    if (status.code === Code.UNION_DUNGEON_DEAD || status.code === Code.UNION_DUNGEON_END) this.enterAnew();
  }

  async fightResult(result: FightUnionDungeonResult): Promise<void> {
    const { dungeon, damage } = result;
    if (!dungeon || !this.#isOpen) return;
    this.#union.unionDungeon = dungeon;
    this.startBtn.visible = this.selectBox.visible = false;
    const blow = this.#blow.play(this.bossBox.landing, damage ?? 0, () => this.#showHealth(dungeon));
    lockUntil(this.closeBtn, blow);
    await blow;
    sendNotification(SceneCommand.SHOW_ALLIANCE_COPY_FIGHT_RESULT, { result, command: AllianceCopyFightUIMediator.UPDATE_VIEW });
  }
}
