import type { Brows, Look, Mood, Mouth, Part } from './look';
import { blob, box, ell, flat, INK, line, mix, solid, tuft } from './paint';

const TONGUE = '#ff8f8f';
const BLUSH = '#ff7f6e';
const THROAT = '#7a2b22';

export const dot = (x: number, y: number, rx: number, ry: number) =>
  flat(ell(x, y, rx, ry), INK) + flat(ell(x - rx * 0.32, y - ry * 0.42, rx * 0.42), '#fff');
export const cross = (x: number, y: number, r = 5, width = 4) =>
  line(`M${x - r} ${y - r}L${x + r} ${y + r}M${x + r} ${y - r}L${x - r} ${y + r}`, INK, width);
const shut = (x: number, y: number, r: number) => line(`M${x - r} ${y}Q${x} ${y + r * 0.9} ${x + r} ${y}`, INK, 4);

const BROWS: Record<Brows, string> = {
  brave: 'M2-42L15-37M24-37L34-41',
  calm: 'M3-42Q9-45 15-42M24-42Q29-45 34-42',
  wow: 'M3-46Q9-50 15-46M24-47Q29-50 34-46',
  grim: 'M1-40L16-35M23-35L35-40',
  sly: 'M2-37L15-39M23-45Q29-48 35-43',
};

const grin = () =>
  solid(blob('9,-13* 19,-11 28,-14* 25,-4 17,-3'), THROAT, {
    s: 0,
    w: 3,
    inner: flat(box(5, -16, 26, 6.5, 1), '#fff'),
  });
export const MOUTHS: Record<Mouth | 'ko' | 'shout', () => string> = {
  smile: () => line('M11 -11Q19 -5 27 -12', INK, 3.2),
  flat: () => line('M12 -9L25 -10', INK, 3.2),
  o: () => flat(ell(20, -8, 4, 4.6), THROAT),
  none: () => '',
  grin,
  gap: () => grin() + flat(box(14, -13, 5, 5, 0), THROAT),
  gum: () => solid(ell(32, -8, 10.5, 10), '#ff9ac8', { s: 3, w: 4, hl: [29, -12, 3, 2, -30] }),
  shout: () =>
    solid(blob('9,-13* 19,-14 30,-15* 29,-2 20,3 11,-2'), THROAT, {
      s: 0,
      w: 3,
      inner: flat(box(5, -18, 30, 7, 1), '#fff') + flat(ell(20, 3, 8, 5), TONGUE),
    }),
  ko: () =>
    solid(blob('10,-6* 18,-13 28,-8* 19,-7'), THROAT, { s: 0, w: 3 }) +
    solid(blob('19,-9* 27,-9* 28,-1 22,1'), TONGUE, { s: 0, w: 3 }),
};

/** Two eyes in the slit of a helmet. */
function slitFace(mood: Mood): string {
  const eyes = [9, 30].map((x) => {
    if (mood === 'blink') return line(`M${x - 4} -31H${x + 4}`, '#fff', 3);
    const white = flat(ell(x, -31, 5, 5.6), '#fff');
    return white + (mood === 'ko' ? cross(x, -31, 3, 2.5) : flat(ell(x + 1.6, -30.4, 2.9, 3.6), INK));
  });
  const lids = mood === 'fight' ? flat('M1 -41L17 -41L17 -32ZM39 -41L23 -41L23 -32Z', INK) : '';
  return flat(blob('-8,-38* 41,-39* 41,-24* -8,-23*'), INK) + eyes.join('') + lids;
}

/** A robot's screen. */
function screenFace(mood: Mood): string {
  const signs: Record<Mood, string> = {
    calm:
      line('M-2 -46L6 -40L-2 -34M28 -46L20 -40L28 -34', '#7dffb8', 5) +
      line('M4 -26L8 -22L13 -26L18 -22', '#7dffb8', 4),
    blink: line('M-4 -40H8M18 -40H30', '#7dffb8', 5) + line('M4 -26L8 -22L13 -26L18 -22', '#7dffb8', 4),
    fight: line('M-5 -47L8 -41M31 -47L18 -41', '#ffd76a', 5) + flat(box(2, -34, 22, 12, 3), '#ffd76a'),
    ko: line('M-4 -48L6 -36M6 -48L-4 -36M18 -48L28 -36M28 -48L18 -36M2 -24H24', '#ff8f7a', 5),
  };
  return solid(box(-14, -62, 50, 46, 12), '#20364a', { s: 0, w: 4.5 }) + signs[mood];
}

