import { Box, Button, Label, stage } from '../kit/index.ts';
import { isOutdated } from './outdated.ts';
import { qvConcatText } from './text.ts';

const [gold, paper, ink, vermilion] = ['#e2b04a', '#f3e4c3', '#2b1b17', '#a52a22'];

/** One answer is enough for all that have failed. */
let asked: Promise<void> | undefined;

/** For where the player can't go on without what hasn't come: ends when it is worth another try. */
export function askToRetry(): Promise<void> {
  return (asked ??= findWayOn().finally(() => (asked = undefined)));
}

/** A host that doesn't even say what it has now has let the player wait long enough. */
const patienceMs = 3000;
/**
 * Should the new page be outdated, too, as with a host whose machines disagree, it doesn't make way for the next one by itself. Nor does
 * one in a browser that doesn't tell how it was opened.
 */
const isReloaded = (): boolean =>
  performance.getEntriesByType('navigation').every((visit) => (visit as PerformanceNavigationTiming).type === 'reload');

async function findWayOn(): Promise<void> {
  const answer = isOutdated();
  const isOld = await Promise.race([answer, new Promise((goOn) => setTimeout(goOn, patienceMs))]);
  if (!isOld || isReloaded()) await ask();
  // On a weak line the host may have answered while he read.
  if (!(await Promise.race([answer, Promise.resolve(false)]))) return;
  location.reload();
  await new Promise(() => {});
}

/** Needs no pictures, since these may be what is missing. */
function ask(): Promise<void> {
  const veil = stage.add(Box, { left: 0, right: 0, top: 0, bottom: 0, color: 'rgb(0 0 0 / .6)', mouseEnabled: true });
  const card = veil.add(Box, { centerX: 0, centerY: 0, width: 820, height: 400, corners: 20, color: gold });
  card.el.role = 'alertdialog';
  card.add(Box, { left: 6, right: 6, top: 6, bottom: 6, corners: 14, color: paper });
  card.add(Label, { centerX: 0, top: 96, fontSize: 44, color: ink, text: qvConcatText('网络出了点小问题，是否重试') });
  const button = card.add(Button, { centerX: 0, bottom: 60, width: 300, height: 104, corners: 16, color: vermilion });
  button.text.set({ text: qvConcatText('重试'), fontSize: 44, color: paper });
  return new Promise((goOn) => {
    button.onTap(() => {
      veil.dispose();
      goOn();
    });
  });
}
