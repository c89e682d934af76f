import { Box, Button, Label, stage } from '../kit/index.ts';
import { isOutdated } from './outdated.ts';
import { qvConcatText } from './text.ts';

const [gold, paper, ink, vermilion] = ['#e2b04a', '#f3e4c3', '#2b1b17', '#a52a22'];

/** The open question. If several things fail, the player is asked only once. */
let asked: Promise<void> | undefined;

/** For files without which the player can't go on. The promise settles when another try makes sense. */
export function askToRetry(): Promise<void> {
  return (asked ??= findWayOn().finally(() => (asked = undefined)));
}

/** After this time without an answer from the host, the player is asked in any case. */
const patienceMs = 3000;
/**
 * Whether this page has already been reloaded. Such a page isn't reloaded again by itself, or it could go on for ever if the host's
 * machines have different versions. A browser that doesn't tell how the page was opened counts as reloaded.
 */
const isReloaded = (): boolean =>
  performance.getEntriesByType('navigation').every((visit) => (visit as PerformanceNavigationTiming).type === 'reload');

async function findWayOn(): Promise<void> {
  const answer = isOutdated();
  const isOld = await Promise.race([answer, new Promise((goOn) => setTimeout(goOn, patienceMs))]);
  if (!isOld || isReloaded()) await ask();
  // On a weak line the host may have answered while the player was reading the question.
  if (!(await Promise.race([answer, Promise.resolve(false)]))) return;
  location.reload();
  await new Promise(() => {});
}

/** Asks without any pictures, because pictures may be missing. */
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
