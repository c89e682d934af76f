import { type ActivityHero, type Book, Code, type HeroActivity } from '../../../content/proto/messages.ts';
import { succeeded, toast, toastFailure, toastShortage } from '../../app/answers.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { Color, Mark } from '../../app/constants.ts';
import { convertDay, convertTime } from '../../app/format.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { StateTween } from '../../app/StateTween.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText, verticalText } from '../../app/text.ts';
import { lockUntil } from '../../app/waiting.ts';
import { GuestProxy } from '../../heroes/GuestProxy.ts';
import type { HeroActivityItemUI } from '../../layouts/activities/heroes/HeroActivityItemUI.ts';
import { HeroActivityPageUI } from '../../layouts/activities/heroes/HeroActivityPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ownCount } from '../../ui/common/own.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { ActivityProxy } from '../ActivityProxy.ts';
import { timeLeft } from '../records.ts';
import { HeroActivityUIMediator } from './HeroActivityUIMediator.ts';

const bookNameWidth = 205;

const isOwned = ({ hero }: ActivityHero): boolean => !!retrieveProxy(GuestProxy).getGuestByID(hero?.id ?? 0);
const tokensFor = ({ itemID }: HeroActivity): number => ownCount(itemID ?? 0);

/** The background colour of each activity's cards. It matches the silk on the page's background. */
const grounds: Readonly<Record<number, string>> = { 1: '#1c4740', 2: '#72293a' };

/** Offers the heroes of one group, whom the player recruits with tokens of the activity. */
export class HeroActivityUI extends HeroActivityPageUI implements PageHooks {
  readonly #activities = retrieveProxy(ActivityProxy);
  readonly #rows = this.list.of<ActivityHero>({
    build: (cell, offer) => {
      cell.btn.onTap(() => this.#recruit(offer()));
      cell.bookList.of<Book>({
        render: ({ titleLab, numLab }, { id, star }) => {
          fitText(titleLab, tables.bookConfig[id ?? 0]?.name ?? '', bookNameWidth);
          numLab.text = `${Mark.multiply}${star ?? 0}`;
        },
      });
    },
    render: (cell, offer) => this.#showOffer(cell, offer),
  });
  #id = 0;

  constructor() {
    super();
    new HeroActivityUIMediator(this);
  }

  get #activity(): HeroActivity | undefined {
    return this.#activities.getHeroActivity(this.#id);
  }

  onUpdate(id = this.#id): void {
    this.#id = id;
    this.bgImg.skin = `bg_heroActivities_${id}_jpg`;
    this.titleImg.skin = `icon_heroActivities_titel_${id}_png`;
    this.#activities.startHandleHeroActivityTimer();
    this.#rows.array = this.#activity?.heroes ?? [];
    this.overNote.visible = !this.#activity;
  }

  onRenew(): void {
    this.onUpdate();
  }

  onDismiss(): void {
    this.#activities.stopHandleHeroActivityTimer();
    for (const { guestImg } of this.list.cells) guestImg.skin = '';
    this.#rows.array = [];
    this.list.scroll = 0;
  }

  #showOffer(cell: HeroActivityItemUI, offer: ActivityHero): void {
    const activity = this.#activity;
    if (!activity) return;
    const [heroID, need, tokens] = [offer.hero?.id ?? 0, offer.needItemCount ?? 0, tokensFor(activity)];
    const [start, end] = [activity.info?.startTime, activity.info?.endTime].map((stamp) => convertDay(stamp ?? 0, true));
    const name = tables.guestConfig[heroID]?.name ?? '';
    cell.ground.color = grounds[this.#id] ?? '';
    cell.bgImg.skin = `bg_heroActivities_item_content_${this.#id}_png`;
    cell.dateLab.text = caption('活动日期', `${start} - ${end}`);
    cell.timeLab.text = caption('倒计时', convertTime(timeLeft(activity)));
    setImgSkin(cell.guestImg, { height: cell.figureBox.height }, `gd_full_${heroID}_png`);
    cell.nameLab.text = verticalText(name);
    cell.textImg.skin = `text_heroActivities_item_${heroID}_png`;
    cell.bookList.array = offer.hero?.books ?? [];
    cell.btn.set({ skin: `btn_heroActivities_item_${this.#id}_png`, ariaLabel: qvConcatText('招募') + name });
    cell.tokenImg.skin = `item_${activity.itemID}_png`;
    cell.btnLab.text = `${tokens}/${need}`;
    cell.btnLab.color = tokens < need ? Color.red : Color.green;
    cell.stateImg.visible = isOwned(offer);
    cell.btn.visible = !cell.stateImg.visible;
  }

  #recruit(offer: ActivityHero): void {
    const activity = this.#activity!;
    const [id, needNum] = [activity.itemID ?? 0, offer.needItemCount ?? 0];
    if (isOwned(offer)) return toast('已招募', this);
    if (tokensFor(activity) < needNum) return toastShortage(id, this);
    const fun = () => void this.#welcome(activity, offer);
    sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id, needNum, desc: qvConcatText('招募门客'), fun });
  }

  /** Recruits a hero. The page takes no taps until he has been introduced, so that the player can't miss him by leaving. */
  async #welcome({ type: activityType, id: activityID }: HeroActivity, { id: targetID, hero }: ActivityHero): Promise<void> {
    const status = await ask(this, ActivityCommand.GET_ACTIVITY_REWARDS, { activityType, activityID, targetID });
    if (!succeeded(status)) return toastFailure('招募失败', status, this, { [Code.ALREADY_GOTTEN]: '已招募' });
    const cell = this.list.getCell(this.#rows.array.findIndex(({ id }) => id === targetID));
    const guestID = hero?.id;
    if (!cell || !guestID) return;
    cell.btn.visible = false;
    cell.stateImg.visible = true;
    const stamping = StateTween(cell.stateImg);
    lockUntil(this, stamping);
    await stamping;
    const fun = () => sendNotification(SceneCommand.SHOW_HERO_ACTIVITY_AURA, { guestID });
    sendNotification(GameCommand.UNLOCK_GUEST, { id: guestID, showUnlock: false, fun });
  }
}
