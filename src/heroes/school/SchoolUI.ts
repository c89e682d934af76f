import type { StudyResult } from '../../../content/proto/answers.ts';
import type { SchoolSeat } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { readResults, succeeded, toast } from '../../app/answers.ts';
import { PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { pause, tween, TweenLoopUtil } from '../../kit/index.ts';
import type { SchoolItemUI } from '../../layouts/heroes/school/SchoolItemUI.ts';
import { SchoolPageUI } from '../../layouts/heroes/school/SchoolPageUI.ts';
import { type BodyArgs, type Notice, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { SchoolCommand } from '../SchoolCommand.ts';
import { isFinished, isStudying, SchoolProxy } from '../SchoolProxy.ts';
import { gainsOf } from './gains.ts';
import { SchoolUIMediator } from './SchoolUIMediator.ts';

const [rowHeight, rowStep, above, below] = [600, 380, 350, 100];
const figureHeight = 375;
const playMs = 1200;
/** The id of the miracle that multiplies what a hero has learnt. */
const diligence = 2;

/** The school: heroes study on its seats, and the player collects what they have learnt. */
export class SchoolUI extends SchoolPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(SchoolProxy);
  readonly #rows = this.list.of<SchoolSeat>({
    build: (cell, row) => {
      for (const free of [cell.tipBtn, cell.deskImg]) free.onTap(() => this.#choose(row()));
      cell.heroImg.onTap(() => void this.#collect([row()], SchoolCommand.FINISH_STUDY, row().id ?? 0));
    },
    render: (cell, row) => this.#showSeat(cell, row),
  });

  constructor() {
    super();
    new SchoolUIMediator(this);
    new TweenLoopUtil(this.addBtn, { scale: 0.8 }, { scale: 1 }, 1000).start();
    this.addBtn.onTap(() => this.#addSeat());
    this.oneKeyBtn.onTap(() => this.#collectAll());
    this.panel.onResize(() => this.#arrange());
  }

  onUpdate(): void {
    this.updateData();
  }
  onDismiss(): void {
    sendNotification(SceneCommand.CLOSE_MIRACLE_TOAST);
  }
  onAppear(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.ShuYuan);
  }

  updateData(): void {
    const { seats } = this.#proxy;
    this.#arrange();
    this.#rows.array = seats;
    this.seatLab.text = caption('当前席位', `${seats.filter(({ heroID }) => heroID).length}/${seats.length}`);
    this.oneKeyBtn.visible = seats.length >= (this.#proxy.data?.oneKeyFinishNeedSeats ?? 0);
    this.tipLab.visible = !this.oneKeyBtn.visible;
  }

  /** Makes the background as high as the rows of seats, and at least as high as the page. */
  #arrange(): void {
    const rows = Math.ceil(this.#proxy.seats.length / 2);
    this.list.height = rows && rowHeight + (rows - 1) * rowStep;
    this.bgImg.height = Math.max(above + below + this.list.height, this.panel.height);
  }

  #showSeat(cell: SchoolItemUI, seat: SchoolSeat): void {
    const { heroID, remainStudyTime } = seat;
    const studies = !!heroID && isStudying(seat);
    cell.tipBtn.visible = cell.deskImg.mouseEnabled = !heroID;
    cell.stateImg.visible = !!heroID;
    cell.heroImg.mouseEnabled = isFinished(seat);
    cell.heroImg.ariaLabel = tables.guestConfig[heroID ?? 0]?.name ?? '';
    if (heroID) setImgSkin(cell.heroImg, { height: figureHeight }, `gd_full_${heroID}_png`);
    else cell.heroImg.skin = '';
    cell.stateLab.text = studies ? convertTime(remainStudyTime ?? 0) : qvConcatText('已完成');
    cell.stateLab.color = studies ? '#ffffff' : '#24ff00';
    cell.bookAni.visible = studies;
  }

  #choose({ id }: SchoolSeat): void {
    sendNotification(SceneCommand.SHOW_SCHOOL_SELECT_DIALOG, { seatID: id ?? 0 });
  }

  #collectAll(): void {
    const done = this.#proxy.seats.filter(isFinished);
    if (done.length) void this.#collect(done, SchoolCommand.ONE_KEY_FINISH_STUDY);
    else toast('暂无门客完成学习', this);
  }

  /** Collects from these seats and shows the gains. The answer only names the seats that had a miracle. */
  async #collect<Body>(done: readonly SchoolSeat[], request: Notice<Body>, ...body: BodyArgs<NoInfer<Body>>): Promise<void> {
    const seats = done.map(({ id }) => id ?? 0);
    const status = await ask([this.list, this.oneKeyBtn], request, ...body);
    if (!succeeded(status)) return;
    const [result] = readResults<StudyResult>(status);
    const struck = result?.Miracle === true ? (result.Seats ?? []) : undefined;
    const param = tables.miracleConfig[diligence]?.param ?? 1;
    if (struck) {
      const desc = `${qvConcatText('书院学习经验')}+${param}`;
      sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: diligence, desc });
    }
    for (const id of seats) void this.#showGains(id, struck?.includes(id) ? param : 1);
  }

  async #showGains(id: number, times: number): Promise<void> {
    const cell = this.list.getCell(this.#proxy.seats.findIndex((seat) => (seat.id ?? 0) === id));
    if (!cell) return;
    // The gains rise from the hero's chest. Higher up the desk of the row above would be behind them.
    const { x, y } = cell.toStage(cell.width / 2, cell.height - figureHeight + 130);
    // The empty seat's speech bubble is hidden meanwhile, because the rising text would be hard to read over it. It still takes taps.
    cell.tipBtn.alpha = 0;
    for (let left = times; left > 0; left--) {
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x, y, root: this, text: gainsOf(this.#proxy.data) });
      await pause(cell, playMs);
    }
    void tween(cell.tipBtn, { alpha: 1 }, 300);
  }

  #addSeat(): void {
    const { seatsLimit, extendNeedGold: needNum } = this.#proxy.data ?? {};
    if (this.#proxy.seats.length >= (seatsLimit ?? 0)) return toast('当前席位已达上限', this);
    const fun = (): void => {
      sendNotification(GameCommand.GOLD_USED_RECORD, { str: '书院;扩展席位', needGold: needNum ?? 0 });
      // Locks the button until the answer, so that a second tap doesn't buy the next seat, which costs more.
      void ask(this.addBtn, SchoolCommand.EXTEND_SCHOOL_SEAT);
    };
    const about = (): unknown => this.#proxy.data?.extendNeedGold;
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, desc: qvConcatText('扩展席位'), needNum, about, fun });
  }
}
