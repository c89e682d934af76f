import { SceneCommand } from '../app/SceneCommand.ts';
import { StateTween } from '../app/StateTween.ts';
import { BlackView } from '../app/widgets/BlackView.ts';
import { DialogBox, DialogContent } from '../app/widgets/DialogBox.ts';
import { DigitRow } from '../app/widgets/DigitRow.ts';
import { ScaleButton } from '../app/widgets/ScaleButton.ts';
import { TweenProgressBar } from '../app/widgets/TweenProgressBar.ts';
import { Box, Image, stage, timer, VBox } from '../kit/index.ts';
import { FullBlueDialogUI, FullRedDialogUI } from '../layouts/shared/FullDialogUI.ts';
import { blueFrame } from '../layouts/shared/frames.ts';
import { CloseBtnUI } from '../layouts/shared/CloseBtnUI.ts';
import { StewardNoteUI } from '../layouts/shared/StewardNoteUI.ts';
import { sendNotification } from '../mvc/index.ts';
import { getToastPropItem } from '../ui/common/PropItem.ts';
import { sample, space } from './sample.ts';

function action(row: Box, label: string, run: () => void): void {
  row.add(ScaleButton, { skin: 'btn_yellow_png', width: 215, label }).onTap(run);
}

/** Shows something for a while that the game would close by itself. */
function showBriefly(show: () => void, close: () => void): void {
  show();
  timer.once(stage, close, 3000);
}

/** The widgets that the game adds to the display kit. Every page is made of them. */
export function widgets(chapter: VBox): void {
  const buttons = sample(
    chapter,
    'ScaleButton',
    'Shrinks to `qvClickScale` and clicks; `qvOpenFilter` darkens it. Keep one pressed.',
  );
  const looks = {
    usual: {},
    'scale 1': { qvClickScale: 1 },
    dark: { qvClickScale: 1, qvOpenFilter: true },
    disabled: { disabled: true },
  };
  for (const [label, look] of Object.entries(looks))
    buttons.add(ScaleButton, { skin: 'btn_yellow_png', width: 215, label, ...look });

  const row = sample(
    chapter,
    'TweenProgressBar',
    'Glides to `qvValue`. With `qvIsOnlyAdd` it runs on through the full bar, with `qvIsOnlyDel` back through the empty one.',
  );
  const column = row.add(VBox, { space: 12 });
  const bars = [{}, { qvIsOnlyAdd: true }, { qvIsOnlyDel: true }].map((way) =>
    column.add(TweenProgressBar, { width: 680, height: 40, skin: 'bg_level_pb_blue_png', value: 0.6, ...way }),
  );
  action(row, 'qvValue', () => {
    const value = Math.random();
    for (const bar of bars) bar.qvValue = value;
  });

  const numbers = sample(chapter, 'DigitRow', 'A whole number in painted digits, of any `series`.');
  numbers.add(DigitRow, { sign: '-', value: 12580 });
  numbers.add(DigitRow, { digitHeight: 50, value: 988 });
  numbers.add(DigitRow, { series: 'gd_children_num_', sign: '+', digitHeight: 58, value: 46 });

  const news = sample(chapter, 'Toasts, busy overlay, loading page', 'Each is a notice of `SceneCommand`.');
  action(news, 'normal', () => sendNotification(SceneCommand.SHOW_NORMAL_TOAST, { text: '领取成功' }));
  action(news, 'special', () =>
    sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, {
      ...news.toStage(340),
      text: ['+100', '+2'],
      icons: [19900, 10000].map((id) => getToastPropItem(id)),
    }),
  );
  action(news, 'busy', () =>
    showBriefly(
      () => sendNotification(SceneCommand.SHOW_LOADING_PRO),
      () => sendNotification(SceneCommand.CLOSE_LOADING_PRO),
    ),
  );
  action(news, 'loading', () => {
    showBriefly(
      () => sendNotification(SceneCommand.SHOW_LOADING),
      () => sendNotification(SceneCommand.CLOSE_LOADING),
    );
    sendNotification(SceneCommand.PROGRESS_LOADING, { current: 0.7, total: 1 });
  });

  const seals = sample(chapter, 'StateTween', 'Stamps a mark onto the page.');
  const seal = seals.add(Image, { skin: 'ic_wife_heart_png', anchorX: 0.5, anchorY: 0.5 });
  action(seals, 'stamp', () => void StateTween(seal));

  const notes = sample(chapter, 'StewardNoteUI', 'Tells why a page has nothing to show; `nothingHere` puts it in the middle.');
  notes.add(StewardNoteUI, { qvKey: '暂无相关信息' });

  const frames = space(
    chapter,
    'DialogBox, DialogContent, BlackView',
    'The frame of a dialog, whose strip widens with the title, and its content area, here filled with black.',
    340,
  );
  const dialog = frames.add(Box, { left: 60, right: 60, top: 40, bottom: 0 });
  dialog.add(DialogBox, { ...blueFrame, qvTitle: '联盟副本伤害排行' });
  dialog.add(DialogContent).add(BlackView, { alpha: 0.4 });

  const pages = space(
    chapter,
    'FullBlueDialogUI, FullRedDialogUI, CloseBtnUI',
    'The frames of full pages. The blue one hides its rules button until the page shows it.',
    560,
  );
  [FullBlueDialogUI, FullRedDialogUI].forEach((frame, i) => {
    const page = pages.add(Box, { y: 290 * i, width: 1080, height: 310, scale: pages.width / 1080, clip: true });
    page.add(frame);
    page.add(CloseBtnUI);
  });
}
