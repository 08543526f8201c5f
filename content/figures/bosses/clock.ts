/*
 * Draws a grandfather clock in slippers as a boss, with a pendulum for a weapon. Arms, face and
 * the general movement come from the giant helpers; the skeleton is largely replaced to suit a
 * tall case, and one new bone, bob, swings inside it. The poses given here add that swing and the
 * motion of the bird, which rides on the hat bone. Bones not listed, such as the forearms and the
 * weapon, stay attached through the names of their parents.
 */
import { TEAMS, type Team } from '../look';
import { blob, box, cord, dark, each, ell, flat, INK, light, line, poly, put, solid } from '../paint';
import { arms, big, giant, giantFace, tongue } from './giant';

const WOOD = '#a9683c';
/**
 * Serves as the cuffs too, and as the face's skin it is the base from which the nose colour is
 * mixed.
 */
const DIAL = '#fff3d6';
const GOLD = '#ffc933';
const SLEEVE = '#7b5a86';

/** Time flies. This is what it looks like when it lands. */
const pendulum = (t: string) =>
  big(box(-9, -150, 18, 206, 8), GOLD, { s: 5, w: 7 }) +
  big(ell(0, -194, 62, 60), GOLD, { s: 14, hl: [-26, -220, 12, 7, -35] }) +
  solid(ell(0, -194, 36, 35), t, { s: 6, w: 6 }) +
  big(box(-24, -52, 48, 16, 6), t, { s: 4, w: 7 });

/**
 * The slipper is painted over the lower end of the striped leg. Its sole at y 76 cancels the leg
 * bone's -76, so it stands at 0.
 */
const slipper = (t: string) =>
  big(box(-26, -34, 52, 92, 12), '#efe2f0', {
    s: 9,
    inner: line('M-40 -10H40M-40 14H40M-40 38H40', dark('#efe2f0', 0.3), 7),
  }) +
  big(blob('-38,76* -40,44 -6,30 34,40 66,54 70,76*'), t, { s: 8 }) +
  solid(ell(46, 44, 16), '#fff', { s: 4, w: 7 });

/**
 * The spring comes first so that the body hides its upper end. Placed at y -224 and enlarged 1.25
 * times, the spring's foot at 20 lands near -199, lower than the roof's peak at -236. The hat's
 * layer of 45 is less than the head's 50.
 */
const cuckoo = () =>
  cord('M-6 20L-18 8L10 -2L-14 -12', '#cdd8e2', 5, 7) +
  solid(blob('-26,-26 -14,-50 14,-52 28,-32 20,-10 -12,-8'), '#ffe071', { s: 6, w: 6 }) +
  solid(blob('22,-40* 48,-32* 24,-22*'), '#ff9d3c', { s: 0, w: 5 }) +
  flat(ell(12, -36, 4, 5), INK);