const shades = () =>
  solid(blob('-6,-36* 38,-37* 37,-25 28,-22 20,-29 12,-22 0,-24'), '#2c2b3a', {
    s: 0,
    w: 3,
    inner: line('M4 -34L-1 -26M12 -35L7 -26M30 -35L27 -29', '#fff', 3, 0.55),
  }) + line('M-6 -34L-24 -31', INK, 4);

export function eyes(c: Look, mood: Mood): string {
  if (mood === 'ko') return cross(9, -28) + cross(28, -28, 4.5);
  if (c.eyes === 'shades') return shades();
  if (mood === 'blink') return shut(9, -28, 5) + shut(28, -28, 4.5);
  const right = c.eyes === 'wink' ? line('M23 -27Q28 -31 33 -27', INK, 4) : dot(28, -28, 4.2, 6);
  return dot(9, -28, 4.6, 6.2) + right;
}

function beard(c: Look): string {
  if (!c.beard) return '';
  if (typeof c.beard === 'function') return c.beard(c);
  const shape =
    c.beard === 'full'
      ? tuft('-24,-30 -16,-20 2,-14 20,-17 36,-20 37,-8 32,2 22,6 12,11 0,7 -12,6 -22,-4 -28,-16')
      : tuft('8,-6 29,-7 25,5 18,12 12,6', 0.14);
  return solid(shape, c.hair, { s: 4, w: 4 });
}

const moustache = (c: Look) =>
  solid(blob('20,-17 30,-17 44,-22* 40,-9 26,-9 19,-13 8,-8 -6,-8* -4,-17 10,-18'), c.hair, { s: 2, w: 3 });

export const nose = (c: Look) =>
  solid(ell(20, -20, 6.6, 5.4), mix(c.skin, '#ff6a4a', 0.3), { w: 0, s: 2, hl: [18, -22.5, 2, 1.3, -20] });

export const browsOf = (c: Look, mood: Mood) => BROWS[mood === 'ko' ? 'wow' : mood === 'fight' ? 'grim' : c.mood];

export function mouthOf(c: Look, mood: Mood): Mouth | 'ko' | 'shout' {
  if (mood === 'ko') return 'ko';
  return mood === 'fight' && c.mouth !== 'gum' && c.mouth !== 'none' ? 'shout' : c.mouth;
}

/** The same nose sits on everybody: it is the family mark. */
export function face(c: Look, mood: Mood): string {
  if (c.face) return c.face(c, mood);
  if (c.eyes === 'screen') return screenFace(mood);
  if (c.eyes === 'slit') return slitFace(mood);
  const hidden = c.eyes === 'shades' && mood !== 'ko';
  return (
    flat(ell(-3, -17, 6.5, 4.2), BLUSH, 0.5) +
    flat(ell(34, -17, 3, 4), BLUSH, 0.5) +
    eyes(c, mood) +
    (hidden ? '' : line(browsOf(c, mood), c.brow, 4.6)) +
    beard(c) +
    MOUTHS[mouthOf(c, mood)]() +
    (c.stache ? moustache(c) : '') +
    nose(c)
  );
}

/** The face of a beast, around two eyes. */
export function beastFace(x1: number, x2: number, y: number, mood: Mood, mouth = ''): string {
  const look: Record<Mood, () => string> = {
    calm: () => dot(x1, y, 5, 6.4) + dot(x2, y - 1, 4.5, 6),
    fight: () =>
      dot(x1, y, 5, 6.4) +
      dot(x2, y - 1, 4.5, 6) +
      line(`M${x1 - 7} ${y - 11}L${x1 + 6} ${y - 7}M${x2 - 5} ${y - 8}L${x2 + 6} ${y - 12}`, INK, 4),
    blink: () => shut(x1, y, 5) + shut(x2, y - 1, 4.5),
    ko: () => cross(x1, y, 5.5) + cross(x2, y, 5),
  };
  return look[mood]() + flat(ell(x1 - 8, y + 12, 6, 4), BLUSH, 0.5) + mouth;
}

/** A part that changes with the mood. */
export const moody = (layer: number, draw: (mood: Mood) => string, bone?: string): Part => ({
  layer,
  bone,
  art: draw('calm'),
  moods: { fight: draw('fight'), blink: draw('blink'), ko: draw('ko') },
});
