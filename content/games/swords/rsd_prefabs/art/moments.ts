import { ell, flat, INK, line, put, solid, star } from '@content/figures/paint';
import { type Cut, cutout, type Move, out, soft, span } from '@content/games/shared/shooters/cutout';
import { headPicture, sleeves } from './dragon';
import { clock } from './signs';
import { feather, puff } from './toys';

const hidden: Move = { alpha: 0 };

/** A pillow bursts: where one segment was there are feathers. */
export const burst = () => {
  const flight = (x: number, y: number, turn: number) => (t: number) => ({
    x: x * out(t),
    y: y * out(t) + 50 * t * t,
    turn: turn * t,
    alpha: 1 - soft(span(t, 0.6, 1)),
  });
  return cutout(
    {
      puff: { art: puff() },
      ...Object.fromEntries(['a', 'b', 'c'].map((name) => [name, { art: feather() }])),
    },
    {
      animation: {
        seconds: 0.7,
        moves: {
          puff: (t) => ({ size: 0.4 + 1.1 * out(span(t, 0, 0.4)), alpha: 1 - soft(span(t, 0.25, 0.6)) }),
          a: flight(-50, -30, -200),
          b: flight(44, -44, 150),
          c: flight(24, 40, 230),
        },
      },
    },
    80,
  );
};

/** Shavings and stars round the child: new swords are ready. */
export const levelUp = () => {
  const rim = (r: number) => line(ell(0, 0, r, r * 0.42), '#fff6b8', 9);
  const places = [0, 72, 144, 216, 288];
  const stars = Object.fromEntries(
    places.map((_, i): [string, Cut] => [`star${i}`, { art: solid(star(5, 13, 6), '#ffd23e', { s: 2, w: 4 }) }]),
  );
  const round = (i: number, t: number, r: number, y: number): Move => {
    const a = ((places[i]! + t * 300) * Math.PI) / 180;
    return { x: Math.cos(a) * r, y: y + Math.sin(a) * r * 0.42 };
  };
  return cutout(
    { ring: { art: rim(60), y: 44 }, ...stars },
    {
      appear: {
        seconds: 0.8,
        moves: {
          ring: (t) => ({ size: 0.3 + out(t), alpha: 1 - soft(span(t, 0.5, 1)) }),
          ...Object.fromEntries(
            places.map((_, i) => [
              `star${i}`,
              (t: number) => ({ ...round(i, t, 66 * out(t), 44 - 96 * out(t)), size: soft(span(t, 0, 0.2)) }),
            ]),
          ),
        },
      },
      die: {
        seconds: 0.4,
        moves: {
          ring: () => hidden,
          ...Object.fromEntries(
            places.map((_, i) => [
              `star${i}`,
              (t: number) => ({ ...round(i, 1 + t * 0.4, 66 + 30 * t, -52 - 30 * t), alpha: 1 - t }),
            ]),
          ),
        },
      },
    },
    120,
  );
};

/**
 * A piece of night is pulled across the window, the clock rings, and somebody comes yawning. It ends empty, because the
 * game never takes it away.
 */
export const bedtime = () => {
  const night =
    flat('M-420 -92H420V92H-420Z', '#3a3f78') +
    line('M-420 -92H420M-420 92H420', INK, 7) +
    [
      [-330, -50, 9],
      [-210, 40, 6],
      [-90, -58, 7],
      [40, 52, 8],
      [330, 44, 7],
      [230, -62, 6],
    ]
      .map(([x, y, r]) => flat(star(4, r!, r! * 0.36, x, y), '#ffe98a'))
      .join('');
  const crescent = 'M12 -34C-24 -38 -44 -4 -26 20C-12 38 18 36 30 18C4 20 -10 -12 12 -34Z';
  const moon = flat(crescent, '#ffe98a') + line(crescent, INK, 5.5);
  const body = [6, 5, 4, 3, 2, 1, 0].map((i) => put(sleeves[0]!, -54 - i * 30, 16, 0, 1.2)).join('');
  const seen = (t: number) => soft(span(t, 0, 0.12)) * (1 - soft(span(t, 0.88, 1)));
  return cutout(
    {
      night: { art: night },
      moon: { art: moon, x: 286, y: -4 },
      clock: { art: put(clock(), 0, 0, 0, 0.84), x: 150 },
      dragon: { art: body + put(headPicture('tired', { bubble: 0 }), 0, 0, 0, 1.25) },
      yawn: { art: body + put(headPicture('shut', { bubble: 0, jaw: 28 }), 0, 0, -6, 1.3) },
      asleep: { art: body + put(headPicture('shut', { bubble: 0 }), 0, 0, 5, 1.25) },
      snore: {
        parent: 'asleep',
        art: flat(ell(20, 0, 22), '#d9f4ff', 0.75) + line(ell(20, 0, 22), '#fff', 4),
        x: 92,
        y: 14,
      },
    },
    {
      // Fast asleep, and pulled home by the tail.
      over: {
        seconds: 1.7,
        only: true,
        moves: {
          night: (t) => ({ sy: seen(t), size: 1, alpha: seen(t) > 0.01 ? 1 : 0 }),
          moon: (t) => ({ size: seen(t), turn: -8 * Math.sin(t * 9) }),
          clock: (t) => ({ size: seen(t) }),
          asleep: (t) => ({ x: -60 - 720 * soft(span(t, 0.35, 1)), y: 4, alpha: seen(t) > 0.5 ? 1 : 0 }),
          snore: (t) => ({ size: 0.75 - 0.55 * Math.cos(t * 6 * Math.PI) }),
        },
      },
      animation: {
        seconds: 2.6,
        only: true,
        moves: {
          night: (t) => ({ sy: seen(t), size: 1, alpha: seen(t) > 0.01 ? 1 : 0 }),
          moon: (t) => ({ size: seen(t), turn: 8 * Math.sin(t * 9) }),
          clock: (t) => ({ size: seen(t), turn: t < 0.6 ? 12 * Math.sin(t * 120) : 0 }),
          dragon: (t) =>
            t < 0.42 || t > 0.72
              ? { x: -640 + 520 * out(span(t, 0.08, 0.34)) - 640 * span(t, 0.8, 1) ** 2, y: 4 }
              : hidden,
          yawn: (t) =>
            t >= 0.42 && t <= 0.72
              ? { x: -120, y: 4, size: 1 + 0.05 * Math.sin(span(t, 0.42, 0.72) * Math.PI) }
              : hidden,
        },
      },
    },
    220,
  );
};
