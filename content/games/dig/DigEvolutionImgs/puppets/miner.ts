import { middle } from '@content/figures/ages/middle';
import { character, draw } from '@content/figures/Figure';
import type { Draw } from '@content/figures/look';
import { blob, box, ell, flat, line, solid } from '@content/figures/paint';
import type { Puppet } from '@tools/build/types';

/** Her lamp is the mole's. */
const helmet: Draw = (c) =>
  solid(blob('-36,-40* -34,-66 -8,-80 20,-76 38,-56 40,-42* 2,-50'), c.gold, { hl: [-12, -68, 9, 5, -16] }) +
  solid(ell(27, -58, 9.5), '#fff8d0', { s: 0, w: 4.5 });

const miner = character(middle, {
  ...middle.army[1],
  hat: helmet,
  hair: '#c8553a',
  beard: undefined,
  cloth: '#4b8fd0',
  mood: 'brave',
  mouth: 'grin',
  hold: 'swing',
});
const WITHOUT = ['weapon', 'shield', 'ammo', 'armF'];
const body = draw(
  miner,
  'idle',
  0,
  Object.keys(miner.parts).filter((name) => !WITHOUT.includes(name)),
);

const ARM = 36;
const SHOULDER = { x: 4, y: 62 };
const WHEEL = { x: 66, y: 56 };
const PEG = 19;

/** From shoulder to peg, whichever way the wheel turns. */
const reach = (turn: number) => {
  const a = (turn * Math.PI) / 180;
  const [x, y] = [WHEEL.x - SHOULDER.x + PEG * Math.cos(a), WHEEL.y - SHOULDER.y + PEG * Math.sin(a)];
  return { angle: (Math.atan2(y, x) * 180) / Math.PI, sx: Math.hypot(x, y) / ARM };
};

const wood = '#c98846';
const stand = solid(box(-9, -58, 18, 58, 5), wood, { s: 4 }) + solid(box(-24, -10, 48, 12, 5), wood, { s: 4 });
const wheel =
  solid(ell(0, 0, 31), '#a86c38', { s: 6 }) +
  solid(ell(0, 0, 21), '#e3a863', { s: 3, w: 4 }) +
  line('M-29 0H29M0 -29V29', '#3a2618', 4) +
  solid(ell(0, 0, 8), '#c3ccd6', { s: 2, w: 4.5 }) +
  solid(ell(PEG, 0, 6.5), '#c3ccd6', { s: 0, w: 4 });
const arm =
  line(`M0 0H${ARM}`, '#3a2618', 19) +
  line(`M0 0H${ARM * 0.62}`, '#4b8fd0', 10) +
  line(`M${ARM * 0.66} 0H${ARM}`, '#ffd2ab', 10);

export default {
  miner: {
    page: 'mine',
    pictures: {
      stand: { svg: stand },
      wheel: { svg: wheel },
      body: { svg: body },
      arm: { svg: arm },
      shadow: { svg: flat(ell(30, 0, 70, 9), '#3a2618', 0.2) },
    },
    bones: [
      { name: 'shadow', parent: null, x: 0, y: 0, angle: 0 },
      { name: 'stand', parent: null, x: WHEEL.x, y: 0, angle: 0 },
      { name: 'wheel', parent: null, ...WHEEL, angle: 0 },
      { name: 'body', parent: null, x: 0, y: 0, angle: 0 },
      { name: 'arm', parent: null, ...SHOULDER, angle: 0 },
    ],
    slots: ['shadow', 'stand', 'wheel', 'body', 'arm'].map((name) => ({ name, bone: name, picture: name })),
    clips: {
      idle: {
        duration: 1.2,
        loop: true,
        bones: {
          body: (t) => ({ sy: 1 + 0.018 * Math.sin(t * 2 * Math.PI) }),
          wheel: () => ({ angle: 20 }),
          arm: () => reach(20),
        },
      },
      // Runs backwards while the rope comes in: the same turn the other way round.
      atk: {
        duration: 0.7,
        loop: true,
        bones: {
          body: (t) => ({ angle: -3 - 4 * Math.cos(t * 2 * Math.PI), y: 1.5 * Math.sin(t * 2 * Math.PI) }),
          wheel: (t) => ({ angle: 20 - 360 * t }),
          arm: (t) => reach(20 - 360 * t),
        },
      },
    },
    height: 150,
  },
} satisfies Record<string, Puppet>;
