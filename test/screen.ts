import { vi } from 'vitest';
import { type Box, nodeOf, stage } from '../src/kit/index.ts';
import { type BodyArgs, type Notice, sendNotification } from '../src/mvc/index.ts';

/** The innermost visible elements, from the lowest layer to the topmost. */
function leaves(): HTMLElement[] {
  stage.update();
  const within = (el: Element): Element[] => {
    if (el.classList.contains('hidden')) return [];
    return el.querySelector('.box') ? [...el.children].flatMap(within) : el.classList.contains('box') ? [el] : [];
  };
  return within(stage.el) as HTMLElement[];
}
const find = (text: string): Box[] => leaves().flatMap((el) => (el.textContent === text ? nodeOf(el)! : []));

/** All texts that the player can read, from the lowest layer to the topmost. */
export const texts = (): string[] => leaves().flatMap((el) => el.textContent || []);

/** Whether the player can read this text. */
export function shows(text: string): boolean {
  return find(text).length > 0;
}

/** Lets time go by; without a number as long as a dialog takes to open or close. */
export const later = (ms = 300): Promise<unknown> => vi.advanceTimersByTimeAsync(ms);

/** Opens a page, and waits until it is there: `await enter(SceneCommand.SHOW_STEWARD)`. */
export async function enter<Body>(notice: Notice<Body>, ...body: BodyArgs<NoInfer<Body>>): Promise<void> {
  sendNotification(notice, ...body);
  await later();
}

/** The views of a class that are on the display, from the lowest layer to the topmost. */
export function views<View extends Box>(type: abstract new (...args: never[]) => View): View[] {
  const within = (node: Box): Box[] => (node.visible ? [node, ...node.children.flatMap(within)] : []);
  return within(stage).filter((node) => node instanceof type) as View[];
}
/** The topmost view of a class. Through it a test reaches parts without a text: `view(SchoolUI).list.getCell(0)`. */
export function view<View extends Box>(type: abstract new (...args: never[]) => View): View {
  const found = views(type).at(-1);
  if (!found) throw new Error(`No ${type.name} is on the display`);
  return found;
}

/** The button with this accessible name, as buttons with a picture have one. */
export function button(name: string): Box {
  const buttons = Array.from(stage.el.querySelectorAll('button')).filter((el) => el.ariaLabel === name);
  const shown = buttons.find((el) => !el.closest('.hidden')) ?? buttons[0];
  if (!shown) throw new Error(`There is no button "${name}"`);
  return nodeOf(shown)!;
}
export const press = (name: string): void => button(name).touch();

/** Taps the nth node with this text, counted from the end if `nth` is negative. Nothing happens if that node takes no taps. */
export function tap(text: string, nth = 0): void {
  const node = find(text).at(nth);
  if (!node) throw new Error(`Nothing shows "${text}", only: ${texts().join(' | ')}`);
  node.touch();
}
