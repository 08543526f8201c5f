import type { SpriteFrame } from '../assetTypes';
import type { Vec2 } from '../math';
import { Drawable } from './Drawable';
import { fields } from './fields';

interface Mark extends Vec2 {
  time: number;
}

/** A strip of quads in the node's space, two vertices for each mark, from the node backwards. */
export interface Ribbon {
  vertices: number[];
  /** Within the frame: u along the ribbon from its end, v across. */
  uvs: number[];
  /** Of each vertex, 0 to 1. */
  alphas: number[];
  indices: number[];
}

/** A ribbon that a moving node draws behind itself, narrower and fainter towards its end. */
export class Trail extends Drawable {
  /** Stretched along the ribbon; without one it is plain `color`. */
  declare frame: SpriteFrame | null;
  declare color: number;
  declare width: number;
  /** Seconds until a place is forgotten. */
  declare life: number;
  /** Places in the world, the newest last. */
  private marks: Mark[] = [];

  override onEnable(): void {
    this.restart();
  }

  /** Forgets the way so far, for a node that was put elsewhere. */
  restart(): void {
    this.marks = [];
  }

  /** Notes the node's place at this engine time; the renderer does it once per frame. */
  advance(time: number): void {
    const { x, y } = this.node.worldPosition;
    const last = this.marks[this.marks.length - 1];
    if (last && last.x === x && last.y === y) last.time = Math.max(last.time, time);
    else this.marks.push({ x, y, time });
    const fresh = this.marks.findIndex((mark) => mark.time > time - this.life);
    if (fresh > 0) this.marks.splice(0, fresh);
  }

  ribbon(): Ribbon {
    const result: Ribbon = { vertices: [], uvs: [], alphas: [], indices: [] };
    const points = this.marks.map((mark) => this.node.toLocal(mark)).reverse();
    if (points.length < 2) return result;
    points.forEach((point, i) => {
      const before = points[Math.max(0, i - 1)]!;
      const after = points[Math.min(points.length - 1, i + 1)]!;
      const length = Math.hypot(after.x - before.x, after.y - before.y) || 1;
      const strength = 1 - i / (points.length - 1);
      const half = (this.width / 2) * strength;
      const x = (-(after.y - before.y) / length) * half;
      const y = ((after.x - before.x) / length) * half;
      result.vertices.push(point.x + x, point.y + y, point.x - x, point.y - y);
      result.uvs.push(strength, 0, strength, 1);
      result.alphas.push(strength, strength);
      if (i > 0) result.indices.push(2 * i - 2, 2 * i - 1, 2 * i, 2 * i, 2 * i - 1, 2 * i + 1);
    });
    return result;
  }
}

fields(Trail, { frame: null, color: 0xffffff, width: 20, life: 0.3 });
