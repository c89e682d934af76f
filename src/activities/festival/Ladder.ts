import type { ActivityTarget, Item } from '../../../content/proto/messages.ts';
import { animate, Box, finishTweens, VBox } from '../../kit/index.ts';
import { ChargeActivityItemUI } from '../../layouts/activities/festival/ChargeActivityItemUI.ts';
import { PropItem } from '../../ui/common/PropItem.ts';
import { isClaimable } from '../records.ts';

const [pageWidth, pageHeight] = [617, 550];
const [slideMs, smallest] = [200, 0.2];
const unchosen = 0.45;
const [iconSize, lineStep, inLine] = [140, 172, 3];
/** The positions of the icons in a line, by how many there are. */
const places = [[], [190], [70, 310], [0, 190, 380]] as const;

/** Rewards under a title, three to a line. */
function awards(items: readonly Item[], title: string): { readonly card: ChargeActivityItemUI; readonly icons: PropItem[] } {
  const card = new ChargeActivityItemUI();
  card.titleImg.skin = title;
  const icons = items.map(({ id, count }, index) => {
    const line = Math.floor(index / inLine);
    const x = places[Math.min(inLine, items.length - line * inLine)]![index % inLine]!;
    const icon = card.awardBox.add(new PropItem(id, count), { name: String(index), specialClick: true });
    icon.itemHeight = iconSize;
    return icon.set({ x, y: line * lineStep });
  });
  const lines = Math.ceil(items.length / inLine);
  card.awardBox.height = (lines - 1) * lineStep + iconSize;
  card.height = card.awardBox.height + 72 + (lines > 1 ? 50 : 25);
  return { card, icons };
}

/** The rewards of one target. If it has special rewards, the player chooses one of them. */
class TargetPage extends Box {
  readonly #content = this.add(VBox, { name: 'item', centerX: 0, centerY: 0, anchorX: 0.5, anchorY: 0.5, space: 24 });
  readonly #special: readonly PropItem[] = [];

  constructor({ rewards, specialRewards }: ActivityTarget) {
    super();
    this.set({ width: pageWidth, height: pageHeight });
    if (specialRewards.length) {
      const { card, icons } = awards(specialRewards, 'text_charge_choice_special_award_png');
      this.#content.add(card, { name: 'specialBox' });
      this.#special = icons;
      for (const icon of icons) icon.onSpecialShowListener(() => this.choose(icon));
    }
    if (rewards.length) this.#content.add(awards(rewards, 'text_charge_normal_award_png').card);
    const [only, other] = this.#content.children;
    if (only && !other && rewards.length + specialRewards.length <= inLine) only.height *= 1.5;
  }

  /** The index of the chosen special reward, or -1. */
  get chosen(): number {
    return this.#special.findIndex((icon) => icon.isLight());
  }
  choose(chosen?: PropItem): void {
    for (const icon of this.#special) {
      icon.propLight = icon === chosen;
      // The light around the chosen icon hardly shows on its golden frame, so the other icons fade.
      icon.alpha = !chosen || icon === chosen ? 1 : unchosen;
    }
  }

  /** How much of the page is in sight, from 0 to 1. */
  set presence(share: number) {
    this.set({ alpha: share, visible: share > 0 });
    this.#content.scale = smallest + (1 - smallest) * share;
  }
}

const prizesOf = (targets: readonly ActivityTarget[]): string =>
  JSON.stringify(targets.map(({ rewards, specialRewards }) => [rewards, specialRewards]));

/** The targets of one activity as pages side by side, of which one is in sight. */
export class Ladder extends Box {
  #targets: readonly ActivityTarget[] = [];
  /** The rewards from which the pages were built, as text: only other rewards need new pages. */
  #prizes = '';
  #index = 0;

  constructor() {
    super();
    this.height = pageHeight;
  }

  get #pages(): readonly TargetPage[] {
    return this.children as TargetPage[];
  }
  get page(): TargetPage | undefined {
    return this.#pages[this.#index];
  }
  get target(): ActivityTarget | undefined {
    return this.#targets[this.#index];
  }
  /** Whether there is a target `step` pages after the one in sight, or before it if `step` is negative. */
  has(step: number): boolean {
    return !!this.#targets[this.#index + step];
  }

  set targets(targets: readonly ActivityTarget[]) {
    this.#targets = targets;
    if (prizesOf(targets) === this.#prizes) return;
    this.#prizes = prizesOf(targets);
    finishTweens(this);
    for (const page of this.children) page.dispose();
    targets.forEach((target, index) => this.add(new TargetPage(target), { name: String(index), x: index * pageWidth }));
    this.turnToNext();
  }

  /** Turns to the first target that can be claimed, else to the first that isn't reached, else to the last. */
  turnToNext(): void {
    finishTweens(this);
    const found = [this.#targets.findIndex(isClaimable), this.#targets.findIndex(({ gotten }) => !gotten)];
    this.#index = found.find((index) => index >= 0) ?? Math.max(0, this.#targets.length - 1);
    this.#place(this.#index);
  }

  slide(step: number): Promise<void> {
    const from = this.#index;
    this.page?.choose();
    this.#index += step;
    return animate(this, slideMs, (share) => this.#place(from + share * step));
  }

  /** Brings the page with the index `at` into sight. While pages slide, `at` is a fraction between two of them. */
  #place(at: number): void {
    this.x = -at * pageWidth;
    for (const [index, page] of this.#pages.entries()) page.presence = Math.max(0, 1 - Math.abs(index - at));
  }
}
