import { Sex } from '../../../content/proto/messages.ts';
import type { PageHooks } from '../../app/AppContainer.ts';
import { SceneCommand } from '../../app/SceneCommand.ts';
import { PlayMp3Type } from '../../app/sound.ts';
import { caption, qvConcatText } from '../../app/text.ts';
import { ChildrenBornPageUI } from '../../layouts/household/children/ChildrenBornPageUI.ts';
import { retrieveProxy, sendNotification } from '../../mvc/index.ts';
import { GameCommand } from '../../net/GameCommand.ts';
import { ChildrenProxy } from '../ChildrenProxy.ts';
import { sexColor } from './child.ts';

/** The names of a child's aptitudes. The record holds their index. */
const aptitudes = ['', '憨厚', '平庸', '聪颖', '机智', '神童'];

/** Announces the newest child. */
export class ChildrenBornUI extends ChildrenBornPageUI implements PageHooks {
  constructor() {
    super();
    this.confirmBtn.onTap(() => {
      sendNotification(SceneCommand.CLOSE_CHILDREN_BORN);
      sendNotification(SceneCommand.SHOW_CHILDREN, true);
    });
    this.concelBtn.onTap(() => sendNotification(SceneCommand.CLOSE_CHILDREN_BORN));
  }

  onShow(): void {
    sendNotification(GameCommand.PLAY_MUSIC, PlayMp3Type.BabyCry);
    const { sex, aptitude } = retrieveProxy(ChildrenProxy).data?.children.at(-1) ?? {};
    this.tagImg.skin = sex === Sex.MALE ? 'tag_children_boy_png' : 'tag_children_girl_png';
    this.qualifyLab.color = sexColor(sex ?? null);
    this.qualifyLab.text = caption('资质', qvConcatText(aptitudes[aptitude ?? 0] ?? ''));
  }
}
