import { boxAround } from '@content/figures/bounds';
import { caught } from '@content/figures/gang/kinds';
import * as van from '@content/figures/gang/van';
import { blob, each, ell, flat, INK, line, put, solid, star, tuft } from '@content/figures/paint';
import { out, span } from '@content/games/shared/shooters/cutout';
import { hidden, type Motion, pieces } from '@content/games/shared/shooters/flipbook';
import { hitStar } from '@content/interface/draw/effects';
import type { Puppet } from '@tools/build/types';

const smoke =
  solid(tuft('-56,-8 -64,-38 -44,-62 -24,-92 6,-102 34,-90 52,-66 64,-38 56,-8 20,2 -20,2', 0.26), '#fffaf0', {
    s: 9,
    w: 5,
  }) + line('M-26 -52Q-10 -68 4 -54Q18 -68 30 -50M-14 -26Q0 -38 14 -26', '#d9cdb8', 5);
const twinkle = solid(star(4, 24, 7), '#fff6b8', { s: 0, w: 4.5 });
const puff: Motion = (t) => {
  const size = 0.5 + 0.75 * out(span(t, 0, 0.25));
  return { sx: size, sy: size, alpha: t === 0 ? 0 : 1 - span(t, 0.22, 0.45) };
};

const boots = [-18, 18]
  .map((x) => solid(blob(`${x - 10},-12* ${x + 10},-12* ${x + 12},0 ${x - 12},0`), '#8d93a6', { s: 3, w: 4.5 }))
  .join('');

/** Nobody is hurt: one runs home without his trousers, another sees the world from above. */
const gang = pieces(
  {
    runner: { art: boots + caught('wild') },
    flier: { art: `<g transform="translate(0 60)">${boots}${caught('dizzy')}</g>` },
    star: { art: twinkle, y: 330, x: 74 },
    smoke: { art: smoke },
  },
  {
    animation: {
      duration: 0.95,
      bones: {
        smoke: puff,
        runner: (t) => {
          const run = span(t, 0.3, 1);
          const step = Math.sin(run * Math.PI * 7);
          return {
            x: 10 * step,
            y: 190 * run * run + Math.abs(step) * 14,
            angle: step * 9,
            sx: 1 - 0.25 * run,
            sy: 1 - 0.25 * run,
            alpha: t < 0.1 ? 0 : 1 - span(t, 0.86, 1),
          };
        },
        flier: hidden,
        star: hidden,
      },
    },
    animation2: {
      duration: 0.85,
      bones: {
        smoke: puff,
        flier: (t) => {
          const up = span(t, 0.06, 0.8);
          const size = 1 - 0.82 * up;
          return {
            x: 74 * up,
            y: 60 + 270 * out(up),
            angle: -900 * up,
            sx: size,
            sy: size,
            alpha: t < 0.06 || up === 1 ? 0 : 1,
          };
        },
        star: (t) => {
          const size = Math.sin(span(t, 0.74, 1) * Math.PI) * 1.3;
          return { sx: size, sy: size, angle: 90 * t, alpha: size > 0 ? 1 : 0 };
        },
        runner: hidden,
      },
    },
  },
);

const shake =
  (by: number, speed = 1): Motion =>
  (t) => ({ y: by * Math.abs(Math.sin(t * Math.PI * 2 * speed)), angle: 0.5 * by * Math.sin(t * Math.PI * 2) });
const nothing = flat(ell(0, 0, 1), INK, 0.01);
const scar = put(van.cone(true), 0, 0);

/** The road is 96 below the van's middle. Skins are its stages: armour, no helmet, ice-cream van, freezer on wheels. */
const car = (() => {
  const dizzy: Motion = (t) => ({
    angle: 16 * Math.sin(t * Math.PI * 5) * (1 - t),
    x: 8 * Math.sin(t * Math.PI * 4) * (1 - t),
  });
  const built = pieces(
    {
      shadow: { art: flat(ell(0, 0, 122, 17), '#3a2618', 0.22), y: -88 },
      wheelL: { art: van.wheel, x: -78, y: -62 },
      wheelR: { art: van.wheel, x: 78, y: -62 },
      body: { art: van.body },
      driver: { art: put(van.driver, 0, 0, 0, 0.8), parent: 'body', y: 22 },
      pane: { art: van.pane, parent: 'body' },
      tub: { art: nothing, parent: 'body' },
      front: { art: van.front, parent: 'body' },
      cone: { art: scar, parent: 'body', y: 134 },
      helmet: { art: nothing, parent: 'body' },
      wings: { art: nothing, parent: 'body' },
      plough: { art: nothing, parent: 'body' },
    },
    {
      drive: {
        duration: 0.5,
        loop: true,
        bones: {
          body: shake(3),
          wheelL: shake(2, 2),
          wheelR: shake(2, 2),
          driver: (t) => ({ angle: 4 * Math.sin(t * Math.PI * 2) }),
          cone: (t) => ({ angle: 6 * Math.sin(t * Math.PI * 2 + 1) }),
        },
      },
      /** Thrown back; as long as the flight. */
      back: {
        duration: 1,
        bones: {
          body: (t) => ({
            angle: 11 * Math.sin(t * Math.PI * 5) * (1 - t),
            y: 26 * Math.sin(span(t, 0, 0.6) * Math.PI),
            sy: 1 + 0.08 * Math.sin(t * Math.PI * 4) * (1 - t),
          }),
          wheelL: (t) => ({ y: 18 * Math.sin(span(t, 0, 0.5) * Math.PI) }),
          wheelR: (t) => ({ y: 18 * Math.sin(span(t, 0.08, 0.58) * Math.PI) }),
          driver: dizzy,
          cone: dizzy,
        },
      },
      /** Only the freezer is left, and it has had enough. */
      beaten: {
        duration: 1.2,
        bones: {
          wheelL: (t) => ({ x: -120 * out(span(t, 0.1, 1)), angle: 400 * t }),
          wheelR: (t) => ({ x: 120 * out(span(t, 0.1, 1)), angle: -400 * t }),
          body: (t) => ({ y: -24 * span(t, 0.1, 0.3), sy: 1 - 0.14 * Math.sin(span(t, 0.2, 0.6) * Math.PI) }),
          driver: dizzy,
        },
      },
    },
    210,
  );
  const add = (name: string, art: string) => {
    built.pictures[name] = { svg: art, ...boxAround(art) };
    return name;
  };
  const none = add('none', nothing);
  const [helmet, wings, plough] = [
    add('helmet-on', van.helmet + van.slitEyes),
    add('wings-on', van.wings),
    add('plough-on', van.plough),
  ];
  const [tub, rider] = [add('tub-on', van.freezer + put(van.steering, 0, -22)), add('rider', put(van.driver, 0, -12))];
  built.skins = {
    stage1: { helmet, wings, plough, cone: none },
    stage2: { wings, plough, cone: none },
    stage3: {},
    stage4: { body: none, pane: none, front: none, cone: none, tub, driver: rider },
  };
  return built;
})();

