import { type VisitResult, VisitResult as Visit } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import type { BodyOf } from '../../app/pages.ts';
import { setImgSkin } from '../../app/resources.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { verticalText } from '../../app/text.ts';
import { getToastLab } from '../../app/toast.ts';
import { outlastDoubleTap } from '../../app/waiting.ts';
import { type Box, tween } from '../../kit/index.ts';
import { SearchInfoDialogUI } from '../../layouts/household/search/SearchInfoDialogUI.ts';
import { sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { nobody, type Outcome, outcomeOf, personOf, placeOf } from './outcome.ts';

const [fadeMs, figureHeight] = [800, 860];
const [plateHeight, characterHeight] = [178, 38];

const fadeIn = (...nodes: readonly Box[]): Promise<unknown> =>
  Promise.all(nodes.map((node) => tween(node, { alpha: 1 }, fadeMs)));

/** Tells step by step what a visit has led to. */
export class SearchInfoUI extends SearchInfoDialogUI implements PageHooks {
  /** Whether everything has been told. Only then a tap closes the page. */
  #isTold = false;
  /** The id of a wife who was won by this visit, until she is announced. */
  #newWife: number | undefined;

  constructor() {
    super();
    this.onTap(() => {
      if (!this.#isTold) return;
      sendNotification(SceneCommand.CLOSE_SEARCH_INFO);
    });
  }

  onShow(visit: BodyOf<'SEARCH_INFO'>): void {
    outlastDoubleTap(this);
    const [person, isEmpty] = [personOf(visit), visit.type === Visit.Type.EMPTY];
    const outcome = outcomeOf(visit);
    this.bgImg.skin = `search_house_${visit.placeID}_jpg`;
    this.dialogBox.qvTitle = placeOf(visit)?.name ?? '';
    this.descLab.text = isEmpty ? nobody(visit) : (person?.dialog ?? '');
    this.nameLab.text = verticalText(person?.name ?? '');
    this.nameBox.height = plateHeight + characterHeight * (person?.name.length ?? 0);
    this.resultLab.text = outcome.text;
    this.resultLab.color = outcome.color;
    setImgSkin(this.iconImg, { height: figureHeight }, isEmpty ? '' : this.#pictureOf(visit));

    for (const part of [this.nameBox, this.iconImg, this.descBox, this.resultBox]) part.alpha = 0;
    this.#newWife = visit.type === Visit.Type.GIRL_UNLOCK ? (visit.girlID ?? undefined) : undefined;
    this.#isTold = isEmpty;
    if (isEmpty) void fadeIn(this.descBox);
    else void this.#tell(outcome);
  }

  #pictureOf({ girlID, npcID }: VisitResult): string {
    return girlID ? `wife_full_${girlID}_png` : `gd_search_npc_${npcID}_png`;
  }

  async #tell({ gain }: Outcome): Promise<void> {
    await fadeIn(this.nameBox, this.iconImg);
    const shown = fadeIn(this.descBox, this.resultBox);
    if (gain) await this.#riseGain(...gain);
    await shown;
    this.#isTold = true;
  }

  #riseGain(what: string, amount: string): Promise<void> {
    const [x, y] = [this.width / 2, this.height / 2];
    return new Promise((fun) => {
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { x, y, root: this, text: [amount], icons: [getToastLab(what)], fun });
    });
  }

  onDismiss(): void {
    const id = this.#newWife;
    this.#newWife = undefined;
    this.#isTold = false;
    if (id) sendNotification(GameCommand.UNLOCK_WIVES, id);
  }
}
