import { expect, test } from 'vitest';
import { LoadingProUI } from '../../src/app/LoadingProUI.ts';
import type { PageKey } from '../../src/app/pages.ts';
import { line } from '../net/Line.ts';
import { played } from '../played.ts';
import { later, texts, views } from '../screen.ts';
import { nameOf, type Spot, spots } from './finger.ts';
import { enrich, leadAlliance } from './grandee.ts';
import { close, open, openable, startAnew } from './pages.ts';

const withoutNumbers = (all: readonly string[]): string[] => all.map((text) => text.replace(/[\d,.]+/g, '#'));

function tap({ node, at }: Spot): void {
  for (const kind of ['press', 'release', 'tap'] as const) node.touch(kind, at);
}

/** Whether nothing covers the page, so that a player who doesn't want to wait can leave it. */
const isFree = (onPage: ReadonlySet<string>): boolean =>
  !views(LoadingProUI).length && spots().some(({ node }) => onPage.has(nameOf(node)));

test(
  'whoever leaves a page before its answer comes is shown nothing elsewhere, and finds the page in order',
  { timeout: 600_000 },
  async () => {
    const game = await played(enrich);
    game.happen(leadAlliance);
    game.wait(2 * 86_400);
    const flaws: string[] = [];
    const tried = new Set<string>();

    async function leaveEarly(key: PageKey, name: string, onPage: ReadonlySet<string>): Promise<void> {
      const spot = spots().find(({ node }) => nameOf(node) === name);
      const before = line().sent.length;
      game.way.isSlow = true;
      if (spot) tap(spot);
      await later(50);
      const requests = line().sent.slice(before).join();
      const isNew = requests && !tried.has(`${key} ${requests}`) && isFree(onPage);
      tried.add(`${key} ${requests}`);
      const seen = withoutNumbers(texts());
      if (isNew) await close(key);
      game.way.isSlow = false;
      game.way.arrive();
      await later(1000);
      if (!isNew) return;
      const elsewhere = withoutNumbers(texts());
      await open(key);
      const again = withoutNumbers(texts());
      await startAnew();
      const home = withoutNumbers(texts());
      await open(key);
      const anew = withoutNumbers(texts());
      const strange = elsewhere.filter((text) => ![...home, ...seen].includes(text));
      const odd = [...again.filter((text) => !anew.includes(text)), ...anew.filter((text) => !again.includes(text))];
      if (strange.length) flaws.push(`${key}, ${name}: elsewhere the player reads ${strange.join(' | ')}`);
      if (odd.length) flaws.push(`${key}, ${name}: the page that opens again differs in ${odd.join(' | ')}`);
    }

    for (const key of openable) {
      await startAnew();
      if (!(await open(key))) continue;
      const names = new Set(spots().map(({ node }) => nameOf(node)));
      for (const name of [...names].slice(0, 6)) {
        // Buttons that leave the page aren't tested here, nor is the switch of accounts, which would end the game.
        if (!name || /关闭|退出|返回|切换/.test(name)) continue;
        await startAnew();
        await open(key);
        await leaveEarly(key, name, names);
      }
    }
    expect(flaws.join('\n')).toBe('');
  },
);
