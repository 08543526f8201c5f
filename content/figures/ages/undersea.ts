/*
 * Draws the diving gear, sea creatures and teapot crab of one army and exports them as a table.
 * The drawing functions turn a look into a string of markup, painted in the order in which it is
 * joined. Several pictures take their main colour from accent, which is set per army entry and not
 * in the shared look, so a weapon or mount moved to another entry changes colour. The crab is a
 * rig with bones, layered parts and its own poses.
 */
import { beastFace, moody } from '../face';
import type { Age, Draw, Look, Mount } from '../look';
import { blob, box, cord, dark, each, ell, flat, INK, light, line, poly, put, solid, star, tuft } from '../paint';
import { bareArm, bareFoot, glove, limb, TORSO } from '../wardrobe';

/**
 * The weights are joined on after the suit and not put into inner with the belt, as they stick out
 * over it: they run from y -15 to 3, the belt from -10 to -1.
 */
const divingSuit: Draw = (c) =>
  solid(blob('-22,7 -27,-14 -20,-38 0,-44 20,-38 27,-14 22,7'), c.cloth, {
    s: 6,
    inner: flat(box(-34, -10, 70, 9, 0), c.leather) + line('M-34 -10H34M-34 -1H34', INK, 2.5),
  }) + each([-12, 8], (x) => solid(box(x, -15, 13, 18, 4), c.iron, { s: 3, w: 4 }));

/**
 * The shaft reaches down to y 20 and the boot starts at 12, so the boot, painted second, hides the
 * shaft's lower end.
 */
const leadBoot: Draw = (c) =>
  solid(box(-9, -4, 18, 24, 7), c.cloth, { s: 4 }) +
  solid(blob('-12,12* 11,12* 11,18 17,23 18,32* -12,32*'), c.gold, { s: 4, inner: line('M-14 25H20', INK, 3) });

/** Windows on all sides and a starfish that moved in on top. */
const divingHelmet: Draw = (c) =>
  put(solid(star(5, 21, 10), c.t, { s: 4, w: 4.5, hl: [-4, -9, 3, 2] }), -14, -91, -14) +
  solid(box(-58, -50, 22, 30, 7), c.gold, { s: 4 }) +
  solid(blob('-45,-36 -32,-72 2,-84 36,-72 46,-36 32,0 2,8 -32,0'), c.gold, { s: 8, hl: [-24, -62, 9, 5, -40] }) +
  solid(ell(20, -27, 32, 31), light(c.gold, 0.4), { s: 4, w: 4.5 }) +
  each([-150, -90, -30, 30, 90, 150], (turn) => {
    // Math.cos and Math.sin expect radians, while the list is in degrees, in steps of 60.
    const a = (turn * Math.PI) / 180;
    // The bolts run along the middle of the window frame: 28.5 is halfway between the radii 32 and
    // 25, and 27.5 halfway between 31 and 24. For a turn of -90 the bolt lands at 20,-54.5, at the
    // very top. Change the frame or the pane and these two radii must be worked out again.
    return flat(ell(20 + Math.cos(a) * 28.5, -27 + Math.sin(a) * 27.5, 2.2), INK);
  }) +
  solid(ell(19, -27, 25, 24), c.skin, { s: 4, w: 4.5 }) +
  solid(box(-40, -1, 84, 15, 7), c.t, { s: 4, hl: [-26, 3, 8, 2.2] });

/** A real one. It would rather be elsewhere. */
const swordfish: Draw = (c) =>
  solid(blob('0,6* -20,24* -10,8 -4,-4 4,-4 10,8 20,24*'), c.accent, { s: 3, w: 4.5 }) +
  solid(poly('-4,-56 0,-104 4,-56'), c.steel, { s: 2, w: 4.5 }) +
  solid(blob('-9,-26* -30,-46* -14,-48 -8,-46*'), c.accent, { s: 3, w: 4.5 }) +
  solid(blob('-6,2 -15,-20 -14,-44 0,-64 14,-44 15,-20 6,2'), c.accent, {
    inner: flat(blob('4,10 8,-20 5,-70 30,-60 30,10'), '#fff0d6'),
    hl: [-7, -34, 2.5, 8],
  }) +
  solid(ell(3, -44, 7, 7.5), '#fff', { s: 0, w: 3 }) +
  flat(ell(4, -45.5, 3, 3.4), INK) +
  line('M-12 -12Q-4 -8 0 -14', dark(c.accent, 0.4), 3);

