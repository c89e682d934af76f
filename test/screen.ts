import { vi } from 'vitest';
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

/** Lets time go by; without a number as long as a dialog takes to open or close. */
export const later = (ms = 300): Promise<unknown> => vi.advanceTimersByTimeAsync(ms);

/** The button that has a picture or a sign, and this name. */
export function button(name: string): Box {
  const buttons = Array.from(stage.el.querySelectorAll('button')).filter((el) => el.ariaLabel === name);
  const shown = buttons.find((el) => !el.closest('.hidden')) ?? buttons[0];
  if (!shown) throw new Error(`There is no button "${name}"`);
  return nodeOf(shown)!;
}
export const press = (name: string): void => button(name).touch();

/** Taps the nth thing with this text, from the end if it is below 0, if it takes taps. */
export function tap(text: string, nth = 0): void {
  const node = find(text).at(nth);
  if (!node) throw new Error(`Nothing shows "${text}"`);
  node.touch();
}
