import { CONTAINERS, mapTable } from '@content/games/climb/mountain/map';
import { outlineOf } from '@content/games/climb/mountain/outline';
import { type ChunkName, SHAPES } from '@content/games/climb/mountain/shapes';
import { DEG, type Vec2, v2 } from '@/engine';

/** Where one can lie: a flat upper side in the space of the climb. */
export interface Ledge {
  readonly flight: number;
  readonly name: string;
  readonly left: number;
  readonly right: number;
  heightAt(x: number): number;
}

const GROUNDS = new Set(['meadow', 'plateau', 'snowfield', 'moonfield']);
/** Steeper parts are no place to lie on. */
const FLATNESS = 0.9;
const LEAST_WIDTH = 55;

/** The mountain's ledges in the order in which they are climbed, each terrace before what stands on it. */
export function ledgesOf(): Ledge[] {
  const table = mapTable();
  return CONTAINERS.filter(({ name }) => !name.startsWith('bg')).flatMap(({ name, flight, x, y }) => {
    const ledges = table[name]!.filter((record) => record.name in SHAPES).flatMap((record) => {
      const { solid, group } = SHAPES[record.name as ChunkName];
      if (group === 'wall' || record.name === 'trunk' || record.name === 'rocket') return [];
      const [cos, sin] = [Math.cos(record.angle * DEG), Math.sin(record.angle * DEG)];
      const { position, scale } = record;
      const points = outlineOf(solid).map((point) => {
        const [px, py] = [point.x * scale.x, point.y * scale.y];
        return v2(x + position.x + px * cos - py * sin, y + position.y + px * sin + py * cos);
      });
      return [GROUNDS.has(record.name) ? groundOf(flight, record.name, points) : topOf(flight, record.name, points)];
    });
    // At both ends of the world it has several pieces.
    const grounds = ledges.filter((ledge) => GROUNDS.has(ledge.name));
    const ground = { ...grounds[0]!, left: Math.min(...grounds.map(({ left }) => left)) };
    return [ground, ...ledges.filter((ledge) => !GROUNDS.has(ledge.name))];
  });
}

/** Terraces are flat but for the kerb at their edge. */
function groundOf(flight: number, name: string, points: readonly Vec2[]): Ledge {
  const xs = points.map(({ x }) => x);
  const height = Math.max(...points.map(({ y }) => y)) - 24;
  return { flight, name, left: Math.min(...xs) + 20, right: Math.max(...xs), heightAt: () => height };
}

/** The highest flat part that is wide enough. */
function topOf(flight: number, name: string, points: readonly Vec2[]): Ledge {
  const parts: Vec2[][] = [];
  let part: Vec2[] | null = null;
  const middle = points.reduce((sum, { y }) => sum + y, 0) / points.length;
  const edges = points.map((from, i) => [from, points[(i + 1) % points.length]!] as const);
  const start = edges.findIndex(([from, to]) => !isFlat(from, to));
  for (const [from, to] of [...edges.slice(start), ...edges.slice(0, start)]) {
    if (!isFlat(from, to) || (from.y + to.y) / 2 < middle) {
      part = null;
      continue;
    }
    if (!part) {
      part = [from];
      parts.push(part);
    }
    part.push(to);
  }
  const width = (some: readonly Vec2[]) => Math.abs(some.at(-1)!.x - some[0]!.x);
  const best = parts.filter((some) => width(some) > LEAST_WIDTH).sort((a, b) => highest(b) - highest(a))[0];
  const top = (best ?? points).toSorted((a, b) => a.x - b.x);
  const heightAt = (x: number): number => {
    const next = top.findIndex((point) => point.x > x);
    if (next <= 0) return top.at(next)!.y;
    const [a, b] = [top[next - 1]!, top[next]!];
    return a.y + ((b.y - a.y) * (x - a.x)) / (b.x - a.x || 1);
  };
  return { flight, name, left: top[0]!.x, right: top.at(-1)!.x, heightAt };
}

const isFlat = (from: Vec2, to: Vec2): boolean =>
  Math.abs(to.x - from.x) / Math.hypot(to.x - from.x, to.y - from.y) > FLATNESS;
const highest = (points: readonly Vec2[]): number => Math.max(...points.map(({ y }) => y));