/**
 * The foot of the shell is painted first so that the shell overlaps it. The five ribs start from
 * the same point, 1,32, and fan out from there; move that point in all five or the fan falls
 * apart.
 */
const scallop: Draw = (c) =>
  solid(blob('-6,28* -12,34* 14,34* 8,28*'), dark(c.t, 0.2), { s: 0 }) +
  solid(tuft('1,34 -18,22 -29,4 -30,-12 -20,-25 -7,-31 9,-31 22,-25 32,-12 31,4 20,22', 0.2), c.t, {
    s: 6,
    inner: line('M1 32L-30 -6M1 32L-18 -30M1 32V-36M1 32L20 -30M1 32L32 -6', dark(c.t, 0.4), 3.5),
    hl: [-16, -12, 3, 6, 20],
  });

/**
 * The stripes are 7 high and start 14 apart, at -32, -18 and -4, which leaves linen gaps of 7
 * between them. The swimming ring comes last because it goes around the suit and is wider than it.
 */
const swimsuit: Draw = (c) =>
  solid(blob(TORSO), c.skin) +
  solid(blob('-17,-30 -8,-42* -4,-34 8,-34 12,-42* 20,-28 23,-14 20,7 -20,7 -23,-14'), c.linen, {
    s: 4,
    inner: each([-32, -18, -4], (y) => flat(box(-30, y, 60, 7, 0), c.accent)),
  }) +
  solid(ell(1, 2, 32, 11), c.t, { s: 5, inner: line('M-22 -9L-16 14M4 -9L4 14M22 -9L20 14', '#fff', 8) });

/** An octopus that holds on with all it has. */
const octopus: Draw = (c) => {
  // Four separate strokes in one path, a new one starting at each M, so a single cord call draws
  // them with the same colour and width.
  const arms =
    'M-26 -44Q-46 -42 -52 -28Q-56 -14 -44 -12M-30 -52Q-60 -58 -66 -42M32 -48Q50 -46 54 -58Q56 -68 46 -70M-18 -42Q-32 -22 -28 -8Q-24 2 -16 -4';
  // The arms go first so that the body covers the places where they begin. The eyes and brows have
  // to follow the body, or it would hide them.
  return (
    cord(arms, c.t, 9, 9) +
    solid(
      blob('-38,-40* -34,-56 -42,-84 -24,-110 6,-116 36,-104 46,-78 36,-56 42,-42* 30,-50 20,-42 8,-52 -4,-42 -16,-50'),
      c.t,
      {
        s: 8,
        hl: [-20, -92, 8, 11, 30],
        inner: each(
          [
            [-30, -62, 4],
            [-22, -74, 3],
            [-14, -104, 4],
            [-2, -108, 3],
          ],
          ([x, y, r]) => flat(ell(x, y, r), dark(c.t, 0.3)),
        ),
      },
    ) +
    solid(ell(6, -74, 8, 9), '#fff', { s: 0, w: 3.5 }) +
    solid(ell(27, -75, 7.5, 8.5), '#fff', { s: 0, w: 3.5 }) +
    flat(ell(9, -72, 3.6, 4.6), INK) +
    flat(ell(29, -73, 3.4, 4.4), INK) +
    line('M-2 -84L13 -82M21 -83L35 -85', INK, 4.5) +
    solid(ell(19, -61, 4.5, 4), dark(c.t, 0.35), { s: 0, w: 3 })
  );
};

/**
 * The spikes step 18 to the right and 9 up, along the slope of the shell's back. They are painted
 * before the shell, which covers their bases. The pink opening faces right, the same way as the
 * muzzles of the other guns.
 */
const conch: Draw = (c) =>
  each(
    [
      [2, -15, -12],
      [20, -24, -4],
      [38, -33, 8],
    ],
    ([x, y, turn]) => put(solid(poly('-8,6 0,-13 8,6'), c.accent, { s: 0, w: 4.5 }), x, y, turn),
  ) +
  solid(blob('-40,14* -22,-6 4,-17 30,-28 54,-34* 66,-12 58,18* 30,14 0,12 -20,14'), c.accent, {
    s: 6,
    hl: [18, -17, 9, 3, -22],
    inner: line('M-20 -10Q-12 4 -16 18M-2 -18Q8 0 4 18M20 -28Q32 -6 28 20', dark(c.accent, 0.35), 3.5),
  }) +
  solid(ell(58, -8, 12, 27), '#ff9ab0', { s: 0, inner: flat(ell(61, -7, 7, 19), dark('#ff9ab0', 0.45)) });

