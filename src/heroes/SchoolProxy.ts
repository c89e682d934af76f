import { Action, type School, type SchoolSeat } from '../../content/proto/messages.ts';
import { logOutcome } from '../app/answers.ts';
import { Countdown } from '../app/Countdown.ts';
import { RecordProxy } from '../app/RecordProxy.ts';
import { routesTo, sendNotification } from '../mvc/index.ts';
import { request } from '../net/requests.ts';
import { SchoolCommand } from './SchoolCommand.ts';

export const isStudying = ({ remainStudyTime }: SchoolSeat): boolean => (remainStudyTime ?? 0) > 0;
export const isFinished = (seat: SchoolSeat): boolean => !!seat.heroID && !isStudying(seat);

/** Holds the school's seats, and counts down how long the heroes on them still study. */
export class SchoolProxy extends RecordProxy<School> {
  readonly #countdown = new Countdown(
    'remainStudyTime',
    () => this.seats,
    () => sendNotification(SchoolCommand.TIMER_UPDATE),
  );

  get seats(): readonly SchoolSeat[] {
    return this.data?.seats ?? [];
  }

  protected override checkData(): void {
    if (this.seats.some(isStudying)) this.#countdown.start();
    sendNotification(SchoolCommand.UPDATE_DATA);
  }

  override onRemove(): void {
    this.#countdown.stop();
  }
}

export function registerSchoolCommand(): void {
  const on = routesTo(SchoolProxy);
  on(SchoolCommand.DATA_INIT, (proxy, data) => proxy.initData(data));
  on(SchoolCommand.SCHOOL_DATA_RESP, (proxy, data) => proxy.updateData(data));
  on(SchoolCommand.SEND_HERO_TO_SCHOOL, (_, study) => request({ id: Action.SEND_HERO_TO_SCHOOL, ...study }));
  on(SchoolCommand.FINISH_STUDY, (_, seatID) => request({ id: Action.FINISH_STUDY, seatID }));
  on(SchoolCommand.EXTEND_SCHOOL_SEAT, () => request({ id: Action.EXTEND_SCHOOL_SEAT }));
  on(SchoolCommand.ONE_KEY_FINISH_STUDY, () => request({ id: Action.ONE_KEY_FINISH_STUDY }));
  on(SchoolCommand.HANDLE_SEND_HERO_TO_SCHOOL_STATUS, (_, status) => logOutcome('派遣门客', status));
  on(SchoolCommand.HANDLE_EXTEND_SCHOOL_SEAT_STATUS, (_, status) => logOutcome('扩展席位', status));
  on(SchoolCommand.HANDLE_FINISH_STUDY_STATUS, (_, status) => logOutcome('完成读书', status));
  on(SchoolCommand.HANDLE_ONE_KEY_FINISH_STUDY_STATUS, (_, status) => logOutcome('一键完成读书', status));
}
