import { C } from './colours';
import { circle, fill, group, line, roundRect, shape, star, wedges } from './svg';

export const hitStar = (r = 30) =>
  shape(star(0, 0, r, r * 0.5, 8, -90, 2), '#fff', {
    ink: 4.5,
    flat: true,
    inside: fill(star(0, 0, r * 0.62, r * 0.3, 8, -90, 1), '#ffe04a'),
  });
/** Stands behind the number of a critical hit. */
export const critStar = () => fill(star(0, 0, 42, 29, 11, -80, 4), C.foe, `stroke="${C.ink}" stroke-width="5"`);
export const dust = () => fill(circle(0, -2, 10) + circle(14, 0, 7) + circle(-13, 1, 7), C.parchment, 'opacity=".85"');
export const puff = () => fill(circle(0, 0, 12), '#fff');
/** What is left of a beaten unit. */
export const ghost = () =>
  shape('M-18 16V-6C-18 -26 18 -26 18 -6V16L9 8L0 16L-9 8Z', '#fff', { ink: 4.5, dark: '#cfe3ee', dx: -4, dy: -4 }) +
  fill(circle(-6, -6, 3) + circle(6, -6, 3), C.ink) +
  line('M-9 -27A9 3.4 0 0 1 9 -27A9 3.4 0 0 1 -9 -27', 3.5, C.gold);

/** Disc under the feet; says at once whose side a unit is on. */
export const teamDisc = (team: 'own' | 'foe') => {
  const [face, edge] = team === 'own' ? ['#5db4ff', C.ownDark] : ['#ff6a5c', C.foeDark];
  return (
    `<ellipse cy="1" rx="38" ry="10.3" fill="${edge}" opacity=".9"/>` + `<ellipse rx="34.5" ry="6.8" fill="${face}"/>`
  );
};
export const groundShadow = () => '<ellipse rx="38" ry="7.6" fill="#2c3a12" opacity=".28"/>';

/** Ropes and canopy; the soldier hangs with his shoulders at the origin. */
export const parachute = (colour: string = C.own) =>
  line('M-36 -76L-9 0M36 -76L9 0M0 -80V-16', 3.5) +
  shape(
    'M-52 -68C-52 -122 52 -122 52 -68C40 -78 28 -78 18 -69C8 -78 -8 -78 -18 -69C-28 -78 -40 -78 -52 -68Z',
    '#fffdf6',
    {
      ink: 5,
      dark: '#d8d2c2',
      inside: fill('M-18 -69C-18 -96 -10 -110 0 -112C10 -110 18 -96 18 -69L0 -66Z', colour),
    },
  );

export const rays = (r: number, count: number, colour = '#fff') => fill(wedges(0, 0, r, count), colour);

/** Light that fades to the rim; the one soft thing of the kit. */
export const glow = (r: number, colour: string) =>
  `<radialGradient id="i0"><stop offset="0" stop-color="${colour}" stop-opacity=".75"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>` +
  fill(circle(0, 0, r), 'url(#i0)');
export const confetti = (colour: string) =>
  `<rect x="-7" y="-4.5" width="14" height="9" rx="2" fill="${colour}" stroke="${C.ink}" stroke-width="2.5"/>`;

// ---- the hand that shows what to do; the fingertip is the origin

export const hand = () =>
  group(
    0,
    0,
    shape(
      'M-12 6C-12 -8 10 -8 11 6L14 46C20 38 32 40 34 50C42 44 54 48 54 58C64 56 70 62 69 72L66 100C64 118 54 128 36 128H18C4 128 -6 120 -14 108L-36 78C-44 66 -30 54 -19 64L-8 74Z',
      '#fff',
      { ink: 7, dark: '#f3d3b4', dx: -7, dy: -5 },
    ) + line('M34 52V72M54 60V76', 5),
    1,
    -16,
  );

// ---- home landscape

export const cloud = () =>
  fill('M-70 20C-96 20 -96 -12 -68 -12C-64 -40 -22 -46 -10 -24C8 -46 48 -36 46 -8C76 -12 80 20 54 20Z', '#fff');
/** Round medal that carries a skill's icon. */
export const skillMedal = (colour: string, dark: string = C.goldDark, face: string = C.gold) =>
  fill(circle(0, 0, 44), dark, `stroke="${C.ink}" stroke-width="10"`) +
  fill(circle(0, 0, 44), face) +
  fill(circle(0, 0, 37), C.ink) +
  fill(circle(0, 0, 34), colour) +
  fill(roundRect(-26, -30, 52, 22, 11), '#fff', 'opacity=".22"');