/**
 * Centred on 0,0 since it is used as a bullet, and drawn without a look, so its colours don't
 * depend on who fires it.
 */
const bubble: Draw = () =>
  flat(ell(0, 0, 15), '#c8f4ff', 0.45) +
  line(ell(0, 0, 15), INK, 4) +
  line('M-8 -4Q-6 -9 -1 -10', '#fff', 4) +
  flat(ell(6, 6, 2.4), '#fff', 0.8);

/** The teapot's lid, worn as a hat by him who lives in the pot. */
const lid: Draw = (c) =>
  solid(ell(4, -80, 9, 8), c.gold, { s: 3, w: 4.5, hl: [1, -83, 2.5, 2] }) +
  solid(blob('-42,-46* -34,-62 -12,-73 18,-73 38,-62 47,-46* 24,-52 0,-53 -22,-51'), c.linen, {
    s: 5,
    inner: each([-26, -8, 12, 30], (x) => flat(ell(x, -61, 4.5), c.t)),
  }) +
  solid(blob('-47,-40* -48,-50* -20,-55 24,-55 52,-50* 52,-40* 24,-46 -18,-46'), c.gold, { s: 2, w: 4 });

/**
 * The handle's top, at y -56, lies under the bowl, whose lower edge is at -70 + 19 = -51. This
 * overlap of 5 hides the joint, so the bowl has to come second.
 */
const spoon: Draw = (c) =>
  solid(box(-4, -56, 8, 74, 4), c.steel, { s: 2, w: 4.5 }) +
  solid(ell(0, -70, 14, 19), c.steel, {
    s: 5,
    inner: flat(ell(1, -69, 8.5, 13), dark(c.steel, 0.22)),
    hl: [-8, -78, 2.5, 6, 10],
  });

/**
 * The torso is filled with cloth directly, without skin beneath, as this shirt leaves no part of
 * it bare.
 */
const sailor: Draw = (c) =>
  solid(blob(TORSO), c.cloth) + solid(blob('-17,-40* 0,-24 20,-42* 14,-48 -10,-49'), c.t, { s: 3, w: 4 });

