import type { SchoolSeat, Status } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { toast } from '../../app/answers.ts';
import { PropId } from '../../app/constants.ts';
import { convertTime } from '../../app/format.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { pause, tween, TweenLoopUtil } from '../../kit/index.ts';
import type { SchoolItemUI } from '../../layouts/world/school/SchoolItemUI.ts';
import { SchoolPageUI } from '../../layouts/world/school/SchoolPageUI.ts';
import { type Notice, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { type Miracle, SchoolCommand } from '../SchoolCommand.ts';
import { isFinished, isStudying, SchoolProxy } from '../SchoolProxy.ts';
import { gainsOf } from './gains.ts';
import { SchoolUIMediator } from './SchoolUIMediator.ts';

const [rowHeight, rowStep, above, below] = [600, 380, 350, 100];
const figureHeight = 375;
const playMs = 1200;

/** The school: heroes study on its seats, and the player collects what they have learnt. */
export class SchoolUI extends SchoolPageUI implements PageHooks {
  readonly #proxy = retrieveProxy(SchoolProxy);
  readonly #pulse = new TweenLoopUtil(this.addBtn, { scale: 0.8 }, { scale: 1 }, 1000);
  readonly #rows = this.list.of<SchoolSeat>({
    build: (cell, row) => {
      cell.tipBtn.onTap(() => this.#choose(row()));
      cell.heroImg.onTap(() => this.#collect(row()));
    },
    render: (cell, row) => this.#showSeat(cell, row),
  });
  /** The seats whose studies were collected last. */
  #finishSeats: readonly (number | null)[] = [];

  constructor() {
    super();
    new SchoolUIMediator(this);
    this.addBtn.onTap(() => this.#addSeat());
    this.oneKeyBtn.onTap(() => this.#collectAll());
    this.panel.onResize(() => this.#arrange());
  }

  onUpdate(): void {
    this.updateData();
  }
  onShow(): void {
    this.#pulse.start();
  }
  onDismiss(): void {
    this.#pulse.stop();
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

  /** The hall is as long as its rows, and never shorter than the page. */
  #arrange(): void {
    const rows = Math.ceil(this.#proxy.seats.length / 2);
    this.list.height = rows && rowHeight + (rows - 1) * rowStep;
    this.bgImg.height = Math.max(above + below + this.list.height, this.panel.height);
  }

  #showSeat(cell: SchoolItemUI, seat: SchoolSeat): void {
    const { heroID, remainStudyTime } = seat;
    const studies = !!heroID && isStudying(seat);
    cell.tipBtn.visible = !heroID;
    cell.stateImg.visible = !!heroID;
    cell.heroImg.mouseEnabled = isFinished(seat);
    if (heroID) setImgSkin(cell.heroImg, { height: figureHeight }, `gd_full_${heroID}_png`);
    else cell.heroImg.skin = '';
    cell.stateLab.text = studies ? convertTime(remainStudyTime ?? 0) : qvConcatText('已完成');
    cell.stateLab.color = studies ? '#ffffff' : '#24ff00';
    cell.bookAni.visible = studies;
    if (!studies) cell.bookAni.stop();
    else if (!cell.bookAni.isPlaying) cell.bookAni.play();
  }

  #choose({ id }: SchoolSeat): void {
    sendNotification(SceneCommand.SHOW_SCHOOL_SELECT_DIALOG, { seatID: id! });
  }

  #collect({ id }: SchoolSeat): void {
    this.#await([id], SchoolCommand.HANDLE_FINISH_STUDY_STATUS);
    sendNotification(SchoolCommand.FINISH_STUDY, id!);
  }

  #collectAll(): void {
    const done = this.#proxy.seats.filter(isFinished);
    if (!done.length) return toast('暂无门客完成学习', this);
    this.#await(
      done.map(({ id }) => id),
      SchoolCommand.HANDLE_ONE_KEY_FINISH_STUDY_STATUS,
    );
    sendNotification(SchoolCommand.ONE_KEY_FINISH_STUDY);
  }

  /** The answer doesn't name the seats: until it comes no others are collected. */
  #await(seats: readonly (number | null)[], answer: Notice<Status>): void {
    this.#finishSeats = seats;
    lockUntil(this.list, answer);
    lockUntil(this.oneKeyBtn, answer);
  }

  finishTween(miracle?: Miracle): void {
    for (const id of this.#finishSeats) void this.#showGains(id, miracle?.seats.includes(id ?? 0) ? miracle.param : 1);
  }

  async #showGains(id: number | null, times: number): Promise<void> {
    const cell = this.list.getCell(this.#proxy.seats.findIndex((seat) => seat.id === id));
    if (!cell) return;
    // The rows overlap: above the hero's chest lies the desk of the row before.
    const { x, y } = cell.toStage(cell.width / 2, cell.height - figureHeight + 130);
    // What rises would be hard to read over the bubble, which takes taps all the same.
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
      // The next seat costs more than this one.
      lockUntil(this.addBtn, SchoolCommand.HANDLE_EXTEND_SCHOOL_SEAT_STATUS);
      sendNotification(SchoolCommand.EXTEND_SCHOOL_SEAT);
    };
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, desc: qvConcatText('扩展席位'), needNum, fun });
  }
}