/** What flies off when a stage is lost: clip "1" the helmet, "2" the plough, "3" the whole van around its driver. */
const armour = (() => {
  const off =
    (from: number, dx: number, up: number, turn: number): Motion =>
    (t) => {
      const part = span(t, from, 1);
      return {
        x: dx * part,
        y: 4 * up * part * (1 - part) - 120 * part * part,
        angle: turn * part,
        alpha: 1 - span(t, 0.75, 1),
      };
    };
  const only = (moves: Record<string, Motion>) =>
    Object.fromEntries(['helmet', 'wings', 'plough', 'body', 'cone'].map((name) => [name, moves[name] ?? hidden]));
  return pieces(
    {
      body: { art: van.body + van.front },
      cone: { art: van.cone(true), y: 134 },
      helmet: { art: van.helmet },
      wings: { art: van.wings },
      plough: { art: van.plough },
    },
    {
      1: { duration: 0.9, bones: only({ helmet: off(0, 150, 150, -260) }) },
      2: { duration: 0.9, bones: only({ plough: off(0, -130, 90, 200), wings: off(0.05, 140, 130, -240) }) },
      3: { duration: 0.9, bones: only({ body: off(0, 120, 140, -150), cone: off(0, -130, 190, 420) }) },
    },
  );
})();

/** Where a shot lands: a star, and a crumb or two. */
const hit = pieces(
  {
    crumbs: { art: each([-26, 0, 24], (x, i) => flat(ell(x, i % 2 ? -22 : 10, 5), '#ffe3b0')) },
    star: { art: hitStar(30) },
  },
  {
    animation: {
      duration: 0.26,
      bones: {
        star: (t) => ({ sx: 0.5 + 0.7 * out(t), sy: 0.5 + 0.7 * out(t), angle: 40 * t, alpha: 1 - span(t, 0.55, 1) }),
        crumbs: (t) => ({ sx: 0.6 + t, sy: 0.6 + t, alpha: 1 - span(t, 0.5, 1) }),
      },
    },
  },
  60,
);

/** The start: Amy rings for cake, and the whole street hears it. */
const bell = pieces(
  {
    waves: {
      art: each([-1, 1], (side) =>
        line(
          `M${side * 96} -40Q${side * 118} 0 ${side * 96} 40M${side * 124} -58Q${side * 154} 0 ${side * 124} 58`,
          '#fff6b8',
          11,
        ),
      ),
      y: 10,
    },
    clapper: { art: solid(ell(0, 62, 17), '#a96f3c', { s: 4, w: 6 }), y: 20 },
    bell: {
      art:
        line(ell(0, -92, 17), INK, 17) +
        line(ell(0, -92, 17), '#ffc933', 7) +
        solid(blob('-74,48* -52,20 -46,-40 -22,-74 22,-74 46,-40 52,20 74,48* 0,60'), '#ffc933', {
          s: 14,
          w: 7,
          hl: [-24, -30, 8, 22, 12],
        }),
      y: 20,
    },
  },
  {
    animation: {
      duration: 1.2,
      bones: {
        bell: (t) => ({
          angle: 26 * Math.sin(t * Math.PI * 8) * (1 - t),
          sx: out(span(t, 0, 0.12)),
          sy: out(span(t, 0, 0.12)),
          alpha: 1 - span(t, 0.85, 1),
        }),
        clapper: (t) => ({
          x: 26 * Math.sin(t * Math.PI * 8 - 1) * (1 - t),
          alpha: span(t, 0.08, 0.12) - span(t, 0.85, 1),
        }),
        waves: (t) => ({
          sx: 0.8 + 0.4 * ((t * 5) % 1),
          sy: 0.8 + 0.4 * ((t * 5) % 1),
          alpha: t < 0.12 || t > 0.8 ? 0 : 1 - ((t * 5) % 1),
        }),
      },
    },
  },
);

export default { gang, car, armour, hit, start: bell } satisfies Record<string, Puppet>;
