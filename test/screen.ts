import { stage } from '../src/kit/index.ts';

/** The innermost shown nodes with this text, from the bottom up. */
function find(text: string): HTMLElement[] {
  return Array.from(stage.el.querySelectorAll<HTMLElement>('.box')).filter(
    (el) => el.textContent === text && !el.querySelector('.box') && !el.closest('.hidden'),
  );
}

/** Whether the player can read this text. */
export function shows(text: string): boolean {
  return find(text).length > 0;
}

/** Taps the nth thing with this text, if it takes taps. */
export function tap(text: string, nth = 0): void {
  const el = find(text)[nth];
  if (!el) throw new Error(`Nothing shows "${text}"`);
  if (!el.closest('[inert]')) el.click();
}
