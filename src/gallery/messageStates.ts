/*
 * Collects dialogs in states that are hard to reach in play, as a record of functions by label.
 * Calling one sends a notification with a fixed payload, and whoever handles the command opens the
 * dialog. Nothing is sent on import, and no entry depends on another. Some entries send a second
 * message, by a callback or a timer, to test one dialog after another.
 */
import { PropId, PropType } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { sendNotification } from '../mvc/index.ts';

const {
  SHOW_CHANGE_NAME_DIALOG,
  SHOW_CONFIRM_INFO_DIALOG,
  SHOW_INFO_DIALOG,
  SHOW_ITEM_INFO_DIALOG,
  SHOW_ITEM_SLIDER_DIALOG,
  SHOW_ITEM_USE_DIALOG,
  SHOW_TEST_DIALOG,
  SHOW_TIPS_DIALOG,
} = SceneCommand;

/** Dialogs in difficult states: with long texts, without content, or one after another. */
export const states: Readonly<Record<string, () => void>> = {
  连续通知: () => {
    // The second notice travels in the first one's payload and is sent only when `fun` is called.
    // It has no `fun` itself, so the chain ends there.
    const fun = () => sendNotification(SHOW_CONFIRM_INFO_DIALOG, { text: '网络出了点小问题，是否重试' });
    sendNotification(SHOW_CONFIRM_INFO_DIALOG, { text: '大人的账号已在其他地方登录', fun });
  },
  长通知: () => sendNotification(SHOW_CONFIRM_INFO_DIALOG, { text: '清风明月不夜天 已被 青山依旧在几度 解散！'.repeat(7) }),
  无按钮: () => {
    sendNotification(SHOW_CONFIRM_INFO_DIALOG, { text: '请稍候', showBtn: false });
    // The first notice has no button, so a timer brings the next one after 1.5 seconds.
    setTimeout(() => sendNotification(SHOW_CONFIRM_INFO_DIALOG, { text: '请继续' }), 1500);
  },
  翰林院: () => sendNotification(SHOW_INFO_DIALOG, { rule: '翰林院', hostExpIncr: 0.2, titleExpIncrs: [1, 0.5, 0.25, 0] }),
  再次确认: () => {
    // The second question gets no callback, so confirming it leads no further and nothing is
    // disbanded.
    const callback = () => sendNotification(SHOW_TIPS_DIALOG, { desc: '请大人再次确认是否解散联盟' });
    sendNotification(SHOW_TIPS_DIALOG, { desc: '是否确定解散联盟', callback });
  },
  长问题: () => {
    // Repeats both texts four times to test wrapping. The type of a mapped array does not tell its
    // length, hence the `!` below.
    const [desc, tip] = ['未购买临时属性加成，是否继续战斗？', '此操作无法恢复并全员扣除50%个人贡献'].map((text) =>
      text.repeat(4),
    );
    sendNotification(SHOW_TIPS_DIALOG, { desc: desc!, tip: tip! });
  },
  无此规则: () => sendNotification(SHOW_INFO_DIALOG, { rule: '无' }),
  // This command takes the bare text as its payload, not an object as the others here do.
  长公告: () => sendNotification(SHOW_TEST_DIALOG, '服务器正在维护，预计今日十二时开放。'.repeat(20)),
  元宝不够: () => sendNotification(SHOW_ITEM_USE_DIALOG, { id: PropId.gold, needNum: 99_999_999, desc: '创建联盟' }),
  长用途: () =>
    sendNotification(SHOW_ITEM_USE_DIALOG, { id: PropId.gold, needNum: 123_456, desc: '提升青山依旧在几度的武力资质' }),
  道具不够: () => sendNotification(SHOW_ITEM_USE_DIALOG, { id: PropId.hld, needNum: 3, desc: '一键恢复' }),
  // The same purpose as in an entry above, but with an item given by its number, so that only the
  // item makes the difference.
  长名: () => sendNotification(SHOW_ITEM_USE_DIALOG, { id: 10302, needNum: 123_456, desc: '提升青山依旧在几度的武力资质' }),
  一个: () => sendNotification(SHOW_ITEM_SLIDER_DIALOG, { itemID: PropId.hld, count: 1 }),
  很多: () => sendNotification(SHOW_ITEM_SLIDER_DIALOG, { itemID: PropId.tld, count: 123_456 }),
  未持有: () => sendNotification(SHOW_ITEM_SLIDER_DIALOG, { itemID: 10602, count: 5 }),
  长效果: () => sendNotification(SHOW_ITEM_INFO_DIALOG, { id: 10602, type: PropType.prop }),
  门客: () => sendNotification(SHOW_ITEM_INFO_DIALOG, { id: 1003, type: PropType.guest }),
  // The hero's id is passed as a number here, while the next entry passes its id as a string.
  门客属性: () => sendNotification(SHOW_ITEM_INFO_DIALOG, { id: PropId.sjjy, type: PropType.guest_attr, value: 1010, count: 50 }),
  红颜属性: () =>
    sendNotification(SHOW_ITEM_INFO_DIALOG, { id: PropId.hymlz, type: PropType.wife_attr, value: '2018', count: 1e15 }),
  // The name has eight characters.
  长盟名: () => sendNotification(SHOW_CHANGE_NAME_DIALOG, { from: 'alliance', data: '清风明月不夜天下' }),
};
