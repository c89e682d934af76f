import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { RankActivitiesPageUI } from '../../layouts/activities/races/RankActivitiesPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ActivityCommand } from '../ActivityCommand.ts';
import { ActivityProxy, type Race } from '../ActivityProxy.ts';
import { isRunning } from '../records.ts';
import { periodOf, pictureOf, rankingKeyOf, rowOf, showState } from './race.ts';
import { RankActivitiesUIMediator } from './RankActivitiesUIMediator.ts';

/** Lists all races, those that still run first. */
export class RankActivitiesUI extends RankActivitiesPageUI implements PageHooks {
  readonly #rows = this.list.of<Race>({
    // A race of players and one of alliances may have the same id.
    key: ({ type, id }) => `${type}${id}`,
    render: (cell, race) => {
      cell.ariaLabel = rowOf(race)?.name ?? '';
      cell.bgImg.skin = pictureOf(race, 'activities_item');
      cell.timeLab.text = periodOf(race);
      showState(cell.statusLab, race, '进行中');
      // When the race is over, the text has a golden background of its own and needs no dark band.
      cell.statusImg.skin = isRunning(race) ? 'bg_list_activities_item_lab_png' : '';
    },
    tap: (race) => {
      sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.Click);
      sendNotification(ActivityCommand.SET_CURRENT_ACTIVITY, { id: race.id, type: race.type });
      sendNotification(ActivityCommand.GET_ACTIVITY_RANKING_LIST, rankingKeyOf(race));
      sendNotification(SceneCommand.SHOW_RANK_ACTIVITY);
    },
  });

  constructor() {
    super();
    new RankActivitiesUIMediator(this);
    this.onResize(() => this.update());
    this.update();
  }

  update(): void {
    const { races } = retrieveProxy(ActivityProxy);
    this.#rows.follow(races.toSorted((a, b) => Number(isRunning(b)) - Number(isRunning(a))));
    this.overNote.visible = !races.length;
    // With a longer list the podium would shine through between the rows.
    this.podiumImg.visible = this.list.room > 400;
  }

  onRenew(): void {
    this.update();
  }

  timerUpdate(): void {
    this.list.refresh();
  }
}
