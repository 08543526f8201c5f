import { C } from './colours';
import { icon } from './icons';
import { circle, fill, group, line, mix, type Point, polygon, roundRect, shape, star } from './svg';

/** Cells are 106 apart; a gear turned by 22.5° meshes with one that is not. */
export const CELL = 106;
const TEETH = 8;
const INK = 5;

interface Tooth {
  root: number;
  tip: number;
  teeth?: number;
  /** half widths of a tooth at its root and its tip */
  rootWidth?: number;
  tipWidth?: number;
}
export const gearOutline = (turn = 0, tooth: Tooth = { root: 45, tip: 59.5 }) => {
  const { root, tip, teeth = TEETH, rootWidth = 12.5, tipWidth = 7.2 } = tooth;
  const points = Array.from({ length: teeth }, (_, i): Point[] => {
    const a = ((turn + (i * 360) / teeth) * Math.PI) / 180;
    const at = (r: number, angle: number): Point => [r * Math.cos(angle), r * Math.sin(angle), 5];
    const atRoot = Math.asin(rootWidth / root);
    const atTip = Math.asin(tipWidth / tip);
    return [at(root, a - atRoot), at(tip, a - atTip), at(tip, a + atTip), at(root, a + atRoot)];
  });
  return polygon(points.flat(), 5);
};

export const MATERIAL = {
  wood: { face: '#d79a55', dark: '#a86a32', light: '#f0bf7f', dish: '#5a3822' },
  iron: { face: '#b4c2d1', dark: '#7e90a6', light: '#e4edf5', dish: '#3b4656' },
  gold: { face: '#ffcd3a', dark: '#e2920f', light: '#fff0a8', dish: '#6b3d12' },
  tool: { face: '#71819a', dark: '#4c5a72', light: '#9fb0c8', dish: '#3b4656' },
  strength: { face: '#ff8f4a', dark: '#d95c22', light: '#ffc08f', dish: '#7a2f12' },
  strengthOff: { face: '#b8b0a4', dark: '#8b8276', light: '#d8d1c6', dish: '#6b635a' },
} as const;
export type Material = keyof typeof MATERIAL;
export const MATERIALS = Object.keys(MATERIAL) as Material[];

/** Ring colour and icon of the tool gears. */
export const TOOL = {
  gold: { icon: 'coin', enamel: '#ffc933' },
  meat: { icon: 'meat', enamel: '#ff7a6b' },
  speed: { icon: 'bolt', enamel: '#3fa7ff' },
  freeze: { icon: 'snow', enamel: '#5fd8ff' },
  shock: { icon: 'wave', enamel: '#ff9d3c' },
  rage: { icon: 'rage', enamel: '#ff5a4d' },
  meteor: { icon: 'meteor', enamel: '#a86bff' },
  push: { icon: 'push', enamel: '#6ad13c' },
} as const;
export type Tool = keyof typeof TOOL;
export const TOOLS = Object.keys(TOOL) as Tool[];

/** The same outline, dark; it lies 6 lower under all gears. */
export const thickness = (material: Material) =>
  fill(
    gearOutline(),
    mix(MATERIAL[material].dark, C.ink, 0.45),
    `stroke="${C.ink}" stroke-width="${INK}" stroke-linejoin="round"`,
  );

const around = (radius: number, offset: number, draw: (x: number, y: number, degrees: number) => string) =>
  Array.from({ length: TEETH }, (_, i) => {
    const degrees = i * (360 / TEETH) + offset;
    const a = (degrees * Math.PI) / 180;
    return draw(radius * Math.cos(a), radius * Math.sin(a), degrees);
  }).join('');

// Grain, rivets, sparkles, arrows: the material reads without its colour too.
const marks = (material: Material) => {
  const { dark, light } = MATERIAL[material];
  switch (material) {
    case 'wood':
      return around(38, 22.5, (x, y, turn) => group(x, y, line('M-4 0H4', 3, dark), 1, turn));
    case 'iron':
    case 'strengthOff':
      return around(47, 0, (x, y) => fill(circle(x, y, 3.6), dark) + fill(circle(x - 0.8, y - 0.8, 2.4), light));
    case 'gold':
      return around(48, 0, (x, y, turn) => fill(star(x, y, 5, 2.5, 4, turn, 0.5), '#fff7cf'));
    case 'tool':
      return around(48.5, 0, (x, y) => fill(circle(x, y, 3), dark));
    case 'strength':
      return around(47, 0, (x, y, turn) => group(x, y, line('M-3 -5L3 0L-3 5', 3.4, '#ffe2c4'), 1, turn));
  }
};

/** What turns. The light on it turns too, which nobody sees. */
export const gearBody = (material: Material) => {
  const { face, dark } = MATERIAL[material];
  return (
    shape(gearOutline(), face, { ink: INK, dx: -3, dy: -4, dark }) +
    marks(material) +
    line('M-39 -16A42 42 0 0 1 -16 -39', 4, '#fff', 'opacity=".55"')
  );
};

// ---- badges: what stays upright in the middle