export function clock(team: Team) {
  const t = TEAMS[team];
  // The root is restated with 0.78 because the case is taller: the head joint lies at -92 - 226 =
  // -318, and 318 * 0.78 is about 248, much the same as 288 * 0.86 for the shared skeleton. The
  // bob hangs at x 6, the middle of the window that runs from -52 to 64. On the dial, turn % 90 is
  // 0 for 0, 90, 180 and 270, which get the larger marks; the other eight get the small ones.
  return giant({
    bones: {
      root: { parent: null, x: 0, y: 0, scale: 0.78 },
      body: { parent: 'crew', x: 0, y: -92 },
      head: { parent: 'body', x: 0, y: -226 },
      bob: { parent: 'body', x: 6, y: -176 },
      legB: { parent: 'crew', x: 46, y: -76 },
      legF: { parent: 'crew', x: -48, y: -76 },
      armB: { parent: 'body', x: 106, y: -168 },
      armF: { parent: 'body', x: -108, y: -168 },
    },
    keys: {
      breath: { bob: 22, crew: 0, hat: [0, 0, -10] },
      stepA: { bob: 20 },
      stepB: { bob: -20 },
      windup: { bob: -30, hat: [0, 0, 8] },
      hit: { bob: 34, hat: [0, 0, -34] },
      dead: { bob: 60, hat: [30, 0, -30] },
    },
    parts: {
      ...arms(SLEEVE, '#e8c090', DIAL),
      legB: { layer: 20, art: slipper(t) },
      legF: { layer: 30, art: slipper(t) },
      weapon: { layer: 9, art: pendulum(t) },
      body: {
        layer: 40,
        art:
          big(poly('-96,-210 96,-210 96,-6 -96,-6'), WOOD, { s: 18, inner: line('M-78 -220V0', dark(WOOD, 0.35), 6) }) +
          solid(box(-52, -194, 116, 168, 20), '#5a3a3a', { s: 0, w: 7 }) +
          big(blob('-124,-34* 124,-34* 124,10 108,30 -108,30 -124,10'), WOOD, {
            s: 12,
            inner: flat(box(-130, -14, 260, 17, 0), GOLD),
          }),
      },
      bob: {
        layer: 41,
        art: line('M0 0V86', GOLD, 8) + solid(ell(0, 96, 26), GOLD, { s: 7, w: 7, hl: [-9, 86, 6, 4, -30] }),
      },
      tie: {
        layer: 42,
        art:
          big(poly('4,-206 -46,-232 -46,-180 4,-200 54,-180 54,-232'), t, { s: 6, w: 7 }) +
          solid(ell(4, -206, 11), light(t, 0.3), { s: 0, w: 6 }),
        bone: 'body',
      },
      hat: {
        layer: 45,
        art: put(cuckoo(), 4, -224, -4, 1.25),
      },
      head: {
        layer: 50,
        art:
          big(
            blob('-128,10* -128,-136* -150,-150 -140,-176 -70,-196 0,-236 70,-196 140,-176 150,-150 128,-136* 128,10*'),
            WOOD,
            {
              s: 18,
              hl: [-84, -170, 18, 7, -22],
            },
          ) +
          big(box(-140, -2, 280, 24, 9), GOLD, { s: 7, w: 7 }) +
          each([-112, 112], (x) => solid(ell(x, -190, 14), GOLD, { s: 4, w: 7 })) +
          big(ell(2, -84, 96, 92), GOLD, { s: 10, w: 7 }) +
          solid(ell(4, -83, 78, 75), DIAL, {
            s: 8,
            w: 7,
            inner: each([0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330], (turn) =>
              put(flat(turn % 90 ? box(-2.5, -70, 5, 11, 2) : box(-4, -70, 8, 17, 2), INK), 4, -83, turn),
            ),
          }),
      },
      face: giantFace({
        eyes: [
          [0, -100, 17],
          [48, -102, 15],
        ],
        nose: [28, -76, 17, 13],
        skin: DIAL,
        brow: '#fff',
        brows: 'M-28 -128L18 -118M38 -118L76 -130',
        angryBrows: 'M-28 -128L20 -112M36 -112L76 -128',
        under: line('M-28 -128L20 -116M36 -116L76 -130', INK, 25) + flat(ell(-24, -74, 12, 8), '#ff7f6e', 0.45),
        // The moustache is a pair of clock hands that meet at 28,-70, a joint the nose covers
        // because giantFace paints it after the mouth. It is drawn in every mood and over the
        // tongue, whose root at y -54 would otherwise show.
        mouth: (mood) =>
          (mood === 'fight' ? big(blob('8,-56* 28,-60 52,-56* 48,-32 28,-28 12,-34'), '#6b2436', { s: 0, w: 6 }) : '') +
          (mood === 'ko' ? tongue(28, -54) : '') +
          line('M28 -70L-34 -52M28 -70L84 -46', INK, 15) +
          solid(poly('-34,-52 -48,-62 -56,-42 -36,-38'), INK, { s: 0, w: 4 }) +
          solid(poly('84,-46 92,-58 104,-36 84,-34'), INK, { s: 0, w: 4 }),
      }),
    },
  });
}
