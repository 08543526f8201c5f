import type { Vec2 } from '../math';
import type { Node } from '../Node';
import type { Drawable } from '../ui/Drawable';
import type { Batch, Matrix } from './Batch';
import type { ClipArea } from './ClipArea';
import type { Pictures } from './Pictures';
import type { TextPictures } from './TextPictures';

/** What painters share. */
export interface Studio {
  readonly pictures: Pictures;
  readonly texts: TextPictures;
  /** Pixels per unit. */
  scale: number;
}

/** Draws one component, and stands for it in the display list. */
export abstract class Painter<T extends Drawable = Drawable> {
  readonly node: Node;
  /** Opacity of the node and all above it, 0 to 1. */
  alpha = 1;
  clip: ClipArea | null = null;
  /** Where in the world the window's lower left corner lies for this node's camera. */
  eye: Readonly<Vec2> = { x: 0, y: 0 };
  /** The display list it was put into last. */
  version = 0;
  /** What was prepared for drawing no longer holds. */
  stale = true;

  constructor(
    readonly part: T,
    protected readonly studio: Studio,
  ) {
    this.node = part.node;
  }

  /** `place` is the node's world matrix. */
  abstract paint(batch: Batch, place: Matrix): void;

  /** Not shown for now: gives back what others could use. */
  rest(): void {
    this.stale = true;
  }
}
