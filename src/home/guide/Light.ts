import type { Area, Box } from '../../kit/index.ts';
import './light.css';

/**
 * Lets taps through the mask's hole to one control. Nothing else on its page takes taps, and a tap anywhere in the hole counts
 * for the control.
 */
export class Light {
  #page: Box | undefined;
  #control: Box | undefined;
  #reach = '';

  /** Called again and again, because the hole and the control may move. */
  fallOn(control: Box, page: Box, hole: Area): void {
    if (control !== this.#control || page !== this.#page) {
      this.goOut();
      [this.#page, this.#control] = [page, control];
      page.el.classList.add('led');
      control.el.classList.add('lit');
    }
    const { x, y, width, height } = control.stageArea;
    const edges = [hole.y - y, x + width - hole.x - hole.width, y + height - hole.y - hole.height, hole.x - x];
    const reach = edges.map((edge) => `${(edge * control.width) / width}px`).join(' ');
    if (reach === this.#reach) return;
    this.#reach = reach;
    control.el.style.setProperty('--reach', reach);
  }

  goOut(): void {
    this.#page?.el.classList.remove('led');
    this.#control?.el.classList.remove('lit');
    this.#page = this.#control = undefined;
    this.#reach = '';
  }
}
