import type { Vec2 } from '../math';
import type { Node } from '../Node';
import { Clip } from './Batch';

/** What a mask, and the masks around it, leave to be seen: none, one or a few rectangles of the window. */
export class ClipArea {
  clips: Clip[] = [];

  constructor(
    private readonly node: Node,
    private readonly around: ClipArea | null,
    private readonly eye: Readonly<Vec2>,
  ) {}

  /** Areas are computed each frame, outer ones first. */
  update(): void {
    const { width, height, ...corner } = this.node.worldRect();
    const x = corner.x - this.eye.x;
    const y = corner.y - this.eye.y;
    const hole = this.node.clip === 'outside';
    const clips = this.around ? this.around.clips : [EVERYTHING];
    const next = clips.flatMap((clip) =>
      hole ? around(clip, x, y, x + width, y + height) : [inside(clip, x, y, x + width, y + height)],
    );
    this.clips = next.filter((clip) => clip.left < clip.right && clip.bottom < clip.top);
  }
}

const FAR = 1e6;
const EVERYTHING = new Clip(-FAR, -FAR, FAR, FAR);

const inside = (clip: Clip, left: number, bottom: number, right: number, top: number): Clip =>
  new Clip(
    Math.max(clip.left, left),
    Math.max(clip.bottom, bottom),
    Math.min(clip.right, right),
    Math.min(clip.top, top),
  );

/** The strips below, above, left and right of a hole. */
const around = (clip: Clip, left: number, bottom: number, right: number, top: number): Clip[] => [
  inside(clip, -FAR, -FAR, FAR, bottom),
  inside(clip, -FAR, top, FAR, FAR),
  inside(clip, -FAR, Math.max(bottom, clip.bottom), left, Math.min(top, clip.top)),
  inside(clip, right, Math.max(bottom, clip.bottom), FAR, Math.min(top, clip.top)),
];