export const dish = (colour: string, r = 33) => fill(circle(0, 0, r + 4), C.ink) + fill(circle(0, 0, r), colour);
export const enamel = (colour: string) =>
  shape(circle(0, 0, 41), colour, { ink: 4, dx: -2, dy: -3 }) +
  line('M-34 -14A37 37 0 0 1 -14 -34', 4, '#fff', 'opacity=".7"') +
  dish(MATERIAL.tool.dish, 30);
export const strengthBadge = (on: boolean) =>
  fill(circle(0, 0, 37), C.ink) +
  fill(circle(0, 0, 33), on ? '#ffe0a8' : '#d8d1c6') +
  (on ? fill(star(0, 0, 32, 22, 10, -90, 2), '#fff6da') : '') +
  icon('fist', 0, -1, 52);
/** Behind the level of a board. */
export const levelGear = () =>
  shape(gearOutline(22.5, { tip: 28, root: 22, rootWidth: 6.8, tipWidth: 4.2 }), C.own, {
    ink: 5,
    dark: C.ownDark,
    dx: -3,
    dy: -3,
  });

export const levelStars = (level: number) =>
  Array.from({ length: level }, (_, i) =>
    fill(
      star((i - (level - 1) / 2) * 15, 0, 8.4, 4, 5, -90, 1),
      '#fff3b0',
      `stroke="${C.ink}" stroke-width="3.6" stroke-linejoin="round" paint-order="stroke"`,
    ),
  ).join('');

// ---- the pointer: a smooth wheel whose arrow is one tooth; it points to the right

export const pointerWheel = () =>
  shape(circle(0, 0, 45), '#ffe1a0', { ink: INK, dx: -3, dy: -4, dark: '#e0a95a' }) +
  line(circle(0, 0, 31), 3, '#e0a95a') +
  Array.from({ length: 16 }, (_, i) => {
    const a = (i * Math.PI) / 8;
    return i % 4 ? fill(circle(36.5 * Math.cos(a), 36.5 * Math.sin(a), 2.6), '#c4872e') : '';
  }).join('');
export const pointerArrow = () =>
  shape(
    polygon(
      [
        [-37, -11, 6],
        [10, -11, 3],
        [8, -31, 7],
        [60, -6.5, 6],
        [60, 6.5, 6],
        [8, 31, 7],
        [10, 11, 3],
        [-37, 11, 6],
      ],
      6,
    ),
    C.foe,
    { ink: INK, dx: -2, dy: -5, dark: C.foeDark },
  ) + line('M16 -20L38 -9.5', 4.5, '#ffc4bb');
export const pointerHub = () =>
  shape(circle(0, 0, 14.5), C.gold, { ink: INK, dx: -2, dy: -3, dark: C.goldDark }) +
  line('M-4.5 4.5L4.5 -4.5', 4, C.goldDark);

/** Sparks at the tooth that is hit, to the right of the origin. */
export const sparks = () =>
  [-118, -90, -62, 62, 90, 118]
    .map((degrees) => {
      const a = (degrees * Math.PI) / 180;
      const d = `M${Math.cos(a) * 19} ${Math.sin(a) * 19}L${Math.cos(a) * 31} ${Math.sin(a) * 31}`;
      return line(d, 10) + line(d, 4.5, '#ffe04a');
    })
    .join('');

// ---- marks on gears

export const pin = () =>
  fill(circle(0, 6, 13), C.ink) +
  shape('M-3 6L-3 -24L22 -14L-3 -5', C.foe, { ink: 5, flat: true }) +
  fill(circle(0, 8, 6), C.gold);
export const mergeGlow = () =>
  fill(gearOutline(0, { tip: 68, root: 54 }), '#fff6b8') + fill(gearOutline(0, { tip: 64, root: 50 }), C.green);
export const fullBurst = () => fill(star(0, 0, 49, 40, 12, -90, 3), '#fff6b8');

// ---- the board

export const socket = (plus: boolean) =>
  fill(circle(0, 0, 37), C.boardDark) +
  fill(circle(0, 3, 35), C.boardSocket) +
  (plus
    ? line('M-13 0H13M0 -13V13', 7, '#8fc0ee')
    : fill(circle(0, 0, 9), '#2b4e77') + fill(circle(0, -1.5, 7), '#5d8fc4'));

/** The purple flag over a gear that a video gives. */
export const videoFlag = () =>
  shape(
    'M-50 -24H50A12 12 0 0 1 62 -12V14A12 12 0 0 1 50 26H8L-6 42L-12 26H-50A12 12 0 0 1 -62 14V-12A12 12 0 0 1 -50 -24Z',
    C.purple,
    { ink: INK, dark: C.purpleDark, dx: 0, dy: -5 },
  );
/** Where dropped gears are sold. */
export const dropZone = (w: number, h: number) =>
  fill(
    roundRect(-w / 2, -h / 2, w, h, 22),
    '#f8d6c4',
    `stroke="${C.foeDark}" stroke-width="5" stroke-dasharray="14 11"`,
  );
