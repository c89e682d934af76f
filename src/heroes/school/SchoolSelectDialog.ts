import type { Hero } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { tables } from '../../app/tables.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { SchoolSelectDialogUI } from '../../layouts/heroes/school/SchoolSelectDialogUI.ts';
import type { SchoolSelectItemUI } from '../../layouts/heroes/school/SchoolSelectItemUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { ask } from '../../net/ask.ts';
import { GuestProxy } from '../GuestProxy.ts';
import { SchoolCommand } from '../SchoolCommand.ts';
import { SchoolProxy } from '../SchoolProxy.ts';
import { gainsOf } from './gains.ts';
import { SchoolSelectDialogMediator } from './SchoolSelectDialogMediator.ts';

/** Lets the player choose a hero for an empty seat. The dialog closes when the record shows a hero on that seat. */
export class SchoolSelectDialog extends SchoolSelectDialogUI implements PageHooks {
  #seatID = 0;
  readonly #rows = this.list.of<Hero>({
    build: (cell, row) => cell.btn.onTap(() => this.#send(row())),
    render: (cell, row) => this.#showHero(cell, row),
  });

  constructor() {
    super();
    new SchoolSelectDialogMediator(this);
  }

  onUpdate({ seatID }: BodyOf<'SCHOOL_SELECT_DIALOG'>): void {
    this.#seatID = seatID;
    this.onRenew();
    this.list.scroll = 0;
  }

  onRenew(): void {
    const { data, seats } = retrieveProxy(SchoolProxy);
    this.gainLab.text = gainsOf(data).join(qvConcatText('、'));
    this.timeLab.text = caption('学习时长', `${(data?.totalStudyTime ?? 0) / 3600}${qvConcatText('小时')}`);
    const seated = new Set(seats.map(({ heroID }) => heroID));
    const heroes = retrieveProxy(GuestProxy).orderGuestByTotalTalent();
    this.#rows.follow(heroes.filter(({ id }) => !seated.has(id)));
    if (seats.some(({ id, heroID }) => (id ?? 0) === this.#seatID && heroID))
      sendNotification(SceneCommand.CLOSE_SCHOOL_SELECT_DIALOG);
  }

  #showHero(row: SchoolSelectItemUI, { id, status, skillExp }: Hero): void {
    row.card.guestId = id ?? 0;
    row.card.guestStatus = status;
    row.nameLab.text = tables.guestConfig[id ?? 0]?.name ?? '';
    row.expLab.text = skillExp ?? 0;
  }

  #send({ id: heroID }: Hero): void {
    void ask(this.list, SchoolCommand.SEND_HERO_TO_SCHOOL, { heroID, seatID: this.#seatID });
  }
}
