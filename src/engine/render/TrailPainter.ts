/*
 * Draws a trail as one batch of triangles. Each paint moves the trail on to the engine's time,
 * picks the page to read from, turns the ribbon's uvs into page coordinates and packs a colour for
 * each vertex out of that vertex's own alpha.
 */
import { engine } from '../Engine';
import type { Trail } from '../ui/Trail';
import type { Batch, Matrix } from './Batch';
import { packColor, tinted } from './color';
import { boxOf, pageMap } from './frames';
import { Painter } from './Painter';

export class TrailPainter extends Painter<Trail> {
  override paint(batch: Batch, place: Matrix): void {
    const { part } = this;
    const { pictures } = this.studio;
    // Comes before the page check, so the trail moves on even in a frame that draws nothing.
    part.advance(engine.time);
    const { frame, node } = part;
    const page = frame ? frame.place && pictures.page(frame.texture) : pictures.white;
    if (!page) return;
    const { vertices, uvs, alphas, indices } = part.ribbon();
    if (frame) {
      const { width, height } = boxOf(frame);
      const toPage = pageMap(frame);
      // Rewrites the ribbon's uvs in place; both old values are read before either is overwritten.
      for (let i = 0; i < uvs.length; i += 2) [uvs[i], uvs[i + 1]] = toPage(uvs[i]! * width, uvs[i + 1]! * height);
    }
    const color = tinted(part.color, node.tint);
    const colors = alphas.map((alpha) => packColor(color, alpha * this.alpha));
    batch.triangles(place, page, vertices, uvs, indices, 0, colors);
  }
}
