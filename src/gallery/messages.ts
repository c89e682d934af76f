import { Action, Code, type Home, type ItemData, type Status } from '../../content/proto/messages.ts';
import { PropId, PropType } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { qvConcatText } from '../app/text.ts';
import { HomeProxy } from '../home/HomeProxy.ts';
import { PropCommand } from '../items/PropCommand.ts';
import { PropProxy, registerPropCommand } from '../items/PropProxy.ts';
import { type Box, Button, List, type VBox } from '../kit/index.ts';
import { registerCommand, registerProxy, sendNotification } from '../mvc/index.ts';
import { NetCommand } from '../net/NetCommand.ts';
import { NetProxy } from '../net/NetProxy.ts';
import { example } from './commonExample.ts';
import { states } from './messageStates.ts';
import { sample } from './sample.ts';

/** Shows a toast that tells what a dialog has led to. */
export const say = (text: string): void => sendNotification(SceneCommand.SHOW_NORMAL_TOAST, { text });

/** Fills the proxies as a login does, for a player who has a little of everything. */
function logIn(): void {
  const [home, props] = [new HomeProxy(), new PropProxy()];
  const resource = { gold: 500, coin: 99_999_999, soldier: 0, grain: 10 };
  home.data = { resource, user: { name: '苏东' } } as unknown as Home;
  const counts = { [PropId.zsl]: 12, [PropId.hld]: 1, [PropId.gmk]: 1, [PropId.tld]: 123_456 };
  const items = Object.entries(counts).map(([id, count]) => ({ id: Number(id), count }));
  props.data = { items } as unknown as ItemData;
  for (const proxy of [home, props, new NetProxy()]) registerProxy(proxy);
}

function onTap(row: Box, label: string, open: () => void): void {
  row.add(Button, { skin: 'btn_yellow_png', label }).onTap(() => {
    logIn();
    open();
  });
}

/** The dialogs that all features share. */
export function messages(chapter: VBox): void {
  registerPropCommand();
  registerCommand(NetCommand.SOCKET_REQUEST, (request) => {
    say(JSON.stringify(request));
    const status: Status = { action: Action.USE_ITEM, code: Code.SUCCESS, desc: '[]' };
    setTimeout(() => sendNotification(PropCommand.PROP_USE_ITEM_STATUS, status), 500);
  });

  example(chapter, 'SHOW_ITEM_USE_DIALOG', 'Asks before an item is used, and has it used.', (row) => {
    onTap(row, '恢复', () => {
      const desc = qvConcatText('恢复经营次数');
      sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.zsl, targetID: 1, desc });
    });
  });
  example(chapter, 'SHOW_ITEM_USE_DIALOG, fun', 'Asks before a feature spends items or gold by a request of its own.', (row) => {
    onTap(row, '宠幸', () => {
      const desc = qvConcatText('宠幸_any_', '秦照晚');
      const fun = () => say('SOCKET_REQUEST');
      sendNotification(SceneCommand.SHOW_ITEM_USE_DIALOG, { id: PropId.gold, needNum: 100, desc, fun });
    });
  });
  example(chapter, 'SHOW_ITEM_SLIDER_DIALOG', 'Lets the player choose how many of an item to use.', (row) => {
    onTap(row, '使用', () => {
      sendNotification(SceneCommand.SHOW_ITEM_SLIDER_DIALOG, { itemID: PropId.zsl, count: 12, targetID: 1 });
    });
  });
  example(chapter, 'SHOW_TIPS_DIALOG', 'Yes or no. A yes takes effect once the dialog has left the screen.', (row) => {
    onTap(row, '退出', () => {
      const [desc, tip] = [qvConcatText('是否退出联盟'), qvConcatText('退出联盟将扣除50%个人贡献')];
      sendNotification(SceneCommand.SHOW_TIPS_DIALOG, { desc, tip, callback: () => say('SOCKET_REQUEST') });
    });
  });
  example(chapter, 'SHOW_INFO_DIALOG', 'The rules of a feature by their name, or a text with a title.', (row) => {
    onTap(row, '规则', () => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { rule: qvConcatText('衙门') }));
    onTap(row, '客服', () => sendNotification(SceneCommand.SHOW_INFO_DIALOG, { title: '提示', text: 'ID: 7' }));
  });
  example(chapter, 'SHOW_CONFIRM_INFO_DIALOG', 'What the player has to know. `fun` begins with his tap.', (row) => {
    onTap(row, '断线', () => {
      const text = qvConcatText('网络出了点小问题，是否重试');
      sendNotification(SceneCommand.SHOW_CONFIRM_INFO_DIALOG, { text, fun: () => say('CONNECT_SOCKET') });
    });
  });
  example(chapter, 'SHOW_ITEM_INFO_DIALOG', 'What an icon stands for. Icons with `propClick` open it by themselves.', (row) => {
    onTap(row, '道具', () => sendNotification(SceneCommand.SHOW_ITEM_INFO_DIALOG, { id: PropId.zsl, type: PropType.prop }));
  });
  example(chapter, 'SHOW_TEST_DIALOG', 'What the account service says, in its own words.', (row) => {
    onTap(row, '维护', () => sendNotification(SceneCommand.SHOW_TEST_DIALOG, '服务器正在维护，预计今日十二时开放。'));
  });
  example(chapter, 'SHOW_GOLD_NO_ENOUGH_DIALOG', 'Leads to the recharge page.', (row) => {
    onTap(row, '购买', () => sendNotification(SceneCommand.SHOW_GOLD_NO_ENOUGH_DIALOG));
  });
  example(chapter, 'SHOW_CHANGE_NAME_DIALOG', "The player's own name, or the alliance's, which its editor saves.", (row) => {
    onTap(row, '改名', () => sendNotification(SceneCommand.SHOW_CHANGE_NAME_DIALOG, { from: 'prop' }));
    onTap(row, '联盟', () => sendNotification(SceneCommand.SHOW_CHANGE_NAME_DIALOG, { from: 'alliance', data: '青山' }));
  });

  const others = Object.entries(states);
  const buttons = sample(chapter, 'Other states', 'Long texts, large numbers, and what follows from what.').add(
    new List(Button),
    {
      width: 940,
      height: 100 * Math.ceil(others.length / 4),
      spaceX: 16,
      spaceY: 14,
    },
  );
  buttons.cellHandler = (cell) => cell.set({ skin: 'btn_blue_png' });
  buttons.renderHandler = (cell, index) => (cell.label = others[index]![0]);
  buttons.tapHandler = (index) => {
    logIn();
    others[index]![1]();
  };
  buttons.array = others;
}
