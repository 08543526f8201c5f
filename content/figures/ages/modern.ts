/*
 * Outfits two foot soldiers and a tank crew member. The exported look supplies cloth, metal and
 * default clothes, and the entries add hats, weapons and shots. `tank` returns a rig in which
 * hull, turret and barrel form a chain of bones, with the wheels and tread apart on the root.
 * Darker and lighter tones are worked out from the given colour with `dark` and `light`, so
 * camouflage, hull and tube change along with `cloth`.
 */
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, dark, each, ell, flat, INK, light, line, poly, put, solid, star } from '../paint';
import { belt, boot, ear, longSleeve, strap } from '../wardrobe';

/**
 * Patches are a darker shade of `c.cloth`, so they suit whichever of the four cloth colours is in
 * use. The neckerchief is added last, over the top edge of the shirt.
 */
const fatigues: Draw = (c) =>
  solid(blob('-20,8 -23,-16 -17,-38 0,-44 17,-38 23,-16 21,8'), c.cloth, {
    inner:
      each(
        [
          [-14, -30, 7, 4],
          [8, -34, 6, 4],
          [-6, -16, 6, 4],
          [16, -18, 5, 5],
        ],
        ([x, y, rx, ry]) => flat(ell(x, y, rx, ry), dark(c.cloth, 0.28)),
      ) + belt('#5d4a34', c.steel),
  }) +
  solid(box(-14, -22, 12, 10, 3), light(c.cloth, 0.2), { s: 2, w: 3 }) +
  solid(blob('-17,-40* 0,-30 20,-42* 14,-48 -10,-49'), c.t, { s: 3, w: 4 });

/** The ace of hearts behind the band brings luck. */
const steelHelmet: Draw = (c) =>
  strap() +
  ear(c) +
  solid(blob('-33,-24* -45,-28 -42,-58 -24,-80 6,-86 34,-76 47,-54 50,-40* 28,-47 4,-48 -16,-42 -26,-32'), c.cloth, {
    s: 7,
    hl: [-18, -70, 9, 4.5, -32],
    inner:
      line('M-52 -44Q-20 -64 6 -64Q34 -64 56 -50', INK, 15) + line('M-52 -44Q-20 -64 6 -64Q34 -64 56 -50', c.t, 10),
  }) +
  put(
    solid(box(-7, -10, 14, 19, 3), '#fff', {
      s: 0,
      w: 3.5,
      inner: flat(blob('0,5* -5,-1 -2.5,-5 0,-2* 2.5,-5 5,-1'), '#ff5a4d'),
    }),
    -14,
    -64,
    -20,
  );

const beret: Draw = (c) =>
  ear(c) +
  solid(blob('-30,-44 -24,-28* -32,-24 -38,-42*'), c.hair, { s: 0 }) +
  solid(blob('-36,-42* -58,-50 -54,-70 -24,-80 12,-78 36,-64 41,-48* 20,-52 -8,-50'), c.t, {
    s: 6,
    hl: [-28, -68, 9, 4.5, -20],
  }) +
  solid(star(5, 10, 5, 16, -62), c.gold, { s: 0, w: 3 });

/**
 * Rims reaching 10.5 to each side of x 6 and 27 touch at 16.5, so a wider rim needs new centres.
 * The highlight is set from `x` to follow its lens. The strap goes in before the lenses so that
 * they cover it.
 */
const goggles: Draw = (c) =>
  ear(c) +
  solid(blob('-20,-38* -14,-14 -18,-2* -34,-8 -40,-34 -32,-62 -8,-76 16,-76 36,-60 40,-44* 20,-50 -6,-48'), c.leather, {
    hl: [-20, -62, 7, 4, -30],
  }) +
  line('M-36 -52Q0 -64 36 -58', INK, 9) +
  each(
    [6, 27],
    (x) =>
      solid(ell(x, -57, 10.5, 9.5), c.gold, { s: 2, w: 4 }) +
      solid(ell(x, -57, 6.5, 5.8), '#8fe3ff', { s: 0, w: 2.5, hl: [x - 2, -59, 2, 1.4] }),
  );

const shovel: Draw = (c) =>
  solid(box(-4, -36, 8, 52, 4), c.wood, { s: 2 }) +
  solid(box(-12, 12, 24, 8, 4), c.wood, { s: 2 }) +
  solid(blob('-16,-36* 16,-36* 17,-56 0,-74 -17,-56'), c.iron, {
    hl: [-7, -52, 3, 7],
    inner: line('M0 -38V-56', dark(c.iron, 0.4), 3),
  });

const dustbinLid: Draw = (c) =>
  solid(ell(2, 0, 27, 28), c.steel, {
    s: 6,
    hl: [-10, -14, 6, 3, -40],
    inner: line(ell(2, 0, 18, 19), dark(c.steel, 0.4), 3),
  }) + solid(ell(2, 0, 8), c.t, { s: 2, w: 4 });

/**
 * The tube is 22 high from y -18, so its middle is at -7, the same -7 as in the `loaded` point of
 * its carrier. Shift the tube and that point has to follow.
 */
const bazooka: Draw = (c) =>
  solid(box(-46, -18, 104, 22, 6), c.cloth, {
    s: 6,
    hl: [-20, -13, 14, 2.5],
    inner: flat(box(-26, -20, 10, 30, 0), c.t) + flat(box(28, -20, 10, 30, 0), c.t),
  }) +
  solid(poly('-46,-22 -58,-28 -58,14 -46,8'), dark(c.cloth, 0.2), { s: 3 }) +
  solid(box(-5, 2, 9, 15, 3), '#5d4a34', { s: 0, w: 4 });

