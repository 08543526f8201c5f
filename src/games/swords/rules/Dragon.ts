import type { Vec2 } from '@/engine';
import type { Box } from './outline';
import { SIZES } from './sizes';

/** 0 up the left side, 1 right along the top, 2 down the right side, 3 left along the bottom. */
export type Edge = 0 | 1 | 2 | 3;

/** A place of the head. It knows where on the spiral it lies, so that a head that was pulled back finds its way. */
export interface TrailPoint extends Vec2 {
  readonly edge: Edge;
  readonly lap: number;
}

/** Fire along one edge of a lap, from the corner where the edge begins. */
export interface Wall extends Vec2 {
  readonly edge: Edge;
  readonly lap: number;
  length: number;
}

/** Nine segments with hit points of their own. */
export interface Unit {
  readonly id: number;
  hp: number;
  readonly exp: number;
  /** What its treasure offers; empty without one. */
  readonly treasure: string;
  /** Segments that have been born. */
  segments: number;
}

export const SEGMENTS = 9;
/** Trail points from one part to the next. */
export const SPACING = 15;
const MIDDLE = 4;
/** Of the head, in px per second. */
const SPEED = 100;
/** From lap to lap. */
const SHRINK = 80;
/** Room for the notch of a phone. */
const NOTCH = 100;
const NEAR_CORNER = 0.05 * SPEED;
/** Steps that a retreat takes at once. */
const BACK = 10;
/** Seconds from one segment's birth to the next. */
const BIRTH = 0.2;
/** Fire runs ahead of the head, once that has left the corner. */
const AHEAD = { from: 50, by: 40 };

/** Unit vectors by edge. */
export const WAY: readonly Vec2[] = [
  { x: 0, y: 1 },
  { x: 1, y: 0 },
  { x: 0, y: -1 },
  { x: -1, y: 0 },
];

/**
 * The dragon winds round the middle of the window, lap by lap towards it, and leaves fire on his way. All places are seen
 * from that middle. When a unit dies, everything in front of the gap is pulled back until it is closed.
 */
export class Dragon {
  /** The head's places; the newest is the last. */
  private readonly trail: TrailPoint[];
  readonly walls: Wall[] = [];
  /** Units that he came with. */
  readonly length: number;
  private retreat: { readonly front: number; readonly steps: number; done: number } | null = null;
  private sinceBirth = 0;
  hasTail = false;

  constructor(
    /** From the head to the tail. */
    readonly units: Unit[],
    private readonly width: number,
    private height: number,
    private readonly dt: number,
  ) {
    this.length = units.length;
    this.trail = [{ x: -width / 2 - 675, y: height - 744.58, edge: 0, lap: 0 }];
  }

  get head(): TrailPoint {
    return this.place(0)!;
  }

  get isGoBack(): boolean {
    return this.retreat !== null;
  }

  /** The spiral has shrunk to nothing. */
  get isClosed(): boolean {
    const { x, y } = this.half(this.trail.at(-1)!.lap);
    return x === 0 && y === 0;
  }

  /** Where a part is: 0 is the head, then nine segments for each unit, then the tail. Null: it still waits outside. */
  place(part: number): TrailPoint | null {
    const { retreat, trail } = this;
    let behind = part * SPACING;
    if (retreat) behind += part < retreat.front ? retreat.done : SEGMENTS * SPACING;
    return trail[trail.length - 1 - behind] ?? null;
  }

  /** On his way from outside he already lies as he does along the top. */
  lies(point: TrailPoint): Edge {
    return point.lap === 0 && point.edge === 0 ? 1 : point.edge;
  }

  static partOf(unit: number, segment = MIDDLE): number {
    return 1 + unit * SEGMENTS + segment;
  }

  /** What swords hit of a unit, and what hurts; null as long as its middle is outside. */
  boxOf(unit: number): Box | null {
    const point = this.units[unit]!.segments > MIDDLE ? this.place(Dragon.partOf(unit)) : null;
    if (!point) return null;
    const isFlat = this.lies(point) % 2 === 1;
    const { long, thick } = SIZES.piece;
    return { x: point.x, y: point.y, halfX: (isFlat ? long : thick) / 2, halfY: (isFlat ? thick : long) / 2 };
  }

  wallBox({ x, y, edge, length }: Wall): Box {
    const way = WAY[edge]!;
    return {
      x: x + (way.x * length) / 2,
      y: y + (way.y * length) / 2,
      halfX: (way.x ? length : SIZES.wall) / 2,
      halfY: (way.y ? length : SIZES.wall) / 2,
    };
  }

