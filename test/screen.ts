import { type Box, nodeOf, stage } from '../src/kit/index.ts';

/** The innermost shown nodes with this text, from the bottom up. */
function find(text: string): Box[] {
  stage.update();
  return Array.from(stage.el.querySelectorAll<HTMLElement>('.box'))
    .filter((el) => el.textContent === text && !el.querySelector('.box') && !el.closest('.hidden'))
    .map((el) => nodeOf(el)!);
}

/** Whether the player can read this text. */
export function shows(text: string): boolean {
  return find(text).length > 0;
}

/** Taps the nth thing with this text, from the end if it is below 0, if it takes taps. */
export function tap(text: string, nth = 0): void {
  const node = find(text).at(nth);
  if (!node) throw new Error(`Nothing shows "${text}"`);
  node.touch();
}
