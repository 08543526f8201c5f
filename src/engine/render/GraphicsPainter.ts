import type { Graphics } from '../ui/Graphics';
import type { Batch, Matrix } from './Batch';
import { Painter } from './Painter';
import { type ColorMesh, meshOf } from './shapes';

export class GraphicsPainter extends Painter<Graphics> {
  private mesh: ColorMesh = { positions: [], colors: [], indices: [] };
  private look = '';

  override paint(batch: Batch, place: Matrix): void {
    const { paths, node } = this.part;
    // Edges stay one pixel soft at any size; steps keep a growing node from being cut into triangles each frame.
    const size = 2 ** Math.round(Math.log2(Math.hypot(place[0]!, place[1]!) || 1));
    const look = `${node.tint} ${this.alpha} ${size}`;
    if (this.stale || look !== this.look) {
      this.mesh = meshOf(paths, 1 / (this.studio.scale * size), node.tint, this.alpha);
      this.look = look;
      this.stale = false;
    }
    const { positions, colors, indices } = this.mesh;
    batch.triangles(place, this.studio.pictures.white, positions, positions, indices, 0, colors);
  }
}
