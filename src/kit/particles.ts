import { Box } from './box.ts';
import type { Area } from './placed.ts';
import { loadImage } from './pictures.ts';
import { stageScale } from './scale.ts';
import { stage } from './stage.ts';
import { frames, stop } from './timer.ts';

/** The least and the most that chance may give a particle. */
type Span = readonly [least: number, most: number];

/** How an emitter's particles look and move. Lengths are in pixels, times in seconds, angles in degrees, clockwise from the right. */
export interface ParticleEffect {
  readonly skin: string;
  /** The area that particles reach, with the emitter in its middle. */
  readonly width: number;
  readonly height: number;
  /** Born in a second. */
  readonly rate: number;
  readonly life: Span;
  /** How far from the emitter they are born. */
  readonly spreadX?: Span;
  readonly spreadY?: Span;
  readonly angle: Span;
  readonly speed: Span;
  /** What each second adds to the speed downwards. */
  readonly gravity?: number;
  /** Share of the picture's size, for the whole life. */
  readonly scale: Span;
  readonly spin?: Span;
  /** Whether the colours of overlapping particles are added, as light is. */
  readonly glows?: boolean;
}

interface Particle {
  x: number;
  y: number;
  speedX: number;
  speedY: number;
  age: number;
  readonly life: number;
  readonly scale: number;
  readonly spin: number;
}

const chance = ([least, most]: Span = [0, 0]): number => least + Math.random() * (most - least);

/** Lets particles fly from its place while it plays. It takes no taps. */
export class Particles extends Box {
  readonly #canvas = this.el.appendChild(document.createElement('canvas'));
  #effect: ParticleEffect | undefined;
  #image: HTMLImageElement | undefined;
  #particles: Particle[] = [];
  #isPlaying = false;
  /** The number of particles to create, including a fraction of the next one. */
  #due = 0;
  #drawnAt = 0;

  get effect(): ParticleEffect | undefined {
    return this.#effect;
  }
  set effect(effect: ParticleEffect | undefined) {
    this.#effect = effect;
    this.#image = undefined;
    this.#particles = [];
    if (!effect) return;
    void loadImage(effect.skin).then((image) => {
      if (effect === this.#effect) this.#image = image;
    });
  }

  /** Can be called before the effect has been set, and while the node is hidden. */
  play(): void {
    this.#isPlaying = true;
    this.#drawnAt = performance.now();
    frames(this, this.#draw);
  }
  /** Creates no more particles. Those that are flying fade out, or disappear at once if the node doesn't show. */
  stop(): void {
    if (!this.isShown) return this.stopAll();
    this.#isPlaying = false;
  }

  /** Also removes the flying particles, which would otherwise stand still in the air. */
  override stopAll(): void {
    super.stopAll();
    this.#isPlaying = false;
    this.#particles = [];
    this.#canvas.width = this.#canvas.height = 0;
  }

  readonly #draw = (): void => {
    const now = performance.now();
    // After a pause, for example of a hidden page, the particles don't make up for the lost time.
    const seconds = Math.min((now - this.#drawnAt) / 1000, 0.1);
    this.#drawnAt = now;
    const [effect, image] = [this.#effect, this.#image];
    if (effect && image) {
      this.#move(effect, seconds);
      this.#paint(effect, image);
    }
    if (!this.#isPlaying && !this.#particles.length) stop(this, this.#draw);
  };

  #move(effect: ParticleEffect, seconds: number): void {
    for (const particle of this.#particles) {
      particle.age += seconds;
      particle.speedY += (effect.gravity ?? 0) * seconds;
      particle.x += particle.speedX * seconds;
      particle.y += particle.speedY * seconds;
    }
    this.#particles = this.#particles.filter(({ age, life }) => age < life);
    if (!this.#isPlaying) return;
    for (this.#due += effect.rate * seconds; this.#due >= 1; this.#due--) {
      const [angle, speed] = [(chance(effect.angle) * Math.PI) / 180, chance(effect.speed)];
      this.#particles.push({
        x: chance(effect.spreadX),
        y: chance(effect.spreadY),
        speedX: speed * Math.cos(angle),
        speedY: speed * Math.sin(angle),
        age: 0,
        life: chance(effect.life),
        scale: chance(effect.scale),
        spin: (chance(effect.spin) * Math.PI) / 180,
      });
    }
  }

  #paint(effect: ParticleEffect, image: HTMLImageElement): void {
    const [area, sharpness] = [this.#areaOnStage(effect), Math.min(stageScale() * devicePixelRatio, 1)];
    const paper = this.#canvas.getContext('2d')!;
    const [width, height] = [Math.ceil(area.width * sharpness), Math.ceil(area.height * sharpness)];
    if (this.#canvas.width !== width || this.#canvas.height !== height) Object.assign(this.#canvas, { width, height });
    const { style } = this.#canvas;
    [style.left, style.top, style.width] = [`${area.x}px`, `${area.y}px`, `${area.width}px`];

    paper.resetTransform();
    paper.clearRect(0, 0, width, height);
    paper.globalCompositeOperation = effect.glows ? 'lighter' : 'source-over';
    for (const { x, y, age, life, scale, spin } of this.#particles) {
      const [sin, cos] = [Math.sin(spin * age) * scale * sharpness, Math.cos(spin * age) * scale * sharpness];
      paper.setTransform(cos, sin, -sin, cos, (x - area.x) * sharpness, (y - area.y) * sharpness);
      // Particles fade in quickly and out slowly.
      paper.globalAlpha = Math.min((10 * age) / life, 1 - age / life, 1);
      paper.drawImage(image, -image.width / 2, -image.height / 2);
    }
  }

  /** The part of the particles' area that is on the stage. */
  #areaOnStage({ width, height }: ParticleEffect): Area {
    const [start, end] = [this.toLocal(0, 0), this.toLocal(stage.width, stage.height)];
    const [x, y] = [Math.max(-width / 2, start.x), Math.max(-height / 2, start.y)];
    return { x, y, width: Math.max(0, Math.min(width / 2, end.x) - x), height: Math.max(0, Math.min(height / 2, end.y) - y) };
  }
}
