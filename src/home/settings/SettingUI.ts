import type { PageHooks } from '../../app/AppContainer.ts';
import { Version } from '../../app/build.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { Platform } from '../../app/settings.ts';
import { sounds } from '../../app/sound.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { SettingDialogUI } from '../../layouts/home/settings/SettingDialogUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ServerProxy } from '../../net/ServerProxy.ts';
import { HomeProxy } from '../HomeProxy.ts';

/** The player's name and server, and what he can set. */
export class SettingUI extends SettingDialogUI implements PageHooks {
  readonly #server = retrieveProxy(ServerProxy);

  constructor() {
    super();
    const isAuditor = this.#server.isAuditor();
    this.serviceBtn.visible = !isAuditor && Platform.current !== Platform.samiro;
    this.redeemBtn.visible = !isAuditor;
    this.musicCheckBox.selected = sounds.isOn;
    this.vervionLab.text = caption('版本', Version.show);

    // A tap on the check box also reaches the button around it. So its state is set by the sound's, not toggled.
    this.toggleBtn.onTap(() => {
      this.musicCheckBox.selected = !sounds.isOn;
      sendNotification(GameCommand.TOGGLE_MUSIC_STATE);
    });
    this.serviceBtn.onTap(() =>
      sendNotification(SceneCommand.SHOW_INFO_DIALOG, { title: '提示', text: this.#server.getCustomerServiceInfo() }),
    );
    this.serverBtn.onTap(() =>
      sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc: qvConcatText('是否切换区服'), callback: switchServer }),
    );
    this.redeemBtn.onTap(() => sendNotification(SceneCommand.SHOW_REDEEM));
  }

  onUpdate(): void {
    const { name, id } = retrieveProxy(HomeProxy).data?.user ?? {};
    this.userNameLab.text = caption('昵称', name ?? '');
    this.userIDLab.text = caption('编号', id ?? '');
    this.serverNameLab.text = caption('区服', this.#server.currentSelected?.name ?? '');
  }
}

/** Logs the player out, which closes all pages, and shows the list of servers again. */
function switchServer(): void {
  sendNotification(GameCommand.CLEAR_AND_SWITCH_ACCOUNT);
  sendNotification(SceneCommand.SHOW_SERVER);
  sendNotification(GameCommand.BASCI_RESOURCE_LOAD_COMPLETE);
}
