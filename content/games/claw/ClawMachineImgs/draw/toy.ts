import { boundsOf } from '@content/figures/bounds';
import { draw, type Figure } from '@content/figures/Figure';
import { blob, ell, line, mix, put, solid } from '@content/figures/paint';
import { BALL } from '@/games/claw/rules/plan';

/** Tall hats are squeezed, so that the face stays large. */
const HAT = 34;

/** By class: bronze, green, violet. */
const BOWLS = ['#e08a3c', '#58b847', '#9a72e0'] as const;

/** A roly-poly toy: the soldier's head in a bowl with its class's colour. */
export function toy(figure: Figure, kind: number): string {
  const head = boundsOf(draw(figure, 'idle', 0, ['head']));
  const size = (2 * BALL + 1) / Math.max(head.width, head.height);
  const [x, y] = [-(head.x + head.width / 2) * size, -(head.y + head.height / 2) * size - 5];
  const whole = boundsOf(draw(figure, 'idle', 0, ['head', 'hat']));
  const above = Math.max(0, (head.y - whole.y) * size);
  const squeeze = above > HAT ? HAT / above : 1;
  const part = (names: string[]) => put(draw(figure, 'idle', 0, names), x, y, 0, size);
  const drop = ((1 - squeeze) * -BALL * 0.5).toFixed(2);
  const portrait =
    squeeze === 1
      ? part(['head', 'face', 'hat'])
      : `${part(['head', 'face'])}<g transform="matrix(1 0 0 ${squeeze.toFixed(3)} 0 ${drop})">${part(['hat'])}</g>`;
  const bowl = BOWLS[kind - 1]!;
  return (
    solid(ell(0, 0, BALL - 1), mix(bowl, '#ffffff', 0.1), { w: 5 }) +
    portrait +
    solid(blob('-32,9* -16,16 0,18 16,16 32,9* 27,22 14,31 0,33 -14,31 -27,22'), bowl, { w: 5, s: 5 }) +
    line('M-17 21Q0 27 17 21', '#fff', 3, 0.55)
  );
}
