import type { PageHooks } from '../../app/AppContainer.ts';
import { contentUrl } from '../../app/resources.ts';
import { currentLanguage } from '../../app/settings.ts';
import { qvConcatText } from '../../app/text.ts';
import { Box } from '../../kit/index.ts';
import { NoticeDialogUI } from '../../layouts/home/notices/NoticeDialogUI.ts';
import { NoticeItemUI } from '../../layouts/home/notices/NoticeItemUI.ts';
import { retrieveProxy } from '../../mvc/index.ts';
import type { Announcement } from '../../net/account/replies.ts';
import { GameProxy } from '../../net/GameProxy.ts';
import { NoticeDialogMediator } from './NoticeDialogMediator.ts';

const [foldedHeight, belowText, pictureHeight] = [98, 30, 411];

/** The announcements of the game's makers, of which one is unfolded at a time. */
export class NoticeDialog extends NoticeDialogUI implements PageHooks {
  #shown = '';

  constructor() {
    super();
    new NoticeDialogMediator(this);
  }

  onUpdate(): void {
    const notices = retrieveProxy(GameProxy).getNoticeData();
    this.#shown = JSON.stringify(notices);
    this.tipsLab.visible = !notices;
    this.contentPanel.visible = !!notices;
    for (const row of this.contentVBox.children) row.dispose();
    for (const notice of notices ?? []) this.#addRow(notice);
    this.#unfold(0);
  }

  /**
   * Each login fetches the announcements again. If they are the same as before nothing changes, so that the player can read on.
   */
  update(): void {
    if (this.#shown !== JSON.stringify(retrieveProxy(GameProxy).getNoticeData())) this.onUpdate();
  }

  #addRow({ tag, title, content, img_id }: Announcement): void {
    const row = this.contentVBox.add(NoticeItemUI);
    row.tagLab.text = `${qvConcatText('【')}${tag}${qvConcatText('】')}`;
    row.titleLab.text = title;
    row.contentLab.text = content;
    row.titleBox.scale = Math.min(1, (row.titleBtn.width - 40) / row.titleBox.width);
    // The number comes from a server and becomes part of an address, so it must consist of digits.
    if (img_id && /^\d+$/.test(String(img_id))) addPicture(row, img_id);
    row.contentLab.onResize(() => fit(row));
    row.onTap(() => this.#unfold(this.contentVBox.children.indexOf(row)));
  }

  #unfold(index: number): void {
    const { contentPanel, contentVBox } = this;
    const rows = contentVBox.children as readonly NoticeItemUI[];
    rows.forEach((row, each) => {
      row.expendBox.visible = each === index;
      fit(row);
    });
    // Scrolls until the unfolded row can be seen whole. If it is too high for that, its title stays at the upper edge.
    const start = index * (foldedHeight + contentVBox.space);
    const end = start + (rows[index]?.height ?? 0) + contentVBox.top!;
    contentPanel.scroll = Math.min(start, Math.max(contentPanel.scroll, end - contentPanel.height));
  }
}

/** Fits a row's height to its text, again when the text's font arrives and the lines break elsewhere. */
function fit(row: NoticeItemUI): void {
  const { expendBox, contentLab } = row;
  expendBox.height = contentLab.top! + contentLab.height + belowText;
  row.height = expendBox.visible ? expendBox.height : foldedHeight;
}

/** Adds a festival's picture. No resource list has it, because such pictures are published after the client was built. */
function addPicture({ expendBox, contentLab }: NoticeItemUI, id: number): void {
  const picture = expendBox.add(Box, { left: 0, right: 0, top: 100, height: pictureHeight });
  const url = contentUrl(`festival/${currentLanguage}/bg_notice_festival_${id}.png`);
  picture.el.style.background = `center / contain no-repeat url("${url}")`;
  contentLab.top! += pictureHeight;
}
