import type { Node } from './Node';

/** What the renderer has to look at again. */
export const Dirty = {
  Transform: 1,
  Opacity: 2,
  Tint: 4,
  /** Children were added, removed or reordered, or their z changed. */
  Order: 8,
  Active: 16,
  /** Size, anchor, or what a drawing component shows. */
  Content: 32,
  /** The node is freed; its display object can go. */
  Freed: 64,
} as const;

/** Nodes that changed since the last drawing, each once. Nothing is noted while nobody draws. */
export const changes = { on: false, list: [] as Node[] };
