import type { SpriteFrame } from '../assets';
import { Drawable } from './Drawable';
import { fields } from './fields';

/** A picture on a mesh of triangles in the node's space. Call `changed()` after writing into an array. */
export class MeshSprite extends Drawable {
  declare frame: SpriteFrame | null;
  /** x, y of each vertex. */
  declare vertices: ArrayLike<number>;
  /** u, v of each vertex within the frame, 0 to 1, v down. */
  declare uvs: ArrayLike<number>;
  declare indices: ArrayLike<number>;
  /** 0xRRGGBB of each vertex; `null` for white. */
  declare colors: ArrayLike<number> | null;
}

fields(MeshSprite, { frame: null, vertices: [], uvs: [], indices: [], colors: null });
