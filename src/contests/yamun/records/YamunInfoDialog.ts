/*
 * Fills three tabs from the yamen's data: the attacks on the player, the enemies for a revenge,
 * and the search for a player to hunt. `onRenew` redraws both lists, and `onUpdate` adds to that
 * what only an opening needs: the scroll position, an empty input and no found player. A revenge
 * and a hunt both tell the proxy the type of the battle before they open the challenge dialog. The
 * proxy also keeps the player found last, whom `#hunt` and the challenge dialog read from there.
 */
import {
  Code,
  Yamen,
  type YamenDefenseRecord,
  type YamenEnemy,
  type YamenSearchResult,
} from '../../../../content/proto/messages.ts';
import { succeeded, toast } from '../../../app/answers.ts';
import type { PageHooks } from '../../../app/AppContainer.ts';
import { SceneCommand } from '../../../app/SceneCommand.ts';
import { qvConcatText } from '../../../app/text.ts';
import { HomeProxy } from '../../../home/HomeProxy.ts';
import { YamunInfoDialogUI } from '../../../layouts/contests/yamun/records/YamunInfoDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../../mvc/index.ts';
import { askBusy } from '../../../net/ask.ts';
import { StandRoleUI } from '../../../ui/common/StandRoleUI.ts';
import { YamunCommand } from '../../YamunCommand.ts';
import { YamunProxy } from '../../YamunProxy.ts';
import { showDefence, showEnemy } from './rows.ts';

const { REVENGE, HUNT } = Yamen.BattleType;
/**
 * These are indices of the tab and of the view stack alike, since the handler copies one to the
 * other. The list for revenge lies between them at 1.
 */
const [defenceTab, huntTab] = [0, 2];
/**
 * Refusals of a search by their code. A code without an entry gets the general message in
 * `#checkSearch`.
 */
const refusals: Readonly<Record<number, string>> = {
  [Code.INVALID_ID]: '无效的玩家编号',
  [Code.USER_NOT_FOUND]: '无效的玩家编号',
  // The searched player has too few heroes.
  [Code.NO_ENOUGH]: '对方的衙门尚未开启',
};

/** Lists who has attacked the player and on whom he can take revenge, and lets him search for a player to hunt. */
export class YamunInfoDialog extends YamunInfoDialogUI implements PageHooks {
  readonly #defences = this.defendList.of<YamenDefenseRecord>({ render: showDefence });
  readonly #enemies = this.revengeList.of<YamenEnemy>({
    build: (cell, enemy) => cell.btn.onTap(() => revenge(enemy())),
    render: showEnemy,
  });
  readonly #role = this.bodyPanel.add(StandRoleUI, { centerX: 20, top: 0, anchorX: 0.5, scale: 1.5 });

  constructor() {
    super();
    this.tab.selectHandler = (index) => {
      this.viewStack.selectedIndex = index;
      this.tipLab.visible = index === huntTab;
      this.idInput.text = '';
      this.#read();
    };
    this.searchBtn.onTap(() => void this.#checkSearch());
    this.chaseBtn.onTap(() => this.#hunt());
  }

  get #yamen(): YamunProxy {
    return retrieveProxy(YamunProxy);
  }

  onUpdate(): void {
    this.onRenew();
    // Unread rows come last.
    this.#defences.scrollTo(this.#defences.array.length);
    this.idInput.text = '';
    this.#showFound(false);
  }

  /** Updates the lists. New rows come last, so that no row moves while the player taps it. */
  onRenew(): void {
    const { defenseRecords = [], enemies = [] } = this.#yamen.data?.history ?? {};
    // The lists get copies, so they don't share their arrays with the proxy's data.
    this.#defences.array = [...defenseRecords];
    this.#enemies.array = [...enemies];
    this.nullDefenceLab.visible = !defenseRecords.length;
    this.nullRevengeLab.visible = !enemies.length;
    this.#read();
  }

  #read(): void {
    // Only the defence tab marks the history as read. This runs after each tab change and each
    // renewal, so attacks that arrive while the player looks at another tab stay unread until he
    // opens this one.
    if (this.viewStack.selectedIndex === defenceTab) sendNotification(YamunCommand.YAMEN_HISTORY_READ_REQ);
  }

  #showFound(isFound: boolean): void {
    this.searchInfoBox.visible = this.chaseBtn.visible = isFound;
    this.posterImg.visible = !isFound;
  }

  async #checkSearch(): Promise<void> {
    const number = this.idInput.text.trim();
    if (!number) return toast('请输入玩家编号', this);
    // Only digits pass: " 123 " is trimmed to "123" and goes out, while "12a" is refused here
    // without a request. The number stays a string, so a long one loses no digits.
    if (!/^\d+$/.test(number)) return toast('玩家编号不正确', this);
    // The player found before must not show any more, because a hunt would already go against the new number.
    this.#showFound(false);
    const status = await askBusy([this.searchBtn, this.chaseBtn], YamunCommand.SEARCH_REQ, number);
    const found = this.#yamen.getCurrentSearchUser();
    // A success alone isn't enough, because the answer's status doesn't carry the player. He is
    // read from the proxy, and without him the search counts as failed.
    if (succeeded(status) && found) this.#show(found);
    else toast(refusals[status.code ?? 0] ?? '查询失败', this);
  }

  #show({ name, careerLevel, power, heroNum, score, rank, avatarID }: YamenSearchResult): void {
    this.#showFound(true);
    this.searchJobImg.skin = `bg_user_addlevel_level_tip${careerLevel}_png`;
    this.searchNameLab.text = name ?? '';
    this.prowNumLab.text = power ?? 0;
    this.yamunNumLab.text = score ?? 0;
    this.guestNumLab.text = heroNum ?? 0;
    // The label names mislead: this one shows the rank, and `yamunNumLab` above shows the score. A
    // rank of 0 counts as unranked, hence `||` and not `??`.
    this.scoreNumLab.text = rank || qvConcatText('未上榜');
    this.#role.headID = avatarID;
    this.#role.bodyID = careerLevel;
  }

  #hunt(): void {
    // The checks come before any notification, so a refused hunt leaves the type of the battle in
    // the proxy as it was.
    if (this.#yamen.getCurrentSearchID() === retrieveProxy(HomeProxy).getUserID()) return toast('不能挑战自己', this);
    if (this.#yamen.data?.hasStarted) return toast('已有门客在战斗中', this);
    sendNotification(YamunCommand.SET_CHALLENGE_TYPE, HUNT);
    sendNotification(SceneCommand.SHOW_YAMUN_CHALLENGE_DIALOG, HUNT);
  }
}

/**
 * Tells the proxy whom the revenge is for and then its type, and opens the challenge dialog last.
 * The dialog gets no type, which it takes as a fight that costs a letter.
 */
function revenge({ id }: YamenEnemy): void {
  sendNotification(YamunCommand.SET_SELECTED_REVENGE_ID, id ?? 0);
  sendNotification(YamunCommand.SET_CHALLENGE_TYPE, REVENGE);
  sendNotification(SceneCommand.SHOW_YAMUN_CHALLENGE_DIALOG);
}
