import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import type { SelectItemUI } from '../../layouts/net/screens/SelectItemUI.ts';
import { SelectedDialogUI } from '../../layouts/net/screens/SelectedDialogUI.ts';
import { Mediator, retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { fitText } from '../../ui/common/fitText.ts';
import { ServerCommand } from '../ServerCommand.ts';
import { type SelectedInfo, type ServerBlock, ServerProxy } from '../ServerProxy.ts';

/** How wide the words may be: on a tab, and in a row beside the server's state. */
const [tabRoom, nameRoom] = [212, 330];

class SelectedDialogMediator extends Mediator<SelectedDialog> {
  protected override listen(): void {
    this.on(ServerCommand.UPATE_SELECTED, () => this.view.refresh());
  }
}

/** Where the player chooses a game server. */
export class SelectedDialog extends SelectedDialogUI implements PageHooks {
  readonly #servers = retrieveProxy(ServerProxy);
  readonly #tabs = this.indexList.of<ServerBlock>({
    render: (tab, { serverName }, index) => {
      fitText(tab.lab, serverName, tabRoom);
      tab.btn.selected = index === this.indexList.selectedIndex;
      tab.lab.color = tab.btn.selected ? '#4f2d1b' : '#e3c58c';
    },
  });
  readonly #rows = this.selectList.of<SelectedInfo>({
    render: (cell, row) => this.#showServer(cell, row),
    tap: (row) => this.#choose(row),
  });

  constructor() {
    super();
    this.indexList.selectHandler = () => this.#showBlock();
    this.recentBox.btn.onTap(() => this.#choose(this.#servers.recentServers[0]!));
    new SelectedDialogMediator(this);
  }

  onUpdate(): void {
    this.refresh();
    this.indexList.selectedIndex = 0;
    this.indexList.scrollTo(0);
    this.selectList.scrollTo(0);
  }

  /** Shows the present lists. The chosen tab stays chosen; if it is gone, the newest servers show. */
  refresh(): void {
    const [last] = this.#servers.recentServers;
    this.tipLab.visible = !last;
    this.recentBox.visible = !!last;
    if (last) this.#showServer(this.recentBox, last);
    const read = this.#tabs.array[this.indexList.selectedIndex]?.serverName;
    this.#tabs.array = this.#servers.serverLists;
    const place = this.#tabs.array.findIndex(({ serverName }) => serverName === read);
    this.indexList.selectedIndex = Math.max(0, place);
    this.#rows.array = this.#tabs.array[this.indexList.selectedIndex]?.servers ?? [];
  }

  #showBlock(): void {
    this.refresh();
    this.selectList.scrollTo(0);
  }

  #showServer({ nameLab, stateLab }: SelectItemUI, { name, state }: SelectedInfo): void {
    fitText(nameLab, name, nameRoom);
    stateLab.set(this.#servers.getInfoColor(state));
  }

  #choose(server: SelectedInfo): void {
    sendNotification(ServerCommand.SELECT_SERVER, server);
    sendNotification(SceneCommand.CLOSE_SELECTED);
  }
}
