import type { Picture } from '@tools/build/types';
import { boundsOf } from './bounds';
import type { Figure } from './Figure';
import { put } from './paint';

const SIZE = 100;
const BROW = -48;
/** Taller soldiers get a lower hat, so that the face stays large. */
const TALLEST = 116;
const LOWEST = 0.62;

/** The head's parts, the hat squeezed towards the brow. */
function headOf({ parts }: Figure, squeeze = 1): string {
  return ['head', 'face', 'hat']
    .flatMap((name) => parts[name] ?? [])
    .sort((a, b) => a.layer - b.layer)
    .map((part) =>
      part === parts.hat
        ? `<g transform="matrix(1 0 0 ${squeeze} 0 ${BROW * (1 - squeeze)})">${part.art}</g>`
        : part.art,
    )
    .join('');
}

/** A drawing in the middle of a square, as large as fits. */
function square(art: string): Picture {
  const { x, y, width, height } = boundsOf(art);
  const scale = (SIZE - 2) / Math.max(width, height);
  const svg = put(art, SIZE / 2 - (x + width / 2) * scale, SIZE / 2 - (y + height / 2) * scale, 0, scale);
  return { svg, w: SIZE, h: SIZE, scale: 1.5 };
}

export function soldierHead(figure: Figure, page: string): Picture {
  const top = -boundsOf(headOf(figure)).y;
  const squeeze = Math.min(1, Math.max(LOWEST, (TALLEST - 10 + BROW) / (top + BROW)));
  return { ...square(headOf(figure, squeeze)), page, grey: true };
}

export const bossHead = (figure: Figure): Picture => square(headOf(figure));
