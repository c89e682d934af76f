/*
 * Builds the chapter of the gallery on shared widgets. `common` adds its examples from top to
 * bottom and calls the helpers from the sibling modules in between, so the order of the calls is
 * the order on the page. `example` runs a callback to fill a row and then prints the callback's
 * source below it. It finds that source by the example's name in quotes and stops at the first
 * line that is empty or less indented, so a callback must stay free of empty lines.
 */
import { PropId } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { Button, type VBox } from '../kit/index.ts';
import { CircleItemUI } from '../layouts/household/children/CircleItemUI.ts';
import { StoreActivityBtnUI } from '../layouts/home/screen/StoreActivityBtnUI.ts';
import { sendNotification } from '../mvc/index.ts';
import { GuestItem } from '../ui/common/GuestItem.ts';
import { PropItem, getToastPropItem } from '../ui/common/PropItem.ts';
import { StandRoleUI } from '../ui/common/StandRoleUI.ts';
import { bars } from './commonBars.ts';
import { example } from './commonExample.ts';
import { fights } from './commonFights.ts';
import { mechanisms } from './commonMechanisms.ts';
import { cards, figures, icons, overlays } from './commonStates.ts';

/** The widgets that features place on their screens. */
export function common(chapter: VBox): void {
  example(chapter, 'PropItem', 'The icon of an item. A light runs round it, and a tap opens the dialog of the item.', (row) => {
    const reward = { id: PropId.mnx, count: 12345 };
    const icon = row.add(new PropItem(reward.id, reward.count, { click: true, light: true }));
    icon.itemWidth = 140;
  });
  icons(chapter);

  // Icons and texts come from the same entries, so they pair up by position. The keys of an object
  // are strings, which is why the id is turned back into a number.
  example(chapter, 'getToastPropItem', 'Gives the rows of a special toast their icons.', (row) => {
    const button = row.add(Button, { skin: 'btn_yellow_png', label: '领取' });
    button.onTap(() => {
      const gains = Object.entries({ [PropId.coin]: 1000, [PropId.mnx]: 3 });
      const icons = gains.map(([id]) => getToastPropItem(Number(id)));
      const text = gains.map(([, count]) => `+${count}`);
      sendNotification(SceneCommand.SHOW_SPECIAL_TOAST, { ...button.toStage(500, 50), icons, text });
    });
  });

  // The first card has a name and no status; the others use the statuses 1, 3 and 6, which give
  // the heroes 1003, 1005 and 1008.
  example(chapter, 'GuestItem', 'The card of a hero in the frame of his rank, with or without his name.', (row) => {
    row.add(new GuestItem(1002, true));
    for (const status of [1, 3, 6]) {
      const card = row.add(new GuestItem(1002 + status, false, status));
      card.itemWidth = 170;
      card.onTap(() => card.showTipsImg(true));
    }
  });
  cards(chapter);

  // Draws the same player twice, first with the title 0 and then with 9, so that both can be
  // compared.
  example(chapter, 'StandRoleUI', 'A player at full height. It fades in when all its pictures are there.', (row) => {
    const user = { avatarID: 3, careerLevel: 5, titleID: 9 };
    for (const titleID of [0, user.titleID]) {
      const figure = row.add(StandRoleUI);
      figure.headID = user.avatarID;
      figure.bodyID = user.careerLevel;
      figure.titleID = titleID;
    }
  });
  figures(chapter);

  // This registers a made-up `HomeProxy`, so code that looks the proxy up from here on gets the
  // sample player.
  bars(chapter);
  fights(chapter);
  mechanisms(chapter);

  // The callback under `fun` closes the page from which the tip was opened.
  example(chapter, 'SHOW_GAME_TIP', 'Says what the player lacks, and leads him to where he gets it.', (row) => {
    const upgrade = row.add(Button, { skin: 'btn_yellow_png', label: '升级' });
    upgrade.onTap(() => {
      const closeSender = () => sendNotification(SceneCommand.CLOSE_GUEST_INFO);
      sendNotification(SceneCommand.SHOW_GAME_TIP, { tip1: '银两不足', text: '升级门客需要更多的银两', fun: closeSender });
    });
  });

  example(chapter, 'SHOW_MIRACLE_TOAST', 'Announces a lucky strike over whatever page is open.', (row) => {
    row.add(Button, { skin: 'btn_blue_png', label: '经营' }).onTap(() => {
      sendNotification(SceneCommand.SHOW_MIRACLE_TOAST, { id: 1, desc: '经营商产收益+10' });
    });
  });
  overlays(chapter);

  // With 3 of 5 left, the circles 0 to 2 are filled and 3 and 4 stay empty.
  example(chapter, 'CircleItemUI, StoreActivityBtnUI', "A child's vigour, and the way to a running store activity.", (row) => {
    const vigor = { remain: 3, limit: 5 };
    for (let i = 0; i < vigor.limit; i++) row.add(CircleItemUI).fill.visible = i < vigor.remain;
    row.add(StoreActivityBtnUI).iconImg.skin = 'btn_store_activity_tip_2_png';
  });
}
