import { mapTable } from '@content/games/climb/mountain/map';
import { outlineOf } from '@content/games/climb/mountain/outline';
import { BODY } from '@content/games/climb/mountain/player';
import { SHAPES } from '@content/games/climb/mountain/shapes';
import { expect, test } from 'vitest';
import type { Vec2 } from '@/engine';

const SLIDES = ['chute', 'icechute'];
const GROUNDS = ['meadow', 'plateau', 'snowfield', 'moonfield'];

/** From a point to the nearest place of an outline. */
function gap({ x, y }: Vec2, outline: readonly Vec2[]): number {
  const edges = outline.map((from, i) => [from, outline[(i + 1) % outline.length]!] as const);
  const gaps = edges.map(([from, to]) => {
    const [dx, dy] = [to.x - from.x, to.y - from.y];
    const share = Math.min(Math.max(((x - from.x) * dx + (y - from.y) * dy) / (dx * dx + dy * dy), 0), 1);
    return Math.hypot(x - from.x - share * dx, y - from.y - share * dy);
  });
  return Math.min(...gaps);
}

test('whoever falls has room to slide back to the beginning of the flight', () => {
  const narrow = Object.entries(mapTable()).flatMap(([container, records]) => {
    const solid = records.flatMap((record) => {
      const { name, position, scale } = record;
      const shape = SHAPES[name as keyof typeof SHAPES];
      if (!shape || GROUNDS.includes(name) || (shape.group === 'wall' && !SLIDES.includes(name))) return [];
      const place = ({ x, y }: Vec2): Vec2 => ({ x: position.x + x * scale.x, y: position.y + y * scale.y });
      return [{ name, outline: outlineOf(shape.solid).map(place) }];
    });
    const slide = solid.find(({ name }) => SLIDES.includes(name));
    return solid
      .filter(({ name, outline }) => {
        if (!slide || SLIDES.includes(name) || name === 'trunk') return false;
        const gaps = [...outline.map((p) => gap(p, slide.outline)), ...slide.outline.map((p) => gap(p, outline))];
        return Math.min(...gaps) < 2 * BODY.radius;
      })
      .map(({ name }) => `${container}: ${name}`);
  });
  expect(narrow).toEqual([]);
});
