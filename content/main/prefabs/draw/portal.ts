import { C } from '@content/interface/draw/colours';
import { gearOutline } from '@content/interface/draw/gears';
import { circle, clip, fill, group, line, polygon, roundRect, shape, star } from '@content/interface/draw/svg';

const DEPTH = ['#2b1c63', '#3b2a8c', '#5340b8', '#6f63dd', '#8f92f5', '#b9c6ff', '#e9f2ff'];

const STEPS = 44;
/** Arms that wind towards the middle and get thinner. `width`: the part of the circle that they fill at the rim. */
function arms(r: number, count: number, colour: string, twist: number, width: number, turn = 0): string {
  const edge = (shift: number) =>
    Array.from({ length: STEPS + 1 }, (_, k) => {
      const t = k / STEPS;
      const a = turn + twist * t ** 0.8 + shift * Math.min(1, 5 * t) * (1 - 0.45 * t);
      const radius = r * (1 - t) ** 1.5;
      return `${(radius * Math.cos(a)).toFixed(1)} ${(radius * Math.sin(a)).toFixed(1)}`;
    });
  const step = (2 * Math.PI) / count;
  const arm = `M${edge(0).join('L')}L${edge(width * step)
    .reverse()
    .join('L')}Z`;
  return Array.from({ length: count }, (_, i) => group(0, 0, fill(arm, colour), 1, (i * 360) / count)).join('');
}

/** Looking down the tunnel through time; its arms reach a little over the rim. */
export const vortex = (r: number): string =>
  fill(circle(0, 0, r), DEPTH[1]!) +
  arms(r * 1.3, 6, DEPTH[2]!, 3.6, 0.62) +
  arms(r * 1.25, 6, DEPTH[3]!, 3.6, 0.3, 0.2) +
  arms(r * 0.66, 5, DEPTH[4]!, 3.2, 0.42, 1) +
  arms(r * 0.42, 5, DEPTH[5]!, 3, 0.4, 2) +
  fill(circle(0, 0, r * 0.13), DEPTH[6]!) +
  fill(circle(0, 0, r * 0.08), '#fff');

/** A ring of the clock that measures it: teeth outside, hours inside. */
export const clockRing = (r: number): string => {
  const hours = Array.from({ length: 12 }, (_, i) => {
    const a = (i * Math.PI) / 6;
    const from = r * (i % 3 ? 0.76 : 0.7);
    return `M${from * Math.cos(a)} ${from * Math.sin(a)}L${r * 0.84 * Math.cos(a)} ${r * 0.84 * Math.sin(a)}`;
  });
  const rim = `${gearOutline(0, { tip: r * 1.16, root: r * 0.98, teeth: 12, rootWidth: r * 0.17, tipWidth: r * 0.11 })}${circle(0, 0, r * 0.64)}`;
  return (
    `<g fill-rule="evenodd">${line(rim, 13)}${fill(rim, C.gold)}</g>` +
    line(circle(0, 0, r * 0.94), 5, C.goldDark) +
    line(hours.join(''), 9, C.ink)
  );
};

/** Hands of the clock, the long one upright. */
export const clockHands = (r: number): [long: string, short: string] => [
  shape(polygon(`${-r * 0.14} 5, 0 ${-r * 0.84}, ${r * 0.14} 5`, 3), '#fff', { ink: 6, flat: true }),
  shape(polygon(`${-r * 0.16} 5, 0 ${-r * 0.52}, ${r * 0.16} 5`, 3), '#fff', { ink: 6, flat: true }),
];

const sparks = (places: readonly (readonly [number, number, number])[]) =>
  places.map(([x, y, size]) => fill(star(x, y, size, size * 0.32, 4, -90, 1), '#fff6c9')).join('');

/** The way into the next time line, as a picture in the soldier tab; what was and what comes will drift past the clock. */
export const portal = (w: number, h: number): string => {
  const border = roundRect(-w / 2, -h / 2, w, h, 14);
  const [long, short] = clockHands(62);
  return (
    fill(border, DEPTH[0]!) +
    clip(
      border,
      group(0, 0, vortex(400)) +
        sparks([
          [-118, -66, 13],
          [-96, 62, 10],
          [112, -70, 10],
          [126, 60, 14],
          [-286, 74, 9],
          [288, -78, 10],
        ]) +
        group(0, 0, clockRing(72)) +
        group(0, 0, short, 1, 130) +
        group(0, 0, long, 1, -24) +
        fill(circle(0, 0, 8), C.ink),
    )
  );
};
