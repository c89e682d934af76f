interface Mote {
  readonly x: number;
  readonly y: number;
  readonly born: number;
  readonly kind: 'dust' | 'spark';
  /** Spins a spark, and blows dust this way or that. */
  readonly turn: number;
}

const lives = { dust: 620, spark: 220 } as const;

/** Dust under running feet, and sparks where weapons meet. */
export class Motes {
  #all: Mote[] = [];

  add(kind: Mote['kind'], x: number, y: number): void {
    this.#all.push({ kind, x, y, born: performance.now(), turn: Math.random() });
  }
  clear(): void {
    this.#all = [];
  }

  draw(paper: CanvasRenderingContext2D, kind: Mote['kind'], now: number): void {
    this.#all = this.#all.filter((mote) => now - mote.born < lives[mote.kind]);
    for (const mote of this.#all) if (mote.kind === kind) draws[kind](paper, mote, (now - mote.born) / lives[kind]);
    paper.globalAlpha = 1;
  }
}

const draws: Readonly<Record<Mote['kind'], (paper: CanvasRenderingContext2D, mote: Mote, age: number) => void>> = {
  dust(paper, { x, y, turn }, age) {
    paper.globalAlpha = 0.42 * (1 - age);
    paper.fillStyle = '#efe2c2';
    paper.beginPath();
    paper.ellipse(x + 30 * (turn - 0.5) * age, y - 16 * age, 7 + 15 * age, 5 + 9 * age, 0, 0, 2 * Math.PI);
    paper.fill();
  },
  spark(paper, { x, y, turn }, age) {
    const [inner, outer] = [5 * (1 - age), 16 + 26 * Math.sin(Math.PI * age)];
    paper.globalAlpha = 1 - age * age;
    paper.fillStyle = turn < 0.5 ? '#fffbe6' : '#ffdf7a';
    paper.beginPath();
    for (let point = 0; point < 8; point++) {
      const [angle, reach] = [Math.PI * (turn + point / 4), point % 2 ? inner : outer];
      paper.lineTo(x + reach * Math.cos(angle), y + reach * Math.sin(angle));
    }
    paper.fill();
  },
};
