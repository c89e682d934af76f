import { type Area, Box } from '../../kit/index.ts';

/** A dark sheet that keeps taps from what it covers. Through its hole they reach what lies below. */
export class Veil extends Box {
  constructor() {
    super();
    this.color = '#000000';
    this.onTap(() => {});
  }

  cut(hole?: Area): void {
    this.style('clipPath', hole ? `polygon(evenodd, 0 0, 100% 0, 100% 100%, 0 100%, 0 0, ${corners(hole)})` : '');
  }
}

function corners({ x, y, width, height }: Area): string {
  const [right, bottom] = [x + width, y + height];
  const round = [
    [x, y],
    [right, y],
    [right, bottom],
    [x, bottom],
    [x, y],
  ];
  return round.map((corner) => corner.map((place) => `${place}px`).join(' ')).join(', ');
}
