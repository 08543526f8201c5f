import type { SpriteFrame } from '../assetTypes';
import type { Vec2 } from '../math';
import { seededRandom } from '../random';
import { Drawable } from './Drawable';
import { fields } from './fields';

/** From the first to the second number, at random or over the particle's life. */
export type Span = readonly [number, number];

export interface Particle {
  x: number;
  y: number;
  angle: number;
  /** Of the frame's size. */
  scale: number;
  /** 0 to 1. */
  alpha: number;
  color: number;
  speedX: number;
  speedY: number;
  spin: number;
  age: number;
  life: number;
}

/** Longest step; after a pause nothing bursts out. */
const STEP = 0.1;

/** Many small pictures that fly apart. They exist for the renderer only, which moves them with `advance`. */
export class Particles extends Drawable {
  declare frame: SpriteFrame | null;
  /** Starts whenever the node is shown. */
  declare autoPlay: boolean;
  /** New ones per second. */
  declare rate: number;
  /** New ones at once, at the start. */
  declare burst: number;
  /** Seconds until no more come; 0: never. */
  declare duration: number;
  /** Most at a time. */
  declare capacity: number;
  /** Seconds, units per second, degrees, degrees per second: each particle draws its own between the two. */
  declare life: Span;
  declare speed: Span;
  declare direction: Span;
  declare spin: Span;
  /** Over a particle's life. */
  declare scale: Span;
  declare alpha: Span;
  /** Each particle takes one of these. */
  declare colors: readonly number[];
  /** Units per second². */
  declare gravity: Vec2;
  /** Size of the rectangle around the node in which they begin. */
  declare area: Vec2;
  /** They stay where they are when the node moves on. */
  declare worldSpace: boolean;

  /** In the node's space. */
  readonly particles: Particle[] = [];
  private playing = false;
  private passed = 0;
  private due = 0;
  private time: number | null = null;
  private origin: Vec2 | null = null;
  /** Of their own: drawing must not change what the game draws by lot. */
  private readonly random = seededRandom(7);

  override onEnable(): void {
    if (this.autoPlay) this.restart();
  }

  override onDisable(): void {
    this.clear();
  }

  /** Begins to emit, if it doesn't already. */
  play(): void {
    if (this.playing) return;
    this.playing = true;
    this.passed = 0;
    this.due = this.burst;
    this.changed();
  }

  /** From the beginning, with nothing in the air. */
  restart(): void {
    this.clear();
    this.play();
  }

  /** No more come; those in the air fly on. */
  stop(): void {
    this.playing = false;
  }

  /** False when nothing is left to draw. */
  get alive(): boolean {
    return this.playing || this.particles.length > 0;
  }

  /** Moves everything on to this engine time. */
  advance(time: number): void {
    const dt = Math.min(STEP, Math.max(0, time - (this.time ?? time)));
    this.time = time;
    if (this.worldSpace) this.stayBehind();
    this.fly(dt);
    this.emitNew(dt);
  }

  private clear(): void {
    this.particles.length = 0;
    this.playing = false;
    this.time = this.origin = null;
  }

  private stayBehind(): void {
    const { node, origin } = this;
    if (origin) {
      const shift = node.toLocal(origin);
      for (const particle of this.particles) {
        particle.x += shift.x;
        particle.y += shift.y;
      }
    }
    this.origin = node.worldPosition;
  }

  private fly(dt: number): void {
    const { particles, gravity, scale, alpha } = this;
    let kept = 0;
    for (const particle of particles) {
      particle.age += dt;
      if (particle.age >= particle.life) continue;
      particle.speedX += gravity.x * dt;
      particle.speedY += gravity.y * dt;
      particle.x += particle.speedX * dt;
      particle.y += particle.speedY * dt;
      particle.angle += particle.spin * dt;
      const t = particle.age / particle.life;
      particle.scale = between(scale, t);
      particle.alpha = between(alpha, t);
      particles[kept++] = particle;
    }
    particles.length = kept;
  }

  private emitNew(dt: number): void {
    if (!this.playing) return;
    this.passed += dt;
    this.due += this.rate * dt;
    for (; this.due >= 1; this.due--) if (this.particles.length < this.capacity) this.particles.push(this.born());
    if (this.duration > 0 && this.passed >= this.duration) this.stop();
  }

  private born(): Particle {
    const { random, area, colors } = this;
    const direction = (between(this.direction, random()) * Math.PI) / 180;
    const speed = between(this.speed, random());
    return {
      x: (random() - 0.5) * area.x,
      y: (random() - 0.5) * area.y,
      angle: 0,
      scale: this.scale[0],
      alpha: this.alpha[0],
      color: colors[Math.floor(random() * colors.length)] ?? 0xffffff,
      speedX: Math.cos(direction) * speed,
      speedY: Math.sin(direction) * speed,
      spin: between(this.spin, random()),
      age: 0,
      life: between(this.life, random()),
    };
  }
}

fields(Particles, {
  frame: null,
  autoPlay: true,
  rate: 20,
  burst: 0,
  duration: 0,
  capacity: 100,
  life: [0.5, 1],
  speed: [50, 100],
  direction: [0, 360],
  spin: [0, 0],
  scale: [1, 0],
  alpha: [1, 1],
  colors: [0xffffff],
  gravity: { x: 0, y: 0 },
  area: { x: 0, y: 0 },
  worldSpace: false,
});

const between = ([from, to]: Span, t: number): number => from + (to - from) * t;
