import type { Picture } from '@tools/build/types';
import { skyOf } from '../draw/sky';
import { mix } from '../draw/svg';
import machine from '../pictures/machine';
import panels from '../pictures/panels';
import tabs from '../pictures/tabs';
import { type Dyes, dressedPath, type Theme, type Tones } from './Theme';

const KIT: Record<string, Picture> = { ...panels, ...tabs, ...machine };

/** Hue in degrees, saturation and lightness from 0 to 1. */
function hsl(colour: string): [number, number, number] {
  const [r, g, b] = [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16) / 255) as [number, number, number];
  const [high, low] = [Math.max(r, g, b), Math.min(r, g, b)];
  const [range, light] = [high - low, (high + low) / 2];
  if (!range) return [0, 0, light];
  const hue = high === r ? ((g - b) / range + 6) % 6 : high === g ? (b - r) / range + 2 : (r - g) / range + 4;
  return [hue * 60, range / (1 - Math.abs(2 * light - 1)), light];
}

interface Material {
  of: Exclude<keyof Dyes, keyof Theme>;
  hue: [number, number];
  saturation: [number, number];
  light: [number, number];
}
/** How the kit's own materials are told by their colours. */
const MATERIALS: Material[] = [
  { of: 'plate', hue: [18, 30], saturation: [0, 0.46], light: [0.22, 0.34] },
  { of: 'frame', hue: [20, 36], saturation: [0.46, 0.74], light: [0.27, 0.72] },
  { of: 'sheet', hue: [26, 56], saturation: [0.3, 1], light: [0.66, 1] },
  { of: 'ribbon', hue: [195, 225], saturation: [0.4, 1], light: [0.15, 0.85] },
];

function tone(tones: Tones, t: number): string {
  const at = Math.max(0, Math.min(1, t)) * (tones.length - 1);
  const i = Math.min(tones.length - 2, Math.floor(at));
  return mix(tones[i]!, tones[i + 1]!, at - i);
}

function inTheme(theme: Dyes, colour: string): string {
  const [hue, saturation, light] = hsl(colour);
  const isIn = (value: number, [from, to]: [number, number]) => value >= from && value <= to;
  const material = MATERIALS.find(
    (one) => isIn(hue, one.hue) && isIn(saturation, one.saturation) && isIn(light, one.light),
  );
  if (!material) return colour;
  const [from, to] = material.light;
  return tone(theme[material.of], (light - from) / (to - from));
}

/** The kit's pictures in a world's materials, for the world's own bundle. */
export const paint = (theme: Dyes, page = 'kit'): Record<string, Picture> => ({
  ...Object.fromEntries(
    [...theme.pictures].map((path) => {
      const plain = KIT[path]!;
      const svg = plain.svg.replace(/#[0-9a-f]{6}/gi, (colour) => inTheme(theme, colour.toLowerCase()));
      return [dressedPath(path), { ...plain, svg, page }];
    }),
  ),
  [dressedPath('sky')]: skyOf(theme.air),
});
