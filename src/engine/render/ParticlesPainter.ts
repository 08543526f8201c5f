/*
 * Draws one part's particles as quads that share a picture. Each paint first advances the
 * particles to the engine's time, then works out the texture corners once, and gives each particle
 * a matrix built from its own turn, scale and position on top of the node's.
 */
import { engine } from '../Engine';
import { DEG } from '../math';
import type { Particles } from '../ui/Particles';
import type { Batch, Matrix } from './Batch';
import { packColor, tinted } from './color';
import { boxOf, pageMap } from './frames';
import { Painter } from './Painter';

export class ParticlesPainter extends Painter<Particles> {
  private readonly at: Matrix = new Float64Array(6);

  override paint(batch: Batch, place: Matrix): void {
    const { part, at } = this;
    // Stands before the check for the page, so the particles move on while their picture is still
    // on its way.
    part.advance(engine.time);
    const { frame, node } = part;
    const page = frame?.place && this.studio.pictures.page(frame.texture);
    if (!page) return;
    const { width, height, left, top, right, bottom } = boxOf(frame);
    const toPage = pageMap(frame);
    const [u0, v0] = toPage(left, bottom);
    const [u1, v1] = toPage(right, top);
    const [a, b, c, d, tx, ty] = place as unknown as [number, number, number, number, number, number];
    for (const { x, y, angle, scale, alpha, color } of part.particles) {
      const cos = Math.cos(angle * DEG) * scale;
      const sin = Math.sin(angle * DEG) * scale;
      at[0] = a * cos + c * sin;
      at[1] = b * cos + d * sin;
      at[2] = c * cos - a * sin;
      at[3] = d * cos - b * sin;
      at[4] = a * x + c * y + tx;
      at[5] = b * x + d * y + ty;
      const look = packColor(tinted(color, node.tint), alpha * this.alpha);
      // The box counts downwards from the top left, the quad upwards from the centre: height 40,
      // top 0 and bottom 40 give -20 to 20.
      const [x0, y0, x1, y1] = [left - width / 2, height / 2 - bottom, right - width / 2, height / 2 - top];
      batch.quad(at, page, x0, y0, x1, y1, u0, v0, u1, v1, look);
    }
  }
}