const rocket: Draw = () =>
  solid(poly('-20,-6 -32,-14 -32,14 -20,6'), '#5d4a40', { s: 0, w: 4 }) +
  solid(blob('-22,-9* 4,-11 20,-6 28,0 20,6 4,11 -22,9*'), '#ff8a3d', { s: 4, w: 4.5, hl: [2, -6, 6, 2, 12] });

const shell: Draw = (c) =>
  solid(blob('-18,-8* 6,-9 18,0 6,9 -18,8*'), c.gold, {
    s: 4,
    w: 4.5,
    inner: flat(box(-20, -12, 10, 24, 0), dark(c.gold)),
  });

const tank = (c: Look): Mount => {
  const patches = (...shapes: string[]) => each(shapes, (shape) => flat(blob(shape), dark(c.cloth)));
  // The cross looks the same after a half turn, in keeping with the spin of 180. One string serves
  // all four wheels, whose places come from the bones.
  const wheel =
    solid(ell(0, 0, 11), c.iron, { s: 2, w: 4, inner: line('M-11 0H11M0 -11V11', dark(c.iron, 0.4), 3) }) +
    flat(ell(0, 0, 3.5), INK);
  // Lower layers lie behind: the barrel at 81 tucks under the turret, the turret under the hull
  // and the hull under the tread, with the wheels on top at 86. The seat is on the turret, so the
  // crew moves with it, as the barrel does. The tread bone is at -22 and its box reaches 22 below,
  // which sets the tank on y 0. The tread's bars run from x -76 to 74 in steps of 10, enough to
  // cross the whole belt.
  return {
    gait: 'wheels',
    spin: { m1: 180, m2: 180, m3: 180, m4: 180 },
    seat: { bone: 'turret', x: -12, y: -14, scale: 0.82 },
    legs: 'none',
    hold: 'crew',
    bones: {
      tread: { parent: 'root', x: 0, y: -22 },
      m1: { parent: 'root', x: -46, y: -22 },
      m2: { parent: 'root', x: -16, y: -22 },
      m3: { parent: 'root', x: 14, y: -22 },
      m4: { parent: 'root', x: 44, y: -22 },
      mount: { parent: 'root', x: 0, y: -40 },
      turret: { parent: 'mount', x: -6, y: -20 },
      barrel: { parent: 'turret', x: 30, y: -16 },
    },
    parts: {
      m1: { layer: 86, art: wheel },
      m2: { layer: 86, art: wheel },
      m3: { layer: 86, art: wheel },
      m4: { layer: 86, art: wheel },
      tread: {
        layer: 85,
        art:
          solid(box(-74, -22, 146, 44, 22), '#59606b', {
            s: 0,
            inner: line(Array.from({ length: 16 }, (_, i) => `M${-76 + i * 10} -22V22`).join(''), '#3b3f49', 3),
          }) + solid(box(-63, -12, 124, 24, 12), '#3b3f49', { s: 0, w: 3.5 }),
      },
      mount: {
        layer: 83,
        art:
          solid(blob('-76,-2* -66,-24* 56,-24* 78,-6* 74,8* -74,8*'), c.cloth, {
            s: 7,
            hl: [-44, -18, 10, 2.5],
            inner: patches('-30,-30 -10,-10 -34,0 -54,-8', '30,-20 50,-14 40,2 18,-2'),
          }) + solid(ell(64, -7, 5), '#ffe88a', { s: 0, w: 3.5 }),
      },
      turret: {
        layer: 82,
        art:
          line('M-38 -26L-48 -84', INK, 4) +
          solid(poly('-48,-86 -82,-74 -45,-62'), c.t, { s: 3, w: 4.5 }) +
          solid(blob('-46,4* -42,-22 -22,-34 16,-34 36,-20 40,4*'), c.cloth, { s: 7, hl: [-26, -24, 8, 3, -20] }) +
          solid(box(-34, -38, 46, 9, 4), dark(c.cloth, 0.15), { s: 2, w: 4.5 }) +
          solid(star(5, 11, 5.5, -6, -12), c.t, { s: 0, w: 3.5 }),
      },
      barrel: {
        layer: 81,
        art: put(
          solid(box(-6, -9, 62, 18, 5), c.cloth) +
            solid(box(50, -13, 20, 26, 6), dark(c.cloth, 0.2), { s: 4 }) +
            solid(box(16, -11, 9, 22, 3), c.t, { s: 0, w: 4 }),
          0,
          0,
          -8,
        ),
      },
    },
  };
};

/**
 * `trousers` is a deeper version of `cloth` in the same order, for example '#7a9148' beside
 * '#8fa855', so change the two lists together. The third entry names no weapon; its shot is the
 * tank's shell.
 */
export const modern: Age = {
  name: 'modern',
  look: {
    cloth: ['#8fa855', '#d2ab68', '#8d93a8', '#e6e2d4'],
    metal: '#9aa5b2',
    top: fatigues,
    arms: longSleeve,
    legs: boot,
    hair: ['#6b432b', '#e9a23c', '#3b3346', '#b5552e'],
    trousers: ['#7a9148', '#b28d52', '#757b92', '#c4bfae'],
    shoes: '#5d4b40',
  },
  army: [
    { skin: 'light', bulk: 1.2, hat: steelHelmet, stache: true, weapon: shovel, shield: dustbinLid },
    {
      skin: 'brown',
      hat: beret,
      eyes: 'shades',
      mouth: 'gum',
      weapon: bazooka,
      hold: 'shoulder',
      bullet: rocket,
      loaded: [66, -7],
    },
    { skin: 'tan', hat: goggles, stache: true, mount: tank, bullet: shell },
  ],
};
