/*
 * Draws a textured mesh, keeping its page coordinates and vertex colours between frames. The
 * coordinates are worked out again when the painter is stale, the colours when tint or opacity
 * differ.
 */
import type { MeshSprite } from '../ui/MeshSprite';
import type { Batch, Matrix } from './Batch';
import { packColor, tinted } from './color';
import { boxOf, pageMap } from './frames';
import { Painter } from './Painter';

export class MeshPainter extends Painter<MeshSprite> {
  private uvs: number[] = [];
  private colors: number[] = [];
  private look = '';

  override paint(batch: Batch, place: Matrix): void {
    const { frame, vertices, indices, node } = this.part;
    const page = frame?.place && this.studio.pictures.page(frame.texture);
    // Leaves `stale` set, so the mesh is prepared once its picture has a page.
    if (!page) return;
    const look = `${node.tint} ${this.alpha}`;
    // Must precede the comparison below: it clears `look`, which forces the colours to be made
    // anew too.
    if (this.stale) this.prepare();
    if (this.look !== look) {
      this.look = look;
      const own = this.part.colors;
      this.colors = own ? Array.from(own, (color) => packColor(tinted(color, node.tint), this.alpha)) : [];
    }
    const color = packColor(node.tint, this.alpha);
    batch.triangles(place, page, vertices, this.uvs, indices, color, this.colors.length ? this.colors : undefined);
  }

  private prepare(): void {
    const { frame, uvs } = this.part;
    const { width, height } = boxOf(frame!);
    const toPage = pageMap(frame!);
    this.uvs = [];
    for (let i = 0; i + 1 < uvs.length; i += 2) this.uvs.push(...toPage(uvs[i]! * width, uvs[i + 1]! * height));
    this.look = '';
    this.stale = false;
  }
}
