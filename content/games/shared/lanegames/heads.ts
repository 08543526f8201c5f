import { boundsOf } from '@content/figures/bounds';
import { soldier } from '@content/figures/Figure';
import type { Mood } from '@content/figures/look';
import { ell, flat, INK, put, solid } from '@content/figures/paint';

const BROW = -48;
/** Taller hats are squeezed, so that the face stays large. */
const TALLEST = 112;

function drawHead(n: number, mood: Mood, hat = 1): string {
  const { parts } = soldier(n);
  return ['head', 'face', 'hat']
    .flatMap((name) => parts[name] ?? [])
    .sort((a, b) => a.layer - b.layer)
    .map((part) => {
      if (part === parts.hat) return `<g transform="matrix(1 0 0 ${hat} 0 ${BROW * (1 - hat)})">${part.art}</g>`;
      return (mood !== 'calm' && part.moods?.[mood]) || part.art;
    })
    .join('');
}

/** On a soldier's head in a box of 100 × 100 around the origin, whatever the mood. */
function onHead(n: number, draw: (hat: number) => string): string {
  const top = -boundsOf(drawHead(n, 'calm')).y;
  const hat = Math.min(1, Math.max(0.62, (TALLEST - 10 + BROW) / (top + BROW)));
  const { x, y, width, height } = boundsOf(drawHead(n, 'calm', hat));
  const size = 98 / Math.max(width, height);
  return put(draw(hat), -(x + width / 2) * size, -(y + height / 2) * size, 0, size);
}

/** A soldier's head in any mood, in a box of 100 × 100 around the origin. */
export const soldierFace = (n: number, mood: Mood): string => onHead(n, (hat) => drawHead(n, mood, hat));

/** One eye that looks up from it, wide open. */
export const openEye = (n: number): string =>
  onHead(n, () => solid(ell(9, -30, 10.5, 11.5), '#fff', { s: 0, w: 4 }) + flat(ell(12, -33, 4.6, 5.4), INK));
