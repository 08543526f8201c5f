/*
 * Draws a puppet slot by slot from a sampled pose. What a slot shows is kept between frames as a
 * part and renewed only when the painter is stale, the clip changes or the clip swaps pictures in
 * that slot. The pose is sampled anew at each paint into an array that all puppets share, and each
 * slot's matrix is multiplied with the puppet's place just before its quad goes to the batch.
 */
import { POSE_SIZE, type SkeletonClip, type SkeletonData, type SpriteFrame } from '../assetTypes';
import type { Skeleton } from '../Skeleton';
import type { Batch, Matrix, Page } from './Batch';
import { packColor } from './color';
import { boxOf, pageMap } from './frames';
import { Painter } from './Painter';

/** A puppet's picture around its pivot, and where it lies on its page. */
interface Part {
  frame: SpriteFrame;
  left: number;
  bottom: number;
  right: number;
  top: number;
  u0: number;
  v0: number;
  u1: number;
  v1: number;
}

/** One pose at a time: enough for the puppet with the most slots. */
let pose = new Float32Array(64 * POSE_SIZE);
/**
 * Also shared, and overwritten for each slot: its values hold only until the next multiply.
 */
const at: Matrix = new Float64Array(6);

/** Draws a whole puppet from its sampled pose. */
export class SkeletonPainter extends Painter<Skeleton> {
  /** What each slot shows. */
  private parts: (Part | null)[] = [];
  private played: SkeletonClip | undefined;

  override paint(batch: Batch, place: Matrix): void {
    const { part: skeleton, node, alpha } = this;
    const { data } = skeleton;
    if (!data) return;
    const clip = data.clips[skeleton.current];
    // A new clip may show other pictures in any slot, so all are renewed; while the same clip goes
    // on, only the slots it swaps are looked at.
    if (this.stale || clip !== this.played) this.prepare(data);
    else if (clip) for (const { slot } of clip.swaps) this.renew(slot);
    this.played = clip;
    // Comes after prepare, which may have put a larger array in place of this one.
    skeleton.pose(pose);
    const { tint } = node;
    const plain = packColor(tint, alpha);
    const { parts } = this;
    let texture: unknown = null;
    let page: Page | null = null;
    // Slot and offset move together: the numbers of slot 3 begin at 3 * POSE_SIZE. The first six
    // are its matrix, the seventh its opacity.
    for (let slot = 0, i = 0; slot < parts.length; slot++, i += POSE_SIZE) {
      const part = parts[slot];
      const shown = pose[i + 6]!;
      if (!part || shown <= 0) continue;
      // Neighbouring slots mostly need one lookup if they share a texture. A part always has a
      // texture, so the first one drawn never matches the initial null.
      if (part.frame.texture !== texture) {
        texture = part.frame.texture;
        page = this.studio.pictures.page(texture);
      }
      if (!page) continue;
      multiply(place, i);
      // An opacity of 0.5 in a puppet with alpha 0.8 gives 0.4; fully shown slots share the colour
      // packed above.
      const color = shown < 1 ? packColor(tint, alpha * shown) : plain;
      batch.quad(at, page, part.left, part.bottom, part.right, part.top, part.u0, part.v0, part.u1, part.v1, color);
    }
  }

  private prepare({ slots }: SkeletonData): void {
    if (slots.length * POSE_SIZE > pose.length) pose = new Float32Array(slots.length * POSE_SIZE);
    // Also cuts off the parts of a former puppet that had more slots.
    this.parts.length = slots.length;
    for (let slot = 0; slot < slots.length; slot++) this.renew(slot);
    this.stale = false;
  }

  private renew(slot: number): void {
    const frame = this.part.picture(slot);
    this.parts[slot] = frame && partOf(frame);
  }
}

/** All puppets of a kind share theirs. */
const parts = new WeakMap<SpriteFrame, Part>();

function partOf(frame: SpriteFrame): Part | null {
  const known = parts.get(frame);
  // A frame without a texture is not remembered, so a later renew can still make its part.
  if (known || !frame.texture) return known ?? null;
  const { width, height, left, top, right, bottom } = boxOf(frame);
  const toPage = pageMap(frame, false);
  const [u0, v0] = toPage(left, bottom);
  const [u1, v1] = toPage(right, top);
  const [x, y] = [width / 2, height / 2];
  const part = { frame, left: left - x, bottom: y - bottom, right: right - x, top: y - top, u0, v0, u1, v1 };
  parts.set(frame, part);
  return part;
}

/** The slot's matrix in the puppet, seen in the window. */
function multiply(m: Matrix, i: number): void {
  const a = pose[i]!;
  const b = pose[i + 1]!;
  const c = pose[i + 2]!;
  const d = pose[i + 3]!;
  const x = pose[i + 4]!;
  const y = pose[i + 5]!;
  // The slot's matrix applies first, then the puppet's: a slot at x 5 in a puppet scaled by 2 and
  // standing at 10 lands at 2 * 5 + 10 = 20.
  at[0] = m[0]! * a + m[2]! * b;
  at[1] = m[1]! * a + m[3]! * b;
  at[2] = m[0]! * c + m[2]! * d;
  at[3] = m[1]! * c + m[3]! * d;
  at[4] = m[0]! * x + m[2]! * y + m[4]!;
  at[5] = m[1]! * x + m[3]! * y + m[5]!;
}