  // ---------------------------------------------------------------------------------------------- births

  /** Goes on whatever else happens. A unit's first segment follows the one before by a single step. */
  bear(): void {
    if (this.hasTail) return;
    this.sinceBirth += this.dt;
    const unit = this.units.find(({ segments }) => segments < SEGMENTS);
    const isDue = unit?.segments === 0 || this.sinceBirth >= BIRTH - this.dt / 2;
    if (!isDue) return;
    this.sinceBirth = 0;
    if (unit) unit.segments++;
    else this.hasTail = true;
  }

  // ---------------------------------------------------------------------------------------------- the way in

  crawl(): void {
    const { head } = this;
    const corner = this.corner(head.edge, head.lap);
    const far = Math.hypot(corner.x - head.x, corner.y - head.y);
    if (far < NEAR_CORNER) {
      const edge = ((head.edge + 1) % 4) as Edge;
      this.trail.push({ ...corner, edge, lap: edge === 0 ? head.lap + 1 : head.lap });
      this.layWall();
    } else {
      const part = (SPEED * this.dt) / far;
      const { x, y, edge, lap } = head;
      this.trail.push({ x: x + (corner.x - x) * part, y: y + (corner.y - y) * part, edge, lap });
    }
    this.stretchWall();
  }

  /** The corner at the end of an edge. */
  private corner(edge: Edge, lap: number): Vec2 {
    const { x, y } = this.half(lap);
    if (edge === 0) return { x: x && -x - SHRINK, y: y - NOTCH };
    if (edge === 1) return { x, y: y - NOTCH };
    return { x: edge === 2 ? x : -x, y: -y };
  }

  /** Half the size of a lap's rectangle. */
  private half(lap: number): Vec2 {
    return {
      x: Math.max(0, this.width / 2 - 50 - lap * SHRINK),
      y: Math.max(0, this.height / 2 - 50 - lap * SHRINK),
    };
  }

  /** How far the lap reaches up or down, on the side of this place. */
  private reach({ y, lap }: Vec2 & { lap: number }): number {
    return Math.max(1, this.half(lap).y - (y > 0 ? NOTCH : 0));
  }

  /** The window has another height: each lap keeps to its edges, and the child to its place within the last one. */
  resize(height: number, child: Vec2): void {
    const inside = { ...child, lap: this.head.lap };
    const places = [...this.trail, ...this.walls, inside];
    const reaches = places.map((place) => this.reach(place));
    for (const wall of this.walls) if (wall.edge % 2 === 0) wall.length += height - this.height;
    this.height = height;
    places.forEach((place, i) => {
      const reach = reaches[i]!;
      place.y += (this.reach(place) - reach) * Math.max(-1, Math.min(1, place.y / reach));
    });
    child.y = inside.y;
    this.stretchWall();
  }

  // ---------------------------------------------------------------------------------------------- fire

  private wallHere(): Wall | undefined {
    const { edge, lap } = this.head;
    return this.walls.find((wall) => wall.edge === edge && wall.lap === lap);
  }

  /** Whoever was pulled back round a corner finds his fire still burning there. */
  private layWall(): void {
    const { x, y, edge, lap } = this.head;
    if (!this.wallHere()) this.walls.push({ x, y, edge, lap, length: 0 });
  }

  private stretchWall(): void {
    const { head } = this;
    const wall = this.wallHere();
    if (!wall) return;
    const far = Math.abs(head.x - wall.x) + Math.abs(head.y - wall.y);
    if (far > 0) wall.length = far > AHEAD.from ? far + AHEAD.by : far;
  }

  // ---------------------------------------------------------------------------------------------- the way back

  /** Takes a unit out. False when it was the last. */
  remove(unit: Unit): boolean {
    const index = this.units.indexOf(unit);
    this.units.splice(index, 1);
    if (!this.units.length) return false;
    const front = 1 + index * SEGMENTS;
    // A unit may die before its last segment has a place: then the way back ends where the trail begins.
    const free = this.trail.length - 1 - front * SPACING;
    this.retreat = { front, done: 0, steps: Math.max(0, Math.min(SEGMENTS * SPACING, free)) };
    return true;
  }

  /** True when the gap is closed. */
  pullBack(): boolean {
    const retreat = this.retreat!;
    retreat.done = Math.min(retreat.steps, retreat.done + BACK);
    this.stretchWall();
    if (retreat.done < retreat.steps) return false;
    this.trail.length -= retreat.steps;
    this.retreat = null;
    return true;
  }
}
