import type { Checkin } from '../../../content/proto/messages.ts';
import { succeeded, toastFailure } from '../../app/answers.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { Label, TweenLoopUtil } from '../../kit/index.ts';
import type { SignInItemUI } from '../../layouts/items/welfare/SignInItemUI.ts';
import { SignInPageUI } from '../../layouts/items/welfare/SignInPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { WelfareCommand } from '../WelfareCommand.ts';
import { WelfareProxy } from '../WelfareProxy.ts';
import { stampClaim } from '../../ui/common/rewards.ts';
import { Claim } from './Claim.ts';
import { above } from './rewards.ts';
import { SignInUIMediator } from './SignInUIMediator.ts';

const gap = 30;
/** A calendar may begin with day 0, and messages leave out a number that is 0. */
const numberOf = ({ day }: Checkin): number => day ?? 0;
/** The calendar is painted as folding screens with seven leaves, one for each day. */
const leaves = 7;
/**
 * The looks of an ordinary day and of a special one. Special are the last day of each screen and that of the whole calendar,
 * which bring most.
 */
const [plain, feast] = [
  { art: '', color: '#861f1c' },
  { art: '_feast', color: '#fff0b8' },
];
const itemName = { centerX: 0, bottom: -29, fontSize: 26, color: '#fffaf0', stroke: 7, bold: true } as const;

/** The calendar of the daily sign-in. Each day has its reward. */
export class SignInUI extends SignInPageUI {
  readonly #welfare = retrieveProxy(WelfareProxy);
  readonly #claim = new Claim(this);
  #shownDay = 0;
  readonly #rows = this.list.of<Checkin>({
    build: (cell, row) => {
      cell.onTap(() => this.#sign(row(), cell));
      // The sign is visible only on a day whose reward can be claimed.
      new TweenLoopUtil(cell.signImg, { scale: 1.08 }, { scale: 1 }, 700).start();
    },
    render: (cell, row, index) => this.#showDay(cell, row, index),
  });

  constructor() {
    super();
    new SignInUIMediator(this);
    this.update();
  }

  get #days(): readonly Checkin[] {
    return this.#welfare.signInData?.checkins ?? [];
  }
  get #today(): number {
    return this.#welfare.signInData?.today ?? 0;
  }
  get #indexOfToday(): number {
    return Math.max(
      0,
      this.#days.findLastIndex((each) => numberOf(each) === this.#today),
    );
  }

  onUpdate(): void {
    this.list.scrollTo(this.#indexOfToday);
  }

  update(): void {
    if (this.#claim.isInFlight) return;
    this.#rows.array = this.#days;
    if (this.#shownDay !== this.#today) this.list.scrollTo(this.#indexOfToday);
    this.#shownDay = this.#today;
  }

  #showDay(cell: SignInItemUI, checkin: Checkin, index: number): void {
    const day = numberOf(checkin);
    const isToday = day === this.#today;
    const isSigned = day < this.#today || (isToday && !!this.#welfare.signInData?.todayGotten);
    const isDue = isToday && !isSigned;
    const isFeast = (index + 1) % leaves === 0 || index + 1 === this.#days.length;
    const { art, color } = isFeast ? feast : plain;
    cell.btn.skin = `bg_signIn_item${art}_png`;
    cell.dayImg.skin = `bg_signIn_day${art}_png`;
    cell.feastImg.visible = isFeast;
    cell.titleLab.text = day;
    cell.titleLab.color = color;
    cell.viewImg.x = -(index % leaves) * (cell.width + this.list.spaceX);
    cell.dueImg.visible = cell.signImg.visible = isDue;
    cell.stateImg.visible = isSigned;
    cell.shape.visible = !isToday && !isSigned;
    cell.itemG.visible = !isSigned;
    // A tap on today's rewards claims them. On those of other days it tells what the item is.
    cell.itemG.mouseEnabled = !isDue;
    for (const old of cell.itemG.children) old.dispose();
    for (const { id, count } of checkin.rewards) {
      const icon = cell.itemG.add(new PropItem(id, count, { click: true, light: isDue }));
      icon.itemWidth = cell.itemG.width;
      icon.add(Label, { ...itemName, text: PropItem.getPropName(id ?? 0) });
    }
    cell.itemG.height = checkin.rewards.length * (cell.itemG.width + gap) - gap;
  }

  #sign(checkin: Checkin, cell: SignInItemUI): void {
    const day = numberOf(checkin);
    if (day !== this.#today || this.#welfare.signInData?.todayGotten) return;
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Click);
    void this.#claim.make(cell, WelfareCommand.WELFARE_SIGN_IN_GET_AWARD_REQ, { day }, async (status) => {
      if (!succeeded(status)) return toastFailure('签到失败', status, this);
      cell.signImg.visible = false;
      await stampClaim(cell.itemG, cell.stateImg, checkin.rewards, above(cell.stateImg));
    });
  }
}
