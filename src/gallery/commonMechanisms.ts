/*
 * Fills a chapter with working samples of rankings, exchanges, claimed rewards, result pages and a
 * quantity slider. Each sample builds its widgets in the row it is given and then binds the taps
 * or changes that drive them. The data is constant, so an exchange or a claim changes no stock and
 * can be repeated with the same outcome.
 */
import { Action, Code, type Status } from '../../content/proto/messages.ts';
import { say } from '../app/answers.ts';
import { PropId } from '../app/constants.ts';
import { SceneCommand } from '../app/SceneCommand.ts';
import { Box, Button, Image, Label, type VBox } from '../kit/index.ts';
import { ResultPageUI } from '../layouts/shared/ResultPageUI.ts';
import { takenStamp } from '../layouts/shared/takenStamp.ts';
import { sendNotification } from '../mvc/index.ts';
import { exchange } from '../ui/common/Exchange.ts';
import { GoodItem } from '../ui/common/GoodItem.ts';
import { OwnRank } from '../ui/common/OwnRank.ts';
import { QuantityRow } from '../ui/common/QuantityRow.ts';
import { RankTable } from '../ui/common/RankTable.ts';
import { middleOf, showItems, stampClaim } from '../ui/common/rewards.ts';
import { example } from './commonExample.ts';

/**
 * The answer with which each `send` below resolves, so an exchange that is not refused ends in
 * success without a request.
 */
const success: Status = { action: Action.BUY_BANQUET_CREDIT_GOOD, code: Code.SUCCESS, desc: null };
const rewards = [{ id: PropId.mnx, count: 3 }];

/** Mechanisms that many features share. */
export function mechanisms(chapter: VBox): void {
  example(chapter, 'RankTable, OwnRank', 'A ranking and the own line. RankDialogUI is a dialog of both.', (row) => {
    const board = row.add(Box, { width: 920, height: 760 });
    const table = board.add(RankTable, { height: 575, scoreName: '通商分数' });
    const names = ['清风明月不夜天', '苏', '青山依旧', '林间客', '白鹭'];
    // Scores fall by 700 a rank: the fourth line has 9000 - 700 * 3 = 6900. The own line below
    // repeats that rank, score and name, so change them together.
    table.lines = names.map((name, i) => ({ rank: i + 1, name, score: 9000 - 700 * i, open: () => say(name, board) }));
    board.add(OwnRank, { bottom: 0, scoreName: '通商分数' }).show({ myRank: 4, myScore: 6900 }, names[3]);
  });

  example(chapter, 'SHOW_CROSS_RANKING', 'The rankings across servers, which nothing in the game opens yet.', (row) => {
    row.add(Button, { skin: 'btn_yellow_png', label: '跨服排行' }).onTap(() => sendNotification(SceneCommand.SHOW_CROSS_RANKING));
  });

  example(chapter, 'exchange, GoodItem', 'Refuses, or asks for one piece and lets it rise.', (row) => {
    const credit = 500;
    for (const [price, left] of [
      [300, 12],
      [800, 1],
      [100, 0],
    ] as const) {
      const good = row.add(GoodItem);
      good.show(PropId.mnx, `${price}积分`, left);
      // Each key is the text of a refusal and its value tells whether it applies. With 500 credit,
      // the good at 300 with 12 left meets none, the one at 800 is too dear, and the one at 100
      // has none left.
      const refusals = { 兑换次数不足: left < 1, 积分不足: price > credit };
      // A function rather than a promise, so that nothing counts as sent until `exchange` decides
      // to call it.
      const send = () => Promise.resolve(success);
      good.btn.onTap(() => void exchange(row, { gain: { id: PropId.mnx, count: 1 }, refusals, send }));
    }
  });

  example(chapter, 'stampClaim', 'The stamp takes the place of the button, then the rewards rise.', (row) => {
    showItems(row.add(Box, { width: 150, height: 150 }), rewards, true);
    const button = row.add(Button, { skin: 'btn_yellow_png', label: '领取' });
    const stamp = row.add(Image, takenStamp);
    // `middleOf(row)` is worked out at the tap, when the row has its place, and not while the
    // chapter is still being built.
    button.onTap(() => void stampClaim(button, stamp, rewards, middleOf(row)));
  });

  example(chapter, 'ResultPageUI', 'The base of result pages. Its ResultTitle grows, and sparkles for a success.', (row) => {
    const page = row.add(ResultPageUI, { width: 940, height: 760 });
    page.resultBox.add(Label, { centerX: 0, centerY: 30, fontSize: 40, color: '#ffffff', text: '请官老爷再接再厉哦' });
    page.title.show('text_level_fail_png');
    // The page starts with the failure title. The first tap replaces it with success, and later
    // taps play the success again.
    page.shape.onTap(() => page.title.show('text_level_success_png', true));
  });

  example(chapter, 'QuantityRow', 'A slider between a minus and a plus.', (row) => {
    const { hSlider } = row.add(QuantityRow);
    const chosen = row.add(Label, { fontSize: 32, color: '#5bff00' });
    hSlider.onChange = (value) => (chosen.text = value);
    // Set after `onChange`, so that if the new minimum moves the value, the label hears of it.
    hSlider.min = 1;
  });
}
