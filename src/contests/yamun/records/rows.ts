/*
 * Fills the rows for attacks on the player and for his enemies. Both kinds share `showHead`, which
 * writes the number, the name with the score and the time; the exported functions add what is
 * special to their kind.
 */
import type { YamenDefenseRecord, YamenEnemy } from '../../../../content/proto/messages.ts';
import { Color, Mark } from '../../../app/constants.ts';
import { convertDayTime } from '../../../app/format.ts';
import { rankTitle } from '../../../app/tables.ts';
import { caption, qvConcatText } from '../../../app/text.ts';
import type { YamunDefendItemUI } from '../../../layouts/contests/yamun/records/YamunDefendItemUI.ts';
import type { YamunRecordItemUI } from '../../../layouts/contests/yamun/records/YamunRecordItemUI.ts';
import type { YamunRevengeItemUI } from '../../../layouts/contests/yamun/records/YamunRevengeItemUI.ts';
import { heroName, named } from '../words.ts';

const lossColor = '#d72623';

/**
 * The score is a parameter because the two records keep it in different fields, `score` and
 * `userScore`. The index counts from 0 and the label from 1, so the first row shows "1.".
 */
function showHead(cell: YamunRecordItemUI, row: YamenDefenseRecord | YamenEnemy, score: number | null, index: number): void {
  cell.indexLab.text = `${index + 1}.`;
  cell.titleLab.text = named(row.userName, '衙门分数', score);
  cell.timeLab.text = convertDayTime(row.time ?? 0, '/');
}

export function showDefence(cell: YamunDefendItemUI, record: YamenDefenseRecord, index: number): void {
  const score = record.score ?? 0;
  showHead(cell, record, score, index);
  cell.infoLab.text = [
    qvConcatText('属下门客_any_', heroName(record.heroID)),
    qvConcatText('前来挑衅'),
    qvConcatText('，'),
    qvConcatText('战胜了我方_any_名门客', record.winNum ?? 0),
  ].join('');
  // A negative number brings its own sign, so only the others get the plus: -3 stays "-3" in the
  // colour of a loss, while 0 counts as a gain and is green.
  cell.resultLab.text = caption('对战信息', `${qvConcatText('衙门分数')}${score < 0 ? '' : Mark.plus}${score}`);
  cell.resultLab.color = score < 0 ? lossColor : Color.green;
}

export function showEnemy(cell: YamunRevengeItemUI, enemy: YamenEnemy, index: number): void {
  showHead(cell, enemy, enemy.userScore, index);
  cell.jobLab.text = caption('官品', rankTitle(enemy.careerLevel));
  cell.powerLab.text = caption('势力', enemy.power ?? 0);
}