/** A hermit crab that found a teapot. */
const teapotCrab = (c: Look): Mount => {
  const leg = solid(blob('-7,-8 8,-8 16,8 10,30* 2,12 -6,4'), c.accent, { s: 4 });
  // The mirror image of leg: the same points with the sign of x turned round, so 16,8 becomes
  // -16,8. Reshape one and the other must be changed by hand. The left bones, m1 and m3, use this
  // one, so that the feet point outwards on both sides.
  const backLeg = solid(blob('7,-8 -8,-8 -16,8 -10,30* -2,12 6,4'), c.accent, { s: 4 });
  // Drawn once and used twice: as the front claw on layer 86 and, on the bone called tail, as the
  // far claw on layer 0.5 behind everything else of the crab.
  const claw =
    solid(box(-6, -7, 26, 14, 7), c.accent, { s: 3 }) +
    solid(blob('14,-4 14,-26 34,-36 56,-26 62,-10* 44,-12 38,-4* 50,2 58,2* 46,20 24,18'), c.accent, {
      s: 6,
      hl: [24, -24, 6, 3, -30],
    });
  // One name for the china, so that handle, spout, belly and dots stay the same colour. The handle
  // is an open stroke and gets its outline by being drawn twice, 19 wide in ink and then 9 wide in
  // this colour, which leaves a rim of 5 on either side.
  const pot = c.linen;
  // Head, claws and legs hang from root and not from the pot, so they can move without taking the
  // pot and its rider along. In the breath and step poses the claws turn opposite ways, as with -8
  // and 8 in stepA. When the crab is knocked out, its face loses the white eyeballs and the
  // mouth's middle point moves above its ends, which turns the smile upside down.
  return {
    gait: 'beast',
    hold: 'swing',
    seat: { bone: 'mount', x: -2, y: -48, scale: 0.8 },
    legs: 'none',
    bones: {
      mount: { parent: 'root', x: -20, y: -58 },
      mhead: { parent: 'root', x: 36, y: -34 },
      tail: { parent: 'root', x: 50, y: -34 },
      claw: { parent: 'root', x: 42, y: -28 },
      m1: { parent: 'root', x: -34, y: -29 },
      m2: { parent: 'root', x: 30, y: -29 },
      m3: { parent: 'root', x: -14, y: -29 },
      m4: { parent: 'root', x: 12, y: -29 },
    },
    keys: {
      breath: { claw: -6, tail: 5 },
      stepA: { claw: -8, tail: 8 },
      stepB: { claw: 8, tail: -8 },
      windup: { claw: [-46, -8, -6], tail: [-30, 0, -4], body: 0 },
      hit: { claw: [14, 16, 4], tail: [6, 12, 0] },
      dead: {
        claw: [40, 4, 10],
        tail: [30, 4, 8],
        m1: [60, -4, 12],
        m2: [-60, 4, 12],
        m3: [40, 0, 12],
        m4: [-40, 0, 12],
      },
    },
    parts: {
      tail: { layer: 0.5, art: claw },
      m1: { layer: 1, art: backLeg },
      m2: { layer: 1, art: leg },
      m3: { layer: 84, art: backLeg },
      m4: { layer: 84, art: leg },
      mount: {
        layer: 82,
        art:
          line('M-46 -26Q-84 -34 -78 -2Q-72 22 -44 16', INK, 19) +
          line('M-46 -26Q-84 -34 -78 -2Q-72 22 -44 16', pot, 9) +
          solid(blob('38,6* 58,-2 66,-30 82,-48* 94,-40* 84,-18 76,12 44,28*'), pot, { s: 5 }) +
          solid(blob('-56,0 -46,-34 -24,-50* 26,-50* 48,-34 58,0 44,30 0,40 -42,30'), pot, {
            s: 10,
            hl: [-36, -22, 5, 12, 24],
            inner:
              flat(blob('-70,-6* 0,2 70,-6* 70,14* 0,22 -70,14*'), c.t) +
              each([-40, -14, 12, 38], (x) => flat(ell(x, 7, 5), pot)),
          }) +
          solid(box(-32, -56, 66, 12, 6), c.gold, { s: 3, w: 4.5 }),
      },
      mhead: {
        layer: 85,
        art:
          cord('M-4 -14V-34M18 -14V-32', c.accent, 4, 7) +
          solid(blob('-30,0 -20,-20 8,-24 32,-14 36,4 22,18 -14,20'), c.accent, { s: 6, hl: [-10, -13, 6, 3, -20] }),
      },
      mface: moody(
        85.1,
        (mood) =>
          (mood === 'ko'
            ? ''
            : solid(ell(-4, -40, 8.5), '#fff', { s: 0, w: 4 }) + solid(ell(18, -38, 8), '#fff', { s: 0, w: 4 })) +
          put(beastFace(-4, 18, 0, mood), 0, -38) +
          line(mood === 'ko' ? 'M4 6Q12 0 20 6' : 'M4 3Q12 10 20 3', INK, 3.5),
        'mhead',
      ),
      claw: { layer: 86, art: claw },
    },
  };
};

/**
 * The look holds plain colours where a list would also do. The second entry brings its own top,
 * arms and legs because a swimmer wears none of the diving gear. The helmet paints its window in
 * the skin colour, and that is where the face belongs; hence faceInHat beside it.
 */
export const undersea: Age = {
  name: 'undersea',
  look: {
    cloth: '#d9a85f',
    metal: '#ffc933',
    top: divingSuit,
    arms: glove,
    legs: leadBoot,
    hair: '#7a4a2c',
  },
  army: [
    {
      skin: 'tan',
      bulk: 1.15,
      hat: divingHelmet,
      faceInHat: true,
      stache: true,
      weapon: swordfish,
      shield: scallop,
      accent: '#7f9a9c',
    },
    {
      skin: 'light',
      bulk: 0.94,
      hat: octopus,
      hair: '#7a4a2c',
      mood: 'wow',
      mouth: 'o',
      top: swimsuit,
      arms: bareArm,
      legs: bareFoot,
      accent: '#ffb75e',
      weapon: conch,
      hold: 'gun',
      bullet: bubble,
    },
    {
      skin: 'brown',
      hat: lid,
      hair: '#f4efe4',
      brow: '#d8cdbd',
      beard: 'full',
      top: sailor,
      // Wrapped in a function because the cuff takes its colour from c.t, which is known only once
      // a look is passed in.
      arms: (c) => limb(c, { cuff: c.t }),
      cloth: '#8a6a9c',
      accent: '#ff9350',
      weapon: spoon,
      mount: teapotCrab,
    },
  ],
};
