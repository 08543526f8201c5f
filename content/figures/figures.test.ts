import { Resvg } from '@resvg/resvg-js';
import { describe, expect, it } from 'vitest';
import { BOSSES } from './bosses';
import { boundsOf } from './bounds';
import { draw, type Figure, soldier } from './Figure';
import { gooseSoldier } from './geese';
import { GOOSE_BOSSES } from './geese/bosses';
import { CYCLES } from './look';
import { boneAt, CLIPS } from './poses';
import { puppet } from './puppet';

const ids = Array.from({ length: 36 }, (_, i) => i + 1);
const soldiers = ids.map((n) => ({ n, figure: soldier(n) }));
const geese = ids.slice(0, 18).map((n) => ({ n: `goose ${n}`, figure: gooseSoldier(n) }));
const bosses = [...BOSSES, ...GOOSE_BOSSES].map((boss, i) => ({ n: i + 1, figure: boss('red') }));

/** Which of 64 × 64 points a figure covers when it fills the square. */
function silhouette(figure: Figure): boolean[] {
  const art = draw(figure);
  const { x, y, width, height } = boundsOf(art);
  const size = Math.max(width, height);
  const box = `${x - (size - width) / 2} ${y - (size - height)} ${size} ${size}`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="${box}">${art}</svg>`;
  const { pixels } = new Resvg(svg, { font: { loadSystemFonts: false } }).render();
  return Array.from({ length: 64 * 64 }, (_, i) => pixels[4 * i + 3] > 127);
}

function likeness(a: boolean[], b: boolean[]): number {
  let both = 0;
  let either = 0;
  a.forEach((covered, i) => {
    if (covered && b[i]) both++;
    if (covered || b[i]) either++;
  });
  return both / either;
}

describe('figures', () => {
  it.each([
    ['soldiers', soldiers],
    ['geese', geese],
  ])('are known by their shape alone: %s', (_, people) => {
    const shapes = people.map(({ n, figure }) => ({ n, shape: silhouette(figure) }));
    const pairs = shapes.flatMap((a, i) =>
      shapes.slice(i + 1).map((b) => ({ pair: `${a.n} and ${b.n}`, likeness: likeness(a.shape, b.shape) })),
    );
    expect(pairs.filter((pair) => pair.likeness > 0.82)).toEqual([]);
  });

  it.each([
    { kind: 'soldiers', all: [...soldiers, ...geese], lowest: 130, highest: 265 },
    { kind: 'bosses', all: bosses, lowest: 400, highest: 500 },
  ])('$kind stand on the ground and keep to their size', ({ all, lowest, highest }) => {
    for (const { n, figure } of all) {
      const { y, height } = boundsOf(draw(figure));
      expect(-y, `height of ${n}`).toBeGreaterThan(lowest);
      expect(-y, `height of ${n}`).toBeLessThan(highest);
      expect(Math.abs(y + height), `feet of ${n}`).toBeLessThan(9);
    }
  });

  it('end their loops where they began', () => {
    for (const { n, figure } of [...soldiers, ...geese, ...bosses]) {
      for (const bone of Object.keys(figure.bones)) {
        for (const clip of ['idle', 'move'] as const) {
          expect(boneAt(figure.keys, clip, bone, 1), `${bone} of ${n}`).toEqual(boneAt(figure.keys, clip, bone, 0));
        }
      }
    }
  });
});

describe('puppets', () => {
  const puppets = ids.map((n) => ({ n, built: puppet({ own: soldier(n), enemy: soldier(n, 1, 'red') }, 'a') }));

  it("wear the team's colour in two places, one of them up high", () => {
    for (const { n, built } of puppets) {
      const coloured = Object.keys(built.skins!.enemy);
      expect(coloured.length, `places of ${n}`).toBeGreaterThan(1);
      expect(coloured.includes('hat') || coloured.includes('body'), `head of ${n}: ${coloured}`).toBe(true);
    }
  });

  it('have the same skeleton in every cycle', () => {
    for (let n = 1; n <= 18; n++) {
      const shapes = CYCLES.map((cycle) => {
        const { bones, slots } = puppet({ own: soldier(n, cycle) }, 'a');
        return JSON.stringify([bones, slots]);
      });
      expect(new Set(shapes).size, `role${n}`).toBe(1);
    }
  });

  it('let go of what they throw at the blow, and have a new one in the end', () => {
    const { clips } = puppets[1].built;
    expect(Object.keys(clips)).toEqual([...CLIPS]);
    expect(clips.attack.events).toEqual([{ t: 0.5, name: 'attack' }]);
    const rock = (t: number) => clips.attack.bones.weapon(t).alpha;
    expect([0.49, 0.5, 0.7, 1].map(rock)).toEqual([1, 0, 0, 1]);
  });
});
