import { HomeProxy } from '../../../home/HomeProxy.ts';
import type { Box } from '../../../kit/index.ts';
import { retrieveProxy } from '../../../mvc/index.ts';
import { StandRoleUI } from '../StandRoleUI.ts';

const heights: Readonly<Record<number, number>> = { 1: 230, 2: 230 };
/** Room for the hats in a low box. */
const hatRoom = 8;

/** The player beside his army's bar: head and shoulders, in a box that clips the rest. */
export class Commander {
  readonly #box: Box;
  readonly #figure: StandRoleUI;

  constructor(box: Box) {
    this.#box = box;
    this.#figure = box.add(StandRoleUI, { centerX: 0, top: 0, anchorX: 0.5, isFramed: true });
  }

  show(): void {
    const { user, career } = retrieveProxy(HomeProxy).data ?? {};
    const head = user?.avatarID ?? 0;
    this.#box.height = heights[head] ?? 200;
    this.#figure.set({ scale: head === 2 ? 1.25 : 1.2, top: heights[head] ? 0 : hatRoom });
    this.#figure.set({ headID: head, bodyID: career?.currentLevel?.level, titleID: career?.titleID });
  }
}
